import { defineAsyncComponent } from 'vue'
import { bookSearch } from '@/shell/frame/bookSearch'
import { followSearch } from './search/follow'

export { providePanel } from './detail/tabs'
export { useShownBook } from './detail/shownBook'
export { openBook } from './lists/openBook'

/** What the book room gives to the title bars and homes. */
export function offerBookSearch() {
  bookSearch.value = defineAsyncComponent(() => import('./search/BookSearch.vue'))
  followSearch()
}

/** Chooses books of the library for a form. */
export const BookPicker = defineAsyncComponent(() => import('./lists/BookPicker.vue'))
