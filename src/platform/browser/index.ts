import type { Phone } from '../types'
import { accounts } from './accounts'
import { cache } from './cache'
import { clipboard } from './clipboard'
import { codes } from './codes'
import { device } from './device'
import { dialogs } from './dialogs'
import { elsewhere } from './elsewhere'
import { gallery } from './gallery'
import { lifecycle } from './lifecycle'
import { outside } from './outside'
import { payment } from './payment'
import { permissions } from './permissions'
import { position } from './position'
import { recorder } from './recorder'
import { sharing } from './sharing'
import './look.css'

declare global {
  interface Navigator {
    /** Missing on older phones. */
    wakeLock?: { request: (type: 'screen') => Promise<{ release: () => Promise<void> }> }
  }
}

/** The application in an ordinary browser: the web's own services, and sensible answers where there are none. */
export const browser: Phone = {
  ...lifecycle,
  ...device,
  ...position,
  ...permissions,
  ...dialogs,
  ...outside,
  ...codes,
  ...recorder,
  ...gallery,
  ...sharing,
  ...clipboard,
  // Asked so that the bundler drops the made-up accounts and payments with their last use.
  ...(import.meta.env.VITE_BACKEND ? elsewhere : { ...payment, ...accounts }),
  ...cache,
  statusBar(color) {
    const known = document.querySelector<HTMLMetaElement>('meta[name="theme-color"]')
    const meta = known ?? document.head.appendChild(Object.assign(document.createElement('meta'), { name: 'theme-color' }))
    meta.content = color
  },
  // A browser's window is turned by its reader.
  lockPortrait() {},
  unlockOrientation() {},
  stayLit() {
    const lock = navigator.wakeLock?.request('screen').catch(() => null)
    return () => void lock?.then((held) => held?.release())
  },
}
