import type { PermissionState } from '@capacitor/core'
import { Geolocation } from '@capacitor/geolocation'
import { AndroidSettings, IOSSettings, NativeSettings } from 'capacitor-native-settings'
import { lifecycle } from '../browser/lifecycle'
import { isIos } from '../kind'
import type { Permission, Permissions } from '../types'
import { WebViewHost } from './webViewHost'

type State = ReturnType<Permissions['permission']>

const states = new Map<Permission, State>([['phone', 'granted'], ['storage', 'granted']])
const fromPhone: Record<PermissionState, State> = { 'granted': 'granted', 'denied': 'denied', 'prompt': 'unasked', 'prompt-with-rationale': 'unasked' }

export async function readPermissions() {
  // Rejects while the position is switched off for the whole phone.
  const { location } = await Geolocation.checkPermissions().catch(() => ({ location: 'denied' as const }))
  states.set('location', fromPhone[location])
  // An iPhone asks by itself when the service is used.
  if (isIos()) return
  const { camera, microphone } = await WebViewHost.checkPermissions()
  states.set('camera', fromPhone[camera])
  states.set('microphone', fromPhone[microphone])
}
// The reader may come back from the phone's settings.
lifecycle.on('resume', () => void readPermissions())

export const permissions: Permissions = {
  permission: (name) => states.get(name) ?? 'unasked',
  async requestPermission(name) {
    if (name === 'location') await Geolocation.requestPermissions()
    else if (name === 'camera' || name === 'microphone') await WebViewHost.requestPermissions({ permissions: [name] })
    await readPermissions()
    return states.get(name) === 'granted'
  },
  openSettings: () => void NativeSettings.open({ optionAndroid: AndroidSettings.ApplicationDetails, optionIOS: IOSSettings.App }),
}
