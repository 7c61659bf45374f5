import { closeTop } from '@/core/navigation/layers'
import { phone } from '@/platform'

/** The hardware back key closes what lies over the screen; two presses in quick succession quit the application. */
export async function quitOnSecondPress() {
  await phone.ready
  let pending = 0
  phone.onBackKey(() => {
    if (closeTop()) return
    if (pending) return phone.quit()
    pending = window.setTimeout(() => (pending = 0), 1000)
  })
}
