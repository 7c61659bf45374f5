import type { Page } from '@playwright/test'
import { expect, test } from './support'

const code = '246810'
const login = (member_id: number) => ({ userInfoMemberId: { member_id, login_id: 1 } })
const stored = (page: Page) => page.evaluate(() => ({ ...localStorage }) as Record<string, string>)
const entry = (page: Page, name: string | RegExp) => page.locator('.entry', { hasText: name })
const answer = (page: Page, name: string) => page.locator('.phone-dialog').getByRole('button', { name }).click()

test('print is enlarged, stays so after the cache is cleared, and is made small again', async ({ page, device }) => {
  await device({ ...login(501), theme_of_yesterday: 'old' })
  const size = (percent: number) => expect(page.locator('html')).toHaveCSS('font-size', `${percent * 0.16}px`)
  await page.goto('/#/zhSite')
  await entry(page, '关怀模式').click()
  await page.getByRole('button', { name: '开启' }).click()
  await size(72.5)
  await page.goBack()
  await expect(entry(page, '关怀模式')).toContainText('已开启')

  await entry(page, '清除缓存').click()
  await page.getByRole('button', { name: '确定' }).click()
  await expect(entry(page, '清除缓存')).toContainText('0B')
  const kept = await stored(page)
  expect(kept).toMatchObject({ lang: 'zh', mode_version: 'gbt', fontSizePer: '72.5%', userInfoMemberId: '{"member_id":501,"login_id":1}' })
  expect(kept).not.toHaveProperty('theme_of_yesterday')
  await page.reload()
  await size(72.5)

  await entry(page, '关怀模式').click()
  await page.getByRole('button', { name: '关闭关怀模式' }).click()
  await page.locator('.sure-sheet').getByText('关闭关怀模式', { exact: true }).click()
  await size(62.5)
})

test('print that was enlarged on another kind of device can be made small again', async ({ page, device }) => {
  await device({ ...login(501), lang: 'mn', fontSizePer: '90%' })
  await page.goto('/#/CaringModeMn')
  await page.locator('.main-button').click()
  await page.locator('#LayConfirm_overall .yes').click()
  await expect(page.locator('html')).toHaveCSS('font-size', '10px')
})

/** A code that only this phone knows: who leaves it hears so. */
const quizzesWon = { 2: { seconds: 9, code: 'BOOK-2028' } }

test('a reader signs out; whoever comes next starts at the login', async ({ page, device }) => {
  await device({ ...login(501), lang: 'mn', quizzesWon })
  await page.goto('/#/personal')
  await page.locator('.who').click()
  await page.locator('.main-button').click()
  await expect(page.getByRole('alertdialog')).toContainText('ᠱᠠᠩᠨᠠᠯ')
  await page.locator('#LayConfirm_overall .yes').click()
  await expect(page).toHaveURL(/#\/(\?|$)/)
  expect(await stored(page)).not.toHaveProperty('userInfoMemberId')
  await page.locator('.tab-bar button').last().click()
  await expect(page).toHaveURL(/#\/login/)
})

test('an account is deleted once the library agrees, and not before', async ({ page, device, fault }) => {
  await device({ ...login(501), quizzesWon })
  await fault('api/web/v1/member/userlogout', { kind: 300, times: 1 })
  await page.goto('/#/zhSite')
  const deleteAccount = async () => {
    await entry(page, '注销账号').click()
    await expect(page.getByRole('dialog')).toContainText('优惠码')
    await answer(page, '确定')
  }
  await deleteAccount()
  await expect(page.getByText('测试：300')).toBeVisible()
  expect(await stored(page)).toHaveProperty('userInfoMemberId')
  await deleteAccount()
  await expect(page).toHaveURL(/#\/zh(\?|$)/)
  expect(await stored(page)).not.toHaveProperty('userInfoMemberId')
})

test('a card is bound with the right code only, and unbound again; the device never keeps it', async ({ page, device }) => {
  await device(login(501))
  await page.goto('/#/zhSite')
  await entry(page, '实名认证').click()
  const [name, card, , typed] = [0, 1, 2, 3].map((at) => page.locator('.real-name input').nth(at))
  const submit = page.locator('.main-button')
  await submit.click()
  await expect(page.getByRole('alert')).toHaveText(['请填写姓名', '请填写证件号', '请填写验证码'])

  await name!.fill('包萨仁')
  await card!.fill('150102199001010021')
  await page.locator('.sms-code').click()
  await typed!.fill('000000')
  await submit.click()
  await expect(page.getByText('验证码不正确')).toBeVisible()
  await typed!.fill(code)
  await submit.click()
  await expect(entry(page, '实名认证')).toContainText('已认证')
  expect(JSON.stringify(await stored(page))).not.toContain('150102199001010021')

  await entry(page, '实名认证').click()
  await expect(card!).toHaveValue('150102199001010021')
  await typed!.fill(code)
  await submit.click()
  await answer(page, '确定')
  await expect(entry(page, '实名认证')).toContainText('去认证')
})

test('who isn\'t logged in is led to the login from what needs one', async ({ page, device }) => {
  await device({ shenghe_Status: '1' })
  await page.route('**/appios/info/**', (route) => route.fulfill({ json: { code: 200, message: '', data: { status: 1 } } }))
  for (const row of ['注销账号', '实名认证']) {
    await page.goto('/#/zhSite')
    await entry(page, row).click()
    await expect(page).toHaveURL(/#\/login/)
  }
})

test('who asks for a newer version hears of it, or that there is none', async ({ page, device, context }) => {
  await device({ ...login(501), lang: 'mn' })
  await page.goto('/#/Site')
  const update = page.locator('.entry').nth(3)
  await update.click()
  await expect(page.locator('#LayConfirm_overall button')).toHaveCount(1)
  await page.locator('#LayConfirm_overall button').click()
  await context.request.post('/backend/__release', { data: { content: '9.0.0' } })
  await update.click()
  await expect(page.locator('#LayConfirm_overall')).toContainText('V9.0.0')
})

test('a collected book stands in the record until a long press takes it out, once the library agrees', async ({ page, device, fault }) => {
  await device(login(501))
  await page.goto('/#/zhBookInfo?id=2')
  await page.getByRole('button', { name: '收藏' }).click()
  await expect(page.getByRole('button', { name: '收藏' })).toHaveAttribute('aria-pressed', 'true')
  await page.goto('/#/zhPersonal')
  await entry(page, '收藏记录').click()
  const rows = page.locator('.book-cell')
  const title = '草原往事'
  await expect(rows.first()).toContainText(title)
  const question = page.locator('.phone-dialog')
  const pressLong = async () => {
    await rows.first().hover()
    await page.mouse.down()
    await expect(question).toBeVisible()
    await page.mouse.up()
  }
  const removeFirst = async () => {
    await pressLong()
    await answer(page, '确定')
  }
  await pressLong()
  await page.goBack()
  await expect(question).toHaveCount(0)
  await fault('api/web/v1/BookContent/keep_del', { kind: 300, times: 1 })
  await removeFirst()
  await expect(page.getByText('测试：300')).toBeVisible()
  await expect(rows.first()).toContainText(title)
  await removeFirst()
  await expect(rows.first()).not.toContainText(title)
  await expect(page).toHaveURL(/#\/CollectRecordzh/)

  // A detail leads back to the same tab; the personal centre to a new beginning.
  await page.getByRole('tab', { name: '期刊收藏记录' }).click()
  await rows.first().click()
  await expect(page).toHaveURL(/#\/zhPeriodicalInfo/)
  await page.goBack()
  await expect(page.getByRole('tab', { name: '期刊收藏记录' })).toHaveAttribute('aria-selected', 'true')
  await page.goBack()
  await entry(page, '收藏记录').click()
  await expect(page.getByRole('tab', { name: '书籍收藏记录' })).toHaveAttribute('aria-selected', 'true')
})

test('nobody sees what the last reader of a device has borrowed', async ({ page, device }) => {
  await device({ ...login(501), lang: 'mn' })
  await page.goto('/#/borrowing')
  const loans = page.locator('.book-cell')
  await expect(loans).toHaveCount(3)
  await page.goto('/#/aboutme')
  await page.locator('.main-button').click()
  await page.locator('#LayConfirm_overall .yes').click()
  await page.goto('/#/login')
  await page.locator('input[type=tel]').fill('13800000002')
  const sent = page.waitForResponse(/Alisms\/code/)
  await page.locator('.sms-code').click()
  await sent
  await page.locator('input[autocomplete=one-time-code]').fill(code)
  await page.locator('.consent label').click()
  await page.getByRole('button', { name: '登录', exact: true }).click()
  await expect(page).toHaveURL(/#\/(\?|$)/)
  await page.goto('/#/borrowing')
  await expect(loans).toHaveCount(1)
})

test('books that were looked at stand under their months, open again, and lead back to their place', async ({ page, device }) => {
  await device(login(501))
  await page.goto('/#/zhBrowse')
  const visits = page.locator('.visit')
  await expect(visits.locator('h3')).toHaveText(['2026-12', '2026-11', '2026-10', '2026-09'])
  await expect(visits.nth(2).locator('h3')).toHaveCount(0)
  const last = visits.last().locator('.text')
  await last.scrollIntoViewIfNeeded()
  const place = await last.boundingBox()
  await last.click()
  await expect(page).toHaveURL(/#\/zhBookInfo\?id=/)
  await page.goBack()
  await expect.poll(() => last.boundingBox(), 'the list is where it was').toEqual(place)
})

test('the library introduces itself, and each one elsewhere opens its own site, if it has one', async ({ page, device, context }) => {
  await device(login(501))
  await page.goto('/#/introductionZ')
  await expect(page.locator('.article')).toContainText('向所有读者开放')
  await page.goto('/#/librarylist')
  await context.route('https://*.library.example/', (route) => route.fulfill({ contentType: 'text/html', body: 'A library' }))
  const opened = context.waitForEvent('page')
  await page.locator('.tile', { hasText: '雪山图书馆' }).click()
  await page.locator('.tile', { hasText: '白桦图书馆' }).click()
  expect((await opened).url()).toContain('library-1.library.example')
})
