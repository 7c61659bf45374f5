import type { RouteLocationNormalized } from 'vue-router'
import { settings } from '@/settings'
import { $http, login, memberId, send, succeeded, type Params } from '../clients'
import { commonParams } from '../clients/common'
import { isAndroid, isIos } from '@/platform/kind'
import { $getParameter } from '../navigation/parameters'
import { currentPath } from '../navigation/router'
import { screenAt } from '../navigation/routes'
import { isScreenOf, things } from '../navigation/things'
import { $getNowTime } from '../language/text'
import type { Query } from '../navigation/query'
import { returnLentDevice } from './session'
import { boundLibrary, store } from '../store'
import { readText, writeText } from '../store/storage'
import type { Id } from '../store/types'
import { visit } from '../navigation/visit'

/** What the back-end learns of the reader's way through the application; no answer is waited for. */

let last: Promise<unknown> = Promise.resolve()

/** One after the other: a phone has few connections, and what the reader opens needs them. */
function report(path: string, record: { data: Params } | { form: Params }) {
  last = last.then(() => send({ method: 'post', url: settings.backend + path, ...record, timeout: 10_000 })).catch(() => undefined)
}

const terminalKind = () => (isIos() ? 2 : isAndroid() ? 1 : '')

function post(members: Params) {
  visit.$UserBehaviorsort += 1
  const record = {
    member_id: login()?.member_id ?? null,
    library_id: boundLibrary() || null,
    book_id: null,
    magazine_id: null,
    wificode: store.wificode,
    devicecode: store.uuid,
    network: store.network,
    latlon: store.latlon,
    ip: store.ip,
    apptype: store.apptype,
    appterminal: terminalKind(),
    appterminallx: store.appterminallx,
    apiterminal: settings.apiterminal,
    terminal: visit.$terminal,
    created_at: $getNowTime(),
    sort: visit.$UserBehaviorsort,
    priceclass_id: $getParameter(),
    menu_id: visit.$menuId,
    lang: store.lang,
    ...members,
  }
  report('api/web/v1/book/userbehavior', { data: record })
}

/** The number of the text whose recitations a screen is opened with. */
export function materialOf(itemInfor: unknown): unknown {
  try {
    const item: unknown = typeof itemInfor === 'string' ? JSON.parse(itemInfor) : itemInfor
    return typeof item === 'object' && item !== null && 'material_id' in item ? item.material_id : ''
  } catch {
    return ''
  }
}

function itemOf(path: string, query: Query, left: Query): Params {
  if (isScreenOf(things.recitation, path)) return { book_id: materialOf(query.ItemInfor) }
  const key = screenAt(path).item
  if (!key) return {}
  const item = { book_id: query[key] }
  if (isScreenOf(things.book, path)) return { ...item, library_id: query.library_id ?? (boundLibrary() || null) }
  return isScreenOf(things.periodical, path) ? { ...item, magazine_id: left.id } : item
}

/** A screen was opened. */
export function recordVisit(to: RouteLocationNormalized, from: RouteLocationNormalized) {
  post({ type: to.meta.type, path: to.path, name: to.query.ShareTitle || to.meta.mark, ...itemOf(to.path, to.query, from.query) })
}

export interface Mark {
  type?: number
  path?: string
  mark?: string
  book_id?: Id
  magazine_id?: Id
  priceclass_id?: Id
  menu_id?: Id
}

/** A marked button was pressed. */
export function saveUserBehavior({ type, path, mark, book_id, magazine_id, priceclass_id, menu_id }: Mark) {
  post({
    book_id: book_id || null,
    magazine_id: magazine_id || null,
    type: type || null,
    path: path || null,
    name: mark || null,
    priceclass_id: priceclass_id || $getParameter(),
    menu_id: menu_id || visit.$menuId,
  })
}

/** A button of the screen on show was pressed. */
export const recordPress = (mark: string) => saveUserBehavior({ type: 0, path: currentPath(), mark })

let usage: Promise<void> | null = null

/** Once a run, however often it is started; a report that didn't arrive is sent again at the next occasion. */
export function recordUsage() {
  if (readText('firstOpen', sessionStorage)) return Promise.resolve()
  return (usage ??= sendUsage().finally(() => (usage = null)))
}

/** Every run on a lent device starts logged out; whoever logs in during the run stays so. */
function checkLentDevice() {
  if (readText('lentChecked', sessionStorage)) return
  writeText('lentChecked', 'true', sessionStorage)
  window.setTimeout(returnLentDevice, 500)
}

async function sendUsage() {
  visit.$UserBehaviorsort = 0
  checkLentDevice()
  const reply = await $http.post('api/web/v1/appusagerecord/add', { library_id: boundLibrary() || null, member_id: memberId() })
  if (succeeded(reply)) writeText('firstOpen', 'true', sessionStorage)
}

export interface SearchRecord {
  /** 1 books, 5 video topics, 6 authors, 7 papers, 11 to 18 medicine, 19 full text */
  type: number
  content: unknown
  path: string
  name: string
  lang: string
  resourceclass_id?: Id
}

export function $saveSearchCondition({ type, content, path, name, lang, resourceclass_id }: SearchRecord) {
  report('api/web/v1/search/searchadd', { form: {
    ...commonParams(),
    member_id: login()?.member_id ?? null,
    library_id: boundLibrary() || null,
    content: JSON.stringify(content),
    terminal_type: visit.$terminal === 10 ? 20 : 1,
    type,
    wificode: store.wificode,
    devicecode: store.uuid,
    network: store.network,
    latlon: store.latlon,
    path,
    name,
    lang,
    resourceclass_id,
    ip: store.ip,
  } })
}
