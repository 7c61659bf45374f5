import type { Room } from '../resources'
import { recordedBook } from '../member/records'
import { bookRoom } from './books'
import { chapterFiles, reading } from './catalogue'
import { findBook } from './data/books'
import { directory } from './directory'
import { bookResources } from './files'
import { keeping } from './marks'
import { visits } from './visits'

export const books: Room = {
  endpoints: { ...bookRoom, ...reading, ...directory, ...keeping },
  resources: { ...bookResources, ...chapterFiles },
  visits,
  recorded: {
    1: (id) => {
      const book = findBook(id)
      return book && recordedBook(book)
    },
  },
}
