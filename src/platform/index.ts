import { browser } from './browser'
import type { Phone } from './types'

/** The phone that the application runs on. */
export let phone: Phone = browser

/** Puts a native runtime, or a test's double, in the browser's place. */
export function connect(other: Phone) {
  phone = other
}

export * from './types'
