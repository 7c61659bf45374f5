import { computed, readonly, ref, watch } from 'vue'
import { appStatus, memberId } from '@/core/clients'
import { useScreen } from '@/core/navigation/screen'
import { refreshMember } from '@/core/reader/session'
import { store } from '@/core/store'
import type { MemberRecord } from '@/core/store/types'

/** The reader, as the device remembers them at once and as the back-end knows them a moment later, on every visit. */
export function useMember() {
  const { shown } = useScreen()
  const released = ref(appStatus() === '2')
  /** The last question brought no answer. */
  const unanswered = ref(false)

  async function enter() {
    released.value = appStatus() === '2'
    unanswered.value = Boolean(memberId()) && !await refreshMember()
  }
  watch(shown, (isShown) => void (isShown && enter()))

  const member = computed<MemberRecord>(() => store.userInfos ?? {})
  const name = computed(() => member.value.nickname || member.value.username || member.value.card || '')

  return { member, name, released: readonly(released), unanswered: readonly(unanswered) }
}
