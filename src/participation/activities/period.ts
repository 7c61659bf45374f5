import { readTime } from '@/core/language/text'

/** Whether an activity is to come, runs or is over. */
export type ActivityState = 'coming' | 'running' | 'over'

/** Both its first and its last moment belong to it; a time that can't be read ends nothing. */
export function activityState({ start_time, end_time }: { start_time?: string, end_time?: string }, now = Date.now()): ActivityState {
  if (now > readTime(end_time)) return 'over'
  return now < readTime(start_time) ? 'coming' : 'running'
}
