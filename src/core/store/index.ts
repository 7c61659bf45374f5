import { createPinia, defineStore } from 'pinia'
import { readJson, readText, removeText, writeJson, writeText } from './storage'
import type {
  Address, AwardClass, BookSearchCondition, EditionOption, HomeActivity, HomeBook, Id, InterestGroup, InterestTags, Lang, LibraryProfile, MemberLogin, Mode,
  MemberRecord, MenuItem, NowPlaying, OpenPayment, PlayedByScreen, QuizActivity, RadioItem, RecommendedAudio, ShareContent, Slide, TextLeft, ThirdPartyTokens,
} from './types'

interface Field<T> {
  /** The first value: what the device kept, or the empty one. */
  initial: () => T
  empty: () => T
  key?: string
  /** Texts are stored as they are, everything else as JSON. */
  plain?: boolean
}

const memory = <T>(value: T): Field<T> => {
  const empty = () => JSON.parse(JSON.stringify(value)) as T
  return { initial: empty, empty }
}

const text = <T extends string | null>(key: string, value: T): Field<T> => ({
  initial: () => (readText(key) as T) || value,
  empty: () => value,
  key,
  plain: true,
})

const json = <T>(key: string, value: T): Field<T> => {
  const empty = () => JSON.parse(JSON.stringify(value)) as T
  return { initial: () => readJson<T>(key) ?? empty(), empty, key }
}

const menu = (key: string) => json<MenuItem[]>(key, [])
/** Rows of a home section, kept so that the home is full at once on the next start. */
const section = <Row>(key: string) => json<Row[]>(key, [])

export const blankSearch = (): BookSearchCondition => ({
  title: '', name: '', category_id: '', category_name: '', culture_id: '', culture_name: '', press_id: '', press_name: '',
  isbn: '', author: '', start_time: '', end_time: '', book_type: '', resourceclass_id: '', class_name: '', awardclass_id: '',
  subject: '', custom_id: '',
})

type Row = Record<string, unknown>

/** Every field of the store: where its first value comes from, and so where `keep` puts it. */
const fields = {
  search: memory<BookSearchCondition | null>(blankSearch()),
  searchAuthor: memory({ name: '' }),

  uuid: text<string | null>('uuid', ''),
  network: memory<string | null>(null),
  wificode: memory<string | null>(null),
  latlon: memory<string | null>(null),
  /** The records have a place for it; nobody fills it so far. */
  ip: memory<string | null>(null),
  appterminallx: memory<string | null>(null),
  apptype: memory<string | null>(null),
  clientIp: memory<string | null>(null),

  lang: text<Lang>('lang', 'zh'),
  mode_version: text<Mode | null>('mode_version', null),
  modeList: json<EditionOption[]>('modeList', []),
  fontSizePer: text<string>('fontSizePer', '62.5%'),
  ScreenStatus: memory<'portrait' | 'landscape'>('portrait'),
  langNewArr: json<Row[]>('langNewArr', []),

  theme_color: json<LibraryProfile | null>('theme_color', null),
  userInfos: json<MemberRecord | null>('userInfos', null),
  userInfoMemberId: { ...memory<Id | null>(null), initial: () => readJson<MemberLogin>('userInfoMemberId')?.member_id ?? null } satisfies Field<Id | null>,
  outUserInfo: json<ThirdPartyTokens | null>('outUserInfo', null),
  EVPI: json<InterestTags>('EVPI', []),
  evpiList: json<InterestGroup[]>('evpiList', []),
  Defaultaddress: json<Address | null | ''>('Defaultaddress', null),
  openPayments: json<OpenPayment[]>('openPayments', []),
  devicecode: json<string[]>('devicecode', []),
  /** The start page reads it from the device. */
  iconUrl: text<string | null>('iconlink', null),

  allMenu: menu('allMenu'),
  footerList: menu('footerdata'),
  recommendation: menu('recommendation'),
  indexList: menu('indexList'),
  indexBanner: menu('indexBanner'),
  indexJptj: menu('indexJptj'),
  indexMyll: menu('indexMyll'),
  indexAudiotj: menu('indexAudiotj'),
  indexJx: menu('indexJx'),
  padHpIndex: menu('padHpIndex'),
  childFooterList: menu('childFooterList'),
  childIndex: menu('childIndex'),

  advertisement: section<Slide>('advertisement'),
  advertisementZh: section<Slide>('advertisementZh'),
  activeList: section<HomeActivity>('activeList'),
  activeListZh: section<HomeActivity>('activeListZh'),
  bookListOne: section<HomeBook>('bookListOne'),
  bookListOneZh: section<HomeBook>('bookListOneZh'),
  bookListTwomn: section<HomeBook>('bookListTwomn'),
  bookListTwozh: section<HomeBook>('bookListTwozh'),
  prizeList_index: section<AwardClass>('prizeList_index'),
  prizeList_indexZh: section<AwardClass>('prizeList_indexZh'),
  audibleListMn: section<RecommendedAudio>('audibleListMn'),
  audibleListZh: section<RecommendedAudio>('audibleListZh'),

  hospitalList: memory<Row[]>([]),
  symptomList: memory<Row[]>([]),
  prizeList: memory<Row[]>([]),
  periodicalList: memory<Row[]>([]),
  initialListMn: memory<Row[]>([]),
  initialListZh: memory<Row[]>([]),

  showRadio: memory(false),
  RadioInfor: memory<RadioItem | '' | null>(''),
  isPlayRadio: memory(false),

  shareCoent: memory<ShareContent>({ title: '', imgUrl: '', desc: '' }),
  showRightTopMenu: memory(false),
  showSearchAll: memory(false),
  fromqueryInforZh: memory(''),
  books: json<TextLeft[]>('books', []),
  isclick: memory(false),
  /** The quiz that was opened last. */
  ExInfor: { ...memory<QuizActivity | ''>(''), initial: () => readJson<QuizActivity>('ExInfor', sessionStorage) ?? '' } satisfies Field<QuizActivity | ''>,

  /* Part of the state that is saved and known by name; no screen reads them. */
  searchzh: memory<Row>({ searchtype: 1, status: '1', keyword: '', page: 0, type: 2, library_id: null }),
  doctorSearch: memory<{ hospital_id: Id, keshi_id: Id, job_title_id: Id }>({ hospital_id: '', keshi_id: '', job_title_id: '' }),
  library_id: { ...memory<Id | null>(null), initial: () => readJson<LibraryProfile>('theme_color')?.library_id ?? null } satisfies Field<Id | null>,
  fromqueryInfor: memory(''),
  content_id: memory<Id | null>(null),
  diseasesClassList: memory<Row[]>([]),
  diseasesClassListZh: memory<Row[]>([]),
  classNumberZh: memory<Row[]>([]),
  classNumberMn: memory<Row[]>([]),
  refresh: memory<number | boolean>(false),
  showBgmusic: memory(false),
  audioInfor: memory<NowPlaying | PlayedByScreen | '' | null>(''),
  isPlayAudio: memory(false),
  canPlayRadio: memory(false),
}

type Fields = typeof fields
export type State = { [Name in keyof Fields]: ReturnType<Fields[Name]['initial']> }

const names = Object.keys(fields) as (keyof State)[]

/** What this run has read or set: the device keeps a lot, and a screen needs little of it. */
let known: Partial<Record<keyof State, unknown>>

function initialState() {
  known = {}
  return Object.defineProperties({}, Object.fromEntries(names.map((name) => [name, {
    get: () => (name in known ? known[name] : (known[name] = fields[name].initial())),
    set: (value: unknown) => (known[name] = value),
    enumerable: true,
  }]))) as State
}

const useStore = defineStore('store', {
  state: initialState,
  actions: {
    /** Sets a field and keeps it on the device; an empty value forgets it. What is there already is neither drawn nor written anew. */
    keep<Name extends keyof State>(name: Name, value: State[Name]) {
      const { key, plain }: Field<unknown> = fields[name]
      if (!key) throw new Error(`The field ${name} isn't kept on the device`)
      const textOf = (some: unknown) => (plain ? String(some) : JSON.stringify(some))
      const written = textOf(value)
      if (readText(key) === written && (!(name in known) || textOf(known[name]) === written)) return
      (this as State)[name] = value
      if (value === null || value === '') removeText(key)
      else writeText(key, written)
    },

    /** Empties a field, here and on the device. */
    forget<Name extends keyof State>(name: Name) {
      const { empty, key } = fields[name] as Field<State[Name]>
      (this as State)[name] = empty()
      if (key) removeText(key)
    },

    /** Binds the library's id; the profile itself is a field of its own. */
    increment(profile: LibraryProfile) {
      this.library_id = profile.library_id
    },

    SET_DefaultAddress(address: Address | null | '') {
      this.keep('Defaultaddress', address)
    },

    /** Known by name as well; lists of doctors are told in their address what they are searched for. */
    SET_doctorSearch({ hospital_id, keshi_id, job_title_id }: State['doctorSearch']) {
      Object.assign(this.doctorSearch, { hospital_id, keshi_id, job_title_id })
    },

    SET_shareCoent({ title, imgUrl, desc }: Partial<ShareContent>) {
      Object.assign(this.shareCoent, { title: title || '', imgUrl: imgUrl?.length ? imgUrl : '', desc: desc || '' })
    },

    /** Brings back what the page held before it was reloaded. */
    restore() {
      const saved = readJson<Partial<State>>('store', sessionStorage)
      if (saved) this.$patch((state) => Object.assign(state, saved, { isclick: false }))
    },

    save() {
      writeJson('store', known, sessionStorage)
    },
  },
})

export const pinia = createPinia()

/** The one store. Screens read its fields; code outside screens imports it just the same. */
export const store = useStore(pinia)

/** The library that this application serves; empty until it is known. */
export const boundLibrary = (): Id => store.theme_color?.library_id ?? ''
