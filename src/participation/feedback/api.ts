import { $httpsencrypt, memberId, type Params } from '@/core/clients'
import type { Id } from '@/core/store/types'

export interface NewFeedback {
  content: string
  /** A number to call back, if the reader likes. */
  tel: string
  imgs: Id[]
  /** What it is about: 1 the book `other_id`; 0 nothing in particular. */
  other_type?: Id
  other_id?: Id
}

export const addFeedback = (feedback: NewFeedback) => $httpsencrypt.post('api/base/v3/opinionboxweb/add', { ...feedback }, { press: true })

export interface Feedback {
  content?: string
  /** Encrypted addresses. */
  imgs?: string[]
  created_at?: string
}

export const askFeedback = (condition: Params) => $httpsencrypt.post<Feedback[]>('api/base/v3/opinionboxweb/list', { ...condition, member_id: memberId() })
