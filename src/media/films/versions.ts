import type { BySpoken, Film, FilmKind, FilmResource, Spoken } from './api'

/** What stands in for a language that is missing. */
const orders: Record<Spoken, Spoken[]> = { mn: ['mn', 'en', 'zh'], zh: ['zh', 'en', 'mn'], en: ['en', 'zh', 'mn'] }
const posterOrders: Record<Spoken, Spoken[]> = { ...orders, en: ['zh', 'en', 'mn'] }

export const firstOf = <Value>(values: BySpoken<Value>, order: Spoken[]): Value | undefined =>
  order.map((language) => values?.[language]).find(Boolean)

/** To watch comes before to hear. */
export const kindsOf = ({ resourceslist }: Film): FilmKind[] => [...new Set((resourceslist ?? []).map(({ type }) => Number(type) as FilmKind))].sort()

export interface Version {
  /** What is played; undefined when the film can't be had so. */
  resource?: FilmResource
  size: number
  voratime: string
  /** Encrypted. */
  poster: string
  title: string
  content: string
}

/**
 * A film as the reader asked for it. Where it isn't spoken in that language another one is played; what is written
 * about it stays in the language that was asked for.
 */
export function versionOf({ resourceslist, imglang, titlelang, contentlang }: Film, kind: FilmKind | undefined, language: Spoken): Version {
  const own = (resourceslist ?? []).filter(({ type, url }) => Number(type) === kind && url)
  const played = orders[language].flatMap((spoken) => own.filter((resource) => resource.language === spoken))
  return {
    resource: played[0],
    size: Number(played.find(({ size }) => Number(size))?.size) || 0,
    voratime: played.find(({ voratime }) => voratime)?.voratime ?? '',
    poster: firstOf(imglang, posterOrders[language]) ?? '',
    title: titlelang?.[language] ?? '',
    content: contentlang?.[language] ?? '',
  }
}
