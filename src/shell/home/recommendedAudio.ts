/*
 * Maps the type of a recommended audio entry, 1 to 4, to its sound kind, the screen it leads to
 * with its query, the ids it goes by, the record of its playing and its purchase order. Where a
 * value differs from entry to entry the table holds a function of the entry, so one row serves a
 * whole type. Titles are chosen by the same type, but outside the table.
 */
import { inOrder } from '@/core/language/texts'
import { things } from '@/core/navigation/things'
import type { Lang, RecommendedAudio, Bilingual, Id, SoundKind } from '@/core/store/types'
import { recitationOrder, recitationTitle, songTitle } from '../player/recordings'
import type { Item } from '../purchase'

interface AudioKind {
  sound: SoundKind
  path: Bilingual
  id: (entry: RecommendedAudio) => Id | undefined
  /**
   * Undefined for types 1 and 2; for types 3 and 4 it gives the same value as `id`.
   */
  work: (entry: RecommendedAudio) => Id | undefined
  query: (entry: RecommendedAudio) => Record<string, unknown>
  record: { type: number, mark: string, book_id: (entry: RecommendedAudio) => Id | undefined }
  order: (entry: RecommendedAudio) => Item
  /** A recitation brings its own address. */
  resource?: { model: string, type1: number, name: string }
}

const annex = ({ book_annex_id }: RecommendedAudio) => book_annex_id
const nothing = () => undefined

/** What the four kinds of recommended audio are called, where they lead and how they are bought. */
export const audioKinds: Record<RecommendedAudio['type'], AudioKind> = {
  1: {
    sound: 'listenBook',
    path: things.book,
    id: annex,
    work: nothing,
    // The screen is opened by `book_id`, while sound, record and order go by `book_annex_id`: the
    // two are not interchangeable.
    query: ({ book_id }) => ({ id: book_id, library_id: '', library_lx: '' }),
    record: { type: 51, mark: '精读播放', book_id: annex },
    // The default steps in for an undefined id only, so that the order then carries an empty
    // string; a null would pass through.
    order: ({ book_annex_id = '' }) => ({ productlx: 19, book_id: book_annex_id, ztable_id: '' }),
    resource: { model: 'ReadBook', type1: 51, name: '点击精读音频播放按钮' },
  },
  2: {
    sound: 'listenBook',
    path: things.audioBook,
    id: annex,
    work: nothing,
    query: ({ book_annex_id }) => ({ videos_id: book_annex_id, classify_id: '' }),
    record: { type: 51, mark: '精讲播放', book_id: annex },
    order: ({ book_annex_id = '' }) => ({ productlx: 5, book_id: book_annex_id, ztable_id: '' }),
    resource: { model: 'SpeakBook', type1: 51, name: '点击精讲音频播放按钮' },
  },
  3: {
    sound: 'song',
    path: things.song,
    id: ({ song_annex_id }) => song_annex_id,
    work: ({ song_annex_id }) => song_annex_id,
    // The annex id travels as JSON text, such as {"song_annex_id":5}; an undefined id is dropped
    // by `JSON.stringify` and leaves {}.
    query: ({ song_base_id, song_annex_id }) => ({ id: song_base_id, ItemInfor: JSON.stringify({ song_annex_id }) }),
    record: { type: 52, mark: '歌曲播放', book_id: ({ song_annex_id }) => song_annex_id },
    // Of the orders built in this table, only this one fills `ztable_id`, with the id that also
    // opens the song's screen.
    order: ({ song_annex_id = '', song_base_id = '' }) => ({ productlx: 12, book_id: song_annex_id, ztable_id: song_base_id }),
    resource: { model: 'Song', type1: 52, name: '点击歌音频播放按钮' },
  },
  4: {
    sound: 'recitation',
    path: things.recitation,
    id: ({ work_id }) => work_id,
    work: ({ work_id }) => work_id,
    query: ({ material_id }) => ({ ItemInfor: JSON.stringify({ material_id }) }),
    record: { type: 53, mark: '有声资源-试听播放', book_id: ({ work_id }) => work_id },
    order: recitationOrder,
  },
}

/** The title with those who sing or recite. */
export function titleOf(entry: RecommendedAudio, lang: Lang): string {
  if (entry.type === 3) return songTitle(entry, lang)
  return entry.type === 4 ? recitationTitle(entry, lang) : inOrder(entry.titlelang, lang)
}
