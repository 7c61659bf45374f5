import type { Layouts, Screens } from '@/core/navigation/router'
import { named } from './named'

export const layouts: Layouts = {
  mn: () => import('./frame/LayMain.vue'),
  zh: () => import('./frame/LayMainZh.vue'),
  child: () => import('./frame/LayMainChild.vue'),
}

const library = () => import('./menu/ResourceLibrary.vue')

export const screens: Screens = {
  '/': () => import('./home/Index.vue'),
  '/zh': () => import('./home/Indexzh.vue'),
  '/child': named('childindex_name', () => import('./home/Indexchild.vue')),
  '/ClassicalList': named('ClassicalListName', library, { lang: 'mn', level: 'top' }),
  '/Sublevel': named('ClassicalListName', library, { lang: 'mn', level: 'sub' }),
  '/zhClassicalList': named('zhClassicalListName', library, { lang: 'zh', level: 'top' }),
  '/zhSublevel': named('zhClassicalListName', library, { lang: 'zh', level: 'sub' }),
  '/ClassificationChild': named('childClassicalListName', library, { lang: 'child', level: 'top' }),
  '/SublevelChild': named('childClassicalListName', library, { lang: 'child', level: 'sub' }),
  '/404': () => import('./start/RetryPage.vue'),
  '/h5Iframe': () => import('./pages/h5Iframe.vue'),
  '/lang': () => import('./start/LanguageChooser.vue'),
}
