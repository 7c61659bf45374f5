import { failed, succeeded, textOf, type ClientReply, type Params } from '@/core/clients'
import { asMember } from '@/core/entrance/members'
import { covered, say } from '@/core/feedback'
import type { Query } from '@/core/navigation/query'
import { currentQuery } from '@/core/navigation/router'
import { turnNow } from '@/core/navigation/visit'
import { store } from '@/core/store'
import type { Id } from '@/core/store/types'
import { orderItem, orderRecharge, reopenOrder, type Item, type PaymentData } from './api'
import { orders, recharges, type Ledger, type Outcome } from './ledgers'
import { hold, isHeld, numbrPayFunction, payRecharge } from './payment'
import { askUnknown } from './unknown'

export interface Purchase {
  /** Asks the back-end for an order that can be paid. */
  order: () => Promise<ClientReply<PaymentData>>
  pay: (data: PaymentData) => Promise<Outcome>
  /** Where it stands; among the orders, when nothing is said. */
  ledger?: Ledger
  /** The back-end's refusals of this order (400) are written for readers. */
  saysWhy?: boolean
}

function tellRefusal(reply: ClientReply, saysWhy: boolean) {
  const why = !failed(reply) && (saysWhy || reply.code === 300) ? textOf(reply.message, store.lang) : ''
  say(why ? { mn: why, zh: why } : orders.texts.failed, 1000)
}

/**
 * The one way to buy. Only members buy, and one thing at a time: until the first purchase has ended, another
 * press counts as cancelled. Who turned away while the order was made doesn't go on to pay it, and can buy something
 * else. A payment that has arrived by now comes first: it may have been for the same thing.
 */
export async function purchase({ order, pay, ledger = orders, saysWhy = false }: Purchase): Promise<Outcome> {
  if (isHeld()) {
    say({ mn: 'ᠡᠮᠦᠨᠡᠬᠢ ᠬᠤᠳᠠᠯᠳᠤᠨ ᠠᠪᠤᠯᠲᠠ ᠳᠠᠭᠤᠰᠤᠭ\u180Eᠠ ᠦᠭᠡᠢ ᠪᠠᠶᠢᠨ\u180Eᠠ ᠂ ᠲᠦᠷ ᠬᠦᠯᠢᠶᠡᠭᠡᠷᠡᠢ', zh: '上一笔购买尚未完成，请稍候' })
    return 'cancelled'
  }
  if (!asMember(() => true)) return 'cancelled'
  let pays = false
  const ordered = covered(async () => (await askUnknown() ? null : order()))
  const turn = turnNow()
  const end = hold(() => pays || turn === turnNow())
  try {
    const [reply, here] = await ordered
    if (!reply) return 'cancelled'
    if (!succeeded(reply) || !reply.data) {
      tellRefusal(reply, saysWhy)
      return 'failed'
    }
    pays = here
    if (here) return await pay(reply.data)
    say(ledger.texts.cancelled, 2000)
    return 'cancelled'
  } finally {
    end()
  }
}

export interface Return {
  /** The query to come back with; that of the screen on show, when nothing is said. */
  query?: Query
  /** Bought inside the literature reader. */
  literature?: boolean
  /** The order's answer is there, whatever it is. */
  answered?: () => void
}

/** Buys digital content and leads the reader back to it. */
export function buyDigital(item: Item, { query = currentQuery(), literature = false, answered }: Return = {}) {
  const returnQuery = JSON.stringify(query)
  return purchase({
    order: () => orderItem(item).finally(answered),
    pay: (data) => numbrPayFunction(data, item.productlx, data.timeall || 0, returnQuery, literature),
  })
}

/** Pays a digital order that still waits for its payment, and leads to the reader's orders. */
export const payExisting = ({ ddan_id }: { ddan_id: Id }) => purchase({
  order: () => reopenOrder(ddan_id),
  pay: (data) => numbrPayFunction(data, 0, data.timeall || 0, ''),
  saysWhy: true,
})

/** Orders and pays a recharge, such as a membership. */
export const plusReady = (recharge: Params & { lang?: string }) => purchase({
  order: () => orderRecharge(recharge),
  ledger: recharges,
  pay: (data) => payRecharge(data, recharge.lang),
})
