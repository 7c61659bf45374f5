import type { Locator, Page } from '@playwright/test'
import { expect, test } from './support'

const reader = { userInfoMemberId: { member_id: 501, login_id: 1 }, uuid: 'reader-1' }
const cells = (page: Page) => page.locator('.list-page > *')
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true })
// Pictures and files are only given to who says where he is.
test.use({ geolocation: { latitude: 40.84, longitude: 111.75 }, permissions: ['geolocation'] })

const menu = (...pairs: [key: string, val: unknown][]) => `parameter=~${JSON.stringify(pairs.map(([key, val]) => ({ key, val })))}`

for (const { lang, persons, author, book, other, artist, song } of [
  { lang: 'zh', persons: '/zhAuthorListNew', author: '巴图', book: '草原的风', other: '斯钦', artist: '萨仁', song: '青灰马' },
  { lang: 'mn', persons: '/AuthorListNew', author: 'ᠪᠠᠲᠤ', book: 'ᠲᠠᠯ\u180Eᠠ\u202Fᠶᠢᠨ ᠰᠠᠯᠬᠢ', other: 'ᠰᠡᠴᠡᠨ', artist: 'ᠰᠠᠷᠠᠨ', song: 'ᠪᠣᠷᠣ ᠮᠣᠷᠢ' },
] as const) {
  test(`an author's book is opened and left again, and the next author shows nothing of the last: ${lang}`, async ({ page, device }) => {
    await device({ ...reader, lang })
    await page.goto(`/#${persons}?${menu(['type', 1])}`)
    await cells(page).filter({ has: page.getByText(author, { exact: true }) }).click()
    await page.locator('.work').filter({ hasText: book }).click()
    await expect(heading(page, book)).toBeVisible()
    await page.goBack()
    await expect(heading(page, author)).toBeVisible()
    await page.goBack()
    await cells(page).filter({ has: page.getByText(other, { exact: true }) }).click()
    await expect(heading(page, other)).toBeVisible()
    await expect(page.locator('.work').filter({ hasText: book })).toHaveCount(0)
  })

  test(`an artist has songs: ${lang}`, async ({ page, device }) => {
    await device({ ...reader, lang })
    await page.goto(`/#${persons}?${menu(['type', 2])}`)
    await cells(page).filter({ has: page.getByText(artist, { exact: true }) }).click()
    await page.locator('.song').filter({ hasText: song }).click()
    await expect(page).toHaveURL(/ListenFolkSong/)
  })
}

test('an author who was searched for stays on the way back from there, and whoever opens the list anew finds all', async ({ page, device }) => {
  await device({ ...reader, lang: 'mn' })
  const [sought, other] = ['ᠪᠠᠲᠤ', 'ᠰᠡᠴᠡᠨ'].map((name) => cells(page).filter({ has: page.getByText(name, { exact: true }) })) as [Locator, Locator]
  const authors = `/#/AuthorListNew?${menu(['type', 1])}`
  await page.goto(authors)
  await expect(other).toBeVisible()
  await page.getByRole('button', { name: '筛选' }).click()
  await page.getByRole('textbox', { name: 'ᠵᠤᠬᠢᠶᠠᠭᠴᠢ' }).fill('ᠪᠠᠲᠤ')
  await page.getByRole('dialog').getByRole('button', { name: '搜索' }).click()
  await expect(other).toHaveCount(0)
  await sought.click()
  await expect(heading(page, 'ᠪᠠᠲᠤ')).toBeVisible()
  await page.goBack()
  await expect(sought).toBeVisible()
  await expect(other).toHaveCount(0)

  await page.goto('/#/keywordIndex')
  await expect(sought).toHaveCount(0)
  await page.goto(authors)
  await expect(other).toBeVisible()
})

for (const { route, edition } of [{ route: '/zhpainting', edition: 'gbt' }, { route: '/ImagePainting', edition: 'cld' }]) {
  test(`a painting that was bought is seen in full, where it was, and never offered again: ${edition}`, async ({ page, device, fault }) => {
    await device({ ...reader, mode_version: edition })
    await page.goto(`/#${route}?${menu(['priceclass_id', ''])}`)
    const paintings = page.locator('.painting')
    await expect(page.locator('.lock').first()).toBeVisible()
    const painting = paintings.nth(await paintings.evaluateAll((all) => all.findIndex((one) => one.querySelector('.lock'))))
    await painting.click()
    await page.getByRole('button', { name: '购买' }).first().click()
    await fault('api/web/v3/bookpicalbum/list', { late: 1000, times: 1 })
    await page.getByRole('dialog').getByRole('button', { name: '支付', exact: true }).click()
    await painting.click()
    await expect(page.locator('.van-image-preview')).toBeVisible()
  })
}

test('news that could not be loaded is asked for again, and the list is where it was', async ({ page, device, fault }) => {
  await device({ ...reader })
  await page.goto('/#/ztidingslist')
  await fault('api/web/v3/news/find', { kind: 500, times: 1 })
  await cells(page).nth(4).click()
  await page.locator('.nodata-re').click()
  await expect(page.getByRole('article')).toContainText('服务台')
  await page.goBack()
  await expect(cells(page).nth(4)).toBeInViewport()
})

test('a poster, an event and a person are found from their address alone', async ({ page, device }) => {
  await device({ ...reader })
  for (const [path, text] of [['/Slogan_zh?id=18', '宣传语'], ['/InforGloriousYears_zh?id=11', '手机上的书架'], ['/InforCharacter_zh?id=14', '呼兰']] as const) {
    await page.goto(`/#${path}`)
    await expect(heading(page, text)).toBeVisible()
  }
  await page.goto('/#/InforCharacter_zh?id=99')
  await expect(page.locator('.no-data')).toBeVisible()
})
