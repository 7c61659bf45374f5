import type { Page } from '@playwright/test'
import config from '../playwright.config'
import { expect, followLink, test, turn } from './support'
import { onPhone } from './support/native'

declare global {
  interface Window {
    microphone?: MediaStream
    /** How many keep the screen lit. */
    lit: number
    players: Set<HTMLMediaElement>
  }
}

// The browser's own test microphone: it beeps once a second.
const { launchOptions } = config.use ?? {}
test.use({
  launchOptions: { ...launchOptions, args: [...launchOptions?.args ?? [], '--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'] },
  geolocation: { latitude: 40.8414, longitude: 111.7519 },
  permissions: ['geolocation', 'microphone'],
})

const reader = { userInfoMemberId: { member_id: 501, login_id: 1 }, uuid: 'reader-1' }
const works = 'api/web/v3/readingpavilionapplets/'

const press = (page: Page, name: string) => page.getByRole('main').getByRole('button', { name, exact: true }).click()
const bar = (page: Page) => page.getByRole('complementary')
const toast = (page: Page) => page.getByRole('status').filter({ visible: true })
const heard = async (page: Page) => Number((await page.locator('.time-slider span').filter({ hasText: ':' }).first().textContent())?.split(':')[1])
const hearsPast = (page: Page, seconds: number) => expect.poll(() => heard(page)).toBeGreaterThanOrEqual(seconds)

for (const words of [
  {
    lang: 'zh', otherLang: 'mn', end: '_zh', site: '/zhSite', otherSite: '/Site', text: '毡房的天窗', reader: '草原读者', music: '傍晚的草原', otherClass: '长调', chooseMusic: '配乐',
    start: '开始录音', pause: '暂停', goOn: '继续录音', save: '保存', again: '重新录音', publish: '发布', remove: '删除', yes: '确定', no: '取消',
  },
  {
    lang: 'mn', otherLang: 'zh', end: '', site: '/Site', otherSite: '/zhSite', text: 'ᠭᠡᠷ\u202Fᠦᠨ ᠲᠣᠭᠣᠨᠣ', reader: '草原读者', music: 'ᠣᠷᠣᠢ\u202Fᠶᠢᠨ ᠲᠠᠯ\u180Eᠠ', otherClass: 'ᠤᠷᠲᠤ ᠳᠠᠭᠤᠤ', chooseMusic: 'ᠬᠥᠭᠵᠢᠮ',
    start: 'ᠤᠩᠰᠢᠬᠤ', pause: 'ᠲᠦᠷ ᠵᠣᠭᠰᠣᠭᠠᠬᠤ', goOn: 'ᠦᠷᠭᠦᠯᠵᠢᠯᠡᠬᠦ', save: 'ᠬᠠᠳᠠᠭᠠᠯᠠᠬᠤ', again: 'ᠳᠠᠬᠢᠨ ᠤᠩᠰᠢᠬᠤ', publish: 'ᠨᠡᠶᠢᠲᠡᠯᠡᠬᠦ', remove: 'ᠬᠠᠰᠤᠬᠤ', yes: 'ᠲᠡᠭᠡᠶ\u180Eᠡ', no: 'ᠪᠤᠴᠠᠶ\u180Eᠠ',
  },
] as const) {
  const texts = `/#/sourceMaterial${words.end}?id=61`
  const cell = (page: Page) => page.locator('.material-cell').filter({ has: page.getByRole('heading', { name: words.text }) })

  test.describe(words.lang, () => {
    test.beforeEach(({ device }) => device({ ...reader, lang: words.lang }))

    test('a text is read over music, and kept until it is a draft; published, it is heard among the others', async ({ page, fault, hold, network }) => {
      await page.addInitScript(() => {
        window.players = new Set()
        const { play } = HTMLMediaElement.prototype
        HTMLMediaElement.prototype.play = function () {
          window.players.add(this)
          return play.call(this)
        }
      })
      const music = () => page.evaluate(() => [...window.players].filter(({ paused, loop, currentTime }) => loop && !paused && currentTime > 0).length)
      await page.goto(texts)
      await expect(cell(page).locator('footer [aria-disabled=true]')).toBeVisible()
      await cell(page).getByRole('heading').click()

      await press(page, words.chooseMusic)
      await page.getByText(words.music).click()
      await press(page, words.music)
      await page.getByRole('tab', { name: words.otherClass }).click()
      await page.goBack()
      await expect(page.getByRole('button', { name: words.music, exact: true })).toBeVisible()

      await press(page, words.start)
      await expect(page.getByRole('timer')).toBeVisible()
      await expect(page.locator('time')).toHaveText(/^0:0:[4-9]$/)
      expect(await music()).toBe(1)
      await fault(`${works}workaddApplets`, { kind: 300, times: 1 })
      let taken = ''
      for (const failure of ['no network', 'refused']) {
        await network(failure === 'no network' ? 'gone' : 'back')
        await press(page, words.save)
        await expect(toast(page), failure).toBeVisible()
        taken ||= await page.locator('time').innerText()
        await expect(toast(page), failure).toBeHidden()
        await expect(page.locator('time')).toHaveText(taken)
      }
      expect(await music()).toBe(0)
      const arrive = await hold(`${works}workaddApplets`)
      await press(page, words.save)
      await page.goBack()
      const stay = page.getByRole('button', { name: words.no, exact: true })
      await expect(stay).toBeVisible()
      arrive()
      await expect(page).toHaveURL(new RegExp(`/Drafts${words.end}$`))
      await expect(stay).toBeHidden()

      await press(page, '播放')
      await hearsPast(page, 2)
      await press(page, words.publish)
      await expect(toast(page)).toBeVisible()
      // The other draft of this text takes its place.
      await expect(page.getByRole('heading', { name: words.text })).toBeVisible()

      await page.goto(texts)
      await cell(page).locator('footer .press').last().click()
      await press(page, '播放')
      await hearsPast(page, 1)
      await press(page, '播放列表')
      await expect(page.locator('.playlist-rows')).toHaveText(new RegExp(words.reader))
    })

    test('of two drafts of one text the second goes on in the bar, is taken back, and is the one that is deleted', async ({ page }) => {
      await page.goto(`/#/Drafts${words.end}`)
      const length = page.locator('.time-slider span').filter({ hasText: ':' }).last()
      const first = await length.textContent()
      await press(page, '下一首')
      const second = await length.textContent()
      expect(second).not.toBe(first)
      await hearsPast(page, 1)

      await page.goto(`/#/MaterialClassification${words.end}`.replace(/C(lassification)$/, 'c$1'))
      await expect(bar(page)).toContainText(words.text)
      await bar(page).getByText(words.text).click()
      await expect(bar(page)).toBeHidden()
      await expect(page.getByRole('main').getByRole('button', { name: '暂停' })).toBeVisible()
      await expect(length).toHaveText(second ?? '')

      await press(page, words.remove)
      await page.getByRole('button', { name: words.yes, exact: true }).click()
      await expect(length).toHaveText(first ?? '')
      await page.reload()
      await expect(length).toHaveText(first ?? '')
      await expect(page.getByRole('main').getByRole('button', { name: '下一首' })).toBeDisabled()
    })

    test('a take goes on after a call and for who stays; what was read is kept when the microphone is gone', async ({ page }) => {
      await page.addInitScript(() => {
        const { mediaDevices } = navigator
        const open = mediaDevices.getUserMedia.bind(mediaDevices)
        mediaDevices.getUserMedia = async (wanted) => (window.microphone = await open(wanted))
        window.lit = 0
        const request = async () => {
          window.lit += 1
          return { release: async () => (window.lit -= 1) }
        }
        Object.defineProperty(navigator, 'wakeLock', { value: { request } })
      })
      const lit = (times: number) => expect.poll(() => page.evaluate(() => window.lit)).toBe(times)
      const pause = page.getByRole('main').getByRole('button', { name: words.pause })
      const answer = (name: string) => page.getByRole('button', { name, exact: true }).click()
      const seconds = async () => Number((await page.locator('time').innerText()).split(':').at(-1))

      await page.goto(texts)
      await cell(page).getByRole('heading').click()
      await press(page, words.start)
      await lit(1)
      await press(page, words.save)
      await expect(toast(page)).toBeVisible()
      await expect(pause).toBeVisible()

      await turn(page, 'away')
      await expect(pause).toBeHidden()
      await lit(0)
      await turn(page, 'back')
      const before = await seconds()
      await press(page, words.goOn)
      await expect(pause).toBeVisible()
      await expect.poll(seconds).toBe(before + 1)
      await page.evaluate(() => window.microphone?.getTracks().forEach((track) => track.dispatchEvent(new Event('mute'))))
      await press(page, words.goOn)

      await page.goBack()
      await expect(pause).toBeHidden()
      await answer(words.no)
      await expect(pause).toBeVisible()
      await expect.poll(seconds).toBeGreaterThan(3)

      await page.evaluate(() => window.microphone?.getTracks().forEach((track) => {
        track.stop()
        track.dispatchEvent(new Event('ended'))
      }))
      await expect(pause).toBeHidden()
      await lit(0)
      await followLink(page, words.site)
      await answer(words.no)
      await press(page, words.save)
      await expect(page).toHaveURL(new RegExp(`/Drafts${words.end}$`))
    })

    test('a take is lost to nobody who wasn\'t asked, whichever way leads elsewhere', async ({ page, records }) => {
      await page.goto(texts)
      await cell(page).getByRole('heading').click()
      await press(page, words.start)
      await expect(page.getByRole('main').getByRole('button', { name: words.pause })).toBeVisible()
      for (const leave of [() => page.goBack(), () => followLink(page, words.otherSite, words.otherLang), () => page.getByRole('button', { name: '返回' }).click()]) {
        await leave()
        await page.getByRole('button', { name: words.no, exact: true }).click()
        await expect(page.getByRole('main').getByRole('button', { name: words.pause })).toBeVisible()
      }
      await followLink(page, words.site)
      await page.getByRole('button', { name: words.yes, exact: true }).click()
      await expect(page).toHaveURL(new RegExp(`#${words.site}`))
      await expect.poll(async () => (await records()).behaviour.filter(({ path }) => path === words.site)).toHaveLength(1)
      await page.goBack()
      await page.goBack()
      await expect(cell(page)).toBeVisible()
    })
  })
}

test('a phone\'s screen stays lit while a take is counted down and runs', async ({ page, device }) => {
  await device({ ...reader, lang: 'zh' })
  const phone = await onPhone(page, { 'WebViewHost.checkPermissions': () => ({ camera: 'granted', microphone: 'granted' }) })
  await page.goto('/#/sourceMaterial_zh?id=61')
  await page.locator('.material-cell').first().getByRole('heading').click()
  await press(page, '开始录音')
  await expect(page.getByRole('timer')).toBeVisible()
  await expect.poll(() => phone.asked('WebViewHost.light')).toEqual([{ on: true }])
  await press(page, '暂停')
  await expect.poll(() => phone.asked('WebViewHost.light')).toEqual([{ on: true }, { on: false }])
})

test('a refused microphone begins no take, and later presses lead to the phone\'s settings', async ({ page, device }) => {
  await page.addInitScript(() => {
    navigator.permissions.query = () => Promise.reject(new Error('unknown'))
    navigator.mediaDevices.getUserMedia = () => Promise.reject(new DOMException('', 'NotAllowedError'))
  })
  await device({ ...reader, lang: 'zh' })
  await page.goto('/#/sourceMaterial_zh?id=61')
  await page.locator('.material-cell').first().getByRole('heading').click()
  await press(page, '开始录音')
  await press(page, '开始录音')
  await expect(page.getByText('请前往手机设置并开启麦克风权限')).toBeVisible()
  await expect(page.getByRole('timer')).toBeHidden()
})

test('a recitation that the home recommends goes on with its text; one that is sold is heard once it is paid', async ({ page, device }) => {
  await device({ ...reader, lang: 'zh' })
  await page.goto('/#/zh')
  const recommended = page.locator('.home-audio article').filter({ hasText: '草原的诗' })
  await recommended.getByRole('button').click()
  await expect(bar(page)).toContainText('草原的诗 — 萨仁')
  await recommended.click()
  await expect(page.getByRole('main').getByRole('button', { name: '暂停' })).toBeVisible()
  await expect(bar(page)).toBeHidden()

  await page.goto(`/#/Audition_zh?ItemInfor=${JSON.stringify({ material_id: 13 })}`)
  await press(page, '播放')
  await page.getByRole('dialog').getByRole('button', { name: '支付', exact: true }).click()
  await expect(page).toHaveURL(/Audition_zh.*ispayTure/)
  await press(page, '播放')
  await hearsPast(page, 1)
})
