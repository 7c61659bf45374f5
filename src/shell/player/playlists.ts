import { readable } from '@/core/clients/codec'
import { showToastMask } from '@/core/feedback'
import { $DeleteFileName } from '@/core/language/text'
import { inOrder } from '@/core/language/texts'
import { $getResources, type ResourceRequest } from '@/core/library/resources'
import type { Mark } from '@/core/reader/records'
import type { Bilingual, Id, Lang, SoundKind } from '@/core/store/types'
import type { BuyTipProps } from '../purchase'
import { content, type Screen } from '../purchase/content'

type Texts = Partial<Bilingual> | null | undefined

/** What a list hands to its player: a recording with the texts that belong to it. */
export interface PlaylistEntry {
  song_annex_id?: Id
  song_base_id?: Id
  /** Says that there is something to hear. */
  file?: string
  time?: string
  size?: Id
  titlelang?: Texts
  authorlang?: Texts
  authorlist?: { name?: Texts }[]
  lyricistlang?: Texts
  composerlang?: Texts
  translatorlang?: Texts
  /** Lines, or markup. */
  contentlang?: Texts
  filename?: string
  /** 2 a tune */
  lx?: Id
  /** 1 must be bought */
  ispay?: Id
  price?: string
  isfree?: Id
  ztisfree?: Id
  /** The one entry of a list without recordings: there is only something to read. */
  isnoList?: boolean
}

/** What differs between the lists that are played. */
interface PlaylistKind {
  sound: SoundKind
  /** Where the bar leads back to. */
  screen: Screen
  id: (entry: PlaylistEntry) => Id
  name: (entry: PlaylistEntry, lang: Lang) => string
  /** How an entry is called in the list. */
  label: (entry: PlaylistEntry, lang: Lang) => string
  resource: Omit<ResourceRequest, 'id' | 'filetype'>
  counts: (entry: PlaylistEntry) => Mark
  offer: (entry: PlaylistEntry, lang: Lang, priceclassId: Id) => BuyTipProps
}

const singersOf = ({ authorlist = [] }: PlaylistEntry, lang: Lang) => authorlist.map(({ name }) => inOrder(name, lang)).filter(Boolean).join(' ')

/** A song with those who sing it. */
export const songTitle = (entry: PlaylistEntry, lang: Lang) => [inOrder(entry.titlelang, lang), singersOf(entry, lang)].filter(Boolean).join(' — ')

/** By the name that the screens give. */
export const playlistKinds = {
  mg: {
    sound: 'song',
    screen: content.song,
    id: ({ song_annex_id = '' }) => song_annex_id,
    name: songTitle,
    label: (entry, lang) => [singersOf(entry, lang) || inOrder(entry.authorlang, lang), $DeleteFileName(entry.filename ?? '')].filter(Boolean).join(' - '),
    resource: { model: 'Song', type1: 52, name: '点击歌曲播放按钮' },
    counts: ({ song_annex_id }) => ({ book_id: song_annex_id, type: 52, mark: '歌曲播放' }),
    offer: ({ song_annex_id, song_base_id = '', isfree, ztisfree }, lang, priceclassId) => ({
      lang, ComponentType: 'Song', AVPF: 'A',
      carryParameters: { MainId: song_annex_id, keyId: song_base_id, autorId: 0, specialId: priceclassId, fIsfree: 1, onefree: isfree, Zisfree: ztisfree },
    }),
  },
} satisfies Record<string, PlaylistKind>

export type PlaylistName = keyof typeof playlistKinds

export async function addressOf({ resource, id }: PlaylistKind, entry: PlaylistEntry, libidarr: unknown) {
  showToastMask(true, 12_000)
  const address = await $getResources({ ...resource, filetype: 'Audio', id: id(entry), libidarr })
  showToastMask(false)
  return readable(address)
}
