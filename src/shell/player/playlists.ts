import { $DeleteFileName } from '@/core/language/text'
import { inOrder } from '@/core/language/texts'
import { askAddress, type ResourceRequest } from '@/core/library/resources'
import type { Mark } from '@/core/reader/records'
import type { Id, Lang, SoundKind, Texts } from '@/core/store/types'
import { buyDigital, offer } from '../purchase'
import { things, type Thing } from '@/core/navigation/things'
import { recitationOrder, recitationTitle, singersOf, songTitle } from './recordings'

/** What a list hands to its player: a recording with the texts that belong to it. */
export interface PlaylistEntry {
  song_annex_id?: Id
  song_base_id?: Id
  /** A recitation, its text, and who recites. */
  work_id?: Id
  material_id?: Id
  username?: string
  /** Says that there is something to hear. */
  file?: string
  time?: string
  size?: Id
  titlelang?: Texts
  authorlang?: Texts
  authorlist?: { name?: Texts }[] | null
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
export interface PlaylistKind {
  sound: SoundKind
  /** Where the bar leads back to. */
  screen: Thing
  id: (entry: PlaylistEntry) => Id
  name: (entry: PlaylistEntry, lang: Lang) => string
  /** How an entry is called in the list. */
  label: (entry: PlaylistEntry, lang: Lang) => string
  resource: Omit<ResourceRequest, 'id' | 'filetype'>
  counts?: (entry: PlaylistEntry) => Mark
  /** Sells an entry at once, or says what there is to offer. */
  buy: (entry: PlaylistEntry, lang: Lang, topic: unknown) => unknown
}

/** The reader's own are told apart by their texts. */
const recitations = (screen: Thing, name: string): PlaylistKind => ({
  sound: 'recitation',
  screen,
  id: ({ work_id = '' }) => work_id,
  name: recitationTitle,
  label: ({ titlelang }, lang) => inOrder(titlelang, lang),
  resource: { model: 'AudioResources', type1: 53, name },
  buy: (entry) => buyDigital(recitationOrder(entry)),
})

/** By the names that the screens give. */
export const playlistKinds = {
  mg: {
    sound: 'song',
    screen: things.song,
    id: ({ song_annex_id = '' }) => song_annex_id,
    name: songTitle,
    label: (entry, lang) => [singersOf(entry, lang) || inOrder(entry.authorlang, lang), $DeleteFileName(entry.filename ?? '')].filter(Boolean).join(' - '),
    resource: { model: 'Song', type1: 52, name: '点击歌曲播放按钮' },
    counts: ({ song_annex_id }) => ({ book_id: song_annex_id, type: 52, mark: '歌曲播放' }),
    buy: ({ song_annex_id = '', song_base_id, ...prices }, lang, topic) => offer({ family: 'Song', id: song_annex_id, work: song_base_id, topic, prices }, lang),
  },
  zy: {
    ...recitations(things.recitation, '点击试听中音频播放按钮'),
    label: ({ username, titlelang }, lang) => username || inOrder(titlelang, lang),
    counts: ({ work_id }) => ({ book_id: work_id, type: 53, mark: '试听中音频播放' }),
  },
  drafts: recitations(things.drafts, '点击草稿箱中音频播放按钮'),
  published: recitations(things.published, '点击已发布作品中音频播放按钮'),
} satisfies Record<string, PlaylistKind>

export const addressOf = ({ resource, id }: PlaylistKind, entry: PlaylistEntry, libidarr: unknown) =>
  askAddress({ ...resource, filetype: 'Audio', id: id(entry), libidarr })
