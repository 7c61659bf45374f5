import type { Page } from '@playwright/test'
import type { Router } from 'vue-router'
import { routes } from '../src/core/navigation/routes'
import { expect, test } from './support'

/** What the back-end can't know of: documents that the reader is in the middle of. */
const unrecorded = ['/PdfView', '/zhPdfView', '/PdfViewChild']

/** Without an outside account there is nothing to bind. */
const leadsElsewhere = ['/BindMobileNumber']

const member = { member_id: 501, login_id: 1 }
const readers = {
  mn: { lang: 'mn' },
  zh: { lang: 'zh' },
  child: { lang: 'zh', mode_version: 'cld' },
  top: { lang: 'zh' },
}

/** Opens one screen after the other as the application itself does, and tells which led elsewhere. */
const walk = (page: Page, paths: string[]) => page.evaluate(async (all) => {
  const root: Element & { __vue_app__?: { config: { globalProperties: { $router: Router } } } } | null = document.querySelector('#app')
  const router = root?.__vue_app__?.config.globalProperties.$router
  const strayed: string[] = []
  for (const path of all) {
    await router?.push(path)
    await new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn)))
    if (router?.currentRoute.value.path !== path) strayed.push(path)
  }
  return strayed
}, paths)

for (const edition of ['mn', 'zh', 'child', 'top'] as const) {
  test(`every screen opens and reports itself: ${edition}`, async ({ page, device, records }) => {
    test.slow()
    await device({ ...readers[edition], userInfoMemberId: member })
    await page.goto('/')
    await expect(page.locator('.frame')).toBeVisible()

    const screens = routes[edition]
    const strayed = await walk(page, screens.map(({ path }) => path))
    expect(strayed.filter((path) => !leadsElsewhere.includes(path))).toEqual([])
    const reports = screens.filter(({ path }) => !unrecorded.includes(path)).map(({ path, meta: { mark, type } }) => ({ path, name: mark, type }))
    await expect.poll(async () => {
      const { behaviour } = await records()
      return reports.filter(({ path, name, type }) => !behaviour.some((one) => one.path === path && one.name === name && one.type === type))
    }, { timeout: 120_000 }).toEqual([])
  })
}

test.describe('whatever the back-end answers', () => {
  /** What the reader is told, by kind of answer; on the home both clients ask for much at once. */
  const answers = [[300, ['测试：300']], [400, []], [500, []], ['broken', []], ['down', ['服务器错误']], ['never', []]] as const

  test('a home that was full stays so, and says one thing at most', async ({ page, device, fault }) => {
    await page.addInitScript(() => {
      const told: string[] = Object.assign(window, { told: [] }).told
      new MutationObserver(() => {
        const text = [...document.querySelectorAll<HTMLElement>('[role=status]')].filter(({ style }) => style.display !== 'none').map(({ innerText }) => innerText).join()
        if (text && text !== told.at(-1)) told.push(text)
      }).observe(document, { subtree: true, childList: true, attributes: true, characterData: true })
    })
    await device()
    await page.goto('/')
    await expect(page.locator('.screen')).toContainText('草原的风')
    await expect(page.locator('.tab-bar button')).toHaveCount(5)
    for (const [kind, told] of answers) {
      await fault('*', { kind })
      await page.reload()
      await expect(page.locator('.screen')).toContainText('草原的风')
      const hears = () => page.evaluate(() => 'told' in window && window.told)
      await expect.poll(hears, String(kind)).toEqual(told)
      // And nothing after it.
      await page.waitForTimeout(500)
      expect(await hears(), String(kind)).toEqual(told)
      await expect(page.locator('.tab-bar button')).toHaveCount(5)
      await expect(page.getByRole('progressbar')).toHaveCount(0)
    }
  })

  const screens = [
    ['/zhBookInfo?id=2', 'api/web/v3/book/findbook', '.detail h1'],
    ['/LiteratureContentZh?content_id=100010001&type=1', 'api/web/v3/content/find', 'article'],
    ['/vipZh', 'api/web/v1/vlmrechargerecord/combolist', '.offer'],
    ['/zhBookList', 'api/web/v3/book/newlist', '.book-cell'],
  ] as const

  test('a screen that hangs is asked for again; what its notice says no toast repeats', async ({ page, device, fault, hold }) => {
    await page.clock.install()
    await device({ userInfoMemberId: member })
    for (const [screen, request, shown] of screens) {
      await hold(`${request}*`)
      await fault(request, { kind: 300, times: 1 })
      await page.goto(`/#${screen}`)
      await expect(page.getByRole('progressbar')).toBeVisible()
      await page.clock.fastForward(10_000)
      const again = page.locator('.nodata-re')
      await again.click()
      await expect(again).toContainText('测试：300')
      await page.clock.fastForward(500)
      await expect(page.getByRole('status').filter({ visible: true })).toHaveCount(0)
      await again.click()
      await expect(page.locator(shown).first()).toBeVisible()
    }
  })

  test('who asks again whenever it is offered has what takes 12 s as soon as who waits', async ({ page, device, hold }) => {
    await page.clock.install()
    await device({ userInfoMemberId: member })
    const document = ['/zhPdfView?type=book&url=/backend/files/book/26-1.pdf', 'files/book/26-1.pdf', '.pdf-page'] as const
    for (const [screen, request, shown] of [...screens, document]) {
      const come = await hold(`${request}*`)
      const asked = page.waitForRequest(`**/${request}*`)
      await page.goto(`/#${screen}`)
      await asked
      // No other try is answered; of a document further pieces come.
      await page.route(`**/${request}*`, (route) => route.request().headers().range && route.continue())
      await page.clock.fastForward(10_000)
      await page.locator('.nodata-re').click()
      await page.clock.fastForward(2000)
      come()
      await expect(page.locator(shown).first()).toBeVisible()
    }
  })
})
