import type { Text } from '@/core/language/texts'
import { push } from '@/core/navigation/router'
import { things, type Thing } from '@/core/navigation/things'
import type { Bilingual, Id, Lang } from '@/core/store/types'
import type { CatalogueItem } from '@/shell/list/catalogue'

/** A kind of printed work whose contents the catalogue holds. */
export interface WorkKind {
  id: Id
  label: Pick<Bilingual, 'mn' | 'zh'>
  /** The screens of the works; there is nothing yet to find of kinds without one. */
  detail?: Thing
}

export const newspaper = 3

export const workKinds: WorkKind[] = [
  { id: 1, label: { mn: 'ᠨᠣᠮ', zh: '书' }, detail: things.book },
  { id: 2, label: { mn: 'ᠰᠡᠳᠬᠦᠯ', zh: '期刊' }, detail: things.periodical },
  { id: newspaper, label: { mn: 'ᠰᠣᠨᠢᠨ', zh: '报刊' }, detail: things.newspaper },
  { id: 4, label: { mn: 'ᠥᠭᠦᠯᠡᠯ', zh: '论文' }, detail: things.periodicalEntry },
  { id: 5, label: { mn: 'ᠳᠦᠷᠰᠦ ᠰᠢᠩᠭᠡᠭᠡᠯᠲᠡ\u202Fᠶᠢᠨ ᠬᠡᠪᠯᠡᠭᠳᠡᠬᠦᠨ', zh: '音像出版物' } },
  { id: 6, label: { mn: 'CD', zh: 'CD' } },
]
const kindOf = ({ type }: CatalogueItem) => workKinds.find(({ id }) => id === Number(type))

/** The work that an entry stands in, and its kind. */
export function aboutWork(item: CatalogueItem): Text[] {
  const label = kindOf(item)?.label
  return [item.name_lang, label && { mn: `(${label.mn})`, zh: `(${label.zh})` }]
}

/** Opens the work that an entry stands in. */
export function openWork(item: CatalogueItem, lang: Lang) {
  const { book_id, directory_id, isshowpdf, libidarr, library_id = '' } = item
  const kind = kindOf(item)
  if (!kind?.detail) return
  return push({ path: kind.detail[lang], query: { ...(kind.id === 4 ? { directory_id } : { id: book_id }), isshowpdf, libidarr, library_id } })
}
