import type { Layouts, Screens } from '@/core/router'

export const layouts: Layouts = {
  mn: () => import('./LayMain.vue'),
  zh: () => import('./LayMain.vue'),
  child: () => import('./LayMain.vue'),
}

export const screens: Screens = {
  '/404': () => import('./start/RetryPage.vue'),
  '/lang': () => import('./start/LanguageChooser.vue'),
}
