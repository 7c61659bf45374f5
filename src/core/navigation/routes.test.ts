import { expect, test } from 'vitest'
import { isRoutePath, routes, type RoutePath } from './routes'

const all = Object.values(routes).flat()
const find = (path: RoutePath) => all.find((route) => route.path === path)

test('every screen stands once in its edition, under a name of its own', () => {
  expect(Object.entries(routes).map(([edition, { length }]) => [edition, length])).toEqual([['mn', 128], ['zh', 128], ['child', 19], ['top', 5]])
  expect(new Set(all.map(({ path }) => path)).size).toBe(280)
  expect(new Set(all.map(({ name }) => name)).size).toBe(280)
  expect(all.filter(({ meta }) => !meta.mark)).toEqual([])
})

test.each([
  ['/', 'Index', { title: '', mark: '首页', type: 0 }],
  ['/zh', 'Indexzh', { title: '中文首页', mark: '中文首页', type: 0 }],
  ['/child', 'Indexchild', { title: 'Velmora少年', mark: '少儿版首页', type: 0 }],
  ['/Personal_child', 'Personalchild', { title: '个人中心', mark: '个人中心', type: 0 }],
  ['/painting', 'painting', { title: '画', mark: 'ᠵᠢᠷᠤᠭ', type: 0 }],
  ['/zhpainting', 'zhpainting', { title: '', mark: '画', type: 63 }],
  ['/goodsDetails', 'goodsDetails', { title: '', mark: 'Velmora商城详情', type: 45 }],
] as const)('%s is known as %s', (path, name, meta) => {
  expect(find(path)).toEqual({ path, name, meta })
})

test('only whole paths of the table are routes', () => {
  expect(['/BookInfo', '/404', 'BookInfo', '/bookinfo', '/BookInfo/1', ''].filter(isRoutePath)).toEqual(['/BookInfo', '/404'])
})
