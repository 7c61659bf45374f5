import { phone } from '@/platform'
import { paintStatusBar } from '../library/profile'
import { askToLeave, closeSheets } from '../navigation/layers'
import { currentPath, push, replace, router } from '../navigation/router'
import { isRoutePath, routes, screenAt } from '../navigation/routes'
import { store } from '../store'
import type { Mode, Lang } from '../store/types'

const prefixLength = 12

const langOf = (value: unknown): Lang | null => (value === 'mn' || value === 'zh' ? value : null)
const editionOf = (value: unknown): Mode | null => (value === 'gbt' || value === 'cld' ? value : null)

/** A screen that a link from outside may open. */
export const isOpenToLinks = (path: unknown): path is string =>
  typeof path === 'string' && isRoutePath(path) && !screenAt(path).inside

/** Language and edition as a link from outside asks for them; nothing but the known ones. */
export function takeEdition({ lang, mode_version }: { lang?: unknown, mode_version?: unknown }) {
  store.keep('mode_version', editionOf(mode_version) ?? 'gbt')
  const chosen = langOf(lang)
  if (chosen) store.keep('lang', chosen)
  void paintStatusBar()
}

function parse(text: string): Record<string, unknown> | null {
  try {
    const link: unknown = JSON.parse(decodeURIComponent(text.slice(prefixLength)))
    return typeof link === 'object' && link !== null && !Array.isArray(link) ? { ...link } : null
  } catch {
    return null
  }
}

/** Opens the screen that a shared link names, when one opened the application. */
export async function openLaunchLink() {
  const link = parse(phone.launchArguments())
  if (!link) return
  const leaves = askToLeave()
  if (leaves && !await leaves) return
  takeEdition(link)
  // The first screen comes first: the way back leads there.
  await router.isReady().catch(() => undefined)
  const path = link.isShare ?? currentPath()
  if (!isOpenToLinks(path)) return
  closeSheets()
  // What only stands before a screen, as the login does, makes way: nobody comes back to it.
  const open = routes.top.some((route) => route.path === currentPath()) ? replace : push
  void open({ path, query: { ...link, QRcode: true } })
}
