/*
 * Serves the recordings of books read aloud or talked about: lists, the parts by reader, the sound
 * itself and the goods in the shop. Lists and details pass through told, which marks what is sold
 * and what this member may hear but gives no real address. The sound is asked for separately
 * through hear, which applies the same mayListen. Three kinds of purchase open a recording, and
 * their codes differ between the two read types.
 */
import { booksFor } from '../books/books'
import { bookRow } from '../books/data/books'
import { customClasses, listeningClasses } from '../core/classes'
import { isGiven, priceClassOf, priceClasses, topicSold } from '../core/priceClasses'
import { number, paged, refuse, text, type Call, type Endpoint, type Endpoints } from '../endpoint'
import { sound } from '../made/sound'
import { seal } from '../protocol'
import type { Resources } from '../resources'
import { search, within, type Filters } from '../search'
import { isBought, type Sold } from '../shop/orders'
import { listenBookOfId, listenBooks, listenBooksOf, type ListenBook, type ReadType } from './data/listenBooks'

const filters: Filters<ListenBook> = {
  // The number is turned into text first, since a strict comparison of a number with text would
  // fail.
  read_type: ({ read_type }, kind) => text(read_type) === kind,
  classify_id: ({ classify_id }, id) => within(listeningClasses, 'custom_id', id).includes(classify_id),
  // There is one topic, and everything belongs to it.
  priceclass_id: (_recording, id) => text(priceClasses.listening.id) === id,
}

/** The product codes of one recording, of its topic, and of all that its reader made of the book. */
const codes: Record<ReadType, { item: number, topic: number, reader: number }> = { 1: { item: 19, topic: 20, reader: 21 }, 2: { item: 5, topic: 6, reader: 10 } }

export function mayListen(call: Call, { book_annex_id, book, read_type, reader_id, price }: ListenBook) {
  const { params: { member_id }, world } = call
  const { item, topic, reader } = codes[read_type]
  // The cheapest test comes first: a recording without a price needs no purchase. After that one
  // of four is enough: the listening topic is given, or the recording, the topic, or all of this
  // reader's parts of the book were bought.
  return !price || isGiven(call, priceClasses.listening.id) || isBought(world, member_id, item, { book_id: book_annex_id }) || isBought(world, member_id, topic, { book_id: priceClasses.listening.id })
    || isBought(world, member_id, reader, { book_id: reader_id, ztable_id: book.book_id })
}

function told(call: Call, recording: ListenBook) {
  const { book_annex_id, book, read_type, reader_name, titlelang, voratime, size, price } = recording
  // The count is made up from the number and lies between 60 and 3059; recording 6001 gives 60 +
  // 37 = 97. A free recording has isfree 1 and still ispay 2, because mayListen accepts it.
  return {
    book_annex_id, read_type, reader_name, titlelang, voratime, size, price,
    name: titlelang.zh || titlelang.mn,
    authorlang: book.authorlang,
    reader_list: [{ reader_name }],
    count: 60 + (book_annex_id * 37) % 3000,
    isfree: price ? 2 : 1,
    // Only the topic that led here can be bought as a whole.
    ztisfree: priceClassOf(call.params.priceclass_id)?.price ? 2 : 1,
    ispay: mayListen(call, recording) ? 2 : 1,
    url: '1',
    libidarr: '',
    library_id: book.library_id,
  }
}

/** The parts of a book by those who read them. */
function readersOf(call: Call) {
  const { book_id, read_type } = call.params
  const recordings = listenBooksOf(book_id, read_type)
  // The set drops repeated readers and keeps the order in which they first appear. Without
  // recordings the answer is an empty list.
  return [...new Set(recordings.map(({ reader_id }) => reader_id))].map((reader_id) => {
    const own = recordings.filter((recording) => recording.reader_id === reader_id)
    // One sold part is enough to mark the reader as not free, even when the first parts are open
    // samples; each part in aulist keeps its own mark.
    return { reader_id, reader_name: own[0]?.reader_name, isfree: own.some(({ price }) => price) ? 2 : 1, aulist: own.map((recording) => told(call, recording)) }
  })
}

export const listenBookRoom: Endpoints = {
  'api/web/v3/audiobook/audiobooklist': ({ params }) => paged(booksFor({ ...params, isaudiobook: 2 }).map(bookRow), params),
  'api/web/v3/audiobook/audiolist': (call) => paged(search(listenBooks, filters, call.params, ({ titlelang }) => titlelang).map((recording) => told(call, recording)), call.params),
  'api/web/v3/audiobook/audiobookindex': readersOf,
  'api/web/v3/audiobook/find': (call) => {
    const recording = listenBookOfId(call.params.id)
    return recording ? told(call, recording) : null
  },
  /** Books are found by classes of their own. */
  'api/base/v3/custom/newindex': ({ params }) => (number(params.type) === 1 ? listeningClasses.find(({ custom_id }) => custom_id === number(params.pid))?.child ?? [] : customClasses),
}

/**
 * Refuses an unknown recording first, then one that is not paid for, and only then seals the
 * address. The stored duration goes along, so that the sound is asked for with the length the
 * lists show.
 */
const hear: Endpoint = (call) => {
  const recording = listenBookOfId(call.params.id)
  if (!recording) throw refuse({ mn: 'ᠳᠠᠭᠤᠲᠤ ᠨᠣᠮ ᠦᠭᠡᠢ', zh: '没有这个音频' }, 400)
  if (!mayListen(call, recording)) throw refuse({ mn: 'ᠬᠤᠳᠠᠯᠳᠤᠨ ᠠᠪᠤᠭᠠᠷᠠᠢ', zh: '请先购买' }, 400)
  return seal(sound(`listen/${recording.book_annex_id}`, recording.voratime))
}

/** Its screen, a book's own tabs and the home each have a name for the same. */
export const listenBookSounds: Resources = { ListenBook: { Audio: hear }, ReadBook: { Audio: hear }, SpeakBook: { Audio: hear } }

const recordingSold: Sold[number] = ({ book_id }) => {
  const recording = listenBookOfId(book_id)
  // Owned follows mayListen, so a recording opened by its topic or its reader's set counts as
  // owned as well.
  return recording && { name_lang: recording.titlelang, img: recording.book.imgm, price: recording.price, owned: (call) => mayListen(call, recording) }
}
/** All that a reader made of one book. */
const readerSold: Sold[number] = ({ book_id, ztable_id }) => {
  // Any one recording will do, as it is only read for the book and the read type. Reader numbers
  // differ between the types, 710 and up against 720, so the reader settles which type it is.
  const [first] = listenBooks.filter(({ reader_id, book }) => reader_id === number(book_id) && book.book_id === number(ztable_id))
  return first && {
    name_lang: first.book.namelang, img: first.book.imgm, price: '15.00',
    // Checks the reader's code alone: parts bought singly do not make the whole set owned.
    owned: ({ params, world }) => isBought(world, params.member_id, codes[first.read_type].reader, { book_id, ztable_id }),
  }
}

/**
 * These keys repeat the figures in codes, under which mayListen looks for purchases; a code
 * changed in one place must be changed in the other.
 */
export const listenBooksSold: Sold = {
  5: recordingSold, 19: recordingSold, 10: readerSold, 21: readerSold, 6: ({ book_id }) => topicSold(book_id), 20: ({ book_id }) => topicSold(book_id),
}
