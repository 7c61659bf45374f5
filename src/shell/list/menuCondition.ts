import type { Params } from '@/core/clients'
import { menuValues } from '@/core/navigation/parameters'
import type { Query } from '@/core/navigation/query'

/**
 * How a list takes a field that the reader searched for beside what its menu entry says:
 * - search: as searched, a 0 too; where nothing was searched the entry's value holds
 * - searchOrEntry: the entry's value holds where nothing was searched
 * - clearable: the same, but a 0, the choice that was taken back, clears the field
 * - entryFirst: only where the entry doesn't name the field
 */
export type SearchRule = 'search' | 'searchOrEntry' | 'clearable' | 'entryFirst'

type Rules = Record<string, SearchRule>

/**
 * What a list asks for: its defaults, then what the menu entry in `query.parameter` sets, in its order, then what
 * the reader searched for. Built anew each time, so nothing of an earlier entry stays.
 */
export function menuCondition(query: Query, defaults: Params = {}, search: Params | null = null, rules: Rules = {}): Params {
  const entry: Params = menuValues(query.parameter)
  const condition = { ...defaults, ...entry }
  if (!search) return condition
  for (const [name, rule] of Object.entries(rules)) {
    const sought = search[name]
    if (rule === 'search') condition[name] = sought === 0 || sought ? sought : entry[name] ?? ''
    else if (rule === 'entryFirst') condition[name] = name in entry ? entry[name] : sought
    else condition[name] = sought || (rule === 'clearable' && sought === 0 ? '' : entry[name] || '')
  }
  return condition
}

/**
 * The same for a list whose filters began as `begun`: they speak before the menu entry until the reader changes them.
 * A null says nothing.
 */
export function narrowedCondition(query: Query, defaults: Params, begun: object, filters: object): Params {
  const known = new Map(Object.entries(begun))
  const told = (fields: [string, unknown][]) => Object.fromEntries(fields.filter(([, value]) => value !== null))
  return {
    ...menuCondition(query, { ...told([...known]), ...defaults }),
    ...told(Object.entries(filters).filter(([name, value]) => value !== known.get(name))),
  }
}
