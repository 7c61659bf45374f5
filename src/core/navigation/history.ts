import { replace, router } from './router'
import { isHome } from './things'
import { visit } from './visit'

/** How many screens lie behind this one. */
export const positionNow = () => Number(window.history.state?.position) || 0

/** The screen behind this one, where "back" leads. */
export const pathBehind = () => String(window.history.state?.back ?? '/').replace(/\?.*/, '')

/** Remembers where the reader came from, and whether by going back. */
export function followHistory() {
  let position = positionNow()
  router.afterEach((_to, from, failure) => {
    if (failure) return
    const now = positionNow()
    Object.assign(visit, { $lastPath: from.path, $lastQuery: from.query, returned: now < position })
    position = now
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
