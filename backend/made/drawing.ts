/** Landscapes and ornaments in muted colours, from which every sample picture is made. */

export interface Tones {
  /** The ground that everything stands on. */
  ground: string
  deep: string
  soft: string
  light: string
  accent: string
}

/**
 * The order matters: tonesOf picks by remainder, and the menu tiles in pictures.ts pick by
 * position. Moving an entry recolours existing pictures.
 */
export const tones: Tones[] = [
  { ground: '#7a8b6f', deep: '#4c5e49', soft: '#98a787', light: '#dfe2c8', accent: '#e9c07a' },
  { ground: '#b8694f', deep: '#7f4032', soft: '#cf8a68', light: '#f3d8bd', accent: '#f0c27a' },
  { ground: '#4f6d8c', deep: '#304961', soft: '#7390a9', light: '#d5e0e6', accent: '#f1d9a4' },
  { ground: '#c79a4b', deep: '#8d6729', soft: '#d9b571', light: '#f7e9c6', accent: '#b8583f' },
  { ground: '#6b5876', deep: '#45374f', soft: '#8c7897', light: '#e4d8e3', accent: '#eab98d' },
  { ground: '#3f7a72', deep: '#27534e', soft: '#659b91', light: '#d3e5dc', accent: '#f0cf8b' },
  { ground: '#a14d5e', deep: '#6d2f3e', soft: '#bd7280', light: '#f2d6d3', accent: '#efc389' },
  { ground: '#7d6a55', deep: '#53443a', soft: '#9c8870', light: '#ece0cd', accent: '#d98f5c' },
  { ground: '#38444f', deep: '#222c36', soft: '#596874', light: '#cfd6d8', accent: '#e4b872' },
]

/**
 * Seed 12 gives 12 % 9 = 3, the fourth set. A negative or fractional seed can miss the list and
 * then gets the first.
 */
export const tonesOf = (seed: number) => tones[seed % tones.length] ?? (tones[0] as Tones)

export type Chance = (from: number, to: number) => number

/** The same seed always draws the same picture. */
export function chance(seed: number): Chance {
  // The state belongs to this one generator, so two made from the same seed give the same numbers
  // independently. Every call moves it one step: adding, dropping or reordering a call changes all
  // that is drawn after it.
  let state = (seed * 2654435761 + 12345) >>> 0
  return (from, to) => {
    state = (state + 0x6d2b79f5) >>> 0
    let value = Math.imul(state ^ (state >>> 15), state | 1)
    value ^= value + Math.imul(value ^ (value >>> 7), value | 61)
    // The 32-bit value is divided by 2^32, so the share is at least 0 and below 1. Callers can
    // floor pick(0, 4) and get an index from 0 to 3.
    return from + (((value ^ (value >>> 14)) >>> 0) / 4294967296) * (to - from)
  }
}

/**
 * One decimal keeps the paths short. It is also used on opacities, which therefore move in steps
 * of 0.1.
 */
const r = (value: number) => Math.round(value * 10) / 10
const times = (count: number, draw: (index: number) => string) => Array.from({ length: count }, (_, index) => draw(index)).join('')

export interface Canvas {
  width: number
  height: number
  tones: Tones
  /**
   * One generator for the whole scene: its shapes take their numbers from it in the order in which
   * they are called.
   */
  chance: Chance
}

/** A soft line of hills from edge to edge; everything below it is filled. */
function ridge({ width, height, chance }: Canvas, y: number, swing: number, fill: string, opacity = 1): string {
  // About one wave for every 150 units, but at least two. A width of 300 gives 2 steps and takes 1
  // + 2 · 2 = 5 numbers from chance.
  const steps = Math.max(2, Math.round(width / 150))
  const step = width / steps
  let path = `M0 ${r(y + chance(-swing, swing))}`
  // S mirrors the control point before it, so the waves join without a kink. Ends swing only 0.6
  // as far as control points.
  for (let index = 1; index <= steps; index++) path += `S${r(step * (index - 0.45))} ${r(y + chance(-swing, swing))} ${r(step * index)} ${r(y + chance(-swing, swing) * 0.6)}`
  return `<path fill="${fill}"${opacity < 1 ? ` opacity="${opacity}"` : ''} d="${path}V${height}H0z"/>`
}

/** High in a wide sky; on a cover it rises behind the hills and leaves the sky to the title. */
const sun = ({ width, height, tones, chance }: Canvas) => {
  const y = height > width ? 0.54 : 0.34
  // On a 300 by 400 cover the radius is 27 to 45 and the middle stands at y = 216. The pale
  // circle, 2.1 times as large, comes first so that the sun lies upon it.
  const size = Math.min(width, height) * chance(0.09, 0.15)
  const x = r(width * chance(0.58, 0.82))
  return `<circle cx="${x}" cy="${r(height * y)}" r="${r(size * 2.1)}" fill="${tones.accent}" opacity=".18"/><circle cx="${x}" cy="${r(height * y)}" r="${r(size)}" fill="${tones.accent}"/>`
}

/**
 * x is the left edge and y the ground. The parts of the roof add up to the full size in width
 * (0.42 + 0.16 + 0.42), and wall and roof together rise 0.72 of it.
 */
const tent = (x: number, y: number, size: number, light: string, deep: string) =>
  `<path fill="${light}" d="M${r(x)} ${r(y)}v${r(-size * 0.42)}q${r(size * 0.12)} ${r(-size * 0.14)} ${r(size * 0.42)} ${r(-size * 0.3)}h${r(size * 0.16)}q${r(size * 0.3)} ${r(size * 0.16)} ${r(size * 0.42)} ${r(size * 0.3)}v${r(size * 0.42)}z"/><path fill="${deep}" d="M${r(x + size * 0.42)} ${r(y)}v${r(-size * 0.32)}h${r(size * 0.17)}v${r(size * 0.32)}z"/>`

/**
 * Later shapes cover earlier ones, so each scene is put together from far to near. The weight lies
 * in the lower part, which leaves the top free for words.
 */
const scenes = {
  hills: (canvas: Canvas) => {
    const { height, tones } = canvas
    // The heights are spaced wider than the swings, so the points of one ridge stay above those of
    // the next: the first reach down to 0.61 of the height, the second up to 0.63.
    return sun(canvas) + ridge(canvas, height * 0.56, height * 0.05, tones.soft, 0.75) + ridge(canvas, height * 0.68, height * 0.05, tones.soft) + ridge(canvas, height * 0.8, height * 0.04, tones.deep, 0.75) + ridge(canvas, height * 0.91, height * 0.03, tones.deep)
  },

  river: (canvas: Canvas) => {
    const { width, height, tones, chance } = canvas
    const x = width * chance(0.4, 0.6)
    const [top, bend, end] = [height * 0.62, height * 0.78, height]
    // The path goes down the left bank, along the bottom edge and back up the right bank. The
    // water widens towards the viewer: 0.03 of the width at the top, 0.3 at the bend and 0.52 at
    // the bottom. T carries on the curve before it, so the banks bend smoothly.
    return sun(canvas) + ridge(canvas, height * 0.55, height * 0.05, tones.soft, 0.7) + ridge(canvas, top, height * 0.015, tones.deep, 0.85)
      + `<path fill="${tones.light}" opacity=".92" d="M${r(x)} ${r(top)}q${r(width * 0.3)} ${r((bend - top) * 0.5)} ${r(-width * 0.06)} ${r(bend - top)}T${r(x - width * 0.2)} ${r(end)}h${r(width * 0.52)}q${r(-width * 0.2)} ${r(-(end - bend) * 0.6)} ${r(-width * 0.08)} ${r(-(end - bend))}T${r(x + width * 0.03)} ${r(top)}z"/>`
  },

  mountains: (canvas: Canvas) => {
    const { width, height, tones, chance } = canvas
    // A whole triangle, then its lighter right side, then the cap. The cap's steps add up to −0.2
    // of the half width and 0.2 of the height, so its jagged edge starts and ends exactly on the
    // two slopes.
    const peak = (x: number, top: number, half: number) => `<path fill="${tones.deep}" d="M${r(x - half)} ${height}L${r(x)} ${r(top)}L${r(x + half)} ${height}z"/><path fill="${tones.soft}" d="M${r(x)} ${r(top)}L${r(x + half)} ${height}H${r(x + half * 0.16)}L${r(x - half * 0.05)} ${r(top + (height - top) * 0.45)}z"/><path fill="${tones.light}" d="M${r(x)} ${r(top)}l${r(half * 0.2)} ${r((height - top) * 0.2)}l${r(-half * 0.12)} ${r(-(height - top) * 0.03)}l${r(-half * 0.09)} ${r((height - top) * 0.05)}l${r(-half * 0.07)} ${r(-(height - top) * 0.05)}l${r(-half * 0.12)} ${r((height - top) * 0.03)}z"/>`
    // The highest peak comes last, in front of the two beside it.
    return sun(canvas) + peak(width * 0.2, height * chance(0.58, 0.64), width * 0.36) + peak(width * 0.82, height * chance(0.6, 0.66), width * 0.34) + peak(width * 0.52, height * chance(0.47, 0.53), width * 0.42) + ridge(canvas, height * 0.93, height * 0.02, tones.deep)
  },

  camp: (canvas: Canvas) => {
    const { width, height, tones, chance } = canvas
    const size = Math.min(width, height) * 0.17
    // Distance is made by size and place: on a 300 by 400 canvas the tents measure 51, 35.7 and
    // 25.5, and the smaller ones stand higher up.
    return sun(canvas) + ridge(canvas, height * 0.6, height * 0.05, tones.soft, 0.8) + ridge(canvas, height * 0.76, height * 0.02, tones.deep, 0.75)
      + tent(width * chance(0.14, 0.24), height * 0.84, size, tones.light, tones.ground) + tent(width * chance(0.5, 0.6), height * 0.81, size * 0.7, tones.light, tones.ground) + tent(width * chance(0.76, 0.84), height * 0.79, size * 0.5, tones.light, tones.ground)
      + ridge(canvas, height * 0.93, height * 0.02, tones.deep)
  },

  birches: (canvas: Canvas) => {
    const { width, height, tones, chance } = canvas
    return ridge(canvas, height * 0.82, height * 0.03, tones.deep, 0.7) + times(Math.round(width / 34), (index) => {
      // One trunk to every 34 units, set 4 to 26 units into its own strip, so they look scattered
      // without leaving wide gaps.
      const x = r(34 * index + chance(4, 26))
      const thick = r(chance(4, 9))
      const top = r(height * chance(0.42, 0.6))
      return `<path fill="${tones.light}" opacity="${r(chance(0.5, 0.95))}" d="M${x} ${top}h${thick}V${height}h${-thick}z"/>` + times(4, () => `<path fill="${tones.deep}" d="M${x} ${r(chance(top + 10, height - 10))}h${r(thick * 0.6)}v2.4h${r(-thick * 0.6)}z"/>`)
    }) + ridge(canvas, height * 0.95, height * 0.015, tones.deep)
  },

  stars: (canvas: Canvas) => {
    const { width, height, tones, chance } = canvas
    // Below the title of a cover.
    const lower = height > width ? 0.12 : 0
    // Rounded once here, so that the line and the circles drawn from these points meet exactly.
    const plough = [[0.2, 0.47], [0.32, 0.44], [0.42, 0.48], [0.52, 0.52], [0.54, 0.62], [0.7, 0.63], [0.73, 0.52]].map(([x = 0, y = 0]) => [r(width * x), r(height * (y + lower))] as const)
    // After the seventh point the line returns to the fourth, which closes the last four into a
    // bowl.
    const line = [...plough.map((point) => point.join(' ')), plough[3]?.join(' ')].join('L')
    return times(Math.round(width / 9), () => `<circle cx="${r(chance(0, width))}" cy="${r(chance(height * (0.36 + lower), height * 0.8))}" r="${r(chance(0.6, 1.8))}" fill="${tones.light}" opacity="${r(chance(0.3, 0.9))}"/>`)
      + `<path fill="none" stroke="${tones.light}" stroke-width="1.4" opacity=".55" d="M${line}"/>` + plough.map(([x, y]) => `<circle cx="${x}" cy="${y}" r="4" fill="${tones.accent}"/>`).join('')
      + ridge(canvas, height * 0.84, height * 0.03, tones.deep, 0.7) + ridge(canvas, height * 0.92, height * 0.02, tones.deep)
  },

  waves: ({ width, height, tones }: Canvas) => {
    const size = Math.min(width, height) / 6
    // Rows lie half a circle apart, so each covers the lower part of the one above and leaves
    // scales. At 300 by 400 the size is 50, which makes ceil(168 / 25) = 7 rows, the last at y =
    // 398.
    const rows = Math.ceil((height * 0.42) / (size * 0.5))
    // Two columns more than fit, since odd rows are shifted left by half a circle and must still
    // reach the right edge.
    return times(rows, (row) => times(Math.ceil(width / size) + 2, (column) => {
      const x = r((column - (row % 2 ? 0.5 : 0)) * size)
      const y = r(height * 0.62 + row * size * 0.5)
      return [0.5, 0.36, 0.22, 0.09].map((part, ring) => `<circle cx="${x}" cy="${y}" r="${r(size * part)}" fill="${ring % 2 ? tones.light : tones.deep}"/>`).join('')
    }))
  },

  meander: ({ width, height, tones }: Canvas) => {
    // At 300 by 400 a turn is 40 high and the rows start at 252 and 340, which fits between the
    // lines at 242, 324 and 394. Changing the size or a row's height means checking the lines too.
    const size = Math.min(width, height) / 7.5
    const turn = `h${r(size)}v${r(size)}h${r(-size * 0.6)}v${r(-size * 0.5)}h${r(size * 0.25)}`
    return [0.63, 0.85].map((y) => times(Math.ceil(width / (size * 1.3)) + 1, (index) => `<path fill="none" stroke="${tones.accent}" stroke-width="${r(size * 0.13)}" d="M${r(index * size * 1.3 - size * 0.4)} ${r(height * y)}${turn}"/>`)).join('')
      + `<path stroke="${tones.light}" stroke-width="2" opacity=".6" d="M0 ${r(height * 0.605)}H${width}M0 ${r(height * 0.81)}H${width}M0 ${r(height * 0.985)}H${width}"/>`
  },

  grass: (canvas: Canvas) => {
    const { width, height, tones, chance } = canvas
    return times(Math.round(width / 13), (index) => {
      const x = r(13 * index + chance(0, 13))
      const tall = r(height * chance(0.12, 0.42))
      const lean = r(chance(-26, 26))
      // Only some blades have a head, and a head takes further numbers, so this threshold also
      // changes the blades that follow.
      const head = chance(0, 1) > 0.6 ? `<circle cx="${r(x + lean)}" cy="${r(height - tall)}" r="${r(chance(3, 7))}" fill="${chance(0, 1) > 0.4 ? tones.accent : tones.light}"/>` : ''
      return `<path fill="none" stroke="${chance(0, 1) > 0.5 ? tones.deep : tones.soft}" stroke-width="${r(chance(2, 4.5))}" stroke-linecap="round" d="M${x} ${height}q0 ${r(-tall * 0.6)} ${lean} ${-tall}"/>${head}`
    }) + ridge(canvas, height * 0.97, 4, tones.deep)
  },

  arches: ({ width, height, tones }: Canvas) =>
    [0.52, 0.42, 0.32, 0.22, 0.12].map((part, index) => `<circle cx="${r(width * 0.5)}" cy="${height}" r="${r(Math.max(width, height * 0.7) * part)}" fill="${[tones.soft, tones.deep, tones.accent, tones.light, tones.ground][index]}"/>`).join(''),

  leaves: ({ width, height, tones, chance }: Canvas) => times(Math.max(3, Math.round(width / 80)), (index) => {
    // The divisor must equal the count of stems above, or they would not spread over the whole
    // width. At 300 there are 4, the first at 37.5.
    const x = r(width * (index + 0.5) / Math.max(3, Math.round(width / 80)))
    const top = height * chance(0.5, 0.62)
    return `<path stroke="${tones.deep}" stroke-width="3" fill="none" d="M${x} ${height}V${r(top)}"/>` + times(6, (pair) => {
      const y = r(top + (height - top) * (pair + 0.4) / 6)
      // Leaves grow from 14 at the top pair to 30 at the sixth; the path draws one to the right
      // and its mirror image to the left.
      const size = r(14 + pair * 3.2)
      const fill = pair % 2 ? tones.light : tones.soft
      return `<path fill="${fill}" d="M${x} ${y}q${size} ${r(-size * 0.9)} ${r(size * 1.7)} ${r(-size * 0.5)}q${r(-size * 0.5)} ${r(size * 0.9)} ${r(-size * 1.7)} ${r(size * 0.5)}zM${x} ${y}q${-size} ${r(-size * 0.9)} ${r(-size * 1.7)} ${r(-size * 0.5)}q${r(size * 0.5)} ${r(size * 0.9)} ${r(size * 1.7)} ${r(size * 0.5)}z"/>`
    })
  }),
}

export type Scene = keyof typeof scenes
/**
 * Follows the order of the keys above, from which landscape picks by seed >> 7: seeds 0 to 127
 * give hills, 128 gives river. Inserting or moving a scene changes pictures that name none.
 */
export const sceneNames = Object.keys(scenes) as Scene[]

/**
 * The content goes in as it stands, so words have to pass through plainText first.
 */
export const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`

/** A sky that grows lighter towards the horizon, and the scene before it. */
export function landscape(width: number, height: number, seed: number, scene: Scene = sceneNames[(seed >> 7) % sceneNames.length] ?? 'hills', own = tonesOf(seed)): string {
  // Returns bare elements for the caller to wrap. The gradient is found by its id, so whatever is
  // added to the same picture needs other ids, as the covers and tiles have.
  return `<linearGradient id="sky" x2="0" y2="1"><stop stop-color="${own.ground}"/><stop offset=".75" stop-color="${own.soft}"/></linearGradient><path fill="url(#sky)" d="M0 0h${width}v${height}H0z"/>${scenes[scene]({ width, height, tones: own, chance: chance(seed) })}`
}

const escapes: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' }
/**
 * Goes over the text once, so the ampersands that it puts in are not escaped again.
 */
export const plainText = (text: string) => text.replace(/[&<>"]/g, (letter) => escapes[letter] ?? '')
