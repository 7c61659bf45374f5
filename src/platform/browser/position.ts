import { PositionFailure, type Coordinates, type Position } from '../types'

const axis = 6378245
const eccentricity = 0.00669342162296594323

const wave = (value: number, parts: [amplitude: number, frequency: number][]) =>
  parts.reduce((sum, [amplitude, frequency]) => sum + (amplitude * Math.sin(value * frequency * Math.PI) * 2) / 3, 0)

/** Browsers measure in WGS-84; the back-end's ranges are set on Chinese maps, which use GCJ-02. */
export function toGcj02({ latitude, longitude }: Coordinates): Coordinates {
  if (longitude < 72.004 || longitude > 137.8347 || latitude < 0.8293 || latitude > 55.8271) return { latitude, longitude }
  const x = longitude - 105
  const y = latitude - 35
  const ripple = wave(x, [[20, 6], [20, 2]])
  const north = -100 + 2 * x + 3 * y + 0.2 * y * y + 0.1 * x * y + 0.2 * Math.sqrt(Math.abs(x)) + ripple + wave(y, [[20, 1], [40, 1 / 3], [160, 1 / 12], [320, 1 / 30]])
  const east = 300 + x + 2 * y + 0.1 * x * x + 0.1 * x * y + 0.1 * Math.sqrt(Math.abs(x)) + ripple + wave(x, [[20, 1], [40, 1 / 3], [150, 1 / 12], [300, 1 / 30]])
  const radians = (latitude / 180) * Math.PI
  const magic = 1 - eccentricity * Math.sin(radians) ** 2
  return {
    latitude: latitude + (north * 180) / (((axis * (1 - eccentricity)) / magic ** 1.5) * Math.PI),
    longitude: longitude + (east * 180) / ((axis / Math.sqrt(magic)) * Math.cos(radians) * Math.PI),
  }
}

/** For where nobody knows the name of the place. */
export const inDegrees = ({ latitude, longitude }: Coordinates) => `北纬${latitude.toFixed(2)}°，东经${longitude.toFixed(2)}°`

const measure = (maximumAge: number) => new Promise<Coordinates>((resolve, reject) => {
  navigator.geolocation.getCurrentPosition(
    ({ coords }) => resolve(toGcj02(coords)),
    ({ code, PERMISSION_DENIED }) => reject(new PositionFailure(code === PERMISSION_DENIED ? 12 : 14)),
    { enableHighAccuracy: true, maximumAge, timeout: 10_000 },
  )
})

export const position: Position = {
  position: ({ maximumAge }) => measure(maximumAge),
  // A browser knows no street names.
  async place() {
    const found = await measure(0)
    return { ...found, address: inDegrees(found) }
  },
}
