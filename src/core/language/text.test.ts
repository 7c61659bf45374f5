import { describe, expect, test } from 'vitest'
import { $screenSize } from '@/platform/kind'
import { $getOnBlur } from './searchWord'
import { $getRoutName, menuPairs } from '../navigation/parameters'
import { $DeleteFileName, $fileSizeTransformation, $htmlToText, $timeToSec, formatDuration, htmlFilter, plainText } from './text'

describe('a search word', () => {
  test.each([
    ['ᠨᠣᠮ\u202Fᠤᠨ', 'ᠨᠣᠮ'],
    ['  ᠨᠣᠮ   ᠠᠪᠬᠤ ', 'ᠨᠣᠮ ᠠᠪᠬᠤ'],
    ['ᠨᠣᠮ-ᠠᠪᠬᠤ', 'ᠨᠣᠮ ᠠᠪᠬᠤ'],
    ['ᠨᠣᠮ ᠤᠨᠰᠢᠬᠤ', 'ᠨᠣᠮ ᠤᠨᠰᠢᠬᠤ'],
    ['ᠮᠣᠷᠢ\u202Fᠶᠢᠨ ᠳᠠᠭᠤᠤ', 'ᠮᠣᠷᠢ ᠳᠠᠭᠤᠤ'],
    ['', undefined],
  ])('%s', (typed, word) => expect($getOnBlur(typed)).toBe(word))
})

test('times and sizes', () => {
  expect([0, 75.6, 599, 6000].map(formatDuration)).toEqual(['00:00', '01:15', '09:59', '100:00'])
  expect(['01:02:03', '02:03', '45', '', '1:2:3:4'].map($timeToSec)).toEqual([3723, 123, 45, 0, 62])
  expect([0, 100, 102.4, 500, 1073741824].map($fileSizeTransformation)).toEqual(['0B', '100.00B', '0.10KB', '0.49KB', '1.00GB'])
})

test('texts and markup', () => {
  expect(htmlFilter('a & b &amp; &lt;p&gt; &quot;&#39;')).toBe('a &amp; b &amp; <p> "\'')
  expect(plainText('<p>ᠨᠣᠮ\u202Fᠤᠨ</p>\n <b>a&amp;b</b>')).toBe('ᠨᠣᠮ\u202Fᠤᠨ a&b')
  expect($htmlToText('a<br />b<p>c</p>&nbsp;d↵')).toBe('a\nbc d')
  expect(['a.b.pdf', 'a'].map($DeleteFileName)).toEqual(['a.b', 'a'])
})

test('menu paths and pairs', () => {
  expect(['Books?a=1', '/', ''].map($getRoutName)).toEqual(['/Books', '/', null])
  expect(menuPairs('[{"key":"a","val":1},3]')).toEqual([{ key: 'a', val: 1 }])
  expect(menuPairs('broken')).toEqual([])
})

test.each([
  ['a phone held sideways', 'Android 14; Mobile', 1280, 800, 7],
  ['a broad phone-like tablet', 'Android 14; Mobile', 1024, 768, 12],
  ['a tablet', 'Android 14; SM-X710', 800, 1280, 12],
  ['an iPad', 'iPad', 768, 1024, 12],
  ['an iPhone', 'iPhone', 390, 844, 7],
  ['a desk', 'X11; Linux', 1920, 1080, undefined],
])('%s', (_device, agent, width, height, size) => expect($screenSize(agent, width, height)).toBe(size))
