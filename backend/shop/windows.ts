/*
 * Answers the shop's reading requests: the shop names, a page of goods, a single one of the goods,
 * and the books on sale. Goods come from fixed data, but their `reserve` is worked out anew for
 * each answer, from what the caller's world has ordered so far. So the list and the single item
 * agree on what is left.
 */
import { booksFor } from '../books/books'
import { bookRow } from '../books/data/books'
import { multilevelClasses } from '../core/classes'
import { number, paged, text, type Call, type Endpoints } from '../endpoint'
import { has, search, within, type Filters } from '../search'
import type { World } from '../world'
import { goods, type Goods } from './data/goods'
import { shopNames } from './data/shops'
import { findWare, leftOf } from './wares'

const filters: Filters<Goods> = {
  title: ({ titlelang }, words) => has(titlelang, words),
  class_id: ({ class_id }, id) => within(multilevelClasses.productclass ?? [], 'class_id', id).includes(class_id),
  library_id: ({ library_id }, id) => text(library_id) === id,
}

const asSeen = (world: World, item: Goods) => {
  // Goods without `isStore` are no wares, so none is found and they show 0, whatever their own
  // `reserve` says.
  const ware = findWare({ productlx: 2, book_id: item.product_id, ...item })
  return { ...item, reserve: ware ? leftOf(world, ware) : 0 }
}

function goodsFor({ params, world }: Call) {
  const found = search(goods, filters, params, ({ titlelang }) => titlelang)
  const page = paged(found, params)
  // Only the rows of this page are looked up in the stock.
  return { ...page, data: page.data.map((item) => asSeen(world, item)) }
}

/**
 * Parents and their direct children in one flat list, so that an item may name a class of either
 * level.
 */
const everyClass = (multilevelClasses.productclass ?? []).flatMap((known) => [known, ...known.child])

function oneOfGoods({ params, world }: Call) {
  const item = goods.find((known) => (['product_id', 'purchase_batch_id', 'library_id'] as const).every((name) => known[name] === number(params[name])))
  return item ? { ...asSeen(world, item), classlist: everyClass.filter(({ class_id }) => class_id === item.class_id).map(({ titlelang }) => ({ titlelang })) } : null
}

export const windows: Endpoints = {
  'api/web/v3/library/storelibindex': () => shopNames,
  'api/web/v3/product/list': goodsFor,
  'api/web/v3/product/find': oneOfGoods,
  /** The books on sale. */
  'api/web/v3/book/enewlist': ({ params }) => paged(booksFor(params).filter(({ isStore }) => isStore).map((book) => ({ ...bookRow(book), purchase_batch_id: book.purchase_batch_id })), params),
}
