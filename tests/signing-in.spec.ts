import type { Page } from '@playwright/test'
import { expect, followLink, test } from './support'

const code = '246810'

const stored = (page: Page, key: string) => page.evaluate((name) => JSON.parse(localStorage.getItem(name) ?? 'null'), key)
const form = (page: Page) => ({
  tel: page.locator('input[type=tel]'),
  code: page.locator('input[autocomplete=one-time-code]'),
  ask: page.locator('.sms-code'),
  consent: page.locator('.consent label'),
  go: page.getByRole('button', { name: '登录', exact: true }),
})

async function fill(page: Page, tel: string, typed = code) {
  const fields = form(page)
  await fields.tel.fill(tel)
  const sent = page.waitForResponse(/Alisms\/code/)
  await fields.ask.click()
  await sent
  await fields.code.fill(typed)
  await fields.consent.click()
  return fields
}

const editions = [
  { name: 'Mongolian', device: { lang: 'mn' }, guarded: '/personal', home: /#\/(\?|$)/, book: '/BookInfo' },
  { name: 'Chinese', device: { lang: 'zh' }, guarded: '/zhPersonal', home: /#\/zh(\?|$)/, book: '/zhBookInfo' },
  { name: 'children\'s', device: { lang: 'zh', mode_version: 'cld' }, guarded: '/Personal_child', home: /#\/child(\?|$)/, book: '/PictureBooksDetails' },
]

for (const edition of editions) {
  test(`a reader signs in on the way to a shared book, and is signed out from elsewhere: ${edition.name} edition`, async ({ page, device }) => {
    await device(edition.device)
    await page.goto(`/#${edition.book}?share_id=7001`)
    await expect(page).toHaveURL(/#\/login/)
    await (await fill(page, '13800000002')).go.click()
    await expect(page).toHaveURL((url) => url.hash.startsWith(`#${edition.book}?`))
    await expect(page.locator('.cover').first()).toBeVisible()

    const { member_id, login_id } = await stored(page, 'userInfoMemberId')
    expect(member_id).toBe(502)
    const everything = await page.evaluate(() => JSON.stringify({ ...localStorage }))
    expect(everything, 'the identity card stays with the library').not.toContain('150102199001010021')

    await page.request.post('/backend/api/web/v1/member/signout', { form: { login_id } })
    await page.reload()
    await expect.poll(() => stored(page, 'userInfoMemberId')).toBeNull()
    await expect(page.locator('.frame')).toBeVisible()
    await page.goto(`/#${edition.guarded}`)
    await expect(form(page).tel).toHaveValue('')
  })
}

test('the agreement can be opened from the Mongolian login in the largest print', async ({ page, device }) => {
  await device({ lang: 'mn', fontSizePer: '80%' })
  await page.goto('/#/login')
  await expect(page.locator('.consent .link')).toBeInViewport({ ratio: 1 })
})

test('a login that fails, a wrong code and a code asked for too often are told, and nothing typed is lost', async ({ page, device, fault }) => {
  await device()
  await page.goto('/#/login')
  const { tel, go, ask } = await fill(page, '13800000001', '000000')
  await fault('api/web/v1/member/tellogins', { kind: 500, times: 1 })
  await go.click()
  await expect(page.getByText('测试：500')).toBeVisible()
  await go.click()
  await expect(page.getByText('验证码不正确')).toBeVisible()
  await expect(tel).toHaveValue('13800000001')
  expect(await stored(page, 'userInfoMemberId')).toBeNull()

  await fault('api/web/v1/Alisms/code', { kind: 300 })
  await tel.fill('13800000002')
  await ask.click()
  await expect(page.getByText('测试：300')).toBeVisible()
  await expect(ask).toBeDisabled()
})

test('while the libraries don\'t come the login says so, and goes on when they are there', async ({ page, device, fault }) => {
  await device()
  await fault('api/web/v3/library/indexapp', { kind: 500, times: 1 })
  await page.goto('/#/login')
  const { tel, code: typed } = form(page)
  const place = await typed.boundingBox()
  await tel.fill('13800000001')
  const missing = page.getByRole('button', { name: '组织加载失败' })
  await missing.click()
  await expect(page.getByRole('button', { name: '青城图书馆' })).toBeVisible()
  expect(await typed.boundingBox()).toEqual(place)

  await fault('api/web/v3/library/indexapp', { kind: 500 })
  const { go } = await fill(page, '13800000002')
  await expect(missing).toBeVisible()
  await go.click()
  await expect(page.getByText('测试：500')).toBeVisible()
  await fault('api/web/v3/library/indexapp', { clear: true })
  await go.click()
  await expect(page).toHaveURL(editions[1]!.home)
})

test('an agreement is read and everything typed is still there; after any other screen the form is empty', async ({ page, device }) => {
  await device()
  await page.goto('/#/login')
  const { tel, code: typed, consent } = await fill(page, '13800000001')
  await page.getByRole('button', { name: '《用户服务协议》' }).click()
  await expect(page.getByRole('heading', { name: /用户协议/ })).toBeVisible()
  await page.goBack()
  await expect(tel).toHaveValue('13800000001')
  await expect(typed).toHaveValue(code)
  await expect(consent.locator('input')).toBeChecked()

  await page.goto('/#/zh')
  await expect(page.locator('.frame')).toBeVisible()
  await page.goto('/#/login')
  await expect(tel).toHaveValue('')
  await expect(consent.locator('input')).not.toBeChecked()
})

test('an account with a known number signs in by itself, once its libraries are known, and the reader is back', async ({ page, device, fault }) => {
  await device()
  await fault('api/web/v3/library/indexapp', { kind: 500, times: 1 })
  await page.goto(`/#/login?lastPath=${encodeURIComponent('/privacy?id=1')}`)
  const { consent, tel, go } = form(page)
  await page.getByRole('button', { name: '微信登录' }).click()
  await expect(page.getByText('请选择《用户服务协议及隐私政策》')).toBeVisible()
  await consent.click()
  await page.getByRole('button', { name: '微信登录' }).click()
  await page.getByRole('button', { name: '草原读者' }).click()
  await expect(tel).toHaveValue('13800000001')
  await expect(page).toHaveURL(/#\/login/)
  await go.click()
  await expect(page).toHaveURL(/#\/privacy\?id=1/)
  expect((await stored(page, 'selectLibraryList')).map(({ library_id }: { library_id: number }) => library_id)).toEqual([28, 31, 35])
})

test('an account without a number binds one, and signs in with it', async ({ page, device }) => {
  await device({ lang: 'mn' })
  await page.goto('/#/login')
  await form(page).consent.click()
  await page.getByRole('button', { name: '微信登录' }).click()
  await page.getByRole('button', { name: '新读者' }).click()
  await expect(page.locator('.binding')).toBeVisible()
  const { tel, code: typed, ask } = form(page)
  await tel.fill('13900000009')
  const sent = page.waitForResponse(/Alisms\/code/)
  await ask.click()
  await sent
  await typed.fill(code)
  await page.locator('.bind').click()
  await expect(page).toHaveURL(/#\/login\?tel=13900000009/)
  await form(page).go.click()
  await expect(page).toHaveURL(editions[0]!.home)
  expect((await stored(page, 'userInfos')).tel).toBe('13900000009')
})

test('the reviewers of a market get in without a code, while the version is in review', async ({ page, device }) => {
  await device({ shenghe_Status: '1' })
  await page.route('**/appios/info/*', (route) => route.fulfill({ json: { code: 200, message: '', data: { status: 1 } } }))
  await page.goto('/#/login')
  await form(page).consent.click()
  await page.getByRole('button', { name: '微信登录' }).click()
  await page.getByRole('button', { name: '新读者' }).click()
  await page.getByRole('button', { name: '跳过' }).click()
  await expect(page).toHaveURL(editions[1]!.home)
  expect(await stored(page, 'selectLibraryList')).toMatchObject([{ library_id: 28, pingtai: 10 }])
})

test('who signs in after another member finds nothing of theirs, and the way back leads to no login', async ({ page, device, hold }) => {
  await device()
  await page.goto('/')
  await expect(page.locator('.tab-bar button')).toHaveCount(5)
  await page.locator('.tab-bar button').last().click()
  await (await fill(page, '13800000001')).go.click()
  await expect(page).toHaveURL((url) => url.hash.startsWith(`#${editions[1]!.guarded}`))
  await page.goBack()
  await expect(page).toHaveURL(editions[1]!.home)
  await page.goto('/#/AddressList')
  await expect.poll(() => stored(page, 'Defaultaddress')).toMatchObject({ name: '萨仁' })

  const release = await hold('api/base/v1/shippingaddress/indexweb?*')
  await page.reload()
  await expect(page.locator('.frame')).toBeVisible()
  await page.goto('/#/login')
  const { go } = await fill(page, '13800000002', '000000')
  const asked = page.waitForRequest(/tellogins/)
  await go.click()
  expect(Object.fromEntries(new URLSearchParams((await asked).postData() ?? ''))).toMatchObject({ tel: '13800000002', member_id: '', other: '', memberother: '' })
  await expect(page.getByText('验证码不正确')).toBeVisible()
  await expect(form(page).tel).toHaveValue('13800000002')
  await form(page).code.fill(code)
  await go.click()
  await expect(page).toHaveURL(editions[1]!.home)
  const late = page.waitForResponse(/indexweb/)
  release()
  await (await late).finished()
  expect(await stored(page, 'Defaultaddress')).toBeNull()
})

test('who follows a link while the login is open finds home behind its screen, and no second login', async ({ page, device }) => {
  await device()
  await page.goto('/')
  await expect(page.locator('.tab-bar button')).toHaveCount(5)
  await page.locator('.tab-bar button').last().click()
  await expect(form(page).tel).toBeVisible()
  await followLink(page, '/zhSite')
  await expect(page).toHaveURL(/login\?lastPath=%2FzhSite/)
  await (await fill(page, '13800000001')).go.click()
  await expect(page).toHaveURL(/#\/zhSite/)
  await page.goBack()
  await expect(page).toHaveURL(editions[1]!.home)
})

test('who was signed out from elsewhere and signs in on the way back goes on back at the first press', async ({ page, device }) => {
  await device()
  await page.goto('/#/login')
  await (await fill(page, '13800000001')).go.click()
  await page.locator('.tab-bar button').nth(4).click()
  await page.locator('.who').click()
  await expect(page).toHaveURL(/aboutmezh/)
  const { login_id } = await stored(page, 'userInfoMemberId')
  await page.request.post('/backend/api/web/v1/member/signout', { form: { login_id } })
  await page.getByRole('button', { name: '返回' }).click()
  await expect(page).toHaveURL(editions[1]!.home)
  await page.goBack()
  await (await fill(page, '13800000001')).go.click()
  await expect(page).toHaveURL(/#\/zhPersonal/)
  await page.goBack()
  await expect(page).toHaveURL(editions[1]!.home)
})

test('who doesn\'t want to sign in leaves the login at the first press, whatever lies behind it', async ({ page, device }) => {
  await device({ userInfoMemberId: { member_id: 501, login_id: 1 }, userInfos: { member_id: 501 } })
  await page.goto('/')
  await expect(page.locator('.tab-bar button')).toHaveCount(5)
  await page.locator('.tab-bar button').last().click()
  await page.locator('.who').click()
  await page.getByRole('button', { name: '退出' }).click()
  await page.getByRole('button', { name: '确定' }).click()
  await expect(page).toHaveURL(editions[1]!.home)
  await page.goBack()
  await expect(form(page).tel).toBeVisible()
  await page.getByRole('button', { name: '返回' }).click()
  await expect(page).toHaveURL(editions[1]!.home)
})

test('an address alone neither fixes a number nor binds one', async ({ page, device }) => {
  await device()
  await page.goto('/#/login?tel=13800000001')
  await expect(form(page).tel).toHaveValue('')
  await expect(form(page).code).toBeVisible()
  await page.goto(`/#/BindMobileNumber?logindata=${encodeURIComponent('{"logintype":1,"openid":"stranger"}')}`)
  await expect(page).toHaveURL(/#\/login/)
  expect(await stored(page, 'userInfoMemberId')).toBeNull()
})

test('a member\'s interests that could not be saved stay to be sent again', async ({ page, device, fault }) => {
  await device({ userInfoMemberId: { member_id: 501, login_id: 1 }, userInfos: { member_id: 501 } })
  await fault('api/web/v3/member/memberotheredit', { kind: 500, times: 1 })
  await page.goto('/#/CompletePersonalInfoZh')
  await page.getByRole('button', { name: '小说' }).click()
  const next = page.getByRole('button', { name: '下一步' })
  await next.click()
  await expect(page.getByRole('status').filter({ visible: true })).toBeVisible()
  await expect(page).toHaveURL(/CompletePersonalInfoZh/)
  expect(await stored(page, 'EVPI')).toBeNull()
  await next.click()
  await expect(page).toHaveURL(editions[1]!.home)
  expect(await stored(page, 'EVPI')).toHaveLength(1)
})

test('a new reader chooses interests, or goes on without', async ({ page, device }) => {
  await device()
  await page.goto('/#/CompletePersonalInfoZh')
  const next = page.getByRole('button', { name: '下一步' })
  await page.getByRole('button', { name: '小说' }).click()
  await page.getByRole('button', { name: '呼麦' }).click()
  await page.getByRole('button', { name: '小说' }).click()
  await next.click()
  await expect(page).toHaveURL(editions[1]!.home)
  expect(await stored(page, 'EVPI')).toEqual([{ key: 'music', value: [33] }])
  await page.goto('/#/CompletePersonalInfoZh')
  await page.getByRole('button', { name: '跳过' }).click()
  await expect(page).toHaveURL(editions[1]!.home)
  expect(await stored(page, 'EVPI')).toHaveLength(1)
})
