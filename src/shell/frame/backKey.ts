import { closeTop } from '@/core/navigation/layers'
import { back, currentPath } from '@/core/navigation/router'
import { store } from '@/core/store'
import { phone } from '@/platform'

/** Homes, and what stands in their place while the back-end can't be reached or no edition is chosen. */
const isHome = () => !store.mode_version || ['/', '/zh', '/child', '/404'].includes(currentPath())

/** The hardware back key closes what lies over the screen, then leads back; on a home, two presses in quick succession quit the application. */
export async function quitOnSecondPress() {
  await phone.ready
  let pending = 0
  phone.onBackKey(() => {
    if (closeTop()) return
    if (!isHome()) return back()
    if (pending) return phone.quit()
    pending = window.setTimeout(() => (pending = 0), 1000)
  })
}
