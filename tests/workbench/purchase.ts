import { createApp } from 'vue'
import App from '@/App.vue'
import { installRoutes, router } from '@/core/router'
import { pinia } from '@/core/store'
import { layouts } from '@/shell/screens'
import '@/shell/look.css'

// The frames of the application around screens that do nothing but sell.
const seller = () => import('./Seller.vue')
installRoutes(layouts, { '/BookInfo': seller, '/zhBookInfo': seller, '/PictureBooksDetails': seller }, () => import('@/shell/NotBuiltYet.vue'))
createApp(App).use(pinia).use(router).mount('#app')
