import { onScopeDispose, ref, watch } from 'vue'
import { readable } from '@/core/clients/codec'
import { renewed } from '@/core/library/images'
import { router } from '@/core/navigation/router'

/**
 * The address of a picture, plain or encrypted. One that no longer loads is renewed once. Where that doesn't help it is
 * tried again when the reader has gone on to another screen, unless the back-end says that there is none.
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
    const again = isRenewed
    src.value = ''
    isRenewed = true
    const asked = img()
    const place = router.currentRoute.value
    const fresh = again ? null : await renewed(lost)
    if (asked !== img()) return
    if (fresh !== null) src.value = fresh
    else if (place !== router.currentRoute.value) begin()
    else stopWaiting = watch(router.currentRoute, () => begin(), { once: true })
  }

  return { src, renew }
}
