import { shallowRef, type Component } from 'vue'
import { currentPath, currentQuery } from '@/core/navigation/router'
import { blankSearch, boundLibrary, store } from '@/core/store'
import type { BookSearchCondition } from '@/core/store/types'

/** The advanced search that `SearchPopup` opens; the book room brings it. */
export const bookSearch = shallowRef<Component | null>(null)

/** What the searched list needs to know besides the reader's words. */
const listMarks: Record<string, () => Partial<BookSearchCondition>> = {
  '/Books': () => ({ type: 1, bookShop: false }),
  '/BookLisGongGong': () => ({ type: 1, bookShop: false }),
  '/ShoppingMall': () => ({ bookShop: true }),
  '/BookElectron': () => ({ bookShop: true }),
  '/BookSideView': () => ({ bookShop: true }),
  '/BookMedList': () => ({ culture_id: String(currentQuery().culture_id ?? ''), bookShop: false }),
  '/BookMedListZh': () => ({ bookShop: false }),
  '/zhBookList': () => ({ type: 1, bookShop: false }),
  '/zhBookLisGongGong': () => ({ type: 1, bookShop: false }),
  '/ShoppingMallZh': () => ({ bookShop: true }),
  '/zhBookElectron': () => ({ bookShop: true }),
  '/zhBookSideView': () => ({ bookShop: true }),
}

/** Searches the list on show. Each search is a new record, which the list notices. */
export function searchBooks(condition: Partial<BookSearchCondition>) {
  const path = currentPath()
  if (path === '/AuthorListNew') {
    store.search = null
    store.searchAuthor = { name: condition.name ?? '' }
    return
  }
  store.search = { ...blankSearch(), ...condition, library_id: boundLibrary(), ...listMarks[path]?.() }
}
