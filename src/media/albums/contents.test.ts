import { expect, test } from 'vitest'
import { labelOf, placeOfContent } from './contents'

const album = { id: 4, library_id: 28 }
const place = { libidarr: '', library_id: 28 }

test.each([
  [12, '歌/曲', { path: '/ListenFolkSongZh', query: { id: 8, ItemInfor: '{"song_base_id":8}', ...place } }],
  ['9', '电子书', { path: '/zhBookInfo', query: { id: 8, library_lx: '1', ...place } }],
  [16, '论文', { path: '/paperDetailsZh', query: { id: 8, type: 4, ...place } }],
  [32, '新闻/文章', { path: '/ztidingsdetail', query: { id: 8, ...place } }],
  [7, '画', null],
  [99, '其他', null],
])('what an album holds is named and opened by its kind: %s', (lx, label, opened) => {
  expect(labelOf(lx, 'zh')).toBe(label)
  expect(placeOfContent(lx, 8, 'zh', album)).toEqual(opened)
})
