import { $t } from '@/core/language/messages'
import type { Query } from '@/core/navigation/query'
import type { Place } from '@/core/navigation/router'
import type { Id, Lang } from '@/core/store/types'
import { things, type Thing } from '@/core/navigation/things'
import { productLabel } from '@/shell/purchase/products'

interface ContentKind {
  /** The code that orders have for the same kind of thing. */
  lx: number
  /** Where orders call it otherwise, or don't know it. */
  label?: () => Record<Lang, string>
  /** None: there is nothing to open. */
  screen?: Thing
  query?: (id: Id) => Query
}

const byId = (id: Id) => ({ id })
const listenBook = (id: Id) => ({ videos_id: id })
const ebook = (id: Id) => ({ id, library_lx: '1' })

/** What an album can hold, and where each kind is opened. */
const lxnameList: ContentKind[] = [
  { lx: 3, label: () => ({ mn: $t('m.order_video'), zh: '视频' }), screen: things.video, query: byId },
  { lx: 5, screen: things.audioBook, query: listenBook },
  { lx: 7 },
  { lx: 9, screen: things.book, query: ebook },
  { lx: 11, screen: things.periodical, query: byId },
  { lx: 12, screen: things.song, query: (id) => ({ id, ItemInfor: JSON.stringify({ song_base_id: id }) }) },
  { lx: 13, screen: things.book, query: ebook },
  { lx: 14, screen: things.periodical, query: byId },
  { lx: 15, screen: things.newspaper, query: byId },
  { lx: 16, screen: things.paper, query: (id) => ({ id, type: 4 }) },
  { lx: 17, screen: things.newspaper, query: byId },
  { lx: 19, screen: things.audioBook, query: listenBook },
  { lx: 32, label: () => ({ mn: $t('m.news_articles'), zh: '新闻/文章' }), screen: things.news, query: byId },
]

const kindOf = (lx: Id) => lxnameList.find((kind) => kind.lx === Number(lx))

export const labelOf = (lx: Id, lang: Lang) => kindOf(lx)?.label?.()[lang] || productLabel(lx, lang) || { mn: 'ᠪᠤᠰᠤᠳ', zh: '其他' }[lang]

/** The screen of a thing in an album; it belongs to the library that the album was opened in. */
export function placeOfContent(lx: Id, id: Id, lang: Lang, album: Query): Place | null {
  const { screen, query } = kindOf(lx) ?? {}
  return screen && query ? { path: screen[lang], query: { ...query(id), libidarr: album.libidarr || '', library_id: album.library_id || '' } } : null
}

/** Coming back from one of these, the reader finds the album as it was. */
export const contentScreens = (lang: Lang): string[] => lxnameList.flatMap(({ screen }) => screen?.[lang] ?? [])
