import type { Query } from '@/core/navigation/query'
import type { Place } from '@/core/navigation/router'
import type { Edition, Id } from '@/core/store/types'
import { settings } from '@/settings'
import { things, type Thing } from '@/core/navigation/things'

export interface OrderLine {
  productlx: Id
  book_id: Id
  purchase_batch_id?: Id
  library_id?: Id
}

interface Opened {
  line: OrderLine
  /** The work that the order's things belong to. */
  ztable_id: Id
  edition: Edition
}

interface Row {
  codes: number[]
  to: Thing
  query: (opened: Opened) => Query
}

const theLine = ({ line }: Opened) => ({ id: line.book_id })
const theWork = ({ ztable_id }: Opened) => ({ id: ztable_id })

const rows: Row[] = [
  {
    codes: [1], to: things.book,
    query: ({ line: { book_id, purchase_batch_id, library_id }, edition }) => (edition === 'child'
      ? { id: book_id, library_id: settings.childBookStoreLibrary, library_lx: 4 }
      : { id: book_id, purchase_batch_id, library_id }),
  },
  {
    codes: [2], to: things.goods,
    query: ({ line: { book_id, purchase_batch_id, library_id } }) => ({ product_id: book_id, purchase_batch_id, library_id }),
  },
  { codes: [3], to: things.video, query: ({ line }) => ({ id: line.book_id, pid: '' }) },
  { codes: [4], to: things.videoTopic, query: ({ line }) => ({ parameter: JSON.stringify([{ key: 'pid', val: line.book_id }]) }) },
  { codes: [5, 19], to: things.audioBook, query: ({ line }) => ({ videos_id: line.book_id, classify_id: '' }) },
  { codes: [6, 20], to: things.audioTopic, query: ({ line }) => ({ priceclass_id: line.book_id }) },
  { codes: [7, 8], to: things.paintings, query: () => ({ parameter: false }) },
  { codes: [9], to: things.book, query: ({ line }) => ({ id: line.book_id, library_id: 28, library_lx: 10 }) },
  { codes: [10, 13], to: things.book, query: ({ ztable_id }) => ({ id: ztable_id, library_id: '', library_lx: '' }) },
  { codes: [11], to: things.periodical, query: theLine },
  { codes: [12], to: things.song, query: theWork },
  { codes: [14], to: things.periodical, query: theWork },
  { codes: [15], to: things.newspaper, query: theWork },
  { codes: [16], to: things.paper, query: ({ line }) => ({ id: line.book_id, type: 4 }) },
  { codes: [17], to: things.newspaper, query: theLine },
]

/** The screen of what an order's line sold; null where it has none. */
export function placeOfLine(edition: Edition, line: OrderLine, { ztable_id }: { ztable_id: Id }): Place | null {
  const row = rows.find(({ codes }) => codes.includes(Number(line.productlx)))
  const path = row?.to[edition]
  return row && path ? { path, query: row.query({ line, ztable_id, edition }) } : null
}
