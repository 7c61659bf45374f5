import { $http, type Params } from '@/core/clients'
import type { Id, Texts } from '@/core/store/types'

export interface Keyword {
  keywords_id: Id
  titlelang?: Texts
}

/** A passage in which a keyword stands, and the work that it belongs to. */
export interface Related {
  /** 1 book, 2 question, 3 song, 4 drug */
  from: Id
  table_keyid: Id
  primary_table_keyid?: Id | null
  info?: { contentlang?: Texts, titlelang?: Texts } | null
  primary_info?: { titlelang?: Texts } | null
}

export const askKeywords = (condition: Params) => $http.get<Keyword[]>('api/web/v1/knowledgedatarelation/indexweb', { params: condition })
export const askRelated = (condition: Params) => $http.get<Related[]>('api/web/v1/knowledgedatarelation/listweb', { params: condition })
