import { push } from '@/core/navigation/router'
import { things } from '@/core/navigation/things'
import type { Lang } from '@/core/store/types'
import type { BookListItem } from '../api'

/** A book of a list in its own screen, which learns where the list has it from. */
export const openBook = ({ book_id, user_count_id, library_id, library_lx, isshowpdf, libidarr, purchase_batch_id }: BookListItem, lang: Lang, priceclassId: unknown = '') => push({
  path: things.book[lang],
  query: {
    id: book_id,
    ...(lang === 'mn' ? { content_id: user_count_id } : {}),
    library_id, library_lx, isshowpdf, libidarr, purchase_batch_id, priceclassId,
  },
})
