/*
 * Reads the source text of the app's Vue and TypeScript files and fails when an icon named in them
 * has no entry in `glyphs`.
 */
import { expect, it } from 'vitest'
import { glyphs } from './glyphs'

const sources = import.meta.glob<string>(['/src/**/*.{vue,ts}', '!/**/*.test.ts'], { query: '?raw', import: 'default', eager: true })

/**
 * Finds only names written out in full; one put together at run time goes unnoticed.
 */
const named = /iconfont (icon[\w-]+)|\b(?:icon|Src|glyph): '(icon[\w-]+)'/g

it('draws every icon that a screen names', () => {
  const missing = Object.entries(sources).flatMap(([file, source]) =>
    [...source.matchAll(named)]
      .map(([, drawn, listed]) => drawn ?? listed ?? '')
      .filter((name) => !(name in glyphs))
      .map((name) => `${file}: ${name}`))
  expect(missing).toEqual([])
})
