import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { glyphs } from './glyphs.ts'

const { resolve } = createRequire(import.meta.url)

/** Lines are a little finer than the set draws them, and the glyph fills its box. */
function drawing(glyph: string): string {
  const source = readFileSync(resolve(`@tabler/icons/${glyph}.svg`), 'utf8')
  const shapes = source.slice(source.indexOf('>') + 1, source.lastIndexOf('</svg>'))
    .replace(/<path stroke="none" d="M0 0h24v24H0z"[^>]*>/, '')
    .replace(/\s+/g, ' ').replaceAll(' />', '/>').replaceAll('> <', '><').replaceAll('"', '\'').trim()
  const paint = glyph.startsWith('filled/') ? '' : ' fill=\'none\' stroke=\'black\' stroke-width=\'1.75\' stroke-linecap=\'round\' stroke-linejoin=\'round\''
  return `url("data:image/svg+xml,<svg xmlns='http://www.w3.org/2000/svg' viewBox='1 1 22 22'${paint}>${shapes}</svg>")`
}

function rules(): string[] {
  const classes = new Map<string, string[]>()
  for (const [name, glyph] of Object.entries(glyphs)) classes.set(glyph, [...(classes.get(glyph) ?? []), `.${name}`])
  return [...classes].map(([glyph, names]) => `${names.join(',')}{--icon:${drawing(glyph)}}`)
}

/**
 * Each icon masks the colour of the text around it and stands upright in both scripts.
 * A class that nobody drew shows a quiet ring in place of a hole.
 */
export function iconSheet(): string {
  const mask = `var(--icon,${drawing('outline/point')}) center/contain no-repeat`
  const icon = `.iconfont{display:inline-block;flex:none;inline-size:1em;block-size:1em;vertical-align:-.125em;background:currentColor;-webkit-mask:${mask};mask:${mask}}`
  return [icon, ...rules()].join('\n')
}
