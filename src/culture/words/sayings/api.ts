import { $httpsencrypt, type Params } from '@/core/clients'
import type { Id, Texts } from '@/core/store/types'

/** A proverb, a riddle or a couplet. */
export interface Saying {
  /** Markup. */
  titlelang?: Texts
  /** A picture's plain address. */
  imgs?: string | null
  /** The book that it was taken from; the library may not have it. */
  sourcelang?: Texts
  book_id?: Id | null
}

export const askSayings = (condition: Params) => $httpsencrypt.post<Saying[]>('api/web/v3/cihai/listweb', condition)
