import { expect, test } from 'vitest'
import { linesOf } from './lines'

test.each([
  ['lines', '北山高高的山顶\r\n升起金色的太阳\n\n\n父亲母亲的故乡\n', ['北山高高的山顶', '升起金色的太阳', '', '父亲母亲的故乡']],
  ['paragraphs', '<p>北山&nbsp;高高的<br/>升起 &amp; 落下</p>\n<p>父亲<b>母亲</b></p>', ['北山\u00A0高高的', '升起 & 落下', '父亲母亲']],
  ['escaped markup', '&lt;p&gt;北山&lt;/p&gt;&lt;p&gt;太阳&lt;/p&gt;', ['北山', '太阳']],
  ['Mongolian endings', ' ᠠᠭᠤᠯᠠ\u202Fᠶᠢᠨ \nᠨᠠᠷᠠ', ['ᠠᠭᠤᠯᠠ\u202Fᠶᠢᠨ', 'ᠨᠠᠷᠠ']],
  ['signs that are no markup', '1 < 2, a & b', ['1 < 2, a & b']],
  ['nothing', null, []],
])('words are read line by line: %s', (_how, words, lines) => {
  expect(linesOf(words)).toEqual(lines)
})
