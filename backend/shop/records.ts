import { libraryOf } from '../core/libraries'
import { memberOf } from '../member/members'
import { number, paged, text, type Call, type Endpoint, type Endpoints } from '../endpoint'
import { takeOut } from './cart'
import { alreadyPaid, digitalOrders, unknownOrder, type DigitalOrder } from './orders'
import { giveUp, goodsOrdersOf, sumOf, type GoodsOrder } from './sales'
import { priceOf, toYuan } from './wares'

/** A member's orders of both kinds, as lists and details tell them. */
type Order = DigitalOrder | GoodsOrder

function digital({ productlx, book_id, ztable_id, item: { name_lang, img = '' }, pay_price }: DigitalOrder) {
  const line = { productlx, book_id, purchase_batch_id: '', library_id: '', num: 1, img, name_lang, price: pay_price, discount_price: '', pay_price }
  return { booklist: [line], pay_price, ztable_id, library_id: '', library_name: null, tracking_number: '', addressstr: '', address: '' }
}

function ofGoods(order: GoodsOrder) {
  const { lines, library_id, address, freight, tracking_number } = order
  return {
    booklist: lines.map(({ ware, num }) => ({ ...ware, num, pay_price: toYuan(priceOf(ware) * num) })),
    pay_price: toYuan(sumOf(order) + freight),
    ztable_id: '', library_id, library_name: libraryOf(library_id)?.name_lang, tracking_number, addressstr: address?.addressstr, address: address?.address,
  }
}

function told(order: Order) {
  const { ddan_id, number: own, ddlx, status, order_time, pay_time } = order
  const named = order.ddlx === 1 ? ofGoods(order) : digital(order)
  const [first] = named.booklist
  // A parcel may hold books and goods: only its lines have codes.
  return { ddan_id, number: own, ddlx, status, order_time, pay_time, productlx: order.ddlx === 2 ? order.productlx : '', name_lang: first?.name_lang, ...named }
}

/** The latest first. */
function ordersOf(call: Call): Order[] {
  const member = text(memberOf(call).member_id)
  return [...goodsOrdersOf(call), ...digitalOrders(call.world).filter(({ member_id }) => member_id === member)]
    .toSorted((one, other) => other.order_time.localeCompare(one.order_time))
}

/** Digital things belong to no shop: whichever is asked for, they come. */
function listed(call: Call) {
  const { params } = call
  const [kind, status, shop] = [params.ddlx, params.status, params.library_id].map(number)
  return paged(ordersOf(call).filter((order) => (!kind || order.ddlx === kind) && (!status || order.status === status)
    && (!shop || order.ddlx === 2 || order.library_id === shop)).map(told), params)
}

const details: Endpoint = (call) => {
  const order = ordersOf(call).find(({ ddan_id }) => ddan_id === number(call.params.ddan_id))
  return order ? told(order) : null
}

/** A line leaves the cart, or an order that nobody has paid is given up. */
const remove: Endpoint = (call) => {
  const ddan_id = number(call.params.ddan_id)
  if (takeOut(call, memberOf(call).member_id, [ddan_id])) return null
  const order = ordersOf(call).find((known) => known.ddan_id === ddan_id)
  if (!order) throw unknownOrder()
  if (order.ddlx === 1) giveUp(call)
  else if (order.status === 3) throw alreadyPaid()
  else digitalOrders(call.world).splice(digitalOrders(call.world).indexOf(order), 1)
  return null
}

export const orderRecords: Endpoints = {
  'api/web/v3/ddan/ddanlistweb': listed,
  'api/web/v3/ddan/ddaninfoweb': details,
  'api/web/v3/ddan/ddandel': remove,
}
