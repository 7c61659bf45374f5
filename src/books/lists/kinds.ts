/*
 * Turns a list's path, the menu entry in its query and a search into the condition for the
 * back-end. `bookLists` describes each list, and `conditionOf` looks up the description by path.
 * From it come the language, the library and the page size; `menuCondition` then lays entry and
 * search over these by the rules in `fields`.
 */
import type { Params } from '@/core/clients'
import { $getDisPage } from '@/core/library/menu'
import type { Query } from '@/core/navigation/query'
import { boundLibrary } from '@/core/store'
import type { BookSearchCondition, Lang } from '@/core/store/types'
import { menuCondition, type SearchRule } from '@/shell/list/menuCondition'
import type { CellVariant } from '@/shell/widgets/bookCell'

type SearchField = keyof Pick<BookSearchCondition,
  'name' | 'subject' | 'category_id' | 'book_type' | 'press_id' | 'isbn' | 'author' | 'start_time' | 'end_time' | 'awardclass_id' | 'custom_id' | 'resourceclass_id' | 'culture_id'>
/**
 * A field without a rule takes nothing from the search, though a value from the menu entry still
 * passes.
 */
type Rules = Partial<Record<SearchField, SearchRule>>

/**
 * Under 'search' the searched value is sent as it stands, even when it is empty or 0.
 */
const mainWords: Rules = {
  name: 'search', book_type: 'search', isbn: 'search', author: 'search', start_time: 'search', end_time: 'search',
}
const words: Rules = { ...mainWords, subject: 'search' }
/**
 * Under 'clearable' a chosen value replaces the entry's, an empty string leaves the entry's alone,
 * and 0 clears it.
 */
const classes: Rules = { press_id: 'clearable', awardclass_id: 'clearable', custom_id: 'clearable', resourceclass_id: 'clearable', culture_id: 'clearable' }
const general: Rules = { ...words, ...classes, category_id: 'search' }
/**
 * Differs from `general` in the category alone: a 0 there is sent as an empty string.
 */
const shelf: Rules = { ...words, ...classes, category_id: 'clearable' }
/**
 * Here the entry's culture and resource class come before the searched ones, while a searched
 * press comes before the entry's.
 */
const medicine: Rules = { ...mainWords, category_id: 'search', press_id: 'searchOrEntry', resourceclass_id: 'entryFirst', culture_id: 'entryFirst' }

/**
 * Leaves out `subject`, `custom_id` and `awardclass_id`, which the lists using it do accept from a
 * search.
 */
const shelfSearch: SearchField[] = ['name', 'category_id', 'book_type', 'culture_id', 'press_id', 'isbn', 'author', 'start_time', 'end_time', 'resourceclass_id']

export interface BookListKind {
  lang: Lang
  cell: CellVariant
  /** The bound library's books, those of all, or as the entry says. */
  library: 'own' | 'all' | 'entry'
  fields: Rules
  /** Cells stand in columns this wide; those of the shop's shelves are wider for what is sold. */
  width?: 125 | 126 | 166
  /** What a pull lets go of, of everything that was searched for. */
  pulled?: SearchField[]
  firstPage?: 0
  head: 'side' | 'librarySide' | 'topic' | 'ebooks' | null
}

/** What differs between the lists of books. */
export const bookLists = {
  '/Books': { lang: 'mn', width: 125, cell: 'book', library: 'own', fields: general, head: 'side' },
  '/BookLisGongGong': { lang: 'mn', width: 125, cell: 'book', library: 'own', fields: shelf, head: 'side' },
  '/BookSideView': { lang: 'mn', width: 126, cell: 'ebook', library: 'all', fields: shelf, head: 'topic' },
  '/BookElectron': { lang: 'mn', width: 126, cell: 'ebook', library: 'all', fields: shelf, head: 'ebooks' },
  '/BookMedList': { lang: 'mn', width: 126, cell: 'book', library: 'entry', fields: medicine, head: 'librarySide' },
  '/zhBookList': { lang: 'zh', cell: 'book', library: 'own', fields: general, head: null },
  '/zhBookLisGongGong': { lang: 'zh', cell: 'book', library: 'own', fields: general, head: null },
  '/zhBookSideView': { lang: 'zh', cell: 'ebook', library: 'all', fields: shelf, pulled: shelfSearch, head: 'topic' },
  '/zhBookElectron': { lang: 'zh', cell: 'ebook', library: 'all', fields: shelf, pulled: shelfSearch, head: 'ebooks' },
  '/BookMedListZh': { lang: 'zh', cell: 'book', library: 'entry', fields: general, firstPage: 0, head: null },
  '/ShoppingMall': { lang: 'mn', width: 166, cell: 'store', library: 'entry', fields: general, head: null },
  '/ShoppingMallZh': { lang: 'zh', cell: 'store', library: 'entry', fields: general, pulled: shelfSearch, firstPage: 0, head: null },
} as const satisfies Record<string, BookListKind>

/**
 * Follows the table: a new row adds its path here.
 */
export type BookListPath = keyof typeof bookLists

/**
 * Only lists with a column width send `per_page`. On a list 126 wide, a `library_lx` of 4 makes
 * the page count for columns of 166; widths 125 and 166 are used unchanged. The query may hold the
 * 4 as a string, hence `Number`.
 */
const pageSize = ({ width }: BookListKind, { library_lx }: Query) =>
  (width ? { per_page: $getDisPage(width === 126 && Number(library_lx) === 4 ? 166 : width, 12) } : {})

/**
 * These are functions so that the bound library is read at each question. 'all' sends an explicit
 * null, whereas 'entry' adds no key of its own.
 */
const libraryOf: Record<BookListKind['library'], () => Params> = {
  own: () => ({ library_id: boundLibrary() || null }),
  all: () => ({ library_id: null }),
  entry: () => ({}),
}

/** What a list asks for; without a menu entry it holds all books. */
export function conditionOf(path: BookListPath, query: Query, search: BookSearchCondition | null): Params {
  const kind: BookListKind = bookLists[path]
  // With an empty query and no search only the base remains: '/zhBookElectron' gives `lang` 'zh'
  // and `library_id` null. The search is passed on as a copy.
  return menuCondition(query, { lang: kind.lang, ...libraryOf[kind.library](), ...pageSize(kind, query) }, search && { ...search }, kind.fields)
}
