import { expect, test } from 'vitest'
import { clockOf, momentOf } from './time'

test.each([
  ['2026-05-01 07:59:59', 'early'],
  ['2026-05-01 08:00:00', 'open'],
  ['2026-05-02 18:00:00', 'open'],
  ['2026-05-02 18:00:01', 'over'],
])('at %s a quiz is %s', (now, moment) => {
  expect(momentOf({ start_time: '2026-05-01 08:00:00', end_time: '2026-05-02 18:00:00' }, new Date(now).getTime())).toBe(moment)
})

test('a quiz without times is held', () => expect(momentOf({ start_time: '', end_time: undefined })).toBe('open'))

test('the time that was used', () => expect([0, 59, 3600, 86_399, 90_000].map(clockOf)).toEqual(['00:00:00', '00:00:59', '01:00:00', '23:59:59', '25:00:00']))
