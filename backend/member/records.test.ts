// @vitest-environment node
import { expect, test } from 'vitest'
import { member } from '../testing'

interface Page {
  total: number
  data: Record<string, unknown>[]
}

// Walks through all three kinds, then takes back the newest newspaper.
test('a member finds what was collected in every room, and takes it back', () => {
  const { ask } = member(501)
  const total = (type: number) => ask<Page>('keep_list', { type }).total
  // The counts are tied to the prepared collection. Deleting one entry of type 3 must lower only
  // the last.
  expect([1, 2, 3].map(total)).toEqual([15, 13, 13])
  const [newest] = ask<Page>('keep_list', { type: 3 }).data
  expect(newest).toMatchObject({ edition: 'A1', type: 3 })
  ask('keep_del', newest)
  expect([1, 2, 3].map(total)).toEqual([15, 13, 12])
})
