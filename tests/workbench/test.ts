import { test as base } from '../support'
import { page } from './server'

/** The `test` of journeys on the workbench: `open('/books')` goes to one of its screens. */
export const test = base.extend<{ open: (screen: string) => Promise<unknown> }>({
  baseURL: process.env.WORKBENCH,
  open: ({ page: tab }, use) => use((screen) => tab.goto(`${page}#${screen}`)),
})

export { expect } from '../support'
export { listOf } from './server'
