import { phone } from '@/platform'
import { settings } from '@/settings'
import { $httpsencrypt, memberId, succeeded } from '../clients'
import { covered } from '../feedback'
import { menuValues } from '../navigation/parameters'
import { $isAlphabetic, readAddress } from '../language/text'
import { signsInAt } from '../library/menu'
import { libraryColor } from '../library/profile'
import { saveUserBehavior } from '../reader/records'
import { push } from '../navigation/router'
import { things } from '../navigation/things'
import { boundLibrary, store } from '../store'
import type { Id, MenuItem, ThirdPartyTokens } from '../store/types'
import { visit } from '../navigation/visit'
import { isOnline } from '../phone/connection'

const pages = ['http:', 'https:']
/** Where phones get their applications from. */
const stores = ['itms-apps:', 'itms-appss:', 'appmarket:', 'oppomarket:', 'vivomarket:', 'mimarket:']
/** Handed to the system, as are the application's settings, calls and letters. */
const systemSchemes = [...stores, 'app-settings:', 'tel:', 'mailto:']

const schemeOf = (address: string) => readAddress(address, location.href)?.protocol ?? ''

/** An address of a page, on this or another server. */
export const isPage = (address: string) => pages.includes(schemeOf(address))

/** The address of a store, or of its page in the web. */
export const isStore = (address: string) => ['https:', ...stores].includes(readAddress(address)?.protocol ?? '')

/** The one door to the outside: pages open in a window of their own, known schemes go to the system, nothing else opens. */
export function openAddress(address: string): boolean {
  // The back-end writes "0" where there is no address.
  const scheme = address && address !== '0' ? schemeOf(address) : ''
  if (pages.includes(scheme)) phone.openWindow(address, { barColor: libraryColor() })
  else if (systemSchemes.includes(scheme)) phone.openBySystem(address)
  else return false
  return true
}

/** What the back-end says of an outside page besides its address. */
type Entry = Partial<Pick<MenuItem, 'name' | 'index_ids' | 'parameter' | 'threetype'>>

function recordOpening(address: string, item?: Entry) {
  if (!item) return saveUserBehavior({ type: 0, mark: `点击【${address}】连接按钮` })
  const pairs = menuValues(item.parameter)
  saveUserBehavior({
    type: 0,
    menu_id: item.index_ids,
    priceclass_id: String(pairs.priceclass_id || pairs.pid || ''),
    mark: `点击【${item.name || '第三方连接'}】按钮`,
  })
}

/** The member's account text on an outside service; null when there is none, and the reader knows why. */
export async function $GetThreeUser(threetype: Id): Promise<string | null> {
  const { wificode, network, latlon, lang } = store
  const reply = await $httpsencrypt.post<string>('api/web/v3/threeapi/threememberinfo', {
    threetype,
    terminal: visit.$terminal,
    library_id: boundLibrary() || null,
    lang,
    wificode,
    network,
    latlon,
  })
  return succeeded(reply) ? reply.data : null
}

async function tokenFor(threetype: Id): Promise<string | null> {
  const known = store.outUserInfo?.[`threetype_${threetype}`]
  const reader = memberId()
  if (known || !reader) return known ?? null
  const token = await $GetThreeUser(threetype)
  // Another reader may have logged in meanwhile.
  if (memberId() !== reader) return null
  if (token) store.keep('outUserInfo', { ...store.outUserInfo, [`threetype_${threetype}`]: token } satisfies ThirdPartyTokens)
  return token
}

/** Opens an outside page; an entry of the library's menu may sign the reader in there. */
export async function $goWurl(address: string, item?: Entry) {
  if (!isOnline()) return
  recordOpening(address, item)
  if (!address || address === '0') return
  const service = item?.threetype
  const [token, here] = service && signsInAt(address, service) ? await covered(() => tokenFor(service)) : ['', true]
  if (token !== null && here) openAddress(address + token)
}

/** A link in a text opens beside the application, never in its place. */
export function followLinks() {
  document.addEventListener('click', (event) => {
    const link = event.target instanceof Element ? event.target.closest('a[href], area[href]') : null
    if (!link) return
    event.preventDefault()
    const address = link.getAttribute('href') ?? ''
    if (!address.startsWith('#')) void $goWurl(address)
  })
}

/** What the literature reader shows: 1 book, 2 periodical, 3 newspaper, 4 paper. */
export type ContentType = 1 | 2 | 3 | 4

/** Opens the literature reader. */
export async function $goContent(content_id: Id, type: ContentType) {
  if (!isOnline()) return
  await push({
    path: things.reader[store.lang],
    query: { content_id, pdfurl: false, isannx: false, isfree: 1, directory_id: '', type, ztable_id: '' },
  })
}

const markets: [vendor: RegExp, manufacturer: string, link: string][] = [
  [/iphone|ipad|ipod/i, 'iphone', ''],
  [/huawei|honor/i, 'huawei', 'appmarket://details?id='],
  [/oppo/i, 'oppo', 'oppomarket://details?packagename='],
  [/vivo/i, 'vivo', 'vivomarket://details?id='],
  [/xiaomi|redmi/i, 'xiaomi', 'mimarket://details?id='],
]

/** The market of the phone's maker. */
export function $AppMarketDownload(vendor = phone.vendor) {
  if (!$isAlphabetic(vendor)) return { manufacturer: '', link: '' }
  const [, manufacturer, link] = markets.find(([pattern]) => pattern.test(vendor)) ?? [null, 'other', '']
  return { manufacturer, link: link && link + settings.packageId }
}
