import { findBook } from './data/books'
import { memberOf } from '../member/members'
import { number, paged, text, type Call, type Endpoint, type Endpoints } from '../endpoint'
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

const same = (one: Mark, other: Mark) => (['member_id', 'type', 'book_id', 'lx'] as const).every((name) => text(one[name]) === text(other[name]))

const marks = state(() => [
  { member_id: 501, type: 1, book_id: 9, lx: 1 }, { member_id: 501, type: 1, book_id: 23, lx: 1 }, { member_id: 501, type: 1, book_id: 23, lx: 2 },
] as Mark[])

export const isMarked = (world: World, mark: Mark) => marks(world).some((known) => same(known, mark))

/** A collection names no `lx`. */
const markIn = (call: Call): Mark => ({ member_id: memberOf(call).member_id, type: call.params.type, book_id: call.params.book_id, lx: call.params.lx || 1 })

const unmark: Endpoint = (call) => {
  const mark = markIn(call)
  const all = marks(call.world)
  all.splice(0, all.length, ...all.filter((known) => !same(known, mark)))
  return null
}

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

const readings = state(() => [] as Reading[])

/** Readers without a login are told where they are, too; nobody remembers it. */
const read: Endpoint = ({ params, world }) => {
  const reading = { member_id: number(params.member_id), type: text(params.type), book_id: number(params.book_id), content_id: number(params.content_id) }
  const all = readings(world)
  if (reading.member_id) all.splice(0, all.length, reading, ...all.filter((known) => known.member_id !== reading.member_id || known.type !== reading.type || known.book_id !== reading.book_id))
  return { book_id: reading.book_id, content_id: reading.content_id }
}

/** A member's list of books, as the member room shows it. */
const listOf = (entries: (call: Call) => { book_id: unknown, type: unknown, content_id?: number }[]): Endpoint => (call) => {
  const { member_id } = memberOf(call)
  const rows = entries(call).filter(({ type }) => text(type) === '1' && text(call.params.type) === '1').flatMap(({ book_id, content_id = 0 }) => {
    const book = findBook(book_id)
    return book ? [{
      book_id: book.book_id, content_id, member_id, type: 1, img: book.img, imgm: book.imgm, library_id: book.library_id, library_lx: book.library_lx,
      name_lang: book.namelang, author_lang: book.authorlang, press_name_lang: book.presslang, content_lang: book.contentlang, publish_date: book.publish_date,
    }] : []
  })
  return paged(rows, call.params)
}

const ofMember = <Entry extends { member_id: unknown }>(entries: Entry[], { params }: Call) => entries.filter(({ member_id }) => text(member_id) === text(params.member_id))

const styles = state(() => new Map<number, Record<'color' | 'background' | 'font_size', string>>())

export const keeping: Endpoints = {
  'api/web/v1/BookContent/keep_add': mark,
  'api/web/v1/BookContent/keep_del': unmark,
  'api/web/v1/BookContent/keep_list': listOf((call) => ofMember(marks(call.world), call).filter(({ lx }) => text(lx) === '1').toReversed()),
  'api/web/v1/BookContent/read_add': read,
  'api/web/v1/BookContent/read_list': listOf((call) => ofMember(readings(call.world), call)),
  'api/web/v1/BookContent/user_find': ({ params, world }) => styles(world).get(number(params.member_id)) ?? null,
  'api/web/v1/BookContent/user_add': (call) => {
    const { color, background, font_size } = call.params
    styles(call.world).set(memberOf(call).member_id, { color: text(color), background: text(background), font_size: text(font_size) })
    return null
  },
}
