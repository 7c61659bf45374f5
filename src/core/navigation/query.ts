import type { LocationQuery } from 'vue-router'

/** A screen's arguments as they were given. */
export type Query = Record<string, unknown>

/**
 * Screens hand each other records, lists, numbers and flags in the query. Texts stand in the address
 * as they are; every other value, and a text that looks like one, as "~" and its JSON.
 */
const mark = '~'

function encode(value: unknown): string {
  return typeof value === 'string' && !value.startsWith(mark) ? value : mark + JSON.stringify(value)
}

function decode(text: string): unknown {
  if (!text.startsWith(mark)) return text
  try {
    return JSON.parse(text.slice(mark.length))
  } catch {
    return text
  }
}

export function stringifyQuery(query: Query = {}): string {
  return Object.entries(query)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(encode(value))}`)
    .join('&')
}

function plain(part: string): string {
  try {
    return decodeURIComponent(part.replaceAll('+', ' '))
  } catch {
    return part
  }
}

export function parseQuery(search: string): LocationQuery {
  const pairs = search.replace(/^\?/, '').split('&').filter(Boolean).map((pair) => {
    const [name = '', ...value] = pair.split('=')
    return [plain(name), decode(plain(value.join('=')))]
  })
  // The router types a query as texts only; `currentQuery` tells what it really holds.
  return Object.fromEntries(pairs) as LocationQuery
}

const flags: Record<string, boolean> = { true: true, false: false }

/**
 * The query of a shared link, "id=12&QRcode=true". Other applications of the platform write and read these as well:
 * what is no text stands there as a word. Throws on a broken one.
 */
export const readLinkQuery = (text: string): Query => Object.fromEntries(text.split('&').filter(Boolean).map((pair) => {
  const [name = '', ...value] = pair.split('=')
  const said = decodeURIComponent(value.join('='))
  return [name, flags[said] ?? decode(said)]
}))
