import { ref, shallowRef, watch } from 'vue'
import { succeeded } from '@/core/clients'
import type { Id } from '@/core/store/types'
import { additions } from '@/shell/upload/additions'
import { askComments, type EntryComment } from './api'

/** What readers say of an entry. */
export function useComments(id: () => Id | undefined) {
  /** Null until they have come. */
  const comments = shallowRef<EntryComment[] | null>(null)
  const isLost = ref(false)

  async function load() {
    const asked = id()
    isLost.value = false
    if (asked === undefined) return
    const reply = await askComments(asked)
    if (asked !== id()) return
    if (succeeded(reply)) comments.value = reply.data ?? []
    else isLost.value = !comments.value
  }
  watch(id, () => {
    comments.value = null
    void load()
  }, { immediate: true })
  watch(additions, load)

  return { comments, isLost, load }
}
