import type { Page } from '@playwright/test'
import { expect, test } from './workbench/test'

test.use({ expectedErrors: [/404 .*nothing\.wav/] })

declare global {
  interface Window {
    players: Set<HTMLMediaElement>
  }
}

test.beforeEach(async ({ context }) => {
  await context.addInitScript(() => {
    window.players = new Set()
    const { play } = HTMLMediaElement.prototype
    HTMLMediaElement.prototype.play = function () {
      window.players.add(this)
      return play.call(this)
    }
  })
})

const open = (page: Page, path: string) => page.goto(`/tests/workbench/rooms.html#${path}`)

const press = (page: Page, name: string) => page.getByRole('main').getByRole('button', { name }).click()

/** How far each sound is that runs, whatever the screen says. */
const heard = (page: Page) => page.evaluate(() => [...window.players, ...document.querySelectorAll('video')]
  .filter(({ paused, currentTime }) => !paused && currentTime > 0)
  .map(({ currentTime }) => currentTime))

const hears = (page: Page, sounds: number) => expect.poll(async () => (await heard(page)).length).toBe(sounds)

const bar = (page: Page) => page.getByRole('complementary')

const toast = (page: Page) => page.getByRole('status').filter({ visible: true })

test('a sound goes on through the screens and into another edition, always with a bar', async ({ page, device }) => {
  await device()
  await open(page, '/BSound_zh')
  await press(page, 'long')
  await hears(page, 1)
  let before = 0
  for (const path of ['/zhPersonal', '/zhBookList', '/zhBookInfo?id=7', '/child', '/Personal_child', '/Books']) {
    await open(page, path)
    await expect(bar(page)).toContainText('03:20')
    await expect.poll(async () => (await heard(page))[0]).toBeGreaterThan(before)
    before = (await heard(page))[0] ?? 0
  }
  // Where there is no bar, there is no sound.
  await open(page, '/Protocol1')
  await hears(page, 0)
  await open(page, '/zhPersonal')
  await hears(page, 1)
  await bar(page).getByRole('button', { name: '关闭' }).click()
  await expect(bar(page)).toBeHidden()
  await hears(page, 0)

  await open(page, '/BSound_zh')
  await press(page, 'long')
  await hears(page, 1)
  await open(page, '/lang')
  await hears(page, 0)
  await open(page, '/zhPersonal')
  await expect(bar(page)).toBeHidden()
})

test('a detail takes over what the bar plays, and leaves it to the bar', async ({ page, device, network }) => {
  await device()
  await open(page, '/BSound_zh')
  await press(page, 'long')
  await hears(page, 1)
  await bar(page).getByText('03:20').click()
  await expect(page).toHaveURL(/AudioReadDetailsZh\?videos_id=~?1/)
  await expect(page.getByRole('main').getByRole('button', { name: '暂停' })).toBeVisible()
  await expect(bar(page)).toBeHidden()
  await page.locator('.van-slider').click({ position: { x: 100, y: 0 } })
  await expect.poll(async () => (await heard(page))[0]).toBeGreaterThan(60)

  // A sound outlives the network, and so does its control.
  await network('gone')
  await page.goBack()
  await expect(bar(page)).toBeVisible()
  await hears(page, 1)
  await press(page, 'station')
  await expect(toast(page)).toHaveText('当前无网络')
  await expect(bar(page)).toContainText('03:20')
  await network('back')

  await press(page, 'book 1')
  await press(page, '暂停')
  await page.goBack()
  await expect(page.getByText('long: silent')).toBeVisible()
  await expect(bar(page)).toBeHidden()
})

for (const player of ['the web view', 'the library']) {
  test(`a station and a sound take each other's place, played by ${player}`, async ({ page, device }) => {
    if (player === 'the library') await page.addInitScript(() => (HTMLMediaElement.prototype.canPlayType = () => ''))
    await device()
    await open(page, '/BSound_zh')
    for (const [name, shown] of [['station', '草原之声'], ['long', '03:20'], ['station', '草原之声']] as const) {
      await press(page, name)
      await expect(bar(page)).toContainText(shown)
      await hears(page, 1)
    }
    await bar(page).getByRole('button', { name: '暂停' }).click()
    await hears(page, 0)
    await bar(page).getByRole('button', { name: '播放' }).click()
    await hears(page, 1)
    await press(page, 'film')
    await expect(bar(page)).toBeHidden()
    await hears(page, 1)

    // After a reload only a station can go on.
    await press(page, 'station')
    await expect.poll(() => page.locator('video').evaluate((film: HTMLVideoElement) => film.paused)).toBe(true)
    await hears(page, 1)
    await page.reload()
    await expect(bar(page)).toContainText('草原之声')
    await press(page, 'long')
    await hears(page, 1)
    await page.reload()
    await expect(page.getByText('long: silent')).toBeVisible()
    await expect(bar(page)).toBeHidden()
  })
}

for (const [lang, path, yes, no] of [['zh', '/BSound_zh', '确定', '取消'], ['mn', '/BSound', 'ᠲᠡᠭᠡᠶ\u180Eᠡ', 'ᠪᠤᠴᠠᠶ\u180Eᠠ']] as const) {
  test(`a metered network is used when the reader agrees, who is asked once: ${lang}`, async ({ page, device }) => {
    await page.addInitScript(() => {
      Object.defineProperty(navigator, 'connection', { value: Object.assign(new EventTarget(), { type: 'cellular', effectiveType: '4g' }) })
    })
    await device({ lang })
    await open(page, path)
    await press(page, 'long')
    await page.getByRole('button', { name: no }).click()
    await expect(bar(page)).toBeHidden()
    await press(page, 'station')
    await page.getByRole('button', { name: yes }).click()
    await hears(page, 1)
    await press(page, 'long')
    await expect(bar(page)).toContainText('03:20')
    await hears(page, 1)
  })
}

test('the last sound pressed is the one that plays; it ends with its bar, and one that can\'t be loaded says so', async ({ page, device, fault }) => {
  await device()
  await open(page, '/BSound_zh')
  await fault('sounds/200-4321.wav', { late: 1000, times: 1 })
  await press(page, 'long')
  await expect(page.getByText('long: waiting')).toBeVisible()
  await press(page, 'short')
  await expect(bar(page)).toContainText('一首短歌')
  await expect(bar(page)).toBeHidden()
  await expect(page.getByText('long: silent')).toBeVisible()

  await press(page, 'broken')
  await expect(toast(page)).toHaveText('音频资源加载失败')
  await expect(bar(page).getByRole('button', { name: '播放' })).toBeVisible()
  await fault('films/steppe.mp4', { kind: 500 })
  await press(page, 'film')
  await expect(page.getByRole('alert')).toHaveText('此视频暂无法播放，请稍后再试')
})

test('a sound that breaks off goes on from there', async ({ page, device }) => {
  await device()
  await open(page, '/BSound_zh')
  await press(page, 'long')
  await hears(page, 1)
  await page.evaluate(() => window.players.forEach((player) => (player.currentTime = 100)))
  await expect(bar(page)).toContainText('01:4')
  await page.evaluate(() => window.players.forEach((player) => player.dispatchEvent(new Event('error'))))
  await expect(toast(page)).toHaveText('音频资源加载失败')
  await hears(page, 0)
  await bar(page).getByRole('button', { name: '播放' }).click()
  await expect.poll(async () => (await heard(page))[0]).toBeGreaterThan(99)
})

test('a panel\'s own sound starts where the reader points, and silences the bar', async ({ page, device }) => {
  await device()
  await open(page, '/BSound_zh')
  await press(page, 'long')
  await hears(page, 1)
  // Pressed again, it just goes on.
  await press(page, 'long')
  await expect(page.getByText('long: playing')).toBeVisible()
  await press(page, 'small')
  await expect(page.getByText('01:00')).toBeVisible()
  await page.locator('.van-slider').click({ position: { x: 100, y: 0 } })
  await expect(bar(page)).toBeHidden()
  await expect.poll(() => heard(page)).toEqual([expect.closeTo(21, -1)])
})
