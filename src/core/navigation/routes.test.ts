import { expect, test } from 'vitest'
import { isRoutePath, routes, type RoutePath } from './routes'

const all = Object.values(routes).flat()
const find = (path: RoutePath) => all.find((route) => route.path === path)

test('every screen stands once, under a name of its own, and records call it something', () => {
  expect(new Set(all.map(({ path }) => path)).size).toBe(all.length)
  expect(new Set(all.map(({ name }) => name)).size).toBe(all.length)
  expect(all.filter(({ meta }) => !meta.mark)).toEqual([])
})

test.each([
  ['/', 'Index', { title: '', mark: '首页', type: 0, entry: 'guest', tabs: true }],
  ['/Personal_child', 'Personalchild', { title: '个人中心', type: 0, tabs: true, reused: true }],
  ['/zhpainting', 'zhpainting', { title: '', mark: '画', type: 63, bare: true, edgeless: true }],
  ['/zhBookInfo', 'zhBookInfo', { item: 'id', entry: 'member', edgeless: false }],
] as const)('%s is known as %s', (path, name, meta) => {
  expect(find(path)).toMatchObject({ path, name, meta })
})

test('only whole paths of the table are routes', () => {
  expect(['/BookInfo', '/404', 'BookInfo', '/bookinfo', '/BookInfo/1', ''].filter(isRoutePath)).toEqual(['/BookInfo', '/404'])
})
