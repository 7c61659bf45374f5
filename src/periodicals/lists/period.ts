/** How closely pages are found by their date; the back-end knows the month as "mouth". */
export type TimeType = 'year' | 'mouth' | 'day'

export interface Period {
  timetype: TimeType | ''
  /** "2026", "2026-05" or "2026-05-15". */
  date: string
}

export const anyTime: Period = { timetype: '', date: '' }

type Column = 'year' | 'month' | 'day'

export const columns: Record<TimeType, Column[]> = { year: ['year'], mouth: ['year', 'month'], day: ['year', 'month', 'day'] }

export const earliest = new Date(2001, 0, 1)
export const latest = new Date(2035, 10, 1)

/** What a picker shows first: the date in force as far as it goes, then today. */
export function pickerValues(timetype: TimeType, { date }: Period, now = new Date()): string[] {
  const today = [now.getFullYear(), now.getMonth() + 1, now.getDate()].map((part) => String(part).padStart(2, '0'))
  const known = date ? date.split('-') : []
  return columns[timetype].map((_, at) => known[at] ?? today[at] ?? '')
}
