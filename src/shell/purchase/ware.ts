import { succeeded } from '@/core/clients'
import { covered, say } from '@/core/feedback'
import { $t } from '@/core/language/messages'
import { isSame } from '@/core/store/ids'
import type { Id } from '@/core/store/types'
import { askCart, fillCart, orderPatience } from './api'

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

const isWare = (one: Ware, other: Ware) => (['book_id', 'productlx', 'library_id', 'purchase_batch_id'] as const).every((key) => isSame(one[key], other[key]))

/** Adds copies to those that lie in the cart: the back-end is told how many there are from now on. */
export async function putIntoCart(ware: Ware, num: number) {
  const [reply] = await covered(async () => {
    const cart = await askCart({ library_id: ware.library_id ?? '' })
    if (!succeeded(cart)) return cart
    const there = (cart.data ?? []).find((line) => isWare(line, ware))
    return fillCart(ware, num + (Number(there?.num) || 0))
    // Who presses again before the answer is there has twice as many.
  }, orderPatience)
  if (succeeded(reply)) say({ mn: $t('m.addSuees'), zh: '添加成功' }, 1000)
}
