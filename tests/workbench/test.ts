import { test as base } from '../support'
import { page, startWorkbench } from './server'

/** The `test` of journeys on the workbench: `open('/books')` goes to one of its screens. */
export const test = base.extend<{ open: (screen: string) => Promise<unknown> }, { workbench: string }>({
  workbench: [async ({}, use) => {
    const { address, stop } = await startWorkbench()
    await use(address)
    await stop()
  }, { scope: 'worker' }],
  baseURL: ({ workbench }, use) => use(workbench),
  open: ({ page: tab }, use) => use((screen) => tab.goto(`${page}#${screen}`)),
})

export { expect } from '../support'
export { listOf } from './server'
