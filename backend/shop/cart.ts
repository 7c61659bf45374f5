import { libraryOf } from '../core/libraries'
import { memberOf } from '../member/members'
import { number, refuse, type Call, type Endpoint, type Endpoints } from '../endpoint'
import { batchOf } from './data/goods'
import { newOrder } from './orders'
import { findWare, leftOf, type Ware } from './wares'
import { state } from '../world'

interface CartLine {
  ddan_id: number
  member_id: number
  ware: Ware
  num: number
}

/** What one reader has put aside: from both shops, the same thing from each, and something that has sold out since. */
const putAside: [productlx: 1 | 2, id: number, library_id: number, num: number][] = [[2, 4, 28, 1], [2, 3, 28, 2], [1, 67, 28, 1], [2, 20, 31, 1], [2, 8, 28, 1], [2, 4, 31, 3]]

const cart = state(() => putAside.flatMap(([productlx, book_id, library_id, num]): CartLine[] => {
  const ware = findWare({ productlx, book_id, library_id, purchase_batch_id: batchOf(productlx, book_id, library_id) })
  return ware ? [{ ddan_id: newOrder().ddan_id, member_id: 501, ware, num }] : []
}))

export const outOfStock = () => refuse({ mn: 'ᠪᠠᠷᠠᠭ\u180Eᠠ ᠬᠦᠷᠦᠯᠴᠡᠬᠦ ᠦᠭᠡᠢ', zh: '库存不足' }, 400)
export const notOnSale = () => refuse({ mn: 'ᠪᠠᠷᠠᠭ\u180Eᠠ ᠦᠭᠡᠢ', zh: '商品已下架' }, 400)

/** Says how many of something lie in the cart: it never adds to them. */
const put: Endpoint = (call) => {
  const { params, world } = call
  const { member_id } = memberOf(call)
  const ware = findWare(params)
  const num = number(params.num)
  if (!ware) throw notOnSale()
  if (num < 1 || num > leftOf(world, ware)) throw outOfStock()
  const line = cart(world).find((known) => known.member_id === member_id && known.ware === ware)
  if (line) line.num = num
  else cart(world).push({ ddan_id: newOrder().ddan_id, member_id, ware, num })
  return null
}

function linesOf(call: Call) {
  const { member_id } = memberOf(call)
  const shop = number(call.params.library_id)
  return cart(call.world).filter(({ member_id: whose, ware }) => whose === member_id && (!shop || ware.library_id === shop))
    .map(({ ddan_id, ware, num }) => ({ ...ware, ddan_id, num, reserve: leftOf(call.world, ware), library_name: libraryOf(ware.library_id)?.name_lang }))
}

/** Takes these lines out of a member's cart; false when there are none. */
export function takeOut({ world }: Call, member_id: number, ids: number[]): boolean {
  const all = cart(world)
  const left = all.filter((line) => line.member_id !== member_id || !ids.includes(line.ddan_id))
  return all.splice(0, all.length, ...left).length > left.length
}

export const filling: Endpoints = {
  'api/web/v3/ddan/addgwcweb': put,
  'api/web/v3/ddan/gwclistweb': linesOf,
}
