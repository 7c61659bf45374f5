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
  [1, 2, '待付款', ['remove', 'pay']],
  ['2', '3', '待发货', []],
  [2, 4, '已发货', ['receive', 'track']],
  [1, 5, '已收货', ['track']],
  [9, 2, '待付款', ['remove', 'pay']],
  [19, 3, '已付款', []],
])('an order of code %s and status %s is %s', (productlx, status, text, acts) => {
  expect([statusOf({ productlx, status })?.zh, actsOf({ productlx, status })]).toEqual([text, acts])
})
