import type { IncomingHttpHeaders } from 'node:http'
import type { World } from './world'

/** One request as an endpoint sees it: decrypted, with the common parameters among the others. */
export interface Call {
  params: Record<string, unknown>
  path: string
  method: string
  world: World
  headers: IncomingHttpHeaders
  /** Uploaded files by field name. */
  files: Record<string, { name: string; type: string; data: Buffer }>
}

/** A picture, sound, film or document, sent as it is. */
export class Media {
  /** `kept` is how many seconds a browser may keep it. */
  constructor(readonly type: string, readonly data: Uint8Array | string, readonly kept = 600) {}
}

/** Takes a call, returns the `data` of a success answer; throws `refuse(…)` for anything else. */
export type Endpoint = (call: Call) => unknown
export type Endpoints = Record<string, Endpoint>

export type Bilingual = { mn: string; zh: string }

export class Refusal extends Error {
  constructor(readonly code: number, readonly said: string | Bilingual, readonly data: unknown = null) {
    super(typeof said === 'string' ? said : said.zh)
  }
}

/** Code 300 is a message for the reader, 400 a refusal that the screen handles. */
export const refuse = (said: string | Bilingual, code = 300, data: unknown = null) => new Refusal(code, said, data)

/** A success of its own code, such as 201. */
export class Accepted {
  constructor(readonly data: unknown, readonly code = 201, readonly message: string | Bilingual = '') {}
}

export const text = (value: unknown): string => (value === null || value === undefined ? '' : String(value))
export const number = (value: unknown): number => Number(value) || 0
export const list = (value: unknown): unknown[] => (Array.isArray(value) ? value : value === undefined || value === null || value === '' ? [] : [value])

/** A page of the rows: page 0 counts as page 1, and at least ten rows come where no size is sent. */
export function paged<Row>(rows: readonly Row[], params: Call['params']) {
  const page = Math.max(1, number(params.page))
  const size = number(params.per_page) || 10
  const last = Math.max(1, Math.ceil(rows.length / size))
  return { current_page: page, last_page: last, total: rows.length, per_page: size, data: rows.slice((page - 1) * size, page * size) }
}
