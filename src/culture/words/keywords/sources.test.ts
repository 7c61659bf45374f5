import { expect, test } from 'vitest'
import { placeOf } from './sources'

test.each([
  [{ from: 1, table_keyid: 7, primary_table_keyid: 3 }, { path: '/zhBookInfo', query: { id: 3 } }],
  [{ from: '2', table_keyid: 7, primary_table_keyid: null }, { path: '/questionDetailsZh', query: { stem_id: 7 } }],
  [{ from: 4, table_keyid: 7 }, { path: '/drugDetailsZh', query: { id: 7 } }],
  [{ from: 5, table_keyid: 7 }, null],
])('a passage leads to the work that it belongs to: %j', (related, place) => {
  expect(placeOf(related, 'zh')).toEqual(place)
})
