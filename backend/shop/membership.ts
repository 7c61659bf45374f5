import { memberOf } from '../member/members'
import { number, paged, refuse, type Endpoint, type Endpoints } from '../endpoint'
import { state } from '../world'
import { bill, clock, newOrder } from './orders'

const says = (mn: string, zh: string, days: number) => ({
  mn: `<p>${mn}</p><p>ᠭᠡᠰᠢᠭᠦᠨ\u202Fᠦ ᠨᠣᠮ᠂ ᠰᠣᠨᠣᠰᠳᠠᠭ ᠨᠣᠮ\u202Fᠢ ᠴᠥᠮ ᠦᠵᠡᠨ\u180Eᠡ᠃</p>`,
  zh: `<p>${zh}</p><ul><li>阅读珍本文献等会员专享图书</li><li>收听全部听书专题</li><li>自支付之日起 ${days} 天有效，可累加，不自动续费</li></ul>`,
})

/** Memberships for sale: what they cost now, and what they cost otherwise. */
const packages = [
  { id: 1, days: 31, titlelang: { mn: 'ᠨᠢᠭᠡ ᠰᠠᠷ\u180Eᠠ', zh: '月度会员' }, disprice: '12.00', money: '18.00', contentlang: says('ᠨᠢᠭᠡ ᠰᠠᠷ\u180Eᠠ\u202Fᠶᠢᠨ ᠭᠡᠰᠢᠭᠦᠨ᠃', '先用一个月，看看喜不喜欢。', 31) },
  { id: 2, days: 92, titlelang: { mn: 'ᠭᠤᠷᠪᠠᠨ ᠰᠠᠷ\u180Eᠠ', zh: '季度会员' }, disprice: '30.00', money: '54.00', contentlang: says('ᠭᠤᠷᠪᠠᠨ ᠰᠠᠷ\u180Eᠠ\u202Fᠶᠢᠨ ᠭᠡᠰᠢᠭᠦᠨ᠃', '一个季节，读完一个书架。', 92) },
  { id: 3, days: 365, titlelang: { mn: 'ᠨᠢᠭᠡ ᠵᠢᠯ', zh: '年度会员' }, disprice: '98.00', money: '216.00', contentlang: says('ᠨᠢᠭᠡ ᠵᠢᠯ\u202Fᠦᠨ ᠭᠡᠰᠢᠭᠦᠨ᠃', '每天不到三角钱，读一整年。', 365) },
  { id: 4, days: 730, titlelang: { mn: 'ᠬᠣᠶᠠᠷ ᠵᠢᠯ', zh: '两年会员' }, disprice: '0.00', money: '188.00', contentlang: says('ᠬᠣᠶᠠᠷ ᠵᠢᠯ\u202Fᠦᠨ ᠭᠡᠰᠢᠭᠦᠨ᠃', '陪您度过两个冬天。', 730) },
]

interface Recharge {
  member_id: number
  order_num: string
  /** What was paid for it. */
  money: string
  /** 1 given by the library, 2 paid */
  lx: 1 | 2
  start_time: string
  end_time: string
  updated_at: string
}

const day = 86_400_000
const after = (from: string, days: number) => `${new Date(Date.parse(from.slice(0, 10)) + days * day).toISOString().slice(0, 10)}${from.slice(10)}`

/** One reader has been a member for three years, a quarter at a time. */
const recharges = state(() => Array.from({ length: 12 }, (_, index): Recharge => {
  const start_time = after('2024-02-10 08:00:00', index * 92)
  return { member_id: 502, order_num: newOrder().number, money: index ? '30.00' : '0.00', lx: index ? 2 : 1, start_time, end_time: after(start_time, 92), updated_at: start_time }
}))

/** A membership that still runs is prolonged. */
const buy: Endpoint = (call) => {
  const member = memberOf(call)
  const chosen = packages.find(({ id }) => id === number(call.params.id))
  if (!chosen) throw refuse({ mn: 'ᠵᠣᠭᠣᠰ ᠨᠡᠮᠡᠬᠦ ᠬᠡᠯᠪᠡᠷᠢ ᠦᠭᠡᠢ', zh: '没有这种会员' })
  const order_num = newOrder().number
  const money = Number(chosen.disprice) ? chosen.disprice : chosen.money
  return bill(call.world, order_num, member.member_id, () => {
    const now = clock()
    const running = member.is_vip === 2 && String(member.end_time ?? '')
    const start_time = running && running > now ? running : now
    const end_time = after(start_time, chosen.days)
    recharges(call.world).push({ member_id: member.member_id, order_num, money, lx: 2, start_time, end_time, updated_at: now })
    Object.assign(member, { is_vip: 2, end_time })
  }, money)
}

export const membership: Endpoints = {
  'api/web/v1/vlmrechargerecord/combolist': () => packages,
  'api/web/v1/vlmrechargerecord/index': (call) => {
    const { member_id } = memberOf(call)
    return paged(recharges(call.world).filter((known) => known.member_id === member_id).toReversed(), call.params)
  },
  'api/web/v1/vlmrechargerecord/vlmapppay': buy,
  'api/web/v1/vlmrechargerecord/vlmfind': () => null,
}
