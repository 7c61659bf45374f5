import { readTime, two } from '@/core/language/text'
import type { QuizActivity } from '@/core/store/types'

export type Moment = 'early' | 'open' | 'over'

/** Whether a quiz is held now; one whose times can't be read is. */
export function momentOf({ start_time, end_time }: Pick<QuizActivity, 'start_time' | 'end_time'>, now = Date.now()): Moment {
  const times = [readTime(start_time), readTime(end_time)]
  if (times.every((time) => now > time)) return 'over'
  return times.every((time) => now < time) ? 'early' : 'open'
}

/** "01:02:03"; who was busy for days has as many hours. */
export const clockOf = (seconds: number) => [seconds / 3600, seconds / 60 % 60, seconds % 60].map(two).join(':')
