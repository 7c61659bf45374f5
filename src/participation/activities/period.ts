/** Whether an activity is to come, runs or is over. */
export type ActivityState = 'coming' | 'running' | 'over'

/** Local time as the back-end writes it, "2026-01-31 09:05:00": older iPhones can't read that by themselves. */
export function momentOf(text: string | undefined): number {
  const [year = NaN, month = NaN, day = NaN, ...time] = (text ?? '').split(/\D+/).map(Number)
  return new Date(year, month - 1, day, ...time).getTime()
}

/** Both its first and its last moment belong to it; a time that can't be read ends nothing. */
export function activityState({ start_time, end_time }: { start_time?: string, end_time?: string }, now = Date.now()): ActivityState {
  if (now > momentOf(end_time)) return 'over'
  return now < momentOf(start_time) ? 'coming' : 'running'
}
