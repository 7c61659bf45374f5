import { useEventListener, useTimeoutFn } from '@vueuse/core'
import { watch } from 'vue'
import { phone } from '@/platform'
import { say } from '@/core/feedback'
import { store } from '@/core/store'
import type { OpenPayment } from '@/core/store/types'
import { ledgers } from './ledgers'
import { announcePaid } from './paid'
import { earlierPaid } from './wayBack'

/*
 * A payment is open from the moment when its order goes to the phone until the phone says that it failed or was cancelled,
 * or the back-end knows it as paid, or an hour has passed. It outlives a restart, and is forgotten with its reader.
 */

const hour = 3_600_000
const allOpen = () => store.openPayments.filter(({ begun }) => Date.now() - begun < hour)
const others = ({ order_num }: OpenPayment) => allOpen().filter((other) => other.order_num !== order_num)
export const keepOpen = (payment: OpenPayment) => store.keep('openPayments', [...others(payment), payment])
export const close = (payment: OpenPayment) => store.keep('openPayments', others(payment))

/** The open payments for any of these things; an order is one of its own. */
export const openFor = (things: string[]) => allOpen().filter((payment) => payment.things.some((thing) => things.includes(thing)))
export const isOpen = ({ order_num }: OpenPayment) => openFor([order_num]).length > 0

/** Nobody waits longer for what the back-end says of a payment. */
export const soon = <Answer>(answer: Promise<Answer>) => Promise.race([answer, new Promise<void>((over) => window.setTimeout(over, 3000))])

/** Whether the back-end knows it as paid. Who finds that out first tells the reader, and whatever is on show comes anew. */
export async function look({ order_num, ledger }: OpenPayment): Promise<boolean> {
  const { confirm, hasPaid } = ledgers[ledger]
  await soon(confirm(order_num))
  const known = await hasPaid(order_num)
  const [payment] = openFor([order_num])
  if (known && payment) {
    close(payment)
    if (!payment.isPaid) say(earlierPaid)
    announcePaid(payment.things)
  }
  return known
}

/** Ends after so long, when the reader or the network comes back, or when more is known of a payment. */
const nextOccasion = (ms: number) => new Promise<void>((go) => {
  const ends = [phone.on('resume', end), useEventListener('online', end), watch(() => store.openPayments, end), useTimeoutFn(end, ms).stop]
  function end() {
    ends.forEach((stop) => stop())
    go()
  }
})

/** Looks ever more seldom while it is open. Yields whether it has arrived. */
export async function follow(payment: OpenPayment): Promise<boolean> {
  for (let wait = 5000; isOpen(payment); wait *= 2) {
    await nextOccasion(wait)
    if (isOpen(payment) && await look(payment)) return true
  }
  return false
}

// The phone may have ended the application while the payment service was in front.
allOpen().forEach((payment) => void follow(payment))
