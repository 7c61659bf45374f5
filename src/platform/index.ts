import { browser } from './browser'
import type { Phone } from './types'

/** The phone that the application runs on. */
export let phone: Phone = browser

/** Puts a native runtime, or a test's double, in the browser's place. */
export function connect(other: Phone) {
  phone = other
}

// A phone puts its bridge into the page before anything in it runs, and answers the page itself, not its frames. A browser never loads what speaks to it.
if ('Capacitor' in window && window === window.top) {
  phone = { ...browser, isReady: false, ready: import('./native').then(async ({ native }) => connect(await native())) }
}

export * from './types'
