import type { Page } from '@playwright/test'
import { oldestChromium } from '../scripts/browser.mjs'
import { expect, test } from './support'

const member = { userInfoMemberId: { member_id: 501, login_id: 1 }, userInfos: { member_id: 501 } }
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

/** Files whose names begin so don't arrive, until what it returns is called. */
async function lose(page: Page, name: string) {
  const files = `**/assets/${name}*`
  await page.route(files, (route) => route.abort('internetdisconnected'))
  return () => page.unroute(files)
}

// It never asks again by itself for code that was lost once.
test.use({ launchOptions: { executablePath: oldestChromium(), args: ['--disable-gpu'] } })

test('code that was lost comes with the next press, or when the network is back', async ({ page, device, network }) => {
  await device(member)
  await page.goto('/#/zhBookList')
  await expect(page.locator('.book-cell').first()).toBeVisible()

  const lost = (name: string) => page.waitForEvent('requestfailed', (request) => request.url().includes(name))
  const findSearch = await lose(page, 'BookSearch')
  const search = lost('BookSearch')
  await button(page, '筛选').click()
  await search
  await findSearch()
  await button(page, '筛选').click()
  await expect(button(page, '搜索')).toBeVisible()
  await button(page, '取消').click()

  const findBook = await lose(page, 'BookDetail')
  const book = lost('BookDetail')
  await page.locator('.book-cell').first().click()
  await book
  await expect(page.getByRole('status')).toContainText('页面没有打开')
  await findBook()
  const findReviews = await lose(page, 'BookReviews')
  await page.locator('.book-cell').first().click()
  const reviews = lost('BookReviews')
  await page.getByRole('tab', { name: '读后感' }).click()
  await reviews
  await findReviews()
  await network('gone')
  await network('back')
  await expect(page.locator('.reviews')).toBeVisible()
})
