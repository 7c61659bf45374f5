import { settings } from '@/settings'
import { findBook } from '../books/data/books'
import { memberOf } from '../member/members'
import { number, refuse, text, type Bilingual, type Call, type Endpoints } from '../endpoint'
import type { Room } from '../resources'
import { state, type World } from '../world'

/** What an order says of a digital thing. */
export interface SoldItem {
  name_lang: Bilingual
  /** Encrypted. */
  img?: string
  price?: string
  /** Whether who asks has it already, with something else that they bought; without it, one like it was bought. */
  owned?: (call: Call) => boolean
}

/** A room's digital things by product code, for the orders that name them. */
export type Sold = Record<number, (order: { book_id: string, ztable_id: string }) => SoldItem | undefined>

/** A digital order. What it names is kept as it was sent. */
export interface DigitalOrder {
  ddan_id: number
  number: string
  member_id: string
  ddlx: 2
  productlx: number
  book_id: string
  ztable_id: string
  item: SoldItem
  /** 2 unpaid, 3 paid */
  status: 2 | 3
  pay_price: string
  order_time: string
  pay_time: string
}

/** What a member owned, or had ordered, before anyone bought anything here. */
const earlier = (productlx: number, book_id: string, book: number, more: Partial<DigitalOrder> = {}): DigitalOrder => ({
  ...newOrder(), member_id: '501', ddlx: 2, productlx, book_id, ztable_id: productlx === 13 ? text(book) : '', status: 3, pay_price: '2.00',
  order_time: '2026-11-02 20:15:08', pay_time: '2026-11-02 20:15:31', item: { name_lang: findBook(book)?.namelang ?? { mn: '', zh: '' }, img: findBook(book)?.imgm }, ...more,
})

/** A chapter of the first book, the files of an epic, an album, and a picture book that still waits for its payment. */
export const digitalOrders = state(() => [
  earlier(13, '1000105', 1),
  earlier(9, '23', 23),
  earlier(33, '4', 0, { pay_price: '18.00', item: { name_lang: { mn: 'ᠮᠣᠷᠢᠨ ᠬᠤᠭᠤᠷ\u202Fᠤᠨ ᠡᠭᠡᠰᠢᠭ', zh: '马头琴的声音' } } }),
  earlier(9, '67', 67, { status: 2, pay_price: '12.00', order_time: '2026-12-20 18:30:00', pay_time: '' }),
])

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

/** The time on the shop's clock, or so many minutes later. */
export function clock(later = 0): string {
  const now = new Date()
  return new Date(now.getTime() + (later - now.getTimezoneOffset()) * 60_000).toISOString().slice(0, 19).replace('T', ' ')
}

/** The payment data of an order, for whoever sells something; `amount` is told to who pays, in yuan. */
export function bill(world: World, order_num: string, member: unknown, paid: () => void, amount = '') {
  bills(world).set(order_num, { member: text(member), paid })
  return {
    order_num, amount, notify_url: `${settings.backend}payment/notify`,
    // What WeChat has signed for this order.
    appid: 'wx0000000000000000', partnerid: '1900000109', prepayid: `wx${order_num}`, package: 'Sign=WXPay', noncestr: 'stand-in', timestamp: 1_767_225_600, sign: 'stand-in',
  }
}

/** Has this member bought it? `bought` names what its order named: `isBought(world, member_id, 9, { book_id })`. */
export const isBought = (world: World, member: unknown, productlx: number, bought: { book_id?: unknown, ztable_id?: unknown }) =>
  digitalOrders(world).some((order) => order.status === 3 && order.member_id === text(member) && order.productlx === productlx
    && (['book_id', 'ztable_id'] as const).every((name) => bought[name] === undefined || order[name] === text(bought[name])))

const alreadyBought = () => refuse({ mn: 'ᠨᠢᠭᠡᠨᠲᠡ ᠬᠤᠳᠠᠯᠳᠤᠨ ᠠᠪᠴᠠᠢ', zh: '已购买，无需再次付款' })
export const unknownOrder = () => refuse({ mn: 'ᠵᠠᠬᠢᠶᠠᠯᠠᠭ\u180Eᠠ ᠦᠭᠡᠢ', zh: '订单不存在' }, 400)
export const alreadyPaid = () => refuse({ mn: 'ᠮᠥᠩᠭᠥ\u202Fᠪᠡᠨ ᠥᠭᠴᠡᠢ', zh: '订单已支付' }, 400)

function payable(world: World, order: DigitalOrder) {
  return {
    ...bill(world, order.number, order.member_id, () => Object.assign(order, { status: 3, pay_time: clock() }), order.pay_price),
    // A whole video topic may be watched for some time.
    ...(order.productlx === 4 ? { timeall: 120 } : {}),
  }
}

/** Digital orders; the rooms tell what they sell. */
export function ordersOf(rooms: Room[]): Endpoints {
  const sold: Sold = Object.assign({}, ...rooms.map((room) => room.sold))

  /** What is sold; nobody pays for it twice. */
  function itemOf(call: Call, { productlx, ...named }: Pick<DigitalOrder, 'productlx' | 'book_id' | 'ztable_id'>): SoldItem {
    const item = sold[productlx]?.(named) ?? { name_lang: { mn: '', zh: '' } }
    const { owned = ({ world }) => isBought(world, memberOf(call).member_id, productlx, { book_id: named.book_id }) } = item
    if (owned(call)) throw alreadyBought()
    return item
  }

  return {
    'api/web/v3/vlmbookpay/addnumberddanweb': (call) => {
      const { params, world } = call
      const productlx = number(params.productlx)
      const named = { book_id: text(params.book_id), ztable_id: text(params.ztable_id) }
      const item = itemOf(call, { productlx, ...named })
      const order: DigitalOrder = {
        ...newOrder(), member_id: text(memberOf(call).member_id), ddlx: 2, productlx, ...named, item, status: 2, pay_price: item.price ?? '9.90', order_time: clock(), pay_time: '',
      }
      digitalOrders(world).push(order)
      return payable(world, order)
    },

    'api/web/v3/vlmbookpay/numberddanzhifuweb': (call) => {
      const member = text(memberOf(call).member_id)
      const order = digitalOrders(call.world).find(({ ddan_id }) => ddan_id === number(call.params.ddan_id))
      if (order?.member_id !== member) throw unknownOrder()
      if (order.status === 3) throw alreadyPaid()
      itemOf(call, order)
      return payable(call.world, order)
    },
  }
}

export const paying: Endpoints = {
  'api/web/v3/vlmbookpay/find': (call) => {
    const order_num = text(call.params.order_num)
    if (bills(call.world).get(order_num)?.member !== text(memberOf(call).member_id)) throw unknownOrder()
    return { order_num }
  },

  /** Where the payment service reports. */
  'payment/notify': ({ params, world }) => {
    bills(world).get(text(params.order_num))?.paid()
    return null
  },
}
