import { phone } from '@/platform'
import { getSebeihao } from './device'
import { isAndroid } from './helpers/device'
import { getClientip } from './library'
import { resetLogin } from './session'
import { store } from './store'
import { visit } from './visit'

/** A lent device keeps nobody logged in for longer than this in the background. */
const lentFor = 300_000

const isLent = () => Boolean(store.uuid && store.devicecode.includes(store.uuid))

/** Every run on a lent device starts logged out. */
export function checkLentDevice() {
  if (isLent()) resetLogin()
}

function pause() {
  visit.$exitTime = Date.now()
}

function resume() {
  if (isLent() && visit.$exitTime) {
    if (Date.now() - visit.$exitTime > lentFor) resetLogin()
    visit.$exitTime = 0
  }
  if (!isAndroid() || phone.permission('location') === 'granted') void getSebeihao()
  void getClientip()
}

export function followLifecycle() {
  phone.on('pause', pause)
  phone.on('resume', resume)
}
