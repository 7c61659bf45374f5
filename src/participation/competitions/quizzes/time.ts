import type { QuizActivity } from '@/core/store/types'

export type Moment = 'early' | 'open' | 'over'

// Older iPhones read no date with hyphens and a time behind it.
const timeOf = (text = '') => new Date(text.replaceAll('-', '/')).getTime()

/** Whether a quiz is held now; one whose times can't be read is. */
export function momentOf({ start_time, end_time }: Pick<QuizActivity, 'start_time' | 'end_time'>, now = Date.now()): Moment {
  const times = [timeOf(start_time), timeOf(end_time)]
  if (times.every((time) => now > time)) return 'over'
  return times.every((time) => now < time) ? 'early' : 'open'
}

const two = (value: number) => String(Math.floor(value)).padStart(2, '0')

/** "01:02:03"; who was busy for days has as many hours. */
export const clockOf = (seconds: number) => [seconds / 3600, seconds / 60 % 60, seconds % 60].map(two).join(':')
