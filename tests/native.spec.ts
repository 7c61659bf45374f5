import type { Page } from '@playwright/test'
import { expect, iPad, test } from './support'
import { onPhone } from './support/native'

const member = { userInfoMemberId: { member_id: 501, login_id: 1 }, userInfos: { member_id: 501, nickname: '草原读者', is_vip: 1 }, uuid: 'reader-1' }
const toast = (page: Page) => page.getByRole('status').filter({ visible: true })
const dialog = (page: Page) => page.getByRole('dialog')

test('the application stands upright, and the back key closes, leads back, and quits', async ({ page, device }) => {
  await device(member)
  const phone = await onPhone(page)
  await page.goto('/')
  await expect.poll(() => phone.asked('StatusBar.setBackgroundColor').at(-1)).toEqual({ color: '#c35c63' })
  await page.locator('.shelf .cover').first().click()
  await expect.poll(() => phone.asked('ScreenOrientation.lock').at(-1)).toEqual({ orientation: 'portrait-primary' })

  await page.getByRole('button', { name: '分享', exact: true }).click()
  const sheet = page.locator('.van-share-sheet__options')
  await expect(sheet).toBeVisible()
  await phone.tell('App.backButton')
  await expect(sheet).toBeHidden()
  await phone.tell('App.backButton')
  await expect(page).toHaveURL(/#\/zh(\?|$)/)
  await phone.tell('App.backButton')
  expect(phone.asked('App.exitApp')).toHaveLength(0)
  await phone.tell('App.backButton')
  await expect.poll(() => phone.asked('App.exitApp').length).toBe(1)
})

test('the back key closes the scanner and its camera, and the screen behind it stays', async ({ page, device }) => {
  await device(member)
  await page.addInitScript(() => {
    const film = document.createElement('canvas').captureStream()
    navigator.mediaDevices.getUserMedia = () => Promise.resolve(film)
    film.getTracks().forEach((track) => (track.stop = () => (document.title = 'The camera is off')))
  })
  const phone = await onPhone(page)
  await page.goto('/#/zh')
  await page.locator('.tab-bar button').nth(2).click()
  await expect(page.locator('.book-cell').first()).toBeVisible()
  const list = page.url()
  await page.getByRole('button', { name: '扫码' }).click()
  const camera = page.locator('video')
  await expect(camera).toBeVisible()
  await phone.tell('App.backButton')
  await expect(camera).toBeHidden()
  await expect(page).toHaveTitle('The camera is off')
  await expect(page).toHaveURL(list)
})

for (const [where, address, values] of [['before a language is chosen', '/#/lang', null], ['while the library can\'t be reached', '/#/404', member]] as const) {
  test(`the back key quits ${where}`, async ({ page, device }) => {
    if (values) await device(values)
    const phone = await onPhone(page)
    await page.goto(address)
    await expect(page.getByRole('button').first()).toBeVisible()
    await expect.poll(() => phone.listens('App.backButton')).toBe(true)
    await phone.tell('App.backButton')
    await phone.tell('App.backButton')
    await expect.poll(() => phone.asked('App.exitApp').length).toBe(1)
    await expect(page).toHaveURL((url) => url.href.endsWith(address))
  })
}

const refused = (message: string, code?: string) => () => Promise.reject(Object.assign(new Error(message), { code }))

async function buyMembership(page: Page) {
  await page.goto('/#/vipZh')
  await page.getByRole('radio').nth(2).click()
  await page.getByRole('checkbox').click()
  await page.locator('.pay').click()
}

for (const [end, answer, told] of [
  ['paid', () => undefined, '支付成功'],
  ['cancelled', refused('User cancelled', '-2'), '支付已取消'],
  ['failed', refused('WeChat error (-1)', '-1'), '支付失败'],
] as const) {
  test(`WeChat starts with its first use, gets what the back-end has signed, and the payment is ${end}`, async ({ page, device }) => {
    await device(member)
    const phone = await onPhone(page, { 'CapacitorWechat.sendPaymentRequest': answer })
    await page.goto('/#/zh')
    await expect(page.locator('.shelf .cover').first()).toBeVisible()
    expect(phone.calls.filter(({ name }) => name.startsWith('CapacitorWechat'))).toEqual([])

    await buyMembership(page)
    await expect(toast(page)).toHaveText(told)
    expect(phone.calls.filter(({ name }) => name.startsWith('CapacitorWechat'))).toEqual([
      { name: 'CapacitorWechat.initialize', options: { appId: 'wx0000000000000000', universalLink: expect.stringMatching(/^https:/) } },
      {
        name: 'CapacitorWechat.sendPaymentRequest',
        options: { partnerId: '1900000109', prepayId: expect.stringMatching(/^wx\d+$/), nonceStr: 'stand-in', timeStamp: '1767225600', package: 'Sign=WXPay', sign: 'stand-in' },
      },
    ])
  })
}

async function signIn(page: Page, button: string) {
  await page.goto('/#/login')
  await page.locator('.consent label').click()
  await page.getByRole('button', { name: button }).click()
}

test('who signs in through WeChat is known by what a server got for the code', async ({ page, device }) => {
  await device()
  await onPhone(page, { 'CapacitorWechat.auth': ({ state }) => ({ code: 'new', state }) })
  await signIn(page, '微信登录')
  await expect(page).toHaveURL(/#\/BindMobileNumber/)
})

test('without WeChat the reader hears so, and the back key closes what they were told', async ({ page, device }) => {
  await device()
  const phone = await onPhone(page, { 'AppLauncher.canOpenUrl': () => ({ value: false }) })
  await signIn(page, '微信登录')
  await expect(dialog(page)).toContainText('没有安装微信')
  await phone.tell('App.backButton')
  await expect(dialog(page)).toBeHidden()
  await expect(page).toHaveURL(/#\/login/)
})

test('a share goes to WeChat with its picture', async ({ page, device, records }) => {
  await device(member)
  const phone = await onPhone(page)
  await page.goto('/#/zhBookInfo?id=23&library_id=28')
  await page.getByRole('button', { name: '分享', exact: true }).click()
  await page.locator('.van-share-sheet__option').nth(1).click()
  await expect.poll(async () => (await records()).shares.at(-1)).toMatchObject({ type: 2, status: 1 })
  expect(phone.asked('CapacitorWechat.share')).toEqual([expect.objectContaining({
    scene: 1, type: 'link', link: expect.stringContaining('/#/JudgeApp'), thumbUrl: expect.stringMatching(/^data:image\/jpeg/),
  })])
})

test('a share goes out when it is tried again after WeChat didn\'t start; who closes the phone\'s sheet hears of no failure', async ({ page, device, records }) => {
  await device(member)
  const starts = [refused('Not ready')]
  await onPhone(page, { 'CapacitorWechat.initialize': () => starts.pop()?.(), 'Share.share': refused('Share canceled') })
  await page.goto('/#/zhBookInfo?id=23&library_id=28')
  async function share(option: number) {
    await page.getByRole('button', { name: '分享', exact: true }).click()
    await page.locator('.van-share-sheet__option').nth(option).click()
  }
  const last = async () => (await records()).shares.at(-1)
  await share(0)
  await expect(toast(page)).toHaveText('分享失败')
  await expect(toast(page)).toHaveCount(0)
  await share(0)
  await expect.poll(last).toMatchObject({ type: 1, status: 1 })
  await share(2)
  await expect.poll(last).toMatchObject({ type: 3, status: 2 })
  expect(await toast(page).count(), 'they closed it themselves').toBe(0)
})

test('a film comes into the phone\'s gallery without holding up the phone', async ({ page, device }) => {
  await device(member)
  const phone = await onPhone(page, { 'Media.getAlbumsPath': () => ({ path: '/media' }), 'Filesystem.downloadFile': ({ path }) => ({ path: `/cache/${path}` }) })
  await page.goto('/#/zhBookInfo?id=1')
  await page.getByText('读后感').first().click()
  const film = page.locator('.film').first()
  await film.getByRole('button', { name: '播放' }).click()
  await film.locator('video').click({ delay: 700 })
  await dialog(page).getByRole('button', { name: '保存到本地' }).click()
  await expect.poll(() => phone.asked('Filesystem.deleteFile')).toHaveLength(1)
  expect(phone.asked('Filesystem.downloadFile')).toMatchObject([{ url: expect.stringMatching(/mp4$/), directory: 'CACHE' }])
  expect(phone.asked('Media.saveVideo')).toEqual([{ path: expect.stringMatching(/^\/cache\/.+\.mp4$/), albumIdentifier: '/media/图书馆' }])
})

test('a poster is kept in the phone\'s gallery, and a new version is installed', async ({ page, device, context }) => {
  await device(member)
  const phone = await onPhone(page, {
    'Media.getAlbumsPath': () => ({ path: '/media' }),
    'Filesystem.getUri': () => ({ uri: 'file:///cache/application.apk' }),
  })
  await page.goto('/')
  await page.locator('.activities button').first().click()
  await page.locator('.poster-page').getByRole('button').click()
  await expect(page.getByText('保存图片到相册成功')).toBeVisible()
  expect(phone.asked('Media.savePhoto')).toEqual([{ path: expect.stringContaining('/uploads/'), albumIdentifier: '/media/图书馆' }])

  await context.request.post('/backend/__release', { data: { content: '9.0.0' } })
  await page.goto('/#/zhSite')
  await page.locator('.entry').filter({ hasText: '版本' }).click()
  await dialog(page).getByRole('button').click()
  await expect.poll(() => phone.asked('FileOpener.open')).toEqual([{ filePath: 'file:///cache/application.apk', contentType: 'application/vnd.android.package-archive' }])
  expect(phone.asked('FileTransfer.downloadFile')).toMatchObject([{ url: 'https://store.library.example/library.apk' }])
})

test('the phone tells a place by its name, or where that is', async ({ page, device }) => {
  await device(member)
  const names = [{ administrativeArea: '内蒙古', locality: '呼和浩特市', subLocality: '新城区', thoroughfare: '', subThoroughfare: '' }]
  const phone = await onPhone(page, { 'NativeGeocoder.reverseGeocode': () => ({ addresses: names.splice(0) }) })
  await page.goto('/#/New_commentsZh')
  const place = page.locator('.place')
  await place.click()
  await expect(place).toContainText('内蒙古呼和浩特市新城区')
  expect(phone.asked('NativeGeocoder.reverseGeocode')).toMatchObject([{ latitude: 40.8, longitude: 111.7 }])
  await place.click()
  await expect(place).toContainText('北纬40.80°，东经111.71°')
})

const song = '/#/ListenFolkSongZh?id=1'
const play = (page: Page) => page.locator('.audio-player').getByRole('button', { name: '播放', exact: true }).click()

test('who allows no more than a rough position hears songs, and isn\'t asked for a precise one', async ({ page, device }) => {
  await device(member)
  const phone = await onPhone(page, { 'WebViewHost.checkPermissions': () => ({ location: 'granted', precise: 'denied', camera: 'prompt', microphone: 'prompt' }) })
  await page.goto('/#/zh')
  await expect.poll(() => phone.asked('Geolocation.getCurrentPosition').map(({ enableHighAccuracy }) => enableHighAccuracy)).toContain(false)
  await page.goto(song)
  const address = page.waitForResponse(/resourcesdata/)
  await play(page)
  await address
  expect(phone.calls.filter(({ name, options }) => name === 'CapacitorWifi.getWifiInfo' || options.enableHighAccuracy)).toEqual([])
})

test('inside a house, where the satellites find nobody, the network says where the reader is', async ({ page, device }) => {
  await device(member)
  let isKnown = false
  await onPhone(page, {
    'Geolocation.getCurrentPosition': refused('Could not obtain location in time.', 'OS-PLUG-GLOC-0010'),
    'WebViewHost.findByNetwork': () => (isKnown ? { latitude: 40.8, longitude: 111.7 } : refused('No position')()),
  })
  await page.goto(song)
  await play(page)
  await expect(dialog(page)).toContainText('GPS 定位失败')
  await dialog(page).getByRole('button').click()
  isKnown = true
  const address = page.waitForResponse(/resourcesdata/)
  await play(page)
  await address
})

const switchedOff = { 'Geolocation.checkPermissions': refused('Location services are not enabled.', 'OS-PLUG-GLOC-0007') }

test('whose phone has its position switched off hears that, not that they should allow it', async ({ page, device }) => {
  await device(member)
  const phone = await onPhone(page, switchedOff)
  await page.goto(song)
  await play(page)
  await expect(dialog(page)).toContainText('检查GPS是否开启')
  expect(phone.asked('Geolocation.getCurrentPosition')).toEqual([])
})

const link = (shared: object) => ({ url: `library-app:${encodeURIComponent(JSON.stringify(shared))}` })

test('a link opens a book, when it starts the application and while it runs', async ({ page, device }) => {
  await device({ ...member, lang: 'mn' })
  const phone = await onPhone(page, { 'App.addListener': ({ eventName }) => (eventName === 'appUrlOpen' ? link({ isShare: '/zhBookInfo', share_id: '7001', lang: 'zh' }) : undefined) })
  await page.goto('/')
  await expect(page).toHaveURL(/#\/zhBookInfo/)
  await expect(page.locator('.screen')).toContainText('草原的风')
  await page.goBack()
  await phone.tell('App.appUrlOpen', link({ isShare: '/zhBookInfo', id: 23, library_id: 28, lang: 'zh' }))
  await expect(page).toHaveURL(/#\/zhBookInfo\?.*id=~?23/)
})

test.describe('an iPhone', () => {
  test.use({ userAgent: iPad.userAgent.replace('iPad; CPU OS', 'iPhone; CPU iPhone OS') })
  const iPhone = { 'Device.getInfo': () => ({ model: 'iPhone', operatingSystem: 'ios', osVersion: '17.5', manufacturer: 'Apple' }) }

  test('knows its reader through Apple, and hears why not', async ({ page, device }) => {
    await device()
    let known = false
    await onPhone(page, {
      ...iPhone,
      'SignInWithApple.authorize': () => (known
        ? { response: { user: 'apple-new', familyName: '包', givenName: '娜仁', email: 'reader@example.org' } }
        : Promise.reject(new Error('未能完成操作。（com.apple.AuthenticationServices.AuthorizationError错误1001。）'))),
    }, 'ios')
    await signIn(page, 'Apple 登录')
    await expect(dialog(page)).toContainText('取消授权')
    await dialog(page).getByRole('button').click()
    known = true
    await page.getByRole('button', { name: 'Apple 登录' }).click()
    await expect(page).toHaveURL(/#\/BindMobileNumber/)
  })

  test('needs no back key: arrows lead back to the shelves, to the book whose press was pressed, and to the settings', async ({ page, device }) => {
    await device(member)
    const arrow = page.getByRole('button', { name: '返回' })
    const at = (path: string) => expect(page).toHaveURL((url) => url.hash.startsWith(`#${path}?`) || url.hash === `#${path}`)
    const books = page.locator('.book-cell')
    await page.goto('/#/zh')
    await page.locator('.tab-bar button').nth(2).click()
    await expect(books.first()).toBeVisible()
    await expect(arrow, 'the tabs lead everywhere').toHaveCount(0)

    await page.locator('.tab-bar button').nth(1).click()
    await page.getByRole('button', { name: '书籍文献' }).click()
    await page.getByRole('button', { name: '全部图书' }).click()
    await at('/zhBookList')
    await arrow.click()
    await at('/zhSublevel')
    await page.getByRole('button', { name: '全部图书' }).click()
    await books.first().click()
    await page.locator('.information .link').first().click()
    await at('/zhBookList')
    await arrow.click()
    await at('/zhBookInfo')

    await page.goto('/#/zhSite')
    await page.getByRole('button', { name: '语言/模式设置' }).click()
    await at('/lang')
    await arrow.click()
    await at('/zhSite')
  })

  test('with its position switched off says that, not that the reader should allow it', async ({ page, device }) => {
    await device(member)
    await onPhone(page, { ...iPhone, ...switchedOff }, 'ios')
    await page.goto(song)
    await play(page)
    await expect(dialog(page)).toContainText('检查GPS是否开启')
  })

  test('tells in words that a payment was given up', async ({ page, device }) => {
    await device(member)
    await onPhone(page, { ...iPhone, 'CapacitorWechat.sendPaymentRequest': refused('User cancelled the WeChat operation.') }, 'ios')
    await buyMembership(page)
    await expect(toast(page)).toHaveText('支付已取消')
  })
})
