import type { Locator, Page } from '@playwright/test'
import { expect, test } from './support'

const member = { userInfoMemberId: { member_id: 501, login_id: 1 }, userInfos: { member_id: 501 } }
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

/** A finger with a clock of its own, in seconds: its next tap is as quick as it says, however long a busy machine takes for the first. */
async function fingerOn(page: Page) {
  const session = await page.context().newCDPSession(page)
  let timestamp = Date.now() / 1000
  return async (what: Locator, after = 2) => {
    const { x, y, width, height } = await what.boundingBox() ?? { x: 0, y: 0, width: 0, height: 0 }
    timestamp += after
    await session.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: x + width / 2, y: y + height / 2 }], timestamp })
    await session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [], timestamp })
  }
}

test.use({ geolocation: { latitude: 40.8414, longitude: 111.7519 }, permissions: ['geolocation', 'camera'] })

for (const [lang, issue] of [['mn', '/MagazineInfo'], ['zh', '/zhPeriodicalInfo']]) {
  test(`the second tap of a double tap reaches nothing that came under the finger: ${lang}`, async ({ page, device }) => {
    await device({ ...member, lang })
    await page.goto('/')
    const tap = await fingerOn(page)
    await page.locator('.tab-bar button').nth(2).click()
    await page.locator('.book-cell').first().click()
    const [back, scan] = [button(page, '返回'), button(page, '扫码')]
    await tap(back)
    await expect(scan).toBeVisible()
    await tap(scan, 0.3)
    await page.evaluate((hash) => (location.hash = hash), `${issue}?id=14`)

    const pdf = button(page, 'PDF')
    await tap(pdf)
    const entry = page.locator('.file-select .press').first()
    await expect(entry).toBeVisible()
    await tap(pdf, 0.3)
    await entry.click()
    await expect(page).toHaveURL(/PdfView/)
  })
}

test('what is one to a finger takes quick taps: the title bars of two screens, and the rows of a picker', async ({ page, device }) => {
  await device(member)
  await page.goto('/#/zhPeriodicalInfo?id=14')
  const tap = await fingerOn(page)
  await page.getByRole('tab', { name: '目录' }).click()
  await page.getByRole('button', { name: '爷爷的琴' }).click()
  await expect(page).toHaveURL(/zhMagazineInfo/)
  const back = button(page, '返回')
  await tap(back)
  await expect(page).toHaveURL(/zhPeriodicalInfo/)
  await tap(back, 0.3)
  await expect(page).toHaveURL(/#\/zh(\?|$)/)

  await page.goto('/#/readbookactivityCreateZh')
  await page.getByText('开始日期').click()
  const years = page.locator('.van-picker-column').first()
  const chosen = years.locator('.van-picker-column__item--selected')
  const before = Number(await chosen.textContent())
  const next = chosen.locator('xpath=preceding-sibling::li[1]')
  /** The sheet has risen, or the column has moved. */
  const still = () => page.locator('.van-popup', { has: years }).evaluate((sheet) => Promise.allSettled(sheet.getAnimations({ subtree: true }).map(({ finished }) => finished)))
  await still()
  await tap(next)
  await expect(chosen).toHaveText(String(before - 1))
  await still()
  await tap(next, 0.3)
  await expect(chosen).toHaveText(String(before - 2))
})

test('who presses again after an answer that never came has it at once', async ({ page, device, fault }) => {
  await page.clock.install()
  await device({ userInfoMemberId: { member_id: 502, login_id: 1 }, userInfos: { member_id: 502, is_vip: 1 }, lang: 'zh' })
  await page.goto('/')
  const entry = page.getByText('珍本文献').first()
  await entry.waitFor()
  await fault('api/web/v1/member/find', { kind: 'never', times: 1 })
  const asked = page.waitForRequest('**/member/find*')
  await entry.click()
  await asked
  await page.clock.fastForward(10_500)
  await entry.click()
  await expect(page).toHaveURL(/zhBookSideView/)
})
