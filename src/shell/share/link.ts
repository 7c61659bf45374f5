import { settings } from '@/settings'
import { readAddress } from '@/core/language/text'
import { isOpenToLinks, takeEdition } from '@/core/entrance/launch'
import { readLinkQuery, type Query } from '@/core/navigation/query'
import { push } from '@/core/navigation/router'

/** The share's own keys: a query that holds all of them was shared before. */
const bookkeeping = ['urlSource', 'urlSourceDet', 'share_id', 'lang', 'isShare']

export interface SharedScreen {
  query: Query
  app_library_id: unknown
  priceclass_id: string
  menu_id: string
  mode_version: string
  urlSourceDet: string
  /** Screens behind the shared one that still count as reached through it. */
  paramPath: string[] | null
}

const written = (value: unknown) => encodeURIComponent(typeof value === 'object' && value !== null ? JSON.stringify(value) : String(value))

/** What a link carries and the back-end stores of a shared screen. */
export function shareQueryText({ query, paramPath, urlSourceDet, ...own }: SharedScreen): string {
  const sharedBefore = bookkeeping.every((key) => key in query)
  const pairs = Object.entries(query)
    .filter(([key, value]) => value !== undefined && !(sharedBefore && bookkeeping.includes(key)))
    .map(([key, value]) => `${encodeURIComponent(key)}=${written(value)}`)
  const { app_library_id, priceclass_id, menu_id, mode_version } = own
  return [
    ...pairs,
    `app_library_id=${app_library_id ?? null}`,
    `priceclass_id=${priceclass_id}`,
    `menu_id=${menu_id}`,
    `mode_version=${mode_version}`,
    'urlSource=2',
    `urlSourceDet=${urlSourceDet}`,
    ...(paramPath ? [`paramPath=${JSON.stringify(paramPath)}`] : []),
  ].join('&')
}

const shareValue = (text: string) => encodeURIComponent(JSON.stringify(text))

/** The link to a screen, and its value alone. */
export function shareLink(text: string) {
  const value = shareValue(text)
  const { search } = window.location
  const page = `${settings.shareSite.replace(/\/$/, '')}/#/JudgeApp${search}${search ? '&' : '?'}newVal=`
  return { link: page + value, value, recorded: (id: unknown, lang: string, path: string) => page + shareValue(`share_id=${id}&lang=${lang}&isShare=${path}`) }
}

/** What a scanned link of the share site names; null for every other text. */
export function readShareLink(text: string): Query | null {
  const address = readAddress(text)
  if (address?.origin !== new URL(settings.shareSite).origin) return null
  const [, search = ''] = address.hash.split('?')
  const value = search.split('&').find((pair) => pair.startsWith('newVal='))?.split('=')[1]
  if (!value) return null
  try {
    return readLinkQuery(decodeURIComponent(value).replace(/^"|"$/g, '').replace(/\\n\s+/g, '').replaceAll('\\/', '/'))
  } catch {
    return null
  }
}

/** Opens the screen behind a scanned code; false when it is none that a link may open. */
export function openShareCode(text: string): boolean {
  const shared = readShareLink(text)
  if (!shared || !isOpenToLinks(shared.isShare)) return false
  if (!shared.share_id) {
    takeEdition(shared)
    shared.QRcode = true
  }
  void push({ path: shared.isShare, query: shared })
  return true
}
