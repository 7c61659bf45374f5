import { loadRouteLocation, type RouteLocationNormalized, type RouteLocationRaw } from 'vue-router'
import { phone } from '@/platform'
import { readDevice } from '@/platform/kind'
import { $httpsencrypt, appStatus, memberId, patience, reasonOf, succeeded } from '../clients'
import { $Tishi, covered, giveUp, say } from '../feedback'
import { askStatus, bindLibrary, getIcon, paintStatusBar } from '../library/profile'
import { stepsNow } from '../navigation/history'
import { readLinkQuery, type Query } from '../navigation/query'
import { screenAt } from '../navigation/routes'
import { isHome, things } from '../navigation/things'
import { recordVisit } from '../reader/records'
import { askAtOnce } from '../navigation/firstScreen'
import { store } from '../store'
import { writeText } from '../store/storage'
import { sayNotVip } from './members'
import { isTablet, visit } from '../navigation/visit'

type Route = RouteLocationNormalized

/** The query as the screens fill it; the router types texts only. */
const argumentsOf = (route: Route): Query => route.query

export interface Visitor {
  /** Language and edition are chosen. */
  settled: boolean
  released: boolean
  loggedIn: boolean
}

export type Decision = 'open' | 'choose' | 'login' | 'library' | 'status'

/** Who may enter: "library" and "status" open once the back-end has told what is missing. */
export function decide(path: string, { settled, released, loggedIn }: Visitor): Decision {
  if (path === '/404') return 'open'
  if (!settled && path !== '/lang') return 'choose'
  const { entry } = screenAt(path)
  if (released) return loggedIn || entry === 'guest' ? 'library' : 'login'
  return !loggedIn && entry === 'member' ? 'login' : 'status'
}

/** The home of the reader's edition, when another one was asked for. */
export function homeInstead(path: string): string | null {
  if (!isHome(path)) return null
  const home = store.mode_version === 'cld' ? things.home.child : things.home[store.lang]
  return home === path ? null : home
}

/** "id=12&library_id=28" of a stored share; empty when it can't be read. */
export function sharedQuery(stored: unknown): Query | null {
  try {
    const text: unknown = JSON.parse(decodeURIComponent(String(stored)))
    return typeof text === 'string' ? readLinkQuery(text) : null
  } catch {
    return null
  }
}

/** Leads elsewhere first: from there the reader gets to what they asked for. */
const detour = (path: string, to: Route): RouteLocationRaw => ({ path, query: { lastPath: to.fullPath } })

function loginBefore(to: Route, from: Route): RouteLocationRaw {
  // Whoever was signed out on a screen leaves it to nobody.
  if (to.fullPath === from.fullPath) return '/login'
  // Who goes back from the login doesn't want to sign in.
  return from.path === '/login' && stepsNow() < 0 ? '/' : detour('/login', to)
}

/** Turns the address of a share into the query of the shared screen; a place leads elsewhere. */
async function openShare(to: Route, from: Route): Promise<RouteLocationRaw | null> {
  const query = argumentsOf(to)
  askAtOnce()
  const { share_id, QRcode } = query
  const [reply] = await covered(() => $httpsencrypt.post('api/base/v3/appshare/find', { share_id }, { timeout: patience }), patience)
  if (succeeded(reply) && reply.data === false) {
    // What a guest may see is known after the login.
    if (!memberId()) return loginBefore(to, from)
    sayNotVip()
    return things.membership[store.lang]
  }
  const shared = succeeded(reply) ? sharedQuery(reply.data) : null
  if (!shared) {
    to.meta.refusal = reasonOf(reply)
    return null
  }
  for (const key of Object.keys(query)) delete query[key]
  Object.assign(query, shared, QRcode && { QRcode })
  delete query.share_id
  return null
}

/** The screen behind a shared one still counts as reached through the share, when the share names it. */
function carryShareSource(to: Route, from: Route) {
  const { urlSource, urlSourceDet, paramPath } = argumentsOf(from)
  if (!from.fullPath.includes('share_id=') || !urlSource || !urlSourceDet || !paramPath) return
  if (String(typeof paramPath === 'string' ? paramPath : JSON.stringify(paramPath)).includes(`"${to.path}"`)) {
    Object.assign(to.query, { urlSource, urlSourceDet, paramPath })
  }
}

function takeMenuId(to: Route, from: Route) {
  const query = argumentsOf(to)
  if (to.path === things.home.mn || to.path === things.home.zh) query.indexIds = '132'
  else if (to.path === things.home.child) query.indexIds = '270'
  else query.indexIds ||= argumentsOf(from).indexIds
  if (!query.indexIds) delete query.indexIds
  visit.$menuId = String(query.indexIds ?? '')
}

/** Mongolian tablets turn freely; phones and Chinese screens stay upright. */
function holdOrientation(to: Route) {
  if (!phone.isReady) return
  if (!isTablet() || store.lang === 'zh' || to.path === things.home.zh || to.path === things.home.child) phone.lockPortrait()
  else phone.unlockOrientation()
}

function measureTablet() {
  if (!isTablet()) return
  const { innerHeight, innerWidth } = window
  if (store.lang === 'mn') writeText('maxDisMn', String(Math.max(innerHeight, innerWidth)))
  else writeText('maxDisZh', String(innerHeight))
}

/** A clean slate for the screen that opens. */
function startVisit(to: Route, from: Route) {
  giveUp()
  store.showRightTopMenu = false
  void paintStatusBar()
  takeMenuId(to, from)
  Object.assign(visit, { mmm: 0, Dlpd: 0, accumulation: 0, ToastMask: 0, $shareImg: '', $exitTime: 0, ...readDevice() })
  holdOrientation(to)
  measureTablet()
  store.showSearchAll = false
  if (!to.meta.reader && !from.meta.reader) store.SET_shareCoent({})
  void getIcon()
  if (store.theme_color && !to.meta.silent) window.setTimeout(() => recordVisit(to, from), 300)
}

/** What the back-end says; the screen's files load meanwhile. Should they fail, `bring` asks once more. */
async function answered(to: Route, asked: Promise<boolean>): Promise<boolean> {
  askAtOnce()
  const [answer] = await Promise.all([asked, loadRouteLocation(to).catch(() => undefined)])
  return answer
}

async function admit(to: Route, from: Route): Promise<RouteLocationRaw | true> {
  const decision = decide(to.path, {
    settled: Boolean(store.lang && store.mode_version),
    released: appStatus() === '2',
    loggedIn: Boolean(memberId()),
  })
  switch (decision) {
    case 'open': return true
    case 'choose': return '/lang'
    case 'login': return loginBefore(to, from)
    case 'library': return store.theme_color || await answered(to, bindLibrary()) ? true : detour('/404', to)
    case 'status': return await answered(to, askStatus()) ? true : detour('/404', to)
  }
}

const hasCode = ({ matched }: Route) => matched.every(({ components }) => Object.values(components ?? {}).every((screen) => typeof screen !== 'function'))

const lost = { mn: 'ᠰᠦᠯᠵᠢᠶ\u180Eᠡ ᠠᠯᠳᠠᠭ\u180Eᠠ ᠭᠠᠷᠴᠠᠢ ᠂ ᠲᠠᠬᠢᠨ ᠲᠤᠷᠰᠢᠭᠠᠷᠠᠢ', zh: '页面没有打开，请重试或刷新' }

/** A screen opens once its code is there; one that is slow shows that it is coming. */
async function bring(to: Route, from: Route): Promise<RouteLocationRaw | boolean> {
  const load = () => loadRouteLocation(to).then(() => true, () => false)
  if (!from.matched.length) return await load() || to.path === '/404' || detour('/404', to)
  if (hasCode(to)) return true
  const [isThere, here] = await covered(load)
  // A newer version on the server may have taken it away: the page, loaded anew, knows its own.
  if (!isThere && here) void (navigator.onLine ? say(lost, 3000) : $Tishi())
  return isThere && here
}

let navigations = 0

/** Runs before every change of screen. */
export async function guard(to: Route, from: Route): Promise<RouteLocationRaw | boolean> {
  const own = (navigations += 1)
  const way = await findWay(to, from)
  // The reader has gone on meanwhile: the router drops this change of screen, but would follow its detour.
  if (own !== navigations) return true
  if (typeof way === 'boolean') return way
  // What stands before a screen in the history takes its place: on top of it, the way back would lead there again.
  return { ...typeof way === 'string' ? { path: way } : way, ...stepsNow() && { replace: true } }
}

async function findWay(to: Route, from: Route): Promise<RouteLocationRaw | boolean> {
  const instead = argumentsOf(to).share_id ? await openShare(to, from) : carryShareSource(to, from)
  if (instead) return instead
  startVisit(to, from)
  const elsewhere = homeInstead(to.path) ?? await admit(to, from)
  return elsewhere === true ? bring(to, from) : elsewhere
}
