import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { inflateSync } from 'node:zlib'
import { Blob, Buffer as Run, Face, Font, shape } from 'harfbuzzjs'

/**
 * A picture can't load the application's font, so Mongolian words are drawn into it as outlines,
 * with the letters joined as a line of print joins them.
 */
const fontFile = '@fontsource/noto-sans-mongolian/files/noto-sans-mongolian-mongolian-400-normal.woff'

/** Unpacks a web font: the same tables, each compressed by itself. */
function unpack(woff: Buffer): Buffer {
  const count = woff.readUInt16BE(12)
  const tables = Array.from({ length: count }, (_, index) => {
    const at = 44 + index * 20
    const [offset, packed, size] = [woff.readUInt32BE(at + 4), woff.readUInt32BE(at + 8), woff.readUInt32BE(at + 12)]
    const data = woff.subarray(offset, offset + packed)
    return { tag: woff.subarray(at, at + 4), checksum: woff.subarray(at + 16, at + 20), data: packed < size ? inflateSync(data) : data }
  })
  const head = Buffer.alloc(12 + count * 16)
  woff.copy(head, 0, 4, 8)
  head.writeUInt16BE(count, 4)
  const bodies: Buffer[] = []
  let at = head.length
  tables.forEach(({ tag, checksum, data }, index) => {
    const entry = 12 + index * 16
    tag.copy(head, entry)
    checksum.copy(head, entry + 4)
    head.writeUInt32BE(at, entry + 8)
    head.writeUInt32BE(data.length, entry + 12)
    const padded = Buffer.alloc(Math.ceil(data.length / 4) * 4)
    data.copy(padded)
    bodies.push(padded)
    at += padded.length
  })
  return Buffer.concat([head, ...bodies])
}

let unpacked: Buffer | undefined
/** The font itself, for documents that carry it along. */
export const fontProgram = () => (unpacked ??= unpack(readFileSync(createRequire(import.meta.url).resolve(fontFile))))

let loaded: Font | undefined
const font = () => (loaded ??= new Font(new Face(new Blob(fontProgram()))))

export interface Glyph {
  id: number
  /** Its place on the line and how far the line goes on behind it, in font units. */
  x: number
  y: number
  advance: number
}

/** The joined letters of a word, one after the other on a horizontal line. */
export function glyphsOf(text: string): Glyph[] {
  const run = new Run()
  run.addText(text)
  run.guessSegmentProperties()
  shape(font(), run)
  const positions = run.getGlyphPositions()
  let end = 0
  return run.getGlyphInfos().map(({ codepoint }, index) => {
    const { xAdvance = 0, xOffset = 0, yOffset = 0 } = positions[index] ?? {}
    end += xAdvance
    return { id: codepoint, x: end - xAdvance + xOffset, y: yOffset, advance: xAdvance }
  })
}

export const outlineOf = (glyph: number) => font().glyphToPath(glyph)

export interface Lettering {
  /** Glyph outlines along a horizontal line, in font units, y upwards. */
  path: string
  length: number
}

export const unitsPerEm = 1000

const drawn = new Map<string, Lettering>()

function letter(text: string): Lettering {
  const known = drawn.get(text)
  if (known) return known
  const glyphs = glyphsOf(text)
  const outlines = glyphs.map(({ id, x, y }) => {
    const outline = outlineOf(id)
    return outline && `<path transform="translate(${Math.round(x)} ${Math.round(y)})" d="${outline}"/>`
  })
  const made = { path: outlines.join(''), length: glyphs.reduce((sum, { advance }) => sum + advance, 0) / unitsPerEm }
  drawn.set(text, made)
  return made
}

/** A line of Mongolian from the top down: its middle at x, its first letter at y. */
export function mongolianLine(text: string, x: number, y: number, size: number): string {
  const scale = size / unitsPerEm
  // The letters stand on their baseline at the left; the stem runs a third of the size beside it.
  return `<g transform="translate(${x - size * 0.3} ${y}) rotate(90) scale(${scale} ${-scale})">${letter(text).path}</g>`
}

export const lengthOf = (text: string, size: number) => letter(text).length * size
