/*
 * Joins the endpoints, files, visits, goods and records of books into one room. The goods stand
 * under numeric codes, and each entry looks up its book, chapter or topic only when asked.
 */
import type { Room } from '../resources'
import { recordedBook } from '../member/records'
import { bookRoom } from './books'
import { topicSold } from '../core/priceClasses'
import type { Sold } from '../shop/orders'
import { chapterFiles, findChapter, isOpen, reading, titleOf } from './catalogue'
import { findBook } from './data/books'
import { directory } from './directory'
import { bookResources, isOwned, singly } from './files'
import { keeping } from './marks'
import { visits } from './visits'

const chapterSold: Sold[number] = ({ book_id }) => {
  const chapter = findChapter(book_id)
  return chapter && { name_lang: titleOf(chapter), price: chapter.price, owned: (call) => isOpen(call, chapter) }
}

/** Files of books, entries of every catalogue, and the topics that hold them. */
const sold: Sold = {
  // The code must agree with the 9 that `isOwned` passes to `isBought`, or a bought book would not
  // count as owned. `owned` is a function because the answer depends on the reader who calls.
  9({ book_id }) {
    const book = findBook(book_id)
    return book && { name_lang: book.namelang, img: book.imgm, price: singly, owned: (call) => isOwned(call, book) }
  },
  ...Object.fromEntries([13, 14, 15, 16].map((code) => [code, chapterSold])),
  ...Object.fromEntries([24, 25, 26, 27, 28, 29, 30].map((code) => [code, ({ book_id }) => topicSold(book_id)])),
}

export const books: Room = {
  endpoints: { ...bookRoom, ...reading, ...directory, ...keeping },
  resources: { ...bookResources, ...chapterFiles },
  visits,
  sold,
  recorded: {
    1: (id) => {
      const book = findBook(id)
      return book && recordedBook(book)
    },
  },
}
