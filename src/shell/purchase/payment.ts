import { phone, type PaymentOutcome } from '@/platform'
import type { ClientReply } from '@/core/clients'
import type { OpenPayment } from '@/core/store/types'
import type { PaymentData } from './api'
import { ledgers, type Outcome } from './ledgers'
import { askMeanwhile, begin, follow, forget, hear, isUnsure, leadFromHere, look, soon, stillLeads, type Lead } from './openPayments'
import { open, pathOf } from './wayBack'

export interface Sale extends Pick<OpenPayment, 'things' | 'ledger'> {
  /** What holds it: who has bought that has this as well. */
  within?: string[]
  /** Asks the back-end for an order that can be paid. */
  order: () => Promise<ClientReply<PaymentData>>
  /** The back-end's refusals of this order (400) are written for readers. */
  saysWhy?: boolean
  lead: Lead
}

async function findChannel() {
  const channel = (await phone.paymentChannels()).find(({ id }) => id === 'wxpay')
  if (!channel) throw new Error('wxpay')
  return channel
}

/** The reader has been back for a while, and the payment service hasn't said how it ended. */
const silence = () => new Promise<void>((over) => {
  const forget = phone.on('resume', () => {
    forget()
    window.setTimeout(over, 5000)
  })
})

async function tellWhereToLook(payment: OpenPayment) {
  const { texts, list, query } = ledgers[payment.ledger]
  const looks = await askMeanwhile([payment], texts.unknown, { ok: { mn: 'ᠦᠵᠡᠬᠦ', zh: '去查看' }, cancel: { mn: 'ᠪᠤᠴᠠᠶ\u180Eᠠ', zh: '知道了' } })
  if (looks) await open({ path: pathOf(list), query: query?.() })
}

/** Pays an order through the phone. When that keeps silent the back-end is asked, and the reader goes on. */
export async function pay(data: PaymentData, { things, ledger, lead }: Sale): Promise<Outcome> {
  const payment = begin({ order_num: data.order_num, timeall: data.timeall, things, ledger })
  await phone.ready
  const channel = await findChannel().catch((error: Error) => error)
  if (channel instanceof Error) {
    forget(payment)
    await phone.alert(`获取支付通道失败：${channel.message}`)
    return 'failed'
  }

  leadFromHere(payment, lead)
  const heard = channel.pay(data).catch((): PaymentOutcome => 'failed').then((outcome) => hear(payment, outcome))
  await Promise.race([heard, silence()])
  if (!isUnsure(payment)) return heard
  const known = await soon(Promise.race([heard, look(payment).then((isKnown) => (isKnown ? 'paid' : undefined))]))
  if (known) return known
  void follow(payment)
  if (isUnsure(payment) && stillLeads(payment, lead)) void tellWhereToLook(payment)
  return 'unknown'
}
