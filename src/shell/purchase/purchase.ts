import { failed, succeeded, textOf, type Params } from '@/core/clients'
import { asMember } from '@/core/entrance/members'
import { covered, say } from '@/core/feedback'
import type { Query } from '@/core/navigation/query'
import { back, currentPath, currentQuery, replace } from '@/core/navigation/router'
import { things } from '@/core/navigation/things'
import { turnNow } from '@/core/navigation/visit'
import { store } from '@/core/store'
import type { Id, OpenPayment } from '@/core/store/types'
import { orderItem, orderPatience, orderRecharge, reopenOrder, type Item } from './api'
import { ledgers, type Outcome } from './ledgers'
import { families } from './offers'
import { askMeanwhile, isOpen, isUnsure, leadFromHere, lookForAll, paidBy, paymentsFor, type Lead } from './openPayments'
import type { OrderLine } from './orderLines'
import { pay, type Sale } from './payment'
import { earlierPaid, edition, open, pathOf, wayBack } from './wayBack'

/** The turn in which something is being ordered. */
let ordering = -1

/** Until this has ended, another press counts as cancelled, unless the reader turns away. `latest`: nothing else was ordered since. */
async function whileOrdering<Answer>(request: () => Promise<Answer>) {
  const answered = covered(request, orderPatience)
  const own = ordering = turnNow()
  const [answer, here] = await answered
  const latest = own === ordering
  if (here) ordering = -1
  return { answer, here, latest }
}

const confirming = { mn: `${earlierPaid.mn} ᠂ ᠲᠦᠷ ᠬᠦᠯᠢᠶᠡᠭᠡᠷᠡᠢ`, zh: `${earlierPaid.zh}，正在确认，请稍候` }
const payAgain = { mn: 'ᠮᠥᠩᠭᠥ ᠥᠭᠭᠦᠭᠰᠡᠨ\u202Fᠢ ᠪᠠᠲᠤᠯᠠᠭ\u180Eᠠ ᠦᠭᠡᠢ ᠪᠠᠶᠢᠨ\u180Eᠠ ᠂ ᠲᠠᠬᠢᠨ ᠮᠥᠩᠭᠥ ᠥᠭᠬᠦ ᠤᠤ ？', zh: '上一笔支付尚未确认，要再次支付吗？' }
const paidAgain = { mn: `${earlierPaid.mn} ᠂ ᠲᠠᠬᠢᠨ ᠮᠥᠩᠭᠥ ᠥᠭᠬᠦ ᠤᠤ ？`, zh: `${earlierPaid.zh}，要再次支付吗？` }

/**
 * What becomes of a press for something that was paid within the hour, or may have been. The back-end is asked first. Who
 * hears only now how it ended, or has paid what nobody needs twice, isn't sold it again; anybody else is asked. Yields
 * nothing after a "yes".
 */
async function earlierOutcome(earlier: OpenPayment[], { things, lead, ledger }: Sale): Promise<Outcome | undefined> {
  const untold = earlier.filter(isUnsure)
  const leadOn: Lead = async (...paid) => {
    await lead(...paid)
    say(earlierPaid)
  }
  const { here } = await whileOrdering(() => {
    untold.forEach((payment) => leadFromHere(payment, leadOn))
    return lookForAll(earlier.filter(isOpen))
  })
  const { once } = ledgers[ledger]
  const paid = (by: OpenPayment['paid']) => earlier.find((payment) => paidBy(payment) === by && (once || things.includes(payment.order_num)))
  const known = paid('back-end')
  if (known) {
    // Whoever hears of it only now has been led on.
    if (here && !untold.includes(known)) await leadOn(known, true)
    return 'paid'
  }
  if (here && paid('phone')) say(confirming)
  else if (here && untold.every(isUnsure) && await askMeanwhile(untold, untold.length ? payAgain : paidAgain, { grave: true })) return undefined
  return untold.some((payment) => paidBy(payment) === 'back-end') ? 'paid' : 'cancelled'
}

/** Whether the payment of an order is open: it must stay, and its reader hears so. */
export function isBeingPaid(order_num: string): boolean {
  // What nobody has heard of for ten minutes was left in WeChat.
  const open = paymentsFor([order_num]).filter((payment) => isOpen(payment) && (!isUnsure(payment) || Date.now() - payment.begun < 600_000))
  if (open.length) say(ledgers.orders.texts.unknown)
  void lookForAll(open)
  return open.length > 0
}

/**
 * The one way to buy. Only members buy, and one thing at a time, until its order goes to the phone. Who turned away while
 * the order was made doesn't go on to pay it, and can buy something else.
 */
export async function purchase(sale: Sale): Promise<Outcome> {
  if (ordering === turnNow()) {
    say({ mn: 'ᠡᠮᠦᠨᠡᠬᠢ ᠬᠤᠳᠠᠯᠳᠤᠨ ᠠᠪᠤᠯᠲᠠ ᠳᠠᠭᠤᠰᠤᠭ\u180Eᠠ ᠦᠭᠡᠢ ᠪᠠᠶᠢᠨ\u180Eᠠ ᠂ ᠲᠦᠷ ᠬᠦᠯᠢᠶᠡᠭᠡᠷᠡᠢ', zh: '上一笔购买尚未完成，请稍候' })
    return 'cancelled'
  }
  if (!asMember(() => true)) return 'cancelled'
  const earlier = paymentsFor([...sale.things, ...sale.within ?? []])
  const outcome = earlier.length ? await earlierOutcome(earlier, sale) : undefined
  if (outcome) return outcome
  const unsure = earlier.filter(isUnsure)
  const { answer: [reply], here, latest } = await whileOrdering(() => Promise.all([sale.order(), lookForAll(unsure)]))
  // That is known only since the "yes".
  if (unsure.some((payment) => paidBy(payment) && !isUnsure(payment))) {
    say(earlierPaid)
    return 'paid'
  }
  const ordered = succeeded(reply) ? reply.data : null
  if (!here) {
    // Who buys something else by now would take it for that.
    if (ordered && latest) say(ledgers[sale.ledger].texts.cancelled, 2000)
    return 'cancelled'
  }
  if (!ordered) {
    const why = !failed(reply) && (sale.saysWhy || reply.code === 300) ? textOf(reply.message, store.lang) : ''
    say(why ? { mn: why, zh: why } : ledgers.orders.texts.failed, 1000)
    return 'failed'
  }
  return pay(ordered, sale)
}

/** What a reader made of one book. */
const ofReaders = Object.values(families).map(({ reader }) => reader)

export function thingOf({ productlx, book_id, ztable_id }: Record<'productlx' | 'book_id', Id> & { ztable_id?: Id }): string {
  const code = Number(productlx)
  // Recitations have no code, and share the number of their text.
  if (!code) return `0/${ztable_id}`
  return ofReaders.includes(code) ? `${code}/${book_id}/${ztable_id}` : `${code}/${book_id}`
}

export interface Return {
  /** The query to come back with; that of the screen on show, when nothing is said. */
  query?: Query
  /** Bought inside the literature reader. */
  literature?: boolean
}

/** Pays a digital order and leads back to what it buys; an order that waited for its payment has the code 0. */
const numbrPayFunction = (sale: Pick<Sale, 'things' | 'within' | 'order' | 'saysWhy'>, productlx: number, { query = {}, literature = false }: Return = {}) => purchase({
  ...sale,
  ledger: 'digitalOrders',
  async lead({ timeall }) {
    const marks = { ispayTure: true, timeStamp: String(Math.floor(Date.now() / 1000)) }
    const { said, ms, to } = wayBack({ productlx, path: currentPath(), edition: edition(), literature, minutes: timeall || 0, query, marks })
    say(said, ms)
    if (to === 'back') back()
    else if (to) await open(to)
  },
})

/** Buys digital content, alone or `within` something. `answered` is called when the order's answer is there, whatever it is. */
export const buyDigital = (item: Item, { query = currentQuery(), literature, within = [], answered }: Return & { within?: Item[], answered?: () => void } = {}) =>
  numbrPayFunction({ things: [thingOf(item)], within: within.map(thingOf), order: () => orderItem(item).finally(answered) }, item.productlx, { query, literature })

/** Pays a digital order that still waits for its payment, and leads to the reader's orders. */
export const payExisting = ({ ddan_id, number, ztable_id, booklist = [] }: { ddan_id: Id, number: string, ztable_id?: Id, booklist?: OrderLine[] }) =>
  numbrPayFunction({ things: [number, ...booklist.map((line) => thingOf({ ...line, ztable_id }))], order: () => reopenOrder(ddan_id), saysWhy: true }, 0)

/** Pays printed books and goods, and leads to the reader's orders. */
export const wechatPayFunction = ({ lead, ...sale }: Pick<Sale, 'things' | 'order' | 'lead'>) =>
  purchase({ ...sale, ledger: 'orders', lead: (...paid) => Promise.all([lead(...paid), replace(pathOf(things.orders))]), saysWhy: true })

/** Orders and pays a recharge, such as a membership. The screen stays; when the confirmation fails, the personal centre tells how things stand. */
export const plusReady = (recharge: Params & { lang?: string }) => purchase({
  things: ['recharge'],
  ledger: 'recharges',
  order: () => orderRecharge(recharge),
  lead: (_payment, isConfirmed) => isConfirmed || replace(recharge.lang ? pathOf(things.member) : '/'),
})
