import { reactive, readonly } from 'vue'
import { phone, type CodeFormat, type RunningScan } from '@/platform'
import { $t } from '@/core/language/messages'
import { mayUse } from '@/core/phone/permissions'
import { store } from '@/core/store'

export const bookCodes: CodeFormat[] = ['EAN-13', 'EAN-8', 'Code 128']
/** Share links travel as QR codes. */
export const homeCodes: CodeFormat[] = [...bookCodes, 'QR']

interface Scan {
  formats: CodeFormat[]
  found: (text: string) => void
}

/** One camera, one scanner: whoever opens it, `ScannerView` shows it. */
const state = reactive({ torch: false })
let asked: Scan | null = null
let running: RunningScan | null = null

const mayUseCamera = () => mayUse(store.lang === 'mn' ? $t('m.camera') : '相机', {
  counter: 'firstCamera',
  permission: 'camera',
  explanation: store.lang === 'mn' ? $t('m.permission_des_camera') : '权限使用说明：相机权限用于扫一扫进行快速检索书籍',
})

function close() {
  running?.close()
  running = null
  asked = null
  state.torch = false
  store.isclick = false
}

async function open(scan: Scan) {
  if (store.isclick || !await mayUseCamera() || store.isclick) return
  asked = scan
  store.isclick = true
}

/** The view has room for the camera. */
async function start(host: HTMLElement) {
  const own = asked
  if (!own) return close()
  const scan = await phone.scan(host, own.formats, (text) => {
    close()
    own.found(text)
  })
  // Closed while the camera woke up.
  if (own === asked) running = scan
  else scan.close()
}

function toggleTorch() {
  if (!running) return
  state.torch = !state.torch
  running.torch(state.torch)
}

export const useScanner = () => ({ state: readonly(state), open, close, start, toggleTorch })
