import { expect, test } from './support'

const stranger = 'https://stranger.example/'
const gift = { name: '领奖', path: `${stranger}?reader=`, islink: 2, threetype: 1, lang: 3, sharetype: 'no' }

/** What a text brings along, and what the reader sees of it. */
const texts = [
  ['<img src="a.png" onerror="alert(1)">', '<img src="a.png">'],
  ['&lt;script&gt;alert(1)&lt;/script&gt;', ''],
  ['<a href="javascript:alert(1)">1</a>', '<a>1</a>'],
  [`<svg><script>alert(1)</script></svg><iframe src="${stranger}"></iframe><object data="a"></object>`, ''],
  [`<form action="${stranger}"><input name="password"></form>`, ''],
  ['<link rel="stylesheet" href="a.css"><style>* { display: none }</style>', ''],
  ['<video src="a.mp4" autoplay controls></video>', '<video src="a.mp4" controls=""></video>'],
]

test.describe('what a stranger sends', () => {
  test.use({ expectedErrors: [/Content Security Policy|Failed to load resource/] })
  test.beforeEach(async ({ context, device }) => {
    await context.route(`${stranger}**`, (route) => route.fulfill({ body: '' }))
    await device({ userInfoMemberId: { member_id: 501, login_id: 1 }, outUserInfo: { threetype_1: 'secret' } })
  })

  test('an address takes no account along and hurries no quiz, and a text brings nothing that runs', async ({ page, context }) => {
    await page.goto(`/#/zhSublevel?classList=${encodeURIComponent(JSON.stringify([gift]))}`)
    const opened = context.waitForEvent('request', (request) => request.url().startsWith(gift.path))
    await page.getByRole('button', { name: gift.name }).click()
    expect((await opened).url()).toBe(gift.path)

    await page.goto('/#/AnswerZh?activity_id=2&AnswerTime=0.01')
    await expect(page.locator('header time')).toHaveText(/^[12]\ds$/)

    const content = texts.map(([html]) => `<section>${html}</section>`).join('')
    await page.route('**/library/finds/*', (route) => route.fulfill({ json: { code: 200, message: '', data: { content } } }))
    await page.goto('/#/introductionZ')
    const drawn = page.locator('.rich-text section')
    await expect(drawn).toHaveCount(texts.length)
    expect(await drawn.evaluateAll((sections) => sections.map(({ innerHTML }) => innerHTML))).toEqual(texts.map(([, seen]) => seen))
  })

  test('the page runs its own scripts alone, and shows what lies elsewhere', async ({ page }) => {
    test.skip(Boolean(process.env.BASE_URL), 'A developer\'s server lets everything run')
    await page.goto('/')
    await page.evaluate(async (elsewhere) => {
      const { refused } = Object.assign(window, { refused: new Set<string>() })
      document.addEventListener('securitypolicyviolation', ({ effectiveDirective, blockedURI }) => refused.add(blockedURI === 'inline' ? blockedURI : effectiveDirective))
      const put = <Tag extends keyof HTMLElementTagNameMap>(tag: Tag, more: object) => document.body.appendChild(Object.assign(document.createElement(tag), more))
      put('link', { rel: 'stylesheet', href: elsewhere })
      put('img', { src: elsewhere })
      put('video', { src: elsewhere })
      put('iframe', { src: elsewhere })
      await fetch(elsewhere, { mode: 'no-cors' })
      put('script', { textContent: 'alert(1)' })
      put('script', { src: elsewhere })
      put('object', { data: elsewhere })
      put('base', { href: elsewhere })
      put('form', { action: elsewhere }).submit()
    }, stranger)
    await expect.poll(() => page.evaluate(() => 'refused' in window && [...window.refused as Set<string>].sort()))
      .toEqual(['base-uri', 'form-action', 'inline', 'object-src', 'script-src-elem'])
  })
})
