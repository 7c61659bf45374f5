import type { Page } from '@playwright/test'
import { expect, test } from './workbench/test'

const member = { userInfoMemberId: { member_id: 503, login_id: 1 } }

const open = (page: Page, path: string) => page.goto(`/tests/workbench/rooms.html#${path}?id=7`)

/** The phone's payment; it ends as the reader presses. */
const pay = (page: Page, end: '支付' | '失败' | '取消') => page.getByRole('dialog').getByRole('button', { name: end, exact: true }).click()

const toast = (page: Page) => page.getByRole('status').filter({ visible: true })

for (const [lang, path] of [['zh', '/zhBookInfo'], ['mn', '/BookInfo']] as const) {
  test(`what was bought is open when the reader comes back, and stays so: ${lang}`, async ({ page, device }) => {
    await device({ ...member, lang })
    await open(page, path)
    await page.getByRole('button', { name: 'offer' }).click()
    await page.locator('li').filter({ has: page.getByRole('button') }).first().getByRole('button').click()
    await pay(page, '支付')

    await expect(page).toHaveURL(new RegExp(`#${path}\\?id=7&ispayTure=`))
    await expect(page.getByText('有声书: paid')).toBeVisible()
    await expect(page.getByText('loads: 2')).toBeVisible()
    await open(page, '/zhBookList')
    await expect(page.getByText(/^loads/)).toHaveCount(0)
    await page.goBack()
    await expect(page.getByText('有声书: paid')).toBeVisible()
    await page.waitForLoadState('networkidle')
    await expect(page.getByText('loads: 1')).toBeVisible()
  })
}

test('who doesn\'t pay is told so, and pays the waiting order later', async ({ page, device }) => {
  await device(member)
  await open(page, '/zhBookInfo')
  for (const [end, text] of [['取消', '支付已取消，订单留在“我的订单”中'], ['失败', '支付失败']] as const) {
    await page.getByRole('button', { name: 'buy' }).click()
    await pay(page, end)
    await expect(toast(page)).toHaveText(text)
  }
  await page.reload()
  await expect(page.getByText('电子书: unpaid')).toHaveCount(2)
  await page.getByRole('button', { name: 'pay' }).first().click()
  await pay(page, '支付')
  await expect(page).toHaveURL(/#\/myOrderZh\?ispay=true/)
  await page.goBack()
  await page.reload()
  await expect(page.getByText('电子书: paid')).toHaveCount(1)
})

test('paid is paid, though the confirmation fails', async ({ page, device, fault }) => {
  await device(member)
  await fault('api/web/v3/vlmbookpay/find', { kind: 500 })
  await open(page, '/zhBookInfo')
  await page.getByRole('button', { name: 'buy' }).click()
  await pay(page, '支付')
  await expect(toast(page)).toHaveText('支付成功')
  await expect(page.getByText('电子书: paid')).toBeVisible()
})

test('two presses are one order, and a refused one is told', async ({ page, device, fault }) => {
  await device(member)
  await open(page, '/zhBookInfo')
  await fault('api/web/v3/vlmbookpay/addnumberddanweb', { late: 500, times: 1 })
  await page.getByRole('button', { name: 'buy' }).evaluate((button: HTMLElement) => [1, 2, 3].forEach(() => button.click()))
  await pay(page, '取消')
  await page.reload()
  await expect(page.getByText('电子书: unpaid')).toHaveCount(1)

  await fault('api/web/v3/vlmbookpay/addnumberddanweb', { kind: 400, times: 1 })
  await page.getByRole('button', { name: 'buy' }).click()
  await expect(toast(page)).toHaveText('支付失败')
})

test('who isn\'t logged in is sent to log in, and nothing is ordered', async ({ page, device }) => {
  await device()
  const ordered: string[] = []
  page.on('request', (request) => request.url().includes('vlmbookpay') && ordered.push(request.url()))
  await open(page, '/zhBookInfo')
  await page.getByRole('button', { name: 'buy' }).click()
  await expect(page).toHaveURL(/#\/login/)
  expect(ordered).toEqual([])
})
