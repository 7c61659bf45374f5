import { ScreenOrientation } from '@capacitor/screen-orientation'
import { StatusBar, Style } from '@capacitor/status-bar'
import { browser } from '../browser'
import { isIos } from '../kind'
import type { Display } from '../types'
import { WebViewHost } from './webViewHost'

/** Red, green and blue, however the colour is written. */
function partsOf(color: string): number[] {
  const context = Object.assign(document.createElement('canvas'), { width: 1, height: 1 }).getContext('2d')
  if (!context) return []
  context.fillStyle = color
  context.fillRect(0, 0, 1, 1)
  return [...context.getImageData(0, 0, 1, 1).data.slice(0, 3)]
}

export const display: Display = {
  statusBar(color) {
    const [red = 0, green = 0, blue = 0] = partsOf(color)
    // Phones know no other way to write a colour.
    const written = `#${[red, green, blue].map((part) => part.toString(16).padStart(2, '0')).join('')}`
    const isLight = red * 0.299 + green * 0.587 + blue * 0.114 > 160
    void StatusBar.setBackgroundColor({ color: written })
    void StatusBar.setStyle({ style: isLight ? Style.Light : Style.Dark })
    if (!isIos()) void WebViewHost.paint({ color: written })
  },
  lockPortrait: () => void ScreenOrientation.lock({ orientation: 'portrait-primary' }),
  unlockOrientation: () => void ScreenOrientation.unlock(),
  stayLit() {
    if (isIos()) return browser.stayLit()
    void WebViewHost.light({ on: true })
    return () => void WebViewHost.light({ on: false })
  },
}
