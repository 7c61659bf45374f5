/** Turns the sample drawings into the drawing commands of a document. */

type Point = [x: number, y: number]

const r = (value: number) => String(Math.round(value * 100) / 100)
const at = (...points: Point[]) => points.map(([x, y]) => `${r(x)} ${r(y)}`).join(' ')

/** How many numbers each command of a path takes. */
const takes: Record<string, number> = { m: 2, l: 2, h: 1, v: 1, q: 4, t: 2, c: 6, s: 4, z: 0 }

/** A path of lines and curves; documents know no quadratic curves and no relative places. */
function outline(d: string): string {
  const words = d.match(/[a-z]|-?(?:\d+\.?\d*|\.\d+)/gi) ?? []
  const drawn: string[] = []
  let place: Point = [0, 0]
  let start = place
  let handle = place
  let command = ''
  let before = ''
  for (let index = 0; index < words.length;) {
    const word = words[index] ?? ''
    if (/[a-z]/i.test(word)) {
      command = word
      index += 1
    }
    const kind = command.toLowerCase()
    const count = takes[kind] ?? 0
    const numbers = words.slice(index, index + count).map(Number)
    index += count
    const [x0, y0] = command === kind ? place : [0, 0]
    const point = (from: number): Point => [(numbers[from] ?? 0) + x0, (numbers[from + 1] ?? 0) + y0]
    const [x, y] = place
    // The handle of a smooth curve mirrors the one before it.
    const mirrored: Point = /[qtcs]/.test(before) ? [2 * x - handle[0], 2 * y - handle[1]] : [x, y]
    const curve = (one: Point, other: Point, end: Point) => {
      drawn.push(`${at(one, other, end)} c`)
      place = end
    }
    const bend = (pull: Point, end: Point) => {
      handle = pull
      const towards = ([px, py]: Point): Point => [px + (2 / 3) * (pull[0] - px), py + (2 / 3) * (pull[1] - py)]
      curve(towards([x, y]), towards(end), end)
    }
    if (kind === 'm') {
      place = start = point(0)
      drawn.push(`${at(place)} m`)
      // Further pairs are lines.
      command = command === 'm' ? 'l' : 'L'
    } else if (kind === 'z') {
      drawn.push('h')
      place = start
    } else if (kind === 'q') bend(point(0), point(2))
    else if (kind === 't') bend(mirrored, point(0))
    else if (kind === 'c' || kind === 's') {
      const [first, second, end] = kind === 'c' ? [point(0), point(2), point(4)] : [mirrored, point(0), point(2)]
      handle = second
      curve(first, second, end)
    } else {
      place = kind === 'h' ? [(numbers[0] ?? 0) + x0, y] : kind === 'v' ? [x, (numbers[0] ?? 0) + y0] : point(0)
      drawn.push(`${at(place)} l`)
    }
    before = kind
  }
  return drawn.join('\n')
}

const circle = (x: number, y: number, size: number) => {
  const pull = size * 0.5523
  return [
    `${at([x + size, y])} m`,
    `${at([x + size, y + pull], [x + pull, y + size], [x, y + size])} c`,
    `${at([x - pull, y + size], [x - size, y + pull], [x - size, y])} c`,
    `${at([x - size, y - pull], [x - pull, y - size], [x, y - size])} c`,
    `${at([x + pull, y - size], [x + size, y - pull], [x + size, y])} c h`,
  ].join('\n')
}

export const colour = (hex: string) => (hex.length === 4 ? [...hex.slice(1)].map((digit) => digit + digit) : hex.match(/[\da-f]{2}/gi) ?? [])
  .map((part) => r(Number.parseInt(part, 16) / 255)).join(' ')

const attributes = (text: string) => Object.fromEntries([...text.matchAll(/([\w-]+)="([^"]*)"/g)].map(([, name, value]) => [name, value])) as Record<string, string | undefined>

/** The states `/o0` to `/o100`: how much of what lies below is covered. */
export const opacities = `<<${Array.from({ length: 101 }, (_, part) => `/o${part}<</ca ${part / 100}/CA ${part / 100}>>`).join('')}>>`

/** The shapes of a drawing; its sky is the shading `/sky`. */
export function inked(drawing: string): string {
  return [...drawing.matchAll(/<(path|circle)\b([^>]*)\/>/g)].map(([, kind, text = '']) => {
    const { d = '', fill, stroke, opacity = 1, cx, cy, r: size, ...more } = attributes(text)
    const shape = kind === 'circle' ? circle(Number(cx), Number(cy), Number(size)) : outline(d)
    if (fill?.startsWith('url')) return `q\n${shape}\nW n\n/sky sh\nQ`
    const filled = fill !== 'none'
    const paint = [
      filled && `${colour(fill ?? '#000')} rg`,
      stroke && `${colour(stroke)} RG ${more['stroke-width'] ?? 1} w ${more['stroke-linecap'] === 'round' ? 1 : 0} J`,
    ].filter(Boolean)
    return `q\n/o${Math.round(Number(opacity) * 100)} gs\n${paint.join('\n')}\n${shape}\n${filled ? (stroke ? 'B' : 'f') : 'S'}\nQ`
  }).join('\n')
}

/** The sky of a landscape as it lies over a picture of this height. */
export function sky(drawing: string, height: number): string {
  const [top = '#fff', below = top] = [...drawing.matchAll(/stop-color="([^"]*)"/g)].map(([, hex = '#fff']) => hex)
  return `/ShadingType 2/ColorSpace/DeviceRGB/Coords[0 0 0 ${height * 0.75}]/Extend[true true]/Function<</FunctionType 2/Domain[0 1]/N 1/C0[${colour(top)}]/C1[${colour(below)}]>>`
}
