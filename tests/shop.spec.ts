import type { Page } from '@playwright/test'
import { expect, test } from './support'

const reader = (member_id: number) => ({ userInfoMemberId: { member_id, login_id: 1 }, uuid: 'reader-1' })

const shopWindow = (path: string, library_id: number) => `/#${path}?parameter=${encodeURIComponent(JSON.stringify([{ key: 'library_id', val: library_id }]))}`

/** How the phone's payment ends; yields what it was for. */
async function pay(page: Page, end: '支付' | '失败' | '取消') {
  const dialog = page.locator('.phone-dialog')
  const text = await dialog.innerText()
  await dialog.getByRole('button', { name: end, exact: true }).click()
  return Number(/￥([\d.]+)/.exec(text)?.[1])
}

const sum = async (page: Page) => Number((await page.locator('.submit-bar:visible b').last().innerText()).replace('¥', ''))
const toast = (page: Page) => page.getByRole('status').filter({ visible: true })

const editions = [
  {
    lang: 'zh', goods: '/goodsIndexZh', cart: '/ShoppingCartZh', orders: '/myOrderZh', vip: '/vipZh', order: '提交订单', receive: '确认收货', received: '已收货', waiting: '待发货', remove: '删除', pay: '付款',
    cup: '远山马克杯', notebook: '读书笔记本', all: '全选',
  },
  {
    lang: 'mn', goods: '/goodsIndex', cart: '/ShoppingCart', orders: '/myOrder', vip: '/vip', order: 'ᠵᠠᠬᠢᠶᠠᠯᠠᠭ\u180Eᠠ ᠳᠡᠪᠰᠢᠭᠦᠯᠬᠦ', receive: 'ᠬᠦᠯᠢᠶᠡᠨ ᠠᠪᠤᠭᠰᠠᠨ\u202Fᠢ ᠪᠠᠲᠤᠯᠠᠬᠤ', received: 'ᠬᠦᠯᠢᠶᠡᠨ ᠠᠪᠤᠭᠰᠠᠨ',
    waiting: 'ᠢᠯᠡᠭᠡᠭᠡ ᠦᠭᠡᠢ', remove: 'ᠬᠠᠰᠤᠬᠤ', pay: 'ᠮᠥᠩᠭᠥ ᠥᠭᠬᠦ', cup: 'ᠠᠭᠤᠯᠠ\u202Fᠶᠢᠨ ᠵᠢᠷᠤᠭᠲᠤ ᠠᠶᠠᠭ\u180Eᠠ', notebook: 'ᠲᠡᠮᠳᠡᠭᠯᠡᠯ\u202Fᠦᠨ ᠳᠡᠪᠲᠡᠷ', all: 'ᠪᠦᠭᠦᠳᠡ\u202Fᠶᠢ ᠰᠣᠩᠭᠣᠬᠤ',
  },
] as const

for (const { lang, goods, cart, orders, order, receive, received, waiting, cup, notebook, all } of editions) {
  test(`from two shops into the cart, and one of them home: ${lang}`, async ({ page, device, context, fault, hold }) => {
    await device({ ...reader(503), lang })
    const put = async (name: string, more: number) => {
      await page.locator('.tile', { hasText: name }).getByRole('button', { name: '加入购物车' }).click()
      const popup = page.locator('.quantity').filter({ visible: true })
      for (let count = 0; count < more; count++) await popup.locator('.van-stepper__plus').click()
      await popup.locator('.confirm').click()
      await expect(popup).toHaveCount(0)
    }
    await page.goto(shopWindow(goods, 28))
    await put(cup, 1)
    // One more is added to the two that lie there.
    await put(cup, 0)
    await page.goto(shopWindow(goods, 31))
    await put(notebook, 0)

    await page.goto(`/#${cart}`)
    const tick = (name: string) => page.getByRole('checkbox', { name, exact: true })
    await expect(tick(all)).toBeDisabled()
    await tick(cup).click()
    await expect(tick(notebook)).toBeDisabled()
    await expect(tick(all)).toBeChecked()
    expect(await sum(page)).toBe(135)
    await page.getByRole('button', { name: order }).click()

    // The first parcel: there is no address yet.
    await page.locator('.order-sheet .address').click()
    await page.getByRole('button', { name: '新增地址' }).click()
    const form = page.locator('.address-edit')
    await form.getByRole('textbox', { name: '姓名' }).fill('巴图')
    await form.getByRole('textbox', { name: '电话' }).fill('12345678901')
    await form.getByRole('textbox', { name: '地区' }).click()
    await page.getByRole('button', { name: '确认', exact: true }).click()
    await form.getByRole('textbox', { name: '详细地址' }).fill('新华大街1号')
    await form.getByRole('button', { name: '保存' }).click()
    await expect(form.getByText('手机号码格式错误！')).toBeVisible()
    const tel = form.getByRole('textbox', { name: '电话' })
    await tel.fill('13900000003')
    await fault('api/base/v1/shippingaddress/addweb', { kind: 500, times: 1 })
    const lose = await hold('api/base/v1/shippingaddress/addweb')
    await tel.press('Enter')
    await expect(tel).not.toBeFocused()
    lose()
    await expect(tel).toBeFocused()
    const arrive = await hold('api/base/v1/shippingaddress/addweb')
    await form.getByRole('button', { name: '保存' }).click()
    // It is listed, though its form was closed meanwhile.
    await page.locator('.van-popup', { has: form }).locator('.van-popup__close-icon').click()
    await expect(form).toBeHidden()
    arrive()
    await page.locator('.address-card', { hasText: '新华大街1号' }).locator('.facts').click()
    await expect.poll(() => sum(page)).toBe(143)
    await page.locator('.order-sheet').getByRole('button', { name: order }).click()
    expect(await pay(page, '支付')).toBe(143)

    await expect(page).toHaveURL(new RegExp(`#${orders}$`))
    const cell = page.locator('.order-cell')
    await expect(cell).toHaveCount(1)
    await expect(cell).toContainText(waiting)
    await expect(cell).toContainText('143.00')
    await page.goto(`/#${cart}`)
    await expect(tick(notebook)).toBeEnabled()
    await expect(tick(cup)).toHaveCount(0)

    await context.request.post('/backend/__parcels', { data: {} })
    await page.goto(`/#${orders}`)
    await cell.getByRole('button', { name: receive }).click()
    await page.getByRole('button', { name: lang === 'zh' ? '确定' : 'ᠲᠡᠭᠡᠶ\u180Eᠡ' }).filter({ visible: true }).last().click()
    await expect(cell.locator('em')).toHaveText(received)
  })
}

test('pressed twice, cancelled and failed, it is still one order, paid later from the list', async ({ page, device }) => {
  await device({ ...reader(501), lang: 'zh' })
  await page.goto('/#/goodsDetailsZh?product_id=10&purchase_batch_id=9010&library_id=28')
  const buy = async () => {
    await page.getByRole('button', { name: '立即购买' }).click()
    await page.locator('.quantity .confirm').evaluate((button: HTMLElement) => [1, 2].forEach(() => button.click()))
  }
  const submit = page.locator('.order-sheet').getByRole('button', { name: '提交订单' })
  await buy()
  await expect.poll(() => sum(page)).toBe(47)
  await submit.evaluate((button: HTMLElement) => [1, 2, 3].forEach(() => button.click()))
  await pay(page, '取消')
  await expect(toast(page)).toHaveText('支付已取消，订单留在“我的订单”中')

  await page.goto('/#/myOrderZh')
  const unpaid = page.locator('.order-cell', { hasText: '待付款' })
  await expect(unpaid).toHaveCount(2)
  await unpaid.first().getByRole('button', { name: '付款', exact: true }).click()
  await submit.click()
  expect(await pay(page, '失败')).toBe(47)
  await expect(toast(page)).toHaveText('支付失败')
  await expect(unpaid).toHaveCount(2)
  await unpaid.first().locator('.facts').click()
  await expect(unpaid).toHaveCount(0)
  await page.getByRole('button', { name: '付款', exact: true }).click()
  await submit.click()
  await pay(page, '支付')
  await expect(page).toHaveURL(/#\/myOrderZh$/)
  await expect(unpaid).toHaveCount(1)
  await expect(page.locator('.order-cell').first()).toContainText('待发货')
})

test('the sum follows the address, however late a freight comes, and a phone whose clock is ahead can pay it', async ({ page, device, hold }) => {
  await device({ ...reader(501), lang: 'zh' })
  await page.addInitScript(() => {
    const now = Date.now
    Date.now = () => now() + 3_600_000
  })
  await page.goto(shopWindow('/goodsIndexZh', 28))
  await page.locator('.tile', { hasText: '读书笔记本' }).click()
  await page.getByRole('button', { name: '立即购买' }).click()
  await page.locator('.quantity .confirm').click()
  const sheet = page.locator('.order-sheet')
  const submit = sheet.getByRole('button', { name: '提交订单' })
  await expect.poll(() => sum(page)).toBe(27.9)

  const answer = await hold('api/web/v3/ddan/calculateShipping')
  const choose = async (place: string) => {
    await sheet.locator('.address').click()
    const card = page.locator('.address-card', { hasText: place })
    await expect(card).toBeVisible()
    // While the list still rises, a tap may begin on one card and end beside it.
    await expect(page.locator('.van-popup-slide-bottom-enter-active')).toHaveCount(0)
    await card.locator('.facts').click()
  }
  await choose('杭盖路')
  await expect(submit).toBeDisabled()
  await choose('学院南路')
  await expect.poll(() => sum(page)).toBe(32.4)
  answer()
  await page.waitForTimeout(500)
  expect(await sum(page)).toBe(32.4)

  // The chosen address is deleted: the default one takes its place, with its own freight.
  await sheet.locator('.address').click()
  await page.locator('.address-card', { hasText: '学院南路' }).getByRole('button', { name: '编辑', exact: true }).click()
  await page.locator('.address-edit').getByRole('button', { name: '删除' }).click()
  await page.locator('.phone-dialog').getByRole('button', { name: '确定' }).click()
  await expect(page.locator('.address-card')).toHaveCount(2)
  await page.goBack()
  await expect(sheet.locator('.address')).toContainText('大学东街')
  await expect.poll(() => sum(page)).toBe(27.9)

  await submit.click()
  expect(await pay(page, '支付')).toBe(27.9)
  await expect(page).toHaveURL(/#\/myOrderZh$/)
})

test('of quick changes in the cart the last one holds, and a refused one is taken back', async ({ page, device, fault }) => {
  await device({ ...reader(501), lang: 'zh' })
  // Without its shops a cart is still a cart.
  await fault('api/web/v3/library/storelibindex', { kind: 500 })
  await page.goto('/#/goodsDetailsZh?product_id=10&purchase_batch_id=9010&library_id=28')
  await page.getByRole('button', { name: '购物车', exact: true }).click()
  const bowl = page.locator('article', { hasText: '桦木奶茶碗' })
  const plus = bowl.locator('.van-stepper__plus')
  await bowl.getByRole('checkbox').click()
  await fault('api/web/v3/ddan/addgwcweb', { late: 600, times: 1 })
  for (let count = 0; count < 4; count++) await plus.click()
  await page.getByRole('button', { name: '提交订单' }).click()
  await expect(page.locator('.order-sheet')).toContainText('× 6')
  await page.goBack()
  await page.reload()
  await expect(bowl.getByRole('spinbutton')).toHaveValue('6')
  await bowl.getByRole('checkbox').click()
  await fault('api/web/v3/ddan/addgwcweb', { kind: 400, late: 600, times: 1 })
  await plus.click()
  await page.getByRole('button', { name: '提交订单' }).click()
  await expect(toast(page)).toHaveText('测试：400')
  await expect(bowl.getByRole('spinbutton')).toHaveValue('6')
  await expect(page.locator('.order-sheet'), 'seven were wanted').toHaveCount(0)
})

for (const { lang, vip } of editions) {
  test(`who buys a membership is a member everywhere at once: ${lang}`, async ({ page, device }) => {
    await device({ ...reader(501), lang, userInfos: { member_id: 501, nickname: '草原读者', is_vip: 1 } })
    await page.goto(`/#${vip}`)
    const until = page.getByText('2027-12-')
    await expect(page.locator('.pay')).toBeDisabled()
    await page.getByRole('radio').nth(2).click()
    await page.getByRole('checkbox').click()
    await page.locator('.pay').click()
    expect(await pay(page, '支付')).toBe(98)
    await expect(until).toBeVisible()
    await page.goto(lang === 'zh' ? '/#/zhPersonal' : '/#/personal')
    await expect(page.getByLabel('VIP')).toBeVisible()
  })
}

test('a child\'s order is paid in the children\'s edition', async ({ page, device }) => {
  await device({ ...reader(501), lang: 'zh', mode_version: 'cld' })
  await page.goto('/#/myOrderChild')
  await page.getByRole('button', { name: '付款', exact: true }).click()
  expect(await pay(page, '支付')).toBe(12)
  await expect(page.locator('.order-cell').first()).toContainText('已付款')
  await expect(page.getByRole('button', { name: '付款', exact: true })).toHaveCount(0)
})
