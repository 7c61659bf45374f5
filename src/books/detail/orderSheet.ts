import { shallowReactive, type Component } from 'vue'
import type { Id, Lang } from '@/core/store/types'

/** What an order of printed copies begins with. */
export interface OrderQuery {
  isgwc: number
  isapp: number
  member_id: Id
  library_id: Id | null
  book_id: Id[]
  num: number[]
  purchase_batch_id: (Id | undefined)[]
  productlx: number[]
  ddan_id: Id[]
}

/** The shop's order confirmation; buying at once is offered as soon as the shop brings it. */
export const orderSheet = shallowReactive<Record<Lang, Component | null>>({ mn: null, zh: null })
