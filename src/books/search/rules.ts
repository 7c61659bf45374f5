import { blankSearch } from '@/core/store'
import type { BookSearchCondition, MenuParameter } from '@/core/types'

const ids = ['category_id', 'culture_id', 'press_id', 'custom_id', 'resourceclass_id', 'awardclass_id'] as const
const texts = ['name', 'book_type', 'isbn', 'author', 'start_time', 'end_time', 'subject'] as const
const keys: string[] = [...ids, ...texts]

type Condition = BookSearchCondition

/** The pair of a menu entry that names one of the searched classes, as a search holds it. */
function classOf(pairs: MenuParameter[]): Partial<Condition> {
  const last = pairs.at(-1)
  return last && keys.includes(last.key) ? { [last.key]: Number(last.val) } : {}
}

/** A new menu entry ends the old search: nothing is left but the entry's own class. */
export const forEntry = (pairs: MenuParameter[]): Condition => ({ ...blankSearch(), ...classOf(pairs) })

/** A book's link narrows the search that led to it to one class. */
export const narrowedTo = (search: Condition, pairs: MenuParameter[]): Condition => ({ ...search, ...classOf(pairs) })

const isBlank = (value: unknown) => value === '' || value === null || value === undefined || value === 0

export const isEmptySearch = (condition: Partial<Condition>) =>
  Object.entries(condition).every(([key, value]) => !keys.includes(key) || isBlank(value))

const months = (time: string) => {
  const [year = 0, month = 0] = time.split('—').map(Number)
  return year * 12 + month
}

export type PeriodProblem = 'noEnd' | 'noStart' | 'reversed'

/** What is wrong with a publication period, if anything. */
export function periodProblem({ start_time, end_time }: Pick<Condition, 'start_time' | 'end_time'>): PeriodProblem | null {
  if (start_time && !end_time) return 'noEnd'
  if (end_time && !start_time) return 'noStart'
  return start_time && end_time && months(start_time) > months(end_time) ? 'reversed' : null
}
