import { phone, type PaymentOutcome } from '@/platform'
import { ask, covered, say } from '@/core/feedback'
import { $t } from '@/core/language/messages'
import type { Query } from '@/core/navigation/query'
import { back, currentPath, push, replace, router } from '@/core/navigation/router'
import { readText } from '@/core/store/storage'
import type { Bilingual, Id } from '@/core/store/types'
import { askPaid, askRecharged, confirmOrder, confirmRecharge, type PaymentData } from './api'
import { editionNow, screenOf, things, type Thing } from '@/core/navigation/things'
import { announcePaid } from './paid'
import { paidTexts, wayBack } from './wayBack'

/** unknown: nobody could tell how the payment ended, and the reader knows where to look. */
export type Outcome = PaymentOutcome | 'unknown'

/** Where a purchase stands: how the back-end hears of its payment, and what the reader hears who hasn't paid. */
interface Ledger {
  confirm: (order_num: string) => Promise<unknown>
  hasPaid: (order_num: string) => Promise<boolean>
  screen: Thing
  texts: Record<Exclude<Outcome, 'paid'>, Bilingual>
}

const failed = { mn: $t('m.payFile'), zh: '支付失败' }

export const orders: Ledger = {
  confirm: confirmOrder,
  hasPaid: askPaid,
  screen: things.orders,
  texts: {
    failed,
    cancelled: { mn: 'ᠮᠥᠩᠭᠥ ᠥᠭᠬᠦ\u202Fᠪᠡᠨ ᠪᠣᠯᠢᠪᠠ ᠂ ᠮᠢᠨᠦ ᠵᠠᠬᠢᠶᠠᠯᠠᠭ\u180Eᠠ\u202Fᠳᠤ ᠪᠠᠶᠢᠨ\u180Eᠠ', zh: '支付已取消，订单留在“我的订单”中' },
    unknown: { mn: 'ᠮᠥᠩᠭᠥ ᠥᠭᠭᠦᠭᠰᠡᠨ\u202Fᠢ ᠪᠠᠲᠤᠯᠠᠭ\u180Eᠠ ᠦᠭᠡᠢ ᠪᠠᠶᠢᠨ\u180Eᠠ ᠂ ᠮᠢᠨᠦ ᠵᠠᠬᠢᠶᠠᠯᠠᠭ\u180Eᠠ\u202Fᠶᠢ ᠦᠵᠡᠭᠡᠷᠡᠢ', zh: '支付结果尚未确认，请稍后在“我的订单”中查看' },
  },
}

export const recharges: Ledger = {
  confirm: confirmRecharge,
  hasPaid: askRecharged,
  screen: things.membership,
  texts: {
    failed,
    cancelled: { mn: 'ᠮᠥᠩᠭᠥ ᠥᠭᠬᠦ\u202Fᠪᠡᠨ ᠪᠣᠯᠢᠪᠠ', zh: '支付已取消' },
    unknown: { mn: 'ᠮᠥᠩᠭᠥ ᠥᠭᠭᠦᠭᠰᠡᠨ\u202Fᠢ ᠪᠠᠲᠤᠯᠠᠭ\u180Eᠠ ᠦᠭᠡᠢ ᠪᠠᠶᠢᠨ\u180Eᠠ ᠂ ᠭᠡᠰᠢᠭᠦᠨ\u202Fᠦ ᠲᠥᠪ\u202Fᠢ ᠦᠵᠡᠭᠡᠷᠡᠢ', zh: '支付结果尚未确认，请稍后在会员中心的充值记录中查看' },
  },
}

/** Null until the reader has chosen a language. */
const edition = () => (readText('lang') ? editionNow() : null)

/** Without a language there is only the first screen. */
const pathOf = (thing: Thing) => (edition() ? screenOf(thing) : '/')

/* One purchase at a time */

let holder: object | null = null
export const isHeld = () => holder !== null

/** Keeps others from being begun. Yields what ends that. */
export function hold() {
  const mine = (holder = {})
  return () => {
    if (holder === mine) holder = null
  }
}

async function findChannel() {
  const channel = (await phone.paymentChannels()).find(({ id }) => id === 'wxpay')
  if (!channel) throw new Error('wxpay')
  return channel
}

const pause = (ms: number) => new Promise<void>((done) => window.setTimeout(done, ms))

/** Ends when the reader has been back in the application for so long, and the payment service has said nothing. */
function silence(ms = 5000) {
  let forget = () => {}
  const over = new Promise<void>((back) => (forget = phone.on('resume', back))).then(() => pause(ms))
  return { over, forget }
}

/** How long a confirmation is waited for: the back-end hears of the payment from the payment service as well. */
const patience = 3000

async function tellWhereToLook({ texts, screen }: Ledger) {
  const looks = await ask(texts.unknown, { ok: { mn: 'ᠦᠵᠡᠬᠦ', zh: '去查看' }, cancel: { mn: 'ᠪᠤᠴᠠᠶ\u180Eᠠ', zh: '知道了' } })
  if (looks) await push(pathOf(screen))
}

/**
 * Pays through the phone. A "paid" counts whenever it comes: it is confirmed and told, and whatever is on show hears
 * of it; `lead` takes those to the bought thing who are still where they bought it. While the phone keeps silent the
 * back-end is asked, and others can be begun.
 */
async function pay(data: PaymentData, ledger: Ledger, lead: (isConfirmed: unknown) => unknown): Promise<Outcome> {
  const { order_num } = data
  const place = router.currentRoute.value
  const isThere = () => router.currentRoute.value === place
  let isPaid = false

  async function settle() {
    isPaid = true
    say(paidTexts)
    const confirmation = ledger.confirm(order_num)
    const known = Promise.race([confirmation, pause(patience).then(() => void confirmation.then(announcePaid))])
    const isConfirmed = isThere() ? (await covered(() => known))[0] : await known
    announcePaid()
    if (isThere()) await lead(isConfirmed)
  }

  async function end(outcome: PaymentOutcome): Promise<PaymentOutcome> {
    if (isPaid) return 'paid'
    if (outcome === 'paid') await settle()
    else say(ledger.texts[outcome], 2000)
    return outcome
  }

  await phone.ready
  const channel = await findChannel().catch((error: Error) => error)
  if (channel instanceof Error) {
    await phone.alert(`获取支付通道失败：${channel.message}`)
    return 'failed'
  }
  const answer = channel.pay(data).catch((): PaymentOutcome => 'failed')
  const { over, forget } = silence()
  const outcome = await Promise.race([answer, over])
  forget()
  if (outcome) return end(outcome)

  holder = null
  void answer.then(end)
  await Promise.race([ledger.confirm(order_num), pause(patience)])
  if (await ledger.hasPaid(order_num) || isPaid) return end('paid')
  void tellWhereToLook(ledger)
  return 'unknown'
}

/** Pays digital content and leads back to it. */
export function numbrPayFunction(data: PaymentData, productlx: number, minutes: Id, returnQuery: string, literature: boolean | string = false) {
  const query: Query = returnQuery ? JSON.parse(returnQuery) : {}
  return pay(data, orders, async () => {
    const marks = { ispayTure: true, timeStamp: String(Math.floor(Date.now() / 1000)) }
    const { said, ms, to } = wayBack({ productlx, path: currentPath(), edition: edition(), literature: Boolean(literature), minutes, query, marks })
    say(said, ms)
    if (to === 'back') back()
    // The screen that sold it doesn't stand behind itself on the way back.
    else if (to) await (to.path === currentPath() ? replace(to) : push(to))
  })
}

/** Pays printed books and goods, and leads to the reader's orders. */
export const wechatPayFunction = (data: PaymentData) => pay(data, orders, () => replace(pathOf(things.orders)))

/** Pays a recharge. The screen stays; when the confirmation fails, the personal centre tells how things stand. */
export const payRecharge = (data: PaymentData, lang?: string) =>
  pay(data, recharges, (isConfirmed) => isConfirmed === false && replace(lang ? pathOf(things.member) : '/'))
