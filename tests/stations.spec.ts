import { expect, test } from './support'

const cells = '.list-page > *'
const reader = { userInfoMemberId: { member_id: 501, login_id: 1 } }

for (const { lang, stations, other, instruments, name } of [
  { lang: 'zh', stations: '/radistationZh', other: '蒙古文', instruments: '/FolkMusicZh', name: '马头琴' },
  { lang: 'mn', stations: '/radistationMn', other: 'ᠬᠢᠲᠠᠳ', instruments: '/FolkMusic', name: 'ᠮᠣᠷᠢᠨ ᠬᠤᠭᠤᠷ' },
] as const) {
  test(`stations of another language are one tab away, and the one that plays is marked: ${lang}`, async ({ page, device }) => {
    await device({ ...reader, lang })
    await page.goto(`/#${stations}`)
    await expect(page.locator(cells).first()).toBeVisible()
    const first = await page.locator(cells).first().textContent()
    await page.getByRole('tab', { name: other }).click()
    await expect(page.locator(cells).first()).not.toHaveText(first ?? '')
    await page.locator(cells).nth(1).getByRole('button', { name: '播放' }).click()
    await expect(page.locator(cells).nth(1).getByRole('button', { name: '暂停' })).toBeVisible()
    await expect(page.getByRole('complementary')).toBeVisible()
  })

  test(`an instrument that its list handed over is found again after a reload: ${lang}`, async ({ page, device }) => {
    await device({ ...reader, lang })
    await page.goto(`/#${instruments}`)
    await page.locator(cells).filter({ hasText: name }).click()
    const heading = page.getByRole('heading', { name, exact: true })
    await expect(heading).toBeVisible()
    await page.reload()
    await expect(heading).toBeVisible()
    await page.goto(`/#${instruments === '/FolkMusic' ? '/FolkIntroduction' : '/FolkIntroductionZh'}?id=999`)
    await expect(page.locator('.no-data')).toBeVisible()
  })
}

test('in large print the bar beside a Mongolian book moves none of its tabs', async ({ page, device }) => {
  await device({ ...reader, lang: 'mn', fontSizePer: '72.5%' })
  await page.goto('/#/radistationMn')
  await page.locator(cells).first().getByRole('button', { name: '播放' }).click()
  const bar = page.getByRole('complementary')
  await expect(bar).toBeVisible()
  await page.goto('/#/BookInfo?id=1')
  const tabs = page.locator('.detail-tabs')
  await expect(tabs).toBeVisible()
  const top = () => tabs.evaluate((element) => element.getBoundingClientRect().top)
  const besideBar = await top()
  await bar.getByRole('button', { name: '关闭' }).click()
  await expect(bar).toBeHidden()
  expect(await top()).toBe(besideBar)
})

test('going back closes what lies over a screen, and the screen stays', async ({ page, device }) => {
  await device({ ...reader, lang: 'zh' })
  await page.goto('/#/FolkMusicZh')
  await page.locator(cells).first().click()
  await page.locator('.pictures img').first().click()
  const preview = page.locator('.van-image-preview')
  await expect(preview).toBeVisible()
  await page.goBack()
  await expect(preview).toBeHidden()
  await expect(page).toHaveURL(/FolkIntroductionZh/)
  await page.goBack()
  await expect(page).toHaveURL(/FolkMusicZh/)
})
