import { $httpsencrypt, type Params } from '@/core/clients'
import type { Id, Texts } from '@/core/store/types'

/** Markup. */
export interface QuestionRow {
  stem_id: Id
  titlelang?: Texts
}

export interface Question {
  titlelang?: Texts
  /** The answer in both languages, enciphered. */
  checkedtitlelang?: string | null
  /** Where it comes from. */
  fromnamelang?: Texts
}

export interface QuestionClass {
  classify_id: Id
  titlelang?: Texts
  child?: QuestionClass[] | null
}

export const askQuestions = (condition: Params) => $httpsencrypt.post<QuestionRow[]>('api/web/v3/stem/liststem', condition)
export const askQuestion = (stem_id: unknown) => $httpsencrypt.post<Question | null>('api/web/v3/stem/findstem', { stem_id })

/** The classes below one; null for the topmost. */
export const askQuestionClasses = (pid: unknown) => $httpsencrypt.post<QuestionClass[] | null>('api/web/v3/stemclassify/index', { pid: pid || null })
