/*
 * Renders pages of Mongolian text as full-page raster images and binds them into one PDF. A single
 * seeded stream of lines feeds the pages in turn, so they have to be laid out in order. For each
 * page the frame and letters become closed polygons, whose edges leave signed marks in a float
 * array; a running sum along each row then turns the marks into ink, and ink and paper into
 * palette indices. Deflating runs alongside the drawing of later pages and is awaited before
 * binding.
 */
import { setImmediate } from 'node:timers/promises'
import { promisify } from 'node:util'
import { deflate } from 'node:zlib'
import { chance } from '../drawing'
import { glyphsOf, outlineOf, unitsPerEm } from '../lettering'
import { PdfFile } from './pdf'
import { bind, figure, flow, height, mongolianLines, take, width, type Leaf, type Print } from './print'

/** An old print as it comes from the scanner: each page is one large picture of ink and yellowed paper. */

/** Dots for each point of the page. */
const fine = 3
/**
 * 1260 by 1785 dots, so the marks of one page take about 9 MB as 32-bit floats.
 */
const across = width * fine
const down = height * fine

type Point = readonly [x: number, y: number]

/**
 * Kept in font units by glyph id, so one entry serves any size or place. The arrays are shared
 * between calls: map them to new points, never alter them.
 */
const glyphs = new Map<number, Point[][]>()

/** The contours of a letter as closed lines, its curves in short steps. */
function contoursOf(glyph: number): Point[][] {
  const known = glyphs.get(glyph)
  if (known) return known
  // Understands M, L, Q and Z with absolute coordinates; a cubic curve would be misread.
  const contours = outlineOf(glyph).split('M').slice(1).map((contour) => {
    const points: Point[] = []
    for (const part of contour.replace('Z', '').split(/(?=[LQ])/)) {
      const [x = 0, y = 0, endX, endY] = part.replace(/[LQ]/, '').split(/[ ,]/).map(Number)
      const [fromX, fromY] = points.at(-1) ?? [x, y]
      if (endX === undefined || endY === undefined) points.push([x, y])
      else for (const t of [0.25, 0.5, 0.75, 1]) {
        // Weights of a quadratic curve. From 0 by way of 10 to 20, t = 0.5 gives 0.25 · 0 + 0.5 ·
        // 10 + 0.25 · 20 = 10.
        const [far, bent, near] = [(1 - t) ** 2, 2 * t * (1 - t), t ** 2]
        points.push([far * fromX + bent * x + near * endX, far * fromY + bent * y + near * endY])
      }
    }
    return points
  })
  glyphs.set(glyph, contours)
  return contours
}

/** Marks where an edge is crossed, four times in each row of dots; what lies between two edges is ink. */
function edge(marks: Float32Array, [x0, y0]: Point, [x1, y1]: Point) {
  const way = y1 > y0 ? 0.25 : -0.25
  const last = Math.min(Math.max(y0, y1), down) * 4
  // Takes the quarter rows whose middle lies from the upper end up to, but not including, the
  // lower one. A corner shared by two edges thus counts once, and a level edge gets no rows, which
  // keeps the division below from being by zero. An edge from y 1 to 2 marks rows 4 to 7.
  for (let row = Math.max(0, Math.ceil(Math.min(y0, y1) * 4 - 0.5)); row + 0.5 < last; row++) {
    const y = (row + 0.5) / 4
    const x = x0 + (x1 - x0) * (y - y0) / (y1 - y0)
    const dot = Math.floor(y) * across + Math.floor(x)
    const part = x - Math.floor(x)
    // Split so that the running sum gives the covered share: a crossing at x = 10.25 puts three
    // quarters of its mark on dot 10 and the rest on dot 11.
    marks[dot] = (marks[dot] ?? 0) + way * (1 - part)
    marks[dot + 1] = (marks[dot + 1] ?? 0) + way * part
  }
}

function shape(marks: Float32Array, points: Point[]) {
  // For index 0, at(-1) is the last point, which closes the outline.
  points.forEach((point, index) => edge(marks, points.at(index - 1) ?? point, point))
}

/** The columns in their frame, laid on the glass a little askew. */
function printedPage(marks: Float32Array, lines: string[], tilt: number) {
  // A small turn about the middle of the page, from points to dots.
  const onGlass = (x: number, y: number): Point => [(x - (y - height / 2) * tilt) * fine, (y + (x - width / 2) * tilt) * fine]
  const bar = (left: number, top: number, right: number, bottom: number) =>
    shape(marks, [onGlass(left, top), onGlass(right, top), onGlass(right, bottom), onGlass(left, bottom)])
  for (const [inset, thick] of [[36, 3], [42, 0.8]] as const) {
    const [right, bottom] = [width - inset, height - inset - 30]
    bar(inset, inset, right, inset + thick)
    bar(inset, bottom, right, bottom + thick)
    bar(inset, inset + thick, inset + thick, bottom)
    bar(right - thick, inset + thick, right, bottom)
  }
  const size = 20
  const unit = size / unitsPerEm
  lines.forEach((line, column) => {
    const left = 58 + column * 36
    if (column) bar(left - 8, 43, left - 7.5, height - 72)
    for (const { id, x } of glyphsOf(line)) {
      // Turns the letter a quarter clockwise: along the line becomes down the page, and up becomes
      // right.
      for (const contour of contoursOf(id)) shape(marks, contour.map(([along, up]) => onGlass(left + size * 0.2 + up * unit, 56 + (x + along) * unit)))
    }
  })
}

/** Ink that took unevenly, on paper that darkened here and there. */
function developed(marks: Float32Array, seed: number): Uint8Array {
  const dots = new Uint8Array(across * down)
  const pick = chance(seed)
  const waves = (length: number) => Float32Array.from({ length }, (_, at) => Math.sin(at / 310 + seed) + Math.sin(at / 97 + seed * 3) * 0.5)
  const [columns, rows] = [waves(across), waves(down)]
  let grain = Math.floor(pick(1, 2 ** 31))
  for (let y = 0, dot = 0; y < down; y++) {
    let ink = 0
    for (let x = 0; x < across; x++, dot++) {
      ink += marks[dot] ?? 0
      grain = (Math.imul(grain, 1664525) + 1013904223) | 0
      // Must stay within 0 to 255, as a Uint8Array wraps round instead of clamping. The waves add
      // at most 1.5 · 1.5 · 9 = 20.25 and the grain −8 to 7, so paper stays below 250.
      const paper = 222 + (columns[x] ?? 0) * (rows[y] ?? 0) * 9 + (grain >> 28)
      // The sign depends on which way an outline runs, hence abs; overlapping shapes can sum
      // beyond 1, hence min.
      dots[dot] = paper - Math.min(1, Math.abs(ink)) * (180 + (grain >> 27))
    }
  }
  return dots
}

/**
 * Index 0 is dark brown and 255 cream, with even steps between, so one byte for each dot is enough
 * for colour.
 */
const paper = Array.from({ length: 256 }, (_, shade) => [[38, 25, 18], [250, 238, 212]].reduce((dark, light) => dark.map((from, part) => from + ((light[part] ?? 0) - from) * shade / 255)))
  .map((colour) => colour.map((part) => Math.round(part).toString(16).padStart(2, '0')).join('')).join('')

const pack = promisify(deflate)

export async function scanned({ pages, seed }: Pick<Print, 'pages' | 'seed'>): Promise<Buffer> {
  const file = new PdfFile()
  const lines = flow('mn', chance(seed), (paragraph) => mongolianLines(paragraph, 20, height - 140))
  const pictures: Promise<Buffer>[] = []
  while (pictures.length < pages) {
    const marks = new Float32Array(across * down)
    // The seed plus the page's index gives each page its own tilt, the same on every run.
    printedPage(marks, take(lines, 9), chance(seed + pictures.length)(-0.008, 0.008))
    pictures.push(pack(developed(marks, seed + pictures.length), { level: 1 }))
    // Other requests go on meanwhile.
    await setImmediate()
  }
  // Promise.all keeps the order of the pages, whichever is packed first.
  const leaves = (await Promise.all(pictures)).map((picture, index): Leaf => ({
    // The library's stamp counts the leaves.
    drawn: `q ${width} 0 0 ${height} 0 0 cm /leaf Do Q\n0.7 0.2 0.18 rg ${figure(String(index + 1), width / 2, height - 26, 30)}`,
    picture: [`/Type/XObject/Subtype/Image/Width ${across}/Height ${down}/BitsPerComponent 8/ColorSpace[/Indexed/DeviceRGB 255<${paper}>]/Filter/FlateDecode`, picture],
  }))
  return bind(file, leaves)
}
