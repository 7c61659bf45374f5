import { registerPlugin, type PermissionState } from '@capacitor/core'

type Opened = 'camera' | 'microphone'

/** The application's own part on Android; it stands in `phone/android`. */
export const WebViewHost = registerPlugin<{
  /** The web view opens camera and microphone by itself, without telling whether it may. */
  checkPermissions: () => Promise<Record<Opened, PermissionState>>
  requestPermissions: (which: { permissions: Opened[] }) => Promise<unknown>
  /** The colour above the web view. */
  paint: (look: { color: string }) => Promise<void>
  /** Keeps the screen lit, or lets it go dark again. */
  light: (screen: { on: boolean }) => Promise<void>
}>('WebViewHost')
