import { phone, type PaymentOutcome } from '@/platform'
import { ask, covered, say } from '@/core/feedback'
import type { Query } from '@/core/navigation/query'
import { back, currentPath, push, replace, router, type Place } from '@/core/navigation/router'
import { editionNow, screenOf, things, type Thing } from '@/core/navigation/things'
import { readText } from '@/core/store/storage'
import type { Id } from '@/core/store/types'
import type { PaymentData } from './api'
import { digitalOrders, orders, recharges, type Ledger, type Outcome } from './ledgers'
import { announcePaid } from './paid'
import { follow } from './unknown'
import { paidTexts, wayBack } from './wayBack'

/** Null until the reader has chosen a language. */
const edition = () => (readText('lang') ? editionNow() : null)

/** Without a language there is only the first screen. */
const pathOf = (thing: Thing) => (edition() ? screenOf(thing) : '/')

/** Opens a screen, which doesn't stand behind itself on the way back. */
const open = (to: Place) => (to.path === currentPath() ? replace(to) : push(to))

/* One purchase at a time */

let holder: (() => boolean) | null = null
export const isHeld = () => holder?.() ?? false

/** Keeps others from being begun while `holds` says so. Yields what ends that. */
export function hold(holds: () => boolean) {
  holder = holds
  return () => {
    if (holder === holds) holder = null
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

async function tellWhereToLook({ texts, list, query }: Ledger, moot: Promise<unknown>) {
  const looks = await ask(texts.unknown, { ok: { mn: 'ᠦᠵᠡᠬᠦ', zh: '去查看' }, cancel: { mn: 'ᠪᠤᠴᠠᠶ\u180Eᠠ', zh: '知道了' }, moot })
  if (looks) await open({ path: pathOf(list), query: query?.() })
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
  let tellEnd = () => {}
  const ended = new Promise<void>((resolve) => (tellEnd = resolve))

  const confirm = () => Promise.race([ledger.confirm(order_num), pause(patience)])
  const isKnown = async () => {
    await confirm()
    return ledger.hasPaid(order_num)
  }

  async function settle() {
    say(paidTexts)
    const isConfirmed = isThere() ? (await covered(confirm))[0] : await confirm()
    announcePaid()
    if (isThere()) await lead(isConfirmed)
    void tellAgain()
  }

  /** The phone may know it first: what is on show stays for sale until the back-end knows it too. */
  async function tellAgain() {
    if (await ledger.hasPaid(order_num)) return
    follow(async () => {
      const known = await isKnown()
      if (known) announcePaid()
      return known
    })
  }

  async function end(outcome: PaymentOutcome): Promise<PaymentOutcome> {
    if (isPaid) return 'paid'
    isPaid = outcome === 'paid'
    tellEnd()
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
  if (await isKnown() || isPaid) return end('paid')
  void ended.then(follow(async () => await isKnown() && await end('paid') === 'paid'))
  void tellWhereToLook(ledger, ended)
  return 'unknown'
}

/** Pays digital content and leads back to it. */
export function numbrPayFunction(data: PaymentData, productlx: number, minutes: Id, returnQuery: string, literature: boolean | string = false) {
  const query: Query = returnQuery ? JSON.parse(returnQuery) : {}
  return pay(data, digitalOrders, async () => {
    const marks = { ispayTure: true, timeStamp: String(Math.floor(Date.now() / 1000)) }
    const { said, ms, to } = wayBack({ productlx, path: currentPath(), edition: edition(), literature: Boolean(literature), minutes, query, marks })
    say(said, ms)
    if (to === 'back') back()
    else if (to) await open(to)
  })
}

/** Pays printed books and goods, and leads to the reader's orders. */
export const wechatPayFunction = (data: PaymentData) => pay(data, orders, () => replace(pathOf(things.orders)))

/** Pays a recharge. The screen stays; when the confirmation fails, the personal centre tells how things stand. */
export const payRecharge = (data: PaymentData, lang?: string) =>
  pay(data, recharges, (isConfirmed) => isConfirmed === false && replace(lang ? pathOf(things.member) : '/'))
