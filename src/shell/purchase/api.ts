import { $httpsencrypt, failure, memberId, send, succeeded, type ClientReply, type Params } from '@/core/clients'
import type { Id } from '@/core/store/types'
import { settings } from '@/settings'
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

export const orderItem = ({ productlx, book_id, ztable_id = '' }: Item) =>
  $httpsencrypt.post<PaymentData>('api/web/v3/vlmbookpay/addnumberddanweb', {
    member_id: memberId(), open_id: '', isapp: 2, ddlx: 2, productlx, ztable_id, book_id,
  })

export const reopenOrder = (ddan_id: Id) =>
  $httpsencrypt.post<PaymentData>('api/web/v3/vlmbookpay/numberddanzhifuweb', { member_id: memberId(), open_id: '', ddan_id, isapp: 2 })

/** Sets how many copies lie in the cart. */
export const fillCart = ({ book_id, library_id = null, purchase_batch_id, productlx }: Ware, num: number) =>
  $httpsencrypt.post('api/web/v3/ddan/addgwcweb', { book_id, member_id: memberId(), library_id, num, purchase_batch_id, productlx }, { press: true })

export const confirmOrder = (order_num: string) => $httpsencrypt.post('api/web/v3/vlmbookpay/find', { order_num })

/** Whether the back-end knows an order as paid; false also when it can't be asked. */
export async function askPaid(order_num: string): Promise<boolean> {
  const reply = await $httpsencrypt.post<{ number: string, status: Id }[]>('api/web/v3/ddan/ddanlistweb', { member_id: memberId(), library_id: '', status: '', page: 1, ddlx: '' })
  return succeeded(reply) && Array.isArray(reply.data) && reply.data.some(({ number, status }) => number === order_num && Number(status) > 2)
}

/** Recharges are posted as they are, without what other requests carry. */
export const orderRecharge = (recharge: Params): Promise<ClientReply<PaymentData>> =>
  send<ClientReply<PaymentData>>({ method: 'post', url: `${settings.backend}api/web/v1/vlmrechargerecord/vlmapppay`, data: recharge })
    .then((reply) => (succeeded(reply) ? reply : failure))
    .catch(() => failure)

/** Whether the confirmation came through. */
export const confirmRecharge = (order_num: string): Promise<boolean> =>
  send({ method: 'post', url: `${settings.backend}api/web/v1/vlmrechargerecord/vlmfind`, params: { order_num } }).then(() => true, () => false)
