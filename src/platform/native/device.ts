import { Device as Hardware } from '@capacitor/device'
import { Network } from '@capacitor/network'
import { CapacitorWifi } from '@capgo/capacitor-wifi'
import type { Device } from '../types'
import { announce } from './lifecycle'
import { isPrecise } from './permissions'

/** What Android says to whom it doesn't tell the access point. */
const withheld = '02:00:00:00:00:00'

/** What the application asks for without waiting is read once, and followed. */
export async function readDevice(): Promise<Omit<Device, 'appVersion'>> {
  const [{ operatingSystem, osVersion, model, manufacturer }, status] = await Promise.all([Hardware.getInfo(), Network.getStatus()])
  let kind = status.connectionType
  void Network.addListener('networkStatusChange', ({ connectionType }) => {
    kind = connectionType
    announce('netchange')
  })

  return {
    os: { name: operatingSystem === 'ios' ? 'iOS' : 'Android', version: osVersion },
    model,
    vendor: manufacturer,
    deviceId: async () => (await Hardware.getId()).identifier,
    // The phone doesn't tell how quick it is.
    network: () => (kind === 'cellular' ? '4g' : kind),
    async accessPoint() {
      // Else the question for the position would come from here, without its explanation.
      if (!isPrecise()) return null
      const { bssid } = await CapacitorWifi.getWifiInfo().catch(() => ({ bssid: withheld }))
      return bssid && bssid !== withheld ? bssid : null
    },
  }
}
