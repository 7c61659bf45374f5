import { computed, nextTick, reactive, readonly, ref, shallowRef, watch } from 'vue'
import { succeeded, type ClientReply, type PageInfo, type Params, type Success } from '@/core/clients'
import { useScreen } from '@/core/navigation/screen'
import { useAwaited } from '../widgets/useAwaited'

/** idle: nothing asked for yet; offline: the first page failed; refused: the back-end keeps it back. Both can be asked for again. */
export type Phase = 'idle' | 'loading' | 'ready' | 'offline' | 'refused'

/** The plain client's POST answers keep the rows inside their page object. */
export type PageObject<Raw> = PageInfo & { data: Raw[] }

type PageReply<Raw> = ClientReply<Raw[] | PageObject<Raw> | null>

export interface PagedOptions<Raw, Row> {
  /** What a new load asks for, without `page`; null asks for nothing. */
  condition: () => Params | null
  request: (condition: Params) => Promise<PageReply<Raw>>
  /** What an entry of the answer gives: a row, several, or none. */
  row?: (raw: Raw, index: number) => Row | Row[] | null
  /**
   * The first page is about to be asked for: of another menu entry, of another search in the same one, or again
   * after a failure or a pull. Filters are reset, banners and classes are asked for here.
   */
  begins?: (what: 'entry' | 'search' | 'again') => void
  /** Shown once more with the rows that it had: what was lost beside them is asked for here. */
  kept?: () => unknown
  /** A return keeps the rows while this stays the same; by default the screen's query. */
  entry?: () => unknown
  /** The reader pulled the list: what it lets go of, `condition` no longer holds. */
  pulled?: () => void
  /** Rows of a full page: tells the end where an answer has no `last_page`. */
  pageSize?: number
  firstPage?: 0 | 1
}

interface Page<Raw> {
  rows: Raw[]
  number: number
  last: boolean
  /** So many rows had been removed when it was asked for. */
  gone: number
}

function pageOf<Raw>({ data, pages }: Success<Raw[] | PageObject<Raw> | null>, asked: number, pageSize: number): Omit<Page<Raw>, 'gone'> {
  const object = data && !Array.isArray(data) ? data : null
  const found = object ? object.data : data
  const told = object ?? pages
  const number = Number(told?.current_page) || asked
  // Asked for more than it has, a back-end repeats its last page.
  const rows = Array.isArray(found) && number >= asked ? found : []
  return { rows, number, last: !rows.length || (told?.last_page ? number >= Number(told.last_page) : rows.length < pageSize) }
}

/** A list that comes page by page. A failure changes neither page nor rows and can be tried again. */
export function usePagedList<Raw, Row = Raw>(options: PagedOptions<Raw, Row>) {
  const { condition, request, row = (raw: Raw) => raw as unknown as Row, begins, kept, pageSize = 10, firstPage = 1 } = options
  const { query, shown } = useScreen()
  const entryNow = () => JSON.stringify(options.entry ? options.entry() : query.value)

  const { phase: coming, reason, ask, again, stop } = useAwaited<Page<Raw>>()
  const asked = shallowRef<Params | null>(null)
  /** By page, so that a new page leaves the drawn ones alone. */
  const pages = shallowRef<Row[][]>([])
  const more = ref(false)
  /** What was asked for last follows the rows on show. */
  const follows = ref(false)
  const outdated = ref(false)
  const rows = computed(() => pages.value.flat())
  const phase = computed((): Phase => {
    if (!asked.value) return 'idle'
    if (coming.value !== 'offline') return coming.value === 'loading' ? 'loading' : 'ready'
    return pages.value.length ? 'ready' : reason.value ? 'refused' : 'offline'
  })
  const hasFailed = () => phase.value === 'offline' || phase.value === 'refused'
  /** A page may give no rows and others follow: only the last one makes a list empty. */
  const empty = computed(() => phase.value === 'ready' && !rows.value.length && !more.value)

  let entry: string | null = null
  let page = 0
  /** Rows of the page that came last, and how many of all rows were removed since. */
  let length = 0
  let removed = 0

  function clear() {
    pages.value = []
    more.value = false
    outdated.value = false
  }

  /** A page counts only when no row was removed meanwhile: nobody knows whether it was made before or after that. */
  function askPage(numberNow: () => number, take: (page: Page<Raw>) => void, miss?: () => void): Promise<void> {
    return ask(async () => {
      const [number, gone] = [numberNow(), removed]
      const reply = await request({ ...asked.value, page: number })
      return succeeded(reply) ? { ...reply, data: { ...pageOf(reply, number, pageSize), gone } } : reply
    }, ({ data }) => (data.gone === removed ? take(data) : askPage(numberNow, take, miss)), miss)
  }

  /** Adds a page, of which so many rows are `known`: they are on show already. */
  function add({ rows: found, number, last }: Page<Raw>, known = 0) {
    page = number
    length = found.length
    removed = 0
    more.value = !last
    const start = rows.value.length
    pages.value = [...pages.value, found.slice(known).flatMap((raw, index) => row(raw, start + index) ?? [])]
  }

  function first() {
    follows.value = false
    return askPage(() => firstPage, (found) => {
      clear()
      add(found)
    }, () => {
      // What no longer holds isn't shown again, though nothing has come in its place.
      if (outdated.value) clear()
    })
  }

  /** Asks anew with the condition of now; the old rows go. */
  function load() {
    const now = entryNow()
    begins?.(now !== entry ? 'entry' : hasFailed() ? 'again' : 'search')
    entry = now
    asked.value = condition()
    clear()
    return asked.value ? first() : stop()
  }

  /** Asks again from the first page; the rows stay until it has come. */
  function refresh() {
    if (!asked.value) return load()
    begins?.('again')
    return first()
  }

  /** What is on show no longer holds, such as a price that was paid: nothing can be done with it until it has come anew. */
  function renew() {
    outdated.value = true
    return refresh()
  }

  function pull() {
    options.pulled?.()
    if (asked.value) asked.value = condition()
    return refresh()
  }

  async function next() {
    if (!more.value || phase.value === 'loading') return
    if (removed > length) return refresh()
    follows.value = true
    // Rows that were removed here are gone there too: those after them have moved up into the page before.
    return askPage(() => (removed ? page : page + 1), (found) => add(found, removed && length - removed))
  }

  /** Another try for the page that is on its way or didn't come. */
  function retry() {
    if (removed > length) return refresh()
    if (!follows.value) begins?.('again')
    return again()
  }

  function remove(gone: (row: Row) => boolean) {
    const before = rows.value.length
    pages.value = pages.value.map((some) => some.filter((row) => !gone(row)))
    removed += before - rows.value.length
  }

  // On entry, when the same screen is opened for something else, and on the next visit after a failure.
  watch([shown, entryNow], async () => {
    await nextTick()
    if (!shown.value) return
    if (entryNow() !== entry || hasFailed()) void load()
    else kept?.()
  })

  return reactive({
    rows,
    pages: computed(() => pages.value),
    phase,
    more: readonly(more),
    /** The next page failed: scrolling alone doesn't ask again. */
    failedNext: computed(() => follows.value && coming.value === 'offline'),
    /** Why the back-end refused the page that is missing. */
    reason,
    /** The rows on show are not to be pressed: new ones are on their way. */
    outdated: readonly(outdated),
    empty,
    shown,
    load,
    refresh,
    renew,
    pull,
    next,
    retry,
    remove,
  })
}

export type PagedList<Row> = ReturnType<typeof usePagedList<unknown, Row>>
