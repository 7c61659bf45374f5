import { shallowRef, watch } from 'vue'
import { succeeded, type ClientReply } from '@/core/clients'
import { useScreen } from '@/core/navigation/screen'
import { store } from '@/core/store'
import { writeJson } from '@/core/store/storage'
import type { QuizActivity } from '@/core/store/types'
import { askQuiz } from './api'

/** Asks for a quiz anew; the screens behind it find it without asking. */
export async function loadQuiz(activity_id: unknown): Promise<ClientReply<QuizActivity | null>> {
  const reply = await askQuiz(activity_id)
  if (!succeeded(reply)) return reply
  const quiz = reply.data?.[0] ?? null
  if (quiz) {
    store.ExInfor = quiz
    writeJson('ExInfor', quiz, sessionStorage)
  }
  return { ...reply, data: quiz }
}

/** The quiz of this number: as its entry left it, also before a reload, else from the back-end. Null when there is none, undefined when that fails. */
export async function findQuiz(activity_id: unknown): Promise<QuizActivity | null | undefined> {
  const known = store.ExInfor
  if (known && String(known.activity_id) === String(activity_id)) return known
  const reply = await loadQuiz(activity_id)
  return succeeded(reply) ? reply.data : undefined
}

/** The quiz that the screen's address names. */
export function useQuiz() {
  const { query } = useScreen()
  const quiz = shallowRef<QuizActivity | null>(null)
  watch(() => query.value.activity_id, async (id) => {
    const found = await findQuiz(id)
    if (id === query.value.activity_id) quiz.value = found ?? null
  }, { immediate: true })
  return { query, quiz }
}
