import type { Payment, PaymentOutcome } from '../types'
import { dialogs } from './dialogs'

const answers: { label: string, outcome: PaymentOutcome }[] = [
  { label: '支付', outcome: 'paid' },
  { label: '失败', outcome: 'failed' },
  { label: '取消', outcome: 'cancelled' },
]

/** A payment service reports to the seller by itself, whatever becomes of the application meanwhile. */
const report = (address: string, order_num: unknown) =>
  fetch(address, { method: 'POST', headers: { 'content-type': 'application/json' }, body: JSON.stringify({ order_num }) }).catch(() => undefined)

/** No money moves in a browser: a dialog asks how the payment ends. */
export const payment: Payment = {
  paymentChannels: () => Promise.resolve([{
    id: 'wxpay',
    async pay({ order_num, amount, notify_url }) {
      const pressed = await dialogs.choose(`订单号 ${order_num}${amount ? `　￥${amount}` : ''}`, answers.map(({ label }) => label), '微信支付')
      const outcome = answers[pressed]?.outcome ?? 'cancelled'
      if (outcome === 'paid' && typeof notify_url === 'string') await report(notify_url, order_num)
      return outcome
    },
  }]),
}
