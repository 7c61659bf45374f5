import { collectionOf, readingsOf, type Entry } from '../books/marks'
import { findBook, type Book } from '../books/data/books'
import { number, paged, text, type Endpoint, type Endpoints } from '../endpoint'
import { memberOf } from './members'

/** How a room's items stand in the records of members, by kind: 1 book, 2 periodical, 3 newspaper. */
export type Recorded = Record<number, (id: unknown) => object | undefined>

/** What the library no longer has keeps its place in a record, and nothing else. */
const gone = { name_lang: { mn: '', zh: '（已下架）' } }

/** What members collected and read, whichever room has it. */
export function recordsOf(rooms: { recorded?: Recorded }[]): Endpoints {
  const finders: Recorded = Object.assign({}, ...rooms.map(({ recorded }) => recorded))

  const listOf = (entries: (...call: Parameters<Endpoint>) => Entry[]): Endpoint => (call) => {
    const { member_id } = memberOf(call)
    const rows = entries(call)
      .filter((entry) => text(entry.member_id) === text(member_id) && text(entry.type) === text(call.params.type))
      .flatMap(({ type, book_id, content_id = 0 }) => {
        const item = number(book_id) ? finders[number(type)]?.(book_id) : gone
        return item ? [{ book_id: number(book_id), content_id, user_count_id: content_id, member_id, type: number(type), library_id: 28, ...item }] : []
      })
    return paged(rows, call.params)
  }
  return {
    'api/web/v1/BookContent/keep_list': listOf(({ world }) => collectionOf(world)),
    'api/web/v1/BookContent/read_list': listOf(({ world }) => readingsOf(world)),
  }
}

export const recordedBook = ({ img, imgm, library_id, library_lx, namelang, authorlang, presslang, contentlang, publish_date }: Book) =>
  ({ img, imgm, library_id, library_lx, name_lang: namelang, author_lang: authorlang, press_name_lang: presslang, content_lang: contentlang, publish_date })

/* Printed books: who has them, who waits for them */

interface Loan {
  member_id: number
  book_id: number
  start_time: string
  /** Back at the latest, or since. */
  return_time?: string
  /** Until when a reserved book waits. */
  end_time?: string
}

const borrowed: Loan[] = [
  { member_id: 501, book_id: 7, start_time: '2026-12-10', return_time: '2027-01-09' },
  { member_id: 501, book_id: 31, start_time: '2026-12-02', return_time: '2027-01-01' },
  { member_id: 501, book_id: 46, start_time: '2026-11-28', return_time: '2026-12-28' },
  { member_id: 502, book_id: 62, start_time: '2026-12-15', return_time: '2027-01-14' },
]
const reserved: Loan[] = [
  { member_id: 501, book_id: 20, start_time: '2026-12-18', end_time: '2026-12-25' },
  { member_id: 501, book_id: 37, start_time: '2026-12-20', end_time: '2026-12-27' },
]
const two = (value: number) => String(value).padStart(2, '0')
/** A book each month, for more than a year. */
const returned: Loan[] = [4, 10, 12, 17, 23, 27, 30, 42, 47, 49, 55, 61, 65, 75].map((book_id, index) => {
  const [year, month] = [2026 - Math.floor((index + 1) / 12), 12 - (index + 1) % 12]
  return { member_id: 501, book_id, start_time: `${year}-${two(month)}-03`, return_time: `${year}-${two(month)}-${two(14 + index % 12)}` }
})

const loansOf = (loans: Loan[]): Endpoint => (call) => {
  const { member_id } = memberOf(call)
  const rows = loans.filter((loan) => loan.member_id === member_id).flatMap(({ book_id, ...loan }) => {
    const book = findBook(book_id)
    return book ? [{ book_id, ...recordedBook(book), ...loan, bar_code: `NM${1_000_000 + book_id * 37}` }] : []
  })
  return paged(rows, call.params)
}

export const lending: Endpoints = {
  'api/web/v1/member/LibraryUserBorrowing': loansOf(borrowed),
  'api/web/v1/member/LibraryUserReservation': loansOf(reserved),
  'api/web/v1/member/LibraryUserBorrowData': loansOf(returned),
}
