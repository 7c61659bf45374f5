import { htmlFilter } from './text'

const tags = /<\/?[a-z][^>]*>/gi
const lineEnds = /<br\s*\/?>|<\/(?:p|div|li|h[1-6])>/gi

/** What markup writes as `&nbsp;` or `&amp;`, as it is read; nothing of it runs. */
const plain = (text: string) => (text.includes('&') ? new DOMParser().parseFromString(text.replaceAll('<', '&lt;'), 'text/html').body.textContent ?? '' : text)

/**
 * The lines of words that come as lines or as markup. One empty line stands between two verses.
 * Mongolian endings stay: their narrow space is a letter to the font.
 */
export function linesOf(words: string | null | undefined): string[] {
  const html = htmlFilter(words)
  const text = /<(?:br|\/p|\/div)\b/i.test(html) ? html.replace(/[\r\n]+/g, ' ').replace(lineEnds, '\n') : html
  const lines = plain(text.replace(tags, '')).split('\n').map((line) => line.replace(/^[ \t\r\u00A0]+|[ \t\r\u00A0]+$/g, ''))
  const kept = lines.filter((line, at) => line || lines[at - 1])
  return kept.slice(kept[0] ? 0 : 1, kept[kept.length - 1] ? undefined : -1)
}
