import { phone, type Permission } from '@/platform'
import { $cardToast, $Confirms, showToastMask } from '../feedback'
import { isAndroid } from '@/platform/kind'
import { $t, type Message } from '../language/messages'
import { saveUserBehavior } from '../reader/records'
import { back, currentPath } from '../navigation/router'
import { store } from '../store'
import { readText, writeText } from '../store/storage'

/** How often each permission was asked for; above two the reader only gets a hint. */
export type Counter = 'firstIndex' | 'firstCamera' | 'firstRecorder' | 'firstStorage' | 'firstDevice'
export const counters: Counter[] = ['firstIndex', 'firstCamera', 'firstRecorder', 'firstStorage', 'firstDevice']

export interface PermissionStep {
  counter: Counter
  permission: Permission
  /** What the permission is for, shown while the system asks. */
  explanation: string
}

/** "hinted": the system is no longer asked, the reader has to open the phone's settings. */
export type PermissionAnswer = 'granted' | 'refused' | 'hinted'

async function ask({ counter, permission, explanation }: PermissionStep): Promise<PermissionAnswer> {
  // Elsewhere the system asks by itself when the service is used.
  if (!isAndroid()) return phone.permission(permission) === 'denied' ? 'refused' : 'granted'

  const asked = Number(readText(counter) ?? 1) + 1
  writeText(counter, String(asked))
  if (phone.permission(permission) === 'granted') {
    $cardToast('', false)
    return 'granted'
  }
  if (asked > 2) return 'hinted'
  $cardToast(explanation, true)
  try {
    return await phone.requestPermission(permission) ? 'granted' : 'refused'
  } catch {
    return 'refused'
  } finally {
    $cardToast('', false)
  }
}

let before: Promise<unknown> = Promise.resolve()

/** One question after the other: each is read with its own explanation. */
export function askPermission(step: PermissionStep): Promise<PermissionAnswer> {
  const answer = before.then(() => ask(step))
  before = answer.catch(() => undefined)
  return answer
}

/**
 * Whether something of the phone may be used, named in the reader's language. Who no longer is asked for it is led to
 * the phone's settings.
 */
export async function mayUse(name: string, step: PermissionStep): Promise<boolean> {
  await phone.ready
  const answer = await askPermission(step)
  if (answer === 'hinted' || (answer === 'refused' && !isAndroid())) $alertPermissionTip(name)
  return answer === 'granted'
}

/** The reader goes to allow a permission, the position when none is named. */
export function openPermission(permission: string, returnPage: string) {
  phone.openSettings()
  saveUserBehavior({ type: 0, path: store.lang === 'mn' ? currentPath() : '', mark: `点击${permission || '定位'}授权【OK】按钮` })
  if (returnPage === 'phone') back()
}

async function offerSettings(text: string, permission: string, returnPage: string) {
  if (await phone.choose(text, ['前往', '取消'], '提示') === 0) openPermission(permission, returnPage)
}

/** Asks the reader to allow the position in the phone's settings. */
export function $alertTip() {
  showToastMask(false)
  if (store.lang === 'mn') $Confirms()
  else void offerSettings('平台的资源和地区有关，请前往手机设置并开启定位权限', '', '')
}

/** Asks the reader to allow a permission, named in the reader's language. */
export function $alertPermissionTip(permission: string, returnPage = '') {
  showToastMask(false)
  if (store.lang === 'mn') $Confirms({ permission, returnPage })
  else void offerSettings(`请前往手机设置并开启${permission}权限,用于平台更多的体验`, permission, returnPage)
}

const positionFailures: Record<number, [mn: Message, zh: string]> = {
  12: ['m.alert_one', '请在设备的设置中开启app的定位权限。'],
  13: ['m.alert_two', '建议开启设备的WIFI模块，并将设备中插入一张可以正常工作的SIM卡，或者检查GPS是否开启。'],
  14: ['m.alert_three', 'GPS 定位失败，建议持设备到相对开阔的露天场所再次尝试。'],
  18: ['m.alert_four', '定位失败，建议手机关闭飞行模式，并打开WIFI开关。'],
  19: ['m.alert_five', '定位失败，建议手机插上sim卡，打开WIFI开关。'],
}

export function $alertError(code: number) {
  showToastMask(false)
  const [mn, zh] = positionFailures[code] ?? ['m.alert_six', '定位失败，请重新尝试']
  if (store.lang === 'mn') $Confirms({ isAlert: true, msg: $t(mn), cancelTitle: $t('m.confirm_ok') })
  else void phone.alert(zh)
}

export function $setPermission() {
  phone.openSettings()
  saveUserBehavior({ type: 0, mark: '点击权限设置按钮' })
}
