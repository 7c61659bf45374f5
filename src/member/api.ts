import { settings } from '@/settings'
import type { WeixinProfile } from '@/platform'
import { $http, $httpsencrypt, memberId, type Params } from '@/core/clients'
import { store } from '@/core/store'
import type { Id, InterestGroup, Lang, MemberLibrary, MemberLogin, MemberRecord } from '@/core/store/types'
import { isTablet } from '@/core/navigation/visit'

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

export const askLibraries = (tel: string) => $httpsencrypt.post<OfferedLibrary[]>('api/web/v3/library/indexapp', { tel, type: 'app' })

export const askCode = (tel: string) => $http.post('api/web/v1/Alisms/code', { tel })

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
  })
}

/** 200: the number of the member whom the account belongs to; 201: it is bound to no number yet. */
export const checkAccount = (account: OutsideAccount) => $http.post<string>('api/web/v1/member/checkaccount', account)

/** Yields the bound number. */
export const bindNumber = (account: OutsideAccount, tel: string, code?: string) =>
  $http.post<string>('api/web/v1/member/bindingtelnews', { ...account, tel, code })

export const askInterests = () => $httpsencrypt.post<Omit<InterestGroup, 'value'>[]>('api/base/v3/custom/appindex')

export const saveInterests = (member_id: Id, other: string) =>
  $httpsencrypt.post('api/web/v3/member/memberotheredit', { member_id, other })

/** The WeChat account of a member who came with a phone number. */
export const bindWeixin = (lang: Lang, { headimgurl, nickname, openid, city, country, unionid, sex }: WeixinProfile) =>
  $http.post('api/web/v1/member/telbindingwx', {
    wx_img: headimgurl, nickname, openid, city, country, sex,
    ...(lang === 'mn' ? { unionid } : {}),
    lang: 'mn',
    member_id: memberId(),
    type: boundNumber(),
  })

export const deleteMember = (member_id: Id) => $http.post('api/web/v1/member/userlogout', { member_id })

/** The back-end compares the code that it sent to the member's phone. */
export const verifyCard = (card: { idcardname: string, idcard: string, code: string }) =>
  $httpsencrypt.post('api/web/v3/member/idcardauth', { member_id: memberId(), ...card })

export const unbindCard = (code: string) => $httpsencrypt.post('api/web/v3/member/idcardqxauth', { member_id: memberId(), code })

/** Pages of the application's own web site. */
export const agreements = {
  service: `${settings.downloadSite}ruvozazizodizizi.dodu`,
  privacy: `${settings.downloadSite}revevivuzizevovu.vuvo`,
  membership: `${settings.downloadSite}ridedidevovudize.zeza`,
}
