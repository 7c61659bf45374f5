import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { chromium } from '@playwright/test'
import { build, preview } from 'vite'
import { findBrowser } from '../scripts/browser.mjs'
import type { Bench } from './measure'

const benches = import.meta.glob<Bench>('./*.bench.ts', { import: 'default' })

const folder = mkdtempSync(join(tmpdir(), 'bench-'))
const configFile = join(process.cwd(), 'vite.config.ts')
await build({ configFile, logLevel: 'warn', build: { outDir: folder, emptyOutDir: true } })
await build({ configFile, logLevel: 'warn', root: 'bench/bare', build: { outDir: join(folder, 'bare') } })

const server = await preview({ configFile, logLevel: 'warn', build: { outDir: folder }, preview: { host: '127.0.0.1' } })
const address = server.resolvedUrls?.local[0] ?? ''
const browser = await chromium.launch({ executablePath: findBrowser() })

const rows: Record<string, Record<string, string>> = {}
for (const load of Object.values(benches)) {
  const bench = await load()
  for (const { what, unit, ours, beside, besideWhat } of await bench({ browser, address, folder })) {
    rows[what] = { here: `${ours.toFixed(1)} ${unit}`, beside: `${beside.toFixed(1)} ${unit}`, times: (ours / beside).toFixed(2), 'compared with': besideWhat }
  }
}
console.table(rows)

await browser.close()
await server.close()
rmSync(folder, { recursive: true })
