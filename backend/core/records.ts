/*
 * Keeps three lists of what readers did and derives from one of them the books that a member has
 * opened. The recording endpoints append what they are sent, and viewedBooks reads the behaviour
 * list back, so a reported visit counts from the next call on. That list starts with sample visits
 * of two members; the other two start empty.
 */
import { findBook, type Book } from '../books/data/books'
import { text, type Endpoint, type Endpoints } from '../endpoint'
import { state, type World } from '../world'

/** What a reader opened or pressed. */
interface Behaviour extends Record<string, unknown> {
  /**
   * Samples hold numbers while a report may hold strings, so viewedBooks brings both ids to one
   * form before it compares them.
   */
  member_id: number | string
  path: string
  book_id: number | string
  created_at: string
}

const seen = (member_id: number, book_id: number, created_at: string): Behaviour => ({ member_id, path: '/BookInfo', book_id, created_at })

/** What the application reports of its readers; tests read it at `__records`. */
export const records = state(() => ({
  behaviour: [
    seen(501, 62, '2026-09-14 21:30:05'), seen(501, 46, '2026-09-20 08:12:44'), seen(501, 31, '2026-10-02 19:48:10'), seen(501, 7, '2026-10-11 22:05:31'), seen(501, 2, '2026-10-25 17:20:09'),
    seen(502, 31, '2026-10-08 20:14:00'), seen(502, 62, '2026-10-21 08:30:12'), seen(501, 9, '2026-11-02 21:05:40'), seen(502, 46, '2026-11-16 19:22:08'),
    seen(501, 23, '2026-11-20 12:41:33'), seen(502, 7, '2026-12-03 22:10:59'), seen(501, 1, '2026-12-05 07:52:17'), seen(502, 2, '2026-12-11 18:03:26'),
  ] as Partial<Behaviour>[],
  usage: [] as unknown[],
  search: [] as unknown[],
}))

const bookScreens = ['/BookInfo', '/zhBookInfo', '/PictureBooksDetails']

/** The books that a member opened, the latest first, each once. */
export function viewedBooks(world: World, member_id: unknown): { book: Book, created_at: string }[] {
  const visits = records(world).behaviour
    .filter(({ member_id: who, path = '', book_id }) => text(who) === text(member_id) && bookScreens.includes(path) && findBook(book_id))
  // A Map keeps the value set last, so a book opened twice takes the time of its later entry. This
  // relies on reports being appended in order. Number() makes 62 and '62' the same key.
  const latest = new Map(visits.map(({ book_id, created_at = '' }) => [Number(book_id), created_at]))
  return [...latest].flatMap(([id, created_at]) => ({ book: findBook(id), created_at }))
    .filter((visit): visit is { book: Book, created_at: string } => Boolean(visit.book))
    .toSorted((one, other) => other.created_at.localeCompare(one.created_at))
}

const keep = (kind: 'behaviour' | 'usage' | 'search'): Endpoint => ({ params, world }) => {
  // Stored as sent, without a check of the fields; hence the Partial type and the defaults for
  // path and created_at in viewedBooks.
  records(world)[kind].push(params)
  return null
}

export const recording: Endpoints = {
  'api/web/v1/book/userbehavior': keep('behaviour'),
  'api/web/v1/appusagerecord/add': keep('usage'),
  'api/web/v1/search/searchadd': keep('search'),
}
