import { createApp } from 'vue'
import { router } from '@/core/navigation/router'
import { pinia } from '@/core/store'
import '@/shell/look.css'
import 'virtual:icons.css'
import Workbench from './Workbench.vue'

const screens = {
  '/': () => import('./Widgets.vue'),
  '/books': () => import('./Books.vue'),
  '/bare': () => import('./BareBooks.vue'),
  '/therapy': () => import('./Therapy.vue'),
  '/book': () => import('./Book.vue'),
}
Object.entries(screens).forEach(([path, component]) => router.addRoute({ path, component }))

createApp(Workbench).use(pinia).use(router).mount('#app')
