/*
 * Takes `usePagedList` through the life of a list in a small mounted app, with requests answered
 * from memory. `numbers` plays a server whose rows can vanish between requests; `show` mounts the
 * list and waits until its first page has come, failed or been refused. The tests then drive the
 * list itself, and hide or show its screen through the `shown` ref.
 */
import { createApp, defineComponent, h, KeepAlive, nextTick, ref } from 'vue'
import { expect, test, vi } from 'vitest'
import { failure, type ClientReply, type PageInfo, type Params } from '@/core/clients'
import { usePagedList, type PagedOptions } from './usePagedList'

type Pages = Partial<PageInfo> | null
const page = (data: number[], pages: Pages = null) => ({ code: 200, message: '', data, pages }) as ClientReply<number[]>

/** All numbers up to `total`, ten a page. */
const numbers = (total: number, gone = new Set<number>()) => vi.fn(async (condition: Params) => {
  // Gone numbers are taken out before the pages are cut, so later rows move up: without 3, page 2
  // begins at 12 and not at 11. The set is read at each request, and a test changes the answers by
  // adding to it.
  const all = Array.from({ length: total }, (_, at) => at + 1).filter((number) => !gone.has(number))
  const asked = Number(condition.page) || 1
  return page(all.slice((asked - 1) * 10, asked * 10), { current_page: asked, last_page: Math.ceil(all.length / 10) })
})

async function show<Row>(options: PagedOptions<Row, Row>) {
  const shown = ref(true)
  let list: ReturnType<typeof usePagedList<Row>> | undefined
  const Screen = defineComponent(() => {
    list = usePagedList(options)
    return () => null
  })
  // `KeepAlive` holds on to the screen while `shown` is false, so the same list is activated
  // again; without it each showing would build a new one.
  createApp(() => h(KeepAlive, () => (shown.value ? h(Screen) : null))).mount(document.createElement('div'))
  await vi.waitFor(() => expect(list?.phase).toMatch(/ready|offline|refused/))
  if (!list) throw new Error('The screen has no list')
  return { list, shown }
}

test.each<[string, (condition: Params) => ClientReply<number[]>, number]>([
  ['the number of the last page', ({ page: at }) => page([1, 2], { current_page: Number(at), last_page: 3 }), 6],
  ['a page that isn\'t full, where no last page is told', ({ page: at }) => page(at === 3 ? [1] : [1, 2]), 5],
  ['an empty page, whatever the numbers say', ({ page: at }) => page(at === 2 ? [] : [1, 2], { current_page: Number(at), last_page: 9 }), 2],
  ['a page that comes again', () => page([1, 2], { current_page: 1, last_page: 2 }), 2],
])('the end is told by %s', async (_what, answer, count) => {
  const { list } = await show({ condition: () => ({}), request: async (condition) => answer(condition), pageSize: 2 })
  // Five turns go past the end in each case, so a call after the last page must add nothing.
  for (let turn = 0; turn < 5; turn++) await list.next()
  expect(list.rows).toHaveLength(count)
  expect(list.more).toBe(false)
})

test('after rows were removed, the next page brings every row that follows', async () => {
  const gone = new Set<number>()
  const { list } = await show({ condition: () => ({}), request: numbers(35, gone) })
  await list.next()
  // All three stand on the two pages already loaded. The server's page 3 now begins at 24, so
  // going on there without allowing for the removal would lose 21 to 23.
  for (const number of [3, 12, 20]) gone.add(number)
  list.remove((row) => gone.has(row))
  while (list.more) await list.next()
  expect(list.rows).toEqual(Array.from({ length: 35 }, (_, at) => at + 1).filter((number) => !gone.has(number)))
})

test('a row that is removed while the next page is on its way takes no other along', async () => {
  const gone = new Set<number>()
  const request = numbers(35, gone)
  const { list } = await show({ condition: () => ({}), request })
  for (const number of [3, 7]) {
    // Not awaited yet: the row is removed before the answer to this request can be taken in.
    const coming = list.next()
    gone.add(number)
    list.remove((row) => row === number)
    await coming
  }
  while (list.more) await list.next()
  expect(list.rows).toEqual(Array.from({ length: 35 }, (_, at) => at + 1).filter((number) => !gone.has(number)))
})

test('a next page that failed after a row was removed comes behind those on show', async () => {
  const gone = new Set([7])
  const request = numbers(35, gone)
  // The two queued answers go first: a full page that still holds 7, then a failure. After them
  // `numbers` answers again, without 7.
  request.mockResolvedValueOnce(page([1, 2, 3, 4, 5, 6, 7, 8, 9, 10], { current_page: 1, last_page: 4 })).mockResolvedValueOnce(failure)
  const { list } = await show({ condition: () => ({}), request })
  list.remove((row) => gone.has(row))
  await list.next()
  await list.retry()
  // Without 7 the server's first page runs up to 11. Of its rows only 11 isn't on show yet, and it
  // stands as a page of its own.
  expect(list.pages).toEqual([[1, 2, 3, 4, 5, 6, 8, 9, 10], [11]])
})

test('a first page that failed or was refused can be had again, and then the list is kept on a return', async () => {
  const answers = [failure, { code: 300, message: '请先登记', data: null }, page([1, 2])] as ClientReply<number[]>[]
  const request = vi.fn(async () => answers.shift() ?? failure)
  const { list, shown } = await show({ condition: () => ({}), request })
  expect([list.phase, list.reason]).toEqual(['offline', ''])
  await list.retry()
  // A refusal brings its message as the reason, and a list without rows doesn't count as empty
  // then.
  expect([list.phase, list.reason, list.empty]).toEqual(['refused', '请先登记', false])
  await list.retry()
  for (const now of [false, true]) {
    shown.value = now
    await nextTick()
    await nextTick()
  }
  expect(list.rows).toEqual([1, 2])
  // The failure, the refusal and the page make three; hiding and showing the screen adds no
  // request.
  expect(request).toHaveBeenCalledTimes(3)
})

test('shown once more, a list that failed begins again, and one that came has only what it lacks asked for', async () => {
  const answers = [failure, page([1])]
  const happened: string[] = []
  const { list, shown } = await show({
    condition: () => ({}),
    request: async () => answers.shift() ?? failure,
    begins: (what) => happened.push(what),
    kept: () => happened.push('kept'),
  })
  // The first return finds the failed list and begins it again, which brings the page; the second
  // finds it ready and only calls `kept`.
  for (let visit = 0; visit < 2; visit++) {
    shown.value = false
    await nextTick()
    shown.value = true
    await vi.waitFor(() => expect(list.phase).toBe('ready'))
  }
  // On the second return the phase is ready from the start, so the wait above proves nothing about
  // `kept`; this one waits for the call itself.
  await vi.waitFor(() => expect(happened).toEqual(['entry', 'again', 'kept']))
})

test('a page that hangs is asked for again, and counts once', async () => {
  const hanging: (() => void)[] = []
  const asked: unknown[] = []
  const { list } = await show({
    condition: () => ({}),
    async request({ page: at }) {
      asked.push(at)
      // Only the second request, the first one for page 2, is held back; the retry is the third
      // and is answered at once.
      if (asked.length === 2) await new Promise<void>((come) => hanging.push(come))
      return page([Number(at)], { current_page: Number(at), last_page: 3 })
    },
  })
  const late = list.next()
  await list.retry()
  // The held answer arrives after the retry has brought the same page, and must not add its row
  // again.
  hanging.forEach((come) => come())
  await late
  expect([list.rows, asked]).toEqual([[1, 2], [1, 2, 2]])
})

test('rows that no longer hold stay until others come, and go when none do', async () => {
  const answers = [page([1]), page([2]), { code: 300, message: '', data: null } as const, page([3])]
  const { list } = await show({ condition: () => ({}), request: async () => answers.shift() ?? page([]) })
  const renewed = list.renew()
  // Looked at before the renewal is awaited: the old row is still on show, but marked as outdated.
  expect([list.rows, list.outdated]).toEqual([[1], true])
  await renewed
  expect([list.rows, list.outdated]).toEqual([[2], false])
  // This renewal is refused, so the old row goes and the mark with it; the retry then takes the
  // last queued answer.
  await list.renew()
  expect([list.rows, list.outdated]).toEqual([[], false])
  await list.retry()
  expect(list.rows).toEqual([3])
})

test('a hidden list waits with a new search until it is shown', async () => {
  const word = ref('one')
  const request = numbers(5)
  // The word is also the list's entry, so a change of it calls for a fresh list and not merely for
  // another page.
  const { list, shown } = await show({ condition: () => ({ word: word.value }), request, entry: () => word.value })
  shown.value = false
  await nextTick()
  word.value = 'two'
  await nextTick()
  // The ticks give a request that comes too early the time to show up in the count.
  await nextTick()
  expect(request).toHaveBeenCalledTimes(1)
  shown.value = true
  await vi.waitFor(() => expect(request).toHaveBeenLastCalledWith({ word: 'two', page: 1 }))
  expect(list.rows).toHaveLength(5)
})
