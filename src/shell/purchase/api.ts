import { $http, $httpsencrypt, failure, memberId, patience, send, succeeded, type ClientReply, type Params } from '@/core/clients'
import type { Bilingual, Id } from '@/core/store/types'
import { settings } from '@/settings'
import { isUnpaid } from './products'
import type { Ware } from './ware'

/** Goes to the phone's payment service as it came; only these members are the application's business. */
export type PaymentData = Params & { order_num: string, timeall?: Id }

export interface Item {
  /** What kind of thing is bought. */
  productlx: number
  book_id: Id
  /** The work that it belongs to. */
  ztable_id?: Id
}

/** How long an order may take, in ms: nothing else can be bought meanwhile. One whose answer is lost stays unpaid. */
export const orderPatience = 20_000
const ordering = { timeout: orderPatience }

export const orderItem = ({ productlx, book_id, ztable_id = '' }: Item) =>
  $httpsencrypt.post<PaymentData>('api/web/v3/vlmbookpay/addnumberddanweb', {
    member_id: memberId(), open_id: '', isapp: 2, ddlx: 2, productlx, ztable_id, book_id,
  }, ordering)

export const reopenOrder = (ddan_id: Id) =>
  $httpsencrypt.post<PaymentData>('api/web/v3/vlmbookpay/numberddanzhifuweb', { member_id: memberId(), open_id: '', ddan_id, isapp: 2 }, ordering)

/* The cart */

/** Whatever is sold by the piece, as its price tells it. */
export interface Priced {
  price?: Id | null
  /** Empty when nothing is taken off. */
  discount_price?: Id | null
  num?: Id | null
}

export interface CartLine extends Priced {
  ddan_id: Id
  productlx: 1 | 2
  book_id: Id
  library_id?: Id
  purchase_batch_id?: Id
  img?: string
  name_lang?: Partial<Bilingual>
  author_name?: Partial<Bilingual>
  press_name?: Partial<Bilingual>
  library_name?: Partial<Bilingual>
  reserve?: number
  library_lx?: Id
  libidarr?: unknown
}

export const askCart = (condition: Params) => $httpsencrypt.post<CartLine[]>('api/web/v3/ddan/gwclistweb', { member_id: memberId() || null, ...condition })

/** Sets how many copies lie in the cart. */
export const fillCart = ({ book_id, library_id = null, purchase_batch_id, productlx }: Ware, num: number, timeout?: number) =>
  $httpsencrypt.post('api/web/v3/ddan/addgwcweb', { book_id, member_id: memberId(), library_id, num, purchase_batch_id, productlx }, { press: true, timeout })

/* What was paid. The purchase tells what these answers mean: a failed one says nothing by itself. */

const quiet = { quiet: true, timeout: patience }

export const confirmOrder = (order_num: string) => $httpsencrypt.post('api/web/v3/vlmbookpay/find', { order_num }, quiet)

/** Whether an order is known as paid; false also when nobody could be asked. One that waited for long stands further back. */
export async function askPaid(order_num: string, page = 1): Promise<boolean> {
  const reply = await $httpsencrypt.post<{ number: string, status: Id }[]>('api/web/v3/ddan/ddanlistweb', { member_id: memberId(), library_id: '', status: '', page, ddlx: '' }, quiet)
  if (!succeeded(reply) || !Array.isArray(reply.data)) return false
  const order = reply.data.find(({ number }) => number === order_num)
  if (order) return !isUnpaid(order)
  return page < Number(reply.pages?.last_page) && askPaid(order_num, page + 1)
}

/** A recharge stands among the member's records once it is paid. */
export async function askRecharged(order_num: string): Promise<boolean> {
  const reply = await $http.get<{ order_num?: string }[]>('api/web/v1/vlmrechargerecord/index', { params: { member_id: memberId() || null, page: 1, per_page: 10 }, ...quiet })
  return succeeded(reply) && Array.isArray(reply.data) && reply.data.some((recharge) => recharge.order_num === order_num)
}

/** Recharges are posted as they are, without what other requests carry. */
export const orderRecharge = (recharge: Params): Promise<ClientReply<PaymentData>> =>
  send<ClientReply<PaymentData>>({ method: 'post', url: `${settings.backend}api/web/v1/vlmrechargerecord/vlmapppay`, data: recharge, ...ordering })
    .then((reply) => (succeeded(reply) ? reply : failure))
    .catch(() => failure)

/** Whether the confirmation came through. */
export const confirmRecharge = (order_num: string): Promise<boolean> =>
  send({ method: 'post', url: `${settings.backend}api/web/v1/vlmrechargerecord/vlmfind`, params: { order_num } }).then(() => true, () => false)
