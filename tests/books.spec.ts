import type { Page } from '@playwright/test'
import { expect, tablet, test } from './support'

const member = { userInfoMemberId: { member_id: 501, login_id: 1 }, uuid: 'reader-1' }
const position = { geolocation: { latitude: 40.84, longitude: 111.75 }, permissions: ['geolocation', 'camera'] }
test.use(position)

const at = (path: string) => (url: URL) => url.hash.slice(1).split('?')[0] === path
const rows = (page: Page) => page.locator('.book-cell:visible')
const titled = (page: Page, title: string) => rows(page).filter({ has: page.getByRole('heading', { name: title, exact: true }) })
const titles = (page: Page) => rows(page).getByRole('heading').allTextContents()
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click()

const editions = [
  {
    lang: 'zh', library: '/zhClassicalList', list: '/zhBookLisGongGong', detail: '/zhBookInfo', home: '/zh',
    shelves: '书籍文献', literature: '文学', history: '历史文化',
    field: '书名', word: '河', found: ['云间的河', '河的两岸'], onlyHistory: '元上都',
  },
  {
    lang: 'mn', library: '/ClassicalList', list: '/BookLisGongGong', detail: '/BookInfo', home: '/',
    shelves: 'ᠨᠣᠮ ᠪᠢᠴᠢᠭ', literature: 'ᠤᠷᠠᠨ ᠵᠣᠬᠢᠶᠠᠯ', history: 'ᠲᠡᠦᠬᠡ ᠰᠣᠶᠣᠯ',
    field: 'ᠡᠬᠢ ᠰᠤᠷᠪᠤᠯᠵᠢ ᠪᠠ ᠨᠣᠮ ᠦᠨ ᠨᠡᠷᠡ', word: 'ᠭᠣᠣᠯ', found: ['ᠭᠣᠣᠯ\u202Fᠤᠨ ᠬᠣᠶᠠᠷ ᠡᠷᠭᠢ'], onlyHistory: 'ᠵᠠᠭᠤᠨ ᠵᠢᠯ\u202Fᠦᠨ ᠵᠠᠮ',
  },
] as const

for (const { lang, library, list, detail, shelves, literature, history, field, word, found, onlyHistory } of editions) {
  test(`from a menu entry to a book and back, then to another entry: ${lang}`, async ({ page, device }) => {
    await device({ ...member, lang })
    await page.goto(`/#${library}`)
    await press(page, shelves)
    await press(page, literature)
    await expect(page).toHaveURL(at(list))
    await expect(rows(page)).not.toHaveCount(0)
    const shelf = await rows(page).count()
    await rows(page).last().scrollIntoViewIfNeeded()
    await expect.poll(() => rows(page).count()).toBeGreaterThan(shelf)

    const last = rows(page).nth(shelf + 1)
    await last.scrollIntoViewIfNeeded()
    const place = await last.boundingBox()
    const all = await titles(page)
    await last.click()
    await expect(page).toHaveURL(at(detail))
    await expect(page.getByRole('heading', { name: all[shelf + 1] }).filter({ visible: true }).first()).toBeVisible()
    await page.goBack()
    await expect(page).toHaveURL(at(list))
    await expect.poll(() => last.boundingBox()).toEqual(place)
    expect(await titles(page)).toEqual(all)

    await press(page, '筛选')
    await page.getByRole('textbox', { name: field }).fill(word)
    await press(page, '搜索')
    await expect(rows(page)).toHaveCount(found.length)
    expect(await titles(page)).toEqual(expect.arrayContaining([...found]))

    await page.goBack()
    await press(page, history)
    await expect(titled(page, onlyHistory)).toBeVisible()
    await expect(titled(page, found[0])).toHaveCount(0)
  })
}

for (const { lang, home, list, field, word, found } of editions) {
  test(`the home searches by words and by a scanned number: ${lang}`, async ({ page, device }) => {
    await device({ ...member, lang })
    await page.goto(`/#${home}`)
    await press(page, '搜索')
    await page.getByRole('textbox', { name: field }).fill(word)
    await press(page, '搜索')
    await expect(page).toHaveURL(at(list))
    for (const title of found) await expect(titled(page, title)).toBeVisible()

    await press(page, '返回')
    await press(page, '搜索')
    await expect(page.getByRole('textbox', { name: field })).toHaveValue('')
    await page.getByRole('dialog').getByRole('button', { name: '扫码' }).click()
    await page.getByPlaceholder('ISBN / URL').fill('9787204010011')
    await page.getByPlaceholder('ISBN / URL').press('Enter')
    await press(page, '搜索')
    await expect(page).toHaveURL(at(list))
    await expect(rows(page)).toHaveCount(1)
  })
}

const chapters = [
  { lang: 'zh', detail: '/zhBookInfo?id=2', reader: '/LiteratureContentZh', pdf: '/zhPdfView', contents: '目录', free: '河开的时候', priced: '母亲的茶', text: '爷爷' },
  { lang: 'mn', detail: '/BookInfo?id=1', reader: '/LiteratureContent', pdf: '/PdfView', contents: '目录', free: 'ᠮᠥᠰᠦ ᠬᠠᠶᠢᠯᠬᠤ ᠴᠠᠭ', priced: 'ᠡᠵᠢ\u202Fᠶᠢᠨ ᠴᠠᠢ', text: 'ᠮᠥᠰᠦ' },
] as const

for (const { lang, detail, reader, pdf, contents, free, priced, text } of chapters) {
  test(`a chapter is read page by page and found where it was left; a priced one is bought first: ${lang}`, async ({ page, device }) => {
    await device({ ...member, userInfoMemberId: { member_id: 503, login_id: 1 }, lang })
    await page.goto(`/#${detail}`)
    await press(page, contents)
    const chapter = (name: string) => page.getByRole('button', { name }).filter({ visible: true })
    await chapter(free).click()
    await expect(page).toHaveURL(at(reader))
    await expect(page.getByRole('article')).toContainText(text)
    const first = await page.getByRole('article').textContent()
    await press(page, '下一页')
    await expect(page.getByRole('button', { name: '2/4' })).toBeVisible()
    await expect(page.getByRole('article')).not.toHaveText(first ?? '')

    await page.goBack()
    await chapter(free).click()
    await expect(page.getByRole('button', { name: '2/4' })).toBeVisible()
    await page.goBack()

    await chapter(priced).click()
    await page.getByRole('dialog').getByRole('button', { name: '支付', exact: true }).click()
    await expect(page).toHaveURL(/ispayTure/)
    await chapter(priced).click()
    await expect(page).toHaveURL(at(pdf))
    await expect(page.getByText('/ 3')).toBeVisible()
  })
}
