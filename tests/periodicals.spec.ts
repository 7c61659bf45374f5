import type { Page } from '@playwright/test'
import { expect, test } from './support'

/** Someone who has bought nothing yet. */
const member = { userInfoMemberId: { member_id: 503, login_id: 1 }, uuid: 'reader-1' }
test.use({ geolocation: { latitude: 40.84, longitude: 111.75 }, permissions: ['geolocation'] })

const at = (path: string) => (url: URL) => url.hash.slice(1).split('?')[0] === path
const rows = (page: Page) => page.locator('.book-cell:visible, .title-cell:visible')
const titled = (page: Page, title: string) => rows(page).filter({ has: page.getByRole('heading', { name: title, exact: true }) })
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).or(page.getByRole('tab', { name, exact: true })).filter({ visible: true }).last().click()
const menu = (pairs: Record<string, unknown>) => `parameter=${JSON.stringify(Object.entries(pairs).map(([key, val]) => ({ key, val })))}`
const search = async (page: Page, words: string) => {
  const box = page.getByRole('search').filter({ visible: true })
  await box.locator('textarea, input').fill(words)
  await box.locator('[type=submit]').click()
}
const pay = (page: Page) => page.getByRole('dialog').getByRole('button', { name: '支付', exact: true }).click()

const editions = [
  {
    lang: 'zh', magazines: '/zhMagazineList', issues: '/zhPeriodicalList', issue: '/zhPeriodicalInfo', article: '/zhMagazineInfo', reader: '/LiteratureContentZh', pdf: '/zhPdfView',
    papers: '/paperListZh', offices: '/classIndexZh', pages: '/NewspapersListZh', newspaper: '/NewspapersInforZh', catalogue: '/CatalogueZh',
    names: { magazine: '夏营地', piece: '雪夜', editor: '主编', music: '琴与歌', summary: '简介', paper: '蒙古包与学校教育', office: '牧民周报', month: '月份搜索', entry: '草原四季' },
    sought: { editor: '朝格图', summary: '通风', entry: '草原 四季' },
  },
  {
    lang: 'mn', magazines: '/newslist', issues: '/PeriodicalList', issue: '/MagazineInfo', article: '/PaperInfo', reader: '/LiteratureContent', pdf: '/PdfView',
    papers: '/paperList', offices: '/classIndex', pages: '/NewspapersList', newspaper: '/NewspapersInfor', catalogue: '/Catalogue',
    names: {
      magazine: 'ᠵᠤᠰᠠᠯᠠᠩ', piece: 'ᠴᠠᠰᠤᠲᠤ ᠰᠥᠨᠢ', editor: 'ᠡᠷᠬᠢᠯᠡᠨ ᠨᠠᠶᠢᠷᠠᠭᠤᠯᠤᠭᠴᠢ', music: 'ᠬᠤᠭᠤᠷ ᠳᠠᠭᠤᠤ', summary: 'ᠥᠭᠦᠯᠡᠯ\u202Fᠦᠨ ᠲᠠᠨᠢᠯᠴᠠᠭᠤᠯᠭ\u180Eᠠ',
      paper: 'ᠰᠤᠷᠭᠠᠨ ᠬᠦᠮᠦᠵᠢᠯ ᠪᠠ ᠮᠣᠩᠭᠣᠯ ᠭᠡᠷ\u202Fᠦᠨ ᠮᠡᠳᠡᠯᠭᠡ', office: 'ᠮᠠᠯᠴᠢᠳ\u202Fᠤᠨ ᠰᠣᠨᠢᠨ', month: 'ᠰᠠᠷ\u180Eᠠ\u202Fᠶᠢᠨ ᠬᠠᠶᠢᠯᠲᠠ', entry: 'ᠲᠠᠯ\u180Eᠠ\u202Fᠶᠢᠨ ᠳᠥᠷᠪᠡᠨ ᠤᠯᠠᠷᠢᠯ',
    },
    sought: { editor: 'ᠴᠣᠭᠲᠤ', summary: 'ᠳᠤᠯᠠᠭᠠᠨ', entry: 'ᠲᠠᠯ\u180Eᠠ ᠤᠯᠠᠷᠢᠯ' },
  },
] as const

for (const { lang, magazines, issues, issue, article, reader, pdf, papers, offices, pages, newspaper, catalogue, names, sought } of editions) {
  test.describe(lang, () => {
    test.beforeEach(({ device }) => device({ ...member, lang }))

    test('from a magazine to an article, read to its end, and back to the same place', async ({ page, fault }) => {
      await page.goto(`/#${magazines}?${menu({ type: 1 })}`)
      await page.locator('.pills').getByRole('tab').last().click()
      await expect(titled(page, names.magazine)).toHaveCount(0)
      // Pressed once more, the class is shown with all of its keywords.
      await page.getByRole('tablist').first().getByRole('tab', { selected: true }).click()
      await titled(page, names.magazine).click()
      await expect(page).toHaveURL(at(issues))
      await expect(rows(page)).toHaveCount(4)
      // However late it is known that there are contents: their tab comes with the others.
      await fault('api/web/v3/book/isglother', { late: 400, times: 1 })
      await rows(page).first().click()
      await expect(page).toHaveURL(at(issue))
      await expect(page.getByRole('tab').first()).toBeVisible()
      expect(await page.getByRole('tab').count()).toBe(3)
      await press(page, '目录')
      const piece = page.getByRole('button', { name: names.piece }).filter({ visible: true })
      await piece.click()
      await expect(page).toHaveURL(at(article))
      await press(page, '阅读全文')
      await expect(page).toHaveURL(at(reader))
      const number = page.getByRole('button', { name: /^\d\/\d$/ })
      const last = Number((await number.textContent())?.split('/')[1])
      for (let now = 2; now <= last; now++) {
        await press(page, '下一页')
        await expect(page.getByRole('button', { name: `${now}/${last}` })).toBeVisible()
      }
      await page.goBack()
      await expect(page).toHaveURL(at(article))
      await page.goBack()
      await expect(page.getByRole('tab', { name: '目录' })).toHaveAttribute('aria-selected', 'true')
      await expect(piece).toBeInViewport()
      await page.goBack()
      await expect(rows(page)).toHaveCount(4)
    })

    test('issues are found by their editor, and the list of a menu entry begins afresh', async ({ page }) => {
      await page.goto(`/#${issues}?${menu({ priceclass_id: 9 })}`)
      await expect(titled(page, names.magazine).first()).toBeVisible()
      await press(page, '筛选')
      await press(page, '搜索')
      await expect(page.getByRole('status').filter({ visible: true })).toBeVisible()
      await page.getByRole('textbox', { name: names.editor, exact: true }).fill(sought.editor)
      await press(page, '搜索')
      await expect(titled(page, names.magazine)).toHaveCount(0)
      await expect(titled(page, names.music)).toHaveCount(4)

      await press(page, '筛选')
      const editor = page.getByRole('textbox', { name: names.editor, exact: true })
      await editor.fill('')
      await editor.press('Enter')
      await expect(titled(page, names.magazine).first()).toBeVisible()
    })

    test('a paper is found by a word of its abstract, bought and read', async ({ page, records }) => {
      await page.goto(`/#${papers}?${menu({ type: 4, priceclass_id: 11 })}`)
      await press(page, names.summary)
      await search(page, sought.summary)
      await expect(rows(page)).toHaveCount(5)
      await expect.poll(async () => (await records()).search.map(({ type, content }) => [type, JSON.parse(JSON.parse(String(content)))]))
        .toMatchObject([['7', { summary: sought.summary, page: 1 }]])
      await titled(page, names.paper).click()
      await press(page, 'PDF')
      await page.getByRole('dialog').getByRole('button').filter({ visible: true }).first().click()
      await pay(page)
      await expect(page).toHaveURL(/ispayTure/)
      await press(page, 'PDF')
      await expect(page).toHaveURL(at(pdf))
      await expect(page.getByText('/ 12')).toBeVisible()
    })

    test('a page of a newspaper is found by its date; back from an article, the reader stands in its contents', async ({ page }) => {
      await page.goto(`/#${offices}?${menu({ priceclass_id: 10 })}`)
      await page.getByRole('button', { name: names.office }).click()
      await expect(page).toHaveURL(at(pages))
      await expect(rows(page).first()).toContainText('2026-12-05')
      await press(page, names.month)
      // The wheels stand at the present month, and may hide the wanted one.
      for (const [column, value] of ['2026', '11'].entries()) await page.locator('.van-picker-column').nth(column).getByText(value, { exact: true }).dispatchEvent('click')
      await page.locator('.van-picker__confirm').click()
      await expect(rows(page)).toHaveCount(4)
      await expect(rows(page).first()).toContainText('2026-11-05')
      await press(page, '2026-11')
      await page.locator('.van-picker__cancel').click()
      await expect(page.getByRole('button', { name: '2026-11', exact: true })).toBeVisible()

      await rows(page).nth(2).click()
      await expect(page).toHaveURL(at(newspaper))
      await press(page, '目录')
      await page.locator('.contents').getByRole('button').first().click()
      await expect(page).toHaveURL(at(reader))
      await page.goBack()
      await expect(page.getByRole('tab', { name: '目录' })).toHaveAttribute('aria-selected', 'true')
      await page.goBack()
      await expect(rows(page)).toHaveCount(4)
    })

    test('the catalogue is searched by two words, and an entry leads to its work', async ({ page }) => {
      await page.goto(`/#${catalogue}?${menu({ type: 4 })}`)
      await expect(rows(page)).not.toHaveCount(0)
      await expect(page.getByRole('tab', { selected: true })).toHaveText(lang === 'zh' ? '论文' : 'ᠥᠭᠦᠯᠡᠯ')
      await search(page, sought.entry)
      await press(page, lang === 'zh' ? '期刊' : 'ᠰᠡᠳᠬᠦᠯ')
      await expect(titled(page, names.entry).first()).toBeVisible()
      if (lang === 'mn') await expect(titled(page, names.entry).first().locator('mark')).toHaveCount(2)
      await titled(page, names.entry).first().click()
      await expect(page).toHaveURL(at(issue))
    })
  })
}

test('each address shows its own article as it was left, however often the screen was used between', async ({ page, device }) => {
  await device({ ...member, lang: 'zh' })
  const heading = (name: string) => expect(page.getByRole('heading', { name, level: 1 }).filter({ visible: true })).toBeVisible()
  await page.goto('/#/zhMagazineInfo?directory_id=2001403')
  await heading('远方的客人')
  await press(page, '更多')
  await press(page, '详情')
  await page.locator('.facts').getByRole('button').first().click()
  await expect(page).toHaveURL(at('/zhAuthorDetail'))
  await page.goto('/#/zhMagazineInfo?directory_id=2002404')
  await heading('雪夜')
  await page.goBack()
  await expect(page).toHaveURL(at('/zhAuthorDetail'))
  await page.goBack()
  await heading('远方的客人')

  await press(page, '更多')
  await page.goto('/#/zhMagazineInfo?directory_id=2002404')
  await heading('雪夜')
  await page.goBack()
  await heading('远方的客人')
  await expect(page.getByRole('tab', { name: '更多' })).toHaveAttribute('aria-selected', 'true')
})

test('a child opens a picture book', async ({ page, device }) => {
  await device({ ...member, lang: 'zh', mode_version: 'cld' })
  await page.goto(`/#/PictureBooks?${menu({ priceclass_id: 6 })}`)
  await page.getByRole('button', { name: '小羊找妈妈' }).click()
  await press(page, '开始阅读')
  await expect(page).toHaveURL(at('/PdfViewChild'))
  await expect(page.getByText('/ 45')).toBeVisible()
  await press(page, '关闭')
  await expect(page.getByRole('heading', { name: '小羊找妈妈' })).toBeVisible()
})

test('a page is collected only when the back-end agrees, and bought once', async ({ page, device, fault }) => {
  await device({ ...member, lang: 'zh' })
  await page.goto('/#/NewspapersInforZh?id=2002&priceclassId=10')
  const mark = page.getByRole('button', { name: '收藏' })
  await fault('api/web/v1/BookContent/keep_add', { kind: 300, times: 1 })
  await mark.click()
  await expect(page.getByRole('status').filter({ visible: true })).toBeVisible()
  await expect(mark).toHaveAttribute('aria-pressed', 'false')
  await mark.click()
  await expect(mark).toHaveAttribute('aria-pressed', 'true')

  await press(page, 'PDF')
  await page.getByRole('dialog').getByRole('button').filter({ visible: true }).first().click()
  await pay(page)
  await expect(page).toHaveURL(/ispayTure/)
  await press(page, 'PDF')
  await expect(page).toHaveURL(at('/zhPdfView'))
})
