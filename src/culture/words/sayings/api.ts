import { $httpsencrypt, type Params } from '@/core/clients'
import type { Bilingual, Id } from '@/core/store/types'

type Texts = Partial<Bilingual> | null | undefined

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
