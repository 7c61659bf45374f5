import { $http, $httpsencrypt, memberId } from '@/core/clients'
import { store } from '@/core/store'
import type { Id } from '@/core/store/types'
import type { CatalogueEntry } from './entries'

/** What readers open as a whole: 1 a book, 2 an issue of a periodical, 3 a page of a newspaper. */
export type ItemType = 1 | 2 | 3

/** Where an item was found: it decides what may be seen, and what it costs. */
export interface ItemPlace {
  id: Id
  library_id: unknown
  isshowpdf: unknown
  libidarr: unknown
  priceclassId: unknown
}

/** The parts of an item that not every one has: above 0 it does. */
export interface ItemExtras {
  /** Its contents. */
  ismulu?: number
  isvideos?: number
  isaudiojj?: number
  isaudiojd?: number
}

export const askExtras = (type: ItemType, { id, library_id, priceclassId, libidarr }: ItemPlace) =>
  $httpsencrypt.post<ItemExtras | null>('api/web/v3/book/isglother', { book_id: id, priceclass_id: priceclassId, type, library_id, libidarr })

export const askContents = (type: ItemType, { id, library_id, isshowpdf, priceclassId, libidarr }: ItemPlace) =>
  $httpsencrypt.post<CatalogueEntry[] | null>('api/web/v3/directory/newindex', {
    library_id, type, book_id: id, isshowpdf, priceclass_id: priceclassId, libidarr, network: store.network,
  })

/** 1 collects, 2 likes; only books are liked. */
export type MarkKind = 1 | 2

export const markItem = (on: boolean, type: ItemType, lx: MarkKind, { id, library_id }: Pick<ItemPlace, 'id' | 'library_id'>) =>
  $http.post(`api/web/v1/BookContent/${on ? 'keep_add' : 'keep_del'}`, { book_id: id, member_id: memberId(), type: String(type), library_id, ...(type === 1 ? { lx } : {}) })
