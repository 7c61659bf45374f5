import { App } from '@capacitor/app'
import type { Lifecycle } from '../types'

/** Whoever listens has done so since before the phone could be asked: to the window. */
export const announce = (event: string) => window.dispatchEvent(new Event(event))

let link = ''

// Also tells of the link that started the application.
void App.addListener('appUrlOpen', ({ url }) => {
  link = url
  announce('newintent')
})

// A film that fills the screen and the phone's own dialogs lie above everything that the application knows of.
void App.addListener('backButton', () => {
  const dialog = document.querySelector('dialog[open]')
  if (document.fullscreenElement) void document.exitFullscreen()
  else if (dialog) dialog.dispatchEvent(new Event('cancel'))
  else announce('backbutton')
})

export const lifecycle: Pick<Lifecycle, 'ready' | 'launchArguments' | 'quit'> = {
  // The phone has said what is allowed: nobody waits for its web view to say so.
  ready: Promise.resolve(),
  launchArguments: () => link,
  quit: () => void App.exitApp(),
}
