import { menuPairs } from '@/core/navigation/parameters'
import { push } from '@/core/navigation/router'
import { things } from '@/core/navigation/things'
import { store } from '@/core/store'
import type { Id, Lang } from '@/core/store/types'

/** What a book's links choose: each replaces all of them. */
const classKeys = ['category_id', 'culture_id', 'custom_id', 'press_id', 'awardclass_id']

const ebooks: Record<Lang, string> = { mn: '/BookElectron', zh: '/zhBookElectron' }

/** The pairs of the list that led to the book, narrowed to one press or class. */
const narrowed = (parameter: unknown, key: string, val: Id) =>
  [...menuPairs(parameter).filter((pair) => !classKeys.includes(pair.key)), { key, val }]

/** Opens the list that led to the book, filtered by the tapped press or class; books to listen to stay those of the same libraries. */
export function openList(lang: Lang, from: { path: string, query: unknown }, libidarr: unknown, key: string, val: Id) {
  const listening = things.audioBooks[lang]
  const own = [things.bookShop[lang], things.foundBooks[lang], ebooks[lang], listening]
  const libraries = from.path === listening ? [{ key: 'libidarr', val: libidarr }] : []
  const parameter = JSON.stringify([...libraries, ...narrowed(from.query, key, val)])
  store.fromqueryInforZh = parameter
  return push({ path: own.includes(from.path) ? from.path : things.books[lang], query: { parameter } })
}
