import { shallowReactive, type Component } from 'vue'
import { memberId } from '@/core/clients'
import type { Id, Lang } from '@/core/store/types'
import type { OrderOrigin } from './products'
import type { Ware } from './ware'

/** What an order of printed books and goods begins with. */
export interface OrderQuery {
  isgwc: OrderOrigin
  isapp: 2
  member_id: Id
  library_id: Id | null
  book_id: Id[]
  num: number[]
  purchase_batch_id: (Id | undefined)[]
  productlx: number[]
  /** The cart's lines, or the one order that still waits for its payment. */
  ddan_id: Id[] | Id
}

type Line = Pick<Ware, 'book_id' | 'purchase_batch_id' | 'productlx'> & { num: number }

const query = (isgwc: OrderOrigin, library_id: Id | null | undefined, lines: Line[], ddan_id: Id[] | Id): OrderQuery => ({
  isgwc, isapp: 2, member_id: memberId(), library_id: library_id || null,
  book_id: lines.map(({ book_id }) => book_id), num: lines.map(({ num }) => num), purchase_batch_id: lines.map(({ purchase_batch_id }) => purchase_batch_id),
  productlx: lines.map(({ productlx }) => productlx), ddan_id,
})

/** An order of one shop: of something bought at once, of lines of the cart, or one that still waits for its payment. */
export const orderOf = {
  ware: (ware: Ware, num: number) => query(1, ware.library_id, [{ ...ware, num }], []),
  cart: (shop: Id | undefined, lines: (Line & { ddan_id: Id })[]) => query(2, shop, lines, lines.map(({ ddan_id }) => ddan_id)),
  waiting: (shop: Id | undefined, ddan_id: Id) => query(3, shop, [], ddan_id),
}

/** The shop's order confirmation; buying at once is offered as soon as the shop brings it. */
export const orderSheet = shallowReactive<Record<Lang, Component | null>>({ mn: null, zh: null })
