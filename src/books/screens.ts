import type { Screens } from '@/core/navigation/router'
import { named } from '@/shell/named'
import type { BookListPath } from './lists/kinds'

const detail = () => import('./detail/BookDetail.vue')
const pdf = () => import('./reader/PdfView.vue')
const text = () => import('./reader/LiteratureContent.vue')
const catalogue = () => import('./lists/Catalogue.vue')

/** Which name each layout keeps a list under. */
const listNames = {
  '/Books': 'book_list_gong',
  '/BookLisGongGong': 'book_list_gong',
  '/BookSideView': 'bookShop_mn_name',
  '/BookElectron': 'bookShop_mn_name',
  '/BookMedList': 'bookShop_mn_name',
  '/zhBookList': 'zh_book_list_gong_gong',
  '/zhBookLisGongGong': 'zh_book_list_gong_gong',
  '/zhBookSideView': 'bookShop_zh_name',
  '/zhBookElectron': 'bookShop_zh_name',
  '/BookMedListZh': 'bookShop_zh_name',
  '/ShoppingMall': 'bookShop_mn_name',
  '/ShoppingMallZh': 'bookShop_zh_name',
} satisfies Record<BookListPath, string>

const lists: Screens = Object.fromEntries(Object.entries(listNames).map(([path, name]) =>
  [path, named(name, () => import('./lists/BookList.vue'), { path })]))

export const screens: Screens = {
  ...lists,
  '/BookInfo': named('bookinfo', detail),
  '/zhBookInfo': named('zhbookinfo', detail),
  '/PdfView': pdf,
  '/zhPdfView': pdf,
  '/PdfViewChild': pdf,
  '/LiteratureContent': text,
  '/LiteratureContentZh': text,
  '/Catalogue': named('CataloguName', catalogue),
  '/CatalogueZh': named('CataloguName_zh', catalogue),
  '/PictureBooks': named('PictureBooks_name', () => import('./pictures/PictureBooks.vue')),
  '/PictureBooksDetails': named('PictureBooksDetails_name', () => import('./pictures/PictureBook.vue')),
}
