import { closeTop } from '@/core/navigation/layers'
import { back, currentPath } from '@/core/navigation/router'
import { phone } from '@/platform'

const homes = ['/', '/zh', '/child']

/** The hardware back key closes what lies over the screen, then leads back; on a home, two presses in quick succession quit the application. */
export async function quitOnSecondPress() {
  await phone.ready
  let pending = 0
  phone.onBackKey(() => {
    if (closeTop()) return
    if (!homes.includes(currentPath())) return back()
    if (pending) return phone.quit()
    pending = window.setTimeout(() => (pending = 0), 1000)
  })
}
