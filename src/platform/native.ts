import type { AppPlugin } from '@capacitor/app'
import type { AppLauncherPlugin } from '@capacitor/app-launcher'
import type { BrowserPlugin } from '@capacitor/browser'
import { Capacitor, registerPlugin, type PermissionState } from '@capacitor/core'
import type { DevicePlugin } from '@capacitor/device'
import type { FileTransferPlugin } from '@capacitor/file-transfer'
import type { Directory, FilesystemPlugin } from '@capacitor/filesystem'
import type { GeolocationPlugin } from '@capacitor/geolocation'
import type { ConnectionStatus, NetworkPlugin } from '@capacitor/network'
import type { ScreenOrientationPlugin } from '@capacitor/screen-orientation'
import type { SharePlugin } from '@capacitor/share'
import type { StatusBarPlugin, Style } from '@capacitor/status-bar'
import type { FileOpenerPlugin } from '@capacitor-community/file-opener'
import type { MediaPlugin } from '@capacitor-community/media'
import type { SignInWithApplePlugin } from '@capacitor-community/apple-sign-in'
import type { CapacitorWechatPlugin } from '@capgo/capacitor-wechat'
import type { CapacitorWifiPlugin } from '@capgo/capacitor-wifi'
import type { NativeGeocoderPlugin } from '@capgo/nativegeocoder'
import type { AndroidSettings, IOSSettings, NativeSettingsPlugin } from 'capacitor-native-settings'
import { settings } from '@/settings'
import { browser } from './browser'
import { toGcj02 } from './browser/position'
import {
  AccountFailure, PositionFailure, type AccountService, type AppleProfile, type Coordinates, type NetworkKind, type PaymentOutcome,
  type Permission, type Phone, type ShareMessage, type ShareService, type WeixinProfile,
} from './types'

/** The application's own part on Android. The web view opens camera and microphone by itself; this knows whether it may. */
interface WebViewHostPlugin {
  /** The colour above the web view. */
  paint: (look: { color: string }) => Promise<void>
  light: (screen: { on: boolean }) => Promise<void>
  checkPermissions: () => Promise<Record<'camera' | 'microphone', PermissionState>>
  requestPermissions: (which: { permissions: string[] }) => Promise<Record<'camera' | 'microphone', PermissionState>>
}

// Only what the phone answers: the plugins' own packages bring a browser's version along.
const App = registerPlugin<AppPlugin>('App')
const AppLauncher = registerPlugin<AppLauncherPlugin>('AppLauncher')
const Browser = registerPlugin<BrowserPlugin>('Browser')
const Device = registerPlugin<DevicePlugin>('Device')
const FileOpener = registerPlugin<FileOpenerPlugin>('FileOpener')
const FileTransfer = registerPlugin<FileTransferPlugin>('FileTransfer')
const Filesystem = registerPlugin<FilesystemPlugin>('Filesystem')
const Geocoder = registerPlugin<NativeGeocoderPlugin>('NativeGeocoder')
const Geolocation = registerPlugin<GeolocationPlugin>('Geolocation')
const Media = registerPlugin<MediaPlugin>('Media')
const Network = registerPlugin<NetworkPlugin>('Network')
const ScreenOrientation = registerPlugin<ScreenOrientationPlugin>('ScreenOrientation')
const Settings = registerPlugin<NativeSettingsPlugin>('NativeSettings')
const Share = registerPlugin<SharePlugin>('Share')
const SignInWithApple = registerPlugin<SignInWithApplePlugin>('SignInWithApple')
const StatusBar = registerPlugin<StatusBarPlugin>('StatusBar')
const WebViewHost = registerPlugin<WebViewHostPlugin>('WebViewHost')
const Wechat = registerPlugin<CapacitorWechatPlugin>('CapacitorWechat')
const Wifi = registerPlugin<CapacitorWifiPlugin>('CapacitorWifi')

const announce = (event: string) => window.dispatchEvent(new Event(event))

const codeOf = (failure: unknown) => String((failure as { code?: unknown }).code ?? '')
const messageOf = (failure: unknown) => (failure instanceof Error ? failure.message : '')
/** Android tells by a code, the iPhone in words. */
const isCancelled = (failure: unknown) => codeOf(failure) === '-2' || /cancel/i.test(messageOf(failure))

/** WeChat's names of what the back-end has signed, and the plugin's. */
const paymentNames = { partnerId: 'partnerid', prepayId: 'prepayid', nonceStr: 'noncestr', timeStamp: 'timestamp', package: 'package', sign: 'sign' }

async function pay(data: Record<string, unknown>): Promise<PaymentOutcome> {
  const signed = (name: keyof typeof paymentNames) => String(data[paymentNames[name]] ?? '')
  try {
    await Wechat.sendPaymentRequest({
      partnerId: signed('partnerId'), prepayId: signed('prepayId'), nonceStr: signed('nonceStr'), timeStamp: signed('timeStamp'), package: signed('package'), sign: signed('sign'),
    })
    return 'paid'
  } catch (failure) {
    return isCancelled(failure) ? 'cancelled' : 'failed'
  }
}

/** An account that is known from the sign-in until the sign-out. */
function account<Profile>(signIn: () => Promise<Profile>): AccountService<Profile> {
  let known: Profile | null = null
  return {
    authorised: () => known !== null,
    login: async () => void (known = await signIn()),
    profile: () => (known ? Promise.resolve(known) : Promise.reject(new AccountFailure(1000, '未登录'))),
    logout: async () => void (known = null),
  }
}

const weixin = account<WeixinProfile>(async () => {
  const state = crypto.getRandomValues(new Uint32Array(4)).join('')
  const answer = await Wechat.auth({ scope: 'snsapi_userinfo', state }).catch((failure: unknown) => {
    throw isCancelled(failure) ? new AccountFailure(1001, '用户取消') : new AccountFailure(1004, '授权失败')
  })
  if (answer.state !== state) throw new AccountFailure(1002, '返回值无效')
  const reply = await fetch(settings.weixinProfile, { method: 'POST', body: new URLSearchParams({ code: answer.code }) })
  if (!reply.ok) throw new AccountFailure(1004, '授权失败')
  return await reply.json() as WeixinProfile
})

const apple = account<AppleProfile>(async () => {
  const { response } = await SignInWithApple.authorize({ clientId: settings.packageId, redirectURI: '', scopes: 'name email' }).catch((failure: unknown) => {
    // "… (com.apple.AuthenticationServices.AuthorizationError error 1001.)", in the phone's language.
    throw new AccountFailure(Number(/AuthorizationError\D*(\d{4})/.exec(messageOf(failure))?.[1] ?? 1000), messageOf(failure))
  })
  const { user, familyName, givenName, email } = response
  if (!user) throw new AccountFailure(1002, '返回值无效')
  return { user, familyName: familyName ?? undefined, givenName: givenName ?? undefined, email: email ?? undefined }
})

/** A small picture that travels inside the message: WeChat can't reach the page's own, and refuses what it can't read. */
async function thumb(address = ''): Promise<string | undefined> {
  const image = Object.assign(new Image(), { crossOrigin: 'anonymous', src: address })
  const canvas = Object.assign(document.createElement('canvas'), { width: 240, height: 240 })
  try {
    await image.decode()
    canvas.getContext('2d')?.drawImage(image, 0, 0, 240, 240)
    return canvas.toDataURL('image/jpeg', 0.5)
  } catch {
    return undefined
  }
}

const shareService = (id: string, send: (message: ShareMessage) => Promise<unknown>): ShareService =>
  ({ id, authenticated: true, authorise: () => Promise.resolve(), send: async (message) => void await send(message) })

const shareServices = [
  shareService('weixin', async ({ href, title, content, thumbs, extra }) => Wechat.share({
    // WeChat takes 512 bytes of a title and 1024 of a text; a letter has three at most.
    scene: extra.scene === 'WXSceneTimeline' ? 1 : 0, type: 'link', link: href, title: title.slice(0, 170), description: content.slice(0, 340), thumbUrl: await thumb(thumbs[0]),
  })),
  // QQ has no plugin of its own: the phone's sheet offers it beside others.
  shareService('qq', ({ href, title, content }) => Share.share({ url: href, title, text: content })),
]

const positionFailures: Record<string, number> = { '0003': 12, '0008': 12, '0007': 13, '0009': 13, '0017': 13, '0010': 14 }

/** As the satellites say. */
async function measure(maximumAge: number): Promise<Coordinates> {
  try {
    return (await Geolocation.getCurrentPosition({ enableHighAccuracy: true, maximumAge, timeout: 10_000 })).coords
  } catch (failure) {
    throw new PositionFailure(positionFailures[codeOf(failure).slice(-4)] ?? 0)
  }
}

/** In words, where the phone knows the place. */
async function describe({ latitude, longitude }: Coordinates): Promise<string> {
  const { addresses: [place] } = await Geocoder.reverseGeocode({ latitude, longitude, useLocale: true, maxResults: 1 })
  const { administrativeArea, locality, subLocality, thoroughfare, subThoroughfare } = place ?? {}
  return [administrativeArea, locality, subLocality, thoroughfare, subThoroughfare].filter(Boolean).join('')
}

const albumName = '图书馆'

/** Android wants to know the album; it is there from the first picture on. */
async function album(): Promise<{ albumIdentifier?: string }> {
  if (isIos) return {}
  await Media.createAlbum({ name: albumName }).catch(() => undefined)
  return { albumIdentifier: `${(await Media.getAlbumsPath()).path}/${albumName}` }
}

const isLight = (color: string) => {
  const [red = 0, green = 0, blue = 0] = color.match(/\w\w/g)?.map((part) => Number.parseInt(part, 16)) ?? []
  return red * 0.299 + green * 0.587 + blue * 0.114 > 160
}

const stateOf = (state: PermissionState) => (state === 'granted' || state === 'denied' ? state : 'unasked')

const isIos = Capacitor.getPlatform() === 'ios'

/** The phone, once it has told what the application asks for without waiting. */
export async function native(): Promise<Phone> {
  const [device, { version }, first] = await Promise.all([Device.getInfo(), App.getInfo(), Network.getStatus()])
  let network: ConnectionStatus = first
  let opened = ''
  const allowed = new Map<Permission, ReturnType<Phone['permission']>>([['phone', 'granted'], ['storage', 'granted']])

  async function readPermissions() {
    const place = await Geolocation.checkPermissions().catch(() => null)
    // Rejects while the phone's own switch is off.
    allowed.set('location', place ? stateOf(place.location) : 'denied')
    if (isIos) return
    const { camera, microphone } = await WebViewHost.checkPermissions()
    allowed.set('camera', stateOf(camera))
    allowed.set('microphone', stateOf(microphone))
  }
  await readPermissions()

  await Promise.all([
    App.addListener('backButton', () => {
      if (document.fullscreenElement) void document.exitFullscreen()
      else announce('backbutton')
    }),
    // Also tells of the link that started the application.
    App.addListener('appUrlOpen', ({ url }) => {
      opened = url
      announce('newintent')
    }),
    App.addListener('resume', () => void readPermissions()),
    Network.addListener('networkStatusChange', (status) => {
      network = status
      announce('netchange')
    }),
  ])

  return {
    ...browser,
    launchArguments: () => opened,
    quit: () => void App.exitApp(),

    appVersion: () => Promise.resolve(version),
    os: { name: device.operatingSystem === 'ios' ? 'iOS' : 'Android', version: device.osVersion },
    model: device.model,
    vendor: device.manufacturer,
    deviceId: async () => (await Device.getId()).identifier,
    network: (): NetworkKind => (network.connectionType === 'cellular' ? '4g' : network.connectionType),
    accessPoint: async () => {
      const { bssid } = await Wifi.getWifiInfo().catch(() => ({ bssid: undefined }))
      // What Android says to whom it doesn't tell.
      return bssid && bssid !== '02:00:00:00:00:00' ? bssid : null
    },

    position: async ({ maximumAge }) => toGcj02(await measure(maximumAge)),
    async place() {
      const measured = await measure(0)
      const address = await describe(measured).catch(() => '')
      const found = toGcj02(measured)
      return { ...found, address: address || `北纬${found.latitude.toFixed(2)}°，东经${found.longitude.toFixed(2)}°` }
    },

    permission: (name) => allowed.get(name) ?? 'unasked',
    async requestPermission(name) {
      if (name === 'location') await Geolocation.requestPermissions()
      else if (name === 'camera' || name === 'microphone') await WebViewHost.requestPermissions({ permissions: [name] })
      await readPermissions()
      return allowed.get(name) === 'granted'
    },
    openSettings: () => void Settings.open({ optionAndroid: 'application_details' as AndroidSettings, optionIOS: 'app' as IOSSettings }),

    statusBar(color) {
      void StatusBar.setBackgroundColor({ color })
      if (!isIos) void WebViewHost.paint({ color })
      void StatusBar.setStyle({ style: (isLight(color) ? 'LIGHT' : 'DARK') as Style })
    },
    lockPortrait: () => void ScreenOrientation.lock({ orientation: 'portrait-primary' }),
    unlockOrientation: () => void ScreenOrientation.unlock(),
    stayLit() {
      if (isIos) return browser.stayLit()
      void WebViewHost.light({ on: true })
      return () => void WebViewHost.light({ on: false })
    },

    openWindow: (address, { barColor }) => void Browser.open({ url: new URL(address, location.href).href, toolbarColor: barColor }),
    openBySystem: (url) => void AppLauncher.openUrl({ url }),
    async download(address, progress) {
      const { uri } = await Filesystem.getUri({ directory: 'CACHE' as Directory, path: 'application.apk' })
      const listener = await FileTransfer.addListener('progress', ({ bytes, contentLength }) => progress(bytes, contentLength))
      try {
        await FileTransfer.downloadFile({ url: address, path: uri, progress: true })
        return { status: 200, file: uri }
      } catch (failure) {
        return { status: Number((failure as { data?: { httpStatus?: number } }).data?.httpStatus ?? 0), file: null }
      } finally {
        void listener.remove()
      }
    },
    install: (file) => FileOpener.open({ filePath: String(file), contentType: 'application/vnd.android.package-archive' }),

    async saveToGallery(path) {
      const save = { path, ...await album() }
      await (/\.(?:mp4|mov|m4v|3gp|webm)(?:\?|$)/i.test(path) ? Media.saveVideo(save) : Media.savePhoto(save))
    },
    shareServices: () => Promise.resolve(shareServices),

    async accountServices() {
      const { installed } = await Wechat.isInstalled()
      return { ...(installed && settings.weixinProfile ? { weixin } : {}), ...(isIos ? { apple } : {}) }
    },
    async paymentChannels() {
      if (!(await Wechat.isInstalled()).installed) throw new Error('未安装微信')
      return [{ id: 'wxpay', pay }]
    },
  }
}
