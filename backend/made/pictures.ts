import { settings } from '@/settings'
import { chance, landscape, plainText, svg, tones, tonesOf, type Scene } from './drawing'
import { Media, refuse, text, type Bilingual, type Endpoints } from '../endpoint'
import { lengthOf, mongolianLine } from './lettering'
import { drawThing, type Thing } from './things'

/**
 * The sample pictures. Each function names a picture and returns its address; it is drawn when someone
 * asks for it: `img: cover('periodical/12', { mn, zh })`. Addresses that travel encrypted go through `seal`.
 */
const drawings = new Map<string, () => string>()
const place = `${settings.backend}pictures/`

export const isPicture = (address: string) => address.startsWith(place) && drawings.has(address.slice(place.length))

function picture(name: string, draw: () => string): string {
  drawings.set(`${name}.svg`, draw)
  return `${place}${name}.svg`
}

/** A number of its own for each name, the same in every run. */
export const seedOf = (name: string) => [...name].reduce((sum, letter) => Math.imul(sum ^ (letter.codePointAt(0) ?? 0), 16777619), 2166136261) >>> 4

const serif = `font-family="'Songti SC','Noto Serif CJK SC','Noto Serif SC',serif"`

/** Words in as many columns as the length allows. */
function columns(words: string, size: number, most: number): string[] {
  return words.split(' ').reduce<string[]>((lines, word) => {
    const joined = `${lines.at(-1)} ${word}`
    if (lines.length && lengthOf(joined, size) <= most) return [...lines.slice(0, -1), joined]
    return [...lines, word]
  }, [])
}

function chineseLines(title: string): string[] {
  const most = title.length <= 6 ? 6 : Math.ceil(title.length / Math.ceil(title.length / 7))
  return title.match(new RegExp(`.{1,${most}}`, 'gu')) ?? []
}

/** Columns from left to right above the scene, as large as they fit; the Chinese name stands small beside them. */
function mongolianTitle(title: string, beside: string): string {
  const setIn = (size: number) => columns(title, size, 200)
  const size = [48, 42, 37, 32].find((size) => setIn(size).every((line) => lengthOf(line, size) <= 205) && setIn(size).length * size * 1.25 < 205) ?? 28
  const stacked = [...beside].slice(0, 9).map((letter, index) => `<text x="264" y="${52 + index * 22}" font-size="18" text-anchor="middle" ${serif}>${plainText(letter)}</text>`)
  return setIn(size).map((line, index) => mongolianLine(line, 54 + index * size * 1.25, 32, size)).join('') + stacked.join('')
}

function chineseTitle(title: string, author: string): string {
  const lines = chineseLines(title)
  const size = Math.min(50, 236 / Math.max(...lines.map((line) => line.length)))
  const written = lines.map((line, index) => `<text x="34" y="${44 + size * (0.6 + index * 1.2)}" font-size="${size}" font-weight="700" ${serif}>${plainText(line)}</text>`)
  const below = 44 + size * (lines.length * 1.2 + 0.35)
  return `${written.join('')}<path d="M35 ${below - 14}h36" stroke="#fff" stroke-width="2.5" opacity=".7"/><text x="34" y="${below + 14}" font-size="17" opacity=".85" ${serif}>${plainText(author)}</text>`
}

interface Binding {
  author?: string
  /** Of a magazine's issue: it stands below. */
  number?: string
  scene?: Scene
  seed?: number
}

export function cover(name: string, title: Partial<Bilingual>, { author = '', number = '', scene, seed = seedOf(name) }: Binding = {}): string {
  return picture(name, () => svg(300, 400, `${landscape(300, 400, seed, scene)}
<linearGradient id="fold"><stop stop-opacity=".16"/><stop offset=".03" stop-color="#fff" stop-opacity=".2"/><stop offset=".06" stop-color="#fff" stop-opacity="0"/><stop offset="1" stop-opacity=".08"/></linearGradient>
<path fill="url(#fold)" d="M0 0h300v400H0z"/><g fill="#fff">${title.mn ? mongolianTitle(title.mn, title.zh ?? '') : chineseTitle(title.zh ?? '', author)}
${number && `<text x="272" y="372" font-size="56" font-weight="700" text-anchor="end" ${serif}>${plainText(number)}</text>`}</g>`))
}

/** A landscape of any shape; with words, they stand before the sky. */
export function banner(name: string, words: Partial<Bilingual> = {}, { scene, seed = seedOf(name), width = 944, height = 400 }: Binding & { width?: number, height?: number } = {}): string {
  const written = () => words.mn
    ? columns(words.mn, 46, height - 70).map((line, index) => mongolianLine(line, Math.min(70, width / 2) + index * 60, 36, 46)).join('')
    : `<text x="56" y="${height * 0.14 + 46}" font-size="46" font-weight="700" ${serif}>${plainText(words.zh ?? '')}</text>`
  return picture(name, () => svg(width, height, `${landscape(width, height, seed, scene)}<g fill="#fff">${written()}</g>`))
}

/** Behind a whole screen, whose shape it takes. */
export const backdrop = (name: string, scene: Scene, seed = seedOf(name)) =>
  picture(name, () => svg(750, 1624, landscape(750, 1624, seed, scene)).replace('<svg', '<svg preserveAspectRatio="none"'))

/** A photograph's place in an album, an article or a review. */
export const view = (name: string, scene?: Scene) => picture(name, () => svg(600, 450, landscape(600, 450, seedOf(name), scene)))

/** Something that a shop sells. */
export const thing = (name: string, kind: Thing, scene: Scene, seed = seedOf(name)) => picture(name, () => drawThing(kind, seed, scene))

const quietScenes: Scene[] = ['hills', 'river', 'mountains', 'camp', 'grass']

/** Bright enough to stay a colour under the light. */
const tileTones = [1, 5, 3, 4, 2, 6].map((index) => tones[index])

/** The ground of the menu's tiles, each unlike its neighbours: bright above, so that the entry's name can stand on it. */
export function tile(at: number, perRow = 2): string {
  const [width, height] = perRow === 1 ? [670, 200] : perRow === 0 ? [400, 400] : [363, 200]
  const own = tileTones[at % tileTones.length]
  return picture(`tile/${at}-${perRow}`, () => svg(width, height, `${landscape(width, height, at + 40, quietScenes[at % quietScenes.length], own)}
<linearGradient id="light" x2="0" y2="1"><stop stop-color="#fff" stop-opacity=".88"/><stop offset=".55" stop-color="#fff" stop-opacity=".8"/><stop offset="1" stop-color="#fff" stop-opacity=".38"/></linearGradient><path fill="url(#light)" d="M0 0h${width}v${height}H0z"/>`))
}

export function portrait(name: string, seed = seedOf(name)): string {
  return picture(name, () => {
    const { ground, deep, soft, light, accent } = tonesOf(seed)
    const pick = chance(seed)
    const skin = ['#e9c3a0', '#dfb08a', '#f0cfae', '#d2a07a'][Math.floor(pick(0, 4))]
    const hair = ['#2f2621', '#4a3a30', '#8d857c', '#3a2f2a'][Math.floor(pick(0, 4))]
    const long = pick(0, 1) > 0.5
    const hat = pick(0, 1) > 0.65
    return svg(240, 240, `<path fill="${soft}" d="M0 0h240v240H0z"/><circle cx="120" cy="118" r="96" fill="${light}" opacity=".55"/>
${long ? `<path fill="${hair}" d="M70 104a50 52 0 0 1 100 0v62q-14 18-50 18t-50-18z"/>` : ''}
<path fill="${deep}" d="M28 240q4-64 66-74h52q62 10 66 74z"/><path fill="${ground}" d="M96 166l24 26 24-26 10 4-30 48-38-48z"/><path fill="none" stroke="${accent}" stroke-width="5" d="M96 168q26 34 66 30"/>
<path fill="${skin}" d="M104 138h32v32q-16 18-32 0z"/><ellipse cx="120" cy="112" rx="35" ry="42" fill="${skin}"/>
<path fill="${hair}" d="M83 110q-4-50 37-50t37 50q-6-26-30-30-30 0-44 30z"/>
${hat ? `<path fill="${deep}" d="M80 82q40-14 80 0l-10-26q-30-22-60 0z"/><path fill="${accent}" d="M74 90q46-20 92 0v-12q-46-18-92 0z"/><circle cx="120" cy="44" r="7" fill="${accent}"/>` : ''}`)
  })
}

const book = 'M60 49q-13-9-30-9v36q17 0 30 9 13-9 30-9V40q-17 0-30 9z'

export const logo = (name: string, colour: string) => picture(name, () => svg(120, 120,
  `<circle cx="60" cy="60" r="60" fill="${colour}"/><path fill="#fff" d="${book}"/><path stroke="${colour}" stroke-width="3" d="M60 49v36"/><path fill="#fff" d="M60 20q9 9 0 17-9-8 0-17z"/>`))

/** Drawings that are made elsewhere, such as codes. */
export const drawn = (name: string, content: string) => picture(name, () => content)

export const pictures: Endpoints = {
  'pictures/': ({ params }) => {
    const draw = drawings.get(text(params.rest))
    if (!draw) throw refuse('没有这张图片', 404)
    if (params.expired) throw refuse('图片地址已过期', 400)
    return new Media('image/svg+xml', draw())
  },
}
