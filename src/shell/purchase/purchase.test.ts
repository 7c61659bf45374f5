import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest'
import { connect, phone, type PaymentOutcome } from '@/platform'
import { failure, type ClientReply } from '@/core/clients'
import { giveUp } from '@/core/feedback'
import { surfaces } from '@/core/feedback/state'
import { completeRoutes, currentPath, currentQuery, installRoutes, push, router } from '@/core/navigation/router'
import { store } from '@/core/store'
import { askPaid, askRecharged, confirmOrder, confirmRecharge, orderItem, orderRecharge, type PaymentData } from './api'
import type { Edition } from '@/core/store/types'
import { offersOf, type CarryParameters, type ItemFamily } from './offers'
import { placeOfLine } from './orderLines'
import { toFen } from './prices'
import { productLabel } from './products'
import { buyDigital, plusReady, wechatPayFunction } from './purchase'
import { wayBack } from './wayBack'

vi.mock('./api')
vi.mock('@/core/reader/session', async (original) => ({ ...await original<object>(), refreshMember: vi.fn() }))

describe('the way back after a payment', () => {
  const query = { id: 7 }
  const marks = { ispayTure: true, timeStamp: '1' }
  const paid = (productlx: number, path: string, edition: Edition | null, literature = false) =>
    wayBack({ productlx, path, edition, literature, minutes: 90, query, marks })

  test.each<[number, string, Edition | null, string | null]>([
    [5, '/AudioReadDetails', 'mn', '/AudioReadDetails'],
    [5, '/BookInfo', 'mn', '/BookInfo'],
    [19, '/PictureBooksDetails', 'child', '/PictureBooksDetails'],
    [6, '/', 'mn', null],
    [8, '/FullTextListMn', 'mn', '/painting'],
    [3, '/VideoCardDetails', 'child', '/VideoCardDetails'],
    [13, '/zhBookInfo', 'zh', '/zhBookInfo'],
    [14, '/MagazineInfo', 'mn', '/MagazineInfo'],
    [14, '/zhMagazineInfo', 'zh', '/zhMagazineInfo'],
    [14, '/paperDetails', 'mn', '/paperDetails'],
    [15, '/NewspapersInforZh', 'child', '/NewspapersInforZh'],
    [12, '/Audition_zh', 'zh', '/ListenFolkSongZh'],
    [12, '/AudioCardDetails', 'child', '/AudioCardDetails'],
    [12, '/child', 'child', null],
    [29, '/paperDetailsZh', 'zh', '/paperDetailsZh'],
    [33, '/albumDetailsZh', 'zh', '/albumDetailsZh'],
    [33, '/AlbumZh', 'zh', null],
    [34, '/AlbumZh', 'zh', '/albumDetailsZh'],
  ])('%i on %s (%s): %s', (productlx, path, edition, target) => {
    expect(paid(productlx, path, edition).to).toEqual(target && { path: target, query: { ...query, ...marks } })
  })

  test('the ways of their own', () => {
    expect(paid(14, '/MagazineInfo', 'mn', true).to).toEqual({ path: '/LiteratureContent', query: { ...query, ...marks, pdfurl: true } })
    expect(paid(12, '/zh', 'zh').to).toEqual({ path: '/zh', query: marks })
    expect(paid(0, '/OrderDetailsZh', 'zh').to).toEqual({ path: '/myOrderZh', query: { ispay: 'true', ddlx: 2 } })
    expect(paid(16, '/PaperInfo', 'mn').to).toBe('back')
    expect(paid(16, '/PaperInfo', null).to).toEqual({ path: '/' })
    expect(paid(4, '/BookTopicsDetailsZh', 'zh').said.zh).toBe('专题购买成功，恭喜获得90分钟内容')
  })
})

test.each<[number, Edition, string | null, object?]>([
  [1, 'zh', '/zhBookInfo', { id: 11, purchase_batch_id: 2, library_id: 3 }],
  [1, 'child', '/PictureBooksDetails', { id: 11, library_id: '28', library_lx: 4 }],
  [2, 'child', null],
  [4, 'mn', '/BookTopics', { parameter: '[{"key":"pid","val":11}]' }],
  [9, 'child', '/PictureBooksDetails', { id: 11, library_id: 28, library_lx: 10 }],
  [12, 'child', '/AudioCardDetails', { id: 99 }],
  [13, 'mn', '/BookInfo', { id: 99, library_id: '', library_lx: '' }],
  [16, 'zh', '/paperDetailsZh', { id: 11, type: 4 }],
  [21, 'zh', null],
])('an order line of code %i opens for %s: %s', (productlx, edition, path, query) => {
  const line = { productlx, book_id: 11, purchase_batch_id: 2, library_id: 3 }
  expect(placeOfLine(edition, line, { ztable_id: 99 })).toEqual(path && { path, query })
})

const all: CarryParameters = { MainId: 'work', keyId: 'item', autorId: 'reader', specialId: 'topic', onefree: '2', fIsfree: 2, Zisfree: 2 }

test.each<[ItemFamily, CarryParameters, [number, string, string][]]>([
  ['intensiveReade', all, [[19, 'item', ''], [21, 'reader', 'work'], [20, 'topic', '']]],
  ['intensiveSpeak', { ...all, autorId: 0 }, [[5, 'item', ''], [6, 'topic', '']]],
  ['Song', all, [[12, 'work', 'item'], [22, 'topic', '']]],
  ['Baokan', all, [[17, 'item', 'work'], [30, 'topic', 'item']]],
  ['Luwen', all, [[16, 'item', ''], [29, 'topic', 'item']]],
  ['Video', { ...all, onefree: 1, Zisfree: undefined }, []],
])('%s is offered as %#', (family, carried, offers) => {
  expect(offersOf(family, carried).map(({ productlx, book_id, ztable_id }) => [productlx, book_id, ztable_id])).toEqual(offers)
})

test('labels and amounts', () => {
  expect([productLabel('19', 'zh'), productLabel(1, 'zh'), productLabel(31, 'mn')]).toEqual(['有声书', '', ''])
  expect([toFen(19.9), toFen('0.57'), toFen(12.5)]).toEqual([1990, 57, 1250])
})

describe('a purchase', () => {
  const ordered: ClientReply<PaymentData> = { code: 200, message: '', data: { order_num: 'n1' }, pages: null }
  const inBrowser = phone
  const pay = vi.fn<() => Promise<PaymentOutcome>>()
  const paymentChannels = vi.fn()
  const alert = vi.fn()
  const layout = () => Promise.resolve({ render: () => null })

  beforeEach(async () => {
    vi.clearAllMocks()
    localStorage.setItem('lang', 'zh')
    localStorage.setItem('userInfoMemberId', '{"member_id":5}')
    store.$reset()
    surfaces.timed.message = ''
    pay.mockResolvedValue('paid')
    paymentChannels.mockResolvedValue([{ id: 'alipay' }, { id: 'wxpay', pay }])
    connect({ ...inBrowser, paymentChannels, alert, choose: () => Promise.resolve(1) })
    vi.mocked(orderItem).mockResolvedValue(ordered)
    vi.mocked(orderRecharge).mockResolvedValue(ordered)
    vi.mocked(confirmOrder).mockResolvedValue(failure)
    vi.mocked(askPaid).mockResolvedValue(true)
    if (!router.hasRoute('login')) installRoutes({ mn: layout, zh: layout, child: layout }, {}, layout)
    completeRoutes()
    await push({ path: '/zhBookInfo', query: { id: 7 } })
  })
  afterEach(() => {
    vi.useRealTimers()
    connect(inBrowser)
    localStorage.clear()
  })

  test('leads back to what was bought, though the confirmation failed', async () => {
    expect(await buyDigital({ productlx: 9, book_id: 7 })).toBe('paid')
    expect(currentQuery()).toMatchObject({ id: 7, ispayTure: true })
    expect(surfaces.timed.message).toBe('支付成功')
  })

  test.each<[PaymentOutcome, string]>([['cancelled', '支付已取消，订单留在“我的订单”中'], ['failed', '支付失败']])('that is %s says so and stays', async (outcome, text) => {
    pay.mockResolvedValue(outcome)
    expect(await buyDigital({ productlx: 9, book_id: 7 })).toBe(outcome)
    expect(surfaces.timed.message).toBe(text)
    expect(currentQuery()).not.toHaveProperty('ispayTure')
    expect(confirmOrder).not.toHaveBeenCalled()
  })

  test('is the only one until it ends, also when its mask has gone', async () => {
    vi.useFakeTimers()
    let answer: (reply: typeof ordered) => void = () => undefined
    vi.mocked(orderItem).mockReturnValueOnce(new Promise((resolve) => (answer = resolve)))
    const first = buyDigital({ productlx: 9, book_id: 7 })
    expect(surfaces.mask).toBe(true)
    await vi.advanceTimersByTimeAsync(31_000)
    expect(surfaces.mask).toBe(false)
    expect(await buyDigital({ productlx: 9, book_id: 7 })).toBe('cancelled')
    answer(ordered)
    expect(await first).toBe('paid')
    expect(orderItem).toHaveBeenCalledTimes(1)
    expect(await buyDigital({ productlx: 9, book_id: 8 })).toBe('paid')
  })

  test('whose order never comes bars nobody who has turned to something else', async () => {
    vi.mocked(orderItem).mockReturnValueOnce(new Promise(() => undefined))
    void buyDigital({ productlx: 9, book_id: 7 })
    giveUp()
    expect(await buyDigital({ productlx: 9, book_id: 8 })).toBe('paid')
  })

  test('that was given up says nothing while another is ordered', async () => {
    vi.mocked(orderItem).mockResolvedValueOnce(failure).mockReturnValueOnce(new Promise(() => undefined))
    const first = buyDigital({ productlx: 9, book_id: 7 })
    giveUp()
    void buyDigital({ productlx: 9, book_id: 8 })
    await first
    expect(surfaces.timed.message).toBe('')
    giveUp()
  })

  test('of what a reader made of one book leaves the other books to buy', async () => {
    for (const ztable_id of [1, 2]) await buyDigital({ productlx: 10, book_id: 5, ztable_id })
    expect(pay).toHaveBeenCalledTimes(2)
  })

  test('of goods leads on when the same order is pressed for again', async () => {
    const sell = () => wechatPayFunction({ things: ['n1', 'cup'], order: () => Promise.resolve(ordered), lead: vi.fn() })
    expect([await sell(), await sell()]).toEqual(['paid', 'paid'])
    expect(pay).toHaveBeenCalledTimes(1)
  })

  async function payInSilence() {
    vi.useFakeTimers()
    pay.mockReturnValueOnce(new Promise(() => undefined))
    vi.mocked(askPaid).mockResolvedValue(false)
    const first = buyDigital({ productlx: 9, book_id: 7 })
    await vi.advanceTimersByTimeAsync(0)
    document.dispatchEvent(new Event('visibilitychange'))
    await vi.advanceTimersByTimeAsync(5000)
    expect(await first).toBe('unknown')
  }

  test('that the phone said nothing of is looked for before the same is sold again', async () => {
    await payInSilence()
    vi.mocked(askPaid).mockResolvedValue(true)
    expect(await buyDigital({ productlx: 9, book_id: 7 })).toBe('paid')
    expect(orderItem).toHaveBeenCalledTimes(1)
    expect(currentQuery()).toMatchObject({ id: 7, ispayTure: true })
  })

  test('that was agreed to once more isn\'t paid when the first has arrived meanwhile', async () => {
    await payInSilence()
    connect({ ...phone, choose: () => Promise.resolve(0) })
    vi.mocked(orderItem).mockImplementationOnce(() => {
      vi.mocked(askPaid).mockResolvedValue(true)
      return Promise.resolve(ordered)
    })
    expect(await buyDigital({ productlx: 9, book_id: 7 })).toBe('paid')
    expect(surfaces.timed.message).toBe('上一笔订单支付成功')
    expect(pay).toHaveBeenCalledTimes(1)
  })

  test('stays open when another try at its order is cancelled', async () => {
    await payInSilence()
    const choose = vi.fn(() => Promise.resolve(0))
    connect({ ...phone, choose })
    pay.mockResolvedValue('cancelled')
    await buyDigital({ productlx: 9, book_id: 7 })
    await buyDigital({ productlx: 9, book_id: 7 })
    expect(choose).toHaveBeenCalledTimes(2)
  })

  test('is for members only', async () => {
    localStorage.removeItem('userInfoMemberId')
    await buyDigital({ productlx: 9, book_id: 7 })
    await vi.waitFor(() => expect(currentPath()).toBe('/login'))
    expect(orderItem).not.toHaveBeenCalled()
  })

  test('ends where the phone has no way to pay', async () => {
    paymentChannels.mockRejectedValue(new Error('no service'))
    expect(await buyDigital({ productlx: 9, book_id: 7 })).toBe('failed')
    expect(alert).toHaveBeenCalledWith('获取支付通道失败：no service')
  })

  test('of a membership stays on its screen, unless the confirmation fails', async () => {
    await push('/vipZh')
    // Once more, on purpose, and again while that is being confirmed.
    connect({ ...phone, choose: () => Promise.resolve(0) })
    for (const [confirmed, path] of [[true, '/vipZh'], [false, '/zhPersonal'], [true, '/zhPersonal']] as const) {
      vi.mocked(confirmRecharge).mockResolvedValue(confirmed)
      vi.mocked(askRecharged).mockResolvedValue(confirmed)
      expect(await plusReady({ id: 1, lang: 'zh' })).toBe('paid')
      expect(currentPath()).toBe(path)
    }
  })
})
