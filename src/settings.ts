/**
 * Everything that a build may set. Each value comes from the environment variable
 * `VITE_` + name; the development values match the stand-in back-end.
 */
const env: Record<string, string | undefined> = import.meta.env ?? {}

const setting = (name: string, development: string) => env[`VITE_${name}`] ?? development

/** An address that paths are written behind. */
const base = (name: string, development: string) => setting(name, development).replace(/\/?$/, '/')

/** A build that names a back-end of its own names these too: the development values fit the stand-in alone. */
export const ofBackend = [
  'OFFICE_BACKEND', 'SHARE_SITE', 'DOWNLOAD_SITE', 'CUSTOMER_SERVICE', 'FILING_SITE', 'REQUEST_KEY', 'REQUEST_VECTOR', 'RESPONSE_KEY', 'ROUTE_KEY',
]

export const settings = {
  backend: base('BACKEND', '/backend/'),
  office: base('OFFICE_BACKEND', '/backend/office/'),
  /** The web site that share links point to. */
  shareSite: setting('SHARE_SITE', 'https://store.library.example/'),

  /** The application's own web site, with its agreements. */
  downloadSite: base('DOWNLOAD_SITE', '/backend/download/'),

  /** Whom members ask: a number, an address or an account, to be copied. */
  customerService: setting('CUSTOMER_SERVICE', '微信：velmora-library'),

  /** Who runs the application, at the foot of the personal centres; the version follows. */
  creditMn: setting('CREDIT_MN', 'Velmora ᠰᠣᠶᠣᠯ ᠤᠷᠠᠯᠢᠭ ᠂ ᠲᠠᠪᠴᠠᠩ\u202Fᠤᠨ ᠬᠡᠪᠯᠡᠯ\u202Fᠦᠨ ᠳ\u180Bᠤᠭᠠᠷ'),
  creditZh: setting('CREDIT_ZH', 'Velmora文化艺术 平台版本号'),
  /** The script of a web map service, with its key: loaded at the start when a build names one. */
  mapService: setting('MAP_SERVICE', ''),
  /** The national web site of filing records. */
  filingSite: setting('FILING_SITE', 'https://filing.library.example/'),

  apiterminal: setting('API_TERMINAL', 'Kqq_87651460LwpRhi'),
  fileLevel: setting('FILE_LEVEL', 'MZJ_9570_7'),
  mediaLevel: setting('MEDIA_LEVEL', 'VLM_2023_2'),

  /** The ten-digit number of the library that this build serves. */
  libraryNumber: setting('LIBRARY_NUMBER', '1000000028'),
  /** Sent beside share paths; most builds have none. */
  secondLibraryNumber: setting('SECOND_LIBRARY_NUMBER', ''),
  /** The library whose picture home stands in two columns. */
  columnsLibraryNumber: setting('COLUMNS_LIBRARY_NUMBER', ''),
  /** The id of the library whose book store the children's edition sells from: the platform's own, unless a build names another. */
  childBookStoreLibrary: setting('CHILD_BOOK_STORE_LIBRARY', '28'),

  /** The account of the markets' reviewers: while a version is in review, it signs in without a code. Empty: no such way in. */
  reviewTel: setting('REVIEW_TEL', env.VITE_BACKEND ? '' : '10000000000'),

  /** AES-128: sixteen ASCII characters each, the same on the back-end. */
  requestKey: setting('REQUEST_KEY', 'dev-request-key1'),
  requestVector: setting('REQUEST_VECTOR', 'dev-request-vec1'),
  responseKey: setting('RESPONSE_KEY', 'dev-response-ke1'),
  routeKey: setting('ROUTE_KEY', 'dev-route-key-01'),

  packageId: setting('PACKAGE_ID', 'org.library.reader'),
  version: setting('VERSION', '1.0.0'),

  /** Of a package for phones: its name, and how links begin that open it. Twelve characters are skipped there: eleven letters and ":", or nine and "://". */
  name: setting('NAME', '图书馆'),
  scheme: setting('SCHEME', 'library-app'),
  /** What WeChat knows the application by, and the web address that it comes back to on an iPhone. */
  weixinId: setting('WEIXIN_ID', 'wx0000000000000000'),
  weixinLink: setting('WEIXIN_LINK', 'https://store.library.example/app/'),
  /** Trades the code of a WeChat sign-in for the reader's profile: only a server may know the secret that this takes. */
  weixinProfile: setting('WEIXIN_PROFILE', env.VITE_BACKEND ? '' : '/backend/weixin/profile'),
}
