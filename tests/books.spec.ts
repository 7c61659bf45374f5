import type { Page, Request } from '@playwright/test'
import { expect, tablet, test } from './support'

const member = { userInfoMemberId: { member_id: 501, login_id: 1 }, uuid: 'reader-1' }
const position = { geolocation: { latitude: 40.84, longitude: 111.75 }, permissions: ['geolocation', 'camera'] }
test.use(position)

const at = (path: string) => (url: URL) => url.hash.slice(1).split('?')[0] === path
const rows = (page: Page) => page.locator('.book-cell:visible')
const titled = (page: Page, title: string) => rows(page).filter({ has: page.getByRole('heading', { name: title, exact: true }) })
const titles = (page: Page) => rows(page).getByRole('heading').allTextContents()
const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).or(page.getByRole('tab', { name, exact: true })).filter({ visible: true }).last().click()

const editions = [
  {
    lang: 'zh', library: '/zhClassicalList', list: '/zhBookLisGongGong', detail: '/zhBookInfo', home: '/zh',
    shelves: '书籍文献', literature: '文学', history: '历史文化',
    field: '书名', word: '河', found: ['云间的河', '河的两岸'], onlyHistory: '元上都',
  },
  {
    lang: 'mn', library: '/ClassicalList', list: '/BookLisGongGong', detail: '/BookInfo', home: '/',
    shelves: 'ᠨᠣᠮ ᠪᠢᠴᠢᠭ', literature: 'ᠤᠷᠠᠨ ᠵᠣᠬᠢᠶᠠᠯ', history: 'ᠲᠡᠦᠬᠡ ᠰᠣᠶᠣᠯ',
    field: 'ᠡᠬᠢ ᠰᠤᠷᠪᠤᠯᠵᠢ ᠪᠠ ᠨᠣᠮ\u202Fᠦᠨ ᠨᠡᠷ\u180Eᠡ', word: 'ᠭᠣᠣᠯ', found: ['ᠭᠣᠣᠯ\u202Fᠤᠨ ᠬᠣᠶᠠᠷ ᠡᠷᠭᠢ'], onlyHistory: 'ᠵᠠᠭᠤᠨ ᠵᠢᠯ\u202Fᠦᠨ ᠵᠠᠮ',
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

test('choices that come after the search was closed stay away', async ({ page, device, fault }) => {
  await device(member)
  await page.goto('/#/zhBookList')
  const field = page.getByRole('combobox').first()
  const choices = 'api/web/v3/press/newindex'
  await fault(choices, { late: 1500 })
  await press(page, '筛选')
  await field.click()
  const late = page.waitForResponse(`**/${choices}`)
  // Before the cover has gone.
  await page.getByRole('button', { name: '取消' }).dispatchEvent('click')
  await expect(field).toBeHidden()
  await late
  await press(page, '筛选')
  await expect(field).toBeVisible()
  await expect(page.getByRole('listbox')).toHaveCount(0)
})

for (const { lang, home, library, list, shelves, literature, history, field, word, found, onlyHistory } of editions) {
  test(`each list keeps its own search, however many screens lie between: ${lang}`, async ({ page, device }) => {
    await device({ ...member, lang })
    const searchBox = page.getByRole('textbox', { name: field })
    await page.goto(`/#${library}`)
    await press(page, shelves)
    await press(page, literature)
    await press(page, '筛选')
    await searchBox.fill(word)
    await press(page, '搜索')
    await expect(rows(page)).toHaveCount(found.length)

    await press(page, '返回')
    await expect(page).toHaveURL(at(home))
    await page.locator('.tab-bar button').nth(1).click()
    await press(page, shelves)
    await press(page, history)
    await expect(titled(page, onlyHistory)).toBeVisible()
    await press(page, '筛选')
    await expect(searchBox).toHaveValue('')
    await page.goBack()
    await expect(searchBox).toBeHidden()
    for (const screen of [lang === 'zh' ? '/zhSublevel' : '/Sublevel', library, home, list]) {
      await page.goBack()
      await expect(page).toHaveURL(at(screen))
      await expect(searchBox).toBeHidden()
    }
    await expect(rows(page)).toHaveCount(found.length)
    await press(page, '筛选')
    await expect(searchBox).toHaveValue(word)
  })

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
  test(`a chapter is read page by page and found as it was left; a priced one is bought first: ${lang}`, async ({ page, device, fault }) => {
    await device({ ...member, userInfoMemberId: { member_id: 503, login_id: 1 }, lang })
    await page.goto(`/#${detail}`)
    await press(page, contents)
    const chapter = (name: string) => page.getByRole('button', { name }).filter({ visible: true })
    await chapter(free).click()
    await expect(page).toHaveURL(at(reader))
    await expect(page.getByRole('article')).toContainText(text)
    const first = await page.getByRole('article').textContent() ?? ''
    await press(page, '字号')
    await press(page, '放大')
    await press(page, '确定')
    await fault('api/web/v3/content/find', { kind: 500, times: 1 })
    await press(page, '下一页')
    await expect(page.locator('.toast').filter({ visible: true }), 'a page that doesn\'t come says so').toBeVisible()
    await expect(page.getByRole('article')).toHaveText(first)
    await press(page, '下一页')
    await expect(page.getByRole('button', { name: '2/4' })).toBeVisible()
    await expect(page.getByRole('article')).not.toHaveText(first)

    await page.goBack()
    await page.reload()
    await press(page, contents)
    await chapter(free).click()
    await expect(page.getByRole('button', { name: '2/4' })).toBeVisible()
    await expect(page.getByRole('article')).toHaveAttribute('style', /font-size: 1\.7rem/)
    await page.goBack()

    await fault('api/web/v3/content/find', { late: 3000, times: 1 })
    await chapter(free).click()
    await expect(page).toHaveURL(at(reader))
    await page.goBack()
    await expect(page.getByRole('progressbar'), 'what was left covers nothing').toBeHidden({ timeout: 5000 })

    await chapter(priced).evaluate((row) => row.scrollIntoView({ block: 'center', inline: 'center' }))
    const place = await chapter(priced).boundingBox()
    await chapter(priced).click()
    await page.getByRole('dialog').getByRole('button', { name: '支付', exact: true }).click()
    await expect(page).toHaveURL(/ispayTure/)
    await expect.poll(() => chapter(priced).boundingBox(), 'what was bought is where it was').toEqual(place)
    await chapter(priced).click()
    await expect(page).toHaveURL(at(pdf))
    await expect(page.getByText('/ 3')).toBeVisible()
  })
}

for (const { lang, detail, reader, pdf, contents, sold } of [
  { ...chapters[0], sold: '夏营地' },
  { ...chapters[1], sold: 'ᠵᠤᠰᠠᠯᠠᠩ' },
]) {
  test(`the file of a text is bought and read without losing the line, which is found again later: ${lang}`, async ({ page, device }) => {
    await device({ ...member, userInfoMemberId: { member_id: 503, login_id: 1 }, lang, fontSizePer: '100%' })
    await page.goto(`/#${detail}`)
    await press(page, contents)
    await page.getByRole('button', { name: sold }).click()
    await press(page, '下一页')
    const secondPage = page.getByRole('button', { name: '2/5' })
    await expect(secondPage).toBeVisible()
    const paragraph = page.getByRole('article').locator('p').nth(2)
    /** Where the edge, at which the reader looks, runs through it: 0 is its beginning, 1 its end. */
    const read = () => paragraph.evaluate((element) => {
      const edge = element.closest('article')!.getBoundingClientRect()
      const { left, top, width, height } = element.getBoundingClientRect()
      return Math.max((edge.left - left) / width, (edge.top - top) / height)
    })
    await paragraph.evaluate((element) => {
      element.scrollIntoView()
      element.closest('article')!.scrollBy(element.clientWidth / 2, element.clientHeight / 2)
    })
    expect(await read()).toBeCloseTo(0.5, 1)
    await press(page, 'PDF')
    await page.getByRole('dialog').getByRole('button', { name: '支付', exact: true }).click()
    await expect(page).toHaveURL(/ispayTure/)
    await expect(secondPage).toBeVisible()
    await press(page, 'PDF')
    await expect(page).toHaveURL(at(pdf))
    await press(page, '关闭')
    await expect(page).toHaveURL(at(reader))
    await expect(secondPage).toBeVisible()
    await expect.poll(read).toBeCloseTo(0.5, 1)
    await page.setViewportSize({ width: 700, height: 420 })
    await expect.poll(read, 'on a turned phone').toBeCloseTo(0.5, 1)
    await page.reload()
    await expect.poll(read).toBeCloseTo(0.5, 1)
  })
}

test('a long book is turned by finger, leafed through and enlarged', async ({ page, device }) => {
  await device(member)
  await page.goto('/#/zhBookInfo?id=42')
  await press(page, 'PDF')
  await page.getByRole('button', { name: /全文/ }).click()
  await expect(page.getByText('/ 400')).toBeVisible()

  const number = page.getByRole('textbox', { name: '页码' })
  /** Ink on the page on show. */
  const drawn = (at: number) => expect.poll(() => page.locator(`[data-page="${at}"] canvas`).evaluate((canvas: HTMLCanvasElement) => {
    const { data = [] } = canvas.getContext('2d')?.getImageData(0, 0, canvas.width, canvas.height) ?? {}
    return data.some((value, index) => index % 4 === 0 && value > 0 && value < 200)
  }), { timeout: 40_000 }).toBe(true)
  await drawn(1)

  const box = await page.locator('.stage').boundingBox()
  if (!box) throw new Error('There is no book')
  await page.mouse.move(box.x + box.width * 0.9, box.y + box.height / 2)
  await page.mouse.down()
  await page.mouse.move(box.x + box.width * 0.4, box.y + box.height / 2, { steps: 4 })
  await page.mouse.up()
  await expect(number).toHaveValue('2')

  await number.fill('388')
  await press(page, 'GO')
  await drawn(388)
  expect(await page.locator('canvas').count(), 'only the pages near the reader exist').toBeLessThan(6)

  const width = (await page.locator('[data-page="388"]').boundingBox())?.width ?? 0
  await page.locator('.van-stepper__plus').click()
  await expect.poll(async () => (await page.locator('[data-page="388"]').boundingBox())?.width).toBeGreaterThan(width * 1.1)
  const stage = page.locator('.stage')
  const scrolled = () => stage.evaluate(({ scrollLeft }) => scrollLeft)
  await expect.poll(scrolled, 'the middle stays in the middle').toBeGreaterThan(0)
  await expect.poll(() => page.evaluate(() => history.state.bookmark.ScalePage)).toBe(105)
  await page.reload()
  await drawn(388)
  await expect.poll(scrolled, 'a reload changes nothing').toBeGreaterThan(0)
  await press(page, '下一页')
  await expect.poll(scrolled, 'a page begins at its start').toBe(0)
  await press(page, '关闭')
  await expect(page).toHaveURL(at('/zhBookInfo'))
})

test('a document that still opens closes without a word; a page that was lost on the way comes when it is asked for again', async ({ page, device, fault }) => {
  test.slow()
  await device(member)
  const scan = 'files/book/26-1.pdf'
  const open = `/#/zhPdfView?type=book&url=/backend/${scan}`
  await fault(scan, { late: 500, times: 1 })
  const asked = page.waitForRequest(/26-1/)
  await page.goto(open)
  await asked
  await press(page, '关闭')
  await expect(page).toHaveURL(at('/zh'))

  // The stand-in makes the scan when it is first asked for.
  const drawn = (number: number) => expect(page.locator(`[data-page="${number}"][data-state="drawn"]`)).toBeVisible({ timeout: 40_000 })
  await page.goto(open)
  await drawn(1)
  await expect(page.locator('.pdf-page:not([data-state="drawn"])'), 'nothing else is on its way').toHaveCount(0, { timeout: 40_000 })
  await fault(scan, { kind: 'down' })
  await page.getByRole('textbox', { name: '页码' }).fill('9')
  await press(page, 'GO')
  const again = page.getByRole('button', { name: '重试' })
  await expect(again).toBeVisible()
  await fault(scan, { clear: true })
  await again.click()
  await drawn(9)
})

test('a page that the reader jumps to doesn\'t wait for the one before; that comes when it is wanted again', async ({ page, device }) => {
  test.slow()
  await device(member)
  const drawn = (number: number) => expect(page.locator(`[data-page="${number}"][data-state="drawn"]`)).toBeVisible({ timeout: 40_000 })
  const pieces = '**/26-1.pdf*'
  await page.goto('/#/zhPdfView?type=book&url=/backend/files/book/26-1.pdf')
  await drawn(1)
  const jump = async (to: string) => {
    await page.getByRole('textbox', { name: '页码' }).fill(to)
    await press(page, 'GO')
  }
  let endless: Request | undefined
  await page.route(pieces, (route) => (endless ? route.continue() : void (endless = route.request())))
  await jump('5')
  await expect.poll(() => endless).toBeTruthy()
  await jump('9')
  await drawn(9)
  expect(endless?.failure(), 'nobody waits for it any more').not.toBeNull()
  await jump('5')
  await drawn(5)
})

test.describe('of a back-end at another origin', () => {
  test.use({ bypassCSP: true })
  test('a scan comes in pieces, though a page can\'t read there that they are given', async ({ page, device, baseURL }) => {
    test.slow()
    await device(member)
    // On a connection quicker than any reader's it is there as a whole before that is known.
    const network = await page.context().newCDPSession(page)
    await network.send('Network.emulateNetworkConditions', { offline: false, latency: 0, downloadThroughput: 4e6, uploadThroughput: 4e6 })
    const elsewhere = new URL('/backend/files/book/26-1.pdf', baseURL)
    elsewhere.hostname = 'localhost'
    let inPieces = 0
    page.on('request', (request) => {
      const [from = 0, to = from] = request.headers().range?.match(/\d+/g)?.map(Number) ?? []
      // The pictures of the next pages follow by themselves.
      if (from < 1e6 || to - from < 1e6) inPieces += to - from
    })
    await page.goto(`/#/zhPdfView?type=book&url=${elsewhere.href}`)
    await expect(page.locator('[data-page="1"][data-state="drawn"]')).toBeVisible({ timeout: 40_000 })
    expect(inPieces, 'what the page needs').toBeGreaterThan(1e6)
    expect(inPieces, 'and little of the other pictures').toBeLessThan(4e6)
  })
})

test.describe('a file that can\'t be read', () => {
  test.use({ expectedErrors: [/InvalidPDF|Failed to load/] })
  test('says so, and leads back', async ({ page, device }) => {
    await device(member)
    await page.goto('/#/zhBookInfo?id=7')
    await press(page, 'PDF')
    await page.getByRole('button', { name: /附录/ }).click()
    await expect(page.getByRole('button', { name: 'PDF加载失败' })).toBeVisible()
    await press(page, '关闭')
    await expect(page).toHaveURL(at('/zhBookInfo'))
  })
})

test('marks and reviews change only when the back-end agrees', async ({ page, device, fault, network }) => {
  await device(member)
  await page.goto('/#/zhBookInfo?id=2')
  const mark = (name: string) => page.getByRole('button', { name })
  const pressed = (name: string, on: boolean) => expect(mark(name)).toHaveAttribute('aria-pressed', String(on))
  for (const name of ['收藏', '点赞']) {
    await mark(name).click()
    await pressed(name, true)
  }
  await fault('api/web/v1/BookContent/keep_del', { kind: 300, times: 1 })
  await mark('收藏').click()
  await expect(page.getByRole('status').filter({ visible: true })).toBeVisible()
  await pressed('收藏', true)
  await network('gone')
  await mark('点赞').click()
  await expect(page.getByText('当前无网络')).toBeVisible()
  await pressed('点赞', true)
  await network('back')
  await page.reload()
  await pressed('收藏', true)

  await press(page, '读后感')
  const own = page.getByText('孩子听我读了三个晚上')
  await expect(own).toBeVisible()
  await expect(page.getByText('13800000002')).toHaveCount(0)
  for (const refused of [true, false]) {
    if (refused) await fault('api/web/v1/afterread/del/', { kind: 400, times: 1 })
    await press(page, '删除')
    await press(page, '确定')
    if (refused) await expect(page.getByRole('status').getByText('400')).toBeVisible()
    await expect(own).toHaveCount(refused ? 1 : 0)
  }
})

test('what a tab didn\'t get is asked for on its next press; a new review is there on the way back', async ({ page, device, fault }) => {
  await device(member)
  await page.goto('/#/zhBookInfo?id=2')
  await fault('api/web/v3/resources/resourcesdata', { kind: 400, times: 1 })
  const pictures = page.locator('.pictures .van-swipe-item')
  await press(page, '更多')
  await expect(page.getByRole('status').getByText('400')).toBeVisible()
  await expect(pictures).toHaveCount(1)
  await press(page, '详情')
  await press(page, '更多')
  await expect(pictures).toHaveCount(3)

  await press(page, '读后感')
  await page.locator('.reviews').getByRole('button', { name: '读后感' }).click()
  await page.getByRole('button', { name: '添加图片' }).click()
  await page.locator('.text-area').fill('读到半夜')
  await page.getByRole('button', { name: '提交' }).click()
  await expect(page.locator('.review').filter({ hasText: '读到半夜' })).toHaveCount(1)
})

test.describe('on a tablet', () => {
  test.use(tablet)
  for (const { lang, list, publisher, book, fromElsewhere } of [
    { lang: 'zh', list: '/zhBookLisGongGong', publisher: '草原出版社', book: '草原的风', fromElsewhere: '母亲的茶' },
    { lang: 'mn', list: '/BookLisGongGong', publisher: 'ᠲᠠᠯ\u180Eᠠ ᠨᠤᠲᠤᠭ\u202Fᠤᠨ ᠬᠡᠪᠯᠡᠯ\u202Fᠦᠨ ᠬᠣᠷᠢᠶ\u180Eᠠ', book: 'ᠲᠠᠯ\u180Eᠠ\u202Fᠶᠢᠨ ᠰᠠᠯᠬᠢ', fromElsewhere: 'ᠡᠵᠢ\u202Fᠶᠢᠨ ᠴᠠᠢ' },
  ] as const) {
    test(`a book's press leads to its other books, and two steps back to the first list: ${lang}`, async ({ page, device }) => {
      await device({ ...member, lang })
      await page.goto(`/#${list}?parameter=${JSON.stringify([{ key: 'category_id', val: 11 }])}`)
      await expect(titled(page, fromElsewhere)).toBeVisible()
      await titled(page, book).click()
      await press(page, publisher)
      await expect(page).toHaveURL(at(list))
      await expect(titled(page, book)).toBeVisible()
      await expect(titled(page, fromElsewhere)).toHaveCount(0)
      await page.goBack()
      await expect(page.getByRole('heading', { name: book, level: 1 })).toBeVisible()
      await page.goBack()
      await expect(titled(page, fromElsewhere)).toBeVisible()
    })
  }
})
