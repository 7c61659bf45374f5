import { computed, nextTick, onBeforeUnmount, reactive, readonly, ref, shallowRef, watch } from 'vue'
import { failed, succeeded, type ClientReply, type PageInfo, type Params } from '@/core/clients'
import { showToastMask } from '@/core/feedback'
import { useScreen } from '@/core/screen'

/** idle: nothing asked for yet; offline: the first page failed and can be asked for again. */
export type Phase = 'idle' | 'loading' | 'ready' | 'offline'

/** The plain client's POST answers keep the rows inside their page object. */
export type PageObject<Raw> = PageInfo & { data: Raw[] }

export interface PagedOptions<Raw, Row> {
  /** What a new load asks for, without `page`; null asks for nothing. */
  condition: () => Params | null
  request: (condition: Params) => Promise<ClientReply<Raw[] | PageObject<Raw> | null>>
  row?: (raw: Raw, index: number) => Row
  /** A return keeps the rows while this stays the same; by default the screen's query. */
  entry?: () => unknown
  /** Asked on every entry: loads anew although the entry is the same. */
  afresh?: () => boolean
  /** Rows of a full page: tells the end where an answer has no `last_page`. */
  pageSize?: number
  firstPage?: 0 | 1
}

interface Page<Raw> {
  rows: Raw[]
  last: boolean
}

function pageOf<Raw>(reply: ClientReply<Raw[] | PageObject<Raw> | null>, pageSize: number): Page<Raw> | null {
  if (!succeeded(reply)) return null
  const object = reply.data && !Array.isArray(reply.data) ? reply.data : null
  const found = object ? object.data : reply.data
  const rows = Array.isArray(found) ? found : []
  const { current_page, last_page } = object ?? reply.pages ?? {}
  return { rows, last: !rows.length || (last_page ? Number(current_page) >= Number(last_page) : rows.length < pageSize) }
}

/**
 * A list that comes page by page. A failure changes neither page nor rows and can be tried again;
 * an answer counts only for the load that asked for it.
 */
export function usePagedList<Raw, Row = Raw>(options: PagedOptions<Raw, Row>) {
  const { condition, request, pageSize = 10, firstPage = 1 } = options
  const toRow = options.row ?? ((raw: Raw) => raw as unknown as Row)
  const { query, shown } = useScreen()
  const entry = options.entry ?? (() => query.value)

  /** By page, so that a new page leaves the drawn ones alone. */
  const pages = shallowRef<Row[][]>([])
  const phase = ref<Phase>('idle')
  const more = ref(false)
  const failedNext = ref(false)
  const rows = computed(() => pages.value.flat())
  const empty = computed(() => phase.value === 'ready' && !rows.value.length)

  let asked: Params | null = null
  let page: number = firstPage
  let newest = 0
  let loadedEntry: string | null = null

  async function fetchPage(wanted: number) {
    newest += 1
    const load = newest
    const first = wanted === firstPage
    const masked = first && !pages.value.length
    phase.value = 'loading'
    failedNext.value = false
    if (masked) showToastMask(true)
    const reply = await request({ ...asked, page: wanted })
    if (load !== newest) return
    if (masked) showToastMask(false)

    const answer = pageOf(reply, pageSize)
    if (!answer) {
      phase.value = rows.value.length || !failed(reply) ? 'ready' : 'offline'
      failedNext.value = !first
      return
    }
    page = wanted
    more.value = !answer.last
    const start = first ? 0 : rows.value.length
    const added = answer.rows.map((raw, index) => toRow(raw, start + index))
    pages.value = first ? [added] : [...pages.value, added]
    phase.value = 'ready'
  }

  /** Asks anew with the condition of now; the old rows go. */
  async function load() {
    asked = condition()
    loadedEntry = JSON.stringify(entry())
    newest += 1
    pages.value = []
    more.value = false
    phase.value = 'idle'
    if (asked) await fetchPage(firstPage)
  }

  /** Asks for the first page again; the rows stay until it has come. */
  async function refresh() {
    if (!pages.value.length) return load()
    asked = condition() ?? asked
    await fetchPage(firstPage)
  }

  async function next() {
    if (more.value && phase.value !== 'loading') await fetchPage(page + 1)
  }

  /** After a failure: the page that failed, or the whole list. */
  const retry = () => (pages.value.length ? next() : load())

  function remove(gone: (row: Row) => boolean) {
    pages.value = pages.value.map((some) => some.filter((row) => !gone(row)))
  }

  // On entry, and when the same screen is opened for something else.
  watch([shown, () => JSON.stringify(entry())] as const, async ([isShown], [wasShown]) => {
    await nextTick()
    const entered = isShown && !wasShown && options.afresh?.()
    if (isShown && shown.value && (entered || JSON.stringify(entry()) !== loadedEntry)) void load()
  }, { immediate: true })

  onBeforeUnmount(() => {
    if (phase.value === 'loading' && !pages.value.length) showToastMask(false)
    newest += 1
  })

  return reactive({
    rows,
    pages: computed(() => pages.value),
    phase: readonly(phase),
    more: readonly(more),
    /** The next page failed: scrolling alone doesn't ask again. */
    failedNext: readonly(failedNext),
    empty,
    shown,
    load,
    refresh,
    next,
    retry,
    remove,
  })
}

export type PagedList<Row> = ReturnType<typeof usePagedList<unknown, Row>>
