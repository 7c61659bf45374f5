/*
 * Pairs the question for a list's rows with the drawing of one row, for books and for catalogue
 * entries.
 */
import { h } from 'vue'
import { boundLibrary } from '@/core/store'
import { askCatalogue, type CatalogueItem } from '@/shell/list/catalogue'
import type { Collection } from '@/shell/list/collection'
import BookCell from '@/shell/widgets/BookCell.vue'
import TitleCell from '@/shell/widgets/TitleCell.vue'
import { askBooks, type BookListItem } from './api'
import { openBook } from './lists/openBook'
import { aboutWork, openWork } from './lists/works'

export const books: Collection<BookListItem> = {
  // The condition is spread last, so its own `lang` or `library_id` replaces these defaults;
  // without a bound library null is sent.
  ask: (condition) => askBooks({ lang: 'mn', library_id: boundLibrary() || null, ...condition }),
  draw: (book) => h(BookCell, { row: book, onOnLineClick: () => openBook(book, 'mn') }),
}

/** The contents of everything printed. */
export const catalogue: Collection<CatalogueItem> = {
  ask: askCatalogue,
  draw: (item, keyword) => h(TitleCell, { title: item.titlelang, keyword, lines: aboutWork(item), onOpen: () => openWork(item, 'mn') }),
}
