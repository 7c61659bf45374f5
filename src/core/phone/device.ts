import { phone, PositionFailure, type Coordinates } from '@/platform'
import { settings } from '@/settings'
import { appStatus, send } from '../clients'
import { $cardToast } from '../feedback'
import { isAndroid, isIos } from '@/platform/kind'
import { $t } from '../language/messages'
import { $alertPermissionTip, $alertTip, askPermission } from './permissions'
import { store } from '../store'
import { readText, writeText } from '../store/storage'
import { visit } from '../navigation/visit'

const freshFor = 300_000
const attempts = 3

const positionTime = () => readText('latlonTime', sessionStorage)
const isOld = () => Date.now() - Number(positionTime()) > freshFor

/** A position was taken, and it is too old or lost by now. */
export const isStale = () => Boolean(positionTime()) && (isOld() || !store.latlon)

/** A position that may travel with a request for a file. */
export const isFresh = () => Boolean(store.latlon && positionTime()) && !isOld()

const forgetPosition = () => writeText('latlonTime', '', sessionStorage)

function keepPosition({ latitude, longitude }: Coordinates): string {
  const latlon = `${latitude},${longitude}`
  writeText('latlonTime', String(Date.now()), sessionStorage)
  store.latlon = latlon
  return latlon
}

/** Null when it can't be read, however often it is tried. */
async function tryAgain<T>(read: () => Promise<T>): Promise<T | null> {
  for (let attempt = 0; attempt < attempts; attempt += 1) {
    try {
      return await read()
    } catch { /* The next attempt may work. */ }
  }
  return null
}

async function readDevice() {
  const answer = await askPermission({
    counter: 'firstDevice',
    permission: 'phone',
    explanation: '权限使用说明：用于\u200C优化网络性能提高应用的响应速度和用户体验\u200C',
  })
  if (answer !== 'granted' && isAndroid()) return null
  return tryAgain(async () => {
    const [uuid, version] = await Promise.all([phone.deviceId(), phone.appVersion()])
    return { uuid, appterminallx: `${phone.model}:${version}` }
  })
}

async function refreshDevice() {
  const device = await readDevice()
  if (device?.uuid) store.keep('uuid', device.uuid)
  else store.uuid = null
  store.network = device && phone.network()
  store.wificode = device && !isIos() ? await phone.accessPoint() : null
  store.appterminallx = device && device.appterminallx
  store.apptype = device && navigator.userAgent
}

async function refreshPosition() {
  const answer = await askPermission({
    counter: 'firstIndex',
    permission: 'location',
    explanation: '权限使用说明：平台的资源和地区有关，用于获取相关资源',
  })
  if (answer !== 'granted') {
    forgetPosition()
    store.latlon = ''
    return
  }
  await locate(1000)
}

/** The position, or an empty text for the first failure of a screen; later failures leave the store's position alone. */
async function locate(maximumAge: number, tell?: (code: number) => void): Promise<string | null> {
  try {
    return keepPosition(await phone.position({ maximumAge }))
  } catch (failure) {
    visit.accumulation += 1
    if (visit.accumulation > 1) return null
    store.latlon = ''
    tell?.(failure instanceof PositionFailure ? failure.code : 0)
    return ''
  }
}

/** What is being read. Several screens may ask at once: each reading is shared. */
const running: { device?: Promise<void>, position?: Promise<void> } = {}

/** Ends when no position is being taken: until then, none doesn't mean that there is none. */
export const whenGathered = () => running.position

/** Gathers what the back-end knows this device by, and where it is. */
export async function getSebeihao(withPosition = true) {
  const status = appStatus()
  if (isIos() && (!status || status === '1')) return
  running.device ??= phone.ready.then(refreshDevice).finally(() => delete running.device)
  if (withPosition) running.position ??= phone.ready.then(refreshPosition).finally(() => delete running.position)
  await Promise.all([running.device, running.position])
}

/** The device's address as the back-end sees it; menus and files may depend on it. */
export async function getClientip() {
  const answer = await send({ url: `${settings.backend}api/web/v1/appindex/clientip` }).catch(() => null)
  if (answer && answer.code !== 500) store.clientIp = typeof answer.data === 'string' ? answer.data : ''
}

function refusePosition(tell: () => void): null {
  forgetPosition()
  tell()
  return null
}

const isAllowed = () => (isAndroid() ? phone.permission('location') === 'granted' : phone.permission('location') !== 'denied')

/** The position that a request for a file waits for; null when the reader has to allow it first. */
export async function getLatlon(tell?: (code: number) => void): Promise<string | null> {
  if (!isAllowed()) return refusePosition($alertTip)
  $cardToast('', false)
  return locate(1000, tell)
}

/** The position for a screen that checks how far the reader is; null once the reader knows why there is none. */
export async function $getlocat(): Promise<string | null> {
  await phone.ready
  if (!isAllowed()) return refusePosition(() => $alertPermissionTip(store.lang === 'mn' ? $t('m.positioning') : '定位'))
  $cardToast('', false)
  const found = await tryAgain(() => phone.position({ maximumAge: 10_000 }))
  return found && keepPosition(found)
}
