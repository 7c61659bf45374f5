import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { chromium } from '@playwright/test'
import { build, loadConfigFromFile, preview } from 'vite'
import { findBrowser } from '../scripts/browser.mjs'
import type { Bench } from './measure'

const benches = import.meta.glob<Bench>('./*.bench.ts', { import: 'default' })

const folder = mkdtempSync(join(tmpdir(), 'bench-'))
process.on('exit', () => rmSync(folder, { recursive: true }))
const configFile = join(process.cwd(), 'vite.config.ts')
await build({ configFile, logLevel: 'warn', build: { outDir: folder, emptyOutDir: true } })
// The bare page is built like the application, but for its start page.
const config = (await loadConfigFromFile({ command: 'build', mode: 'production' }, configFile))?.config
await build({
  ...config, configFile: false, logLevel: 'warn', root: 'bench/bare',
  build: { ...config?.build, rolldownOptions: {}, outDir: join(folder, 'bare'), emptyOutDir: true },
})

const server = await preview({ configFile, logLevel: 'warn', build: { outDir: folder }, preview: { host: '127.0.0.1' } })
const address = server.resolvedUrls?.local[0] ?? ''
const browser = await chromium.launch({ executablePath: findBrowser() })

const rows: Record<string, Record<string, string>> = {}
for (const load of Object.values(benches)) {
  const bench = await load()
  for (const { what, unit, ours, beside, besideWhat } of await bench({ browser, address })) {
    rows[what] = { here: `${ours.toFixed(1)} ${unit}`, beside: `${beside.toFixed(1)} ${unit}`, times: (ours / beside).toFixed(2), 'compared with': besideWhat }
  }
}
console.table(rows)

await browser.close()
await server.close()
