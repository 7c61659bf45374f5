import { $http, type ClientReply, type Params } from '@/core/clients'
import type { Id, Texts } from '@/core/store/types'

export interface HistoryEvent {
  history_id: Id
  titlelang?: Texts
  addresslang?: Texts
  /** Markup. */
  contentlang?: Texts
  time?: string
  img?: string
}

export interface Character {
  character_id: Id
  titlelang?: Texts
  contentlang?: Texts
  /** The year of birth. */
  time?: string
  img?: string
}

/** A slogan or a golden sentence: a picture, the latter with one for each language and a date. */
export interface Poster {
  propaganda_id?: Id
  jinju_id?: Id
  img?: string | Texts
  time?: string
}

export const askEvents = (condition: Params) => $http.get<HistoryEvent[]>('api/web/v1/history/index', { params: condition })
export const askCharacters = (condition: Params) => $http.get<Character[]>('api/web/v1/character/index', { params: condition })

export type PosterKind = 'slogan' | 'sentence'

const paths: Record<PosterKind, string> = { slogan: 'api/web/v1/propaganda/index', sentence: 'api/web/v1/jinju/index' }
export const askPosters = (kind: PosterKind, condition: Params): Promise<ClientReply<Poster[]>> => $http.get<Poster[]>(paths[kind], { params: condition })
