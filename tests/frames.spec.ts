import type { Page } from '@playwright/test'
import { computer, expect, phone, tablet, test } from './support'

const member = { userInfoMemberId: { member_id: 501, login_id: 1 } }
const at = (path: string) => (url: URL) => url.hash.slice(1).split('?')[0] === path
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()
const tabs = (page: Page) => page.locator('.tab-bar button')

/** Opens a screen as an entry of the home would. */
async function visit(page: Page, ...paths: string[]) {
  await expect(page.locator('.frame')).toBeVisible()
  for (const path of paths) {
    await page.evaluate((hash) => (location.hash = hash), path)
    await expect(page).toHaveURL(at(path.split('?')[0] ?? ''))
  }
}

/** The tab bar's list of books, with rows in it. */
async function openBooks(page: Page) {
  await page.goto('/')
  await tabs(page).nth(2).click()
  const list = page.locator('.paged-list')
  await expect(list.locator('.book-cell').first()).toBeVisible()
  return list
}

const editions = {
  Mongolian: { reader: { ...member, lang: 'mn' }, home: '/', books: '/Books', book: '/BookInfo', personal: '/personal', bar: 50 },
  Chinese: { reader: { ...member, lang: 'zh' }, home: '/zh', books: '/zhBookList', book: '/zhBookInfo', personal: '/zhPersonal', bar: 50 },
  children: { reader: { ...member, lang: 'zh', mode_version: 'cld' }, home: '/child', books: '/PictureBooks', book: '/PictureBooksDetails', personal: '/Personal_child', bar: 80 },
}

for (const [kind, held] of Object.entries({ phone, tablet })) {
  test.describe(kind, () => {
    test.use(held)

    for (const [name, { reader, home, book, personal, bar }] of Object.entries(editions)) {
      test(`bars stand around each screen, and lead on and back: ${name}`, async ({ page, device }) => {
        await device(reader)
        await page.goto('/')
        const { width, height } = held.viewport
        const box = async (part: string) => page.locator(part).boundingBox()
        await expect(tabs(page).first()).toHaveAttribute('aria-current', 'page')
        await expect(page.getByRole('button', { name: '返回' })).toHaveCount(0)
        const [header, screen, tabBar] = await Promise.all([box('.title-bar'), box('.screen'), box('.tab-bar')])
        expect(header).toEqual({ x: 0, y: 0, width, height: bar })
        expect(screen).toMatchObject({ y: bar, width })
        expect(tabBar).toMatchObject({ y: (screen?.y ?? 0) + (screen?.height ?? 0), width })
        expect((tabBar?.y ?? 0) + (tabBar?.height ?? 0)).toBe(height)

        // The tabs of the menu come between the first and the last.
        await expect(tabs(page).nth(2)).toBeVisible()
        await tabs(page).last().click()
        await expect(page).toHaveURL(at(personal))
        await expect(tabs(page).last()).toHaveAttribute('aria-current', 'page')
        await visit(page, `${book}?id=1`)
        await press(page, '返回')
        await expect(page).toHaveURL(at(personal))
        await tabs(page).first().click()
        await expect(page).toHaveURL(at(home))
      })
    }

    for (const { reader, books, book } of [editions.Mongolian, editions.Chinese]) {
      test(`a list is where it was left: ${books}`, async ({ page, device }) => {
        await device(reader)
        const list = await openBooks(page)
        const place = () => list.evaluate(({ scrollLeft, scrollTop }) => scrollLeft + scrollTop)
        await expect.poll(async () => {
          await list.evaluate((element) => element.scrollTo(300, 300))
          return place()
        }).toBeGreaterThan(100)
        const row = list.locator('.book-cell').nth(3)
        await row.scrollIntoViewIfNeeded()
        const before = await place()
        await row.click()
        await expect(page).toHaveURL(at(book))
        await press(page, '返回')
        await expect(page).toHaveURL(at(books))
        await expect.poll(place).toBe(before)
      })
    }
  })
}

test('going back closes a sheet, and the way back from its screen stays the same', async ({ page, device }) => {
  await device(editions.Chinese.reader)
  await page.goto('/')
  await page.locator('.shelf .cover').first().click()
  await press(page, '分享')
  const sheet = page.locator('.van-share-sheet__options')
  await expect(sheet).toBeVisible()
  await page.goBack()
  await expect(sheet).toBeHidden()
  await press(page, '返回')
  await expect(page).toHaveURL(at('/zh'))
})

test.describe('a computer', () => {
  test.use(computer)

  test('the application stands in the middle, the wheel moves what runs sideways, Escape closes what is open', async ({ page, device }) => {
    await device(editions.Mongolian.reader)
    const list = await openBooks(page)
    const middle = { x: 130, width: 1180, y: 0, height: 900 }
    expect(await page.locator('.frame').boundingBox()).toMatchObject(middle)
    const rows = list.locator('.book-cell')
    const before = await rows.count()
    await list.hover()
    await expect.poll(async () => {
      await page.mouse.wheel(0, 2000)
      return rows.count()
    }).toBeGreaterThan(before)

    await press(page, '筛选')
    const sheet = page.locator('.van-popup')
    await expect(sheet).toBeVisible()
    await expect.poll(() => sheet.boundingBox()).toMatchObject(middle)
    await page.keyboard.press('Escape')
    await expect(sheet).toBeHidden()
    // With nothing open, the screen stays.
    await page.keyboard.press('Escape')
    await expect(page).toHaveURL(at('/Books'))
  })

  test('pictures are dragged with the mouse, and a click closes the one that is large', async ({ page, device }) => {
    await device(editions.Chinese.reader)
    await page.goto('/#/FolkIntroductionZh?id=1')
    const pictures = page.locator('.pictures')
    const large = page.locator('.van-image-preview')
    const { x = 0, y = 0 } = await pictures.boundingBox() ?? {}
    const second = pictures.locator('img').nth(1)
    await expect(second).not.toBeInViewport()
    await page.mouse.move(x + 200, y + 100)
    await page.mouse.down()
    await page.mouse.move(x + 20, y + 100, { steps: 5 })
    await page.mouse.up()
    await expect(second).toBeInViewport({ ratio: 0.9 })
    await expect(large).toHaveCount(0)
    await pictures.click()
    await expect(large).toBeVisible()
    // A second click right after the first closes nothing.
    await expect(async () => {
      await large.click({ timeout: 1000 })
      await expect(large).toBeHidden({ timeout: 1000 })
    }).toPass()
  })
})

test('where back leads when it isn\'t the screen before', async ({ page, device }) => {
  await device(editions.Chinese.reader)
  await page.goto('/')
  for (const [paths, end] of [
    [['/zhPersonal', '/zhBookLisGongGong'], '/zh'],
    [['/privacy', '/zhSite'], '/zhPersonal'],
    [['/zhBookList', '/zhBookInfo?id=1&ispayTure=1'], '/zh'],
  ] as const) {
    await visit(page, ...paths)
    await press(page, '返回')
    await expect(page).toHaveURL(at(end))
  }
  // A first screen has nothing before it.
  const next = await page.context().newPage()
  await next.goto('/#/zhBookInfo?id=1')
  await press(next, '返回')
  await expect(next).toHaveURL(at('/zh'))
})

test.describe('codes', () => {
  test.use({ permissions: ['camera', 'clipboard-read', 'clipboard-write'] })

  const scan = async (page: Page, text: string) => {
    await page.locator('.scanner input').fill(text)
    await page.locator('.scanner input').press('Enter')
  }

  for (const { reader, home, book } of [editions.Mongolian, editions.Chinese]) {
    test(`a shared screen opens from its link with all that it needs: ${book}`, async ({ page, device, records }) => {
      await device(reader)
      await page.goto('/')
      await visit(page, `${book}?id=23&library_id=28`)
      await press(page, '分享')
      await page.locator('.van-share-sheet__option').first().click()
      await expect.poll(async () => (await records()).shares.at(-1)).toMatchObject({ type: 1, status: 1 })
      const link = await page.evaluate(() => navigator.clipboard.readText())

      await visit(page, home)
      await press(page, '更多')
      await page.locator('.menu .entry').click()
      await scan(page, 'https://elsewhere.example/')
      await expect(page.getByRole('status').filter({ visible: true })).toHaveText(reader.lang === 'zh' ? '无效码' : /\S/)
      await press(page, '更多')
      await page.locator('.menu .entry').click()
      await scan(page, link)
      await expect(page).toHaveURL(at(book))
      await expect.poll(async () => (await records()).behaviour.at(-1)).toMatchObject({ path: book, book_id: '23', library_id: '28' })
    })
  }

  test('a scanned book is looked up in the list, and a scanner can be closed', async ({ page, device }) => {
    await device(editions.Chinese.reader)
    const list = await openBooks(page)
    await press(page, '扫码')
    await press(page, '关闭')
    await expect(page.locator('.scanner')).toHaveCount(0)
    await press(page, '扫码')
    await scan(page, '9787204010011')
    await expect(list.locator('.book-cell')).toHaveCount(1)
    await expect(list).toContainText('草原的风')
    const isbn = page.getByRole('textbox', { name: 'ISBN' })
    await press(page, '筛选')
    await expect(isbn).toBeVisible()
    await page.goBack()
    await expect(isbn).toBeHidden()
    await press(page, '筛选')
    await expect(isbn).toHaveValue('9787204010011')
    await isbn.fill('')
    await isbn.press('Enter')
    await expect(list.locator('.book-cell'), 'an emptied search is taken back').toHaveCount(10)
  })
})
