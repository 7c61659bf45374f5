import { readFile, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { gzipSync } from 'node:zlib'
import type { Page } from '@playwright/test'
import { holding, phone, settled, tablet } from '../tests/support/devices'
import type { Stage } from './measure'

type Stored = Record<string, unknown>

/** Who starts the application, and on what. */
export interface Reader {
  device?: typeof phone | typeof tablet
  stored?: Stored
}

/** A reader who has logged in. */
export const member = { userInfoMemberId: { member_id: 501, login_id: 9001 } }

export const takeUp = ({ browser, address }: Stage, { device = phone, stored = {} }: Reader) =>
  browser.newContext({ ...device, storageState: { cookies: [], origins: holding(new URL(address).origin, stored) } })

/** From here on the processor is as slow as that of a simple phone. */
export async function slow(page: Page) {
  await (await page.context().newCDPSession(page)).send('Emulation.setCPUThrottlingRate', { rate: 4 })
}

/** Waits until the page has rested for a second; then tells when it was seen and when its last long piece of work was done. */
const rested = () => new Promise<{ seen: number, used: number, files: string[] }>((resolve) => {
  let seen = NaN
  let busy = 0
  let last = performance.now()
  const files: PerformanceEntry[] = []
  const follow = (type: string, take: (entry: PerformanceEntry) => void) => new PerformanceObserver((list) => {
    list.getEntries().forEach(take)
    last = performance.now()
  }).observe({ type, buffered: true })
  follow('largest-contentful-paint', ({ startTime }) => (seen = startTime))
  follow('longtask', ({ startTime, duration }) => (busy = startTime + duration))
  follow('resource', (entry) => files.push(entry))

  const watch = setInterval(() => {
    if (performance.now() - last < 1000) return
    clearInterval(watch)
    const needed = files.filter(({ name, startTime }) => startTime < seen && /\.(js|css)$/.test(name))
    // The back-end's icon sheet is no part of the build.
    resolve({ seen, used: Math.max(seen, busy), files: needed.map(({ name }) => name).filter((name) => !name.includes('/backend/')) })
  }, 100)
})

/** Opens the address and waits until its screen stands and rests. */
async function open(page: Page, address: string) {
  await page.goto(address)
  await page.locator('#app button').first().waitFor()
  return page.evaluate(rested)
}

/** Starts on a slow phone: when the screen is seen, when it can be used, and the weight of the files that it needed. */
export async function start(stage: Stage, reader: Reader, path = '') {
  const context = await takeUp(stage, reader)
  const page = await context.newPage()
  await slow(page)
  const { seen, used, files } = await open(page, stage.address + path)
  await context.close()
  const sizes = await Promise.all([...new Set(files)].map(async (file) => gzipSync(await (await fetch(file)).arrayBuffer()).length))
  return { seen, used, size: sizes.reduce((sum, size) => sum + size, 0) / 1000 }
}

/** What a device holds whose reader has used every home; the last of them is the one that starts. */
export async function usedDevice(stage: Stage, { device, stored }: Reader): Promise<Stored> {
  let held: Stored = {}
  for (const choice of [{ lang: 'mn' }, { mode_version: 'cld' }, { lang: 'zh' }, stored]) {
    const context = await takeUp(stage, { device, stored: { ...held, ...settled, ...choice } })
    const page = await context.newPage()
    await open(page, stage.address)
    held = await page.evaluate(() => ({ ...localStorage }))
    await context.close()
  }
  return held
}

/** Puts the reader's first screen beside the application: the same markup and style, and nothing that works. Yields its path. */
export async function finishedPage(stage: Stage, reader: Reader): Promise<string> {
  const context = await takeUp(stage, reader)
  const page = await context.newPage()
  await open(page, stage.address)
  const { size, head, body, markup } = await page.evaluate(() => ({
    size: document.documentElement.style.fontSize,
    head: [...document.querySelectorAll<HTMLLinkElement>('link[rel=stylesheet]')].map(({ href }) => `<link rel="stylesheet" href="${href}">`).join(''),
    body: `style="${document.body.style.cssText}"`,
    markup: document.querySelector('#app')?.innerHTML,
  }))
  await context.close()
  const bare = await readFile(join(stage.folder, 'bare/index.html'), 'utf8')
  const path = `bare/${crypto.randomUUID()}.html`
  await writeFile(join(stage.folder, path), bare
    .replace('<html', `<html style="font-size: ${size}"`)
    .replace('</head>', `${head}</head>`)
    .replace('<body>', `<body ${body}><template>${markup}</template>`))
  return path
}

/** How long it takes from a step of the reader until a page stands there drawn. */
export const until = (page: Page, drawn: string, step: { open: string } | { press: string } | 'back') => page.evaluate(async ({ drawn, step }) => {
  const begin = performance.now()
  if (step === 'back') history.back()
  else if ('open' in step) location.hash = step.open
  else document.querySelector<HTMLElement>(step.press)?.click()
  do {
    await new Promise(requestAnimationFrame)
    if (performance.now() - begin > 60_000) throw new Error(`Waited for ${drawn} in vain`)
  } while (!document.querySelector(drawn))
  return performance.now() - begin
}, { drawn, step })
