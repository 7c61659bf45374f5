import { closeTop } from '@/core/navigation/layers'
import { back, currentPath } from '@/core/navigation/router'
import { isHome } from '@/core/navigation/things'
import { store } from '@/core/store'
import { phone } from '@/platform'

/** A home, or what stands in its place while the back-end can't be reached or no edition is chosen. */
const isLast = () => isHome(currentPath()) || currentPath() === '/404' || !store.mode_version

/** The hardware back key closes what lies over the screen, then leads back; on a home, two presses in quick succession quit the application. */
export async function quitOnSecondPress() {
  await phone.ready
  let pending = 0
  phone.onBackKey(() => {
    if (closeTop()) return
    if (!isLast()) return back()
    if (pending) return phone.quit()
    pending = window.setTimeout(() => (pending = 0), 1000)
  })
}
