import { gzipSync } from 'node:zlib'
import { holding, phone, settled } from '../tests/support/devices'
import type { Stage } from './measure'

type Stored = Record<string, string>

const takeUp = ({ browser, address }: Stage, device: Stored) =>
  browser.newContext({ ...phone, storageState: { cookies: [], origins: holding(new URL(address).origin, device) } })

/** Opens a page on a slow phone: when its content stood there, and what it had loaded for that. */
export async function start(stage: Stage, path = '', device: Stored = {}) {
  const context = await takeUp(stage, device)
  const page = await context.newPage()
  const session = await context.newCDPSession(page)
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 })
  await page.goto(stage.address + path, { waitUntil: 'networkidle' })
  const { shown, files } = await page.evaluate(() => new Promise<{ shown: number, files: string[] }>((resolve) => {
    new PerformanceObserver((list) => {
      const shown = list.getEntries().at(-1)?.startTime ?? 0
      const needed = performance.getEntriesByType('resource').filter(({ startTime }) => startTime < shown)
      // The back-end's icon sheet is no part of the build.
      resolve({ shown, files: needed.map(({ name }) => name).filter((name) => /\.(js|css)$/.test(name) && !name.includes('/backend/')) })
    }).observe({ type: 'largest-contentful-paint', buffered: true })
  }))
  await context.close()
  const sizes = await Promise.all([...new Set(files)].map(async (file) => gzipSync(await (await fetch(file)).arrayBuffer()).length))
  return { shown, size: sizes.reduce((sum, size) => sum + size, 0) / 1000 }
}

/** What a device holds whose reader has used every home; the last of them is the one that starts. */
export async function usedDevice(stage: Stage): Promise<Stored> {
  let stored: Stored = {}
  for (const choice of [{ lang: 'mn' }, { mode_version: 'cld' }, {}]) {
    const context = await takeUp(stage, { ...stored, ...settled, ...choice })
    const page = await context.newPage()
    await page.goto(stage.address, { waitUntil: 'networkidle' })
    stored = await page.evaluate(() => ({ ...localStorage }))
    await context.close()
  }
  return stored
}
