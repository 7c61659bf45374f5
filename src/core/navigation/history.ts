import { router } from './router'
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
