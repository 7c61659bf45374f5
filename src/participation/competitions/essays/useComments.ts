import { ref, shallowRef, watch } from 'vue'
import { succeeded } from '@/core/clients'
import type { Id, Lang } from '@/core/store/types'
import { askComments, sendComment, type EntryComment } from './api'

/** What readers say of an entry. */
export function useComments(id: () => Id | undefined, lang: Lang) {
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

  /** False when the back-end didn't take it. */
  async function write(words: string): Promise<boolean> {
    const reply = await sendComment(id(), words, lang)
    if (succeeded(reply)) void load()
    return succeeded(reply)
  }

  return { comments, isLost, load, write }
}
