import { ref, watch } from 'vue'
import { readable } from '@/core/clients/codec'
import { defaultCover, getNewImg } from '@/core/library/images'

/** The address of a picture, plain or encrypted. One that no longer loads is renewed once; then there is none. */
export function usePicture(img: () => string | null | undefined) {
  const src = ref('')
  let renewed = false
  watch(() => readable(img()), (address) => {
    src.value = address
    renewed = false
  }, { immediate: true })

  async function renew() {
    const failed = src.value
    src.value = ''
    if (renewed) return
    renewed = true
    const asked = img()
    const fresh = await getNewImg(failed)
    if (fresh !== defaultCover && asked === img()) src.value = fresh
  }

  return { src, renew }
}
