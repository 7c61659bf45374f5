import { objectPick } from '@vueuse/core'
import { blankSearch } from '@/core/store'
import type { BookSearchCondition, MenuParameter } from '@/core/store/types'

type Condition = BookSearchCondition

/** What readers search by; the record of a search may hold more. */
const keys = [
  'name', 'category_id', 'book_type', 'culture_id', 'press_id', 'isbn', 'author', 'start_time', 'end_time', 'custom_id',
  'subject', 'resourceclass_id', 'awardclass_id',
] satisfies (keyof Condition)[]

export const searchedFields = (condition: Condition) => objectPick(condition, keys)
export type SearchedFields = ReturnType<typeof searchedFields>

/** What the last pair of a menu entry narrows, as a search holds it: the id of a class is a number. */
function classOf(pairs: MenuParameter[]): Partial<Condition> {
  const { key = '', val } = pairs.at(-1) ?? {}
  if (!keys.some((known) => known === key)) return {}
  return { [key]: key.endsWith('_id') && Number(val) ? Number(val) : val }
}

/** A new menu entry ends the old search: nothing is left but the entry's own class. */
export const forEntry = (pairs: MenuParameter[]): Condition => ({ ...blankSearch(), ...classOf(pairs) })

/** A book's link narrows the search that led to it to one class. */
export const narrowedTo = (search: Condition, pairs: MenuParameter[]): Condition => ({ ...search, ...classOf(pairs) })

/** A class that was taken back is 0, and nothing to search for. */
export const isEmptySearch = (fields: Partial<SearchedFields>) => Object.values(fields).every((value) => !value)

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
