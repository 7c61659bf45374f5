import { expect, test } from 'vitest'
import type { Priced } from '@/shell/purchase'
import { sumOf } from './sums'

test.each<[number, Priced[]]>([
  [5643, [{ price: '9.90', discount_price: '0.57', num: 99 }]],
  [1700, [{ price: 10, discount_price: 8.5, num: 2 }]],
  [5970, [{ price: '19.90', discount_price: '', num: '3' }]],
  [8170, [{ price: 19.9, num: 3 }, { price: '22.00', discount_price: null, num: 1 }]],
  [0, [{ num: 4 }]],
  [0, []],
])('%i fen, without a rounding error', (fen, lines) => {
  expect(sumOf(lines)).toBe(fen)
})
