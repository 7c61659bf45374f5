import { succeeded } from '@/core/clients'
import { say } from '@/core/feedback'
import { $t } from '@/core/language/messages'
import type { Id } from '@/core/store/types'
import { fillCart } from './api'
import { masked } from './payment'

/** Printed books and goods that are sold by the piece. */
export interface Ware {
  book_id: Id
  library_id?: Id | null
  purchase_batch_id?: Id
  /** 1 a book, 2 goods */
  productlx: 1 | 2
  /** How many there are. */
  reserve?: number
}

/** So many copies lie in the cart from now on. */
export async function putIntoCart(ware: Ware, num: number) {
  const reply = await masked(fillCart(ware, num))
  if (succeeded(reply)) say({ mn: $t('m.addSuees'), zh: '添加成功' }, 1000)
}
