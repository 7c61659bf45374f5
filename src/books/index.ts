import { bookSearch } from '@/shell/frame/bookSearch'
import { part } from '@/shell/part'
import { followSearch } from './search/follow'

export { providePanel } from './detail/tabs'
export { useShownBook } from './detail/shownBook'
export { openBook } from './lists/openBook'

/** What the book room gives to the title bars and homes. */
export function offerBookSearch() {
  bookSearch.value = part(() => import('./search/BookSearch.vue'))
  followSearch()
}

/** Chooses books of the library for a form. */
export const BookPicker = part(() => import('./lists/BookPicker.vue'))
