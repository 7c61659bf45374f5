import { useTimestamp } from '@vueuse/core'
import { computed, onBeforeUnmount, ref, shallowRef, watch } from 'vue'
import { failed, succeeded, type ClientReply } from '@/core/clients'
import { say, showToastMask } from '@/core/feedback'
import { $t } from '@/core/language/messages'
import { $getNowTime } from '@/core/language/text'
import type { Text } from '@/core/language/texts'
import { useLeft } from '@/core/navigation/left'
import { currentQuery } from '@/core/navigation/router'
import type { QuizActivity } from '@/core/store/types'
import { askQuestion, sendAnswer, type NextQuestion, type QuizAnswer, type QuizEnd, type QuizOption, type QuizQuestion } from './api'
import { findQuiz } from './record'

/** How a quiz ended for this member. */
export interface Ending {
  /** Null when the quiz itself is over. */
  seconds: number | null
  award?: Text
  /** A code to scan, or one to type. */
  picture?: string
  code?: string
}

interface Asked extends QuizQuestion {
  counts: Omit<NextQuestion, 'data'>
  since: number
}

const endedWith = ({ counttime, code, mark, msg, img, yhcode }: QuizEnd): Ending => {
  const seconds = Number(counttime) || 0
  return code === 200 ? { seconds, award: mark, picture: img, code: yhcode } : { seconds, award: msg }
}

const isClosed = (reply: ClientReply) => 'code' in reply && reply.code === 400

/**
 * One question after the other, each for so many seconds by the clock: a phone that sleeps gains none. The next one
 * is asked for when its answer has come or its time is up, never twice.
 */
export function useQuestions() {
  const { activity_id, AnswerTime } = currentQuery()
  const quiz = shallowRef<QuizActivity | null>()
  const question = shallowRef<Asked | null>(null)
  const chosen = ref<QuizOption | null>(null)
  /** What was answered in time: it can get lost on its way, and is sent again as it is. */
  const sent = shallowRef<QuizAnswer | null>(null)
  const busy = ref(false)
  /** The prize is told once: who comes back from the answers finds it again. */
  const ending = useLeft<Ending | null>('ending', null)

  /** The quiz says how long; its address may come from anyone. */
  const limit = computed(() => Math.max(0, Number(quiz.value ? quiz.value.time : AnswerTime)) || 0)
  const now = useTimestamp({ interval: 200 })
  /** Null without a question or a limit. */
  const secondsLeft = computed(() => {
    if (!question.value || limit.value <= 0) return null
    const passed = Math.max(0, now.value - question.value.since) / 1000
    return Math.max(0, Math.ceil(limit.value - passed))
  })

  let gone = false
  onBeforeUnmount(() => (gone = true))

  /** Covers the screen until the answer has come; null when nobody waits for it any more. */
  async function answerTo<T>(request: Promise<T>): Promise<T | null> {
    busy.value = true
    showToastMask(true)
    const reply = await request
    if (gone) return null
    busy.value = false
    showToastMask(false)
    return reply
  }

  function finish(how: Ending) {
    question.value = null
    ending.value = how
  }

  async function next() {
    question.value = chosen.value = sent.value = null
    const reply = await answerTo((async () => {
      const known = quiz.value ??= await findQuiz(activity_id)
      return known || (known === undefined && limit.value) ? askQuestion(activity_id) : null
    })())
    if (!reply) return
    if (isClosed(reply)) return finish({ seconds: null })
    if (!succeeded(reply) || !reply.data) return
    const { data, ...counts } = reply.data
    if (Array.isArray(data)) return finish({ seconds: Number(counts.time) || 0 })
    const [asked] = data.data
    if (asked) question.value = { ...asked, counts, since: Date.now() }
  }

  /** Null until an option is chosen. */
  function answerNow(): QuizAnswer | null {
    if (!question.value || !chosen.value) return null
    const { counts: { ycountnow = '' }, since } = question.value
    const { stem_id, options_id, type } = chosen.value
    return { activity_id, data: [{ stem_id, options_id, type }], start_time: $getNowTime(new Date(since)), end_time: $getNowTime(), ycountnow }
  }

  async function submit() {
    if (busy.value) return
    sent.value ??= answerNow()
    if (!sent.value) return say({ mn: $t('m.mustSelect'), zh: '请添加选项' }, 1000)
    const reply = await answerTo(sendAnswer(sent.value))
    if (!reply || failed(reply)) return
    if (isClosed(reply)) return finish({ seconds: null })
    if (!succeeded(reply)) {
      // Refused: another option may do.
      sent.value = null
      return
    }
    const { data } = reply
    if (data && !Array.isArray(data) && Object.keys(data).length) finish(endedWith(data))
    else await next()
  }

  watch(() => secondsLeft.value === 0 && !sent.value, (isUp) => isUp && void next())
  if (!ending.value) void next()
  else void findQuiz(activity_id).then((found) => (quiz.value = found))

  return { quiz, question, chosen, sent, busy, secondsLeft, ending, next, submit }
}
