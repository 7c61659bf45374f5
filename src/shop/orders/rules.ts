import { $t } from '@/core/language/messages'
import type { Bilingual, Edition, Id } from '@/core/store/types'
import { productLabel, type OrderKind } from '@/shell/purchase/products'

/* The lists of orders of the editions, and what an order allows. */

interface Beginning {
  /** Empty: both, one among the other. */
  kind: OrderKind | ''
  /** The reader can change over to the other kind. */
  both: boolean
}

export function beginningOf(edition: Edition, released: boolean): Beginning {
  if (edition === 'child') return { kind: 2, both: false }
  return { kind: edition === 'mn' && !released ? '' : 1, both: released }
}

interface Known {
  ddlx?: Id
  productlx?: Id
  status: Id
}

/** Sent to an address; everything else is read, heard or seen here, and has a label where the order doesn't tell its kind. */
export const isGoods = ({ ddlx, productlx = '' }: Omit<Known, 'status'>) => (ddlx ? Number(ddlx) === 1 : !productLabel(productlx, 'zh'))

export type Act = 'remove' | 'pay' | 'receive' | 'track'

const acts: Record<number, Act[]> = { 2: ['remove', 'pay'], 4: ['receive', 'track'], 5: ['track'] }

export const actsOf = (order: Known) => (acts[Number(order.status)] ?? []).filter((act) => isGoods(order) || act === 'remove' || act === 'pay')

export const actTexts: Record<Act, Bilingual> = {
  remove: { mn: $t('m.delete'), zh: '删除' },
  pay: { mn: $t('m.payment'), zh: '付款' },
  receive: { mn: $t('m.Confirm_receipt'), zh: '确认收货' },
  track: { mn: $t('m.View_Logistics'), zh: '查看物流' },
}

const statusTexts: Record<number, Bilingual> = {
  2: { mn: $t('m.To_be_paid'), zh: '待付款' },
  3: { mn: $t('m.To_be_shipped'), zh: '待发货' },
  4: { mn: $t('m.Shipped'), zh: '已发货' },
  5: { mn: $t('m.Received'), zh: '已收货' },
}
const paid: Bilingual = { mn: $t('m.Paid'), zh: '已付款' }

export const statusOf = (order: Known) => (Number(order.status) === 3 && !isGoods(order) ? paid : statusTexts[Number(order.status)])
