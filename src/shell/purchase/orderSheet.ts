import { shallowReactive, type Component } from 'vue'
import type { Id, Lang } from '@/core/store/types'
import type { OrderOrigin } from './products'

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

/** The shop's order confirmation; buying at once is offered as soon as the shop brings it. */
export const orderSheet = shallowReactive<Record<Lang, Component | null>>({ mn: null, zh: null })
