import { formatDuration } from '@/core/language/text'
import { books, type Book } from '../../books/data/books'
import type { Bilingual } from '../../endpoint'
import { people } from './songs'

/** 1 a book read aloud, 2 a talk on one. */
export type ReadType = 1 | 2

/** One recording; a book is read, or talked about, in several parts. */
export interface ListenBook {
  book_annex_id: number
  book: Book
  read_type: ReadType
  reader_id: number
  reader_name: Bilingual
  titlelang: Bilingual
  /** Minutes and seconds. */
  voratime: string
  size: number
  /** Sold by itself; empty when anyone may hear it. */
  price: string
  classify_id: number
}

interface Plan {
  readers: string[]
  /** Of each reader. */
  parts: number
  part: Bilingual
  /** A part that is sold; the others are samples. */
  sells: (book: Book, part: number) => boolean
  price: string
  seconds: number
}

const plans: Record<ReadType, (book: Book) => Plan> = {
  1: ({ namelang }) => ({
    // As long as a book can be.
    ...(namelang.zh === '蒙古秘史' ? { readers: ['宝音', '萨仁'], parts: 20 } : { readers: ['其其格'], parts: 5 }),
    part: { mn: 'ᠪᠦᠯᠦᠭ', zh: '段' }, sells: (_book, part) => part > 2, price: '2.00', seconds: 320,
  }),
  2: () => ({ readers: ['巴特尔'], parts: 2, part: { mn: 'ᠶᠠᠷᠢᠶ\u180Eᠠ', zh: '讲' }, sells: ({ book_id }) => book_id % 6 === 0, price: '6.00', seconds: 495 }),
}

/** Where their numbers begin: the first recording of each book is known by the book's own. */
const firstNumbers: Record<ReadType, number> = { 1: 6000, 2: 6500 }

/** Under which class the books of each category are heard. */
const classes: Record<number, number> = { 11: 61, 12: 62, 16: 63 }

function recordingsOf(book: Book, read_type: ReadType): ListenBook[] {
  const { readers, parts, part, sells, price, seconds } = plans[read_type](book)
  const { book_id, namelang: { mn, zh }, category_id } = book
  return readers.flatMap((name, reader) => Array.from({ length: parts }, (_, at) => {
    const place = reader * parts + at
    const length = seconds + (book_id * 31 + place * 47) % 200
    return {
      book_annex_id: firstNumbers[read_type] + book_id + place * 1000,
      book,
      read_type,
      reader_id: 700 + read_type * 10 + reader,
      reader_name: people(name)[0] ?? { mn: '', zh: name },
      titlelang: { mn: mn && `${mn} ${at + 1} ${part.mn}`, zh: zh && `${zh} 第${at + 1}${part.zh}` },
      voratime: formatDuration(length),
      size: length * 24_000,
      price: sells(book, at + 1) ? price : '',
      classify_id: classes[category_id] ?? 64,
    }
  }))
}

export const listenBooks = ([1, 2] as const).flatMap((read_type) =>
  books.filter(({ isaudiobook }) => isaudiobook === 2).flatMap((book) => recordingsOf(book, read_type)))

export const listenBookOfId = (id: unknown) => listenBooks.find(({ book_annex_id }) => book_annex_id === Number(id))
export const listenBooksOf = (book_id: unknown, read_type: unknown) =>
  listenBooks.filter(({ book, ...recording }) => book.book_id === Number(book_id) && recording.read_type === Number(read_type))
