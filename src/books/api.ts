/*
 * Asks the back-end about books: lists, pages of text, a single record, translations and holdings.
 * The calls hand back the client's reply as it is, so checking for success is left to the caller;
 * `sidePicture` alone unwraps it. The query of a book's screen first goes through `placeOf`, and
 * the resulting place is what `askBook` sends. Member, bound library and network are read at the
 * moment of the call, not when the module loads.
 */
import { $http, $httpsencrypt, memberId, succeeded, type Params } from '@/core/clients'
import { boundLibrary, store } from '@/core/store'
import type { Bilingual, Id, Texts } from '@/core/store/types'
import type { ItemPlace } from '@/shell/detail/api'
import type { BookCell } from '@/shell/widgets/bookCell'

/* Lists */

export interface BookListItem extends BookCell {
  book_id: Id
  user_count_id?: Id
  library_id?: Id
  library_lx?: Id
  isshowpdf?: unknown
  libidarr?: unknown
  /** The delivery that a sold copy comes from. */
  purchase_batch_id?: Id
}

export const askBooks = (condition: Params) => $httpsencrypt.post<BookListItem[]>('api/web/v3/book/newlist', condition)

export const askBooksForSale = (condition: Params) => $httpsencrypt.post<BookListItem[]>('api/web/v3/book/enewlist', condition)

/** The picture that a library shows beside its lists. */
export async function sidePicture(library_num: unknown): Promise<string> {
  // Without a number nothing is asked. A failed reply and a library without a picture give the
  // same empty string, so the caller cannot tell them apart.
  if (!library_num) return ''
  const reply = await $http.post<{ sidebar_pic?: string } | null>(`api/web/v1/library/search/${encodeURIComponent(String(library_num))}`)
  return succeeded(reply) ? reply.data?.sidebar_pic ?? '' : ''
}

/* The text reader */

export interface ContentPage {
  book_id: Id
  /** The number of the page, despite its name. */
  per_page: number
  total: number
  page_list: { page: number, content_id: Id }[]
  next_id?: Id | null
  last_id?: Id | null
  contentlist: Partial<Bilingual>[]
}

export const askContent = (content_id: Id, place: { directory_id: unknown, libidarr: unknown }) =>
  $httpsencrypt.post<ContentPage | null>('api/web/v3/content/find', { content_id, ...place })

export interface ReaderStyle {
  color: string
  background: string
  font_size: string
}

/**
 * The style may come back null or with fields missing, whereas `keepStyle` takes all three values.
 */
export const askStyle = () => $http.get<Partial<ReaderStyle> | null>('api/web/v1/BookContent/user_find')
export const keepStyle = (style: ReaderStyle) => $http.post('api/web/v1/BookContent/user_add', { member_id: memberId(), ...style })

/** Where the reader is in a text, for the member's own lists. */
export const recordReading = (reading: { book_id: Id, content_id: Id, type: unknown }) =>
  $http.post<{ book_id: Id, content_id: Id } | null>('api/web/v1/BookContent/read_add', { ...reading, member_id: memberId(), library_id: boundLibrary() })

/* A book */

export interface BookClass {
  name: Partial<Bilingual>
  id: Id
  /**
   * Names the list condition that the id fits, the same keys that the rules of the book lists use.
   */
  type: 'culture_id' | 'custom_id'
}

export interface BookDetailRecord {
  /**
   * Only this id is certain to be there; whoever reads the other fields needs a fallback for each.
   */
  book_id: Id
  library_id?: Id
  library_lx?: Id
  purchase_batch_id?: Id
  name?: string
  content?: string
  namelang?: Texts
  authorlang?: Texts
  presslang?: Texts
  press_id?: Id
  subjectlang?: Texts
  contentlang?: Texts
  /** Set for each language in which a translation is stored. */
  fysubjectlang?: Partial<Record<'mn' | 'zh' | 'en', unknown>>
  fycontentlang?: Partial<Record<'mn' | 'zh' | 'en', unknown>>
  imgm?: string
  img?: string
  imgthumbm?: string
  imgthumb?: string
  isbn?: string
  publish_date?: string
  publish_date_chu?: string
  publish_date_start?: string
  impression?: string
  page?: Id
  word_count?: Id
  price?: string
  discount_price?: string
  pageviews?: number
  /** The book's own text, above 0. */
  iscontent?: number
  /** Files of the book, above 0. */
  annex?: number
  /**
   * The value 2 means collected, and likewise liked in `zan_type`. `useBook` converts both with
   * `Number` before it compares them.
   */
  keep_type?: Id
  zan_type?: Id
  cultures?: { namelang: Bilingual, culture_type_id: Id }[] | null
  book_custom?: { titlelang: Bilingual, custom_id: Id }[] | null
  isStore?: unknown
  reserve?: number
  ztisfree?: Id
}

/** What the opening list said of the book: it decides what may be seen. */
export interface BookPlace extends ItemPlace {
  purchase_batch_id: unknown
}

/**
 * The `||` replaces 0 and empty strings as well as missing values. A query with nothing but `id=7`
 * gives the id '7', the bound library, 2 for `isshowpdf` and empty strings for the rest. The id
 * itself becomes a string, empty when the query has none.
 */
export const placeOf = (query: Params): BookPlace => ({
  id: String(query.id ?? ''),
  library_id: query.library_id || boundLibrary(),
  isshowpdf: query.isshowpdf || 2,
  priceclassId: query.priceclassId || '',
  libidarr: query.libidarr || '',
  purchase_batch_id: query.purchase_batch_id || '',
})

export const askBook = ({ id, library_id, isshowpdf, priceclassId, libidarr, purchase_batch_id }: BookPlace) =>
  $httpsencrypt.post<BookDetailRecord | null>('api/web/v3/book/findbook', {
    member_id: memberId(), book_id: id, library_id, isshowpdf, priceclass_id: priceclassId, libidarr, purchase_batch_id, network: store.network,
  })

/* Translations */

export type TextKind = 'subject' | 'content'

/**
 * The key is sent as given: 'subject' asks for the book's own text, 'fysubject' for its stored
 * translation.
 */
export const askStoredText = (id: Id, key: string, relang: string) =>
  $httpsencrypt.post<string | number | null>('api/web/v3/fyfindsave/find', { model: 'Book', id, key, relang })

/**
 * Puts the `fy` before the kind itself, so callers pass the bare kind: 'content' is stored under
 * 'fycontent', the key to give to `askStoredText` when reading it back.
 */
export const storeTranslation = (id: Id, kind: TextKind, value: string, relang: string) =>
  $httpsencrypt.post('api/web/v3/fyfindsave/savefy', { model: 'Book', id, key: `fy${kind}`, value, relang })

/* Reviews */

export const deleteReview = (id: Id) => $http.get(`api/web/v1/afterread/del/${encodeURIComponent(JSON.stringify([id]))}`)

/* Holdings, related books */

export interface HoldingsEntry {
  library_id: Id
  room_id: Id
  library_name_lang?: Texts
  name_lang?: Texts
  call_num?: string[]
  bar_code?: string[]
  marc?: string
}

/**
 * The library goes out as a list of one. Where the theme's library is 'all', the parameter is left
 * out altogether and `library_id` has no effect.
 */
export const askHoldings = (book_id: Id, library_id: unknown) => $http.get<HoldingsEntry[]>('api/web/v1/book/booklibraryinfo', {
  params: { book_id, ...(store.theme_color?.library_id === 'all' ? {} : { library_id: [library_id] }) },
})
