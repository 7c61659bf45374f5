import { $httpsencrypt, type Params } from '@/core/clients'
import type { Text } from '@/core/language/texts'
import type { Id } from '@/core/store/types'

/** An entry of the catalogue of everything printed, as its lists tell it. */
export interface CatalogueItem {
  directory_id: Id
  book_id: Id
  /** 1 of a book, 2 of a periodical, 3 of a newspaper's page, 4 a paper. */
  type: Id
  titlelang?: Text
  /** The work that it belongs to. */
  name_lang?: Text
  authorlang?: Text
  isshowpdf?: unknown
  libidarr?: unknown
  library_id?: unknown
}

export const askCatalogue = (condition: Params) => $httpsencrypt.post<CatalogueItem[]>('api/web/v3/directory/lists', condition)
