import { onBeforeUnmount, readonly, ref } from 'vue'
import { succeeded, type ClientReply } from '@/core/clients'
import { say } from '@/core/feedback'
import type { Bilingual } from '@/core/store/types'
import type { Uploads } from './useUploads'

interface Form {
  /** What the reader has to fill in first. */
  missing: () => Bilingual | false
  uploads?: Uploads[]
  /** Tells by itself what goes wrong. */
  request: () => Promise<ClientReply>
  sent: () => unknown
}

/**
 * Sends a form once, however often it is pressed, and after the files that are still on their way. What was written
 * stays until the back-end has it.
 */
export function useSending({ missing, uploads = [], request, sent }: Form) {
  const busy = ref(false)
  let left = false
  onBeforeUnmount(() => (left = true))

  async function deliver() {
    const settled = await Promise.all(uploads.map(({ settle }) => settle()))
    return settled.every(Boolean) && !left && succeeded(await request())
  }

  async function send() {
    if (busy.value) return
    const lack = missing()
    if (lack) return say(lack, 2000)
    busy.value = true
    const done = await deliver()
    // Once it is there, the screen goes: until then it can't be sent again.
    if (!done) busy.value = false
    else if (!left) sent()
  }

  return { busy: readonly(busy), send }
}
