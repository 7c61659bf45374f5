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
 * A payment is open while nobody knows for certain how it ended, and the same isn't sold meanwhile.
 *
 *   its order goes to the phone                      it opens
 *   the phone says that it failed or was cancelled   it closes
 *   the phone says that it was paid                  the reader is told and led on; it stays open for the back-end
 *   the back-end knows it as paid                    it closes; the reader is told and led on, unless they were
 *   an hour has passed, or its reader signs out      it closes
 *
 * Its record outlives a restart.
 */

const hour = 3_600_000
const allOpen = () => store.openPayments.filter(({ begun }) => Date.now() - begun < hour)
const others = ({ order_num }: OpenPayment) => allOpen().filter((other) => other.order_num !== order_num)
const keep = (payment: OpenPayment) => store.keep('openPayments', [...others(payment), payment])
export const close = (payment: OpenPayment) => store.keep('openPayments', others(payment))

/** The open payments for any of these things; an order is one of its own. */
export const openFor = (things: string[]) => allOpen().filter((payment) => payment.things.some((thing) => things.includes(thing)))
/** The record as it is by now. */
const recordOf = ({ order_num }: OpenPayment) => allOpen().find((payment) => payment.order_num === order_num)
/** Neither the phone nor the back-end has said how it ended. */
export const isUnsure = (payment: OpenPayment) => recordOf(payment)?.isPaid === false

export function begin(begun: Pick<OpenPayment, 'order_num' | 'timeall' | 'things' | 'ledger'>): OpenPayment {
  const payment = { ...begun, things: [begun.order_num, ...begun.things], begun: Date.now(), isPaid: false }
  keep(payment)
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
  if (!recordOf(payment)) return outcome
  if (outcome !== 'paid') {
    close(payment)
    say(texts[outcome], 2000)
    return outcome
  }
  const paid = { ...payment, isPaid: true }
  keep(paid)
  await tellPaid(paid)
  const confirmed = soon(confirm(payment.order_num))
  const isConfirmed = await wayOf(paid) ? (await covered(() => confirmed))[0] : await confirmed
  // Asked before what was bought comes anew: when it is known, that is as it will stay.
  const isKnown = hasPaid(payment.order_num)
  await goOn(paid, isConfirmed !== false)
  void isKnown.then((known) => void (known ? close(paid) : follow(paid)))
  return outcome
}

/** Whether the back-end knows it as paid. */
export async function look(payment: OpenPayment): Promise<boolean> {
  const { confirm, hasPaid } = ledgers[payment.ledger]
  await soon(confirm(payment.order_num))
  const known = await hasPaid(payment.order_num)
  const record = recordOf(payment)
  if (known && record) {
    close(record)
    if (!record.isPaid) await tellPaid(record)
    await goOn(record, true)
  }
  return known
}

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
  for (let wait = 5000; recordOf(payment);) {
    wait = await nextOccasion(wait) ? 5000 : 2 * wait
    if (recordOf(payment)) await look(payment)
  }
}

/** The phone may have ended the application while the payment service was in front. */
export const followAll = () => allOpen().forEach((payment) => void look(payment).then(() => follow(payment)))
