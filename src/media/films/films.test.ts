/*
 * Pins down how a film, a group and its files are turned into what the screens show. One shared
 * film goes through versionOf in four ways to show that the spoken language, size, length, poster
 * and title each fall back separately. The group tests cover names built from nested classes and
 * files matched to their names by position.
 */
import { expect, test } from 'vitest'
import type { Film, FilmKind, Spoken } from './api'
import { filesOf, nameOfGroup } from './groups'
import { kindsOf, versionOf } from './versions'

/**
 * With the default url a resource counts as playable; an empty one in more makes versionOf skip
 * it, size and length included.
 */
const resource = (type: FilmKind, language: Spoken, more = {}) => ({ resources_id: `${type}${language}`, type, language, url: '1', ...more })

const film: Film = {
  videos_id: 1,
  titlelang: { mn: 'ᠮᠣᠷᠢ', zh: '马' },
  imglang: { zh: 'zh.jpg', en: 'en.jpg' },
  resourceslist: [
    resource(4, 'mn', { size: 40, voratime: '04:00' }),
    resource(3, 'mn', { size: 30, voratime: '03:00' }),
    resource(3, 'zh', { url: '', size: 99, voratime: '09:00' }),
    resource(3, 'en'),
  ],
}

test.each<[FilmKind, Spoken, string | undefined, number, string, string, string]>([
  [3, 'mn', 'mn', 30, '03:00', 'en.jpg', 'ᠮᠣᠷᠢ'],
  // Without a film in Chinese the English one plays; its size isn't known, the next one's is shown.
  [3, 'zh', 'en', 30, '03:00', 'zh.jpg', '马'],
  [3, 'en', 'en', 30, '03:00', 'zh.jpg', ''],
  [4, 'zh', 'mn', 40, '04:00', 'zh.jpg', '马'],
])('kind %i asked for in %s', (kind, language, spoken, size, voratime, poster, title) => {
  expect(kindsOf(film)).toEqual([3, 4])
  // Asked for kind 3 in zh, the empty zh url drops out, leaving en before mn: en plays, and 30 and
  // 03:00 come from mn.
  expect(versionOf(film, kind, language)).toMatchObject({ resource: { type: kind, language: spoken }, size, voratime, poster, title })
})

test('a film that nobody has brought yet has nothing to play', () => {
  expect(versionOf({ videos_id: 2, resourceslist: null }, undefined, 'zh')).toMatchObject({ resource: undefined, size: 0, poster: '' })
})

// In the second row '82' and 82 are the same class, so the name isn't doubled.
test.each([
  [{ fidtwoid: 81, fidtwoname: { zh: '手工' }, videos_category_id: 811, titlelang: { mn: 'ᠠᠷᠠᠰᠤ', zh: '毡与皮' } }, '手工 — 毡与皮', '手工 — ᠠᠷᠠᠰᠤ'],
  [{ fidtwoid: '82', fidtwoname: { zh: '音乐' }, videos_category_id: 82, titlelang: { zh: '音乐' } }, '音乐', '音乐'],
  [null, '', ''],
])('a group is called by its class and the one above it: %j', (fidlist, zh, mn) => {
  expect([nameOfGroup({ fid: 1, fidlist }, 'zh'), nameOfGroup({ fid: 1, fidlist }, 'mn')]).toEqual([zh, mn])
})

test('a missing name shifts no other; without any names there are no files', () => {
  const files = { filesurllang: { mn: ['a', 'b'], zh: ['c'] }, filesnamelang: { mn: ['A'], zh: ['C'] }, filessizelang: { zh: [3] } }
  expect(filesOf(files).map((choice) => choice.kind === 'file' && [choice.file.url, choice.file.name, choice.file.size]))
    .toEqual([['a', 'A', undefined], ['b', undefined, undefined], ['c', 'C', 3]])
  // An empty list of names counts as no names, though urls are there.
  expect(filesOf({ ...files, filesnamelang: { mn: [] } })).toEqual([])
})
