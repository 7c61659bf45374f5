import type { Bilingual } from '../store/types'

/** What every answer of the main back-end looks like. */
export interface ServerEnvelope {
  code: number
  message: string | Bilingual
  data: unknown
}

/** A page object without its rows. */
export interface PageInfo {
  current_page: number
  last_page: number
  total?: number
  per_page?: number
}

export interface Success<T> {
  code: 200 | 201
  message: string | Bilingual
  data: T
  pages: PageInfo | null
  /** GET answers of the plain client carry code and message here as well. */
  info?: { code: number, message: string | Bilingual }
}

/** 300: the reader has been told. 400: the screen decides what to do. */
export interface Refusal {
  code: 300 | 400
  message: string | Bilingual
  data: unknown
}

/** No usable answer: no network, a broken one, an unknown code. The reader has been told. */
export interface Failure {
  data: { code: 500, message: string }
}

export type ClientReply<T = unknown> = Success<T> | Refusal | Failure

export const failure: Failure = { data: { code: 500, message: '没有网络' } }

export const success = <T>(data: T): Success<T> => ({ code: 200, message: '', data, pages: null })

/** The one test that tells success from everything else. */
export const succeeded = <T>(reply: ClientReply<T>): reply is Success<T> =>
  'code' in reply && (reply.code === 200 || reply.code === 201)

/** Whether asking again may help. */
export const failed = (reply: ClientReply): reply is Failure => !('code' in reply)

/** Why the back-end refused; nothing where it gave no reason. */
export const reasonOf = (reply: ClientReply) => (succeeded(reply) || failed(reply) ? '' : reply.message)

export const textOf = (message: string | Bilingual | undefined, lang: 'mn' | 'zh'): string =>
  (typeof message === 'object' ? message?.[lang] : message) ?? ''
