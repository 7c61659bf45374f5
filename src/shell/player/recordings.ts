import { inOrder } from '@/core/language/texts'
import type { Lang } from '@/core/store/types'
import type { Item } from '../purchase'
import type { PlaylistEntry } from './playlists'

/** Those who sing a song. */
export const singersOf = ({ authorlist }: PlaylistEntry, lang: Lang) => (authorlist ?? []).map(({ name }) => inOrder(name, lang)).filter(Boolean).join(' ')

/** A song with those who sing it. */
export const songTitle = (entry: PlaylistEntry, lang: Lang) => [inOrder(entry.titlelang, lang), singersOf(entry, lang)].filter(Boolean).join(' — ')

/** Recitations have no code among the products: the back-end knows them by what is ordered. */
export const recitationOrder = ({ work_id = '', material_id = '' }: Pick<PlaylistEntry, 'work_id' | 'material_id'>): Item =>
  ({ productlx: 0, book_id: material_id, ztable_id: work_id })

export const recitationTitle = ({ titlelang, authorlang }: Pick<PlaylistEntry, 'titlelang' | 'authorlang'>, lang: Lang) =>
  [inOrder(titlelang, lang), inOrder(authorlang, lang)].filter(Boolean).join(' — ')
