import type { Plugin } from 'vite'
import { iconSheet } from './sheet.ts'

const sheet = 'virtual:icons.css'

/** Draws the icon classes as the style sheet `virtual:icons.css`. */
export const icons = (): Plugin => ({
  name: 'icons',
  resolveId: (id) => (id === sheet ? `\0${sheet}` : undefined),
  load: (id) => (id === `\0${sheet}` ? iconSheet() : undefined),
})
