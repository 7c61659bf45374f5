import { computed, ref, shallowReactive, shallowRef } from 'vue'
import type { ClientReply, Params } from '@/core/clients'
import { menuValues } from '@/core/navigation/parameters'
import type { Query } from '@/core/navigation/query'
import { useScreen } from '@/core/navigation/screen'
import type { Lang } from '@/core/store/types'
import { priceClassBanners, type Banner } from '../widgets/banners'
import { narrowedCondition } from './menuCondition'
import { useOpened } from './useOpened'
import { usePagedList, type PagedOptions } from './usePagedList'

export interface Entry {
  query: Query
  /** Opened by a menu entry, whose pairs say what is listed, and not by another screen. */
  fromMenu: boolean
  /** The price class that the list is opened in; empty without one. */
  priceclassId: string
}

interface Options<Raw, Row, Filters extends object> {
  /** Which pair of a menu entry names the price class. */
  classPair?: 'priceclass_id' | 'pid'
  /** Whose banner stands before the rows; without one there is none. */
  lang?: Lang
  request: (condition: Params) => Promise<ClientReply<Raw[] | null>>
  /** What the list asks for; the pairs of a menu entry speak after it. */
  condition: (entry: Entry) => Params
  /** What the reader narrows the list by, as an entry begins. The menu entry may say otherwise until the reader changes it. */
  filters: (query: Query) => Filters
  row?: PagedOptions<Raw, Row>['row']
  pageSize?: number
  /** An entry begins, or begins again: classes to choose from are asked for here. */
  begins?: () => void
  /**
   * Opened by the same menu entry again, it is as it was left as well; other screens always find it fresh. `begins` is
   * called each time then, and asks for what it lacks.
   */
  stays?: boolean
}

/**
 * A list that a menu entry or another screen opens, with the banner of its price class and what the reader narrows
 * it by. Whoever opens it finds it fresh; whoever comes back finds it as it was left.
 */
export function useEntryList<Raw, Filters extends object, Row = Raw>({ classPair = 'priceclass_id', lang, request, condition, filters: initial, row, pageSize, begins, stays = false }: Options<Raw, Row, Filters>) {
  const { query } = useScreen()
  const entry = computed((): Entry => {
    const fromMenu = Boolean(query.value.parameter)
    const ofMenu = menuValues(query.value.parameter)[classPair]
    return { query: query.value, fromMenu, priceclassId: String((fromMenu ? ofMenu : query.value.priceclassId || query.value.priceclass_id) || '') }
  })

  const opened = useOpened()

  const filters = shallowReactive(initial(query.value))
  /** What stands in the list's search box, searched for or not. */
  const word = ref('')
  const banners = shallowRef<Banner[]>([])
  async function loadBanners() {
    const { priceclassId } = entry.value
    const found = lang ? await priceClassBanners(priceclassId, lang) : []
    if (priceclassId === entry.value.priceclassId) banners.value = found
  }

  /** All that the list asks for now. */
  const asked = (): Params => narrowedCondition(query.value, condition(entry.value), initial(query.value), filters)

  const list = usePagedList<Raw, Row>({
    condition: asked,
    begins(what) {
      if (what === 'entry') {
        Object.assign(filters, initial(query.value))
        word.value = ''
        banners.value = []
      }
      if (what === 'search') return
      void loadBanners()
      begins?.()
    },
    kept: () => stays && begins?.(),
    request,
    row,
    pageSize,
    // A menu entry without pairs is known by its name.
    entry: () => (stays && (query.value.parameter || query.value.ShareTitle)) || [query.value, opened.value],
  })

  /** Asks anew with what the reader has just chosen. */
  function narrow(chosen: Partial<Filters>) {
    Object.assign(filters, chosen)
    return list.load()
  }

  return { list, entry, filters, word, banners, asked, narrow }
}
