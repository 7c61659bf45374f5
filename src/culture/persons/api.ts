import { $httpsencrypt, type Params } from '@/core/clients'
import type { Id, Texts } from '@/core/store/types'

/** 1 author, 2 artist, 3 doctor, 4 judge */
export type PersonType = 1 | 2 | 3 | 4

export interface Person {
  author_id: Id
  name_lang?: Texts
  /** `imgm` is the encrypted address and goes first. */
  img?: string
  imgm?: string
  /** The year of birth. */
  birthday?: string
  /** The libraries that hold the record. */
  libidarr?: unknown
  library_id?: Id
}

export interface PersonRecord extends Person {
  /** Markup in both languages, enciphered. */
  content_lang?: string
  imgthumb?: string
  imgthumbm?: string
}

export const askPerson = (author_id: unknown) => $httpsencrypt.post<PersonRecord | null>('api/web/v3/author/newsinfo', { author_id })

export interface Work {
  /** 1 book, 2 periodical, 3 paper or article */
  type: Id
  book_id: Id
  img?: string
  name_lang?: Texts
}

export interface PersonSong {
  song_base_id: Id
  titlelang?: Texts
}

export const askWorks = (place: Params) => $httpsencrypt.post<Work[]>('api/web/v3/author/authorotherlist', place)
export const askSongs = (place: Params) => $httpsencrypt.post<PersonSong[]>('api/web/v3/author/authorsonglist', place)

export const askPersons = (condition: Params) => $httpsencrypt.post<Person[]>('api/web/v3/author/newslist', condition)
