import { until } from '@vueuse/core'
import { failed, succeeded, textOf, type Params } from '@/core/clients'
import { asMember } from '@/core/entrance/members'
import { ask, covered, say, showToastMask } from '@/core/feedback'
import type { Query } from '@/core/navigation/query'
import { back, currentPath, currentQuery, replace } from '@/core/navigation/router'
import { things } from '@/core/navigation/things'
import { turnNow } from '@/core/navigation/visit'
import { store } from '@/core/store'
import type { Id } from '@/core/store/types'
import { confirmRecharge, orderItem, orderRecharge, reopenOrder, type Item } from './api'
import { ledgers, type Outcome } from './ledgers'
import { isOpen, look, openFor, soon } from './open'
import type { OrderLine } from './orderLines'
import { payments } from './paid'
import { pay, type Sale } from './payment'
import { earlierPaid, edition, open, paidTexts, pathOf, wayBack } from './wayBack'

/** The same isn't sold while its payment is open, unless the reader wants to pay once more. Yields nothing when it may be sold. */
async function earlierOutcome({ things, lead }: Sale): Promise<Outcome | undefined> {
  const earlier = openFor(things)
  await soon(Promise.all(earlier.map(look)))
  const unsure = () => openFor(things).filter(({ isPaid }) => !isPaid).length
  let maySell = !openFor(things).length
  if (unsure()) {
    showToastMask(false)
    const question = { mn: 'ᠮᠥᠩᠭᠥ ᠥᠭᠭᠦᠭᠰᠡᠨ\u202Fᠢ ᠪᠠᠲᠤᠯᠠᠭ\u180Eᠠ ᠦᠭᠡᠢ ᠪᠠᠶᠢᠨ\u180Eᠠ ᠂ ᠲᠠᠬᠢᠨ ᠮᠥᠩᠭᠥ ᠥᠭᠬᠦ ᠤᠤ ？', zh: '上一笔支付尚未确认，要再次支付吗？' }
    maySell = await ask(question, { grave: true, moot: until(unsure).toBe(0) })
    showToastMask(maySell)
  } else if (!maySell) say({ mn: `${paidTexts.mn} ᠂ ᠲᠦᠷ ᠬᠦᠯᠢᠶᠡᠭᠡᠷᠡᠢ`, zh: '支付成功，正在确认，请稍候' })
  const paid = earlier.find((payment) => !isOpen(payment) && payments.value.includes(payment.order_num))
  if (!paid) return maySell ? undefined : 'cancelled'
  say(earlierPaid)
  await lead(paid, true)
  return 'paid'
}

/** The turn in which something is being ordered. */
let ordering = -1

/**
 * The one way to buy. Only members buy, and one thing at a time: until its order goes to the phone, another press counts
 * as cancelled. Who turned away while the order was made doesn't go on to pay it, and can buy something else.
 */
export async function purchase(sale: Sale): Promise<Outcome> {
  if (ordering === turnNow()) {
    say({ mn: 'ᠡᠮᠦᠨᠡᠬᠢ ᠬᠤᠳᠠᠯᠳᠤᠨ ᠠᠪᠤᠯᠲᠠ ᠳᠠᠭᠤᠰᠤᠭ\u180Eᠠ ᠦᠭᠡᠢ ᠪᠠᠶᠢᠨ\u180Eᠠ ᠂ ᠲᠦᠷ ᠬᠦᠯᠢᠶᠡᠭᠡᠷᠡᠢ', zh: '上一笔购买尚未完成，请稍候' })
    return 'cancelled'
  }
  if (!asMember(() => true)) return 'cancelled'
  const answer = covered(async () => await earlierOutcome(sale) ?? sale.order())
  ordering = turnNow()
  const [reply, here] = await answer
  if (here) ordering = -1
  if (typeof reply === 'string') return reply
  if (!succeeded(reply) || !reply.data) {
    const why = !failed(reply) && (sale.saysWhy || reply.code === 300) ? textOf(reply.message, store.lang) : ''
    say(why ? { mn: why, zh: why } : ledgers.orders.texts.failed, 1000)
    return 'failed'
  }
  if (here) return pay(reply.data, sale)
  say(ledgers[sale.ledger].texts.cancelled, 2000)
  return 'cancelled'
}

/** By code and number. Recitations have no code, and share the number of their text. */
export const thingOf = ({ productlx, book_id, ztable_id }: Record<'productlx' | 'book_id', Id> & { ztable_id?: Id }) => `${productlx}/${Number(productlx) ? book_id : ztable_id}`

/** Leads back to digital content. */
const leadBack = (productlx: number, query: Query = {}, literature = false): Sale['lead'] => async ({ timeall }) => {
  const marks = { ispayTure: true, timeStamp: String(Math.floor(Date.now() / 1000)) }
  const { said, ms, to } = wayBack({ productlx, path: currentPath(), edition: edition(), literature, minutes: timeall || 0, query, marks })
  say(said, ms)
  if (to === 'back') back()
  else if (to) await open(to)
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
export const buyDigital = (item: Item, { query = currentQuery(), literature, answered }: Return = {}) => purchase({
  things: [thingOf(item)],
  ledger: 'digitalOrders',
  order: () => orderItem(item).finally(answered),
  lead: leadBack(item.productlx, query, literature),
})

/** Pays a digital order that still waits for its payment, and leads to the reader's orders. */
export const payExisting = ({ ddan_id, number, ztable_id, booklist = [] }: { ddan_id: Id, number: string, ztable_id?: Id, booklist?: OrderLine[] }) => purchase({
  things: [number, ...booklist.map((line) => thingOf({ ...line, ztable_id }))],
  ledger: 'digitalOrders',
  order: () => reopenOrder(ddan_id),
  lead: leadBack(0),
  saysWhy: true,
})

/** Pays printed books and goods, and leads to the reader's orders. */
export const wechatPayFunction = (sale: Pick<Sale, 'things' | 'order'>) =>
  purchase({ ...sale, ledger: 'orders', lead: () => replace(pathOf(things.orders)), saysWhy: true })

/** Orders and pays a recharge, such as a membership. The screen stays; when the confirmation fails, the personal centre tells how things stand. */
export const plusReady = (recharge: Params & { lang?: string }) => purchase({
  things: ['recharge'],
  ledger: 'recharges',
  order: () => orderRecharge(recharge),
  lead: async ({ order_num }, isKnown) => isKnown || await confirmRecharge(order_num) || replace(recharge.lang ? pathOf(things.member) : '/'),
})
