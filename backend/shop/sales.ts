import { memberOf } from '../member/members'
import { list, number, refuse, text, type Call, type Endpoint, type Endpoints } from '../endpoint'
import { state } from '../world'
import { addressOf, written } from './addresses'
import { notOnSale, outOfStock, takeOut } from './cart'
import { batchOf } from './data/goods'
import { freightTo } from './data/shops'
import { alreadyPaid, bill, clock, newOrder, unknownOrder } from './orders'
import { findWare, leftOf, priceOf, take, toFen, toYuan, type Ware } from './wares'

/** An order of printed books and goods: one shop packs it and sends it to one address. */
export interface GoodsOrder {
  ddan_id: number
  number: string
  member_id: number
  ddlx: 1
  library_id: number
  lines: { ware: Ware, num: number }[]
  /** 1 only looked at in the order sheet, 2 unpaid, 3 paid, 4 sent, 5 received */
  status: 1 | 2 | 3 | 4 | 5
  /** The lines of the cart that it was made of. */
  fromCart: number[]
  /** Until when it can be paid with this number. */
  ends: string
  address: ReturnType<typeof written> | null
  /** In fen. */
  freight: number
  order_time: string
  pay_time: string
  tracking_number: string
}

/** What the reader of every journey and picture has ordered before: product code, number, and how many. */
const past: [status: GoodsOrder['status'], day: string, library_id: number, ...lines: [productlx: 1 | 2, id: number, num: number][]][] = [
  [5, '2026-05-06', 28, [1, 62, 1]],
  [5, '2026-06-01', 28, [1, 67, 2], [2, 13, 1]],
  [5, '2026-06-18', 31, [2, 21, 3]],
  [5, '2026-07-11', 28, [2, 1, 1]],
  [5, '2026-08-03', 28, [1, 42, 1]],
  [5, '2026-08-25', 31, [2, 20, 1], [2, 25, 2]],
  [5, '2026-09-10', 28, [1, 29, 1], [1, 38, 1], [2, 5, 4]],
  [5, '2026-10-02', 28, [2, 14, 1]],
  [4, '2026-12-16', 28, [1, 2, 1], [2, 4, 2]],
  [4, '2026-12-19', 31, [2, 4, 1]],
  [3, '2026-12-21', 28, [2, 10, 1]],
  [2, '2026-12-22', 28, [2, 1, 2], [1, 1, 1]],
]

/** The number of the first of them; they keep it in every run. */
export const firstPast = 7001

const home = written({ address_id: 35, member_id: 501, name: '萨仁', tel: '13800000001', sheng_id: 150000, shi_id: 150100, qu_id: 150104, address: '大学东街18号草原小区3号楼502', isdefault: 2 })

const goodsOrders = state(() => past.map(([status, day, library_id, ...lines], index): GoodsOrder => ({
  ddan_id: firstPast + index, number: `${day.replaceAll('-', '')}20${firstPast + index}`,
  member_id: 501, ddlx: 1, library_id, status, fromCart: [], ends: '',
  lines: lines.flatMap(([productlx, book_id, num]) => {
    const ware = findWare({ productlx, book_id, library_id, purchase_batch_id: batchOf(productlx, book_id, library_id) })
    return ware ? { ware, num } : []
  }),
  address: home, freight: freightTo(home.sheng_id, library_id),
  order_time: `${day} 20:1${index % 10}:08`, pay_time: status > 2 ? `${day} 20:1${index % 10}:40` : '',
  // One parcel was handed over by hand.
  tracking_number: status > 3 && index !== 9 ? `NM${20260000 + index * 731}` : '',
})))

export const sumOf = ({ lines }: GoodsOrder) => lines.reduce((sum, { ware, num }) => sum + priceOf(ware) * num, 0)

/** One that was never sent off is none. */
export function goodsOrdersOf(call: Call) {
  const member = memberOf(call)
  return goodsOrders(call.world).filter(({ member_id, status }) => status > 1 && member_id === member.member_id)
}

function ownOrder(call: Call, name: 'ddan_id' | 'number'): GoodsOrder {
  const { member_id } = memberOf(call)
  const order = goodsOrders(call.world).find((known) => known.member_id === member_id && text(known[name]) === text(call.params[name]))
  if (!order) throw unknownOrder()
  return order
}

/** An order takes its copies from the shelf once it is sent off; until then they must be there. */
function checkStock({ world }: Call, { status, lines }: GoodsOrder) {
  if (status === 1 && lines.some(({ ware, num }) => num < 1 || num > leftOf(world, ware))) throw outOfStock()
}

const minutesToPay = 30

/** The lists of a request stand side by side: the first of each is one line. */
function newLines({ params }: Call) {
  const at = (name: string, index: number) => list(params[name])[index]
  return list(params.book_id).map((book_id, index) => {
    const ware = findWare({ productlx: at('productlx', index), book_id, library_id: params.library_id, purchase_batch_id: at('purchase_batch_id', index) })
    if (!ware) throw notOnSale()
    return { ware, num: number(at('num', index)) }
  })
}

function begin(call: Call): GoodsOrder {
  const { params, world } = call
  const waiting = number(params.isgwc) === 3
  const order: GoodsOrder = waiting ? ownOrder(call, 'ddan_id') : {
    ...newOrder(), member_id: memberOf(call).member_id, ddlx: 1, library_id: number(params.library_id), lines: newLines(call), status: 1, fromCart: list(params.ddan_id).map(number),
    ends: '', address: null, freight: 0, order_time: '', pay_time: '', tracking_number: '',
  }
  if (order.status > 2) throw alreadyPaid()
  if (!order.lines.length) throw notOnSale()
  checkStock(call, order)
  order.ends = clock(minutesToPay)
  if (!waiting) goodsOrders(world).push(order)
  return order
}

/** What the order sheet shows. */
const addxsddan: Endpoint = (call) => {
  const order = begin(call)
  return {
    splist: order.lines.map(({ ware: { img, name_lang, price, discount_price }, num }) => ({ img, namelang: name_lang, price, discount_price, num })),
    number: order.number,
    activeendtime: order.ends,
    pay_price: toYuan(sumOf(order)),
  }
}

/** In fen; the order knows its shop. Without an address there is nothing to pay yet. */
function freightFor(call: Call): number {
  const order = ownOrder(call, 'number')
  const address = addressOf(call, order.member_id, call.params.address_id)
  return address ? freightTo(address.sheng_id, order.library_id) : 0
}

const xspay: Endpoint = (call) => {
  const { params, world } = call
  const order = ownOrder(call, 'number')
  const address = addressOf(call, order.member_id, params.address_id)
  if (order.status > 2) throw alreadyPaid()
  if (!address) throw refuse({ mn: 'ᠬᠠᠶ\u180Bᠢᠭ\u202Fᠢᠶᠠᠨ ᠰᠣᠩᠭᠣᠭᠠᠷᠠᠢ', zh: '请选择收件地址' }, 400)
  if (order.ends < clock()) throw refuse({ mn: 'ᠵᠠᠬᠢᠶᠠᠯᠠᠭ\u180Eᠠ\u202Fᠶᠢᠨ ᠬᠤᠭᠤᠴᠠᠭ\u180Eᠠ ᠥᠩᠭᠡᠷᠡᠵᠡᠢ', zh: '订单已过期，请重新下单' }, 400)
  if (toFen(params.freight) !== freightFor(call)) throw refuse({ mn: 'ᠲᠡᠭᠡᠪᠦᠷᠢ\u202Fᠶᠢᠨ ᠬᠥᠯᠥᠰᠦ ᠪᠤᠷᠤᠭᠤ', zh: '运费有误，请重新确认' }, 400)
  checkStock(call, order)

  if (order.status === 1) {
    order.lines.forEach(({ ware, num }) => take(world, ware, num))
    takeOut(call, order.member_id, order.fromCart)
    Object.assign(order, { status: 2, order_time: clock() })
  }
  Object.assign(order, { address: written(address), freight: freightFor(call) })
  return bill(world, order.number, order.member_id, () => Object.assign(order, { status: 3, pay_time: clock() }), toYuan(sumOf(order) + order.freight))
}

/** The copies of an order that is given up go back on the shelf. */
export function giveUp(call: Call) {
  const order = ownOrder(call, 'ddan_id')
  if (order.status > 2) throw alreadyPaid()
  order.lines.forEach(({ ware, num }) => take(call.world, ware, -num))
  goodsOrders(call.world).splice(goodsOrders(call.world).indexOf(order), 1)
}

const received: Endpoint = (call) => {
  const order = ownOrder(call, 'ddan_id')
  if (order.status !== 4) throw unknownOrder()
  order.status = 5
  return null
}

const steps = ['包裹已揽收', '已到达呼和浩特转运中心', '已发往收件地', '派送中，请保持电话畅通', '已签收，感谢使用']

const logistics: Endpoint = (call) => {
  const order = ownOrder(call, 'ddan_id')
  if (!order.tracking_number || order.tracking_number !== text(call.params.tracking_number)) throw unknownOrder()
  const { name, tel, addressstr, address } = order.address ?? home
  const list = steps.slice(0, order.status === 5 ? 5 : 3).map((status, hours) => ({ status, time: `${order.pay_time.slice(0, 10)} ${10 + hours * 2}:30:00` })).toReversed()
  return { result: { expName: '草原速递', number: order.tracking_number, expPhone: '95000', list }, receiver: name, tel, addressstr, address }
}

export const sales: Endpoints = {
  'api/web/v3/vlmbookpay/addxsddan': addxsddan,
  'api/web/v3/ddan/calculateShipping': (call) => freightFor(call) / 100,
  'api/web/v3/vlmbookpay/xspay': xspay,
  'api/web/v3/ddan/querensh': received,
  'api/web/v3/ddan/logistics': logistics,

  /** The shops send off what was paid: by hand, or from a test. */
  '__parcels': ({ world }) => {
    const paid = goodsOrders(world).filter(({ status }) => status === 3)
    paid.forEach((order) => Object.assign(order, { status: 4, tracking_number: `NM${30260000 + order.ddan_id}` }))
    return paid.length
  },
}
