/*
 * Draws a shop article as a 600 by 600 SVG picture. `drawThing` takes colours from the seed,
 * builds the `printed` helper around them and hands both to the chosen entry of `shapes`, which
 * answers with markup. An entry calls `printed` for each surface that shows the landscape; the
 * pencils and the board don't call it and get by with plain colours. The gradients and the shadow
 * filter that the markup refers to by id are written by `drawThing`, so a shape isn't complete
 * without it.
 */
import { landscape, svg, tones, tonesOf, type Scene, type Tones } from './drawing'

/** Things that a library's shop sells, each printed with a landscape of its own. */

interface Ground {
  own: Tones
  /** The landscape, cut to an outline inside the box. */
  printed: (box: Box, outline: string) => string
}

type Box = [x: number, y: number, width: number, height: number]

const frame = ([x, y, width, height]: Box, round = 0) => `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${round}"/>`
/**
 * Turns about 300 300, the middle of the picture, so what is drawn in the centre stays there.
 */
const turned = (degrees: number, content: string) => `<g transform="rotate(${degrees} 300 300)">${content}</g>`
const times = (count: number, draw: (index: number) => string) => Array.from({ length: count }, (_, index) => draw(index)).join('')

const cord = (path: string, colour: string, width = 10) => `<path fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" d="${path}"/>`

/**
 * Later markup covers earlier markup, so the order within an entry matters: handles, fringes and
 * pages come first where a body has to hide their ends. An outline given to `printed` counts from
 * the corner of the picture, not of its box, and has to lie within the box, because the landscape
 * ends there.
 */
const shapes = {
  bag: ({ own, printed }: Ground) => cord('M230 200c0-110 140-110 140 0', own.deep, 16) + printed([128, 190, 344, 330], '<path d="M146 190h308l18 304q0 22-22 22H150q-22 0-22-22z"/>') + cord('M150 212h300', own.light, 3),

  cup: ({ own, printed }: Ground) => cord('M428 258c96-14 96 150 0 136', own.light, 28) + printed([164, 190, 272, 320], '<path d="M164 206h272v236q0 66-66 66H230q-66 0-66-66z"/>')
    + `<ellipse cx="300" cy="206" rx="136" ry="26" fill="${own.light}"/><ellipse cx="300" cy="210" rx="118" ry="18" fill="${own.deep}"/>`,

  bowl: ({ own, printed }: Ground) => `<path fill="${own.deep}" d="M236 440h128l14 50H222z"/>` + printed([110, 240, 380, 220], '<path d="M110 250h380q-6 176-140 204h-100q-134-28-140-204z"/>')
    + `<ellipse cx="300" cy="250" rx="190" ry="34" fill="${own.light}"/><ellipse cx="300" cy="255" rx="168" ry="24" fill="${own.soft}"/>`,

  notebook: ({ own, printed }: Ground) => `<path fill="#fff" d="M186 116h256q10 0 10 10v362q0 10-10 10H186z"/>` + printed([166, 108, 270, 384], frame([166, 108, 270, 384], 14))
    + `<path fill="${own.deep}" d="M180 108h16v384h-16q-14 0-14-14V122q0-14 14-14z"/><path fill="${own.accent}" d="M396 108h12v384h-12z"/>`,

  // For -1, 0 and 1 the slip moves by -118, 0 and 118 and tilts by -7, 0 and 7 degrees; the outer
  // two also hang 14 lower.
  slips: ({ own, printed }: Ground) => [-1, 0, 1].map((at) => `<g transform="translate(${at * 118} ${Math.abs(at) * 14}) rotate(${at * 7} 300 300)">${cord('M300 118q-16-28 0-56', own.accent, 5)}${printed([252, 106, 96, 380], frame([252, 106, 96, 380], 10))}<circle cx="300" cy="130" r="9" fill="${own.light}"/></g>`).join(''),

  scarf: ({ own, printed }: Ground) => times(28, (index) => cord(`M${146 + index * 11.4} 420v${52 + (index % 3) * 6}`, own.soft, 4)) + printed([140, 130, 320, 300], frame([140, 130, 320, 300], 6))
    + `<path fill="${own.deep}" opacity=".8" d="M140 150h320v16H140zM140 392h320v16H140z"/><path opacity=".12" d="M300 130q24 150 0 300h-30q20-150 0-300z"/>`,

  cards: ({ printed }: Ground) => [-12, 9, -2].map((degrees) => turned(degrees, `<g fill="#fff" filter="url(#soft)">${frame([126, 180, 348, 246], 6)}</g>${printed([142, 196, 316, 214], frame([142, 196, 316, 214]))}`)).join(''),

  badge: ({ own, printed }: Ground) => `<circle cx="300" cy="300" r="186" fill="${own.accent}"/><circle cx="300" cy="300" r="176" fill="${own.deep}"/>${printed([134, 134, 332, 332], '<circle cx="300" cy="300" r="164"/>')}`,

  // The outline stands here twice, once to cut the landscape and once as the cord along its edge,
  // so both have to change together.
  cushion: ({ own, printed }: Ground) => printed([116, 130, 368, 340], '<path d="M122 136q178 34 356 0q-30 164 0 328q-178-34-356 0q30-164 0-328z"/>') + cord('M122 136q178 34 356 0q-30 164 0 328q-178-34-356 0q30-164 0-328z', own.accent, 7),

  // Each cut has to end on the far edge of the 360 by 300 box: downwards 38 + 40 + 74 + 40 + 108 =
  // 300, across 34 + 40 + 72 + 40 + 174 = 360.
  puzzle: ({ own, printed }: Ground) => printed([120, 150, 360, 300], frame([120, 150, 360, 300], 8)) + times(3, (index) => cord(`M${210 + index * 90} 150v38q-26 2-26 20t26 20v74q26 2 26 20t-26 20v108`, own.light, 3.5))
    + times(2, (index) => cord(`M120 ${250 + index * 100}h34q2-24 20-24t20 24h72q2 24 20 24t20-24h174`, own.light, 3.5)),

  // Seven dots to a row. The marked one, 16, falls in column 2 of row 2, counted from 0, at 254
  // 408.
  calendar: ({ own, printed }: Ground) => `<path fill="${own.deep}" d="M140 460h320l34 46H106z"/><path fill="#fff" d="M136 130h328v340H136z"/>${printed([136, 130, 328, 190], frame([136, 130, 328, 190]))}`
    + times(28, (index) => `<circle cx="${166 + (index % 7) * 44}" cy="${348 + Math.floor(index / 7) * 30}" r="${index === 16 ? 11 : 5}" fill="${index === 16 ? own.accent : own.soft}"/>`) + times(9, (index) => cord(`M${164 + index * 34} 116v26`, own.deep, 6)),

  tin: ({ own, printed }: Ground) => printed([184, 180, 232, 330], '<path d="M184 196h232v284q-116 52-232 0z"/>') + `<path fill="${own.deep}" d="M176 164h248v40q-124 44-248 0z"/><ellipse cx="300" cy="164" rx="124" ry="26" fill="${own.soft}"/>`,

  pencils: ({ own }: Ground) => tones.slice(0, 7).map(({ ground, light }, at) => {
    const x = 118 + at * 52
    // The middle pencil stands highest, at 150, and the outermost start at 192. Their lower ends
    // reach 512 at most, which is where the tray drawn over them ends.
    const top = 150 + Math.abs(at - 3) * 14
    return `<path fill="${ground}" d="M${x} ${top + 60}h44v260h-44z"/><path fill="${light}" d="M${x} ${top + 60}l22-60 22 60z"/><path fill="${ground}" d="M${x + 15} ${top + 20}l7-20 7 20z"/>`
  }).join('') + `<path fill="${own.deep}" d="M100 350h400v150q0 12-12 12H112q-12 0-12-12z"/><path fill="${own.accent}" d="M100 384h400v10H100z"/>`,

  // The row number is added to the index because a row has eight squares, an even count: without
  // it each column would keep one colour. Index 7 gives 7, odd, and index 8, below the first
  // square, gives 8 + 1 = 9, odd as well, while index 0 is even.
  board: ({ own }: Ground) => `<path fill="${own.deep}" d="M112 142h376v376H112z"/>` + times(64, (index) =>
    `<path fill="${(index + Math.floor(index / 8)) % 2 ? own.soft : own.light}" d="M${130 + (index % 8) * 42.5} ${160 + Math.floor(index / 8) * 42.5}h42.5v42.5h-42.5z"/>`)
    + [[2, 1], [5, 2], [3, 5], [6, 6]].map(([x = 0, y = 0], at) => `<circle cx="${151 + x * 42.5}" cy="${181 + y * 42.5}" r="15" fill="${at % 2 ? own.deep : own.accent}"/>`).join(''),

  tent: ({ own, printed }: Ground) => printed([120, 200, 360, 290], '<path d="M120 330q90-110 150-124h60q60 14 150 124v144q-180 30-360 0z"/>') + `<path fill="${own.light}" d="M252 206q48-34 96 0l-8 14h-80z"/><path fill="${own.accent}" d="M120 330q180 34 360 0v20q-180 34-360 0z"/>`
    + `<path fill="${own.deep}" d="M264 376h72v112h-72z"/><path fill="${own.accent}" d="M296 376h6v112h-6z"/>`,
}

export type Thing = keyof typeof shapes

/** On a quiet ground, with the light from above. */
export function drawThing(thing: Thing, seed: number, scene: Scene): string {
  const own = tonesOf(seed)
  // Starts anew with each drawing and numbers its clip paths. Shapes such as the cards print
  // several times, and with one shared id they would all be cut to the same outline.
  let cuts = 0
  const printed: Ground['printed'] = ([x, y, width, height], outline) => {
    cuts += 1
    // The inner svg places the landscape at the box and gives it coordinates from 0. The sheen is
    // laid over the whole picture instead of the box, so light and shade fall in the same place
    // whatever the size of the surface.
    return `<clipPath id="cut${cuts}">${outline}</clipPath><g clip-path="url(#cut${cuts})"><svg x="${x}" y="${y}" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${landscape(width, height, seed, scene, own)}</svg><path fill="url(#sheen)" d="M0 0h600v600H0z"/></g>`
  }
  return svg(600, 600, `<linearGradient id="ground" x2="0" y2="1"><stop stop-color="#faf7f2"/><stop offset="1" stop-color="${own.light}"/></linearGradient>
<linearGradient id="sheen"><stop offset=".2" stop-color="#fff" stop-opacity=".16"/><stop offset=".5" stop-color="#fff" stop-opacity="0"/><stop offset="1" stop-opacity=".14"/></linearGradient>
<filter id="soft" x="-20%" y="-20%" width="140%" height="140%"><feDropShadow dy="10" stdDeviation="12" flood-opacity=".26"/></filter>
<path fill="url(#ground)" d="M0 0h600v600H0z"/><g filter="url(#soft)">${shapes[thing]({ own, printed })}</g>`)
}
