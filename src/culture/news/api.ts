import { $httpsencrypt, type Params } from '@/core/clients'
import type { Id, Texts } from '@/core/store/types'

export interface News {
  news_id: Id
  titlelang?: Texts
  /** Who published it. */
  fabu_unitlang?: Texts
  fabu_time?: string | null
  img?: string
  /** 1 is read here, 2 is a page outside. */
  is_link?: Id
  herf?: string
}

export interface NewsRecord extends News {
  /** Markup in both languages, enciphered. */
  contentlang?: string
}

export const askNews = (condition: Params) => $httpsencrypt.post<News[]>('api/web/v3/news/list', condition)
export const askNewsRecord = (news_id: unknown, priceclass_id: unknown) => $httpsencrypt.post<NewsRecord | null>('api/web/v3/news/find', { news_id, priceclass_id })

export const dateOf = ({ fabu_time }: News) => fabu_time?.slice(0, 10)
