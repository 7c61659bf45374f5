import { expect, test } from 'vitest'
import { actsOf, beginningOf, statusOf } from './rules'

test.each([
  ['mn', true, { kind: 1, both: true }],
  ['mn', false, { kind: '', both: false }],
  ['zh', true, { kind: 1, both: true }],
  ['zh', false, { kind: 1, both: false }],
  ['child', true, { kind: 2, both: false }],
] as const)('the orders of %s, released: %s', (side, released, beginning) => {
  expect(beginningOf(side, released)).toEqual(beginning)
})

test.each([
  [{ productlx: 1 }, 2, '待付款', ['remove', 'pay']],
  [{ productlx: '2' }, '3', '待发货', []],
  [{ productlx: 2 }, 4, '已发货', ['receive', 'track']],
  [{ ddlx: 1 }, 4, '已发货', ['receive', 'track']],
  [{ productlx: 1 }, 5, '已收货', ['track']],
  [{ productlx: 9 }, 2, '待付款', ['remove', 'pay']],
  [{ productlx: 19 }, 3, '已付款', []],
  [{ ddlx: '2', productlx: 31 }, 3, '已付款', []],
])('an order of %j and status %s is %s', (kind, status, text, acts) => {
  const order = { ...kind, status }
  expect([statusOf(order)?.zh, actsOf(order)]).toEqual([text, acts])
})
