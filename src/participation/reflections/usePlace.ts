import { ref, type Ref } from 'vue'
import { phone, PositionFailure } from '@/platform'
import { isAndroid } from '@/platform/kind'
import { $t } from '@/core/language/messages'
import { $alertError, $alertPermissionTip } from '@/core/phone/permissions'
import type { Lang } from '@/core/store/types'

/** Where the reader is, in words; asked for by a press only. */
export function usePlace(address: Ref<string>, lang: Lang) {
  const looking = ref(false)

  async function find() {
    if (looking.value) return
    const state = phone.permission('location')
    // Android asked when the application started; elsewhere the system asks now.
    if (isAndroid() ? state !== 'granted' : state === 'denied') return $alertPermissionTip(lang === 'mn' ? $t('m.positioning') : '定位')
    looking.value = true
    try {
      address.value = (await phone.place()).address
    } catch (failure) {
      $alertError(failure instanceof PositionFailure ? failure.code : 0)
    }
    looking.value = false
  }

  return { looking, find }
}
