/** What several rooms and the back-end mean by the same word. Names are the back-end's. */

export type Lang = 'mn' | 'zh'
/** The reader's choice: the usual application, or the one for children. */
export type Mode = 'gbt' | 'cld'
/** The editions by their screens; that for children is in Chinese. */
export type Edition = Lang | 'child'
export type Id = number | string

/** A text of the back-end in both languages; some also have an English one. */
export interface Bilingual {
  mn: string
  zh: string
  en?: string
}

/** The same as a record has it, where a language may be missing, or the whole. */
export type Texts = Partial<Bilingual> | null | undefined

export interface LibraryProfile {
  library_num: string
  protocol?: string
  library_id: Id
  theme_color?: string
  personal_pic?: string
  sidebar_pic?: string
  details_pic?: string
  logo_icon?: string
  lat?: Id
  lon?: Id
  range?: Id
  QRcode?: string
  record_nolang?: Bilingual
}

export interface MemberLogin {
  member_id: Id
  login_id: Id
}

/** Where a member's parcels go. */
export interface Address {
  address_id: Id
  name: string
  tel: string
  /** Names of province, city and district. */
  addressstr?: string
  /** Street and number. */
  address: string
  /** 2: where nothing else is chosen */
  isdefault: Id
}

/** A library that the member belongs to, or joins with the next login. */
export interface MemberLibrary {
  library_id: Id
  /** Ten digits. */
  number: string
  /** The kind of platform that the library runs on. */
  pingtai: number
  name_lang: Omit<Bilingual, 'en'> & { en?: string | null }
}

/** The member as the device remembers it. */
export type MemberRecord = Record<string, unknown> & {
  member_id?: Id
  other?: InterestTags
  nickname?: string
  username?: string
  /** Number of the library card. */
  card?: string
  tel?: string
  wx_img?: string
  /** 1 male */
  sex?: Id
  /** 2: VIP */
  is_vip?: Id
  /** 2: verified with an identity card */
  isauth?: Id
  /** Days in a row on which the member came. */
  qdcount?: Id
}

/** Keys are `threetype_` and the number of the outside service. */
export type ThirdPartyTokens = Record<`threetype_${string}`, string>

export type InterestTags = { key: Id, value: Id[] }[]

/** A group of interests that the library offers, and those of it that the reader chose. */
export interface InterestGroup {
  key: Id
  custom_id: Id
  alislang: Bilingual
  child?: { custom_id: Id, titlelang: Bilingual }[] | null
  value: Id[]
}

export interface MenuParameter {
  key: string
  val: unknown
}

export interface MenuAccessRule {
  sharetype: string | string[]
  devicewhite?: string[]
  ipwhite?: string[]
  lat?: Id
  lon?: Id
  range?: Id
}

export interface MenuItem {
  index_id: Id
  index_ids?: Id
  name: string
  isname?: number
  path: string
  parameter?: MenuParameter[]
  children?: MenuItem[]
  child?: MenuItem[]
  islink?: number
  istoxq?: Id
  listnum?: Id
  is_vip?: number
  /** 1 both languages, 2 Mongolian, 3 Chinese */
  lang: 1 | 2 | 3
  /** 1 standard edition, 2 children's */
  version: 1 | 2
  type: number
  icon?: string
  img?: string
  zyimg?: string
  threetype?: Id
  placeholder?: number
  sharetype?: string | string[]
  isfhidcard?: number
  lib?: MenuAccessRule[]
}

/** What a sound's id counts: a live station, an audio book or a talk on one, a song, a recitation, an item of the video database, a dictionary's sound. */
export type SoundKind = 'station' | 'listenBook' | 'song' | 'recitation' | 'video' | 'dictionary'

export interface NowPlaying {
  kind: SoundKind
  id: Id
  name: string
  img?: string
  url: string
  /** How long it takes, as text. */
  voratime?: string
  work_id?: Id
  /** The language it is spoken in, where there are several. */
  cinner?: string
  /** The screen that shows the item. */
  path?: Bilingual
  pathquery?: Record<string, unknown>
}

/** What the store holds while a screen plays the item with controls of its own. */
export interface PlayedByScreen {
  param: Pick<NowPlaying, 'name' | 'id'>
  name?: undefined
}

export interface RadioItem {
  id: Id
  name: string
  img?: string
  /** The live stream, HLS. */
  url: string
  /** The list of stations that it was started from. */
  path: string
  pathquery?: Record<string, unknown>
}

/** What a reader looks at: a piece of what is read, and how much of the piece lies before that point. */
export interface ReadingPlace {
  piece: number
  x: number
  y: number
}

/** A payment that went to the phone, and neither failed nor was cancelled. It counts for an hour. */
export interface OpenPayment {
  order_num: string
  /** How much of a video topic may be watched. */
  timeall?: Id
  /** What it buys, and its order: the same isn't sold again without a question. */
  things: string[]
  ledger: 'orders' | 'digitalOrders' | 'recharges'
  /** In ms; each try at an order has its own. */
  begun: number
  /** Who says that it was paid. */
  paid: 'nobody' | 'phone' | 'back-end'
}

/** The page that a text was left at. */
export interface TextLeft {
  book_id: Id
  content_id: Id
  /** None at the beginning of the page. */
  place?: ReadingPlace | null
  /** The page that opens the text. */
  opened: Id
}

export interface ShareContent {
  title: string
  imgUrl: string | string[]
  desc: string
}

export interface BookSearchCondition {
  title: string
  name: string
  category_id: Id
  category_name: string
  culture_id: Id
  culture_name: string
  press_id: Id
  press_name: string
  isbn: string
  author: string
  start_time: string
  end_time: string
  book_type: Id
  resourceclass_id: Id
  class_name: string
  awardclass_id: Id
  subject: string
  custom_id: Id
  /** Set by the title bar that searched. */
  library_id?: Id
  type?: number
  bookShop?: boolean
}

export interface LanguageOption {
  id: Lang
  name: string
  /** Greyed, can't be chosen. */
  dis?: boolean | number
}

/** An edition that the library offers, with its languages. */
export interface EditionOption {
  id: Mode
  name: string
  dis?: boolean | number
  child: LanguageOption[]
}

/** Rows of the home sections. */
export interface Slide {
  img: string
  islink?: number
  path?: Bilingual
  threetype?: Id
}

export interface AwardClass {
  class_id: Id
  titlelang?: Bilingual
}

export interface HomeActivity {
  activity_id: Id
  /** 1 check-in, 2 knowledge competition */
  type: number
  imglang?: Bilingual
  /** Backgrounds of the check-in poster. */
  imgs?: { url: string }[]
  lat?: Id
  lon?: Id
  range?: Id
}

/** A quiz that is held for a while, at a place. Pictures and colours are its organiser's. */
export interface QuizActivity extends HomeActivity {
  /** Seconds for each question. */
  time?: Id
  /** Local times. */
  start_time?: string
  end_time?: string
  /** Who has the last word on its rules. */
  explainlang?: Texts
  /** Behind its entry, behind its questions, behind its ranking. */
  public_bg?: string
  public_xq?: string
  public_rank?: string
  /** Its poster. */
  public_index?: string
  /** The code that leads to its service. */
  public_kf?: string
  /** The colour of words, and that of buttons. */
  public_zicolor?: string
  app_butcolor?: string
}

export interface HomeBook {
  book_id: Id
  img: string
  name_lang?: Bilingual
  dataname?: Bilingual
  library_id?: Id
  library_lx?: Id
}

export interface RecommendedAudio {
  /** 1 audio book, 2 book talk, 3 song, 4 recitation */
  type: 1 | 2 | 3 | 4
  book_annex_id?: Id
  book_id?: Id
  song_annex_id?: Id
  song_base_id?: Id
  material_id?: Id
  work_id?: Id
  titlelang?: Bilingual
  authorlist?: { name: Bilingual }[]
  authorlang?: Bilingual
  /** Encrypted, like the address of a recitation. */
  img?: string
  url?: string
  voratime?: string
  /** 1 must be bought */
  ispay?: number
}
