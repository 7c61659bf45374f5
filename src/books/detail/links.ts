import { menuPairs } from '@/core/navigation/parameters'
import { push } from '@/core/navigation/router'
import { store } from '@/core/store'
import type { Id, Lang } from '@/core/store/types'

/** What a book's links choose: each replaces all of them. */
const classKeys = ['category_id', 'culture_id', 'custom_id', 'press_id', 'awardclass_id']

const lists: Record<Lang, { own: string[], listening: string, books: string }> = {
  mn: { own: ['/ShoppingMall', '/BookLisGongGong', '/BookElectron'], listening: '/BSound', books: '/Books' },
  zh: { own: ['/ShoppingMallZh', '/zhBookLisGongGong', '/zhBookElectron'], listening: '/BSound_zh', books: '/zhBookList' },
}

/** The pairs of the list that led to the book, narrowed to one press or class. */
export const narrowed = (parameter: unknown, key: string, val: Id) =>
  [...menuPairs(parameter).filter((pair) => !classKeys.includes(pair.key)), { key, val }]

/** Opens the list that led to the book, filtered by the tapped press or class; books to listen to stay those of the same libraries. */
export function openList(lang: Lang, from: { path: string, query: unknown }, libidarr: unknown, key: string, val: Id) {
  const { own, listening, books } = lists[lang]
  const libraries = from.path === listening ? [{ key: 'libidarr', val: libidarr }] : []
  const parameter = JSON.stringify([...libraries, ...narrowed(from.query, key, val)])
  store.fromqueryInforZh = parameter
  return push({ path: [...own, listening].includes(from.path) ? from.path : books, query: { parameter } })
}
