/*
 * Holds the one list of tabs that the book screens share. Four panels load on demand from here;
 * those for listening and video start as null until `providePanel` fills them in.
 */
import { shallowReactive, type Component } from 'vue'
import type { DetailTab } from '@/shell/detail/useDetailTabs'
import { part } from '@/shell/part'

/**
 * An id is not a position: the tabs stand in the order 0, 5, 7, 6, 1, 3, 4.
 */
export type TabId = 0 | 1 | 3 | 4 | 5 | 6 | 7

/** Every tab in its order; the media room brings its panels. */
export const detailTabs: (DetailTab & { id: TabId })[] = shallowReactive([
  { id: 0, icon: 'iconjianjie', label: '详情', heading: 'ᠲᠠᠨᠢᠯᠴᠠᠭᠤᠯᠭ\u180Eᠠ', mark: '书籍详情基础信息按钮', panel: part(() => import('./BookInformation.vue')) },
  { id: 5, icon: 'iconyoushengduwu', label: '有声书', heading: 'ᠳᠠᠭᠤᠲᠤ ᠨᠤᠮ', mark: '有声书按钮', flag: 'isaudiojd', panel: null },
  { id: 7, icon: 'iconshujiyinpin1', label: '相关音频', heading: 'ᠬᠠᠮᠢᠶ\u180Eᠠ ᠪᠦᠬᠦᠢ ᠳᠠᠭᠤᠨ ᠰᠢᠩᠭᠡᠭᠡᠯᠲᠡ', mark: '相关音频按钮', flag: 'isaudiojj', panel: null },
  { id: 6, icon: 'iconshipintubiao', label: '视频', mark: '视频按钮', flag: 'isvideos', panel: null },
  { id: 1, icon: 'iconmulu', label: '目录', heading: 'ᠨᠤᠮ\u202Fᠦᠨ ᠭᠠᠷᠴᠠᠭ', mark: '书籍详情目录按钮', flag: 'ismulu', panel: part(() => import('./BookContents.vue')) },
  { id: 3, icon: 'iconqita2', label: '更多', panel: part(() => import('./BookPictures.vue')) },
  { id: 4, icon: 'iconduhougan', label: '读后感', mark: '书籍详情评论按钮', panel: part(() => import('./BookReviews.vue')) },
])

/** Adds the panel of a tab that another room builds. */
export function providePanel(id: TabId, component: Component) {
  // Refills the same array, because others already hold it. The changed tab is a fresh object,
  // since a shallow array does not notice a change inside an entry.
  detailTabs.splice(0, detailTabs.length, ...detailTabs.map((tab) => (tab.id === id ? { ...tab, panel: component } : tab)))
}
