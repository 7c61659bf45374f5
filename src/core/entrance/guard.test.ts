import { describe, expect, test } from 'vitest'
import { decide, homeInstead, sharedQuery } from './guard'
import { store } from '../store'

describe('who may enter', () => {
  const member = { settled: true, released: true, loggedIn: true }
  test.each([
    ['a member anywhere', '/BookInfo', member, 'library'],
    ['a guest on the home', '/zh', { ...member, loggedIn: false }, 'library'],
    ['a guest on a book', '/BookInfo', { ...member, loggedIn: false }, 'login'],
    ['a guest on a book, in review', '/BookInfo', { ...member, loggedIn: false, released: false }, 'login'],
    ['a guest on a list, in review', '/zhBookList', { ...member, loggedIn: false, released: false }, 'status'],
    ['anyone without an edition', '/BookInfo', { ...member, settled: false }, 'choose'],
    ['anyone without an edition, choosing', '/lang', { settled: false, released: false, loggedIn: false }, 'status'],
    ['anyone on the retry page', '/404', { settled: false, released: false, loggedIn: false }, 'open'],
  ] as const)('%s', (_who, path, visitor, decision) => {
    expect(decide(path, visitor)).toBe(decision)
  })
})

test.each([
  ['mn', 'gbt', { '/': null, '/zh': '/', '/child': '/', '/BookInfo': null }],
  ['zh', 'gbt', { '/': '/zh', '/zh': null, '/child': '/zh' }],
  ['mn', 'cld', { '/': '/child', '/zh': '/child', '/child': null }],
] as const)('the homes of %s %s', (lang, mode_version, homes) => {
  store.$patch({ lang, mode_version })
  for (const [path, home] of Object.entries(homes)) expect(homeInstead(path)).toBe(home)
})

test('a stored share becomes the query of its screen, and a broken one nothing', () => {
  const stored = encodeURIComponent(JSON.stringify(`id=12&library_id=28&ShareTitle=${encodeURIComponent('书 = 1')}`))
  expect(sharedQuery(stored)).toEqual({ id: '12', library_id: '28', ShareTitle: '书 = 1' })
  for (const broken of ['%E0%A4%A', '{}', '', encodeURIComponent('{"a":1}'), encodeURIComponent('"a=%E0%A4%A"')]) expect(sharedQuery(broken)).toBeNull()
})
