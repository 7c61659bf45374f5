import { useDocumentVisibility, useEventListener, useTimestamp } from '@vueuse/core'
import { computed, onBeforeUnmount, ref, shallowRef, watch } from 'vue'
import { failed, failure, succeeded, type ClientReply } from '@/core/clients'
import { covered, say } from '@/core/feedback'
import { $t } from '@/core/language/messages'
import { $getNowTime } from '@/core/language/text'
import { currentQuery } from '@/core/navigation/router'
import type { QuizActivity } from '@/core/store/types'
import { useAwaited } from '@/shell/widgets/useAwaited'
import { giveAnswer, leaveAnswer, wonIn, type Ending, type Given } from './answers'
import { askQuestion, type NextQuestion, type QuizAnswer, type QuizOption, type QuizQuestion } from './api'
import { findQuiz } from './record'

interface Asked extends QuizQuestion {
  counts: Omit<NextQuestion, 'data'>
  since: number
}

const isClosed = (reply: ClientReply) => 'code' in reply && reply.code === 400

/**
 * One question after the other, each for so many seconds by the clock: a phone that sleeps gains none. The next one
 * is asked for when its answer has come, or its time is up before the reader's eyes; never twice.
 */
export function useQuestions() {
  const { activity_id, AnswerTime } = currentQuery()
  const quiz = shallowRef<QuizActivity | null>()
  const question = shallowRef<Asked | null>(null)
  const { phase, reason, ask: want } = useAwaited<NextQuestion | null>()

  const chosen = ref<QuizOption | null>(null)
  /** What was answered in time: it can get lost on its way, and is sent again as it is. */
  const sent = shallowRef<QuizAnswer | null>(null)
  /** While nobody knows whether it has come. */
  let given: Given | undefined
  const ending = shallowRef<Ending | null>(wonIn(activity_id) ?? null)

  /** The quiz says how long; its address may come from anyone. */
  const limit = computed(() => Math.max(0, Number(quiz.value ? quiz.value.time : AnswerTime)) || 0)
  const now = useTimestamp({ interval: 200 })
  /** Null without a question or a limit. */
  const secondsLeft = computed(() => {
    if (!question.value || limit.value <= 0) return null
    const passed = Math.max(0, now.value - question.value.since) / 1000
    return Math.max(0, Math.ceil(limit.value - passed))
  })

  /** What was won stands there again for whoever comes back. */
  function finish(how: Ending) {
    question.value = sent.value = null
    ending.value = { ...how, ...wonIn(activity_id), seconds: how.seconds }
  }

  async function ask() {
    const known = quiz.value ??= await findQuiz(activity_id)
    return known || (known === undefined && limit.value) ? askQuestion(activity_id) : failure
  }
  /** On its way: it is waited for, however often it is pressed for. */
  let coming: ReturnType<typeof ask> | undefined

  function next() {
    question.value = chosen.value = sent.value = null
    return want(() => (coming ??= ask().finally(() => (coming = undefined))), ({ data: found }) => {
      // What brings neither a question nor the end can be asked for again.
      phase.value = 'offline'
      if (!found) return
      const { data, ...counts } = found
      if (Array.isArray(data)) return finish({ seconds: Number(counts.time) || 0 })
      const [asked] = data.data
      if (!asked) return
      ending.value = null
      question.value = { ...asked, counts, since: Date.now() }
    }, (reply) => isClosed(reply) && finish({ seconds: null }))
  }

  /** Null until an option is chosen. */
  function answerNow(): QuizAnswer | null {
    if (!question.value || !chosen.value) return null
    const { counts: { ycountnow = '' }, since } = question.value
    const { stem_id, options_id, type } = chosen.value
    return { activity_id, data: [{ stem_id, options_id, type }], start_time: $getNowTime(new Date(since)), end_time: $getNowTime(), ycountnow }
  }

  async function submit() {
    const answer = sent.value ??= answerNow()
    if (!answer) return say({ mn: $t('m.mustSelect'), zh: '请添加选项' }, 1000)
    const [{ reply, ending: how }, here] = await covered(() => (given ??= giveAnswer(answer).finally(() => (given = undefined))))
    if (!here || failed(reply)) return
    if (isClosed(reply)) return finish({ seconds: null })
    // Refused: another option may do.
    if (!succeeded(reply)) sent.value = null
    else if (how) finish(how)
    else await next()
  }

  useEventListener('online', () => sent.value && void submit())
  onBeforeUnmount(() => sent.value && void leaveAnswer(sent.value, given))

  const visibility = useDocumentVisibility()
  watch(() => secondsLeft.value === 0 && !sent.value && visibility.value === 'visible', (isUp) => isUp && void next())
  void next()

  return { quiz, question, phase, reason, chosen, sent, secondsLeft, ending, next, submit }
}
