import type { Layouts, Screens } from '@/core/navigation/router'
import LayMain from './frame/LayMain.vue'
import LayMainChild from './frame/LayMainChild.vue'
import LayMainZh from './frame/LayMainZh.vue'
import Index from './home/Index.vue'
import Indexchild from './home/Indexchild.vue'
import Indexzh from './home/Indexzh.vue'
import { named } from './named'

export const layouts: Layouts = { mn: LayMain, zh: LayMainZh, child: LayMainChild }

const library = () => import('./menu/ResourceLibrary.vue')

/** The homes come with the application: every start shows one of them. Other screens are loaded when they are opened. */
export const screens: Screens = {
  '/': Index,
  '/zh': Indexzh,
  '/child': Indexchild,
  '/ClassicalList': named('ClassicalListName', library, { level: 'top' }),
  '/Sublevel': named('ClassicalListName', library, { level: 'sub' }),
  '/zhClassicalList': named('zhClassicalListName', library, { level: 'top' }),
  '/zhSublevel': named('zhClassicalListName', library, { level: 'sub' }),
  '/ClassificationChild': named('childClassicalListName', library, { lang: 'child', level: 'top' }),
  '/SublevelChild': named('childClassicalListName', library, { lang: 'child', level: 'sub' }),
  '/404': () => import('./start/RetryPage.vue'),
  '/h5Iframe': () => import('./pages/h5Iframe.vue'),
  '/lang': () => import('./start/LanguageChooser.vue'),
}
