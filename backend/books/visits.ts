/*
 * Gives the routes of book screens what they open with: an id, or one of two shared objects, a
 * text made from book 1 or a document of three pages.
 */
import { document } from '../made/documents'
import type { Visits } from '../resources'
import { findBook } from './data/books'
import { textOf } from './files'

const book = findBook(1)
const text = { content_id: book && textOf(book), type: 1 }
const file = { url: document('visit', { title: { mn: 'ᠨᠣᠮ', zh: '书籍' }, pages: 3 }), type: 'bookmu' }

export const visits: Visits = {
  '/BookInfo': { id: 1 }, '/zhBookInfo': { id: 2 }, '/PictureBooksDetails': { id: 56 },
  '/LiteratureContent': text, '/LiteratureContentZh': text,
  '/PdfView': file, '/zhPdfView': file, '/PdfViewChild': file,
}
