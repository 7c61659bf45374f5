import type { Page } from '@playwright/test'
import { expect, test } from './support'

const reader = { userInfoMemberId: { member_id: 501, login_id: 1 }, uuid: 'reader-1' }
// Sounds and films are only given to who says where he is.
test.use({ geolocation: { latitude: 40.84, longitude: 111.75 }, permissions: ['geolocation', 'clipboard-read', 'clipboard-write'] })

const menu = (...pairs: [key: string, val: unknown][]) => `parameter=${JSON.stringify(pairs.map(([key, val]) => ({ key, val })))}`
const cells = (page: Page) => page.locator('.list-page > *')
const field = (page: Page) => page.locator('.search-field').locator('input, textarea')
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true })

async function look(page: Page, word: string) {
  await field(page).fill(word)
  await page.locator('.search-field [type=submit]').click()
}

for (const { lang, dictionary, proverbs, keywords, questions, word, source, sayings, keyword, question } of [
  { lang: 'zh', dictionary: '/translateZh', proverbs: '/proverbZh', keywords: '/keywordIndexZh', questions: '/questionBankZh', question: ['琴', '马头琴有几根弦？', '马尾毛'], keyword: ['母亲', '草原的风'], word: '马', source: '蒙古语词典', sayings: ['儿女', '母亲', '谚语集'] },
  { lang: 'mn', dictionary: '/translate', proverbs: '/proverb', keywords: '/keywordIndex', questions: '/questionBank', question: ['ᠬᠤᠭᠤᠷ', 'ᠮᠣᠷᠢᠨ ᠬᠤᠭᠤᠷ ᠬᠡᠳᠦᠨ ᠤᠲᠠᠰᠤ\u202Fᠲᠠᠢ ᠪᠤᠢ ？', 'ᠬᠣᠶᠠᠷ ᠤᠲᠠᠰᠤ'], keyword: ['ᠡᠵᠢ', 'ᠲᠠᠯ\u180Eᠠ\u202Fᠶᠢᠨ ᠰᠠᠯᠬᠢ'], word: 'ᠮᠣᠷᠢ', source: 'ᠮᠣᠩᠭᠣᠯ ᠬᠡᠯᠡ\u202Fᠶᠢᠨ ᠲᠣᠯᠢ', sayings: ['ᠦᠷ\u180Eᠡ', 'ᠡᠬᠡ\u202Fᠶᠢᠨ ᠰᠡᠳᠬᠢᠯ', 'ᠵᠦᠢᠷ ᠰᠡᠴᠡᠨ ᠦᠭᠡ\u202Fᠶᠢᠨ ᠴᠢᠭᠤᠯᠭᠠᠨ'] },
] as const) {
  test.describe(lang, () => {
    test.beforeEach(({ device }) => device({ ...reader, lang }))

    test('a word is heard and seen, its source book opened, and the word is there again', async ({ page, records }) => {
      await page.goto(`/#${dictionary}?${menu(['libidarr', '28'])}`)
      await look(page, word)
      const entry = cells(page).first()
      await expect(entry.locator('mark').first()).toHaveText(word)

      await entry.getByRole('button', { name: '播放', exact: true }).first().click()
      await expect(page.getByRole('complementary')).toContainText(word)
      await entry.getByRole('button', { name: '播放视频' }).click()
      await expect(page.getByRole('dialog').locator('video')).toHaveJSProperty('paused', false)
      await expect(page.getByRole('complementary')).toHaveCount(0)
      await page.getByRole('dialog').getByRole('button', { name: '关闭' }).click()

      await entry.getByRole('button', { name: source }).click()
      await expect(heading(page, source)).toBeVisible()
      await expect(page).toHaveURL(/libidarr=28/)
      await page.goBack()
      await expect(field(page)).toHaveValue(word)
      await expect(entry).toBeVisible()
      expect((await records()).behaviour.map(({ name }) => name)).toEqual(expect.arrayContaining(['头词音频播放', '头词视频播放']))

      // Opened anew, it has forgotten the word.
      await page.goto(`/#${proverbs}`)
      await expect(page.getByRole('combobox')).toHaveCount(0)
      await page.goto(`/#${dictionary}?${menu(['libidarr', '28'])}`)
      await expect(page.getByRole('combobox')).toHaveCount(2)
      await expect(field(page)).toHaveValue('')
      await expect(cells(page)).toHaveCount(0)
    })

    test('a proverb is found by a word inside it, and leads to its book', async ({ page }) => {
      const [inside, said, book] = sayings
      await page.goto(`/#${proverbs}?${menu(['class_id', 152])}`)
      await look(page, inside)
      const found = cells(page).filter({ hasText: said })
      await expect(found.locator('mark').first()).toContainText(inside)
      await found.getByRole('button', { name: book }).click()
      await expect(heading(page, book)).toBeVisible()
      await page.goBack()
      await expect(found).toBeVisible()
    })

    test('a question is found and answered, and the list still holds its word', async ({ page }) => {
      const [inside, asked, answer] = question
      await page.goto(`/#${questions}`)
      await look(page, inside)
      await heading(page, asked).click()
      await expect(page.getByRole('article').first()).toContainText(answer)
      // What is asked about is seen once, though both languages show it.
      await expect(page.locator('.pictures img')).toHaveCount(1)
      // Mongolian readers get both languages.
      await expect(page.getByRole('article')).toHaveCount(lang === 'mn' ? 2 : 1)
      await page.goBack()
      await expect(field(page)).toHaveValue(inside)
      await expect(heading(page, asked)).toBeVisible()
    })

    test('a keyword leads to a book that holds it, also from its address alone, and back to where the reader was', async ({ page }) => {
      const [name, book] = keyword
      await page.goto(`/#${keywords}`)
      await look(page, name)
      await heading(page, name).click()
      await expect(cells(page).first().locator('mark').first()).toHaveText(name)
      await page.reload()
      await cells(page).filter({ hasText: book }).first().click()
      await expect(heading(page, book)).toBeVisible()
      await page.goBack()
      await expect(cells(page).first().locator('mark').first()).toHaveText(name)
      await page.goBack()
      await expect(heading(page, name)).toBeVisible()
    })
  })
}

for (const { lang, route, target, written, translated } of [
  { lang: 'zh', route: '/IntTranslationZh', target: '蒙古语', written: ['冬天来了。雪覆盖了草原，河面结了冰。牧人们把羊群赶进了圈里。', '谢谢'], translated: ['ᠴᠠᠰᠤ ᠲᠠᠯ\u180Eᠠ\u202Fᠶᠢ ᠪᠦᠷᠬᠦᠵᠦ', 'ᠪᠠᠶᠠᠷᠯᠠᠯ\u180Eᠠ'] },
  { lang: 'mn', route: '/IntTranslationMn', target: 'ᠬᠢᠲᠠᠳ ᠬᠡᠯᠡ', written: ['ᠡᠪᠦᠭᠡ ᠨᠢᠭᠡ ᠦᠭᠡ ᠬᠡᠯᠡᠳᠡᠭ᠄ ᠨᠣᠮ ᠤᠩᠰᠢᠭᠰᠠᠨ ᠬᠦᠮᠦᠨ ᠬᠣᠯᠠ ᠬᠠᠷᠠᠳᠠᠭ᠃ ᠪᠢ ᠲᠡᠷᠡ ᠦᠭᠡ\u202Fᠶᠢ ᠮᠠᠷᠲᠠᠬᠤ ᠦᠭᠡᠢ᠃', 'ᠪᠠᠶᠠᠷᠯᠠᠯ\u180Eᠠ'], translated: ['读过书的人看得远', '谢谢'] },
] as const) {
  test(`a text of several paragraphs is translated as it was written, and copied: ${lang}`, async ({ page, device, fault }) => {
    await device({ ...reader, lang })
    await page.goto(`/#${route}`)
    await page.locator('.text-area').click()
    // What is too long for the field is cut, and its reader told.
    await page.keyboard.insertText(written[0].repeat(20))
    await expect(page.getByText('500/500')).toBeVisible()
    await expect(page.getByRole('status').filter({ hasText: '500' })).toBeVisible()
    await page.keyboard.press('Control+A')
    for (const paragraph of written) {
      await page.keyboard.insertText(paragraph)
      await page.keyboard.press('Enter')
    }
    await page.getByRole('combobox').nth(1).click()
    await page.getByRole('option', { name: target }).click()
    const result = page.locator('[aria-live=polite] .rich-text')

    await fault('api/web/v3/fanyi/translate', { kind: 300, times: 1 })
    await page.getByRole('button', { name: '翻译' }).click()
    // Why it didn't come stays there, and leads to another try.
    await page.getByRole('button', { name: lang === 'zh' ? '测试：300' : 'ᠲᠤᠷᠰᠢᠯᠲᠠ' }).click()
    for (const paragraph of translated) await expect(result).toContainText(paragraph)

    await page.getByRole('button', { name: '复制' }).click()
    await expect.poll(() => page.evaluate(() => navigator.clipboard.readText())).toMatch(new RegExp(translated.join('.*')))
  })
}
