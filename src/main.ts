import { createApp } from 'vue'
import App from './App.vue'
import { offerBookSearch } from './books'
import { screens as books } from './books/screens'
import { loadCarrier } from './core/clients/send'
import { tellCuts } from './core/feedback/cut'
import { followHistory } from './core/navigation/history'
import { followLifecycle } from './core/entrance/lifecycle'
import { helpWebkit } from './core/language/webkit'
import { loadMapService } from './core/library/mapService'
import { followPlace } from './core/library/menu'
import { getLibraryInfo } from './core/library/profile'
import { getClientip } from './core/phone/device'
import { guard } from './core/entrance/guard'
import { followLinks } from './core/entrance/outside'
import { recordUsage } from './core/reader/records'
import { followSignOuts } from './core/reader/session'
import { beginWithScreen, firstScreen } from './core/navigation/firstScreen'
import { followLayers } from './core/navigation/layers'
import { completeRoutes, installRoutes, router } from './core/navigation/router'
import { guardDoubleTaps } from './core/navigation/taps'
import { pinia, store } from './core/store'
import { quitOnSecondPress } from './shell/frame/backKey'
import { followMouse } from './shell/frame/mouse'
import { screens as culture } from './culture/screens'
import { screens as participation } from './participation/screens'
import { offerBookPanels } from './media'
import { screens as media } from './media/screens'
import { screens as medicine } from './medicine/screens'
import { screens as member } from './member/screens'
import { screens as periodicals } from './periodicals/screens'
import { untilHere } from './shell/part'
import { layouts, screens as shell } from './shell/screens'
import { offerOrderSheet } from './shop'
import { screens as shop } from './shop/screens'
import './shell/look.css'
import 'virtual:icons.css'

installRoutes(layouts, { ...shell, ...member, ...books, ...media, ...periodicals, ...shop, ...culture, ...medicine, ...participation })
helpWebkit()
beginWithScreen(loadCarrier)
void firstScreen().then(completeRoutes)
void firstScreen().then(loadMapService)
if (store.openPayments.length) void firstScreen().then(() => untilHere(() => import('./shell/purchase/openPayments'))).then(({ followAll }) => followAll())
followLifecycle()
followSignOuts()
followLinks()
followPlace()
followMouse()
tellCuts()
guardDoubleTaps()
void quitOnSecondPress()

if (store.theme_color) {
  void recordUsage()
  void getClientip()
  void getLibraryInfo(store.theme_color.library_num)
}

followLayers()
router.beforeEach(guard)
followHistory()
offerBookSearch()
offerBookPanels()
offerOrderSheet()

createApp(App).use(pinia).use(router).mount('#app')
