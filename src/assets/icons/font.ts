import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import subsetFont from 'subset-font'

const { resolve } = createRequire(import.meta.url)

const read = (file: string) => readFileSync(resolve(`@tabler/icons-webfont/dist/${file}`))

/** The fonts of the open set, each with the characters that its glyphs stand for. */
const sets = new Map(Object.entries({ outline: 'tabler-icons-300', filled: 'tabler-icons-filled' }).map(([set, file]) => {
  const characters = [...String(read(`${file}.css`)).matchAll(/\.ti-([\w-]+):before\s*\{\s*content:\s*"\\([0-9a-f]+)"/g)]
  return [set, { font: `fonts/${file}.ttf`, characters: new Map(characters.map(([, name = '', code = '']) => [name, code])) }]
}))

/** "outline/x": the escape of its character. */
export function characterOf(glyph: string): string {
  const [set = '', name = ''] = glyph.split('/')
  const code = sets.get(set)?.characters.get(name)
  if (!code) throw new Error(`The open set has no ${glyph}`)
  return `\\${code}`
}

/** The font that has the blank decides where a line stands: without it that would be the phone's own, which is another on every phone. */
const blank = '20'

/** Faces of one family that hold these glyphs alone. They come inside the sheet: no icon is ever missing when the screen is drawn. */
export async function facesOf(family: string, glyphs: string[]): Promise<string> {
  const faces = await Promise.all([...sets].map(async ([set, { font }]) => {
    const own = glyphs.filter((glyph) => glyph.startsWith(`${set}/`)).map((glyph) => characterOf(glyph).slice(1))
    if (!own.length) return ''
    const codes = set === 'outline' ? [blank, ...own] : own
    const file = await subsetFont(read(font), String.fromCodePoint(...codes.map((code) => parseInt(code, 16))), { targetFormat: 'woff2' })
    return `@font-face{font-family:${family};src:url(data:font/woff2;base64,${file.toString('base64')}) format("woff2");unicode-range:${codes.map((code) => `U+${code}`).join()}}`
  }))
  return faces.join('')
}
