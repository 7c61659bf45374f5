import type { Page } from '@playwright/test'
import { expect, test } from './support'

const reader = { userInfoMemberId: { member_id: 501, login_id: 1 }, uuid: 'reader-1' }
test.use({ geolocation: { latitude: 40.8414, longitude: 111.7519 }, permissions: ['geolocation'] })

const entryOf = (pairs: Record<string, unknown>) => `parameter=${JSON.stringify(Object.entries(pairs).map(([key, val]) => ({ key, val })))}`
const player = (page: Page) => page.locator('.audio-player')
const bar = (page: Page) => page.getByRole('complementary')
const press = (page: Page, name: string) => player(page).getByRole('button', { name, exact: true }).click()
const cell = (page: Page, name: string) => page.locator('.list-page > *').filter({ has: page.getByRole('heading', { name, exact: true }) })
const held = (page: Page, name: string) => page.locator('.album-contents .title-cell').filter({ hasText: name })
const pay = (page: Page, end: '支付' | '取消') => page.getByRole('dialog').getByRole('button', { name: end, exact: true }).click()

/** How far the sound on show is, in seconds. */
const heard = async (page: Page) => Number((await player(page).locator('.time-slider span').filter({ hasText: ':' }).first().textContent())?.split(':')[1])
const hearsPast = (page: Page, seconds: number) => expect.poll(() => heard(page)).toBeGreaterThanOrEqual(seconds)

for (const { lang, list, song, album, stations, names } of [
  { lang: 'zh', list: '/FolkSongZh', song: '/ListenFolkSongZh', album: '/albumDetailsZh', stations: '/radistationZh', names: ['古老的美好', '青灰马', '合唱', '勇士的故事', '金弓记'] },
  { lang: 'mn', list: '/FolkSong', song: '/ListenFolkSong', album: '/albumDetailsMn', stations: '/radistationMn', names: ['ᠡᠷᠲᠡᠨ\u202Fᠦ ᠰᠠᠶᠢᠬᠠᠨ', 'ᠪᠣᠷᠣ ᠮᠣᠷᠢ', 'ᠬᠠᠮᠲᠤ ᠳᠠᠭᠤᠤ', 'ᠪᠠᠭᠠᠲᠤᠷ\u202Fᠤᠨ ᠦᠯᠢᠭᠡᠷ', 'ᠠᠯᠲᠠᠨ ᠨᠤᠮᠤ'] },
] as const) {
  const [first, second, together, tales, tale] = names

  test.describe(lang, () => {
    test.beforeEach(({ device }) => device({ ...reader, lang }))

    test('a song runs with its words, goes on in the bar, and is taken over where it stands in its list', async ({ page }) => {
      await page.goto(`/#${list}?${entryOf({ classify_id: 141 })}`)
      await cell(page, first).click()
      await press(page, '播放')
      await hearsPast(page, 5)
      const text = player(page).locator('.running-text')
      expect(await text.evaluate(({ scrollLeft, scrollTop }) => scrollLeft + scrollTop)).toBeGreaterThan(0)

      // Its second recording is as long as no other.
      await press(page, '播放列表')
      await page.locator('.playlist-rows').getByText(together).click()
      await expect(player(page)).toContainText('00:42')
      await hearsPast(page, 2)

      await page.goBack()
      await expect(bar(page)).toContainText(first)
      await expect(cell(page, second)).toBeVisible()
      const before = Number(/00:(\d\d)/.exec(await bar(page).textContent() ?? '')?.[1])
      await cell(page, first).click()
      await expect(bar(page)).toBeHidden()
      await expect(player(page)).toContainText('00:42')
      expect(await heard(page)).toBeGreaterThanOrEqual(before)
      await expect(player(page).getByRole('button', { name: '暂停' })).toBeVisible()
    })

    test('another song opened by its number alone leaves to the bar what plays, until it is played itself', async ({ page }) => {
      await page.goto(`/#${stations}`)
      await page.locator('.list-page > *').first().getByRole('button', { name: '播放' }).click()
      await expect(bar(page)).toBeVisible()
      await page.goto(`/#${song}?id=1`)
      await press(page, '播放')
      await hearsPast(page, 1)
      await expect(bar(page)).toBeHidden()

      await page.goto(`/#${album}?id=1`)
      await page.goto(`/#${song}?id=2`)
      await expect(player(page)).toContainText(second)
      await expect(bar(page)).toContainText(first)
      await expect(bar(page).getByRole('button', { name: '暂停' })).toBeVisible()
      await press(page, '播放')
      await expect(bar(page)).toBeHidden()
      await hearsPast(page, 1)
    })

    test('an album is bought before what it holds is opened, and is found as it was left', async ({ page, fault }) => {
      await page.goto(`/#${lang === 'zh' ? '/AlbumZh' : '/AlbumMn'}?${entryOf({ priceclass_id: 13 })}`)
      await cell(page, tales).click()
      await page.getByRole('tab').nth(1).click()
      await held(page, tale).click()
      await page.locator('.sheet li').first().locator('.press').click()
      await fault('api/web/v3/audiovisual/infoweb', { kind: 500, times: 1 })
      await pay(page, '支付')
      // What it was before isn't sold again, though nothing newer came.
      await page.locator('.nodata-re').click()
      await held(page, tale).click()
      await expect(player(page)).toContainText(tale)
      await page.goBack()
      await expect(held(page, tale)).toBeVisible()
    })

    test('a recording that is sold is offered, and heard once it is paid', async ({ page }) => {
      await page.goto('/')
      await page.locator('.tile-grid button').nth(2).click()
      await page.locator('.list-page > *').first().click()
      await press(page, '下一首')
      await expect(page.locator('.sheet li')).toHaveCount(2)
      await page.locator('.sheet li').first().locator('.press').click()
      await pay(page, '取消')
      await press(page, '播放')
      await page.locator('.sheet li').first().locator('.press').click()
      await pay(page, '支付')
      await expect(page).toHaveURL(/ispayTure/)
      // What was bought is still the one at hand.
      await expect(player(page)).toContainText('01:22')
      await press(page, '播放')
      await hearsPast(page, 1)
      await expect(player(page)).toContainText('01:22')
    })
  })
}

test('children find their songs and hear them', async ({ page, device }) => {
  await device({ ...reader, lang: 'zh', mode_version: 'cld' })
  await page.goto(`/#/AudioCard?${entryOf({ classify_id: 205 })}`)
  await cell(page, '摇篮曲').click()
  await expect(page).toHaveURL(/AudioCardDetails/)
  await press(page, '播放')
  await hearsPast(page, 1)
  await page.goBack()
  await expect(bar(page)).toContainText('摇篮曲')
  await bar(page).getByText('摇篮曲').click()
  await expect(player(page).getByRole('button', { name: '暂停' })).toBeVisible()
})

test('a song that doesn\'t load can be asked for again, and the one that plays keeps its controls; one without recordings has its words', async ({ page, device, fault, hold }) => {
  await device({ ...reader, lang: 'zh' })
  await page.goto(`/#/FolkSongZh?${entryOf({ classify_id: 141 })}`)
  await cell(page, '古老的美好').click()
  await fault('api/web/v3/resources/resourcesdata', { kind: 500, times: 1 })
  await press(page, '播放')
  await expect(page.getByRole('status').filter({ visible: true })).toBeVisible()
  await press(page, '播放')
  await hearsPast(page, 1)
  await fault('api/web/v3/resources/resourcesdata', { kind: 500, times: 1 })
  await press(page, '下一首')
  await hearsPast(page, 2)
  await press(page, '暂停')

  const release = await hold('api/web/v3/resources/resourcesdata')
  await press(page, '下一首')
  await page.goBack()
  await cell(page, '古老的美好').click()
  await expect(player(page).getByRole('button', { name: '播放', exact: true }), 'nobody waits for it any more').toBeVisible()
  release()
  await press(page, '播放')
  await hearsPast(page, 1)
  await expect(bar(page)).toBeHidden()

  await page.goto('/#/ListenFolkSongZh?id=11')
  await expect(player(page)).toContainText('短暂美好的夏天')
  await expect(player(page).getByRole('button')).toHaveCount(0)
})

test('songs are narrowed by class and word, and the menu entry behind them stays', async ({ page, device }) => {
  await device({ ...reader, lang: 'zh' })
  await page.goto(`/#/UligerZh?${entryOf({ classify_id: 251, priceclass_id: 12 })}`)
  await expect(page.locator('.song-cell')).toHaveCount(12)
  await page.getByRole('tab', { name: '民间故事' }).click()
  await expect(page.locator('.song-cell')).toHaveCount(6)
  await page.getByRole('searchbox').fill('木马')
  await page.getByRole('button', { name: '搜索' }).click()
  await expect(page.locator('.song-cell')).toHaveCount(1)
  await page.locator('.song-cell').click()
  await expect(page).toHaveURL(/ListenFolkSongZh\?.*priceclassId=~?12/)
  await page.goBack()
  await expect(page.locator('.song-cell')).toHaveCount(1)
  await page.goto(`/#/UligerZh?${entryOf({ classify_id: 251 })}`)
  await expect(page.locator('.song-cell')).toHaveCount(12)
  await expect(page.locator('.banners')).toHaveCount(0)
})
