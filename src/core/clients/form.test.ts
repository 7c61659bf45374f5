import { stringify } from 'qs'
import { expect, test } from 'vitest'
import { fields } from './form'

test.each([
  { name: 'ᠨᠣᠮ 书', none: null, absent: undefined, yes: true, zero: 0, empty: '' },
  { ids: [3, 4], rows: [{ id: 1, tags: ['a', null] }], nothing: [], deep: { a: { b: 'c&d=e' } } },
  { signs: '-_.~!\'()*+ %[]', 'odd key': 1 },
])('encodes a form as back-ends read it: %j', (values) => {
  expect(fields(values)).toBe(stringify(values))
})

test('sends a text that was cut in the middle of a sign', () => {
  expect(decodeURIComponent(fields({ text: '好😀'.slice(0, 2) }))).toBe('text=好\uFFFD')
})
