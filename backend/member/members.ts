import { settings } from '@/settings'
import { number, refuse, type Call } from '../endpoint'
import { portrait } from '../made/pictures'
import { state } from '../world'

export interface Member extends Record<string, unknown> {
  member_id: number
  /** Empty while no phone is bound. */
  tel: string
  nickname: string
  username: string
  /** Number of the library card. */
  card: string
  wx_img: string
  /** 2: VIP. */
  is_vip: 1 | 2
  /** Numbers of the libraries that the reader belongs to. */
  libraries: string[]
  other: { key: string, value: number[] }[]
}

const people = (): Member[] => [
  {
    member_id: 501, tel: '13800000001', libraries: [settings.libraryNumber, '1000000031', '1000000035'],
    nickname: '草原读者', username: 'ᠰᠠᠷᠠᠨ', card: 'A0000501', sex: 2, is_vip: 1, isauth: 1, qdcount: 6, user_type: 1, wx_img: '',
    other: [{ key: 'literature', value: [11, 13] }],
  },
  {
    member_id: 502, tel: '13800000002', libraries: [settings.libraryNumber],
    nickname: '', username: '包乌日娜', card: 'A0000502', sex: 2, is_vip: 2, end_time: '2027-02-18 08:00:00', isauth: 2, idcardname: '包乌日娜', idcard: '150102199001010021', qdcount: 0, user_type: 3, wx_img: portrait('member/502'),
    other: [],
  },
  {
    member_id: 503, tel: '', libraries: [settings.libraryNumber],
    nickname: 'ᠪᠠᠭᠠᠲᠤᠷ', username: '', card: 'A0000503', sex: 1, is_vip: 1, isauth: 1, qdcount: 1, user_type: 1, wx_img: portrait('member/503'),
    other: [],
  },
  {
    member_id: 504, tel: '13800000004', libraries: [settings.libraryNumber],
    nickname: '阿茹娜妈妈', username: '', card: 'A0000504', sex: 2, is_vip: 1, isauth: 1, qdcount: 3, user_type: 5, wx_img: portrait('member/504'),
    other: [],
  },
]

/** Everyone with an account; logins, settings and purchases change them. */
export const members = state(people)

/** Who asks; nobody without a login. */
export const guestOrMember = ({ params, world }: Call): Member | undefined =>
  members(world).find(({ member_id }) => member_id === number(params.member_id))

/** Who asks, for endpoints that need a login: `const { member_id } = memberOf(call)`. */
export function memberOf(call: Call): Member {
  const member = guestOrMember(call)
  if (!member) throw refuse({ mn: 'ᠨᠡᠪᠲᠡᠷᠡᠭᠡᠷᠡᠢ', zh: '请先登录' })
  return member
}
