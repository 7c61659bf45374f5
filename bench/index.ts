/*
 * Builds the application and the bare page into a temporary folder, serves both from one preview
 * server, runs the chosen benches one after another in one browser, and prints their measures as a
 * table.
 */
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { chromium } from '@playwright/test'
import { build, loadConfigFromFile, preview } from 'vite'
import { findBrowser } from '../scripts/browser.mjs'
import type { Bench, Runs } from './measure'

/** All of them, or those whose names are given: `npm run bench -- firstScreen`. */
const wanted = process.argv.slice(2)
/**
 * Part of a file name is enough, and a bench is loaded only when its turn comes.
 */
const benches = Object.entries(import.meta.glob<Bench>('./*.bench.ts', { import: 'default' }))
  .filter(([file]) => !wanted.length || wanted.some((name) => file.includes(name)))

const folder = mkdtempSync(join(tmpdir(), 'bench-'))
// Bound to the exit, so the folder goes even when a build or a bench throws.
process.on('exit', () => rmSync(folder, { recursive: true }))
const configFile = join(process.cwd(), 'vite.config.ts')
await build({ configFile, logLevel: 'warn', build: { outDir: folder, emptyOutDir: true } })
// The bare page is built like the application, but for its start page.
const config = (await loadConfigFromFile({ command: 'build', mode: 'production' }, configFile))?.config
// Has to follow the first build, which empties the whole folder and would take `bare` with it.
await build({
  ...config, configFile: false, logLevel: 'warn', root: 'bench/bare',
  build: { ...config?.build, rolldownOptions: {}, outDir: join(folder, 'bare'), emptyOutDir: true },
})

const server = await preview({ configFile, logLevel: 'warn', build: { outDir: folder }, preview: { host: '127.0.0.1' } })
const address = server.resolvedUrls?.local[0] ?? ''
const browser = await chromium.launch({ executablePath: findBrowser() })

const both = ({ lowest, middle }: Runs, digits = 0) => `${lowest.toFixed(digits)} … ${middle.toFixed(digits)}`

const rows: Record<string, Record<string, string>> = {}
for (const [, load] of benches) {
  const bench = await load()
  for (const { what, unit, ours, beside, besideWhat } of await bench({ browser, address, folder })) {
    // Ours divided by the other: 300 ms beside 250 ms gives 1.20, and below 1 ours is the smaller.
    const times = { lowest: ours.lowest / beside.lowest, middle: ours.middle / beside.middle }
    // Keyed by `what`, so of two measures with the same wording only the later one would show.
    rows[what] = { here: `${both(ours)} ${unit}`, beside: `${both(beside)} ${unit}`, times: both(times, 2), 'compared with': besideWhat }
  }
}
console.log('The lowest … the middle of several runs')
console.table(rows)

await browser.close()
await server.close()
