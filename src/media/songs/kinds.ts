import { $getDisPage } from '@/core/library/menu'
import type { RoutePath } from '@/core/navigation/routes'
import { isTablet } from '@/core/navigation/visit'
import { things } from '@/core/navigation/things'
import type { Lang } from '@/core/store/types'

export interface SongListKind {
  lang: Lang
  /** The screen that sings. */
  song: RoutePath
  pageSize: () => number
  /** Classes and a search narrow it. */
  narrowed: boolean
}

const mongolian: SongListKind = { lang: 'mn', song: things.song.mn, pageSize: () => $getDisPage(50, 25), narrowed: true }
const chinese: SongListKind = { lang: 'zh', song: things.song.zh, pageSize: () => 25, narrowed: true }

/** Every list of songs; which ones stand in it is the menu entry's business. */
export const songLists = {
  '/FolkSong': mongolian,
  '/Uliger': mongolian,
  '/ComposeSongs': mongolian,
  '/FolkSongZh': chinese,
  '/UligerZh': chinese,
  '/ComposeSongsZh': chinese,
  '/AudioCard': { lang: 'zh', song: things.song.child, pageSize: () => (isTablet() ? 20 : 15), narrowed: false },
} satisfies Partial<Record<RoutePath, SongListKind>>

export type SongListPath = keyof typeof songLists
