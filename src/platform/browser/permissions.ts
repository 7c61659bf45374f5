import type { Permission, Permissions } from '../types'

type State = ReturnType<Permissions['permission']>

/** The browser asks by itself when a service is used; here stands what it answered. */
const states = new Map<Permission, State>([['phone', 'granted'], ['storage', 'granted']])
const webNames: Partial<Record<Permission, string>> = { location: 'geolocation', camera: 'camera', microphone: 'microphone' }
const fromWeb: Record<PermissionState, State> = { granted: 'granted', denied: 'denied', prompt: 'unasked' }

async function watchState([name, webName]: [Permission, string]) {
  try {
    const status = await navigator.permissions.query({ name: webName as PermissionName })
    const read = () => states.set(name, fromWeb[status.state])
    read()
    status.addEventListener('change', read)
  } catch { /* It doesn't tell before it has asked. */ }
}
// Not while the file runs for the first time: the browser notes who asks, and would parse the whole file once more for it.
export const statesRead = Promise.resolve().then(() => Promise.all((Object.entries(webNames) as [Permission, string][]).map(watchState)))

const uses: Partial<Record<Permission, () => Promise<unknown>>> = {
  location: () => new Promise((resolve, reject) => navigator.geolocation.getCurrentPosition(resolve, reject)),
  camera: () => media({ video: true }),
  microphone: () => media({ audio: true }),
}

async function media(constraints: MediaStreamConstraints) {
  const stream = await navigator.mediaDevices.getUserMedia(constraints)
  stream.getTracks().forEach((track) => track.stop())
}

export const permissions: Permissions = {
  permission: (name) => states.get(name) ?? 'unasked',
  async requestPermission(name) {
    const granted = await (uses[name]?.() ?? Promise.resolve()).then(() => true, () => false)
    states.set(name, granted ? 'granted' : 'denied')
    return granted
  },
  openSettings: () => undefined,
}
