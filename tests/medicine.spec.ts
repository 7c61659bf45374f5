import type { Locator, Page } from '@playwright/test'
import { expect, tablet, test } from './support'

const reader = { userInfoMemberId: { member_id: 501, login_id: 1 }, uuid: 'reader-1' }
const cells = (page: Page) => page.locator('.list-page > *')
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true, level: 1 })
const entry = (page: Page, name: string) => page.locator('.entry, .tile').filter({ has: page.getByText(name, { exact: true }) })
const search = (page: Page) => page.getByRole('search')
const toEnd = (scroller: Locator) => scroller.evaluate((element) => element.scrollTo(element.scrollWidth, element.scrollHeight))

async function choose(page: Page, field: number, name: string) {
  await page.getByRole('combobox').nth(field).click()
  const choice = page.getByRole('option', { name, exact: true })
  await expect(page.getByRole('option').first()).toBeVisible()
  // Classes below others are unfolded first.
  if (!await choice.isVisible()) for (const fold of await page.locator('.fold').all()) await fold.click()
  await choice.click()
}

const words = {
  zh: {
    lists: { symptoms: '/SymptomLibraryListZh', drugs: '/drugListZh', doctors: '/doctorListZh' },
    symptom: '头痛', disease: '感冒', doctor: '诺敏', hospital: '青原蒙医医院', colleague: '巴图巴雅尔', name: '巴雅尔', title: '副主任医师',
    class: '果实类', effect: '清热', drug: '栀子',
  },
  mn: {
    lists: { symptoms: '/SymptomLibraryList', drugs: '/drugList', doctors: '/doctorList' },
    symptom: 'ᠲᠣᠯᠣᠭᠠᠢ ᠡᠪᠡᠳᠬᠦ', disease: 'ᠬᠠᠨᠢᠶᠠᠳᠤ', doctor: 'ᠨᠣᠮᠢᠨ', hospital: 'ᠨᠣᠭᠣᠭᠠᠨ ᠲᠠᠯ\u180Eᠠ\u202Fᠶᠢᠨ ᠮᠣᠩᠭᠣᠯ ᠡᠮᠨᠡᠯᠭᠡ', colleague: 'ᠪᠠᠲᠤᠪᠠᠶᠠᠷ', name: 'ᠪᠠᠶᠠᠷ', title: 'ᠳᠡᠳ ᠡᠷᠬᠢᠯᠡᠭᠴᠢ ᠡᠮᠴᠢ',
    class: 'ᠵᠢᠮᠢᠰ', effect: 'ᠬᠠᠯᠠᠭᠤᠨ', drug: 'ᠵᠤᠷᠤᠷ\u180Eᠠ',
  },
}

for (const lang of ['zh', 'mn'] as const) {
  const said = words[lang]

  test(`from a symptom to its disease, its doctor and the colleagues, and back to the same places: ${lang}`, async ({ page, device }) => {
    await device({ ...reader, lang })
    await page.goto(`/#${said.lists.symptoms}`)
    await cells(page).filter({ hasText: said.symptom }).click()
    await entry(page, said.disease).click()
    await page.locator('.fold').click()
    await entry(page, said.doctor).click()
    await page.locator('.link').filter({ hasText: said.hospital }).click()
    await expect(cells(page)).toHaveCount(11)
    await entry(page, said.colleague).click()

    await expect(heading(page, said.colleague)).toBeVisible()
    await page.goBack()
    await expect(cells(page)).toHaveCount(11)
    await page.goBack()
    await expect(heading(page, said.doctor)).toBeVisible()
    await page.goBack()
    await expect(entry(page, said.doctor)).toBeInViewport()
    await page.goBack()
    await expect(entry(page, said.disease)).toBeInViewport()
    await page.goBack()
    await expect(cells(page).filter({ hasText: said.symptom })).toBeInViewport()
  })

  test(`what a doctor's link narrows is a list of its own, and can be widened: ${lang}`, async ({ page, device }) => {
    await device({ ...reader, lang })
    await page.goto(`/#${said.lists.doctors}`)
    await search(page).locator('textarea, input').fill(said.name)
    await search(page).locator('[type=submit]').click()
    await expect(entry(page, said.doctor)).toHaveCount(0)
    await expect(entry(page, said.colleague)).toBeVisible()
    const found = await cells(page).count()
    await entry(page, said.colleague).click()
    const title = page.locator('.link').first()
    const name = await title.innerText()
    await title.click()
    await expect(cells(page)).toHaveCount(8)
    await page.locator('.narrowed-by').filter({ hasText: name.trim() }).click()
    await expect.poll(() => cells(page).count()).toBeGreaterThan(8)
    await page.goBack()
    await expect(heading(page, said.colleague)).toBeVisible()
    await page.goBack()
    await expect(cells(page)).toHaveCount(found)
    await expect(search(page).locator('textarea, input')).toHaveValue(said.name)
  })

  test(`a drug is found by its effect and its class: ${lang}`, async ({ page, device, fault, records }) => {
    await device({ ...reader, lang })
    await page.goto(`/#${said.lists.drugs}`)
    await expect(cells(page).first()).toBeVisible()
    // The next page of the whole list is still on its way when the search begins.
    await fault('api/web/v3/mongolianmedicine/list', { late: 1500, times: 1 })
    await toEnd(page.locator('.paged-list'))
    await choose(page, 1, said.class)
    await page.getByRole('tab').nth(1).click()
    await search(page).locator('textarea, input').fill(said.effect)
    await search(page).locator('[type=submit]').click()
    await expect(entry(page, said.drug)).toBeVisible()
    const found = await cells(page).count()
    await page.waitForTimeout(1600)
    await expect(cells(page)).toHaveCount(found)
    const { search: searches } = await records()
    const content = JSON.parse(JSON.parse(String(searches.at(-1)?.content)))
    expect([searches.at(-1)?.type, content.name, content.zccategory_id]).toEqual(['14', '', 643])
    expect(content.effect).toContain(said.effect)

    await entry(page, said.drug).click()
    await expect(heading(page, said.drug)).toBeVisible()
  })
}

for (const [lang, ...way] of [['zh', '蒙医药', '症状'], ['mn', 'ᠮᠣᠩᠭᠣᠯ ᠡᠮᠨᠡᠯᠭᠡ', 'ᠡᠪᠡᠳᠴᠢᠨ\u202Fᠦ ᠢᠯᠡᠷᠡᠯ']] as const) {
  test(`opened again from its menu, a list is as it was left: ${lang}`, async ({ page, device }) => {
    const { lists, symptom } = words[lang]
    await device({ ...reader, lang })
    await page.goto('/')
    await expect(page.locator('.tab-bar button')).toHaveCount(5)
    await page.locator('.tab-bar button').nth(1).click()
    const sought = search(page).locator('textarea, input')
    for (const name of way) await page.locator('.tile-grid').getByRole('button', { name, exact: true }).click()
    await sought.fill(symptom)
    await search(page).locator('[type=submit]').click()
    await expect(cells(page)).toHaveCount(1)
    await page.goBack()
    await page.locator('.tile-grid').getByRole('button', { name: way[1], exact: true }).click()
    await expect(page).toHaveURL((url) => url.hash.startsWith(`#${lists.symptoms}`))
    await expect(sought).toHaveValue(symptom)
    await expect(cells(page)).toHaveCount(1)
  })
}

test('in Chinese, a chosen hospital and the name written beside it count together', async ({ page, device }) => {
  const { lists, name, hospital, doctor, colleague } = words.zh
  await device(reader)
  await page.goto(`/#${lists.doctors}`)
  await expect(entry(page, doctor)).toBeVisible()
  await search(page).locator('input').fill(name)
  await choose(page, 0, hospital)
  await expect(entry(page, doctor)).toHaveCount(0)
  await expect(entry(page, colleague)).toBeVisible()
})

test('a record that did not come says nothing of the illness, and comes at the second try', async ({ page, device, fault }) => {
  await device(reader)
  await fault('api/web/v3/disease/find', { kind: 500, times: 1 })
  await fault('api/web/v3/author/indexweb', { kind: 500, times: 1 })
  await page.goto('/#/DiseaseBankDetailZh?id=25')
  await expect(page.locator('.nodata-re')).toBeVisible()
  await expect(page.getByText('传染性')).toHaveCount(0)
  await page.locator('.nodata-re').click()
  await expect(page.locator('.fact').filter({ hasText: '传染性' })).toContainText('是')
  // Its doctors are asked for on their own.
  await page.locator('.nodata-re').click()
  await expect(entry(page, '娜仁图雅')).toBeVisible()
})

test('the longest monograph is read to its last column, in large print too', async ({ page, device }) => {
  for (const fontSizePer of ['62.5%', '80%']) {
    await device({ ...reader, lang: 'mn', fontSizePer })
    await page.goto('/#/drugDetails?id=1')
    await page.reload()
    await expect(page.locator('.text-section')).toHaveCount(51)
    await expect(page.locator('.attachment')).toHaveCount(2)
    const lastColumn = page.locator('.text-section').nth(49).locator('p').last()
    await lastColumn.evaluate((element) => element.scrollIntoView({ inline: 'end' }))
    await expect(lastColumn).toBeInViewport({ ratio: 0.9 })
    await toEnd(page.locator('.panel'))
    await expect(page.locator('.attachment').last()).toBeInViewport({ ratio: 0.9 })
  }
})

test.describe('on a tablet that lies', () => {
  test.use(tablet)
  test('a doctor\'s last department can be read in large print', async ({ page, device }) => {
    await device({ ...reader, lang: 'mn', fontSizePer: '90%' })
    await page.goto('/#/doctorDetails?id=301')
    const last = page.locator('.link').last()
    await last.scrollIntoViewIfNeeded()
    // A screen scrolls by whole pixels, and letters have parts of them.
    await expect(last).toBeInViewport({ ratio: 0.98 })
  })
})
