import { $httpsencrypt, type Params } from '@/core/clients'
import type { Bilingual, Id } from '@/core/store/types'

/** 1 author, 2 artist, 3 doctor, 4 judge */
export type PersonType = 1 | 2 | 3 | 4

export interface Person {
  author_id: Id
  name_lang?: Partial<Bilingual> | null
  /** `imgm` is the encrypted address and goes first. */
  img?: string
  imgm?: string
  /** The year of birth. */
  birthday?: string
  /** The libraries that hold the record. */
  libidarr?: unknown
  library_id?: Id
}

export const askPersons = (condition: Params) => $httpsencrypt.post<Person[]>('api/web/v3/author/newslist', condition)
