/*
 * Asks whether a long list stays quick: whether its last pages cost more work than its first, and
 * whether its frames keep up with the same 2,000 rows in a bare box. It runs on the workbench's
 * own server and takes only the browser from the stage. Pages are added first, and scrolling is
 * timed once the rows are all there.
 */
import type { Page } from '@playwright/test'
import { holding, phone, settled } from '../tests/support/devices'
import { listOf, page as workbench, startWorkbench } from '../tests/workbench/server'
import { inTurns, type Bench, type Measure } from './measure'
import { slow } from './start'

const total = 2000
const perPage = 40

const kinds = ['ScriptDuration', 'RecalcStyleDuration', 'LayoutDuration']

/** How long the page was at work for `step`, in ms; drawing while it waits for the answer doesn't count. */
async function work(page: Page, step: () => Promise<unknown>) {
  const session = await page.context().newCDPSession(page)
  await session.send('Performance.enable')
  // The browser's counters add up over time and are in seconds, so only the difference of two
  // readings counts, times 1000 for ms.
  const busy = async () => (await session.send('Performance.getMetrics')).metrics
    .filter(({ name }) => kinds.includes(name)).reduce((sum, { value }) => sum + value, 0)
  const before = await busy()
  await step()
  const after = await busy()
  await session.detach()
  return (after - before) * 1000
}

/** Scrolls on and waits for the rows and their picture on the screen. */
const nextPage = (page: Page) => page.locator('.paged-list').evaluate(async (list) => {
  const rows = list.getElementsByClassName('book-cell')
  const before = rows.length
  const frame = () => new Promise(requestAnimationFrame)
  // Scrolls along both axes, so it serves lists that run down and lists that run sideways.
  list.scrollTo(list.scrollWidth, list.scrollHeight)
  // Ends only when rows are added, so it must not be called once the last page is there.
  while (rows.length === before) await frame()
  await frame()
})

/** Runs through the list on a slow phone; the time that 95 of 100 frames keep. */
async function frames(page: Page) {
  await slow(page)
  return page.locator('.paged-list').evaluate(async (list) => {
    const times: number[] = []
    list.scrollTo(0, 0)
    let last = await new Promise(requestAnimationFrame)
    for (let at = 0; at < 90; at++) {
      list.scrollBy(60, 60)
      const now = await new Promise<number>(requestAnimationFrame)
      times.push(now - last)
      last = now
    }
    // With 90 frames the place is floor(85.5) = 85, the 86th in rising order, which leaves the
    // four longest out.
    return times.toSorted((a, b) => a - b)[Math.floor(times.length * 0.95)] ?? NaN
  })
}

const mean = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / values.length

const bench: Bench = async ({ browser }) => {
  const { address, stop } = await startWorkbench()
  const measures: Measure[] = []
  for (const [lang, name] of [['zh', 'Chinese'], ['mn', 'Mongolian']] as const) {
    async function withList<T>(screen: string, measured: (page: Page) => Promise<T>) {
      const context = await browser.newContext({ ...phone, storageState: { cookies: [], origins: holding(address, { ...settled, lang }) } })
      const page = await context.newPage()
      await page.goto(`${address}${workbench}#${screen}`)
      await page.locator('.book-cell').first().waitFor()
      const result = await measured(page)
      await context.close()
      return result
    }

    const list = () => withList(listOf(total, { per_page: perPage, plain: 1 }), async (page) => {
      const pages: number[] = []
      // The first of the 50 pages is there already, so 49 are added.
      while (pages.length < total / perPage - 1) pages.push(await work(page, () => nextPage(page)))
      // Sets pages 2 to 11 against pages 41 to 50. `frames` comes last, since it slows the
      // processor and needs all rows loaded.
      return { first: mean(pages.slice(0, 10)), last: mean(pages.slice(-10)), frame: await frames(page) }
    })
    // No pages are added here; NaN fills the names that both sides must give.
    const bare = () => withList(listOf(total, { per_page: total, plain: 1 }, '/bare'), async (page) => ({ first: NaN, last: NaN, frame: await frames(page) }))

    const runs = await inTurns(3, list, bare)
    // The first measure sets the list against itself, so the NaN of the bare side is never read.
    measures.push(
      { what: `${name} list: adding one of its last pages`, unit: 'ms', ours: runs('last').ours, beside: runs('first').ours, besideWhat: 'one of its first pages' },
      { what: `${name} list of 2,000 rows: a frame while it runs`, unit: 'ms', ...runs('frame'), besideWhat: 'the same rows in a bare box' },
    )
  }
  await stop()
  return measures
}

export default bench
