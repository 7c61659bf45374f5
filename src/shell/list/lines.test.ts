/*
 * Checks how `boxesOf` regroups pages into full lines, and that boxes already drawn come back as
 * the same arrays.
 */
import { expect, test } from 'vitest'
import { boxesOf } from './lines'

test('a page fills up the last line of the one before, and drawn boxes stay the same', () => {
  const pages = [[1, 2, 3, 4], [5], [], [6, 7, 8, 9]]
  expect(boxesOf(pages, 1)).toEqual([[1, 2, 3, 4], [5], [6, 7, 8, 9]])
  const two = boxesOf(pages.slice(0, 2), 3)
  expect(two).toEqual([[1, 2, 3, 4, 5]])
  // The first box lacks 3 - 5 % 3 = 1 row, so 6 joins it and 7 to 9 begin the next.
  const more = boxesOf([...pages, [10, 11]], 3, two)
  expect(more).toEqual([[1, 2, 3, 4, 5, 6], [7, 8, 9], [10, 11]])
  const longer = boxesOf([...pages, [10, 11], [12, 13]], 3, more)
  expect([longer[0] === more[0], longer[1] === more[1]]).toEqual([true, true])
  expect(longer[2]).toEqual([10, 11, 12])
})
