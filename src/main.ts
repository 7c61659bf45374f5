import { createApp } from 'vue'
import App from './App.vue'
import { followLifecycle } from './core/lifecycle'
import { getClientip, getLibraryInfo } from './core/library'
import { guard } from './core/guard'
import { recordUsage } from './core/records'
import { installRoutes, router } from './core/router'
import { pinia, store } from './core/store'
import { visit } from './core/visit'
import { quitOnSecondPress } from './shell/frame/backKey'
import { layouts, screens as shell } from './shell/screens'
import './shell/look.css'
import 'virtual:icons.css'

installRoutes(layouts, { ...shell }, () => import('./shell/NotBuiltYet.vue'))
followLifecycle()
void quitOnSecondPress()

if (store.theme_color) {
  void recordUsage()
  void getClientip()
  void getLibraryInfo(store.theme_color.library_num)
}

router.beforeEach(guard)
router.afterEach((_to, from) => {
  visit.$lastPath = from.path
})

createApp(App).use(pinia).use(router).mount('#app')
