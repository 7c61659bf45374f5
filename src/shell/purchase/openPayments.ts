import { until, useEventListener, useTimeoutFn } from '@vueuse/core'
import { nextTick } from 'vue'
import { phone, type PaymentOutcome } from '@/platform'
import { ask, covered, isAwaited, say } from '@/core/feedback'
import { topNow } from '@/core/navigation/layers'
import { turnNow } from '@/core/navigation/visit'
import { store } from '@/core/store'
import type { OpenPayment } from '@/core/store/types'
import { ledgers } from './ledgers'
import { announcePaid } from './paid'
import { earlierPaid, paidTexts } from './wayBack'

/*
 * A payment is open while nobody knows for certain how it ended. For an hour, what was paid or may have been is sold again
 * only to who says "yes"; who presses for digital content that was paid is led to it.
 *
 *   its order goes to the phone                      it opens
 *   the phone says that it failed or was cancelled   it is forgotten, and no other try at its order
 *   the phone says that it was paid                  the reader is told and led on; it stays open for the back-end
 *   the back-end knows it as paid                    it closes; the reader is told and led on, unless they were
 *   an hour has passed, or its reader signs out      it is forgotten
 *
 * Its record outlives a restart.
 */

const hour = 3_600_000
const recent = () => store.openPayments.filter(({ begun }) => Date.now() - begun < hour)
/** An order is paid at whichever try. */
const learn = ({ order_num }: OpenPayment, paid: OpenPayment['paid']) =>
  store.keep('openPayments', recent().map((payment) => (payment.order_num === order_num ? { ...payment, paid } : payment)))
export const forget = ({ begun }: OpenPayment) => store.keep('openPayments', recent().filter((payment) => payment.begun !== begun))

/** The payments of the last hour for any of these things; an order is one of its own. */
export const paymentsFor = (things: string[]) => recent().filter((payment) => payment.things.some((thing) => things.includes(thing)))
/** Who says by now that it was paid; nothing once it has failed, or its reader has gone. */
export const paidBy = ({ begun }: OpenPayment) => recent().find((payment) => payment.begun === begun)?.paid
export const isUnsure = (payment: OpenPayment) => paidBy(payment) === 'nobody'
export const isOpen = ({ order_num }: OpenPayment) => paymentsFor([order_num]).some(({ paid }) => paid !== 'back-end')

export function begin(begun: Pick<OpenPayment, 'order_num' | 'timeall' | 'things' | 'ledger'>): OpenPayment {
  const payment: OpenPayment = { ...begun, things: [begun.order_num, ...begun.things], begun: Date.now(), paid: 'nobody' }
  store.keep('openPayments', [...recent(), payment])
  return payment
}

/** Nobody waits longer for what the back-end says of a payment. */
export const soon = <Answer>(answer: Promise<Answer>) => Promise.race([answer, new Promise<void>((over) => window.setTimeout(over, 3000))])

/* The way on, for who still has before them what they had when they paid. */

export type Lead = (payment: OpenPayment, isConfirmed: boolean) => unknown

interface Way {
  lead: Lead
  /** What the reader had before them, and in which turn. */
  top: unknown
  turn: number
  /** A question about the payment doesn't count as something else: it closes by itself. */
  question?: Promise<unknown>
}

const ways = new Map<string, Way>()
export const leadFromHere = ({ order_num }: OpenPayment, lead: Lead) => ways.set(order_num, { lead, top: topNow(), turn: turnNow() })
/** Another press for the same leads another way. */
export const stillLeads = ({ order_num }: OpenPayment, lead: Lead) => ways.get(order_num)?.lead === lead

async function wayOf({ order_num }: OpenPayment): Promise<Way | undefined> {
  const way = ways.get(order_num)
  await way?.question
  await nextTick()
  // Who has pressed for something else since waits for that.
  const isBusy = isAwaited() && way?.turn !== turnNow()
  return way?.top === topNow() && !isBusy ? way : undefined
}

/** What was bought comes anew, and its reader is led on, once. */
async function goOn(payment: OpenPayment, isConfirmed: boolean) {
  const way = await wayOf(payment)
  ways.delete(payment.order_num)
  announcePaid(payment)
  await way?.lead(payment, isConfirmed)
}

const tellPaid = async (payment: OpenPayment) => say(await wayOf(payment) ? paidTexts : earlierPaid)

/** Asks what only matters while nobody knows how any of these ended. */
export function askMeanwhile(payments: OpenPayment[], ...[texts, options]: Parameters<typeof ask>): Promise<boolean> {
  const question = ask(texts, { ...options, moot: until(() => payments.every(isUnsure)).toBe(false) })
  payments.forEach(({ order_num }) => Object.assign(ways.get(order_num) ?? {}, { question }))
  return question
}

/* How it ended */

/** The phone's word, whenever it comes. It counts for nothing once the payment has closed. */
export async function hear(payment: OpenPayment, outcome: PaymentOutcome): Promise<PaymentOutcome> {
  const { confirm, hasPaid, texts } = ledgers[payment.ledger]
  if (!isOpen(payment)) return outcome
  if (outcome !== 'paid') {
    forget(payment)
    say(texts[outcome], 2000)
    return outcome
  }
  learn(payment, 'phone')
  await tellPaid(payment)
  const confirmed = soon(confirm(payment.order_num))
  const isConfirmed = await wayOf(payment) ? (await covered(() => confirmed))[0] : await confirmed
  // Asked before what was bought comes anew: when it is known, that is as it will stay.
  const isKnown = hasPaid(payment.order_num)
  await goOn(payment, isConfirmed !== false)
  void isKnown.then((known) => void (known && isOpen(payment) ? learn(payment, 'back-end') : follow(payment)))
  return outcome
}

async function askBackend(payment: OpenPayment): Promise<boolean> {
  const { confirm, hasPaid } = ledgers[payment.ledger]
  await soon(confirm(payment.order_num))
  const known = await hasPaid(payment.order_num)
  if (known && isOpen(payment)) {
    const isTold = !isUnsure(payment)
    learn(payment, 'back-end')
    if (!isTold) await tellPaid(payment)
    await goOn(payment, true)
  }
  return known
}

const asking = new Map<string, Promise<boolean>>()

/** Whether the back-end knows it as paid. Whoever asks meanwhile waits for the same answer, and for what follows it. */
export function look(payment: OpenPayment): Promise<boolean> {
  const { order_num } = payment
  const answer = asking.get(order_num) ?? askBackend(payment).finally(() => asking.delete(order_num))
  asking.set(order_num, answer)
  return answer
}

export const lookForAll = (payments: OpenPayment[]) => soon(Promise.all(payments.map(look)))

/** Ends after so long, or when the reader or the network comes back; yields whether they have. */
const nextOccasion = (ms: number) => new Promise<boolean>((go) => {
  const end = (isBack: boolean) => {
    ends.forEach((stop) => stop())
    go(isBack)
  }
  const ends = [phone.on('resume', () => end(true)), useEventListener('online', () => end(true)), useTimeoutFn(() => end(false), ms).stop]
})

/** Looks ever more seldom while it is open. */
export async function follow(payment: OpenPayment) {
  for (let wait = 5000; isOpen(payment);) {
    wait = await nextOccasion(wait) ? 5000 : 2 * wait
    if (isOpen(payment)) await look(payment)
  }
}

/** The phone may have ended the application while the payment service was in front. */
export const followAll = () => recent().filter(isOpen).forEach((payment) => void look(payment).then(() => follow(payment)))
