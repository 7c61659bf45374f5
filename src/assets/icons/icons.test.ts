import { expect, it } from 'vitest'
import { iconSheet } from './sheet'

const sources = import.meta.glob<string>(['/src/**/*.{vue,ts}', '/backend/**/*.ts', '!/**/*.test.ts'], { query: '?raw', import: 'default', eager: true })

const named = /iconfont (icon[\w-]+)|\b(?:icon|Src|glyph): '(icon[\w-]+)'/g

it('draws every icon that a screen or a menu names', () => {
  const sheet = iconSheet()
  const missing = Object.entries(sources).flatMap(([file, source]) =>
    [...source.matchAll(named)]
      .map(([, drawn, listed]) => drawn ?? listed ?? '')
      .filter((name) => !new RegExp(`\\.${name}[,{]`).test(sheet))
      .map((name) => `${file}: ${name}`))
  expect(missing).toEqual([])
})
