import { createApp } from 'vue'
import App from '@/App.vue'
import { installRoutes, router } from '@/core/navigation/router'
import { pinia } from '@/core/store'
import { layouts, screens } from '@/shell/screens'
import '@/shell/look.css'
import 'virtual:icons.css'

// The frames of the application around screens that do nothing but sound or sell.
const listening = () => import('./Listening.vue')
const listenBook = () => import('./ListenBook.vue')
const seller = () => import('./Seller.vue')
installRoutes(layouts, {
  '/lang': screens['/lang'],
  '/BSound': listening, '/BSound_zh': listening, '/radistationZh': listening,
  '/AudioReadDetails': listenBook, '/AudioReadDetailsZh': listenBook,
  '/BookInfo': seller, '/zhBookInfo': seller, '/PictureBooksDetails': seller,
}, { render: () => null })
createApp(App).use(pinia).use(router).mount('#app')
