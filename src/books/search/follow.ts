import { watch } from 'vue'
import { menuPairs } from '@/core/helpers/route'
import { router } from '@/core/router'
import { blankSearch, store } from '@/core/store'
import { visit } from '@/core/visit'
import { forEntry, narrowedTo } from './rules'

const details = ['/BookInfo', '/zhBookInfo']
const homes = ['/', '/zh']

/** Keeps the search with the list that it belongs to, whatever screens stand between. */
export function followSearch() {
  router.afterEach((to, from) => {
    if (details.includes(to.path)) store.fromqueryInforZh = ''
    if (visit.returned || details.includes(from.path)) return
    if (homes.includes(to.path)) store.search = blankSearch()
    const pairs = menuPairs(to.query.parameter)
    if (pairs.length && !('cread' in to.query)) store.search = forEntry(pairs)
    if (to.path === '/AuthorListNew' && from.path !== '/AuthorDetailz') store.searchAuthor = { name: '' }
  })
  watch(() => store.fromqueryInforZh, (handedOver) => {
    const pairs = menuPairs(handedOver)
    if (pairs.length) store.search = narrowedTo(store.search ?? blankSearch(), pairs)
  })
}
