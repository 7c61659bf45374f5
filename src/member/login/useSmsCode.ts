import { onScopeDispose, ref } from 'vue'
import { failed, reasonOf, succeeded, textOf } from '@/core/clients'
import { $toast, deviceLang } from '@/core/feedback'
import { askCode } from '../api'

/** Eleven digits. */
export const isPhoneNumber = (tel: string) => /^\d{11}$/.test(tel)

const pause = 59

/** The code by SMS: asked for once, then only after a pause. What was sent is never kept here, only to whom. */
export function useSmsCode() {
  /** Seconds until the next code may be asked for; 0 when it may. */
  const left = ref(0)
  /** The number that the last code went to, or may have gone to: an answer can be lost. */
  const tels = ref('')
  let timer = 0

  function stop() {
    window.clearInterval(timer)
    left.value = 0
  }

  /** Begins the pause, or begins it anew. */
  function wait() {
    stop()
    left.value = pause
    // By the clock: a phone that slept meanwhile has waited as well.
    const end = Date.now() + pause * 1000
    timer = window.setInterval(() => {
      left.value = Math.max(0, Math.round((end - Date.now()) / 1000))
      if (!left.value) stop()
    }, 1000)
  }

  async function request(tel: string) {
    if (left.value) return
    wait()
    const reply = await askCode(tel)
    if (succeeded(reply) || failed(reply)) tels.value = tel
    else if (!textOf(reasonOf(reply), deviceLang())) $toast('发送验证码太频繁，请1小时后再试！', 1000, 'zh')
  }

  function reset() {
    stop()
    tels.value = ''
  }
  onScopeDispose(stop)

  return { left, tels, request, wait, reset }
}
