import { $http, type Params } from '@/core/clients'
import type { Id } from '@/core/store/types'

/** What a reader wrote of a book, alone or in an activity. */
export interface Review {
  after_read_id: Id
  usrinfo?: { member_id: Id, wx_img?: string, nickname?: string, tel?: string }
  created_at?: string
  content?: string
  imgs?: { url: string }[]
  video?: string
  /** What the film shows before it plays. */
  poster?: string
  address?: string
  activity_id?: Id
  zan_count?: Id
  /** 2: liked by who asks. */
  iszan?: Id
}

export const askReviews = (condition: Params) => $http.get<Review[]>('api/web/v1/afterread/index', { params: { type: 1, per_page: 10, ...condition } })
