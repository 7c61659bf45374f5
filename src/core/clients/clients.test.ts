import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest'
import { open, seal } from '../../../backend/protocol'
import { covered } from '../feedback'
import { surfaces } from '../feedback/state'
import { completeRoutes, installRoutes, router } from '../navigation/router'
import { store } from '../store'
import { visit } from '../navigation/visit'
import { $http, $httpsencrypt, failed, succeeded } from '.'

const { request } = vi.hoisted(() => ({ request: vi.fn() }))
vi.mock('axios', () => ({ default: { request } }))

const answer = (data: unknown) => request.mockImplementation(({ url }: { url: string }) =>
  url.includes('getsigndata') ? Promise.resolve({ data: { code: 200, data: {} } }) : Promise.resolve({ data }))
const sent = () => request.mock.calls[0]?.[0]
const form = () => Object.fromEntries(new URLSearchParams(sent().data))

const page = { current_page: 1, last_page: 3, total: 21, data: [{ id: 1 }] }
const layout = () => Promise.resolve({ render: () => null })

/** The toast that tells why a screen didn't come waits a moment for a notice. */
function hears() {
  vi.advanceTimersByTime(300)
  return surfaces.timed
}

beforeEach(async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  localStorage.clear()
  store.$reset()
  Object.assign(visit, { Dlpd: 0, ToastMask: 0, mmm: 0, $terminal: 1 })
  surfaces.timed.showToast = false
  surfaces.mask = true
  if (!router.hasRoute('login')) installRoutes({ mn: layout, zh: layout, child: layout }, {}, layout)
  completeRoutes()
  await router.push('/Books')
})
afterEach(() => {
  request.mockReset()
  vi.useRealTimers()
})

describe('the plain client', () => {
  test('gives the rows of a page and what the page says of itself', async () => {
    answer({ code: 200, message: 'ok', data: page })
    const reply = await $http.get('api/web/v1/rows', { params: { lang: 'mn', none: null } })
    expect(reply).toMatchObject({ data: page.data, info: { code: 200 }, pages: { current_page: 1, last_page: 3 } })
    expect(sent().params).toMatchObject({ lang: 'zh', apiterminal: 'Kqq_87651460LwpRhi', member_id: '' })
  })

  test('sends once what an address names and every request carries', async () => {
    answer({ code: 200, message: '', data: null })
    localStorage.setItem('userInfoMemberId', JSON.stringify({ member_id: 501, login_id: 1 }))
    await $http.get('api/web/v1/style?member_id=501&kind=%E4%B9%A6')
    expect(sent().url).toMatch(/\/style$/)
    expect(sent().params).toMatchObject({ member_id: 501, kind: '书' })
  })

  test('sends nested parameters in brackets and lets the caller choose the language of a POST', async () => {
    answer({ code: 201, message: '', data: 7 })
    const given = { lang: 'mn', ids: [3, 4], none: null, deep: { a: 'ᠨᠣᠮ b' } }
    expect(await $http.post('api/web/v1/thing', given)).toMatchObject({ code: 201, data: 7 })
    expect(form()).toMatchObject({ 'lang': 'mn', 'ids[0]': '3', 'ids[1]': '4', 'none': '', 'deep[a]': 'ᠨᠣᠮ b' })
    expect(given).toEqual({ lang: 'mn', ids: [3, 4], none: null, deep: { a: 'ᠨᠣᠮ b' } })
  })

  test('tells the first message of a screen only, and answers every time', async () => {
    answer({ code: 300, message: { mn: 'ᠨᠢᠭᠡ', zh: '一' }, data: null })
    const reply = await $http.post('api/web/v1/thing')
    expect(succeeded(reply) || failed(reply)).toBe(false)
    expect(hears()).toMatchObject({ showToast: true, message: '一' })
    surfaces.timed.showToast = false
    await $http.post('api/web/v1/thing')
    expect(hears().showToast).toBe(false)
  })

  test.each([
    ['an unknown code', { code: 500, message: '', data: null }, false],
    ['broken text', '{"code":200,"da', false],
    ['no answer', null, true],
  ])('turns %s into one reply that can be asked again', async (_what, data, told) => {
    if (data === null) request.mockRejectedValue(new Error('down'))
    else answer(data)
    expect(failed(await $http.get('api/web/v1/thing'))).toBe(true)
    expect(hears().showToast).toBe(told)
    expect(surfaces.mask, 'what covers a press stays').toBe(true)
  })
})

describe('the encrypted client', () => {
  test('hides the device until the application is released', async () => {
    answer({ code: 200, message: '', data: seal(page) })
    store.latlon = '40,111'
    const reply = await $httpsencrypt.post('api/web/v3/rows', { page: 2 })
    expect(reply).toMatchObject({ code: 200, data: page.data, pages: { last_page: 3 } })
    expect(form().page).toBe('2')
    expect(open(form()[0] ?? '')).toMatchObject({ page: 2, latlon: '20231227,20231227', devicecode: '20231227' })

    localStorage.setItem('shenghe_Status', '2')
    request.mockClear()
    await $httpsencrypt.post('api/web/v3/rows', { page: 1 })
    expect(open(form()[0] ?? '')).toMatchObject({ latlon: '40,111' })
  })

  test('answers also when the data can\'t be read', async () => {
    answer({ code: 200, message: '', data: '["AAAA","BBBB"]' })
    expect(failed(await $httpsencrypt.post('api/web/v3/rows'))).toBe(true)
    expect(hears().showToast).toBe(false)
  })
})

test('what answers a press is always told, with the back-end\'s reason', async () => {
  Object.assign(visit, { mmm: 3, ToastMask: 3 })
  const unreadable = '["AAAA","BBBB"]'
  for (const [code, message, said, data] of [[400, '库存不足', '库存不足'], [300, { mn: '', zh: '请稍候' }, '请稍候'], [500, '', '服务器错误'], [200, '', '服务器错误', unreadable]] as const) {
    surfaces.timed.message = ''
    answer({ code, message, data })
    await $httpsencrypt.post('api/web/v3/order', {}, { press: true })
    expect(surfaces.timed.message).toBe(said)
  }
})

test('who presses again has the first answer, but none from before another press', async () => {
  const answers: ((data: string) => void)[] = []
  request.mockImplementation(() => new Promise((resolve) => answers.push((data) => resolve({ data: { code: 200, message: '', data } }))))
  async function press(path: string, manner = {}) {
    const answered = covered(() => $http.get(path, manner))
    const sentNow = answers.length + 1
    await vi.waitFor(() => expect(answers).toHaveLength(sentNow))
    return { answered }
  }
  await press('api/page')
  store.latlon = '40.8,111.8'
  const again = await press('api/page')
  answers[0]?.('first')
  expect(await again.answered).toMatchObject([{ data: 'first' }, true])

  await press('api/page')
  await press('api/change', { press: true })
  const anew = await press('api/page')
  answers[2]?.('old')
  answers[4]?.('new')
  expect(await anew.answered).toMatchObject([{ data: 'new' }, true])
})

test('what was given up speaks over nothing, and uncovers nothing', async () => {
  let lose: (reason: Error) => void = () => {}
  request.mockImplementationOnce(() => new Promise((_answer, reject) => (lose = reject)))
  const first = covered(() => $http.get('api/slow'))
  await vi.waitFor(() => expect(request).toHaveBeenCalled())
  void covered(() => new Promise(() => {}))
  lose(new Error('down'))
  await first
  expect(surfaces).toMatchObject({ mask: true, timed: { showToast: false } })
})

test('a press that fails says so, though the one before it still hangs', async () => {
  request.mockReturnValueOnce(new Promise(() => {})).mockRejectedValueOnce(new Error('down'))
  void covered(() => $http.get('api/slow'))
  await vi.waitFor(() => expect(request).toHaveBeenCalled())
  await covered(() => $http.get('api/slow'))
  expect(surfaces.timed.showToast).toBe(true)
})

test('who presses a third time still has the first answer, though the second was lost', async () => {
  let answerFirst: (answer: unknown) => void = () => {}
  request.mockReturnValueOnce(new Promise((resolve) => (answerFirst = resolve))).mockRejectedValueOnce(new Error('down')).mockReturnValueOnce(new Promise(() => {}))
  const press = () => covered(() => $http.get('api/slow'))
  void press()
  await vi.waitFor(() => expect(request).toHaveBeenCalledTimes(1))
  await press()
  const third = press()
  await vi.waitFor(() => expect(request).toHaveBeenCalledTimes(3))
  answerFirst({ data: { code: 200, data: 'first' } })
  expect(await third).toMatchObject([{ data: 'first' }, true])
})
