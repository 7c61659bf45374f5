import { currentPath, currentQuery } from './router'
import type { MenuParameter } from '../store/types'

/** The path of a menu entry: with its "/" and without a query. */
export function $getRoutName(path: string | null | undefined): string | null {
  if (!path) return null
  const [bare = ''] = path.split('?')
  return bare.startsWith('/') ? bare : `/${bare}`
}

/** What a parameter holds, as it was given or as its JSON text; null when it can't be read. */
export function parsed(value: unknown): unknown {
  if (typeof value !== 'string') return value
  try {
    return JSON.parse(value)
  } catch {
    return null
  }
}

const isPair = (entry: unknown): entry is MenuParameter => typeof entry === 'object' && entry !== null && 'key' in entry

/** The {key, val} pairs that a menu entry handed over, as a list or as its JSON text. */
export function menuPairs(parameter: unknown): MenuParameter[] {
  const list = parsed(parameter)
  return Array.isArray(list) ? list.filter(isPair) : []
}

/** The same by name. */
export const menuValues = (parameter: unknown): Record<string, unknown> => Object.fromEntries(menuPairs(parameter).map(({ key, val }) => [key, val]))

const topicLists = ['/SecondList', '/BookTopics', '/SecondListZh', '/BookTopicsZh']
const audioLists = ['/audiolist', '/zhaudiolist']
const topicDetails = ['/BookTopicsDetails', '/BookTopicsDetailsZh']

/** The price class of the screen on show: it travels with records and resource requests. */
export function $getParameter(): string {
  const path = currentPath()
  const query = currentQuery()
  if (query.parameter) {
    const { priceclass_id, pid = '' } = menuValues(query.parameter)
    if (priceclass_id !== undefined) return String(priceclass_id ?? '')
    return [...topicLists, ...audioLists].includes(path) ? String(pid ?? '') : ''
  }
  if (query.val && topicLists.includes(path)) {
    const val = parsed(query.val)
    return typeof val === 'object' && val !== null && 'pid' in val ? String(val.pid || '') : ''
  }
  const pid = [...topicDetails, ...audioLists].includes(path) ? query.pid : ''
  return String(query.priceclass_id || query.priceclassId || pid || '')
}
