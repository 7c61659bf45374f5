import { phone } from '@/platform'
import { settings } from '@/settings'
import { $http, $httpsencrypt, appStatus, failed, patience, succeeded } from '../clients'
import { isAndroid } from '@/platform/kind'
import { screenShown } from '../navigation/firstScreen'
import { getIndex } from './menu'
import { recordUsage } from '../reader/records'
import { store } from '../store'
import { writeText } from '../store/storage'
import type { LibraryProfile } from '../store/types'

const childColor = '#F7FFF3'
export const libraryColor = () => store.theme_color?.theme_color || '#C35C63'

/** The status bar continues the header of the edition. */
export async function paintStatusBar() {
  await phone.ready
  phone.statusBar(store.mode_version === 'cld' ? childColor : libraryColor())
}

/** A colour, however it is written, under a veil of another. */
function veiled(color: string, veil: string): string {
  const canvas = Object.assign(document.createElement('canvas'), { width: 1, height: 1 })
  const context = canvas.getContext('2d')
  if (!context) return color
  for (const layer of [color, veil]) {
    context.fillStyle = layer
    context.fillRect(0, 0, 1, 1)
  }
  return `rgb(${context.getImageData(0, 0, 1, 1).data.slice(0, 3).join(' ')})`
}

/** The library's colour on every screen. */
export function applyTheme(color = libraryColor()) {
  const { style } = document.body
  style.setProperty('--themeColor', color)
  style.setProperty('--theme-soft', veiled(color, 'rgb(255 255 255 / 90%)'))
  style.setProperty('--theme-deep', veiled(color, 'rgb(0 0 0 / 18%)'))
  style.setProperty('--childColor', childColor)
  style.setProperty('--childSecdColor', '#71C354')
  void paintStatusBar()
}

type LibraryAnswer = Partial<Omit<LibraryProfile, 'library_num'>>

const askLibrary = (number: string) =>
  $http.post<LibraryAnswer | null>(`api/web/v1/library/search/${encodeURIComponent(number)}`, undefined, { timeout: patience })

/** Keeps a profile; an answer without a library's id is none. */
function keepProfile(library_num: string, answer: LibraryAnswer | null): boolean {
  if (!answer?.library_id) return false
  const { protocol, library_id, theme_color, personal_pic, sidebar_pic, details_pic, logo_icon, lat, lon, range, QRcode, record_nolang } = answer
  const color = theme_color || store.theme_color?.theme_color
  const profile = { library_num, protocol, library_id, theme_color: color, personal_pic, sidebar_pic, details_pic, logo_icon, lat, lon, range, QRcode, record_nolang }
  store.keep('theme_color', profile)
  store.increment(profile)
  applyTheme(color)
  return true
}

/** The library's menus and its lent devices; they depend on the reader as well. */
export function loadLists() {
  const id = store.theme_color?.library_id
  if (!id) return
  void getDevicecode(id)
  void getIndex(id)
}

/** Binds the library of this build; false when it can't be had. */
export async function bindLibrary(number = settings.libraryNumber): Promise<boolean> {
  const reply = await askLibrary(number)
  if (!succeeded(reply) || !keepProfile(number, reply.data)) return false
  void screenShown().then(() => {
    void recordUsage()
    loadLists()
  })
  return true
}

/** Refreshes the profile of the bound library, its menus and its device list. */
export async function getLibraryInfo(number: string) {
  const reply = await askLibrary(number)
  if (succeeded(reply)) keepProfile(number, reply.data)
  if (succeeded(reply) || failed(reply)) loadLists()
}

/** Is this version in review ("1") or released ("2")? False when the back-end doesn't say. */
export async function askStatus(): Promise<boolean> {
  await phone.ready
  const params = { version: await phone.appVersion(), iosandr: isAndroid() ? 'android' : 'ios' }
  const asked = $http.get<{ status?: number } | null>('api/base/v1/appios/info/0', { params, timeout: patience })
  // A first start needs the library whatever the answer is.
  const bound = store.theme_color ? null : bindLibrary()
  const reply = await asked
  if (!succeeded(reply) || !reply.data?.status) return false
  writeText('shenghe_Status', Number(reply.data.status) === 1 ? '1' : '2')
  return await bound ?? (appStatus() === '1' || await bindLibrary())
}

/** The ids of the devices that the library lends. */
export async function getDevicecode(library_id: LibraryProfile['library_id']) {
  const reply = await $httpsencrypt.post<string[]>('api/web/v3/blackwhite/index', { list: 'white', type: 'devicecode', library_id })
  if (succeeded(reply) && Array.isArray(reply.data)) store.keep('devicecode', reply.data)
}

/** The sheet of the back-end's icon font; the page always has one link to it. It stands first: the application's own styles decide how large icons are. */
function attachIcons(address: string) {
  const link = document.querySelector<HTMLLinkElement>('link#icons') ?? Object.assign(document.createElement('link'), { id: 'icons', rel: 'stylesheet' })
  if (link.getAttribute('href') !== address) link.href = address
  if (!link.isConnected) document.head.prepend(link)
}

async function askIcons() {
  const reply = await $http.get<string>('api/base/v1/appios/iconlink')
  if (!succeeded(reply) || !reply.data) return
  store.keep('iconUrl', reply.data)
  attachIcons(reply.data)
}

let asking: Promise<void> | null = null

/** One question serves all who ask meanwhile: a start may lead through several screens. */
export const getIcon = () => (asking ??= askIcons().finally(() => (asking = null)))
