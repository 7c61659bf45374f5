import { phone, type PaymentOutcome } from '@/platform'
import { say, showToastMask } from '@/core/feedback'
import { $t } from '@/core/language/messages'
import type { Query } from '@/core/navigation/query'
import { back, currentPath, push, replace } from '@/core/navigation/router'
import { store } from '@/core/store'
import { readText } from '@/core/store/storage'
import type { Bilingual, Id } from '@/core/store/types'
import { askPaid, confirmOrder, confirmRecharge, type PaymentData } from './api'
import { content, screenOf, type Side } from './content'
import { announcePaid } from './paid'
import { paidTexts, wayBack } from './wayBack'

export const unpaidTexts: Record<Exclude<PaymentOutcome, 'paid'>, Bilingual> = {
  failed: { mn: $t('m.payFile'), zh: '支付失败' },
  cancelled: { mn: 'ᠮᠥᠩᠭᠥ ᠥᠭᠬᠦ\u202Fᠪᠡᠨ ᠪᠣᠯᠢᠪᠠ', zh: '支付已取消' },
}

/** Null until the reader has chosen a language. */
function side(): Side | null {
  if (!readText('lang')) return null
  return store.lang === 'zh' && store.mode_version === 'cld' ? 'child' : store.lang
}

/** Covers the screen until the answer is there. */
export async function masked<Answer>(answer: Promise<Answer>): Promise<Answer> {
  showToastMask(true)
  const known = await answer
  showToastMask(false)
  return known
}

async function findChannel() {
  const channel = (await phone.paymentChannels()).find(({ id }) => id === 'wxpay')
  if (!channel) throw new Error('wxpay')
  return channel
}

const pause = (ms: number) => new Promise<void>((done) => window.setTimeout(done, ms))

/** What the payment service has this long for once the reader is back from it. */
const patience = 5000

/** Ends when the reader is back in the application and the payment service has kept silent: the back-end knows how the order stands. */
function silent({ order_num }: PaymentData): { outcome: Promise<PaymentOutcome>, forget: () => void } {
  let forget = () => {}
  const outcome = new Promise<void>((back) => (forget = phone.on('resume', back)))
    .then(() => pause(patience))
    .then(() => askPaid(order_num))
    .then((paid): PaymentOutcome => (paid ? 'paid' : 'failed'))
  return { outcome, forget }
}

/**
 * The confirmation is only waited for shortly: the back-end hears of the payment from the payment service as well.
 * Everyone hears of it when it is there, and at once where it takes longer.
 */
async function settle(confirmation: Promise<unknown>) {
  let late = false
  const confirmed = confirmation.then(() => late && announcePaid())
  await masked(Promise.race([confirmed, pause(3000).then(() => (late = true))]))
  announcePaid()
}

/** Pays through the phone. Who didn't pay has been told so. */
async function pay(data: PaymentData): Promise<PaymentOutcome> {
  await phone.ready
  const channel = await findChannel().catch((error: Error) => error)
  if (channel instanceof Error) {
    await phone.alert(`获取支付通道失败：${channel.message}`)
    return 'failed'
  }
  const silence = silent(data)
  const outcome = await Promise.race([channel.pay(data).catch((): PaymentOutcome => 'failed'), silence.outcome])
  silence.forget()
  say(outcome === 'paid' ? paidTexts : unpaidTexts[outcome])
  return outcome
}

/**
 * Pays digital content and leads back to it. Once it is paid, no answer of the confirmation changes the way:
 * the back-end hears of the payment from the payment service as well.
 */
export async function numbrPayFunction(data: PaymentData, productlx: number, minutes: Id, returnQuery: string, literature: boolean | string = false) {
  const outcome = await pay(data)
  if (outcome !== 'paid') return outcome
  await settle(confirmOrder(data.order_num))

  const query: Query = returnQuery ? JSON.parse(returnQuery) : {}
  const marks = { ispayTure: true, timeStamp: String(Math.floor(Date.now() / 1000)) }
  const { said, ms, to } = wayBack({ productlx, path: currentPath(), side: side(), literature: Boolean(literature), minutes, query, marks })
  say(said, ms)
  if (to === 'back') back()
  // The screen that sold it doesn't stand behind itself on the way back.
  else if (to) await (to.path === currentPath() ? replace(to) : push(to))
  return outcome
}

/** Pays printed books and goods, and leads to the reader's orders. */
export async function wechatPayFunction(data: PaymentData) {
  const outcome = await pay(data)
  if (outcome !== 'paid') return outcome
  await settle(confirmOrder(data.order_num))
  await replace(screenOf(content.orders, side()))
  return outcome
}

/** Pays a recharge. The screen stays; when the confirmation fails, the personal centre tells how things stand. */
export async function payRecharge(data: PaymentData, lang?: string) {
  const outcome = await pay(data)
  if (outcome !== 'paid') return outcome
  let confirmed = true
  await settle(confirmRecharge(data.order_num).then((came) => (confirmed = came)))
  if (!confirmed) await replace(screenOf(content.member, lang ? side() : null))
  return outcome
}
