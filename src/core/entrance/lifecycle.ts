import { phone } from '@/platform'
import { getClientip, getSebeihao } from '../phone/device'
import { isAndroid } from '@/platform/kind'
import { returnLentDevice } from '../reader/session'
import { visit } from '../navigation/visit'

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
