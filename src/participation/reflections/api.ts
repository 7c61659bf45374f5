import { $http } from '@/core/clients'
import type { Id, Texts } from '@/core/store/types'

export interface NewReflection {
  library_id: Id | null
  /** The book it is about; empty in an activity without books. */
  book_id: Id
  /** Empty when it is about the book alone. */
  activity_id: Id
  content: string
  /** Where it was written, in words. */
  address: string
  imgs: Id[]
  video: Id
}

export const addReflection = (reflection: NewReflection) => $http.post('api/web/v1/afterread/add', { ...reflection, type: '1' }, { press: true })

export interface Child {
  member_id: Id
  name?: string
  gradeslang?: Texts
  class?: Id
}

/** The children of a parent who may take part in an activity. */
export const askChildren = (activity_id: Id) => $http.get<Child[] | null>('api/web/v1/readactivity/parentchildlist', { params: { activity_id } })
