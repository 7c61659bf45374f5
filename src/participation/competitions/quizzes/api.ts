import { $http, memberId, type ClientReply } from '@/core/clients'
import { boundLibrary } from '@/core/store'
import type { Id, QuizActivity, Texts } from '@/core/store/types'

export const askQuiz = (activity_id: unknown) =>
  $http.get<QuizActivity[] | null>('api/web/v1/activity/list', { params: { library_id: boundLibrary(), type: 'public', activity_id } })

export interface QuizOption {
  options_id: Id
  stem_id: Id
  type: Id
  /** Its letter; markup, like the texts. */
  alis?: string
  titlelang?: Texts
}

export interface QuizQuestion {
  stem_id: Id
  titlelang?: Texts
  stemoptions?: QuizOption[]
}

/** The next question as the back-end counts, or how long the member took for all of them. */
export interface NextQuestion {
  ycount?: Id
  count?: Id
  /** Comes back with the answer. */
  ycountnow?: Id
  time?: Id
  data: { data: QuizQuestion[] } | QuizQuestion[]
}

/** The back-end moves on with each question that it hands out: it is asked for once. */
export const askQuestion = (activity_id: unknown) => $http.get<NextQuestion | null>('api/web/v1/stem/list', {
  params: { member_id: memberId(), per_page: 1, page: 1, library_id: boundLibrary(), activity_id },
})

export interface QuizAnswer {
  activity_id: unknown
  data: Pick<QuizOption, 'stem_id' | 'options_id' | 'type'>[]
  start_time: string
  end_time: string
  ycountnow: Id
}

/** After the last answer: what the member has won, with code 200, else what there is to say. */
export interface QuizEnd {
  counttime?: Id
  code?: number
  mark?: Texts
  /** A picture of a code. */
  img?: string
  /** A code to type. */
  yhcode?: string
  msg?: Texts
}

/** Without anything in it, the quiz goes on. */
export const sendAnswer = (answer: QuizAnswer): Promise<ClientReply<QuizEnd | unknown[] | null>> =>
  $http.post('api/web/v1/stem/optionsadd', { member_id: memberId(), library_id: boundLibrary(), ...answer }, { press: true })

export interface AnsweredQuestion extends QuizQuestion {
  /** The option that the member chose. */
  checked?: Id
}

export interface AnswersOfDay {
  correct?: Id
  mistake?: Id
  data?: AnsweredQuestion[]
}

export const askAnswers = (activity_id: unknown, addtime: string) =>
  $http.get<AnswersOfDay | null>('api/web/v1/stem/optionslist', { params: { member_id: memberId(), addtime, activity_id } })

export interface RankingRow {
  tel?: string
  correct?: Id
  time?: Id
}

export const askRanking = (activity_id: unknown) =>
  $http.get<RankingRow[] | null>('api/web/v1/stem/leaderboard', { params: { library_id: boundLibrary(), activity_id } })
