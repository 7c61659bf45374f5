import { computed, nextTick, onBeforeUnmount, reactive, readonly, ref, shallowRef, watch } from 'vue'
import { failed, reasonOf, succeeded, type ClientReply, type PageInfo, type Params } from '@/core/clients'
import type { Text } from '@/core/language/texts'
import { useScreen } from '@/core/navigation/screen'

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
   * after a failure or a pull. Filters are reset, banners and classes are asked for here and nowhere else.
   */
  begins?: (what: 'entry' | 'search' | 'again') => void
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
}

/** Null when there is no page in the answer. */
function pageOf<Raw>(reply: PageReply<Raw>, asked: number, pageSize: number): Page<Raw> | null {
  if (!succeeded(reply)) return null
  const object = reply.data && !Array.isArray(reply.data) ? reply.data : null
  const found = object ? object.data : reply.data
  const pages = object ?? reply.pages
  const number = Number(pages?.current_page) || asked
  // Asked for more than it has, a back-end repeats its last page.
  const rows = Array.isArray(found) && number >= asked ? found : []
  return { rows, number, last: !rows.length || (pages?.last_page ? number >= Number(pages.last_page) : rows.length < pageSize) }
}

/**
 * A list that comes page by page. A failure changes neither page nor rows and can be tried again;
 * an answer counts only for the load that asked for it.
 */
export function usePagedList<Raw, Row = Raw>(options: PagedOptions<Raw, Row>) {
  const { condition, request, row = (raw: Raw) => raw as unknown as Row, begins, pageSize = 10, firstPage = 1 } = options
  const { query, shown } = useScreen()
  const entryNow = () => JSON.stringify(options.entry ? options.entry() : query.value)

  /** By page, so that a new page leaves the drawn ones alone. */
  const pages = shallowRef<Row[][]>([])
  const phase = ref<Phase>('idle')
  const more = ref(false)
  const failedNext = ref(false)
  const reason = shallowRef<Text>('')
  const outdated = ref(false)
  const rows = computed(() => pages.value.flat())
  /** A page may give no rows and others follow: only the last one makes a list empty. */
  const empty = computed(() => phase.value === 'ready' && !rows.value.length && !more.value)

  let asked: Params | null = null
  let entry: string | null = null
  /** The entry that the screen has prepared itself for. */
  let begun: string | null = null
  let newest = 0
  let page = 0
  /** What failed or takes too long, to be tried again: the next page, or the whole list. */
  let retry: () => Promise<void> = refresh
  /** Rows of the page that came last, and how many of all rows were removed since. */
  let length = 0
  let removed = 0

  function clear() {
    pages.value = []
    more.value = false
    failedNext.value = false
    outdated.value = false
  }

  /** The back-end's answer to the newest request; undefined when a newer one has replaced it. */
  async function answerTo(wanted: number): Promise<Page<Raw> | null | undefined> {
    newest += 1
    const load = newest
    phase.value = 'loading'
    failedNext.value = false
    const reply = await request({ ...asked, page: wanted })
    if (load !== newest) return undefined
    const answer = pageOf(reply, wanted, pageSize)
    // What no longer holds isn't shown again, though nothing has come in its place.
    if (!answer && outdated.value) clear()
    phase.value = answer || pages.value.length ? 'ready' : failed(reply) ? 'offline' : 'refused'
    reason.value = reasonOf(reply)
    return answer
  }

  function take({ rows: found, number, last }: Page<Raw>, skip = 0) {
    page = number
    length = found.length
    removed = 0
    more.value = !last
    const start = rows.value.length
    pages.value = [...pages.value, found.slice(skip).flatMap((raw, index) => row(raw, start + index) ?? [])]
  }

  async function first() {
    retry = refresh
    const answer = await answerTo(firstPage)
    if (answer === undefined) return
    // A list whose first rows didn't come is asked for anew on the next visit.
    if (!pages.value.length) entry = answer && begun
    if (!answer) return
    clear()
    take(answer)
  }

  /** Asks anew with the condition of now; the old rows go. */
  async function load() {
    const now = entryNow()
    begins?.(now === begun ? 'search' : 'entry')
    begun = now
    asked = condition()
    entry = now
    newest += 1
    clear()
    phase.value = 'idle'
    if (asked) await first()
  }

  /** Asks again from the first page; the rows stay until it has come. */
  function refresh() {
    if (!asked) return load()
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
    asked &&= condition()
    return refresh()
  }

  async function further() {
    if (removed > length) return refresh()
    retry = further
    // Rows that were removed here are gone there too: those after them have moved up into the page before.
    const answer = await answerTo(removed ? page : page + 1)
    if (answer) take(answer, removed ? length - removed : 0)
    else if (answer === null) failedNext.value = true
  }

  const next = async () => (more.value && phase.value !== 'loading' ? further() : undefined)

  function remove(gone: (row: Row) => boolean) {
    const before = rows.value.length
    pages.value = pages.value.map((some) => some.filter((row) => !gone(row)))
    removed += before - rows.value.length
  }

  // On entry, and when the same screen is opened for something else.
  watch([shown, entryNow], async () => {
    await nextTick()
    if (shown.value && entryNow() !== entry) void load()
  }, { immediate: true })

  onBeforeUnmount(() => (newest += 1))

  return reactive({
    rows,
    pages: computed(() => pages.value),
    phase: readonly(phase),
    more: readonly(more),
    /** The next page failed: scrolling alone doesn't ask again. */
    failedNext: readonly(failedNext),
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
    retry: () => retry(),
    remove,
  })
}

export type PagedList<Row> = ReturnType<typeof usePagedList<unknown, Row>>
