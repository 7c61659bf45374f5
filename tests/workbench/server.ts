import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { build, preview } from 'vite'

/** Where the page lies on its server. */
export const page = '/tests/workbench/'

/** Builds the workbench as the product is built, and serves it with its own back-end. */
export async function startWorkbench() {
  const outDir = mkdtempSync(join(tmpdir(), 'workbench-'))
  const config = { configFile: 'tests/workbench/vite.config.ts', logLevel: 'warn', build: { outDir, emptyOutDir: true } } as const
  await build(config)
  const server = await preview({ ...config, preview: { host: '127.0.0.1' } })
  return {
    address: new URL(server.resolvedUrls?.local[0] ?? '').origin,
    async stop() {
      await server.close()
      rmSync(outDir, { recursive: true })
    },
  }
}

/** The list of the workbench, `total` books long; `screen` may be the bare one beside it. */
export const listOf = (total: number, more: Record<string, unknown> = {}, screen = '/books') =>
  `${screen}?parameter=~${JSON.stringify(Object.entries({ total, ...more }).map(([key, val]) => ({ key, val })))}`
