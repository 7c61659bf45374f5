import { replace, router } from './router'
import { isHome } from './things'
import { visit } from './visit'

/** How many screens lie behind this one. */
export const positionNow = () => Number(window.history.state?.position) || 0

/** The screen behind this one, where "back" leads. */
export const pathBehind = () => String(window.history.state?.back ?? '/').replace(/\?.*/, '')

/** Of the screen on show: the browser moves through its history first, and asks then. */
let position = positionNow()

/** How far this change of screen leads through the history: less than 0 is back, 0 opens something. */
export const stepsNow = () => positionNow() - position

/** Remembers where the reader came from, and whether by going back. */
export function followHistory() {
  router.afterEach((_to, from, failure) => {
    if (failure) return
    Object.assign(visit, { $lastPath: from.path, $lastQuery: from.query, returned: stepsNow() < 0 })
    position = positionNow()
  })
}

/** What an address shows: a home is one, whatever its query says. */
function shownAt(address: string) {
  const { path, fullPath } = router.resolve(address)
  return isHome(path) ? 'home' : fullPath
}

/**
 * Leads on from a screen that stood in the way, such as the login. When that is to the screen behind it, the reader
 * comes back there: no screen stands behind itself.
 */
export async function goOn(target: string) {
  const back = window.history.state?.back
  if (!back || shownAt(back) !== shownAt(target)) return replace(target)
  router.back()
  await new Promise<void>((resolve) => {
    const stop = router.afterEach(() => resolve(stop()))
  })
}
