import { createApp } from 'vue'
import SheetViewer from './SheetViewer.vue'
import '@/shell/look.css'
import 'virtual:icons.css'

const file = new URLSearchParams(location.search).get('file') ?? ''
// A long press is for reading, not for the browser's menu.
document.addEventListener('contextmenu', (event) => event.preventDefault())
createApp(SheetViewer, { file, lang: localStorage.getItem('lang') === 'mn' ? 'mn' : 'zh' }).mount('#app')
