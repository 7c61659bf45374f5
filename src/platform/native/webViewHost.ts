import { registerPlugin, type PermissionState } from '@capacitor/core'
import type { Coordinates } from '../types'

type Guarded = 'location' | 'precise' | 'camera' | 'microphone'

/** The application's own part on Android; it stands in `phone/android`. */
export const WebViewHost = registerPlugin<{
  /** The web view opens camera and microphone without telling whether it may; what measures the position doesn't tell while that is switched off. */
  checkPermissions: () => Promise<Record<Guarded, PermissionState>>
  requestPermissions: (which: { permissions: Guarded[] }) => Promise<unknown>
  /** Where the phone is without the satellites; rejects when the network doesn't know it either. */
  findByNetwork: () => Promise<Coordinates>
  /** The colour above the web view. */
  paint: (look: { color: string }) => Promise<void>
  /** Keeps the screen lit, or lets it go dark again. */
  light: (screen: { on: boolean }) => Promise<void>
}>('WebViewHost')
