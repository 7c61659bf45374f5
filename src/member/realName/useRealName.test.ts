/*
 * Checks card numbers with and without the century, a final x, a thirteenth month, a missing digit
 * and a leading zero.
 */
import { expect, test } from 'vitest'
import { isCardNumber } from './useRealName'

test.each([
  ['150102199001010021', true],
  ['15010219900231002x', true],
  ['1501029001010021', true],
  ['150102199013010021', false],
  ['15010219900101002', false],
  ['050102199001010021', false],
])('%s is a card number: %s', (text, right) => {
  expect(isCardNumber(text)).toBe(right)
})
