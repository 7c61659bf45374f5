import { failed, memberId, succeeded } from '@/core/clients'
import type { Text } from '@/core/language/texts'
import { readJson, writeJson } from '@/core/store/storage'
import { additions } from '@/shell/upload/additions'
import { sendAnswer, type QuizAnswer, type QuizEnd } from './api'

/** How a quiz ended for this member. */
export interface Ending {
  /** Null when the quiz itself is over. */
  seconds: number | null
  award?: Text
  /** A code to scan, or one to type. */
  picture?: string
  code?: string
}

const endedWith = ({ counttime, code, mark, msg, img, yhcode }: QuizEnd): Ending => {
  const seconds = Number(counttime) || 0
  return code === 200 ? { seconds, award: mark, picture: img, code: yhcode } : { seconds, award: msg }
}

const allWon = () => readJson<Record<string, Ending>>('quizzesWon') ?? {}

/** What the member has won in a quiz: the back-end tells it once, and this phone until they sign out. */
export const wonIn = (activity_id: unknown): Ending | undefined => allWon()[String(activity_id)]

/** Sends an answer. What it wins is kept, whoever still waits for it; `ending` is null while the quiz goes on. */
export async function giveAnswer(answer: QuizAnswer) {
  const member = memberId()
  const reply = await sendAnswer(answer)
  const end = succeeded(reply) && reply.data && !Array.isArray(reply.data) && Object.keys(reply.data).length ? reply.data : null
  const ending = end && endedWith(end)
  if ((ending?.picture || ending?.code) && memberId() === member) writeJson('quizzesWon', { ...allWon(), [String(answer.activity_id)]: ending })
  return { reply, ending }
}

export type Given = ReturnType<typeof giveAnswer>

const online = () => new Promise((resolve) => window.addEventListener('online', resolve, { once: true }))

/** An answer whose screen has gone goes out by itself, as soon as there is a network. */
export async function leaveAnswer(answer: QuizAnswer, given: Given = giveAnswer(answer)) {
  const member = memberId()
  while (failed((await given).reply)) {
    await online()
    if (memberId() !== member) return
    given = giveAnswer(answer)
  }
  additions.value += 1
}
