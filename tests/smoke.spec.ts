import { expect, test } from './support'

test('a new reader is asked for language and edition', async ({ page }) => {
  await page.goto('/')
  await expect(page).toHaveURL(/#\/lang/)
  await expect(page.getByRole('button').first()).toBeVisible()
})

for (const [lang, home] of [['mn', '#/'], ['zh', '#/zh']] as const) {
  test(`a reader who has chosen is at home at once, and stays there after a reload: ${lang}`, async ({ page, device }) => {
    await device({ lang })
    for (const open of [() => page.goto('/'), () => page.reload()]) {
      await open()
      await expect(page).toHaveURL((url) => url.hash.split('?')[0] === home)
      await expect(page.locator('#app')).toHaveText(/\S/)
    }
  })
}
