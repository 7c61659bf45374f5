import { onScopeDispose, ref, watch } from 'vue'
import { readable } from '@/core/clients/codec'
import { renewed } from '@/core/library/images'
import { router } from '@/core/navigation/router'

/**
 * The address of a picture, plain or encrypted. One that no longer loads is renewed once; then there is none. Lost
 * with the network, it is tried again when the reader has gone on to another screen.
 */
export function usePicture(img: () => string | null | undefined) {
  const src = ref('')
  let isRenewed = false
  let stopWaiting = () => {}
  onScopeDispose(() => stopWaiting())

  function begin(address = readable(img())) {
    stopWaiting()
    src.value = address
    isRenewed = false
  }
  watch(() => readable(img()), (address) => begin(address), { immediate: true })

  async function renew() {
    const lost = src.value
    src.value = ''
    if (isRenewed) return
    isRenewed = true
    const asked = img()
    const place = router.currentRoute.value
    const fresh = await renewed(lost)
    if (asked !== img()) return
    if (fresh !== null) src.value = fresh
    else if (place !== router.currentRoute.value) begin()
    else stopWaiting = watch(router.currentRoute, () => begin(), { once: true })
  }

  return { src, renew }
}
