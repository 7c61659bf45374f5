/*
 * Times opening a document and turning its page, in the reader and in a bare page that draws with
 * the same library, for four documents. Then it turns 300 pages in the reader alone and compares
 * the memory held early and late.
 */
import { execFileSync } from 'node:child_process'
import type { Page } from '@playwright/test'
import { settled } from '../tests/support/devices'
import { exactly, inTurns, type Bench, type Measure, type Stage } from './measure'
import { member, slow, takeUp, until } from './start'

/** Documents of the stand-in back-end. */
const files = { '3 pages': 'book/1-2', '45 pages': 'book/1-1', '400 pages': 'book/42-1', 'a heavy scan': 'book/26-1' }

/** The reader, and a page that draws with the same library and does nothing else. */
const sides = {
  ours: { from: '#/zh', reader: '/zhPdfView?type=book&url=', drawn: (page: number) => `.pdf-page[data-page="${page}"][data-state="drawn"]` },
  bare: { from: 'bare/', reader: '/pdf?url=', drawn: (page: number) => `canvas[data-page="${page}"]` },
}

/**
 * The start page is loaded and quiet before anything is timed, so starting the application doesn't
 * count towards the first page.
 */
async function begin(stage: Stage, from: string) {
  const context = await takeUp(stage, { stored: { ...settled, ...member } })
  const page = await context.newPage()
  await page.goto(stage.address + from, { waitUntil: 'networkidle' })
  return { context, page }
}

/**
 * Both sides need a button with this label; without it `until` presses nothing and gives up after
 * a minute.
 */
const next = 'button[aria-label="下一页"]'

/** Opens a document on a slow phone, looks at its first page for a moment, and turns it. */
async function read(stage: Stage, { from, reader, drawn }: typeof sides.ours, file: string) {
  const { context, page } = await begin(stage, from)
  await slow(page)
  const first = await until(page, drawn(1), { open: `${reader}/backend/files/${file}.pdf` })
  // Leaves time for work that either side does ahead, so the turn is that of someone who has
  // looked at the page.
  await page.waitForTimeout(1500)
  const turn = await until(page, drawn(2), { press: next })
  await context.close()
  return { first, turn }
}

/** What all processes of the browser hold, in MB. */
async function memory({ browser }: Stage, page: Page) {
  // Garbage is collected first, so that what is no longer held doesn't count.
  await page.requestGC()
  const session = await browser.newBrowserCDPSession()
  const { processInfo } = await session.send('SystemInfo.getProcessInfo')
  await session.detach()
  // `ps` gives one line per process, in kilobytes: 300000 and 150000 make 450 MB.
  const sizes = execFileSync('ps', ['-o', 'rss=', '-p', processInfo.map(({ id }) => id).join(',')]).toString().trim().split('\n')
  return sizes.reduce((sum, size) => sum + Number(size), 0) / 1000
}

async function longRead(stage: Stage, file: string) {
  const { context, page } = await begin(stage, sides.ours.from)
  await until(page, sides.ours.drawn(1), { open: `${sides.ours.reader}/backend/files/${file}.pdf` })
  const sizes: number[] = []
  for (let number = 2; number <= 301; number++) {
    await until(page, sides.ours.drawn(number), { press: next })
    // Page 31 is reached after 30 turns and page 301 after 300, which is why the document must
    // have more than 300 pages.
    if (number === 31 || number === 301) sizes.push(await memory(stage, page))
  }
  await context.close()
  const [early = NaN, late = NaN] = sizes
  // One value each, so lowest and middle are the same; a ratio near 1 means that memory doesn't
  // grow with the pages turned.
  return { ours: exactly(late), beside: exactly(early) }
}

const bench: Bench = async (stage) => {
  const measures: Measure[] = []
  for (const [name, file] of Object.entries(files)) {
    // Made before anyone waits for it.
    await fetch(`${stage.address}backend/files/${file}.pdf`, { headers: { range: 'bytes=0-9' } })
    const runs = await inTurns(5, () => read(stage, sides.ours, file), () => read(stage, sides.bare, file))
    measures.push(
      { what: `document of ${name}: its first page`, unit: 'ms', ...runs('first'), besideWhat: 'bare pdf.js' },
      { what: `document of ${name}: the next page`, unit: 'ms', ...runs('turn'), besideWhat: 'bare pdf.js' },
    )
  }
  measures.push({ what: 'memory after 300 turns', unit: 'MB', ...await longRead(stage, files['400 pages']), besideWhat: 'after 30 turns' })
  return measures
}

export default bench
