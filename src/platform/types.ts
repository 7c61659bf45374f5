/**
 * What the phone's runtime gives the application. Screens know only this; the browser's version
 * stands in `browser/`, that of a package for phones in `native/`.
 */
export interface Phone extends Lifecycle, Device, Position, Permissions, Display, Dialogs, Outside, Codes, Recorder, Sharing, Clipboard, Gallery, Accounts, Payment, Cache {}

export type PhoneEvent = 'pause' | 'resume' | 'newintent' | 'netchange'

export interface Lifecycle {
  /** True once the bridge may be used; calls that need it wait for `ready`. */
  readonly isReady: boolean
  readonly ready: Promise<void>
  /** Returns what ends the listening. */
  on: (event: PhoneEvent, handler: () => void) => () => void
  onBackKey: (handler: () => void) => () => void
  /** The text that a link handed over when it opened the application; empty without one. */
  launchArguments: () => string
  quit: () => void
}

export type NetworkKind = 'none' | 'unknown' | 'ethernet' | 'wifi' | '2g' | '3g' | '4g'

export interface Device {
  appVersion: () => Promise<string>
  readonly os: { name: string, version: string }
  readonly model: string
  readonly vendor: string
  deviceId: () => Promise<string>
  network: () => NetworkKind
  /** The identifier of the Wi-Fi access point, where the system tells it. */
  accessPoint: () => Promise<string | null>
}

export interface Coordinates {
  latitude: number
  longitude: number
}

export interface Place extends Coordinates {
  /** Where that is, in words. */
  address: string
}

/** Rejects with a `PositionFailure`. */
export interface Position {
  position: (options: { maximumAge: number }) => Promise<Coordinates>
  place: () => Promise<Place>
}

/** 12 not allowed, 13 no network or GPS, 14 no GPS fix, 18 flight mode, 19 no SIM card; others are unexplained. */
export class PositionFailure extends Error {
  constructor(readonly code: number) {
    super(`No position (${code})`)
  }
}

export type Permission = 'location' | 'phone' | 'camera' | 'microphone' | 'storage'

export interface Permissions {
  permission: (name: Permission) => 'granted' | 'denied' | 'unasked'
  /** Lets the system ask; true when it was granted. */
  requestPermission: (name: Permission) => Promise<boolean>
  /** The application's page in the phone's settings. */
  openSettings: () => void
}

export interface Display {
  statusBar: (color: string) => void
  lockPortrait: () => void
  unlockOrientation: () => void
  /** Keeps the screen lit until what it returns is called, or the reader turns to something else. */
  stayLit: () => () => void
}

export interface Dialogs {
  alert: (text: string, options?: { title?: string, button?: string }) => Promise<void>
  /**
   * The number of the pressed button, from 0; the last is the way out, and pressed when `moot` ends first. The strong
   * one is coloured: the first, if nothing else is said.
   */
  choose: (text: string, buttons: string[], title?: string, strong?: number, moot?: Promise<unknown>) => Promise<number>
  shortToast: (text: string) => void
  waiting: (title: string) => { say: (title: string) => void, close: () => void }
}

export interface Outside {
  /** A window of its own over the application; the page in it can't reach the application. */
  openWindow: (address: string, options: { barColor: string }) => void
  /** Hands an address to the system: an app market, a store page. */
  openBySystem: (address: string) => void
  /** Resolves with the HTTP status and, when there is one, where the file lies. */
  download: (address: string, progress: (received: number, total: number) => void) => Promise<{ status: number, file: string | null }>
  install: (file: string) => Promise<void>
}

export type CodeFormat = 'EAN-13' | 'EAN-8' | 'Code 128' | 'QR'

export interface RunningScan {
  torch: (on: boolean) => void
  close: () => void
}

export interface Codes {
  /** Shows the camera in the host and reports the first code that it reads. */
  scan: (host: HTMLElement, formats: CodeFormat[], found: (text: string) => void) => Promise<RunningScan>
}

/** The open microphone. */
export interface Microphone {
  /** Something else hears in its place: the phone in a call. */
  readonly muted: boolean
  /** Keeps what is heard from now on. */
  record: () => void
  /** Keeps nothing until it records again, behind what it has. */
  pause: () => void
  /** Lets the microphone go. Yields what was kept; null without anything. */
  close: () => Promise<Blob | null>
}

export interface Recorder {
  /**
   * It hears the room as it is, with the music that plays there. Rejects when it can't be had, with a `NotAllowedError`
   * when the reader refused. `muted` is called when the phone needs it for a while, `lost` when it takes it away.
   */
  openMicrophone: (on: Record<'muted' | 'lost', () => void>) => Promise<Microphone>
}

export interface ShareMessage {
  href: string
  title: string
  content: string
  thumbs: string[]
  pictures: string
  extra: { scene?: string }
}

export interface ShareService {
  id: string
  authenticated: boolean
  authorise: () => Promise<void>
  send: (message: ShareMessage) => Promise<void>
}

/** The reader closed what was asked for, and knows it. Each service has words of its own for that, and few have a code. */
export const isGivenUp = (failure: unknown) => /abort|cancell?ed/i.test(String(failure))

export interface Sharing {
  shareServices: () => Promise<ShareService[]>
}

export interface Clipboard {
  /** Rejects when the phone refuses. */
  copyText: (text: string) => Promise<void>
}

export interface Gallery {
  /** Rejects when the picture couldn't be kept. */
  saveToGallery: (address: string) => Promise<void>
}

/** A reader as WeChat knows them. */
export interface WeixinProfile {
  headimgurl: string
  nickname: string
  openid: string
  city: string
  country: string
  unionid: string
  sex: number
}

/** A reader as Apple knows them; name and address come with the first sign-in only. */
export interface AppleProfile {
  user: string
  familyName?: string
  givenName?: string
  email?: string
}

/** A service outside the library that tells who the reader is. */
export interface AccountService<Profile> {
  /** An authorisation is there: just given, or left from before. */
  authorised: () => boolean
  /** The reader authorises the application; rejects with an `AccountFailure`. */
  login: (scope?: string) => Promise<void>
  profile: () => Promise<Profile>
  logout: () => Promise<void>
}

/** A text says why a service can't be used here. */
export interface AccountServices {
  weixin: AccountService<WeixinProfile> | string
  apple: AccountService<AppleProfile> | string
}

export interface Accounts {
  /** The services of this phone; rejects when it can't tell. */
  accountServices: () => Promise<AccountServices>
}

/** Apple's codes: 1000 unknown, 1001 cancelled, 1002 no usable answer, 1003 not handled, 1004 failed. */
export class AccountFailure extends Error {
  constructor(readonly code: number, message: string) {
    super(message)
  }
}

export type PaymentOutcome = 'paid' | 'cancelled' | 'failed'

export interface PaymentChannel {
  id: string
  /** Takes the back-end's payment data as they are. */
  pay: (data: Record<string, unknown>) => Promise<PaymentOutcome>
}

export interface Payment {
  /** Rejects when the phone can't tell them. */
  paymentChannels: () => Promise<PaymentChannel[]>
}

/** What the phone has put aside for the application: pictures, pages, files. Never its storage. */
export interface Cache {
  /** In bytes. */
  cacheSize: () => Promise<number>
  clearCache: () => Promise<void>
}
