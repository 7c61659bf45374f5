import type { PermissionState } from '@capacitor/core'
import { Geolocation } from '@capacitor/geolocation'
import { AndroidSettings, IOSSettings, NativeSettings } from 'capacitor-native-settings'
import { lifecycle } from '../browser/lifecycle'
import { isIos } from '../kind'
import type { Permissions } from '../types'
import { WebViewHost } from './webViewHost'

type State = ReturnType<Permissions['permission']>

const states = new Map<string, State>([['phone', 'granted'], ['storage', 'granted']])
const fromPhone: Record<PermissionState, State> = { 'granted': 'granted', 'denied': 'denied', 'prompt': 'unasked', 'prompt-with-rationale': 'unasked' }

export async function readPermissions() {
  if (!isIos()) {
    Object.entries(await WebViewHost.checkPermissions()).forEach(([name, state]) => states.set(name, fromPhone[state]))
    return
  }
  // Rejects while the position is switched off for the whole phone: whoever asks where the reader is hears that.
  const { location } = await Geolocation.checkPermissions().catch(() => ({ location: 'granted' as const }))
  // For the others an iPhone asks by itself when they are used.
  states.set('location', fromPhone[location])
}
// The reader may come back from the phone's settings.
lifecycle.on('resume', () => void readPermissions())

/** Android readers may allow no more than a rough position: who asks for a precise one would bring the question again. */
export const isPrecise = () => isIos() || states.get('precise') === 'granted'

export const permissions: Permissions = {
  permission: (name) => states.get(name) ?? 'unasked',
  async requestPermission(name) {
    if (name === 'location') await WebViewHost.requestPermissions({ permissions: ['location', 'precise'] })
    else if (name === 'camera' || name === 'microphone') await WebViewHost.requestPermissions({ permissions: [name] })
    await readPermissions()
    return states.get(name) === 'granted'
  },
  openSettings: () => void NativeSettings.open({ optionAndroid: AndroidSettings.ApplicationDetails, optionIOS: IOSSettings.App }),
}
