import type { Locator, Page } from '@playwright/test'
import { expect, listOf, test } from './workbench/test'

const newlist = 'api/web/v3/book/newlist'
const rows = (page: Page) => page.locator('.book-cell')
const scroller = (page: Page) => page.locator('.paged-list')
const retry = (page: Page) => page.locator('.nodata-re')

/** As far as the list goes, in the direction in which it runs. */
const toEnd = (list: Locator) => list.evaluate((element) => element.scrollTo(element.scrollWidth, element.scrollHeight))
const place = (list: Locator) => list.evaluate(({ scrollLeft, scrollTop }) => scrollLeft + scrollTop)
const askedPages = (page: Page) => {
  const asked: string[] = []
  page.on('request', (request) => request.url().endsWith(newlist) && asked.push(new URLSearchParams(request.postData() ?? '').get('page') ?? ''))
  return asked
}

async function pullDown(page: Page) {
  const session = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: y === undefined ? [] : [{ x: 180, y }] })
  await touch('touchStart', 200)
  for (let y = 220; y <= 480; y += 20) await touch('touchMove', y)
  await touch('touchEnd')
}

const words = { zh: '江格尔', mn: 'ᠵᠠᠩᠭᠠᠷ' }

for (const lang of ['zh', 'mn'] as const) {
  test.describe(lang, () => {
    test.beforeEach(({ device }) => device({ lang }))

    test('runs to its end, each page once', async ({ page, open }) => {
      const asked = askedPages(page)
      await open('/books')
      await expect(rows(page)).toHaveCount(12)
      for (const count of [24, 36, 40]) {
        await toEnd(scroller(page))
        await expect(rows(page)).toHaveCount(count)
      }
      await toEnd(scroller(page))
      await expect(page.getByRole('progressbar')).toHaveCount(0)
      expect(asked).toEqual(['1', '2', '3', '4'])
    })

    test('an empty list says so, and a short one ends at once', async ({ page, open }) => {
      await open(listOf(0))
      await expect(page.locator('.no-data')).toBeVisible()
      await open(listOf(3))
      await expect(rows(page)).toHaveCount(3)
      await expect(page.getByRole('progressbar')).toHaveCount(0)
    })

    test('a first page that failed is asked for again, by hand or by coming back', async ({ page, open, fault }) => {
      await fault(newlist, { kind: 500, times: 2 })
      const asked = askedPages(page)
      await open('/books')
      await retry(page).click()
      await expect.poll(() => asked).toHaveLength(2)
      await page.getByText('部件').click()
      await expect(page.locator('.cover').first()).toBeVisible()
      await page.goBack()
      await expect(rows(page)).toHaveCount(12)
      await expect(retry(page)).toHaveCount(0)
    })

    test('a later page that failed leaves the rows and can be had again', async ({ page, open, fault }) => {
      const asked = askedPages(page)
      await open(listOf(20))
      await expect(rows(page)).toHaveCount(12)
      await fault(newlist, { kind: 500, times: 1 })
      await toEnd(scroller(page))
      await retry(page).click()
      await expect(rows(page)).toHaveCount(20)
      expect(asked).toEqual(['1', '2', '2'])
    })

    test('without a network the rows stay, nothing opens, and the list goes on when it is back', async ({ page, open, network }) => {
      await open('/books')
      await expect(rows(page)).toHaveCount(12)
      await network('gone')
      await rows(page).first().click()
      await expect(page.locator('#LayToast.timed')).toBeVisible()
      await toEnd(scroller(page))
      await retry(page).click()
      await expect(rows(page)).toHaveCount(12)
      await network('back')
      await retry(page).click()
      await expect(rows(page)).toHaveCount(24)
    })

    test('a search replaces a load that is under way', async ({ page, open, fault }) => {
      await fault(newlist, { late: 1500, times: 1 })
      await open('/books')
      await page.getByRole('search').locator('textarea, input').fill(words[lang])
      await page.getByRole('search').locator('[type=submit]').click()
      await expect(rows(page)).toHaveCount(5)
      await page.waitForTimeout(1600)
      await expect(rows(page)).toHaveCount(5)
    })

    test('what was typed but not searched stays out of the next page', async ({ page, open }) => {
      await open('/books')
      await expect(rows(page)).toHaveCount(12)
      await page.getByRole('search').locator('textarea, input').fill(words[lang])
      await toEnd(scroller(page))
      await expect(rows(page)).toHaveCount(24)
    })

    test('rows chosen before stay chosen through a search', async ({ page, open }) => {
      await open('/books?choose=~[3,30]')
      await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(1)
      await page.getByRole('search').locator('textarea, input').fill(words[lang])
      await page.getByRole('search').locator('textarea, input').press('Enter')
      await expect(page.locator('.book-cell')).toHaveCount(5)
      await page.getByRole('checkbox').first().click()
      await expect(page.locator('output')).toHaveText('3,30,2')
    })

    test('a book is opened, and the reader comes back to the same place', async ({ page, open }) => {
      const asked = askedPages(page)
      await open('/books')
      for (const count of [12, 24, 36]) {
        await expect(rows(page)).toHaveCount(count)
        await toEnd(scroller(page))
      }
      await expect(rows(page)).toHaveCount(40)
      const before = await place(scroller(page))
      await rows(page).nth(34).click()
      await expect(page.getByRole('heading', { name: '35', level: 1 })).toBeVisible()
      await page.goBack()
      await expect(rows(page).nth(34)).toBeInViewport()
      expect(Math.abs(await place(scroller(page)) - before)).toBeLessThan(400)
      expect(asked).toEqual(['1', '2', '3', '4'])
    })
  })
}

test('pulled down, a Chinese list comes anew; a failure ends the pull and leaves the rows', async ({ page, device, open, fault }) => {
  await device({ lang: 'zh' })
  const asked = askedPages(page)
  await open('/books')
  await expect(rows(page)).toHaveCount(12)
  const pulling = page.locator('.van-pull-refresh__loading')
  await pullDown(page)
  await expect.poll(() => asked).toEqual(['1', '1'])
  await expect(pulling).toHaveCount(0)
  await fault(newlist, { kind: 500, times: 1 })
  await pullDown(page)
  await expect.poll(() => asked).toEqual(['1', '1', '1'])
  await expect(pulling).toHaveCount(0)
  await expect(rows(page)).toHaveCount(12)
})
