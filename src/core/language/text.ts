/** Small text helpers. */

const entity = /&(?!#?\w+;)/g
const escapes: Record<string, string> = { '&lt;': '<', '&gt;': '>', '&quot;': '"', '&#39;': '\'' }

/** Escaped markup of the back-end as markup again; only `RichText` may draw it. */
export const htmlFilter = (html: string | null | undefined) =>
  (html ?? '').replace(entity, '&amp;').replace(/&(?:lt|gt|quot|#39);/g, (found) => escapes[found] ?? found)

export const nodata = <T>(value: T) => value || '暂无数据'

export const $TextConversion = (text: string) => text.replaceAll('\n', '<br>')

const tag = /<[^>]*>/g

export const $htmlToText = (html: string) =>
  html.replace(/<br\s*\/?>/gi, '\n').replace(tag, '').replace(/&nbsp;/gi, ' ').replaceAll('↵', '')

export const delHtmlTags = (text: string | null | undefined) => (text ?? '').replace(tag, '').trim()

/** Its other name, which no screen uses so far. */
export const divhtml = delHtmlTags

/** All but the narrow one, which ties a Mongolian ending to its word. */
const blanks = /[^\S\u202F]+/g

const parsed = (html: string) => new DOMParser().parseFromString(htmlFilter(html), 'text/html').body

/** The words of a text that may hold markup, on one line. */
export function plainText(html: string): string {
  const text = /[<&]/.test(html) ? parsed(html).textContent ?? '' : html
  return text.replace(blanks, ' ').trim()
}

/** Where the pictures in a text's markup come from. */
export const picturesIn = (html: string) => [...parsed(html).querySelectorAll('img')].flatMap((picture) => picture.getAttribute('src') || [])

/** "a.b.pdf" → "a.b" */
export const $DeleteFileName = (name: string) => name.replace(/\.[^.]*$/, '')

/** Enough to know one's own number by: 138****0001. */
export const maskedTel = (tel: string | null | undefined) => (tel ? `${tel.slice(0, 3)}****${tel.slice(7)}` : '')

export const $isAlphabetic = (text: string) => /^[A-Za-z]+$/.test(text)

/** No screen uses it so far. */
export const $arrayToStringWithoutEmpty = <T>(list: (T | null | undefined | '')[]) =>
  list.filter((entry): entry is T => entry !== null && entry !== undefined && entry !== '')

export const $formatLabel = (items: { text: string }[]) => items.map(({ text }) => text).join(' / ')

/** With a leading zero. */
export const two = (value: number) => String(Math.floor(value)).padStart(2, '0')

/** Minutes and seconds; the minutes grow past two digits. */
export const formatDuration = (seconds: number) => `${two(seconds / 60)}:${two(seconds % 60)}`

/** "1:02:03", "02:03" or "45" in seconds. */
export function $timeToSec(time: string): number {
  const parts = time.split(':').map(Number)
  const [hours = 0, minutes = 0, seconds = 0] = parts.length === 3 ? parts : parts.length === 1 ? [0, 0, ...parts] : [0, ...parts]
  return hours * 3600 + minutes * 60 + seconds
}

/** The local time as the back-end writes it: "2026-01-31 09:05:00". */
export function $getNowTime(now = new Date()) {
  const date = [now.getFullYear(), two(now.getMonth() + 1), two(now.getDate())].join('-')
  return `${date} ${[now.getHours(), now.getMinutes(), now.getSeconds()].map(two).join(':')}`
}

/** The same read back, which older iPhones can't by themselves; NaN when there is no time in it. */
export function readTime(text: string | undefined): number {
  const [year = NaN, month = NaN, day = NaN, ...time] = (text ?? '').split(/\D+/).map(Number)
  return new Date(year, month - 1, day, ...time).getTime()
}

const units: [name: string, size: number][] = [['B', 1], ['KB', 1024], ['MB', 1024 ** 2], ['GB', 1024 ** 3]]

/** Each unit begins at a tenth of itself. */
export function $fileSizeTransformation(bytes: number) {
  if (!(bytes > 0)) return '0B'
  const [name, size] = [...units].reverse().find(([, from]) => from === 1 || bytes >= from / 10) ?? ['B', 1]
  return (bytes / size).toFixed(2) + name
}

/** The parts of an address; null for every other text. */
export function readAddress(text: string, base?: string): URL | null {
  try {
    return new URL(text, base)
  } catch {
    return null
  }
}
