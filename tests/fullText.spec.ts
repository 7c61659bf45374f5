import type { Page } from '@playwright/test'
import { expect, tablet, test } from './support'

const reader = { userInfoMemberId: { member_id: 501, login_id: 1 }, uuid: 'reader-1', lang: 'mn' }
// Pictures are only given to who says where he is.
test.use({ ...tablet, geolocation: { latitude: 40.84, longitude: 111.75 }, permissions: ['geolocation'] })

const sections = (page: Page) => page.locator('.findings')
const found = (page: Page) => sections(page).filter({ has: page.locator('.rows') })

/** Searches each collection in its first field. */
async function search(page: Page, word: string) {
  await page.goto('/#/FullTextSearchMn')
  await page.locator('.text-area').click()
  await page.keyboard.insertText(word)
  for (const chip of await page.locator('.chip:first-child').all()) await chip.click()
  await page.locator('[type=submit]').click()
  await expect(page).toHaveURL(/FullTextListMn/)
  const settled = page.locator('.rows, p, .nodata-re')
  await expect(sections(page).filter({ hasNot: settled })).toHaveCount(0)
}

test('most collections have something; each find opens, and the results stay where they were', async ({ page, device }) => {
  await device(reader)
  await search(page, 'ᠠ')
  // Sayings are read where they stand, and paintings are looked at there.
  const leading = found(page).filter({ hasNot: page.locator('.saying, .painting') })
  const count = await leading.count()
  expect(count).toBeGreaterThan(10)
  for (let at = 0; at < count; at++) {
    const first = leading.nth(at).locator('.rows > *').first()
    await first.scrollIntoViewIfNeeded()
    const place = await first.boundingBox()
    await first.click()
    await expect(page).not.toHaveURL(/FullTextListMn/)
    await page.goBack()
    await expect(first).toBeVisible()
    expect(await first.boundingBox()).toEqual(place)
  }
})

test('a chosen department stays in sight when those of another hospital don\'t come, and can be taken back', async ({ page, device, fault }) => {
  await device(reader)
  await page.goto('/#/FullTextSearchMn')
  const [hospital, department] = [0, 1].map((at) => page.getByLabel('ᠡᠮᠴᠢ', { exact: true }).locator('.selector').nth(at))
  const choose = async (field: typeof hospital, at: number) => {
    await field!.getByRole('combobox').click()
    await page.getByRole('option').nth(at).click()
    await expect(page.getByRole('option')).toHaveCount(0)
  }
  await choose(hospital, 0)
  await choose(department, 1)
  const name = await department!.innerText()
  await fault('api/web/v3/keshi/treeindex', { kind: 500 })
  await choose(hospital, 2)
  await expect(department!).toHaveText(name)
  await expect(page.locator('.go')).toBeInViewport()
  await department!.getByRole('button').click()
  await expect(department!).not.toHaveText(name)
})

test('a collection that fails is asked for again by itself; what nothing has, says so', async ({ page, device, fault }) => {
  await device(reader)
  await fault('api/web/v3/book/newlist', { kind: 500, times: 1 })
  await search(page, 'ᠮᠣᠩᠭᠣᠯ')
  const books = sections(page).first()
  await books.locator('.nodata-re').click()
  await expect(books.locator('.book-cell').first()).toBeVisible()

  await search(page, 'ᠵᠵᠵᠵ')
  await expect(found(page)).toHaveCount(0)
  await expect(sections(page).locator('p')).toHaveCount(await sections(page).count())
  // The address is all that the results need.
  await page.reload()
  await expect(sections(page).locator('p').first()).toBeVisible()
})
