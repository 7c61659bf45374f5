import { CapacitorException } from '@capacitor/core'
import { Geolocation } from '@capacitor/geolocation'
import { NativeGeocoder } from '@capgo/nativegeocoder'
import { inDegrees, toGcj02 } from '../browser/position'
import { isIos } from '../kind'
import { PositionFailure, type Coordinates, type Position } from '../types'
import { isPrecise } from './permissions'
import { WebViewHost } from './webViewHost'

/** The phone's own codes, by their last digits. */
const failures: Record<string, number> = { '03': 12, '08': 12, '07': 13, '09': 13, '17': 13, '10': 14 }

/** As the satellites say, or else the network, where the reader allows it. */
async function measure(maximumAge: number): Promise<Coordinates> {
  try {
    // Rejects while the position is switched off; Android would offer to switch it on, each time anew.
    await Geolocation.checkPermissions()
    return (await Geolocation.getCurrentPosition({ enableHighAccuracy: isPrecise(), maximumAge, timeout: 10_000 })).coords
  } catch (failure) {
    const code = (failure instanceof CapacitorException && failures[String(failure.code).slice(-2)]) || 0
    // Older Androids without Google's services ask the satellites alone, which find nobody inside a house.
    const found = !isIos() && ![12, 13].includes(code) && await WebViewHost.findByNetwork().catch(() => null)
    if (found) return found
    throw new PositionFailure(code)
  }
}

/** In words, where the phone knows the place. */
async function describe({ latitude, longitude }: Coordinates): Promise<string> {
  const { addresses: [place] } = await NativeGeocoder.reverseGeocode({ latitude, longitude, useLocale: true, maxResults: 1 })
  return place ? [place.administrativeArea, place.locality, place.subLocality, place.thoroughfare, place.subThoroughfare].join('') : ''
}

export const position: Position = {
  position: async ({ maximumAge }) => toGcj02(await measure(maximumAge)),
  async place() {
    const measured = await measure(0)
    const found = toGcj02(measured)
    return { ...found, address: await describe(measured).catch(() => '') || inDegrees(found) }
  },
}
