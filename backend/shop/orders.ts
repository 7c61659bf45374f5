import { settings } from '@/settings'
import { memberOf } from '../member/members'
import { number, paged, refuse, text, type Endpoints } from '../endpoint'
import { state, type World } from '../world'

/** A digital order. What it names is kept as it was sent. */
export interface DigitalOrder {
  ddan_id: number
  number: string
  member_id: string
  ddlx: 2
  productlx: number
  book_id: string
  ztable_id: string
  /** 2 unpaid, 3 paid */
  status: 2 | 3
  pay_price: string
  order_time: string
  pay_time: string
}

/** What a member owned before anyone bought anything here. */
const earlier = (productlx: number, book_id: string, ztable_id = ''): DigitalOrder => ({
  ...newOrder(), member_id: '501', ddlx: 2, productlx, book_id, ztable_id, status: 3, pay_price: '2.00', order_time: '2026-11-02 20:15:08', pay_time: '2026-11-02 20:15:31',
})

/** A chapter of the first book, and the files of an epic. */
export const digitalOrders = state(() => [earlier(13, '1000105', '1'), earlier(9, '23')])

interface Bill {
  member: string
  /** What happens when the payment service reports it as paid. */
  paid: () => void
}

const bills = state(() => new Map<string, Bill>())

let counted = 0

/** What every order of every kind is known by. */
export function newOrder() {
  counted += 1
  return { ddan_id: counted, number: `${Date.now()}${String(counted).padStart(4, '0')}` }
}

const now = () => new Date().toISOString().slice(0, 19).replace('T', ' ')

/** The payment data of an order, for whoever sells something. */
export function bill(world: World, order_num: string, member: unknown, paid: () => void) {
  bills(world).set(order_num, { member: text(member), paid })
  return { order_num, notify_url: `${settings.backend}payment/notify` }
}

/** Has this member bought it? `bought` names what its order named: `isBought(world, member_id, 9, { book_id })`. */
export const isBought = (world: World, member: unknown, productlx: number, bought: { book_id?: unknown, ztable_id?: unknown }) =>
  digitalOrders(world).some((order) => order.status === 3 && order.member_id === text(member) && order.productlx === productlx
    && (['book_id', 'ztable_id'] as const).every((name) => bought[name] === undefined || order[name] === text(bought[name])))

const unknownOrder = () => refuse({ mn: 'ᠵᠠᠬᠢᠶᠠᠯᠠᠭ\u180Eᠠ ᠦᠭᠡᠢ', zh: '订单不存在' }, 400)

function payable(world: World, order: DigitalOrder) {
  return {
    ...bill(world, order.number, order.member_id, () => Object.assign(order, { status: 3, pay_time: now() })),
    // A whole video topic may be watched for some time.
    ...(order.productlx === 4 ? { timeall: 120 } : {}),
  }
}

export const orders: Endpoints = {
  'api/web/v3/vlmbookpay/addnumberddanweb': (call) => {
    const { params, world } = call
    const order: DigitalOrder = {
      ...newOrder(),
      member_id: text(memberOf(call).member_id),
      ddlx: 2,
      productlx: number(params.productlx),
      book_id: text(params.book_id),
      ztable_id: text(params.ztable_id),
      status: 2,
      pay_price: '9.90',
      order_time: now(),
      pay_time: '',
    }
    digitalOrders(world).push(order)
    return payable(world, order)
  },

  'api/web/v3/vlmbookpay/numberddanzhifuweb': (call) => {
    const member = text(memberOf(call).member_id)
    const order = digitalOrders(call.world).find(({ ddan_id }) => ddan_id === number(call.params.ddan_id))
    if (order?.member_id !== member) throw unknownOrder()
    if (order.status === 3) throw refuse({ mn: 'ᠮᠥᠩᠭᠥ\u202Fᠪᠡᠨ ᠥᠭᠴᠡᠢ', zh: '订单已支付' }, 400)
    return payable(call.world, order)
  },

  'api/web/v3/vlmbookpay/find': (call) => {
    const order_num = text(call.params.order_num)
    if (bills(call.world).get(order_num)?.member !== text(memberOf(call).member_id)) throw unknownOrder()
    return { order_num }
  },

  'api/web/v3/ddan/ddanlistweb': (call) => {
    const { params, world } = call
    const member = text(memberOf(call).member_id)
    const rows = digitalOrders(world).filter(({ member_id, status }) => member_id === member && (!params.status || status === number(params.status)))
    return paged(rows.toReversed(), params)
  },

  /** Where the payment service reports. */
  'payment/notify': ({ params, world }) => {
    bills(world).get(text(params.order_num))?.paid()
    return null
  },

  'api/web/v1/vlmrechargerecord/vlmapppay': ({ params, world }) => bill(world, newOrder().number, params.member_id, () => undefined),
  'api/web/v1/vlmrechargerecord/vlmfind': () => null,
}
