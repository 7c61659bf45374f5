import { phone, type PaymentOutcome } from '@/platform'
import type { ClientReply } from '@/core/clients'
import { ask, say } from '@/core/feedback'
import { topNow } from '@/core/navigation/layers'
import type { OpenPayment } from '@/core/store/types'
import type { PaymentData } from './api'
import { ledgers, type Outcome } from './ledgers'
import { close, follow, isOpen, keepOpen, look, soon } from './open'
import { announcePaid } from './paid'
import { earlierPaid, open, paidTexts, pathOf } from './wayBack'

export interface Sale extends Pick<OpenPayment, 'things' | 'ledger'> {
  /** Asks the back-end for an order that can be paid. */
  order: () => Promise<ClientReply<PaymentData>>
  /** The back-end's refusals of this order (400) are written for readers. */
  saysWhy?: boolean
  /** Leads on who has paid, and still has before them what they had then. */
  lead: (payment: OpenPayment, isKnown: boolean) => unknown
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

/** Pays through the phone, whose word counts whenever it comes. While it keeps silent the back-end is asked, and the reader goes on. */
export async function pay(data: PaymentData, { things, ledger, lead }: Sale): Promise<Outcome> {
  const { order_num, timeall } = data
  const payment: OpenPayment = { order_num, timeall, things: [order_num, ...things], ledger, begun: Date.now() }
  keepOpen(payment)
  await phone.ready
  const channel = await findChannel().catch((error: Error) => error)
  if (channel instanceof Error) {
    close(payment)
    await phone.alert(`获取支付通道失败：${channel.message}`)
    return 'failed'
  }

  const { texts, list, query } = ledgers[ledger]
  const top = topNow()
  const isThere = () => top === topNow()
  const leadOn = async (isKnown: boolean) => isThere() && lead(payment, isKnown)

  function hear(outcome: PaymentOutcome) {
    // The back-end knew it first, or its reader has gone.
    if (!isOpen(payment)) return
    if (outcome !== 'paid') {
      close(payment)
      return say(texts[outcome], 2000)
    }
    keepOpen({ ...payment, isPaid: true })
    say(isThere() ? paidTexts : earlierPaid)
  }

  const answer = channel.pay(data).catch((): PaymentOutcome => 'failed')
  const outcome = await Promise.race([answer, silence()])
  if (outcome) hear(outcome)
  if (!isOpen(payment)) return outcome ?? 'unknown'

  const looked = look(payment)
  const arrival = looked.then((has) => has || follow(payment))
  const isKnown = await soon(looked) ?? false
  if (outcome || isKnown) {
    if (!outcome) say(paidTexts)
    if (!isKnown) announcePaid(payment.things)
    await leadOn(isKnown)
    return 'paid'
  }
  void answer.then(hear)
  const moot = Promise.race([answer, arrival])
  void ask(texts.unknown, { ok: { mn: 'ᠦᠵᠡᠬᠦ', zh: '去查看' }, cancel: { mn: 'ᠪᠤᠴᠠᠶ\u180Eᠠ', zh: '知道了' }, moot }).then(async (looks) => {
    if (looks) await open({ path: pathOf(list), query: query?.() })
    else if (await arrival) await leadOn(true)
  })
  return 'unknown'
}
