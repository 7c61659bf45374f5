import { defineAsyncComponent } from 'vue'
import { providePanel } from '@/books'
import { given } from '@/shell/named'

const audio = () => import('./listenBooks/BookAudio.vue')

/** What the media room adds to the details of books: the book read aloud, talks on it, and films. */
export function offerBookPanels() {
  providePanel(5, defineAsyncComponent(given(audio, { audioType: 1 })))
  providePanel(7, defineAsyncComponent(given(audio, { audioType: 2 })))
  providePanel(6, defineAsyncComponent(() => import('./films/BookVideo.vue')))
}
