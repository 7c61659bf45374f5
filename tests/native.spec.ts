import type { Page } from '@playwright/test'
import { expect, iPad, test } from './support'
import { onPhone } from './support/native'

const member = { userInfoMemberId: { member_id: 501, login_id: 1 }, userInfos: { member_id: 501, nickname: '草原读者', is_vip: 1 } }
const toast = (page: Page) => page.getByRole('status').filter({ visible: true })

test('on a phone the application stands upright, and its back key closes, leads back, and quits', async ({ page, device }) => {
  await device(member)
  const phone = await onPhone(page)
  await page.goto('/')
  await expect.poll(() => phone.asked('StatusBar.setBackgroundColor').length).toBeGreaterThan(0)
  await page.locator('.shelf .cover').first().click()
  await expect.poll(() => phone.asked('ScreenOrientation.lock').at(-1)).toEqual({ orientation: 'portrait-primary' })

  await page.getByRole('button', { name: '分享', exact: true }).click()
  const sheet = page.locator('.van-share-sheet__options')
  await expect(sheet).toBeVisible()
  await phone.tell('App.backButton', { canGoBack: true })
  await expect(sheet).toBeHidden()
  await phone.tell('App.backButton', { canGoBack: true })
  await expect(page).toHaveURL(/#\/zh(\?|$)/)
  await phone.tell('App.backButton', { canGoBack: false })
  expect(phone.asked('App.exitApp')).toHaveLength(0)
  await phone.tell('App.backButton', { canGoBack: false })
  await expect.poll(() => phone.asked('App.exitApp').length).toBe(1)
})

const refused = (message: string, code: string) => () => Promise.reject(Object.assign(new Error(message), { code }))

for (const [end, answer, told] of [
  ['paid', () => undefined, '支付成功'],
  ['cancelled', refused('User cancelled', '-2'), '支付已取消'],
  ['failed', refused('WeChat error (-1)', '-1'), '支付失败'],
] as const) {
  test(`WeChat gets what the back-end has signed, and the payment is ${end}`, async ({ page, device }) => {
    await device(member)
    const phone = await onPhone(page, { 'CapacitorWechat.sendPaymentRequest': answer })
    await page.goto('/#/vipZh')
    await page.getByRole('radio').nth(2).click()
    await page.getByRole('checkbox').click()
    await page.locator('.pay').click()
    await expect(toast(page)).toHaveText(told)
    expect(phone.asked('CapacitorWechat.sendPaymentRequest')).toEqual([
      { partnerId: '1900000109', prepayId: expect.stringMatching(/^wx\d+$/), nonceStr: 'stand-in', timeStamp: '1767225600', package: 'Sign=WXPay', sign: 'stand-in' },
    ])
  })
}

test('who signs in through WeChat is known by what a server got for the code', async ({ page, device, context }) => {
  await device()
  const phone = await onPhone(page, { 'CapacitorWechat.auth': ({ state }) => ({ code: 'once', state }) })
  await context.route('**/backend/weixin/profile', async (route) => {
    expect(route.request().postData()).toBe('code=once')
    await route.fulfill({ json: { headimgurl: '', nickname: '新读者', openid: 'weixin-new', unionid: 'weixin-union-new', city: '通辽', country: '中国', sex: 2 } })
  })
  await page.goto('/#/login')
  await page.locator('.consent label').click()
  await page.getByRole('button', { name: '微信登录' }).click()
  await expect(page).toHaveURL(/#\/BindMobileNumber/)
  expect(phone.asked('CapacitorWechat.auth')).toHaveLength(1)
})

test('a share goes to WeChat with its picture', async ({ page, device, records }) => {
  await device(member)
  const phone = await onPhone(page)
  await page.goto('/#/zhBookInfo?id=23&library_id=28')
  await page.getByRole('button', { name: '分享', exact: true }).click()
  await page.locator('.van-share-sheet__option').nth(1).click()
  await expect.poll(async () => (await records()).shares.at(-1)).toMatchObject({ type: 2, status: 1 })
  expect(phone.asked('CapacitorWechat.share')).toEqual([expect.objectContaining({
    scene: 1, type: 'link', link: expect.stringContaining('/#/JudgeApp'), thumbUrl: expect.stringMatching(/^data:image\/jpeg/),
  })])
})

const link = (shared: object) => ({ url: `library-app:${encodeURIComponent(JSON.stringify(shared))}` })

test('a link opens a book, when it starts the application and while it runs', async ({ page, device }) => {
  await device({ ...member, lang: 'mn' })
  const phone = await onPhone(page, { 'App.addListener': ({ eventName }) => (eventName === 'appUrlOpen' ? link({ isShare: '/zhBookInfo', share_id: '7001', lang: 'zh' }) : undefined) })
  await page.goto('/')
  await expect(page).toHaveURL(/#\/zhBookInfo/)
  await expect(page.locator('.screen')).toContainText('草原的风')
  await page.goBack()
  await phone.tell('App.appUrlOpen', link({ isShare: '/zhBookInfo', id: 23, library_id: 28, lang: 'zh' }))
  await expect(page).toHaveURL(/#\/zhBookInfo\?.*id=~?23/)
})

test.describe('an iPhone', () => {
  const { userAgent } = iPad
  test.use({ userAgent: userAgent.replace('iPad; CPU OS', 'iPhone; CPU iPhone OS') })
  const iPhone = { 'Device.getInfo': () => ({ model: 'iPhone', operatingSystem: 'ios', osVersion: '17.5', manufacturer: 'Apple' }) }

  test('knows its reader through Apple, and hears why not', async ({ page, device }) => {
    await device({ lang: 'zh' })
    let known = false
    await onPhone(page, {
      ...iPhone,
      'SignInWithApple.authorize': () => (known
        ? { response: { user: 'apple-new', familyName: '包', givenName: '娜仁', email: 'reader@example.org' } }
        : Promise.reject(new Error('未能完成操作。（com.apple.AuthenticationServices.AuthorizationError错误1001。）'))),
    }, 'ios')
    await page.goto('/#/login')
    await page.locator('.consent label').click()
    await page.getByRole('button', { name: /苹果|Apple/ }).click()
    await expect(page.getByRole('dialog')).toContainText('取消授权')
    await page.getByRole('dialog').getByRole('button').click()
    known = true
    await page.getByRole('button', { name: /苹果|Apple/ }).click()
    await expect(page).toHaveURL(/#\/BindMobileNumber/)
  })

  test('tells in words that a payment was given up', async ({ page, device }) => {
    await device(member)
    await onPhone(page, { ...iPhone, 'CapacitorWechat.sendPaymentRequest': () => Promise.reject(new Error('User cancelled the WeChat operation.')) }, 'ios')
    await page.goto('/#/vipZh')
    await page.getByRole('radio').nth(2).click()
    await page.getByRole('checkbox').click()
    await page.locator('.pay').click()
    await expect(toast(page)).toHaveText('支付已取消')
  })
})
