/*
 * Holds three stores for each world: marks, last places read and page styles. The endpoints at the
 * end write to them, while `isMarked`, `collectionOf` and `readingsOf` let other code look in.
 * Marks are appended and turned round on the way out, but readings are put in front and stand
 * newest first already.
 */
import { memberOf } from '../member/members'
import { number, text, type Call, type Endpoint, type Endpoints } from '../endpoint'
import { state, type World } from '../world'

/** What members keep of what they read: marks, places and the look of the page. */

interface Mark {
  member_id: unknown
  /** 1 book, 2 periodical, 3 newspaper */
  type: unknown
  book_id: unknown
  /** 1 collected, 2 liked */
  lx: unknown
}

/**
 * Compared as text, because the same value may be a number in one mark and a string in another:
 * type '1' and type 1 are equal here.
 */
const same = (one: Mark, other: Mark) => (['member_id', 'type', 'book_id', 'lx'] as const).every((name) => text(one[name]) === text(other[name]))

/** More than a page of each kind; the library has lost one of the books. */
const collected = {
  1: [66, 61, 55, 49, 44, 42, 38, 30, 27, 0, 17, 13, 12, 9, 23],
  2: [41, 151, 121, 111, 93, 83, 73, 54, 64, 34, 24, 144, 14],
  3: [3089, 1185, 2180, 1181, 4090, 2186, 3094, 1186, 1191, 4094, 3093, 2185, 1189],
}

/**
 * `Object.entries` turns the kinds into strings, so these marks have type '1' where the liked one
 * below has 1.
 */
const marks = state((): Mark[] => [
  ...Object.entries(collected).flatMap(([type, ids]) => ids.map((book_id) => ({ member_id: 501, type, book_id, lx: 1 }))),
  { member_id: 501, type: 1, book_id: 23, lx: 2 },
])

export const isMarked = (world: World, mark: Mark) => marks(world).some((known) => same(known, mark))

/** A collection names no `lx`. */
const markIn = (call: Call): Mark => ({ member_id: memberOf(call).member_id, type: call.params.type, book_id: call.params.book_id, lx: call.params.lx || 1 })

/**
 * The list is emptied and refilled in place, as the world holds on to this very array. Without a
 * matching mark nothing changes.
 */
const unmark: Endpoint = (call) => {
  const mark = markIn(call)
  const all = marks(call.world)
  all.splice(0, all.length, ...all.filter((known) => !same(known, mark)))
  return null
}

/**
 * Taking the mark away first keeps it from standing twice, and moves a repeated one to the end,
 * where the latest belongs.
 */
const mark: Endpoint = (call) => {
  unmark(call)
  marks(call.world).push(markIn(call))
  return null
}

interface Reading {
  member_id: number
  type: string
  book_id: number
  content_id: number
}

const readings = state((): Reading[] => [
  ...[7, 2, 23, 31, 46].map((book_id) => ({ member_id: 501, type: '1', book_id, content_id: 0 })),
  ...[74, 14, 84].map((book_id) => ({ member_id: 501, type: '2', book_id, content_id: 0 })),
  ...[1190, 2187].map((book_id) => ({ member_id: 501, type: '3', book_id, content_id: 0 })),
])

/** Readers without a login are told where they are, too; nobody remembers it. */
const read: Endpoint = ({ params, world }) => {
  const reading = { member_id: number(params.member_id), type: text(params.type), book_id: number(params.book_id), content_id: number(params.content_id) }
  const all = readings(world)
  // The place within the book isn't compared, so a member has one reading for each book: opening
  // book 7 at content 5 drops the entry with content 0 and goes to the front. Member 0 is not
  // stored.
  if (reading.member_id) all.splice(0, all.length, reading, ...all.filter((known) => known.member_id !== reading.member_id || known.type !== reading.type || known.book_id !== reading.book_id))
  return { book_id: reading.book_id, content_id: reading.content_id }
}

/** A line in a member's records. */
export interface Entry {
  member_id: unknown
  type: unknown
  book_id: unknown
  content_id?: number
}

/** The latest first. */
export const collectionOf = (world: World): Entry[] => marks(world).filter(({ lx }) => text(lx) === '1').toReversed()

/**
 * Hands out the stored list itself with the readings of all members, so callers must pick by
 * `member_id` and not alter it.
 */
export const readingsOf = (world: World): Entry[] => readings(world)

const styles = state(() => new Map<number, Record<'color' | 'background' | 'font_size', string>>())

export const keeping: Endpoints = {
  'api/web/v1/BookContent/keep_add': mark,
  'api/web/v1/BookContent/keep_del': unmark,
  'api/web/v1/BookContent/read_add': read,
  'api/web/v1/BookContent/user_find': ({ params, world }) => styles(world).get(number(params.member_id)) ?? null,
  'api/web/v1/BookContent/user_add': (call) => {
    // Replaces the member's earlier look as a whole, so a call has to bring all three values.
    const { color, background, font_size } = call.params
    styles(call.world).set(memberOf(call).member_id, { color: text(color), background: text(background), font_size: text(font_size) })
    return null
  },
}
