import { createServer } from 'vite'
import { test as base } from '../support'

/**
 * The `test` for parts that have no screen of their own yet. Pages beside this file show them; they aren't part
 * of the built application, so a development server of their own serves them:
 *
 *   import { test } from './workbench'
 *   await page.goto('/tests/workbench/purchase.html#/zhBookInfo')
 */
export const test = base.extend<object, { workbench: string }>({
  workbench: [async ({ browserName }, use) => {
    const server = await createServer({
      logLevel: 'error',
      // Beside a developer's own server, and never reloaded by what is typed there.
      cacheDir: `node_modules/.vite-workbench-${browserName}`,
      server: { host: '127.0.0.1', port: 5900, hmr: false, watch: null },
    })
    await server.listen()
    await use(server.resolvedUrls?.local[0] ?? '')
    await server.close()
  }, { scope: 'worker' }],
  baseURL: ({ workbench }, use) => use(workbench.replace(/\/$/, '')),
})

export { expect } from '../support'
