import { mkdirSync, writeFileSync } from 'node:fs'
import { resolve } from 'node:path'
import type { Plugin } from 'vite'

/** The font itself; should it get lost, its makers' server would be asked. */
const sources = /url\(data:font\/woff2;[^,]*base64,([\w+/=]+)\)[^}]*/

/** The kit's few icons as a file of their own, which only a screen that shows one loads: inside the style, every popup would bring them along. */
export function kitIcons(): Plugin {
  let folder = ''
  return {
    name: 'kit-icons',
    enforce: 'pre',
    configResolved: ({ cacheDir }) => void (folder = cacheDir),
    transform: {
      filter: { id: /vant\/es\/icon\/index\.css$/ },
      handler(style) {
        const font = sources.exec(style)?.[1]
        if (!font) return
        const file = resolve(folder, 'kit-icons.woff2')
        mkdirSync(folder, { recursive: true })
        writeFileSync(file, font, 'base64')
        return style.replace(sources, `url(${file}) format("woff2")`)
      },
    },
  }
}
