import { phone } from '@/platform'

/** Two presses of the hardware back key in quick succession quit the application. */
export async function quitOnSecondPress() {
  await phone.ready
  let pending = 0
  phone.onBackKey(() => {
    if (pending) return phone.quit()
    pending = window.setTimeout(() => (pending = 0), 1000)
  })
}
