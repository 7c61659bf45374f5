import { settings } from '@/settings'
import type { Device, NetworkKind } from '../types'
import { connection } from './lifecycle'

const agent = navigator.userAgent

const systems: [RegExp, string][] = [[/Android ([\d.]+)?/, 'Android'], [/(?:iPhone|iPad|iPod).*? OS ([\d_]+)?/, 'iOS']]

function system() {
  for (const [pattern, name] of systems) {
    const found = pattern.exec(agent)
    if (found) return { name, version: (found[1] ?? '').replaceAll('_', '.') }
  }
  return { name: 'Browser', version: '' }
}

function network(): NetworkKind {
  if (!navigator.onLine) return 'none'
  const { type, effectiveType } = connection() ?? {}
  if (type === 'wifi' || type === 'ethernet') return type
  if (type === 'cellular') return effectiveType === '2g' || effectiveType === '3g' ? effectiveType : '4g'
  // A desktop browser doesn't tell; it stands on a desk.
  return 'ethernet'
}

export const device: Device = {
  appVersion: () => Promise.resolve(settings.version),
  os: system(),
  model: /; ([^;)]+?)(?: Build|\))/.exec(agent)?.[1] ?? 'Browser',
  vendor: '',
  deviceId() {
    const known = localStorage.getItem('uuid')
    return Promise.resolve(known || `browser-${Array.from(crypto.getRandomValues(new Uint8Array(8)), (byte) => byte.toString(16).padStart(2, '0')).join('')}`)
  },
  network,
  accessPoint: () => Promise.resolve(null),
}
