import type { Page } from '@playwright/test'
import { expect, test } from './support'

const reader = { userInfoMemberId: { member_id: 501, login_id: 1 }, uuid: 'reader-1' }
test.use({ geolocation: { latitude: 40.8414, longitude: 111.7519 }, permissions: ['geolocation'] })

const entryOf = (pairs: Record<string, unknown>) => `parameter=${JSON.stringify(Object.entries(pairs).map(([key, val]) => ({ key, val })))}`
const bar = (page: Page) => page.getByRole('complementary')
const stage = (page: Page) => page.locator('.stage')
const film = (page: Page) => stage(page).locator('video')
const cells = (page: Page) => page.locator('.film-cell')
const press = (page: Page, name: string) => stage(page).getByRole('button', { name, exact: true }).click()
const language = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })
const pay = (page: Page, end: '支付' | '取消') => page.getByRole('dialog').getByRole('button', { name: end, exact: true }).click()
const buyFirst = (page: Page) => page.locator('.sheet li').first().locator('.press').click()

/** How far the sound on the stage is, in seconds. */
const heard = async (page: Page) => {
  const [, minutes, seconds] = /(\d\d):(\d\d)/.exec(await stage(page).locator('.time-slider').textContent() ?? '') ?? []
  return Number(minutes) * 60 + Number(seconds)
}
const hearsPast = (page: Page, seconds: number) => expect.poll(() => heard(page)).toBeGreaterThanOrEqual(seconds)
const watches = (page: Page, spoken: string) => expect.poll(() => film(page).evaluate((element: HTMLVideoElement) => element.currentTime > 0 && element.src)).toContain(`-${spoken}`)

for (const { lang, groups, book, listenBooks, listenBook, names } of [
  { lang: 'zh', groups: '/BookTopicsZh', book: '/zhBookInfo', listenBooks: '/AudioReadZh', listenBook: '/AudioReadDetailsZh', names: { class: '音乐舞蹈', other: 'ᠮᠣᠩᠭᠣᠯ' } },
  { lang: 'mn', groups: '/BookTopics', book: '/BookInfo', listenBooks: '/AudioRead', listenBook: '/AudioReadDetails', names: { class: 'ᠬᠥᠭᠵᠢᠮ ᠪᠦᠵᠢᠭ', other: '中文' } },
] as const) {
  test.describe(lang, () => {
    const other = lang === 'zh' ? 'mn' : 'zh'
    test.beforeEach(({ device }) => device({ ...reader, lang }))

    test('films are narrowed by class, watched in two languages, and found again where they stood', async ({ page }) => {
      await page.goto(`/#${groups}?${entryOf({ pid: 8, custom_id: 90, cid: 120 })}`)
      await expect(page.locator('.film-group')).toHaveCount(5)
      await page.getByRole('button', { name: '筛选' }).click()
      await page.getByRole('combobox').first().click()
      await page.getByRole('option', { name: names.class, exact: true }).click()
      await page.getByRole('button', { name: '搜索' }).click()
      await expect(page.locator('.film-group')).toHaveCount(1)

      await page.getByRole('button', { name: '更多' }).click()
      await expect(cells(page).nth(15)).toBeAttached()
      await cells(page).nth(14).scrollIntoViewIfNeeded()
      const place = await page.locator('.paged-list').evaluate(({ scrollTop }) => scrollTop)
      expect(place).toBeGreaterThan(0)
      await cells(page).nth(14).click()
      await press(page, '播放')
      await watches(page, lang)
      await language(page, names.other).click()
      await expect(film(page)).toHaveCount(0)
      await press(page, '播放')
      await watches(page, other)

      await page.goBack()
      await expect(cells(page).nth(14)).toBeInViewport()
      expect(await page.locator('.paged-list').evaluate(({ scrollTop }) => scrollTop)).toBe(place)
    })

    test('the sound of a film goes on through the application and back into it, in its language', async ({ page, network }) => {
      await page.goto(`/#/${lang === 'zh' ? 'BookTopicsDetailsZh' : 'BookTopicsDetails'}?id=1&pid=811`)
      await page.locator('.facts').getByRole('button', { name: '音频' }).click()
      await language(page, names.other).click()
      await press(page, '播放')
      await hearsPast(page, 2)
      await page.goto(`/#${listenBooks}?${entryOf({ read_type: 2, classify_id: 60 })}`)
      await expect(page.locator('.sound-cell').first()).toBeVisible()
      await expect(bar(page).getByRole('button', { name: '暂停' })).toBeVisible()
      await bar(page).locator('.item').click()
      await expect(bar(page)).toBeHidden()
      await expect(language(page, names.other)).toHaveAttribute('aria-selected', 'true')
      await hearsPast(page, 3)

      // Without a network it is left to the bar as well.
      await network('gone')
      await page.goBack()
      await expect(bar(page).getByRole('button', { name: '暂停' })).toBeVisible()
    })

    test('a talk is found by class, left, and taken up again where it was; the bought topic opens by its number alone', async ({ page }) => {
      await page.goto(`/#${listenBooks}?priceclass_id=7`)
      const talks = page.locator('.sound-cell')
      await expect(talks.first()).toBeVisible()
      await page.goto(`/#${listenBooks}?${entryOf({ read_type: 2, classify_id: 60, priceclass_id: 7 })}`)
      await page.getByRole('tab').nth(2).click()
      await expect(talks).toHaveCount(2)
      await talks.first().click()
      await expect(page).toHaveURL(new RegExp(`${listenBook}\\?.*priceclassId=~?7`))
      await press(page, '播放')
      await hearsPast(page, 2)
      await page.goBack()
      await expect(talks).toHaveCount(2)
      await bar(page).locator('.item').click()
      await hearsPast(page, 3)
      await press(page, '暂停')
      await page.goBack()
      await expect(bar(page)).toBeHidden()
    })

    test('a part of a book is bought in the book itself, and heard there', async ({ page }) => {
      await page.goto(`/#${book}?id=29`)
      await page.locator('.detail-tabs').getByRole('tab').nth(1).click()
      await page.locator('.book-audio').getByRole('tab').nth(1).click()
      const parts = page.locator('.book-audio .playlist-rows .press')
      await expect(parts).toHaveCount(20)
      // Beside its price a name keeps its line, however large the print.
      await page.evaluate(() => (document.documentElement.style.fontSize = '80%'))
      expect(await parts.nth(19).locator('> b').evaluate((name) => Math.min(name.clientWidth, name.clientHeight))).toBeLessThan(30)
      await parts.nth(0).click()
      await expect(bar(page).getByRole('button', { name: '暂停' })).toBeVisible()

      await parts.nth(4).click()
      await expect(page.locator('.sheet li')).toHaveCount(2)
      await buyFirst(page)
      await pay(page, '支付')
      await expect(page).toHaveURL(/ispayTure/)
      // The same reader's parts, and this one is free now.
      await expect(parts.nth(4).locator('.iconsuo')).toHaveCount(0)
      await expect(parts.nth(5).locator('.iconsuo')).toHaveCount(1)
      await parts.nth(4).click()
      await expect(parts.nth(4)).toHaveAttribute('aria-current', 'true')
    })
  })
}

test('classes that were lost are there when the same menu entry is opened again', async ({ page, device, fault }) => {
  await device({ ...reader, lang: 'mn' })
  for (const { list, pairs, ask, row, classes } of [
    { list: '/BookTopics', pairs: { pid: 8 }, ask: 'api/web/v3/videoscategory/indexsnews', row: '.film-group', classes: page.getByRole('button', { name: '筛选' }) },
    { list: '/Uliger', pairs: { classify_id: 251 }, ask: 'api/web/v3/songbase/getClassify', row: '.song-cell', classes: page.getByRole('tablist').nth(2) },
  ]) {
    await fault(ask, { kind: 500, times: 1 })
    const lost = page.waitForResponse(`**/${ask}`)
    await page.goto(`/#${list}?${entryOf(pairs)}`)
    await lost
    await expect(page.locator(row).first()).toBeVisible()
    await expect(classes).toHaveCount(0)
    await page.goto('/#/Personal')
    await expect(page.locator(row)).toHaveCount(0)
    await page.goto(`/#${list}?${entryOf(pairs)}`)
    await expect(classes).toBeVisible()
  }
})

test('a film is bought as it was chosen; opened from a book it stands in no topic', async ({ page, device }) => {
  await device({ ...reader, lang: 'zh' })
  await page.goto('/#/BookTopicsDetailsZh?id=7&pid=~0')
  await stage(page).getByRole('button', { name: '购买' }).click()
  await expect(page.locator('.sheet li')).toHaveCount(1)

  await page.goto('/#/BookTopicsDetailsZh?id=7&pid=82')
  await page.locator('.facts').getByRole('button', { name: '音频' }).click()
  await language(page, 'English').click()
  await stage(page).getByRole('button', { name: '购买' }).click()
  await expect(page.locator('.sheet li')).toHaveCount(2)
  await buyFirst(page)
  await pay(page, '支付')
  await press(page, '播放')
  await hearsPast(page, 1)
  await expect(language(page, 'English')).toHaveAttribute('aria-selected', 'true')
})

test('children watch and hear, and the bar keeps them in their edition', async ({ page, device }) => {
  await device({ ...reader, lang: 'zh', mode_version: 'cld' })
  await page.goto(`/#/VideoCard?${entryOf({ pid: 84 })}`)
  await page.getByRole('button', { name: '熬一锅奶茶' }).click()
  await press(page, '播放')
  await watches(page, 'zh')
  await page.goBack()
  await page.getByRole('button', { name: '戈壁驼铃' }).click()
  await press(page, '播放')
  await hearsPast(page, 2)
  await page.goBack()
  await bar(page).locator('.item').click()
  await expect(page).toHaveURL(/VideoCardDetails/)
  await hearsPast(page, 3)
})

test.describe('a film that can\'t be loaded', () => {
  test.use({ expectedErrors: [/steppe\.mp4/] })
  for (const [lang, detail] of [['zh', '/BookTopicsDetailsZh'], ['mn', '/BookTopicsDetails']] as const) {
    test(`says so in whole words, and goes on where it broke off: ${lang}`, async ({ page, device }) => {
      await device({ ...reader, lang })
      await page.route('**/steppe.mp4*', (route) => route.fulfill({ status: 404 }), { times: 1 })
      await page.goto(`/#${detail}?id=1&pid=811`)
      await press(page, '播放')
      const words = page.getByRole('alert').locator('span')
      const [said, screen] = [await words.boundingBox(), await page.getByRole('alert').boundingBox()]
      expect((said?.y ?? 0) + (said?.height ?? 0)).toBeLessThan((screen?.y ?? 0) + (screen?.height ?? 0))
      await words.click()
      await watches(page, lang)

      await film(page).evaluate((element: HTMLVideoElement) => {
        element.currentTime = 9
        element.dispatchEvent(new Event('error'))
      })
      await words.click()
      await expect.poll(() => film(page).evaluate(({ currentTime }: HTMLVideoElement) => currentTime)).toBeGreaterThan(8)
    })
  }
})
