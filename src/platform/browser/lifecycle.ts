import type { Lifecycle, PhoneEvent } from '../types'
import { statesRead } from './permissions'

const sources: Record<PhoneEvent, (handler: () => void) => () => void> = {
  pause: (handler) => listen(document, 'visibilitychange', () => document.visibilityState === 'hidden' && handler()),
  resume: (handler) => listen(document, 'visibilitychange', () => document.visibilityState === 'visible' && handler()),
  // A link that arrives while the application runs changes nothing but the address.
  newintent: (handler) => listen(window, 'newintent', handler),
  // An iPhone's web view doesn't tell; its runtime does.
  netchange: (handler) => (connection() ? listen(connection(), 'change', handler) : listen(window, 'netchange', handler)),
}

export function connection(): (EventTarget & { type?: string, effectiveType?: string }) | null {
  return 'connection' in navigator ? navigator.connection as EventTarget : null
}

function listen(target: EventTarget | null, event: string, handler: () => void) {
  target?.addEventListener(event, handler)
  return () => target?.removeEventListener(event, handler)
}

export const lifecycle: Lifecycle = {
  isReady: true,
  ready: statesRead.then(() => undefined),
  on: (event, handler) => sources[event](handler),
  onBackKey: (handler) => listen(window, 'backbutton', handler),
  launchArguments: () => new URLSearchParams(location.search).get('launch') ?? '',
  quit: () => window.close(),
}
