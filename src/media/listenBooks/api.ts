import { $httpsencrypt, memberId, type Params } from '@/core/clients'
import type { Id, Texts } from '@/core/store/types'
import type { BookCell } from '@/shell/widgets/bookCell'
import { placeOf, type Place } from '../place'

/** A book that can be listened to. */
export type AudioBook = BookCell & Place & { book_id: Id, library_id?: Id }

export const askAudioBooks = (condition: Params) => $httpsencrypt.post<AudioBook[]>('api/web/v3/audiobook/audiobooklist', condition)

/** 1 a book read aloud, 2 a talk on one. */
export type ReadType = 1 | 2

/** A recording: a whole book or a part of it. */
export interface ListenBook extends Place {
  book_annex_id: Id
  read_type?: Id
  titlelang?: Texts
  /** Where it has no title. */
  name?: string
  /** Who wrote the book, and who reads it. */
  authorlang?: Texts
  reader_list?: { reader_name?: Texts }[] | null
  reader_name?: Texts
  /** How often it was heard. */
  count?: Id
  size?: Id
  voratime?: string
  price?: string
  /** 2 has a price, by itself or with its topic */
  isfree?: Id
  ztisfree?: Id
  /** 1 must be bought */
  ispay?: Id
  /** Says that there is something to hear. */
  url?: string
}

export const askListenBooks = (condition: Params) => $httpsencrypt.post<ListenBook[]>('api/web/v3/audiobook/audiolist', condition)

export const askListenBook = ({ videos_id, priceclassId, ...place }: Params) => $httpsencrypt.post<ListenBook | null>('api/web/v3/audiobook/find', {
  priceclass_id: priceclassId || null, id: videos_id || null, member_id: memberId() || null, ...placeOf(place),
})

export interface ListeningClass {
  custom_id: Id
  titlelang?: Texts
}

export const askListeningClasses = (pid: unknown) => $httpsencrypt.post<ListeningClass[] | null>('api/base/v3/custom/newindex', { pid, type: 1 })

/** Who read a book, or talked about it, and all that they made of it. */
export interface Reader {
  reader_id: Id
  reader_name?: Texts
  /** 2: everything of this book can be bought at once */
  isfree?: Id
  aulist?: ListenBook[] | null
}

export const askReaders = (read_type: ReadType, { id, priceclassId, ...place }: Params) => $httpsencrypt.post<Reader[] | null>('api/web/v3/audiobook/audiobookindex', {
  read_type, book_id: id, member_id: memberId() || null, priceclass_id: priceclassId || '', ...placeOf(place),
})
