import { passages } from '../../books/data/passages'
import { chance, landscape, tonesOf, type Chance } from '../drawing'
import type { Bilingual } from '../../endpoint'
import { fontProgram, glyphsOf, lengthOf, unitsPerEm } from '../lettering'
import { colour, inked, opacities, sky } from './ink'
import { PdfFile, type Ref } from './pdf'

export const width = 420
export const height = 595
const margin = 46

/** Pages from one chapter's opening to the next. */
const chapter = 15

export interface Print {
  title: Partial<Bilingual>
  /** The language that it is wanted in, if it has it. */
  lang: keyof Bilingual
  author?: string
  pages: number
  seed: number
}

const utf16 = (text: string) => `<${Buffer.from(text, 'utf16le').swap16().toString('hex')}>`

/** A line of Chinese from left to right. */
const chinese = (text: string, x: number, y: number, size: number) => `BT /song ${size} Tf ${x} ${height - y} Td ${utf16(text)} Tj ET`

export const figure = (text: string, x: number, y: number, size: number) =>
  `BT /figures ${size} Tf ${x - text.length * size * 0.278} ${height - y} Td (${text}) Tj ET`

/** A line of Mongolian from the top down, its stem at x; each letter is put where it joins the one before. */
function mongolian(words: string, x: number, y: number, size: number): string {
  let pen = 0
  const letters = glyphsOf(words).map(({ id, x: place }) => {
    const step = Math.round((pen - place) * 1000 / unitsPerEm)
    pen = place
    return `${step || ''}<${id.toString(16).padStart(4, '0')}>`
  })
  return `BT /mongolian ${size} Tf 0 -1 1 0 ${x - size * 0.3} ${height - y} Tm [${letters.join('')}] TJ ET`
}

/** Paragraphs in an order of chance, never the same one twice in a row. */
function* paragraphs(lang: keyof Bilingual, pick: Chance) {
  for (let index = 0; ; index = (index + 1 + Math.floor(pick(0, passages.length - 1))) % passages.length) yield passages[index]?.[lang] ?? ''
}

const closing = /[，。、；：？！”》）]/

/** A closing mark hangs over the edge rather than beginning a line. */
function chineseLines(paragraph: string, letters: number): string[] {
  const lines = ['　　']
  for (const letter of paragraph) {
    const last = lines.at(-1) ?? ''
    if (last.length < letters || closing.test(letter)) lines[lines.length - 1] = last + letter
    else lines.push(letter)
  }
  return lines
}

export function mongolianLines(paragraph: string, size: number, length: number): string[] {
  const lines: string[] = []
  for (const word of paragraph.split(' ')) {
    const joined = `${lines.at(-1)} ${word}`
    if (lines.length && lengthOf(joined, size) <= length) lines[lines.length - 1] = joined
    else lines.push(word)
  }
  return lines
}

/** The lines of the whole text; a page takes as many as it has room for. */
export function* flow(lang: keyof Bilingual, pick: Chance, linesOf: (paragraph: string) => string[]) {
  for (const paragraph of paragraphs(lang, pick)) yield* linesOf(paragraph)
}

export const take = (lines: Iterator<string>, count: number) => Array.from({ length: count }, () => lines.next().value as string)

interface Area {
  left: number
  top: number
}

/** How each script fills a page, and where its chapters have their landscape: above, or at the left where lines begin. */
const scripts = {
  zh: {
    linesOf: (paragraph: string) => chineseLines(paragraph, 25),
    text: (lines: Iterator<string>, { left, top }: Area) =>
      take(lines, Math.floor((height - 100 - top) / 24)).map((line, index) => chinese(line, left, top + 13 + index * 24, 13)),
    picture: [width, 190],
    beside: { left: margin, top: 230 },
  },
  mn: {
    linesOf: (paragraph: string) => mongolianLines(paragraph, 19, height - 180),
    text: (lines: Iterator<string>, { left, top }: Area) =>
      take(lines, Math.floor((width - margin - left) / 36)).map((line, index) => mongolian(line, left + 12 + index * 36, top, 19)),
    picture: [150, height],
    beside: { left: 180, top: 76 },
  },
} as const

const chineseFont = (file: PdfFile): Ref => {
  const about = file.add('/Type/FontDescriptor/FontName/STSong-Light/Flags 6/FontBBox[-25 -254 1000 880]/ItalicAngle 0/Ascent 880/Descent -120/CapHeight 880/StemV 93')
  const letters = file.add(`/Type/Font/Subtype/CIDFontType0/BaseFont/STSong-Light/CIDSystemInfo<</Registry(Adobe)/Ordering(GB1)/Supplement 2>>/DW 1000/W[1 95 500]/FontDescriptor ${about}`)
  return file.add(`/Type/Font/Subtype/Type0/BaseFont/STSong-Light/Encoding/UniGB-UCS2-H/DescendantFonts[${letters}]`)
}

/** The font goes along with the document: no phone has it. */
const mongolianFont = (file: PdfFile): Ref => {
  const program = file.packed(`/Length1 ${fontProgram().length}`, fontProgram())
  const about = file.add(`/Type/FontDescriptor/FontName/Mongolian/Flags 4/FontBBox[-500 -500 2000 1200]/ItalicAngle 0/Ascent 1000/Descent -300/CapHeight 700/StemV 80/FontFile2 ${program}`)
  const letters = file.add(`/Type/Font/Subtype/CIDFontType2/BaseFont/Mongolian/CIDSystemInfo<</Registry(Adobe)/Ordering(Identity)/Supplement 0>>/CIDToGIDMap/Identity/DW 0/FontDescriptor ${about}`)
  return file.add(`/Type/Font/Subtype/Type0/BaseFont/Mongolian/Encoding/Identity-H/DescendantFonts[${letters}]`)
}

export interface Leaf {
  /** Drawing commands. */
  drawn: string
  /** What they name besides the fonts. */
  resources?: string
  /** Named `/leaf`; it lies beside the page's own entry, as scanners write it. */
  picture?: [entries: string, data: Uint8Array]
}

export function bind(file: PdfFile, pages: Leaf[]): Buffer {
  const [root, tree, common] = [file.reserve(), file.reserve(), file.add(opacities.slice(2, -2))]
  const figures = file.add('/Type/Font/Subtype/Type1/BaseFont/Helvetica-Bold')
  const inMongolian = pages.some(({ drawn }) => drawn.includes('/mongolian '))
  const fonts = file.add(`/song ${chineseFont(file)}/figures ${figures}${inMongolian ? `/mongolian ${mongolianFont(file)}` : ''}`)
  const leaves = pages.map(({ drawn, resources = '', picture }) => {
    const shown = picture ? `/XObject<</leaf ${file.add(...picture)}>>` : ''
    return file.add(`/Type/Page/Parent ${tree}/Contents ${file.packed('', drawn)}/Resources<</Font ${fonts}/ExtGState ${common}${resources}${shown}>>`)
  })
  file.set(tree, `/Type/Pages/Count ${leaves.length}/MediaBox[0 0 ${width} ${height}]/Kids[${leaves.join(' ')}]`)
  file.set(root, `/Type/Catalog/Pages ${tree}`)
  return file.finish(root)
}

/** A printed book: a cover, chapters that open with a landscape, and numbers that can be read from afar. */
export function printed({ title, lang: wanted, author = '', pages, seed }: Print): Buffer {
  const file = new PdfFile()
  const lang = title[wanted] ? wanted : title.mn ? 'mn' : 'zh'
  const name = title[lang] ?? ''
  const tones = tonesOf(seed)
  const { linesOf, text, picture, beside } = scripts[lang]
  const lines = flow(lang, chance(seed), linesOf)

  const scenery = ([wide, tall]: readonly [number, number], number: number) => {
    const drawing = landscape(wide, tall, seed + number * 977, undefined, tones)
    return { drawn: `q 1 0 0 -1 0 ${height} cm\n0 0 ${wide} ${tall} re W n\n${inked(drawing)}\nQ`, resources: `/Shading<</sky<<${sky(drawing, tall)}>>>>` }
  }
  const foot = (number: number, middle = width / 2) => `${colour(tones.soft)} rg ${figure(String(number), middle, height - 34, 34)}`

  const cover = () => {
    const { drawn, resources } = scenery([width, height], 0)
    const heading = lang === 'mn' ? mongolian(name, margin + 14, 60, 44) : chinese(name, margin, 116, Math.min(46, 328 / name.length))
    return { resources, drawn: [drawn, '1 g', heading, author && chinese(author, margin, height - 40, 15)].join('\n') }
  }
  const opening = (number: number) => {
    const { drawn, resources } = scenery(picture, number)
    return { resources, drawn: [drawn, `1 g ${figure(String(Math.ceil(number / chapter)), margin + 14, 84, 52)}`, '0.2 g', ...text(lines, beside), foot(number, (width + (beside.left - margin)) / 2)].join('\n') }
  }
  const leaf = (number: number) => ({
    drawn: [
      lang === 'zh' && `${colour(tones.deep)} rg ${chinese(name, margin, 44, 9)} ${colour(tones.ground)} RG 0.5 w ${margin} ${height - 54} m ${width - margin} ${height - 54} l S`,
      '0.2 g', ...text(lines, { left: margin, top: 76 }), foot(number),
    ].filter(Boolean).join('\n'),
  })

  const numbers = Array.from({ length: pages }, (_, index) => index + 1)
  return bind(file, numbers.map((number) => (number === 1 ? cover() : number % chapter === 2 ? opening(number) : leaf(number))))
}
