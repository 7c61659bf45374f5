import { findBook } from '../books/data/books'
import { memberOf } from '../member/members'
import { number, refuse, type Endpoints } from '../endpoint'
import { newOrder } from './orders'
import { state } from '../world'

/** A line of a member's cart: printed books (`productlx` 1) and goods (2). */
export interface CartLine {
  ddan_id: number
  member_id: number
  productlx: number
  book_id: number
  library_id: number
  purchase_batch_id: number
  num: number
}

export const cart = state(() => [] as CartLine[])

export const filling: Endpoints = {
  /** Puts so many copies into the cart, or changes how many lie there. */
  'api/web/v3/ddan/addgwcweb': (call) => {
    const { params, world } = call
    const { member_id } = memberOf(call)
    const [productlx, book_id, num] = [number(params.productlx), number(params.book_id), number(params.num)]
    const stock = productlx === 1 ? findBook(book_id)?.reserve ?? 0 : Infinity
    if (num < 1 || num > stock) throw refuse({ mn: 'ᠪᠠᠷᠠᠭ\u180Eᠠ ᠬᠦᠷᠦᠯᠴᠡᠬᠦ ᠦᠭᠡᠢ', zh: '库存不足' })
    const line = cart(world).find((known) => known.member_id === member_id && known.productlx === productlx && known.book_id === book_id)
    if (line) line.num = num
    else cart(world).push({ ddan_id: newOrder().ddan_id, member_id, productlx, book_id, num, library_id: number(params.library_id), purchase_batch_id: number(params.purchase_batch_id) })
    return null
  },
}
