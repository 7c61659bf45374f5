import type { Page } from '@playwright/test'
import { expect, test } from './workbench/test'

const texts = {
  zh: { one: '历史', other: '文学', disabled: '医学', placeholder: '分类', yes: '确定', no: '取消' },
  mn: { one: 'ᠲᠡᠦᠬᠡ', other: 'ᠤᠷᠠᠨ ᠵᠣᠬᠢᠶᠠᠯ', disabled: 'ᠡᠮᠨᠡᠯᠭᠡ', placeholder: 'ᠠᠩᠭᠢᠯᠠᠯ', yes: 'ᠲᠡᠭᠡᠶ\u180Eᠡ', no: 'ᠪᠤᠴᠠᠶ\u180Eᠠ' },
}

const field = (page: Page, at: number) => page.getByRole('combobox').nth(at)
const choice = (page: Page, name: string) => page.getByRole('option', { name, exact: true })
const closeList = (page: Page) => page.locator('.done').click()

for (const lang of ['zh', 'mn'] as const) {
  const text = texts[lang]

  test.describe(lang, () => {
    test.beforeEach(async ({ device, open }) => {
      await device({ lang })
      await open('/')
    })

    test('a field takes one choice and gives it back', async ({ page }) => {
      await field(page, 0).click()
      await choice(page, text.disabled).dispatchEvent('click')
      await expect(choice(page, text.disabled)).toHaveAttribute('aria-selected', 'false')
      await choice(page, text.other).click()
      await expect(field(page, 0)).toHaveText(text.other)
      await page.locator('.selector button').first().click()
      await expect(field(page, 0)).toHaveText(text.placeholder)
    })

    test('a field takes several choices in the order of the taps', async ({ page }) => {
      await field(page, 1).click()
      for (const name of [text.one, text.other, text.one, '艺术']) await choice(page, name).click()
      await closeList(page)
      await expect(field(page, 1)).toHaveText(`*${text.other} / 艺术`)
    })

    test('a language is found by a part of its name', async ({ page }) => {
      await field(page, 2).click()
      await page.getByRole('dialog').locator('textarea, input').fill('英')
      await expect(page.getByRole('option')).toHaveCount(1)
      await page.getByRole('option').click()
      await expect(field(page, 2)).toHaveText('英文')
    })

    test('a question is answered by yes or no', async ({ page }) => {
      for (const [name, answer] of [[text.yes, 'true'], [text.no, 'false']] as const) {
        await page.getByRole('button', { name: 'ask' }).click()
        await page.getByRole('button', { name }).click()
        await expect(page.locator('output')).toContainText(answer)
      }
    })
  })
}

test('a tree of classes unfolds, asks again for what it could not get, and hands over the ticked codes', async ({ page, device, open, fault }) => {
  await device()
  await open('/')
  await page.locator('.selector-input').click()
  const branch = page.locator('.fold').first()
  await expect(branch).toBeVisible()
  await fault('api/base/v3/zhongtuclassweb/treeindex', { kind: 500, times: 1 })
  const failed = page.waitForResponse(/zhongtuclassweb\/treeindex/)
  await branch.click()
  await expect(branch).toHaveAttribute('aria-expanded', 'true')
  await failed
  await branch.click()
  await branch.click()
  await choice(page, 'A1 马列主义').click()
  await choice(page, 'B 哲学').click()
  await closeList(page)
  await expect(page.getByLabel('分类号')).toHaveValue(' A1 B')
})

test('a cover whose address has expired gets a fresh one, and bears its title when there is none', async ({ page, device, open }) => {
  await device()
  await open('/')
  const [renewed, lost] = [page.locator('.cover').nth(2), page.locator('.cover').nth(3)]
  await expect(renewed.locator('.picture')).toHaveAttribute('src', /fresh/)
  await expect(lost.locator('figcaption')).toHaveText('ᠴᠠᠭᠠᠨ ᠮᠣᠷᠢ')
})

test('Mongolian is kept as it is typed, and searched for without its endings', async ({ page, device, open }) => {
  await device({ lang: 'mn' })
  await open('/')
  await page.locator('.line .mn-text-field').fill('ᠨᠣᠮ ᠤᠨ')
  await expect(page.locator('output')).toHaveText('ᠨᠣᠮ ᠤᠨ|ᠨᠣᠮ')
})

for (const lang of ['mn', 'zh']) {
  test(`a text of several lines is plain, and no longer than it may be: ${lang}`, async ({ page, device, open }) => {
    await device({ lang })
    await open('/')
    const field = page.locator('.text-area')
    const text = () => page.locator('output').evaluate(({ textContent }) => textContent)
    await field.click()
    await page.keyboard.type('ᠨᠢᠭᠡ')
    await page.keyboard.press('Enter')
    await page.keyboard.type('ᠬᠣᠶᠠᠷ')
    expect(await text()).toBe('ᠨᠢᠭᠡ\nᠬᠣᠶᠠᠷ')
    await page.keyboard.type('12345678901234567890')
    expect(await text()).toBe('ᠨᠢᠭᠡ\nᠬᠣᠶᠠᠷ1234567890')
    await page.keyboard.press('Control+A')
    await field.evaluate((element) => {
      const clipboardData = new DataTransfer()
      clipboardData.setData('text/html', '<b>ᠨᠣᠮ</b>')
      clipboardData.setData('text/plain', 'ᠨᠣᠮ\nᠰᠡᠳᠬᠦᠯ')
      const pasted = element.dispatchEvent(new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true }))
      // A real field pastes by itself.
      if (pasted) document.execCommand('insertText', false, 'ᠨᠣᠮ\nᠰᠡᠳᠬᠦᠯ')
    })
    expect(await text()).toBe('ᠨᠣᠮ\nᠰᠡᠳᠬᠦᠯ')
    await page.keyboard.press('Control+A')
    await page.keyboard.press('Delete')
    await expect(page.locator('output')).toHaveText('')
  })
}

test('a class opens the line of its own classes, and tells each choice', async ({ page, device, open }) => {
  await device()
  await open('/')
  const tab = page.getByRole('tab', { name: '文学' })
  await page.getByRole('tab', { name: '历史' }).click()
  await tab.last().click()
  await expect(page.locator('output')).toContainText('11')
  await tab.first().click()
  await expect(page.getByRole('tab')).toHaveCount(4)
})

test('a branch of the tree is filled when it opens, at any depth', async ({ page, device, open }) => {
  await device({ lang: 'mn' })
  await open('/')
  const node = (name: string) => page.locator('.tree').getByRole('button', { name })
  await node('ᠲᠡᠦᠬᠡ').click()
  await node('ᠵᠠᠩᠭᠠᠷ').click()
  await expect(node('ᠭᠡᠰᠡᠷ')).toHaveCount(2)
  await node('ᠲᠡᠦᠬᠡ').click()
  await expect(node('ᠭᠡᠰᠡᠷ')).toHaveCount(0)
})

test('a priced part of a treatment opens once it has been bought', async ({ page, device, open }) => {
  await device({ lang: 'mn' })
  await open('/therapy')
  const priced = page.getByRole('button', { name: 'ᠬᠣᠶᠠᠷ' })
  await priced.click()
  await expect(page.locator('output')).toHaveText('T1')
  await expect(priced).toHaveAttribute('aria-expanded', 'false')
  await priced.click()
  await expect(page.getByText('ᠭᠡᠰᠡᠷ')).toBeVisible()
})
