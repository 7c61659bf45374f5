import { $http, $httpsencrypt, memberId, type Params } from '@/core/clients'
import type { Text } from '@/core/language/texts'
import type { Id, Lang, Texts } from '@/core/store/types'

export interface CompetitionMatch {
  match_id: Id
  titlelang?: Texts
  /** Encrypted addresses. */
  imglang?: Texts
}

export const askMatches = () => $httpsencrypt.post<CompetitionMatch[] | null>('api/web/v3/match/webindex', {})

/** What there is to read of a competition: markup in both languages, enciphered. */
export type MatchPage = 'contentlang' | 'rulelang' | 'rewardlang' | 'resultlang'

export const askMatch = (match_id: unknown) => $httpsencrypt.post<Partial<Record<MatchPage, Text>> | null>('api/web/v3/match/webinfo', { match_id })

export interface CompetitionClass {
  comclass_id: Id
  titlelang?: Texts
  /** Encrypted addresses; the second is that of the chosen class. */
  imglang?: Texts
  imglangxz?: Texts
}

export const askClasses = (match_id: unknown, language: Lang) => $httpsencrypt.post<CompetitionClass[] | null>('api/web/v3/comclass/webindex', { match_id, language })

export interface CompositionCounts {
  look?: Id
  likes?: Id
  comment?: Id
}

/** An entry of a competition. */
export interface Composition extends CompositionCounts {
  compos_id: Id
  titlelang?: Texts
}

export const askCompositions = (condition: Params) => $httpsencrypt.post<Composition[]>('api/web/v3/compos/weblist', condition)

export interface CompositionRecord extends Omit<Composition, 'compos_id'> {
  /** Markup. */
  contentlang?: Text
  created_at?: string
  /** 0: not liked by this member. */
  iszan?: Id
}

export const askComposition = (compos_id: unknown) => $httpsencrypt.post<CompositionRecord | null>('api/web/v3/compos/webinfo', { compos_id, member_id: memberId() })

/** 1 likes, 2 takes it back. */
export const like = (compos_id: Id, type: 1 | 2) => $http.post('api/web/v1/zanlook/zan', { compos_id, member_id: memberId(), type })

export interface EntryComment {
  /** Who wrote it. */
  memerinfo?: { wx_img?: string, nickname?: string, username?: string } | null
  created_at?: string
  contentlang?: Text
}

export const askComments = (compos_id: unknown) => $http.get<EntryComment[] | null>('api/web/v1/comment/indexweb', { params: { compos_id } })

export const sendComment = (compos_id: unknown, words: string, lang: Lang) =>
  $http.post('api/web/v1/comment/create', { compos_id, member_id: memberId(), content: JSON.stringify({ mn: '', zh: '', en: '', [lang]: words }) }, { press: true })

export interface Judge {
  author_id: Id
  name_lang?: Texts
  /** Markup. */
  content_lang?: Text
  /** `imgm` is the encrypted address and goes first. */
  imgm?: string
  img?: string
}

export const askJudges = (condition: Params) => $httpsencrypt.post<Judge[]>('api/web/v3/author/newslist', condition)
