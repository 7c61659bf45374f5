import { computed } from 'vue'
import { createRouter, createWebHashHistory, isNavigationFailure, type RouteComponent, type RouteRecordRaw } from 'vue-router'
import { parseQuery, stringifyQuery, type Query } from './query'
import { routes, type RoutePath, type ScreenRoute } from './routes'

export const router = createRouter({ history: createWebHashHistory(), routes: [], parseQuery, stringifyQuery })

type Screen = RouteComponent | (() => Promise<RouteComponent | { default: RouteComponent }>)

/** What a room offers: its screens by path, each loaded on first use. */
export type Screens = Partial<Record<RoutePath, Screen>>

export interface Layouts {
  mn: Screen
  zh: Screen
  child: Screen
}

/** What nobody can have asked for while the home is drawn. */
let others: (() => void) | null = null

/** Makes every screen known; false when it was. */
export function completeRoutes(): boolean {
  const add = others
  others = null
  add?.()
  return add !== null
}

/** Most starts show a home, and that is quicker when it alone is known. */
const startsAtHome = () => /^(?:#\/?(?:zh|child)?)?$/.test(window.location.hash)

/** The three layouts share the path "/", where the Mongolian home stands first. A test has `fallback` in place of the screens it doesn't need. */
export function installRoutes(layouts: Layouts, screens: Screens, fallback?: Screen) {
  function record({ path, name, meta }: ScreenRoute): RouteRecordRaw {
    const component = screens[path] ?? fallback
    if (!component) throw new Error(`No screen for ${path}`)
    return { path, name, meta: { ...meta }, component }
  }
  const add = (choose: (all: ScreenRoute[]) => ScreenRoute[]) => (['mn', 'zh', 'child'] as const).forEach((edition) =>
    router.addRoute({ path: '/', component: layouts[edition], children: choose(routes[edition]).map(record) }))

  add(([home]) => (home ? [home] : []))
  others = () => {
    add(([, ...rest]) => rest)
    routes.top.map(record).forEach((route) => router.addRoute(route))
  }
  if (!startsAtHome()) completeRoutes()
}

router.beforeEach(({ matched, fullPath }) => (!matched.length && completeRoutes() ? fullPath : undefined))

/** A path without its leading "/" opens the screen of that name, from anywhere. */
export interface Place {
  path: string
  query?: Query
}

type Target = string | Place

// Records and lists travel in the query; the codec above carries them, the router's type doesn't know.
// The guard adds to the query, so it gets one of its own. A path that a menu names may bring arguments as well.
function located(target: Target) {
  if (typeof target === 'string') return target
  const [path = '', own = ''] = target.path.split('?')
  return { path, query: { ...parseQuery(own), ...target.query } as Record<string, string> }
}

// When the way is barred or the screen can't be loaded, the reader stays.
const stay = (failure: unknown) => {
  if (!isNavigationFailure(failure)) console.error(failure)
}

const isShown = (target: Target) => router.resolve(located(target)).fullPath === router.currentRoute.value.fullPath

export const replace = (target: Target) => router.replace(located(target)).catch(stay)

/** Opens a screen; like `replace`, it never fails. The one on show doesn't stand behind itself on the way back. */
export const push = (target: Target) => (isShown(target) ? replace(target) : router.push(located(target)).catch(stay))

/** Opens the screen on show once more, past the guard: another reader may be led elsewhere. */
export function reopen() {
  // The guard added to its query: the address is as it was opened.
  const { path, query } = router.resolve(router.currentRoute.value.fullPath)
  return router.replace({ path, query, force: true }).catch(stay)
}

/** One screen back; the first screen of a run leads home. */
export const back = () => (window.history.state?.back ? router.back() : void push('/'))

export const currentPath = () => router.currentRoute.value.path

export const currentQuery = (): Query => router.currentRoute.value.query

/** The arguments of the screen on show. */
export const useQuery = () => computed(currentQuery)
