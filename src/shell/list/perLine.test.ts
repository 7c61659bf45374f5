/*
 * Checks how many rows or tiles `perLine` gives for a line's length in rem, by device and
 * direction.
 */
import { expect, test } from 'vitest'
import { perLine, tilesPerLine } from './perLine'

// In large print 27.6 of 33.3 rem is 0.83, so 1, 2 and 3 columns become 0.83, 1.66 and 2.49,
// rounded to 1, 2 and 2.
test.each([
  ['a phone', 37.5, false, true, [1, 2, 3]],
  ['a small phone in large print', 27.6, false, true, [1, 2, 2]],
  ['the smallest iPhone in large print', 25, false, true, [1, 2, 2]],
  ['a standing tablet', 76.8, true, true, [2, 4, 5]],
  ['a standing tablet in large print', 53.3, true, true, [1, 3, 3]],
  ['a computer', 144, true, true, [3, 5, 6]],
  ['upright rows on a phone', 81.2, false, false, [1, 2, 3]],
  ['upright rows on a small phone in large print', 49, false, false, [1, 1, 2]],
] as const)('%s has room for as many as can be read', (_device, length, isTablet, runsDown, counts) =>
  expect(([[1, 2], [2, 4], [3, 5]] as const).map((columns) => perLine(columns, length, isTablet, runsDown))).toEqual(counts))

// The 1.8 columns come to 1.73 at 32 rem and 1.49 at 27.6, on either side of the rounding.
test.each([['a small phone', 32, 2], ['a small phone in large print', 27.6, 1]])('on %s a Mongolian tile has room for its picture', (_device, length, count) =>
  expect(perLine(tilesPerLine.mn, length, false, true)).toBe(count))
