import type { Page } from '@playwright/test'
import { expect, test } from './support'
import { onPhone } from './support/native'

const member = { userInfoMemberId: { member_id: 501, login_id: 1 }, userInfos: { member_id: 501, nickname: '草原读者', is_vip: 1 }, uuid: 'reader-1', lang: 'zh' }
test.use({ geolocation: { latitude: 40.84, longitude: 111.75 }, permissions: ['geolocation'] })

const toast = (page: Page) => page.getByRole('status').filter({ visible: true })
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()

/** A phone that says how a payment ended only when it is told to. */
async function payingPhone(page: Page) {
  let end = () => {}
  const ended = new Promise<void>((resolve) => (end = resolve))
  const phone = await onPhone(page, { 'CapacitorWechat.sendPaymentRequest': () => ended })
  const asked = () => phone.asked('CapacitorWechat.sendPaymentRequest')
  return {
    asked,
    /** The phone reports the payment. */
    reports: end,
    /** The money arrives at the back-end. */
    async moves() {
      await expect.poll(() => asked().length).toBe(1)
      await page.context().request.post('/backend/payment/notify', { data: { order_num: String(asked()[0]?.prepayId).slice(2) } })
    },
    /** The reader leaves WeChat for the application. */
    async comesBack() {
      await expect.poll(() => asked().length).toBe(1)
      await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
    },
  }
}

async function orderMembership(page: Page, path = '/vipZh') {
  await page.goto(`/#${path}`)
  await page.getByRole('radio').nth(2).click()
  await page.getByRole('checkbox').click()
  await page.locator('.pay').click()
}

/** It is sold by itself, among the files of its issue. */
const article = (page: Page) => page.locator('.file-select').getByRole('button', { name: '城里来信' })
async function openArticle(page: Page) {
  await page.goto('/#/zhPeriodicalInfo?id=24')
  await press(page, 'PDF')
  await article(page).click()
}

const question = (page: Page) => page.locator('.phone-dialog')

test('a payment of which the phone says nothing is found where it stands', async ({ page, device }) => {
  await device(member)
  const phone = await payingPhone(page)
  await orderMembership(page)
  await phone.moves()
  await phone.comesBack()
  await expect(toast(page)).toHaveText('支付成功')
  await expect(page.getByText('2027-12-')).toBeVisible()
})

test('an article that was paid in silence opens', async ({ page, device }) => {
  await device(member)
  const phone = await payingPhone(page)
  await openArticle(page)
  await phone.moves()
  await phone.comesBack()
  await expect(page).toHaveURL(/ispayTure/)
  await press(page, 'PDF')
  await article(page).click()
  await expect(page).toHaveURL(/#\/zhPdfView/)
})

test('who comes back too early and pays then has paid, wherever they are by then', async ({ page, device }) => {
  await device(member)
  const phone = await payingPhone(page)
  await orderMembership(page)
  await phone.comesBack()
  await expect(question(page)).toContainText('尚未确认')
  await press(page, '知道了')
  await page.goto('/#/zhPersonal')
  await expect(page.getByRole('heading', { level: 1, name: '个人中心' })).toBeVisible()
  await expect(page.getByLabel('VIP')).toHaveCount(0)
  await phone.moves()
  phone.reports()
  await expect(toast(page)).toHaveText('上一笔订单支付成功')
  await expect(page.getByLabel('VIP')).toBeVisible()
  await expect(page).toHaveURL(/#\/zhPersonal/)
})

test('a membership whose payment isn\'t known is sold once, however often it is pressed for', async ({ page, device, fault }) => {
  await device(member)
  const phone = await payingPhone(page)
  await orderMembership(page)
  await phone.comesBack()
  await press(page, '知道了')
  await page.locator('.pay').click()
  await expect(question(page)).toContainText('再次支付')
  await press(page, '取消')
  await phone.moves()
  await fault('*', { late: 2000 })
  await page.locator('.pay').click()
  await expect(toast(page)).toHaveText('上一笔订单支付成功')
  await expect(question(page)).toHaveCount(0)
  await expect(page.getByText('2027-12-')).toBeVisible()
  await page.locator('.pay').click()
  await expect(question(page)).toContainText('上一笔订单支付成功，要再次支付吗？')
  expect(phone.asked()).toHaveLength(1)
})

/** Sold by itself, and with its topic. */
const film = (page: Page) => page.locator('.stage')
async function orderFilm(page: Page, which = 0) {
  await page.goto('/#/BookTopicsDetailsZh?id=7&pid=82')
  await film(page).getByRole('button', { name: '购买' }).click()
  await page.locator('.sheet .press').nth(which).click()
}

test('what was paid in silence and without a network is found as soon as there is one', async ({ page, device, network }) => {
  await device(member)
  const phone = await payingPhone(page)
  await orderFilm(page)
  await phone.moves()
  await network('gone')
  await phone.comesBack()
  await expect(question(page)).toContainText('尚未确认')
  await network('back')
  await expect(toast(page)).toContainText('购买成功')
  await expect(question(page)).toHaveCount(0)
  await expect(film(page).getByRole('button', { name: '播放' })).toBeVisible()
})

test('what the back-end hears of late is looked for among the orders, and opens when it has come', async ({ page, device }) => {
  await device(member)
  const phone = await payingPhone(page)
  await orderFilm(page)
  await phone.comesBack()
  await press(page, '去查看')
  await expect(page.locator('.order-cell').first()).toContainText('音视频')
  await page.goBack()
  await expect(film(page).getByRole('button', { name: '购买' })).toBeVisible()
  await phone.moves()
  await phone.comesBack()
  await expect(toast(page)).toContainText('支付成功')
  await expect(film(page).getByRole('button', { name: '播放' })).toBeVisible()
})

test('an order isn\'t deleted while its payment is open', async ({ page, device }) => {
  await device(member)
  const phone = await payingPhone(page)
  await orderFilm(page)
  await phone.comesBack()
  await press(page, '去查看')
  const order = page.locator('.order-cell').first()
  await order.getByRole('button', { name: '删除' }).click()
  await expect(toast(page)).toContainText('尚未确认')
  await expect(question(page)).toHaveCount(0)
  await phone.moves()
  await phone.comesBack()
  await expect(order).toContainText('已付款')
})

for (const [name, which] of [['by itself', 0], ['with its topic', 1]] as const) test(`what was paid ${name} isn't sold again before the back-end knows it, and opens then`, async ({ page, device }) => {
  await device(member)
  const phone = await payingPhone(page)
  await orderFilm(page, which)
  phone.reports()
  await expect(page).toHaveURL(/ispayTure/)
  await film(page).getByRole('button', { name: '购买' }).click()
  await page.locator('.sheet .press').first().click()
  await expect(toast(page)).toContainText('正在确认')
  await phone.moves()
  await phone.comesBack()
  await expect(film(page).getByRole('button', { name: '播放' })).toBeVisible()
  await expect(page.locator('.sheet')).toHaveCount(0)
  expect(phone.asked()).toHaveLength(1)
})

test('what is bought on the home plays there once the back-end knows it', async ({ page, device }) => {
  await device(member)
  const phone = await payingPhone(page)
  await page.goto('/')
  const entry = page.locator('.home-audio article', { hasText: '牧歌集' })
  await entry.getByRole('button').click()
  phone.reports()
  await expect(page).toHaveURL(/ispayTure/)
  await phone.moves()
  await phone.comesBack()
  await expect(entry.getByRole('button', { name: '暂停' })).toBeVisible()
})

test('an order that was paid says so on the way back from the orders', async ({ page, device }) => {
  await device(member)
  const phone = await payingPhone(page)
  await page.goto('/#/myOrderZh')
  await page.locator('.order-cell', { hasText: '待付款' }).locator('.facts').click()
  await press(page, '付款')
  await press(page, '提交订单')
  await phone.comesBack()
  await press(page, '去查看')
  await phone.moves()
  await phone.comesBack()
  await expect(page.locator('.order-cell').first()).toContainText('待发货')
  await page.goBack()
  await expect(page.locator('.total')).toContainText('待发货')
})

test('what was ordered leaves the cart though its sheet was closed', async ({ page, device, hold }) => {
  await device(member)
  await page.goto('/#/ShoppingCartZh')
  const lines = page.locator('article')
  await lines.first().getByRole('checkbox').click()
  const before = await lines.count()
  await press(page, '提交订单')
  const sheet = page.locator('.order-sheet')
  const answer = await hold('api/web/v3/vlmbookpay/xspay')
  await sheet.getByRole('button', { name: '提交订单' }).click()
  await expect(page.getByRole('progressbar')).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(sheet).toHaveCount(0)
  answer()
  await expect(toast(page)).toContainText('订单留在')
  await expect(lines).toHaveCount(before - 1)
})

test('the file of a text that was paid while its reader looked at the orders opens from the text', async ({ page, device }) => {
  await device(member)
  const phone = await payingPhone(page)
  await page.goto('/#/zhBookInfo?id=1')
  await page.getByRole('tab', { name: '目录' }).click()
  await page.locator('.contents').getByRole('button', { name: '夏营地' }).click()
  await expect(page.locator('.literature article')).toBeVisible()
  await press(page, 'PDF')
  await phone.comesBack()
  await press(page, '去查看')
  await expect(page.locator('.order-cell').first()).toContainText('待付款')
  await phone.moves()
  await phone.comesBack()
  await expect(page.locator('.order-cell').first()).toContainText('已付款')
  await page.goBack()
  await expect(page.locator('.literature article')).toBeVisible()
  await press(page, 'PDF')
  await expect(toast(page).or(question(page)).first()).toBeVisible()
  await expect(question(page)).toHaveCount(0)
  await press(page, 'PDF')
  await expect(page).toHaveURL(/#\/zhPdfView/)
})

test('a payment outlives the application', async ({ page, device }) => {
  await device(member)
  const phone = await payingPhone(page)
  await orderFilm(page)
  await phone.moves()
  await page.goto('about:blank')
  await page.goto('/')
  await expect(toast(page)).toHaveText('上一笔订单支付成功')
  await expect(page).toHaveURL(/#\/zh$/)
})

test('another thing is sold at the first press meanwhile, and stays open when the first has arrived', async ({ page, device }) => {
  await device(member)
  const phone = await payingPhone(page)
  await orderMembership(page)
  await phone.comesBack()
  await press(page, '知道了')
  await page.goto('/#/goodsDetailsZh?product_id=10&purchase_batch_id=9010&library_id=28')
  await press(page, '立即购买')
  await page.locator('.quantity .confirm').click()
  const submit = page.getByRole('button', { name: '提交订单' })
  await expect(submit).toBeEnabled()
  await phone.moves()
  await phone.comesBack()
  await expect(toast(page)).toHaveText('上一笔订单支付成功')
  await submit.click()
  await expect.poll(() => phone.asked().length).toBe(2)
})

test('a membership whose payment isn\'t known stands among the recharge records once it has arrived', async ({ page, device }) => {
  await device({ ...member, lang: 'mn' })
  const phone = await payingPhone(page)
  await orderMembership(page, '/vip')
  await phone.comesBack()
  await page.locator('#LayConfirm_overall .yes').click()
  const records = page.locator('.recharges')
  await expect(records).toBeVisible()
  await expect(records.locator('dl')).toHaveCount(0)
  await phone.moves()
  await phone.comesBack()
  await expect(records.locator('dl')).toHaveCount(1)
})

test('a child buys on the way from the home, and stays in the children\'s edition', async ({ page, device }) => {
  await device({ ...member, mode_version: 'cld' })
  await page.goto('/')
  await page.locator('.tile-grid').getByRole('button', { name: '视频', exact: true }).click()
  await page.getByRole('button', { name: '制作马头琴' }).click()
  await film(page).getByRole('button', { name: '购买' }).click()
  await page.locator('.sheet .press').first().click()
  await question(page).getByRole('button', { name: '支付', exact: true }).click()
  await expect(film(page).getByRole('button', { name: '播放' })).toBeVisible()
  await expect(page).toHaveURL(/#\/VideoCardDetails\?/)
})

test('a file that comes when the reader has gone on opens over nothing', async ({ page, device, hold }) => {
  await device(member)
  await page.goto('/#/zhPeriodicalInfo?id=14')
  const answer = await hold('api/web/v3/resources/resourcesdata')
  await press(page, 'PDF')
  await expect(page.getByRole('progressbar')).toBeVisible()
  await page.goto('/#/zhPeriodicalInfo?id=24')
  const heading = page.getByRole('heading', { level: 1 }).filter({ visible: true })
  await expect(heading).toBeVisible()
  const late = page.waitForResponse(/resourcesdata/)
  answer()
  await late
  await expect(page.locator('.file-select')).toHaveCount(0)
  await press(page, 'PDF')
  await expect(page.locator('.file-select')).toBeVisible()
})

test('who closes a sheet while it orders presses on at once, and pays nothing', async ({ page, device, hold }) => {
  await device(member)
  await page.goto('/#/BookTopicsDetailsZh?id=7&pid=82')
  await press(page, '购买')
  const answer = await hold('api/web/v3/vlmbookpay/addnumberddanweb')
  await page.locator('.sheet .press').first().click()
  await expect(page.getByRole('progressbar')).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(page.getByRole('progressbar')).toBeHidden()
  answer()
  await expect(toast(page)).toContainText('支付已取消')
  await expect(question(page)).toHaveCount(0)
})

test('an order that waits for its payment keeps its address, until another is chosen', async ({ page, device }) => {
  await page.clock.install()
  await device(member)
  await page.goto('/#/goodsDetailsZh?product_id=10&purchase_batch_id=9010&library_id=28')
  await press(page, '立即购买')
  await page.locator('.quantity .confirm').click()
  const sheet = page.locator('.order-sheet')
  const address = sheet.locator('.address')
  const choose = async (street: string) => {
    await address.click()
    await page.locator('.address-card', { hasText: street }).locator('.facts').click()
    await expect(address).toContainText(street)
  }
  const submit = sheet.getByRole('button', { name: '提交订单' })
  await choose('杭盖路')
  await submit.click()
  await question(page).getByRole('button', { name: '取消', exact: true }).click()
  await expect(toast(page)).toContainText('订单留在')

  await page.goto('/#/myOrderZh')
  await page.locator('.order-cell', { hasText: '待付款' }).first().getByRole('button', { name: '付款', exact: true }).click()
  await expect(address).toContainText('杭盖路')
  await choose('学院南路')
  await expect(submit).toBeEnabled()
  // Longer than the order can be paid.
  await page.clock.fastForward('31:00')
  await submit.click()
  await expect(toast(page)).toContainText('订单已更新')
  await expect(address).toContainText('学院南路')
  await submit.click()
  await expect(question(page)).toContainText('微信支付')
})

test('a sheet makes one order, though its addresses are long in coming', async ({ page, device, hold }) => {
  await page.clock.install()
  await device(member)
  await page.goto('/#/goodsDetailsZh?product_id=10&purchase_batch_id=9010&library_id=28')
  await press(page, '立即购买')
  const orders: string[] = []
  page.on('request', (request) => request.url().endsWith('addxsddan') && orders.push(request.url()))
  const answer = await hold('api/base/v1/shippingaddress/indexweb*')
  const made = page.waitForResponse('**/addxsddan')
  await page.locator('.quantity .confirm').click()
  await (await made).finished()
  await page.clock.fastForward(11_000)
  await page.locator('.order-sheet .nodata-re').click()
  await expect(page.locator('.order-sheet .address')).toBeVisible()
  answer()
  expect(orders).toHaveLength(1)
})
