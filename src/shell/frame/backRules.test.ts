import { expect, test } from 'vitest'
import { backRules, wayBack } from './backRules'

test.each<[string, string, Record<string, unknown>, string | number]>([
  ['/Slogan', '/', {}, '/Party_index'],
  ['/Drafts', '/Sound', {}, '/personal'],
  ['/BookInfo', '/BookInfo', { QRcode: true }, '/'],
  ['/BookInfo', '/BookInfo', {}, '/BSound'],
  ['/BookInfo', '/BookInfo', { library_lx: 4 }, 1],
  ['/BookInfo', '/Books', { ispayTure: true }, '/'],
  ['/BookTopicsDetails', '/BookTopics', { ispayTure: true }, 1],
  ['/hospitalDetails', '/hospitalList', {}, 1],
])('back from %s after %s', (path, from, query, way) => {
  expect(wayBack(backRules.mn, { path, query, from, to: path })).toBe(way)
})
