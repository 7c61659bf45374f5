import type { Page } from '@playwright/test'
import { expect, test, turn } from './support'

const at = (path: string) => (url: URL) => url.hash.slice(1).split('?')[0] === path
const member = { userInfoMemberId: { member_id: 501, login_id: 1 } }
const retry = (page: Page) => page.getByRole('button', { name: '重试' })

async function choose(page: Page, edition: string, language: string) {
  await expect(page).toHaveURL(at('/lang'))
  await page.getByRole('button', { name: edition }).click()
  await page.getByRole('button', { name: language }).click()
  await page.getByRole('button', { name: '下一步' }).click()
}

for (const [edition, language, home] of [['标准版', 'ᠮᠣᠩᠭᠣᠯ', '/'], ['标准版', '中文', '/zh'], ['少儿版', '中文', '/child']] as const) {
  test(`a first start leads through language and edition to ${home}, every other one straight there`, async ({ page, context, records }) => {
    await page.goto('/')
    await choose(page, edition, language)
    await page.getByRole('button', { name: '跳过' }).click()
    await expect(page).toHaveURL(at(home))
    await expect(page.locator('.tab-bar')).toBeVisible()

    await page.reload()
    await expect(page).toHaveURL(at(home))
    await expect(page.locator('.tab-bar')).toBeVisible()
    expect((await records()).usage, 'one record of use for each run').toHaveLength(1)

    const next = await context.newPage()
    await next.goto('/')
    await expect(next).toHaveURL(at(home))
    await expect.poll(async () => (await records()).usage.length).toBe(2)
  })
}

test('what a reader did outlives a reload', async ({ page, device }) => {
  await device({ ...member, fontSizePer: '80%' })
  await page.goto('/#/zhBookList')
  await expect(page.locator('.frame')).toBeVisible()
  const query = 'menu=%7B%22id%22%3A7%7D&ShareTitle=%E4%B9%A6'
  await page.goto(`/#/zhFeedBack?${query}`)
  await page.reload()
  await expect(page).toHaveURL((url) => url.hash === `#/zhFeedBack?${query}`)
  await expect(page.locator('html')).toHaveCSS('font-size', '12.8px')
  await page.goBack()
  await expect(page).toHaveURL(at('/zhBookList'))
})

test.describe('who may enter', () => {
  const cases = [
    ['in review', 'a guest', '/zhBookList', '/zhBookList'],
    ['in review', 'a guest', '/zhBookInfo?id=1', '/login'],
    ['in review', 'a member', '/zhBookInfo?id=1', '/zhBookInfo'],
    ['released', 'a guest', '/zh', '/zh'],
    ['released', 'a guest', '/zhBookList', '/login'],
    ['released', 'a member', '/zhBookList', '/zhBookList'],
  ] as const
  for (const [status, who, asked, opened] of cases) {
    test(`${status}, ${who} asks for ${asked}`, async ({ page, device, context }) => {
      const code = status === 'released' ? 2 : 1
      await context.route('**/appios/info/**', (route) => route.fulfill({ json: { code: 200, message: '', data: { status: code } } }))
      await device({ ...(who === 'a member' && member), shenghe_Status: String(code) })
      await page.goto(`/#${asked}`)
      await expect(page).toHaveURL(at(opened))
      await expect(page.locator('.frame, .login').first()).toBeVisible()
    })
  }

  test('a released version is noticed, and its rules hold from then on', async ({ page, device }) => {
    await device({ shenghe_Status: '1' })
    await page.goto('/#/zhBookList')
    await expect(page.locator('.tab-bar')).toBeVisible()
    await page.goto('/#/zhAuthorListNew')
    await expect(page).toHaveURL(at('/login'))
  })
})

test.describe('a link that opens the application', () => {
  const launch = (link: unknown) => `/?launch=${encodeURIComponent(`library-app:${encodeURIComponent(JSON.stringify(link))}`)}`

  test('shows the shared book in the language of the link', async ({ page, device }) => {
    await device({ ...member, lang: 'mn' })
    await page.goto(launch({ isShare: '/zhBookInfo', share_id: '7001', lang: 'zh' }))
    await expect(page).toHaveURL(at('/zhBookInfo'))
    await expect(page.locator('.screen')).toContainText('草原的风')
  })

  for (const [lang, book, home] of [['mn', '/BookInfo', '/'], ['zh', '/zhBookInfo', '/zh']] as const) {
    test(`closes what lies over the screen, can be tried again, and back from its book is home: ${lang}`, async ({ page, device, fault }) => {
      const arrive = (link: object) => page.evaluate((search) => {
        history.replaceState(history.state, '', search + location.hash)
        window.dispatchEvent(new Event('newintent'))
      }, launch(link))
      await device({ ...member, lang })
      await page.goto(`/#${book}?id=~5`)
      await page.getByRole('button', { name: '分享' }).click()
      await expect(page.locator('.share')).toBeVisible()
      await fault('api/base/v3/appshare/find', { kind: 500, times: 1 })
      await arrive({ isShare: book, share_id: '7001', lang })
      await expect(page.locator('.share')).toBeHidden()
      await page.locator('.nodata-re').click()
      await expect(page.locator('.detail')).toContainText(lang === 'mn' ? 'ᠰᠠᠯᠬᠢ' : '草原的风')
      await page.getByRole('button', { name: '返回' }).click()
      await expect(page).toHaveURL(at(home))
    })
  }

  for (const link of [{ isShare: '/login', lang: 'zh' }, { isShare: '/AnswerZh', activity_id: 2, AnswerTime: 1 }, { isShare: 'https://elsewhere.example/' }, 'no record'] as const) {
    test(`opens nothing but a screen for readers: ${JSON.stringify(link)}`, async ({ page, device }) => {
      await device({ lang: 'zh' })
      await page.goto(launch(link))
      await expect(page.locator('.tab-bar')).toBeVisible()
      await expect(page).toHaveURL(at('/zh'))
    })
  }
})

test('the back-end is down at the first start, then back', async ({ page, fault, network }) => {
  await fault('*', { kind: 'down' })
  await page.goto('/')
  await retry(page).click()
  await expect(retry(page)).toBeVisible()

  await network('gone')
  await fault('*', { clear: true })
  await retry(page).click()
  await expect(page.getByRole('status').filter({ visible: true })).toHaveText('当前无网络')
  await network('back')
  await choose(page, '标准版', '中文')
})

test('a first start without an answer ends on the page that tries again; interests that don\'t come can be had again, too', async ({ page, fault }) => {
  await fault('*', { kind: 'never' })
  await page.goto('/')
  await expect(retry(page)).toBeVisible({ timeout: 30_000 })
  await fault('*', { clear: true })
  await fault('api/base/v3/custom/appindex', { kind: 500, times: 1 })
  await retry(page).click()
  await choose(page, '标准版', '中文')
  await page.locator('.nodata-re').click()
  await expect(page.getByRole('button', { name: '小说' })).toBeVisible()
})

for (const [left, found] of [['/zh', '/zh'], ['/zhBookList', '/login']] as const) {
  test(`on a lent device the next reader finds nothing of the last one, who left ${left} open`, async ({ page, device }) => {
    await page.clock.install()
    await device({ ...member, uuid: 'lent-device-1', devicecode: ['lent-device-1'], userInfos: { member_id: 501, nickname: '昨天的读者' } })
    const loggedIn = () => page.evaluate(() => 'userInfoMemberId' in localStorage)
    const sleep = async (minutes: number) => {
      await turn(page, 'away')
      await page.clock.fastForward(minutes * 60_000)
      await turn(page, 'back')
    }

    await page.goto('/')
    await expect(page.locator('.tab-bar')).toBeVisible()
    await expect.poll(loggedIn, 'a run starts with nobody').toBe(false)

    await page.goto('/#/login')
    await page.locator('input[type=tel]').fill('13800000002')
    const sent = page.waitForResponse(/Alisms\/code/)
    await page.locator('.sms-code').click()
    await sent
    await page.locator('input[autocomplete=one-time-code]').fill('246810')
    await page.locator('.consent label').click()
    await page.getByRole('button', { name: '登录', exact: true }).click()
    await expect(page).toHaveURL(at('/zh'))
    // The page puts its state aside, as before a reload.
    await page.evaluate(() => window.dispatchEvent(new Event('beforeunload')))
    const bar = page.getByRole('complementary')
    await page.locator('.home-audio article').filter({ hasText: '草原的诗' }).getByRole('button').click()
    await expect(bar).toBeVisible()
    await page.goto(`/#${left}`)
    await expect(page.locator(left === '/zh' ? '.home' : '.paged-list')).toBeVisible()
    const screen = await page.locator('.screen > *').elementHandle()
    await sleep(4)
    expect(await loggedIn(), 'a short break changes nothing').toBe(true)

    await sleep(6)
    await expect(page).toHaveURL(at(found))
    await expect.poll(() => screen?.evaluate(({ isConnected }) => isConnected), 'what was on show is gone').toBe(false)
    await expect(bar, 'nothing is heard any more').toHaveCount(0)
    const remains = await page.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }]))
    expect(remains).not.toMatch(/包乌日娜|13800000002|"member_id":502/)
    await page.goto('/#/login')
    await expect(page.locator('input[type=tel]')).toHaveValue('')
  })
}
