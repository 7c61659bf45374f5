import type { WeixinProfile } from '@/platform'
import { $http, $httpsencrypt, memberId, patience, type Params } from '@/core/clients'
import { boundLibrary, store } from '@/core/store'
import type { Bilingual, Id, InterestGroup, Lang, MemberLibrary, MemberLogin, MemberRecord } from '@/core/store/types'
import { isTablet } from '@/core/navigation/visit'
import type { MemberRecordLine, Source } from './records/lists'

/** A library that a number belongs to (`checked`) or may join. */
export interface OfferedLibrary extends MemberLibrary {
  checked: boolean
}

/** What an outside service told of the reader, as the account check and the phone binding send it. */
export interface OutsideAccount extends Params {
  /** 1 WeChat, 2 Apple */
  logintype: 1 | 2
  istel: 2
  lang: 'mn'
  type: string | null
}

export interface LoginRequest {
  tel: string
  code?: string
  library_num: MemberLibrary[]
}

const boundNumber = () => store.theme_color?.library_num ?? null

export const outsideAccount = (logintype: 1 | 2, members: Params): OutsideAccount =>
  ({ ...members, lang: 'mn', type: boundNumber(), logintype, istel: 2 })

export const askLibraries = (tel: string) =>
  $httpsencrypt.post<OfferedLibrary[]>('api/web/v3/library/indexapp', { tel, type: 'app' }, { timeout: patience })

export const askCode = (tel: string) => $http.post('api/web/v1/Alisms/code', { tel }, { press: true })

/** The back-end compares the code; an account that it has just confirmed needs none. */
export function askLogin({ tel, code, library_num }: LoginRequest) {
  const [lat = '', lon = ''] = (store.latlon ?? '').split(',')
  return $http.post<(MemberRecord & MemberLogin) | null>('api/web/v1/member/tellogins', {
    tel,
    type: boundNumber(),
    lang: store.lang,
    device_number: store.uuid,
    library_list: JSON.stringify(library_num),
    lon,
    lat,
    appterminallx: store.appterminallx,
    appway: isTablet() ? 20 : 1,
    code,
    other: store.EVPI.length ? JSON.stringify(store.EVPI) : '',
  }, { once: true, timeout: 30_000 })
}

/** 200: the number of the member whom the account belongs to; 201: it is bound to no number yet. */
export const checkAccount = (account: OutsideAccount) => $http.post<string>('api/web/v1/member/checkaccount', account)

/** Yields the bound number. */
export const bindNumber = (account: OutsideAccount, tel: string, code?: string) =>
  $http.post<string>('api/web/v1/member/bindingtelnews', { ...account, tel, code })

export const askInterests = () => $httpsencrypt.post<Omit<InterestGroup, 'value'>[]>('api/base/v3/custom/appindex', undefined, { timeout: patience })

export const saveInterests = (member_id: Id, other: string) =>
  $httpsencrypt.post('api/web/v3/member/memberotheredit', { member_id, other }, { press: true })

/** The WeChat account of a member who came with a phone number. */
export const bindWeixin = (lang: Lang, { headimgurl, nickname, openid, city, country, unionid, sex }: WeixinProfile) =>
  $http.post('api/web/v1/member/telbindingwx', {
    wx_img: headimgurl, nickname, openid, city, country, sex,
    ...(lang === 'mn' ? { unionid } : {}),
    lang: 'mn',
    member_id: memberId(),
    type: boundNumber(),
  }, { press: true })

export const deleteMember = (member_id: Id) => $http.post('api/web/v1/member/userlogout', { member_id })

/** The back-end compares the code that it sent to the member's phone. */
export const verifyCard = (card: { idcardname: string, idcard: string, code: string }) =>
  $httpsencrypt.post('api/web/v3/member/idcardauth', { member_id: memberId(), ...card }, { press: true })

export const unbindCard = (code: string) => $httpsencrypt.post('api/web/v3/member/idcardqxauth', { member_id: memberId(), code }, { press: true })

const records: Record<Source, string> = {
  collected: 'api/web/v1/BookContent/keep_list',
  read: 'api/web/v1/BookContent/read_list',
  borrowed: 'api/web/v1/member/LibraryUserBorrowing',
  reserved: 'api/web/v1/member/LibraryUserReservation',
  returned: 'api/web/v1/member/LibraryUserBorrowData',
}
export const askRecords = (source: Source, condition: Params) => $http.get<MemberRecordLine[]>(records[source], { params: condition })

export const removeFromCollection = ({ book_id, member_id, type, library_id }: MemberRecordLine) =>
  $http.post('api/web/v1/BookContent/keep_del', { book_id, member_id, type, library_id })

/** A book that the member has looked at. */
export interface Visit {
  book_id: Id
  library_id: Id
  library_lx: Id
  img?: string
  dataname?: Bilingual
  created_at?: string | null
}
export const askVisits = (condition: Params) => $http.get<Visit[]>('api/web/v1/pageviews/pageviewsUserMy', { params: condition })

/** A library elsewhere; its web site is 0 or empty when it has none. */
export interface LinkedLibrary {
  img: string
  titlelang: Bilingual
  url: string | 0
}
export const askLibrariesElsewhere = (condition: Params) => $http.get<LinkedLibrary[]>('api/web/v1/nationallibrary/index', { params: condition })

/** What the library says of itself; markup. */
export interface LibraryRecord {
  content?: string
  content_lang?: Partial<Bilingual>
}
export const askLibrary = () => $http.get<LibraryRecord | null>(`api/web/v1/library/finds/${boundLibrary()}`)
