import type { PaymentOutcome } from '@/platform'
import { $t } from '@/core/language/messages'
import type { Query } from '@/core/navigation/query'
import { things, type Thing } from '@/core/navigation/things'
import type { Bilingual } from '@/core/store/types'
import { askPaid, askRecharged, confirmOrder, confirmRecharge } from './api'

/** unknown: nobody could tell how the payment ended, and the reader knows where to look. */
export type Outcome = PaymentOutcome | 'unknown'

/** Where a purchase stands: how the back-end hears of its payment, and what the reader hears who hasn't paid. */
export interface Ledger {
  confirm: (order_num: string) => Promise<unknown>
  hasPaid: (order_num: string) => Promise<boolean>
  /** The list that shows it. */
  list: Thing
  /** What the list is opened with. */
  query?: () => Query
  /** What is bought stays the reader's: nobody wants it twice. */
  once?: true
  texts: Record<Exclude<Outcome, 'paid'>, Bilingual>
}

const failed = { mn: $t('m.payFile'), zh: '支付失败' }

/** Of printed books and goods. */
const orders: Ledger = {
  confirm: confirmOrder,
  hasPaid: askPaid,
  list: things.orders,
  texts: {
    failed,
    cancelled: { mn: 'ᠮᠥᠩᠭᠥ ᠥᠭᠬᠦ\u202Fᠪᠡᠨ ᠪᠣᠯᠢᠪᠠ ᠂ ᠮᠢᠨᠦ ᠵᠠᠬᠢᠶᠠᠯᠠᠭ\u180Eᠠ\u202Fᠳᠤ ᠪᠠᠶᠢᠨ\u180Eᠠ', zh: '支付已取消，订单留在“我的订单”中' },
    unknown: { mn: 'ᠮᠥᠩᠭᠥ ᠥᠭᠭᠦᠭᠰᠡᠨ\u202Fᠢ ᠪᠠᠲᠤᠯᠠᠭ\u180Eᠠ ᠦᠭᠡᠢ ᠪᠠᠶᠢᠨ\u180Eᠠ ᠂ ᠮᠢᠨᠦ ᠵᠠᠬᠢᠶᠠᠯᠠᠭ\u180Eᠠ\u202Fᠶᠢ ᠦᠵᠡᠭᠡᠷᠡᠢ', zh: '支付结果尚未确认，请稍后在“我的订单”中查看' },
  },
}

const digitalOrders: Ledger = { ...orders, once: true, query: () => ({ ddlx: 2 }) }

const recharges: Ledger = {
  confirm: confirmRecharge,
  hasPaid: askRecharged,
  list: things.membership,
  // Each time another one: its records open again.
  query: () => ({ records: Date.now() }),
  texts: {
    failed,
    cancelled: { mn: 'ᠮᠥᠩᠭᠥ ᠥᠭᠬᠦ\u202Fᠪᠡᠨ ᠪᠣᠯᠢᠪᠠ', zh: '支付已取消' },
    unknown: { mn: 'ᠮᠥᠩᠭᠥ ᠥᠭᠭᠦᠭᠰᠡᠨ\u202Fᠢ ᠪᠠᠲᠤᠯᠠᠭ\u180Eᠠ ᠦᠭᠡᠢ ᠪᠠᠶᠢᠨ\u180Eᠠ ᠂ ᠭᠡᠰᠢᠭᠦᠨ\u202Fᠦ ᠲᠥᠪ\u202Fᠢ ᠦᠵᠡᠭᠡᠷᠡᠢ', zh: '支付结果尚未确认，请稍后在会员中心的充值记录中查看' },
  },
}

export const ledgers = { orders, digitalOrders, recharges }
