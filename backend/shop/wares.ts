import { books } from '../books/data/books'
import { number, type Bilingual } from '../endpoint'
import { state, type World } from '../world'
import { goods } from './data/goods'

/** What can be ordered: printed books (`productlx` 1) and goods (2). Each kind counts from 1, so only all four numbers tell which one is meant. */
export interface Ware {
  productlx: 1 | 2
  book_id: number
  library_id: number
  purchase_batch_id: number
  name_lang: Bilingual
  author_name?: Bilingual
  press_name?: Bilingual
  library_lx?: number
  libidarr?: string
  img: string
  price: string
  discount_price: string
  stock: number
}

const wares: Ware[] = [
  ...books.filter(({ isStore }) => isStore).map(({ book_id, library_id, purchase_batch_id, namelang, authorlang, presslang, library_lx, libidarr, imgm, price, discount_price, reserve }): Ware => ({
    productlx: 1, book_id, library_id, purchase_batch_id, name_lang: namelang, author_name: authorlang, press_name: presslang, library_lx, libidarr, img: imgm, price, discount_price, stock: reserve,
  })),
  ...goods.filter(({ isStore }) => isStore).map(({ product_id, library_id, purchase_batch_id, titlelang, img, price, discount_price, reserve }): Ware => ({
    productlx: 2, book_id: product_id, library_id, purchase_batch_id, name_lang: titlelang, img, price, discount_price, stock: reserve,
  })),
]

export const findWare = (named: Partial<Record<'productlx' | 'book_id' | 'library_id' | 'purchase_batch_id', unknown>>) => wares.find((ware) =>
  (['productlx', 'book_id', 'library_id', 'purchase_batch_id'] as const).every((name) => ware[name] === number(named[name])))

/* Money is counted in fen. */

export const toFen = (yuan: unknown) => Math.round(Number(yuan) * 100)
export const toYuan = (fen: number) => (fen / 100).toFixed(2)
export const priceOf = ({ price, discount_price }: Ware) => toFen(discount_price || price)

/* Stock */

/** How many of each were ordered here. */
const ordered = state(() => new Map<Ware, number>())

export const leftOf = (world: World, ware: Ware) => ware.stock - (ordered(world).get(ware) ?? 0)

/** Takes so many off the shelf; a negative number puts them back. */
export const take = (world: World, ware: Ware, num: number) => void ordered(world).set(ware, (ordered(world).get(ware) ?? 0) + num)

/** What is left of a book's copies. */
export function copiesLeft(world: World, book_id: number): number {
  const ware = wares.find((known) => known.productlx === 1 && known.book_id === book_id)
  return ware ? leftOf(world, ware) : 0
}
