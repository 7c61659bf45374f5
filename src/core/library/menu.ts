import { ref, toRaw, watch } from 'vue'
import { settings } from '@/settings'
import { $httpsencrypt, succeeded } from '../clients'
import { readable } from '../clients/codec'
import { getClientip, getSebeihao, isStale } from '../phone/device'
import { isInRange } from '../phone/distance'
import { firstScreen } from '../navigation/firstScreen'
import { store } from '../store'
import { isSame } from '../store/ids'
import { readJson, readText } from '../store/storage'
import type { Id, MenuAccessRule, MenuItem } from '../store/types'
import { isTablet, visit } from '../navigation/visit'

type HomeList = 'indexList' | 'footerList' | 'padHpIndex' | 'recommendation' | 'indexJx' | 'indexBanner' | 'indexAudiotj'
  | 'indexJptj' | 'indexMyll' | 'childFooterList' | 'childIndex'

/** Which entries of the menu tree stand where on the homes. */
const homeLists: [version: 1 | 2, type: number, field: HomeList][] = [
  [1, 1, 'indexList'],
  [1, 3, 'footerList'],
  [1, 4, 'padHpIndex'],
  [1, 5, 'recommendation'],
  [1, 6, 'indexJx'],
  [1, 7, 'indexBanner'],
  [1, 8, 'indexAudiotj'],
  [1, 9, 'indexJptj'],
  [1, 10, 'indexMyll'],
  [2, 3, 'childFooterList'],
  [2, 4, 'childIndex'],
]

const platformLibrary = 28

/** Whether this run has heard of the menu. Until then there may be one that the device remembers. */
export const menuPhase = ref<'coming' | 'ready' | 'missing'>('coming')

/** Loads the library's menu tree; only a success answer changes the menus. */
export async function getIndex(library_id: Id) {
  if (menuPhase.value === 'missing') menuPhase.value = 'coming'
  void getClientip()
  const libraries = readJson<unknown[]>('selectLibraryList')
  const reply = await $httpsencrypt.post<MenuItem[]>('api/web/v3/appmenu/treeindex', {
    library_id,
    libraryarr: Array.isArray(libraries) && libraries.length ? libraries : null,
    apiterminal: settings.apiterminal,
    terminal: visit.$terminal,
  })
  if (!succeeded(reply)) {
    if (menuPhase.value === 'coming') menuPhase.value = 'missing'
    return
  }
  const items = Array.isArray(reply.data) ? reply.data : []
  if (!items.length) clearMenus()
  else if (Number(library_id) === platformLibrary) {
    store.keep('allMenu', items)
    sortMenu()
  } else keepSimpleMenus(items)
  menuPhase.value = 'ready'
}

/** The entries that the homes' lists were made of. */
let sorted: MenuItem[] = []

/** Shares the library's menu out to the homes, when other entries than before are open to this device. */
function sortMenu() {
  const open = openEntries(store.allMenu)
  if (!open.length || (open.length === sorted.length && open.every((item, at) => item === sorted[at]))) return
  sorted = open
  $MenuDataCache(open.map(withChildren))
}

/** Access to entries may depend on where the device is. The first screen shows them as they were sorted last. */
export const followPlace = () => firstScreen().then(() => watch(() => [store.clientIp, store.latlon, store.allMenu], sortMenu, { immediate: true }))

function clearMenus() {
  store.forget('allMenu')
  homeLists.forEach(([,, field]) => store.forget(field))
}

function keepSimpleMenus(items: MenuItem[]) {
  const standard = items.filter(({ version }) => version === 1)
  if (!standard.length) return
  sorted = []
  store.keep('indexList', standard.filter(({ type }) => type === 4))
  store.keep('footerList', standard.filter(({ type }) => type === 3))
}

/** A home is drawn at every start: its pictures are deciphered once, when they come. */
const withPictures = (item: MenuItem): MenuItem => ({ ...item, img: readable(item.img), zyimg: readable(item.zyimg) })

/** Shares the entries out to the lists of the homes; a version without entries keeps its lists. */
export function $MenuDataCache(items: MenuItem[]) {
  for (const [version, type, field] of homeLists) {
    if (items.some((item) => item.version === version)) {
      store.keep(field, items.filter((item) => item.version === version && item.type === type).map(withPictures))
    }
  }
}

const contains = (kinds: string | string[] | undefined, kind: string) => Boolean(kinds?.includes(kind))

function passes({ sharetype, devicewhite, ipwhite, lat, lon, range }: MenuAccessRule): boolean {
  const device = contains(sharetype, 'device')
  const ip = contains(sharetype, 'ip')
  const position = contains(sharetype, 'position')
  const deviceListed = () => Boolean(store.uuid && devicewhite?.includes(store.uuid))
  const ipListed = () => Boolean(store.clientIp && ipwhite?.includes(store.clientIp))
  const near = () => Boolean(store.latlon && isInRange(store.latlon, { lat, lon, range }))

  const placed = (position && near()) || (ip && ipListed())
  // A rule of the kind "device" alone lets nobody in.
  return device ? deviceListed() && placed : placed
}

const isOpen = ({ sharetype, isfhidcard, lib }: MenuItem) =>
  Boolean(sharetype) && (contains(sharetype, 'no') || isfhidcard !== 1 || !lib?.length || lib.some(passes))

function openEntries(items: MenuItem[]) {
  if (isStale()) void getSebeihao()
  return toRaw(items).filter(isOpen)
}

const withChildren = (item: MenuItem): MenuItem => ({ ...item, children: item.children?.length ? item.children : item.child ?? [] })

const withAllBelow = (item: MenuItem): MenuItem[] => [item, ...(withChildren(item).children ?? []).flatMap(withAllBelow)]

/** Whether the library's own menu or slides sign the reader in at this address. What is on show may have come with a link. */
export function signsInAt(address: string, service: Id): boolean {
  const isService = ({ threetype }: { threetype?: Id }) => threetype !== undefined && isSame(threetype, service)
  const entries = [...store.allMenu, ...homeLists.flatMap(([,, field]) => store[field])].flatMap(withAllBelow)
  return entries.some((entry) => isService(entry) && entry.path === address)
    || [...store.advertisement, ...store.advertisementZh].some((slide) => isService(slide) && Object.values(slide.path ?? {}).includes(address))
}

/** The entries that this device may show, in their order. */
export const $MenuData = (items: MenuItem[], lang?: 2 | 3) =>
  openEntries(items).filter((item) => !lang || item.lang === lang).map(withChildren)

/** How many rows fill a tablet; a phone takes the fallback. */
export function $getDisPage(itemSize: number, fallback = 10, rows = 1): number {
  const size = isTablet() ? Number(readText(store.lang === 'mn' ? 'maxDisMn' : 'maxDisZh')) : 0
  return size ? Math.ceil(size / itemSize) * rows + 2 : fallback
}
