import type { Id } from '../store/types'

interface Place {
  lat?: Id
  lon?: Id
}

const radians = (degrees: number) => (degrees * Math.PI) / 180

/**
 * From the device ("latitude,longitude") to a place of the back-end, in metres. The back-end keeps the
 * longitude in `lat` and the latitude in `lon`; its ranges were set against this pairing.
 */
export function distanceMetres(latlon: string, place: Place): number {
  const [latitude = NaN, longitude = NaN] = latlon.split(',').map(Number)
  const lat = Number(place.lat)
  const lon = Number(place.lon)
  const half = Math.sin(radians(lat - longitude) / 2) ** 2
    + Math.cos(radians(lat)) * Math.cos(radians(longitude)) * Math.sin(radians(lon - latitude) / 2) ** 2
  const kilometres = Number((2 * Math.asin(Math.sqrt(half)) * 6378.137).toFixed(4))
  return Number((kilometres * 1000).toFixed(2))
}

/** Whether the device is where a place reaches to; one without a range reaches nobody. */
export const isInRange = (latlon: string, { range, ...place }: Place & { range?: Id }) => Number(range) >= distanceMetres(latlon, place)
