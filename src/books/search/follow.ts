import type { RouteLocationNormalized as Route } from 'vue-router'
import { positionNow } from '@/core/navigation/history'
import { menuPairs } from '@/core/navigation/parameters'
import { router } from '@/core/navigation/router'
import { onLoginReset } from '@/core/reader/session'
import { blankSearch, store } from '@/core/store'
import type { BookSearchCondition } from '@/core/store/types'
import { visit } from '@/core/navigation/visit'
import { things } from '@/core/navigation/things'
import { forEntry, narrowedTo } from './rules'

const details: string[] = [things.book.mn, things.book.zh]
const homes: string[] = [things.home.mn, things.home.zh]

/** The search that a screen opens with. */
function searchOf(to: Route, from: Route): BookSearchCondition | null {
  if (details.includes(from.path)) {
    const handedOver = menuPairs(store.fromqueryInforZh)
    return handedOver.length ? narrowedTo(store.search ?? blankSearch(), handedOver) : store.search
  }
  const entry = menuPairs(to.query.parameter)
  return entry.length && !('cread' in to.query) ? forEntry(entry) : store.search
}

/** Each visit has its own search: whoever comes back to a list finds the one it was left with. */
export function followSearch() {
  const searches = new Map<number, BookSearchCondition | null>()
  onLoginReset(() => searches.clear())
  let position = positionNow()
  router.afterEach((to, from, failure) => {
    // Going back has closed a popup: the list stays with its search.
    if (failure) return
    searches.set(position, store.search)
    position = positionNow()
    const known = visit.returned ? searches.get(position) : undefined
    store.search = homes.includes(to.path) ? blankSearch() : known ?? searchOf(to, from)
    store.fromqueryInforZh = ''
    if (to.path === '/AuthorListNew' && from.path !== '/AuthorDetailz') store.searchAuthor = { name: '' }
  })
}
