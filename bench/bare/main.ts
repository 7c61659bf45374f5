import { cbc, ecb } from '@noble/ciphers/aes.js'
import { useEventListener } from '@vueuse/core'
import axios from 'axios'
import { createPinia } from 'pinia'
import { Loading, Popup, showToast, Swipe } from 'vant'
import { createApp } from 'vue'
import { createRouter, createWebHashHistory, RouterView } from 'vue-router'
import Finished from './Finished'

/** The least that an application of these libraries can be: they load, and finished markup shows. */
const routes = [
  { path: '/', component: Finished },
  { path: '/pdf', component: () => import('./Pdf.vue') },
]

// What the application is made of; named here, so that the build keeps it.
Object.assign(window, { libraries: [axios, cbc, ecb, useEventListener, Loading, Popup, showToast, Swipe] })

createApp(RouterView).use(createPinia()).use(createRouter({ history: createWebHashHistory(), routes })).mount('#app')
