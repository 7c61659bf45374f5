import { cbc, ecb } from '@noble/ciphers/aes.js'
import { useEventListener } from '@vueuse/core'
import axios from 'axios'
import { createPinia } from 'pinia'
import { stringify } from 'qs'
import { createApp } from 'vue'
import { createRouter, createWebHashHistory, RouterView } from 'vue-router'

/** The least that an application of these libraries can be: they load, and a few words show. */
const routes = [
  { path: '/', component: () => import('./FirstStart.vue') },
  { path: '/home', component: () => import('./Home.vue') },
  { path: '/pdf', component: () => import('./Pdf.vue') },
]

// Loaded by the application before anything shows; named here, so that the build keeps them.
Object.assign(window, { libraries: [axios, cbc, ecb, stringify, useEventListener] })

createApp(RouterView).use(createPinia()).use(createRouter({ history: createWebHashHistory(), routes })).mount('#app')
