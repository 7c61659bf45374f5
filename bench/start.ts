import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { gzipSync } from 'node:zlib'
import type { BrowserContextOptions } from '@playwright/test'
import { phone } from '../tests/support/devices'
import type { Stage } from './measure'

type StorageState = BrowserContextOptions['storageState']

/** Starts the page on a slow phone: when its content stood there, and what it had loaded for that. */
export async function start({ browser, folder }: Stage, address: string, storageState?: StorageState) {
  const context = await browser.newContext({ ...phone, storageState })
  const page = await context.newPage()
  const session = await context.newCDPSession(page)
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 })
  await page.goto(address, { waitUntil: 'networkidle' })
  const { shown, files } = await page.evaluate(() => new Promise<{ shown: number, files: string[] }>((resolve) => {
    new PerformanceObserver((list) => {
      const shown = list.getEntries().at(-1)?.startTime ?? 0
      const needed = performance.getEntriesByType('resource').filter(({ startTime }) => startTime < shown)
      resolve({ shown, files: needed.map(({ name }) => new URL(name).pathname).filter((path) => /\.(js|css)$/.test(path)) })
    }).observe({ type: 'largest-contentful-paint', buffered: true })
  }))
  await context.close()
  const bytes = [...new Set(files)].reduce((sum, file) => sum + gzipSync(readFileSync(join(folder, file))).length, 0)
  return { shown, size: bytes / 1000 }
}
