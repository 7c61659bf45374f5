/*
 * Draws SVG pictures from a name: a herb for a drug and a house for a hospital. The name becomes a
 * seed that picks the colours, the parts are joined as strings of markup, and drawn receives the
 * finished picture together with its name. Repeated parts such as petals, roots and windows are
 * made by times, which calls a function with each index.
 */
import { chance, landscape, svg, tonesOf } from '../made/drawing'
import { drawn, seedOf } from '../made/pictures'

/** What a drug is made of, as a herbal would draw it. */
export type Shape = 'flower' | 'fruit' | 'root' | 'mineral'

const times = (count: number, draw: (index: number) => string) => Array.from({ length: count }, (_, index) => draw(index)).join('')

/**
 * The outline runs from the base to the tip and back along the mirrored side, so the rotation
 * turns a leaf about its base. With length 100 the control points lie 36 above and 36 below the
 * middle.
 */
const leaf = (x: number, y: number, length: number, degrees: number, fill: string) =>
  `<path transform="translate(${x} ${y}) rotate(${degrees})" fill="${fill}" d="M0 0q${length * 0.5} ${-length * 0.36} ${length} 0q${-length * 0.5} ${length * 0.36} ${-length} 0z"/>`

export function herb(name: string, shape: Shape): string {
  const seed = seedOf(name)
  const { ground, deep, soft, light, accent } = tonesOf(seed)
  const pick = chance(seed)
  const green = ['#6f8a5d', '#5c7f66', '#8a9560'][seed % 3] ?? '#6f8a5d'
  const stem = `<path fill="none" stroke="${green}" stroke-width="7" stroke-linecap="round" d="M300 520q-14-150 0-330"/>`
    + times(5, (index) => leaf(298, 470 - index * 58, 92 + pick(0, 50), index % 2 ? 205 + pick(0, 22) : -25 - pick(0, 22), green))
  // Position and scale of each flower head; the full-sized one sits at the top of the stem.
  const heads = [[300, 170, 1], [214, 236, 0.66], [386, 226, 0.72]] as const
  // These are functions so that only the asked shape is drawn. The Record type demands an entry
  // for each Shape.
  const drawings: Record<Shape, () => string> = {
    // Nine petals, 40 degrees apart, close the circle.
    flower: () => stem + heads.map(([x, y, size]) => `<g transform="translate(${x} ${y}) scale(${size})">${times(9, (index) => leaf(0, 0, 78, index * 40, index % 2 ? ground : soft))}<circle r="20" fill="${accent}"/></g>`).join(''),
    // Each berry turns 2.4 radians further, close to the golden angle, while its distance grows,
    // so they spread out instead of lining up.
    fruit: () => stem + times(11, (index) => `<circle cx="${300 + Math.round(Math.sin(index * 2.4) * (34 + index * 7))}" cy="${196 + Math.round(Math.cos(index * 2.4) * (24 + index * 5))}" r="${20 + (index % 3) * 4}" fill="${index % 2 ? ground : accent}"/>`),
    // The foot of the stem is at 520; moved up by 150 it meets the roots, which all start at 370.
    root: () => `<g transform="translate(0 -150)">${stem}</g>` + times(5, (index) => `<path fill="none" stroke="${index % 2 ? deep : ground}" stroke-width="${22 - index * 2}" stroke-linecap="round" d="M300 370q${(index - 2) * 26} 60 ${(index - 2) * 56} ${150 - Math.abs(index - 2) * 24}"/>`),
    mineral: () => times(6, (index) => {
      // Three columns in two rows: index 4 starts from x 260 and y 360, before pick shifts it
      // sideways.
      const [x, y, size] = [150 + (index % 3) * 110 + pick(0, 30), 260 + Math.floor(index / 3) * 100, 52 + pick(0, 26)]
      return `<path fill="${[ground, soft, deep][index % 3]}" d="M${x} ${y}l${size} ${-size * 0.6}l${size * 0.8} ${size * 0.5}l${-size * 0.2} ${size}l${-size} ${size * 0.3}z"/><path fill="${light}" opacity=".55" d="M${x} ${y}l${size} ${-size * 0.6}l${-size * 0.2} ${size * 0.7}z"/>`
    }),
  }
  return drawn(name, svg(600, 600, `<path fill="#fbf8f1" d="M0 0h600v600H0z"/><circle cx="300" cy="300" r="236" fill="${light}" opacity=".5"/>${drawings[shape]()}`))
}

/** A hospital before its hills; another `at` is another side of it. */
export function building(name: string, at = 0): string {
  // The side is mixed into the seed, so side 1 is coloured from a seed three higher than side 0.
  const seed = seedOf(name) + at * 3
  const { ground, light, deep } = tonesOf(seed)
  const windows = (x: number, y: number, columns: number, rows: number) => times(columns * rows, (index) => `<path fill="${deep}" opacity=".55" d="M${x + (index % columns) * 34} ${y + Math.floor(index / columns) * 40}h20v24h-20z"/>`)
  // An even side shows the tall house and an odd one the low house, so side 2 repeats the first
  // with another seed.
  const house = [
    `<path fill="#fff" d="M150 220h300v170H150z"/><path fill="${light}" d="M240 170h120v220H240z"/><path fill="${ground}" d="M232 158h136v14H232zM142 210h98v12h-98zM360 210h98v12h-98z"/>${windows(162, 244, 2, 3)}${windows(376, 244, 2, 3)}${windows(266, 254, 2, 2)}<path fill="${deep}" d="M280 346h40v44h-40z"/><path fill="#c8434b" d="M293 186h14v14h14v14h-14v14h-14v-14h-14v-14h14z"/>`,
    `<path fill="#fff" d="M90 270h420v120H90z"/><path fill="${ground}" d="M80 256h440v16H80z"/>${windows(112, 296, 11, 2)}<path fill="#c8434b" d="M289 196h22v20h20v22h-20v20h-22v-20h-20v-22h20z"/>`,
  ][at % 2]
  // The side is part of the name, so that two sides of one hospital are kept apart. The ground
  // strip begins at 390, where the walls end.
  return drawn(`${name}-${at}`, svg(600, 450, `${landscape(600, 450, seed)}${house}<path fill="${deep}" d="M0 390h600v60H0z"/>`))
}
