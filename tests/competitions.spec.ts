import type { Page } from '@playwright/test'
import { expect, test, turn } from './support'

const reader = { userInfoMemberId: { member_id: 501, login_id: 1 }, uuid: 'reader-1' }
const toast = (page: Page) => page.getByRole('status').filter({ visible: true })

// In the library, where its quizzes are held.
test.use({ geolocation: { latitude: 40.8414, longitude: 111.7519 }, permissions: ['geolocation'] })

for (const { lang, entry } of [{ lang: 'zh', entry: '/KnowledgeCompetitionZh' }, { lang: 'mn', entry: '/KnowledgeCompetition' }]) {
  test(`a quiz goes on after a call, an answer and a question that got lost, and its prize stays: ${lang}`, async ({ page, device, fault, network }) => {
    await device({ ...reader, lang, fontSizePer: '72.5%' })
    await page.clock.install()
    // The first questions were answered on another day.
    for (let handed = 0; handed < 16; handed += 1) await page.request.get('/backend/api/web/v1/stem/list?activity_id=2&member_id=501')
    const shows = (counts: string) => expect(page.locator('header').getByText(counts)).toBeVisible()
    const options = page.getByRole('radio')
    const start = page.locator('.start')
    const submit = page.locator('.submit')

    await page.goto(`/#${entry}?activity_id=2`)
    await start.click()
    await shows('17/20')
    await expect(submit).toBeInViewport({ ratio: 0.98 })
    await options.first().click()
    await page.clock.fastForward(60_000)
    await shows('18/20')
    await submit.click()
    await expect(toast(page)).toBeVisible()

    await options.nth(1).click()
    await network('gone')
    await submit.click()
    await expect(options.first()).toHaveAttribute('aria-disabled', 'true')
    await page.clock.fastForward(60_000)
    await shows('18/20')
    await fault('api/web/v1/stem/list', { kind: 500, times: 1 })
    await network('back')
    await page.locator('.nodata-re').click()
    await shows('19/20')

    // A call of three minutes costs the question that was open, and no other.
    await turn(page, 'away')
    await page.clock.fastForward(180_000)
    await turn(page, 'back')
    await shows('20/20')

    await options.first().click()
    await network('gone')
    await submit.click()
    await expect(options.first()).toHaveAttribute('aria-disabled', 'true')
    await page.goBack()
    const again = page.locator('.nodata-re')
    await expect(again).toBeVisible()
    const arrived = page.waitForResponse(/stem\/optionsadd/)
    await network('back')
    await arrived
    await again.click()
    await start.click()
    await expect(page.getByText('BOOK-2028')).toBeVisible()
    await page.locator('.answers').click()
    await expect(page.locator('.question')).toHaveCount(2)
    await page.goBack()
    await page.reload()
    await expect(page.getByText('BOOK-2028')).toBeVisible()

    await page.goBack()
    await page.locator('nav .press').first().click()
    await expect(page.getByRole('row').filter({ hasText: '138****0001' })).toBeVisible()
  })
}

test('four Mongolian answers are in sight on a small phone; in large print a sign leads to the last', async ({ page, device }) => {
  await page.setViewportSize({ width: 360, height: 640 })
  await device({ ...reader, lang: 'mn' })
  await page.clock.setFixedTime(Date.now())
  // The seventh question has four.
  for (let handed = 0; handed < 6; handed += 1) await page.request.get('/backend/api/web/v1/stem/list?activity_id=2&member_id=501')
  await page.goto('/#/Answer?activity_id=2')
  const last = page.getByRole('radio').nth(3)
  const more = page.locator('.more')
  await expect(last).toBeInViewport({ ratio: 0.98 })
  await expect(more).toBeHidden()

  await page.evaluate(() => (document.documentElement.style.fontSize = '72.5%'))
  await more.click()
  await expect(last).toBeInViewport({ ratio: 0.98 })
  await expect(more).toBeHidden()
})

test('on a slow network a question and its answer travel once, however often they are pressed for', async ({ page, device, hold }) => {
  await device(reader)
  await page.clock.install()
  const travelled: string[] = []
  page.on('request', (request) => travelled.push(...request.url().match(/stem\/(list|optionsadd)/)?.slice(1) ?? []))
  const shows = (counts: string) => expect(page.locator('header').getByText(counts)).toBeVisible()

  const question = await hold('api/web/v1/stem/list?*')
  await page.goto('/#/AnswerZh?activity_id=2')
  await expect.poll(() => travelled).toEqual(['list'])
  await page.clock.fastForward(11_000)
  await page.locator('.nodata-re').click()
  question()
  await shows('1/20')

  const answer = await hold('api/web/v1/stem/optionsadd')
  await page.getByRole('radio').first().click()
  for (let pressed = 0; pressed < 2; pressed += 1) {
    await page.locator('.submit').click()
    await page.clock.fastForward(11_000)
  }
  answer()
  await shows('2/20')
  expect(travelled).toEqual(['list', 'optionsadd', 'list'])
})

test('a quiz opens in time and at its place only, and one that could not be loaded is asked for again', async ({ page, device, fault }) => {
  await device(reader)
  await fault('api/web/v1/activity/list', { kind: 500, times: 1 })
  await page.goto('/#/KnowledgeCompetitionZh?activity_id=4')
  await page.locator('.nodata-re').click()
  await expect(page.getByText('活动未开始')).toBeVisible()
  await expect(page.getByText('排行榜')).toHaveCount(0)
  await page.goto('/#/KnowledgeCompetitionZh?activity_id=5')
  await expect(page.getByText('活动已结束')).toBeVisible()
  await page.goto('/#/KnowledgeCompetitionZh?activity_id=6')
  await page.getByRole('button', { name: '开始答题' }).click()
  await expect(toast(page)).toHaveText('很抱歉您不在活动指定范围内')
  await expect(page).toHaveURL(/KnowledgeCompetitionZh/)
})

for (const { lang, archive, entries, words } of [
  { lang: 'zh', archive: '/oldeventindexZh', entries: '/articleindexZh', words: '读完 <3 想家了' },
  // Its ending stands apart, as many write it.
  { lang: 'mn', archive: '/oldeventindex', entries: '/articleindex', words: 'ᠨᠤᠲᠤᠭ ᠤᠨ ᠰᠠᠯᠬᠢ' },
]) {
  test(`essays are found by class, liked and talked about; their judges are known people: ${lang}`, async ({ page, device, fault, hold }) => {
    await device({ ...reader, lang })
    await page.goto(`/#${archive}`)
    await page.locator('.match').first().click()
    await fault('api/web/v3/comclass/webindex', { kind: 500, times: 1 })
    const tiles = page.locator('.tiles .press')
    await tiles.first().click()
    await page.locator('.nodata-re').click()
    const classes = page.getByRole('tab')
    await classes.nth(1).click()
    await expect(page.locator('.composition')).toHaveCount(8)
    await page.locator('.composition').nth(3).click()

    const [like, comment] = [page.locator('.count').nth(1), page.locator('.count').nth(2)]
    const before = Number(await like.textContent())
    await like.dblclick()
    await expect(like).toHaveText(String(before + 1))
    await expect(like).toHaveAttribute('aria-pressed', 'true')
    await comment.click()
    await page.getByRole('dialog').getByRole('textbox').fill(words)
    await page.goBack()
    await expect(page.locator('.comment')).toHaveCount(0)
    await page.goBack()
    await page.locator('.composition').nth(3).click()
    await comment.click()
    const arrive = await hold('api/web/v1/comment/create')
    const send = page.locator('.comment .send')
    await send.click()
    await expect(send).toHaveAttribute('aria-disabled', 'true')
    arrive()
    await expect(page.locator('.review').first()).toContainText(words)
    const counted = [String(before + 1), String(await page.locator('.review').count())]
    await expect(comment).toHaveText(counted[1] ?? '')

    await page.goBack()
    await expect(page.locator('.composition').nth(3).locator('.counts span').filter({ visible: true })).toHaveText([/^\d+$/, ...counted])
    await expect(classes.nth(1)).toHaveAttribute('aria-selected', 'true')
    await page.goBack()
    await tiles.nth(1).click()
    const judge = page.locator('.judge').nth(1)
    const name = await judge.locator('h3').textContent() ?? ''
    await judge.click()
    await expect(page.getByRole('heading', { name, exact: true, level: 1 })).toBeVisible()
    await page.goBack()
    await expect(judge).toBeVisible()

    await page.goto(`/#${entries}?match_id=1`)
    await classes.last().click()
    await expect(page.locator('.no-data')).toBeVisible()
    // A menu entry names no competition: nothing of the last one stays.
    await page.goto(`/#${entries}`)
    await expect(classes.first()).toHaveAttribute('aria-selected', 'true')
    await expect(page.locator('.composition').nth(8)).toBeVisible()
  })
}
