import type { Layouts, Screens } from '@/core/router'

export const layouts: Layouts = {
  mn: () => import('./frame/LayMain.vue'),
  zh: () => import('./frame/LayMainZh.vue'),
  child: () => import('./frame/LayMainChild.vue'),
}

export const screens: Screens = {
  '/404': () => import('./start/RetryPage.vue'),
  '/h5Iframe': () => import('./pages/h5Iframe.vue'),
  '/lang': () => import('./start/LanguageChooser.vue'),
}
