import { readFile } from 'node:fs/promises'
import type { Locator, Page } from '@playwright/test'
import { expect, iPad, tablet, test } from './support'

const member = (member_id: number, is_vip = 1) => ({ userInfoMemberId: { member_id, login_id: 1 }, userInfos: { member_id, is_vip, nickname: '草原读者' } })
const reader = member(501)
const vip = member(502, 2)
const child = { mode_version: 'cld' }

// In the reading room of the library, where its activities take place.
test.use({ geolocation: { latitude: 40.8414, longitude: 111.7519 }, permissions: ['geolocation'] })

const shelf = (page: Page, at: number) => page.locator('.shelf').nth(at)
const toast = (page: Page) => page.getByRole('status').filter({ visible: true })
const named = (name: string) => (page: Page) => page.locator('.screen').getByRole('button', { name, exact: true })
const tile = (name: string) => (page: Page) => page.locator('.tile-grid').getByRole('button', { name, exact: true })

for (const [lang, newBooks] of [['mn', 'bookListOne'], ['zh', 'bookListOneZh']] as const) {
  test(`a home is there before the back-end is, and fresh once it answers: ${lang}`, async ({ page: first, context, device, fault, network }) => {
    await device({ ...reader, lang })
    await first.goto('/')
    await expect(shelf(first, 1).locator('.cover')).toHaveCount(4)
    await expect(first.locator('.activities button')).toHaveCount(2)
    await first.evaluate((key) => localStorage.setItem(key, JSON.stringify([{ book_id: 1, img: '', name_lang: { mn: '', zh: '昨天的书' } }])), newBooks)

    await fault('*', { kind: 'down' })
    const page = await context.newPage()
    await page.goto('/')
    await expect(shelf(page, 0)).toContainText('昨天的书')
    for (const part of ['.strip', '.slides', '.home-audio', '.tile-grid', '.awards', '.activities']) await expect(page.locator(part)).toBeVisible()

    await network('gone')
    await fault('*', { clear: true })
    await shelf(page, 0).locator('.cover').click()
    await expect(toast(page)).toBeVisible()
    await network('back')
    await expect(shelf(page, 0).locator('.cover')).toHaveCount(8)
  })
}

for (const lang of ['mn', 'zh']) {
  test(`the tab bar leads back to the home as it was left: ${lang}`, async ({ page, device }) => {
    await device({ ...reader, lang })
    await page.goto('/')
    await expect(shelf(page, 1).locator('.cover')).toHaveCount(4)
    const home = page.locator('.home')
    await home.evaluate((element) => element.scrollTo(0, 300))
    const tabs = page.locator('.tab-bar button')
    await tabs.last().click()
    await expect(home).toHaveCount(0)
    await tabs.first().click()
    await expect.poll(() => home.evaluate(({ scrollTop }) => scrollTop)).toBe(300)
  })
}

test('the home is as it was left however many lists were opened since', async ({ page, device }) => {
  await device(reader)
  await page.goto('/')
  await expect(shelf(page, 1).locator('.cover')).toHaveCount(4)
  const home = page.locator('.home')
  await home.evaluate((element) => element.scrollTo(0, 300))
  for (let list = 1; list <= 31; list++) {
    await page.evaluate((hash) => (location.hash = hash), `/zhBookList?ShareTitle=${list}`)
    await expect(page.locator('.book-cell').first()).toBeVisible()
    await expect(page).toHaveURL(new RegExp(`ShareTitle=${list}$`))
  }
  await page.locator('.tab-bar button').first().click()
  await expect.poll(() => home.evaluate(({ scrollTop }) => scrollTop)).toBe(300)
})

type Entry = [what: string, device: Record<string, unknown>, find: (page: Page) => Locator, leadsTo: RegExp]

const entries: Entry[] = [
  ['a strip entry', { ...reader, lang: 'zh' }, named('图书'), /#\/zhBookLisGongGong\?parameter=.*ShareTitle=/],
  ['a strip entry', { ...reader, lang: 'mn' }, (page) => page.locator('.strip button').first(), /#\/BookLisGongGong\?parameter=/],
  ['a slide', { ...reader, lang: 'zh' }, (page) => page.locator('.slides img').first(), /#\/readbookactivityZh\?/],
  ['a tile, for a guest', { lang: 'zh' }, tile('听书'), /#\/login/],
  ['a tile', { ...reader, lang: 'zh' }, tile('听书'), /#\/AudioReadZh\?parameter=.*istoxq=/],
  ['a tile with more behind it', { ...reader, lang: 'mn' }, (page) => page.locator('.tile-grid button').nth(3), /#\/Sublevel\?.*classList=/],
  ['a tile for VIP members', { ...reader, lang: 'zh' }, tile('珍本文献'), /#\/vipZh/],
  ['a tile for VIP members, for one of them', { ...vip, lang: 'zh' }, tile('珍本文献'), /#\/zhBookSideView\?/],
  ['an award', { ...reader, lang: 'mn' }, (page) => page.locator('.awards button').first(), /#\/Books\?parameter=.*awardclass_id/],
  ['a competition', { ...reader, lang: 'zh' }, (page) => page.locator('.activities button').nth(1), /#\/KnowledgeCompetitionZh\?activity_id=~2/],
  ['an activity, for a guest', { lang: 'zh' }, (page) => page.locator('.activities button').first(), /#\/login/],
  ['a new book', { ...reader, lang: 'mn' }, (page) => shelf(page, 0).locator('.cover').first(), /#\/BookInfo\?id=~\d+$/],
  ['a book viewed last', { ...reader, lang: 'zh' }, (page) => shelf(page, 1).locator('.cover').first(), /#\/zhBookInfo\?id=~\d+&library_id=~28/],
  ['a recommended song', { ...reader, lang: 'zh' }, (page) => page.getByText('古老的美好'), /#\/ListenFolkSongZh\?id=~1&ItemInfor=/],
  ['the menu\'s tab', { ...reader, lang: 'zh' }, (page) => page.getByRole('button', { name: '资源库' }), /#\/zhClassicalList\?/],
  ['a child\'s tile, for a guest', child, tile('绘本'), /#\/login/],
  ['a child\'s tile', { ...reader, ...child }, tile('绘本'), /#\/PictureBooks\?parameter=/],
  ['a child\'s tile for VIP members', { ...reader, ...child }, tile('珍藏绘本'), /#\/vipChild/],
]

for (const [what, values, find, leadsTo] of entries) {
  test(`${what} opens ${leadsTo.source}`, async ({ page, device }) => {
    await device(values)
    await page.goto('/')
    await find(page).click()
    await expect(page).toHaveURL(leadsTo)
  })
}

test('an outside entry opens beside the application', async ({ page, context, device }) => {
  await device({ ...reader, lang: 'zh' })
  await page.goto('/')
  const opened = context.waitForEvent('page')
  await tile('国家图书馆')(page).click()
  await opened
  await expect(page).toHaveURL(/#\/zh$/)
})

for (const [name, values, top, way] of [
  ['Chinese', { lang: 'zh' }, '/zhClassicalList', ['文化知识', '谚语']],
  ['children\'s', child, '/ClassificationChild', ['分类', '动物朋友']],
] as const) {
  test(`the menu leads down to a list and back up: ${name}`, async ({ page, device }) => {
    await device({ ...reader, ...values })
    await page.goto('/')
    await expect(page.locator('.tile-grid')).toBeVisible()
    await page.evaluate((hash) => (location.hash = hash), top)
    const [level, list] = way
    await tile(level)(page).click()
    await expect(tile(list)(page)).toBeVisible()
    await expect(tile(level)(page)).toHaveCount(0)
    await tile(list)(page).click()
    await expect(tile(list)(page)).toHaveCount(0)
    await page.goBack()
    await expect(tile(list)(page)).toBeVisible()
    await page.goBack()
    await expect(tile(level)(page)).toBeVisible()
  })
}

/** How many colours a picture has, and its shape. */
const look = (page: Page, png: Buffer) => page.evaluate(async (data) => {
  const image = Object.assign(new Image(), { src: `data:image/png;base64,${data}` })
  await image.decode()
  const { naturalWidth: width, naturalHeight: height } = image
  const canvas = Object.assign(document.createElement('canvas'), { width, height })
  const context = canvas.getContext('2d')
  context?.drawImage(image, 0, 0)
  const pixels = new Uint32Array(new Uint8Array(context?.getImageData(0, 0, width, height).data ?? []).buffer)
  return { width, height, colours: new Set(pixels).size }
}, png.toString('base64'))

for (const lang of ['mn', 'zh']) {
  test(`who checks in keeps a poster: ${lang}`, async ({ page, device, fault }) => {
    await device({ ...reader, lang })
    await page.goto('/')
    await page.locator('.activities button').first().click()
    const poster = page.locator('.poster')
    await expect(poster).toContainText('1')
    await expect(poster.locator('blockquote')).toHaveText(/\S/)
    await expect(poster.locator('img')).toHaveCount(3)
    const save = page.locator('.poster-page').getByRole('button')

    await fault('api/web/v1/activity/base64ToImg', { kind: 400, times: 1 })
    await save.click()
    await expect(page.getByText('保存失败,请重新保存')).toBeVisible()

    const { width, height } = await poster.boundingBox() ?? { width: 0, height: 0 }
    const download = page.waitForEvent('download')
    await save.click()
    await expect(page.getByText('保存图片到相册成功')).toBeVisible()
    await expect(poster).toBeHidden()
    const picture = await look(page, await readFile(await (await download).path()))
    expect(picture).toMatchObject({ width: width * 2, height: height * 2 })
    expect(picture.colours).toBeGreaterThan(500)
  })
}

test('a check-in that fails is told, and opens nothing', async ({ page, device, fault }) => {
  await device({ ...reader, lang: 'zh' })
  await page.goto('/')
  for (const [kind, said] of [[300, '测试：300'], [400, '打卡失败']] as const) {
    await fault('api/web/v1/activity/addPunchRecord', { kind, times: 1 })
    await page.locator('.activities button').first().click()
    await expect(page.getByText(said)).toBeVisible()
  }
  await expect(page.locator('.poster')).toHaveCount(0)
})

const row = (page: Page, name: string) => page.locator('.home-audio article').filter({ hasText: name })
const play = (page: Page, name: string) => row(page, name).getByRole('button', { name: '播放' }).click()

test('the position that a browser may tell is known at every start, and with it the activities', async ({ page, device }) => {
  await device(reader)
  for (let start = 0; start < 3; start++) {
    const located = page.waitForResponse(/activity\/list.*latlon=\d/)
    await (start ? page.reload() : page.goto('/'))
    await located
    await expect(page.locator('.activities button')).toHaveCount(2)
  }
})

test('recommended audio goes on in the bar when the reader leaves the home', async ({ page, device }) => {
  await device({ ...reader, lang: 'zh' })
  await page.goto('/')
  await play(page, '古老的美好')
  const bar = page.getByRole('complementary')
  await expect(bar).toContainText('古老的美好 — 朝格图')
  await expect(row(page, '古老的美好').getByRole('button', { name: '暂停' })).toBeVisible()
  await page.getByRole('button', { name: '图书', exact: true }).first().click()
  await expect(page).not.toHaveURL(/#\/zh$/)
  await expect(bar.getByRole('button', { name: '暂停' })).toBeVisible()
})

test('what is paid for is what was tapped, not what was tapped before', async ({ page, device }) => {
  await device({ ...reader, lang: 'zh' })
  await page.goto('/')
  const pay = (end: string) => page.getByRole('dialog').getByRole('button', { name: end, exact: true }).click()
  await play(page, '牧歌集')
  await pay('取消')
  await play(page, '江格尔选段')
  await pay('支付')
  // It plays where it was bought.
  await expect(page.getByRole('complementary')).toContainText('江格尔选段')
  await play(page, '牧歌集')
  await pay('取消')
})

test('a first start shows that the home is on its way, how to ask again, and where the rest will stand', async ({ page, device, fault }) => {
  await fault('api/web/v3/appmenu/treeindex', { kind: 500, late: 1500, times: 1 })
  for (const section of ['v1/recommend/list', 'v3/appindex/audiorecommend']) await fault(`api/web/${section}`, { late: 2000 })
  await fault('api/web/v1/activity/list', { kind: 500 })
  await device({ lang: 'zh' })
  await page.goto('/')
  await expect(page.locator('[aria-busy=true]')).toBeVisible()
  const retry = page.locator('.nodata-re')
  await retry.click({ timeout: 15_000 })
  const tiles = page.locator('.tile-grid')
  await expect(tiles).toBeVisible()
  await expect(retry).toHaveCount(0)
  const place = await tiles.boundingBox()
  for (const late of ['.slides img', '.home-audio h3']) await expect(page.locator(late).first()).toBeVisible()
  expect(await tiles.boundingBox()).toEqual(place)
})

for (const backend of ['is lost as well', 'answers']) {
  test(`sections and pictures that didn't come are there when the reader comes back, where the back-end ${backend}`, async ({ page, context, device, fault }) => {
    await context.route('**/pictures/**', (route) => route.abort('internetdisconnected'))
    if (backend !== 'answers') await fault('api/web/v3/resources/resourcesredata', { kind: 'down' })
    await fault('api/web/v1/recommend/list', { kind: 500, times: 1 })
    await device({ ...reader, lang: 'zh' })
    await page.goto('/')
    const picture = tile('电子书')(page).locator('img')
    const activity = page.locator('.activities img').first()
    await activity.scrollIntoViewIfNeeded()
    for (const image of [picture, activity]) await expect(image, 'a picture stands in').toHaveAttribute('src', /cover-other|data:/)
    await expect(page.locator('.slides')).toHaveCount(0)

    await context.unroute('**/pictures/**')
    await page.locator('.tab-bar button').last().click()
    await expect(page).toHaveURL(/zhPersonal/)
    await page.goBack()
    await expect(page.locator('.slides img').first()).toBeVisible()
    for (const image of [picture, activity]) await expect(image).toHaveAttribute('src', /pictures/)
  })
}

test.describe('a version in review', () => {
  test.use(iPad)

  test('has a small library, all of it free', async ({ page, context, device }) => {
    await context.route('**/appios/info/*', (route) => route.fulfill({ json: { code: 200, data: { status: 1 }, message: '' } }))
    await device({ lang: 'zh', shenghe_Status: '1' })
    await page.goto('/')
    await expect(tile('谚语')(page)).toBeVisible()
    await expect(tile('珍本文献')(page)).toHaveCount(0)
    await tile('文学')(page).click()
    await expect(page).toHaveURL(/#\/zhBookLisGongGong\?/)
  })
})

test.describe('tablet', () => {
  test.use(tablet)

  test('a Mongolian tablet turns between two homes, and each is where it was left', async ({ page, device }) => {
    await device({ ...reader, lang: 'mn' })
    await page.goto('/')
    await expect(page.locator('#padHIndex')).toBeVisible()
    await page.setViewportSize({ width: 768, height: 1024 })
    await expect(page.locator('.home .slides')).toBeVisible()
    const home = page.locator('.home')
    await expect(shelf(page, 1).locator('.cover')).toHaveCount(4)
    await home.evaluate((element) => element.scrollTo(0, 500))
    await shelf(page, 0).locator('.cover').first().click()
    await expect(page).toHaveURL(/#\/BookInfo/)
    await page.goBack()
    await expect.poll(() => home.evaluate(({ scrollTop }) => scrollTop)).toBeGreaterThan(300)
    await page.setViewportSize({ width: 1024, height: 768 })
    await expect(page.locator('#padHIndex')).toBeVisible()
    await shelf(page, 0).locator('.cover').first().click()
    await expect(page).toHaveURL(/#\/BookInfo/)
    // The book just opened is among those viewed last.
    const asked = page.waitForRequest(/pageviewsUserMy/)
    await page.goBack()
    await asked
  })
})
