/*
 * Hands the open book from its screen down to the panels inside it, by provide and inject.
 */
import { inject, type InjectionKey } from 'vue'
import type { Book } from './useBook'

export const shownBook: InjectionKey<Book> = Symbol('book')

/** The book whose panel this is. */
export function useShownBook(): Book {
  const book = inject(shownBook)
  if (!book) throw new Error('A panel of a book stands inside its screen')
  return book
}
