import { menuPairs } from '@/core/navigation/parameters'
import { push } from '@/core/navigation/router'
import { store } from '@/core/store'
import type { Id, Lang } from '@/core/store/types'

/** What a book's links choose: each replaces all of them. */
const classKeys = ['category_id', 'culture_id', 'custom_id', 'press_id', 'awardclass_id']

const lists: Record<Lang, { own: string[], books: string }> = {
  mn: { own: ['/ShoppingMall', '/BookLisGongGong', '/BookElectron', '/BSound'], books: '/Books' },
  zh: { own: ['/ShoppingMallZh', '/zhBookLisGongGong', '/zhBookElectron', '/BSound_zh'], books: '/zhBookList' },
}

/** The pairs of the list that led to the book, narrowed to one press or class. */
export const narrowed = (parameter: unknown, key: string, val: Id) =>
  [...menuPairs(parameter).filter((pair) => !classKeys.includes(pair.key)), { key, val }]

/** Opens the list that led to the book, filtered by the tapped press or class. */
export function openList(lang: Lang, from: { path: string, query: unknown }, key: string, val: Id) {
  const { own, books } = lists[lang]
  const parameter = JSON.stringify(narrowed(from.query, key, val))
  store.SET_fromqueryInforZh(parameter)
  return push({ path: own.includes(from.path) ? from.path : books, query: { parameter } })
}
