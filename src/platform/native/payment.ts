import { isGivenUp, type Payment, type PaymentOutcome } from '../types'
import { askWeixin, hasWeixin } from './weixin'

/** Hands over what the back-end has signed. WeChat takes texts only. */
async function pay(data: Record<string, unknown>): Promise<PaymentOutcome> {
  const text = (name: string) => String(data[name] ?? '')
  try {
    await askWeixin((weixin) => weixin.sendPaymentRequest({
      partnerId: text('partnerid'), prepayId: text('prepayid'), nonceStr: text('noncestr'), timeStamp: text('timestamp'), package: text('package'), sign: text('sign'),
    }))
    return 'paid'
  } catch (failure) {
    return isGivenUp(failure) ? 'cancelled' : 'failed'
  }
}

export const payment: Payment = {
  async paymentChannels() {
    if (!await hasWeixin()) throw new Error('手机上没有安装微信')
    return [{ id: 'wxpay', pay }]
  },
}
