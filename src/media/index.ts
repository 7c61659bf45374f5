import { providePanel } from '@/books'
import { given } from '@/shell/named'
import { part } from '@/shell/part'

const audio = () => import('./listenBooks/BookAudio.vue')

/** What the media room adds to the details of books: the book read aloud, talks on it, and films. */
export function offerBookPanels() {
  providePanel(5, part(given(audio, { audioType: 1 })))
  providePanel(7, part(given(audio, { audioType: 2 })))
  providePanel(6, part(() => import('./films/BookVideo.vue')))
}
