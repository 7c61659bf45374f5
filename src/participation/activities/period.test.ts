/*
 * Checks the reading of times and, to the millisecond, where an activity changes its state.
 */
import { expect, test } from 'vitest'
import { readTime } from '@/core/language/text'
import { activityState } from './period'

/**
 * Months count from 0 in this constructor, so 0 is January and 1 is February.
 */
const start = new Date(2026, 0, 31, 9, 5).getTime()
const end = new Date(2026, 1, 1, 18, 0, 59).getTime()
const period = { start_time: '2026-01-31 09:05:00', end_time: '2026-02-01 18:00:59' }

test('takes times apart by itself', () => {
  expect([period.start_time, period.end_time].map(readTime)).toEqual([start, end])
  expect(readTime('2026-01-31')).toBe(new Date(2026, 0, 31).getTime())
})

// The period that starts in 2027 but ended before is over, as the end is tested first.
test.each([
  ['coming', period, start - 1],
  ['running', period, start],
  ['running', period, end],
  ['over', period, end + 1],
  ['over', { start_time: '2027-01-01 00:00:00', end_time: period.end_time }, end + 1000],
  ['running', { start_time: 'soon', end_time: '' }, end],
  ['running', {}, end],
] as const)('%s: %j at %d', (state, dates, now) => {
  expect(activityState(dates, now)).toBe(state)
})
