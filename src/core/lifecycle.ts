import { phone } from '@/platform'
import { getSebeihao } from './device'
import { isAndroid } from './helpers/device'
import { getClientip } from './library'
import { returnLentDevice } from './session'
import { visit } from './visit'

/** A lent device keeps nobody logged in for longer than this in the background. */
const lentFor = 300_000

function pause() {
  visit.$exitTime = Date.now()
}

function resume() {
  if (visit.$exitTime && Date.now() - visit.$exitTime > lentFor) returnLentDevice()
  visit.$exitTime = 0
  if (!isAndroid() || phone.permission('location') === 'granted') void getSebeihao()
  void getClientip()
}

export function followLifecycle() {
  phone.on('pause', pause)
  phone.on('resume', resume)
}
