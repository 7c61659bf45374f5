/*
 * Runs the readers' accounts: codes, sign-in, links to outside accounts, identity data, interests
 * and deletion. Logins, sent codes, confirmed numbers and account links are kept per world, beside
 * the array of members. Signing in by code takes sendCode first and then logIn, which checks the
 * code and finds or creates the member. With an outside account, checkAccount or bindNumber marks
 * the number as confirmed, and the next logIn uses up that mark instead of a code.
 */
import { settings } from '@/settings'
import { libraries } from '../core/libraries'
import { memberOf, members, type Member } from './members'
import { Accepted, Media, number, refuse, text, type Call, type Endpoint, type Endpoints } from '../endpoint'
import { testCode } from './sms'
import { state } from '../world'

/**
 * Keyed by login_id. Signing out only fills quit_at and leaves the entry in place, because new ids
 * are counted from the size of this map.
 */
const logins = state(() => new Map<number, { member_id: number, quit_at: string }>())

/** When codes were sent to a number. */
const sent = state(() => new Map<string, number[]>())

/** Numbers that an outside account or a code has just confirmed: each signs in once without a code. */
const confirmed = state(() => new Set<string>())

/** Outside accounts and their members; one has no phone yet, and accounts that aren't here belong to nobody. */
const accounts = state(() => new Map([['weixin-known', 501], ['apple-known', 502], ['weixin-new', 503]]))

/**
 * Members without a phone have an empty tel, so the check for '' keeps a blank request from
 * matching one of them.
 */
const withNumber = ({ world }: Call, tel: string) => members(world).find((member) => tel !== '' && member.tel === tel)

const hour = 3_600_000
const codesAnHour = 5

const sendCode: Endpoint = ({ params, world }) => {
  const tel = text(params.tel)
  // Only the past hour counts, and older times drop out when the list is stored again. After five
  // sendings within an hour the sixth is refused; a refused request isn't recorded, so it doesn't
  // prolong the wait.
  const lately = (sent(world).get(tel) ?? []).filter((at) => Date.now() - at < hour)
  if (!/^\d{11}$/.test(tel)) throw refuse({ mn: 'ᠳ\u180Bᠤᠭᠠᠷ ᠪᠤᠷᠤᠭᠤ', zh: '手机号不正确' })
  if (lately.length >= codesAnHour) throw refuse({ mn: 'ᠳᠡᠩᠳᠡᠭᠦᠦ ᠣᠯᠠᠨ ᠤᠳᠠᠭ\u180Eᠠ', zh: '验证码发送过于频繁' })
  sent(world).set(tel, [...lately, Date.now()])
  return null
}

/** The reviewers' account needs no code while the version is in review. */
const isReview = ({ params }: Call) => settings.reviewTel !== '' && text(params.tel) === settings.reviewTel && text(params.appstatus) === '1'

/**
 * Wants the right code and at least one recorded sending to the number. verify and unverify hand
 * in the member's own tel, so a number in their request doesn't count.
 */
function checkCode({ params, world }: Call, tel = text(params.tel)) {
  if (text(params.code) !== testCode || !sent(world).get(tel)?.length) throw refuse({ mn: 'ᠪᠠᠲᠤᠯᠠᠬᠤ ᠺᠣᠳ\u180B ᠪᠤᠷᠤᠭᠤ', zh: '验证码不正确' })
}

function join({ world }: Call, tel: string): Member {
  // Continues from the highest id and never starts below 501: with members 501 to 504 the next one
  // is 505.
  const member_id = 1 + Math.max(500, ...members(world).map((member) => member.member_id))
  const member: Member = {
    member_id, tel, libraries: [settings.libraryNumber], other: [], card: `A0000${member_id}`,
    nickname: '', username: '', sex: 0, is_vip: 1, isauth: 1, qdcount: 0, user_type: 1, wx_img: '',
  }
  members(world).push(member)
  return member
}

/**
 * Empty text counts as an empty list, and so does JSON that holds something other than an array.
 * Malformed JSON makes JSON.parse throw.
 */
function readList(json: unknown): Record<string, unknown>[] {
  const value: unknown = JSON.parse(text(json) || '[]')
  return Array.isArray(value) ? value : []
}

/**
 * An interest whose value is no array keeps its key and gets an empty list.
 */
const interestsIn = (json: unknown): Member['other'] =>
  readList(json).map(({ key, value }) => ({ key: text(key), value: Array.isArray(value) ? value.map(number) : [] }))

const logIn: Endpoint = (call) => {
  const { world, params } = call
  const tel = text(params.tel)
  // delete reports whether the number was marked and removes the mark at once, so a mark serves
  // for a single sign-in. The other two checks run only when there was none.
  if (!confirmed(world).delete(tel) && !isReview(call)) checkCode(call)
  const member = withNumber(call, tel) ?? join(call, tel)
  const chosen = readList(params.library_list).map((library) => text(library.number))
  // Signing in adds libraries and takes none away. The set drops duplicates and keeps the earlier
  // ones first.
  member.libraries = [...new Set([...member.libraries, ...chosen])]
  const other = interestsIn(params.other)
  // An empty list leaves the stored interests alone, unlike saveInterests, which replaces them
  // even with nothing.
  if (other.length) member.other = other
  // The first login of a world gets 9001, the second 9002.
  const login_id = 9001 + logins(world).size
  logins(world).set(login_id, { member_id: member.member_id, quit_at: '' })
  return { ...member, login_id }
}

/**
 * The appid stands in when openid is missing or empty.
 */
const accountOf = ({ params }: Call) => text(params.openid || params.appid)

const checkAccount: Endpoint = (call) => {
  const { world } = call
  // An unknown account finds no member, and a member without a phone has an empty tel, so both end
  // in Accepted below. weixin-known leads to member 501 and a number, weixin-new to member 503,
  // who has none yet.
  const tel = members(world).find(({ member_id }) => member_id === accounts(world).get(accountOf(call)))?.tel
  if (!tel) return new Accepted(null)
  confirmed(world).add(tel)
  return tel
}

const bindNumber: Endpoint = (call) => {
  const { world } = call
  if (!isReview(call)) checkCode(call)
  const tel = text(call.params.tel)
  const waiting = members(world).find((member) => !member.tel && member.member_id === accounts(world).get(accountOf(call)))
  // The order decides who receives the account: the member who already has the number, then the
  // one without a phone who is linked to it, then a new member.
  const member = withNumber(call, tel) ?? waiting ?? join(call, tel)
  member.tel = tel
  accounts(world).set(accountOf(call), member.member_id)
  // Lets the sign-in that follows pass without another code.
  confirmed(world).add(tel)
  return tel
}

const bindWeixin: Endpoint = (call) => {
  const { wx_img, nickname } = call.params
  const member = memberOf(call)
  const owner = accounts(call.world).get(accountOf(call))
  // Stops before anything is changed. Linking the same account to the same member again is allowed
  // and refreshes the picture and nickname.
  if (owner && owner !== member.member_id) throw refuse({ mn: 'ᠡᠨᠡ ᠸᠢᠴᠠᠲ ᠥᠭᠡᠷ\u180Eᠡ ᠳᠠᠩᠰᠠ\u202Fᠲᠠᠢ ᠬᠣᠯᠪᠣᠭᠳᠠᠭᠰᠠᠨ ᠪᠠᠶᠢᠨ\u180Eᠠ', zh: '该微信号已绑定其他账号' })
  accounts(call.world).set(accountOf(call), member.member_id)
  Object.assign(member, { wx_img: text(wx_img), nickname: text(nickname) })
  return new Accepted(null, 201, { mn: 'ᠠᠮᠵᠢᠯᠲᠠ\u202Fᠲᠠᠢ ᠬᠣᠯᠪᠣᠪᠠ', zh: '绑定成功' })
}

/** Trades the code of a sign-in for the reader as WeChat knows them, in WeChat's own words. */
const weixinProfile: Endpoint = ({ params }) => new Media('application/json', JSON.stringify({
  openid: `weixin-${text(params.code)}`, unionid: '', nickname: '新读者', sex: 2, city: '通辽', country: '中国', headimgurl: '',
}), 0)

const verify: Endpoint = (call) => {
  const member = memberOf(call)
  checkCode(call, member.tel)
  // isauth 2 goes with a stored name and card; unverify sets it back to 1 and blanks both.
  Object.assign(member, { isauth: 2, idcardname: text(call.params.idcardname), idcard: text(call.params.idcard) })
  return null
}

const unverify: Endpoint = (call) => {
  const member = memberOf(call)
  checkCode(call, member.tel)
  Object.assign(member, { isauth: 1, idcardname: '', idcard: '' })
  return null
}

/** The account goes with everything that names it. */
const deleteMember: Endpoint = (call) => {
  const { member_id } = memberOf(call)
  const all = members(call.world)
  // The array is the shared state itself, so it is emptied and refilled in place. The filtered
  // copy is complete before splice begins to remove anything.
  all.splice(0, all.length, ...all.filter((member) => member.member_id !== member_id))
  return null
}

const signOut: Endpoint = ({ params, world }) => {
  const login = logins(world).get(number(params.login_id))
  // An unknown login is passed over, and the answer is null all the same.
  if (login) login.quit_at = new Date().toISOString()
  return null
}

const offered: Endpoint = (call) => {
  // A number that belongs to nobody gives an empty list, so the libraries all come back unchecked.
  const joined = withNumber(call, text(call.params.tel))?.libraries ?? []
  return libraries.map(({ library_id, number: own, pingtai, name_lang }) => ({ library_id, number: own, pingtai, name_lang, checked: joined.includes(own) }))
}

const tag = (custom_id: number, mn: string, zh: string) => ({ custom_id, titlelang: { mn, zh } })

/**
 * custom_id of a child begins with its parent's digit, and members store these ids under the
 * parent's key. A group without children has null, not an empty array.
 */
const interests = [
  { key: 'literature', custom_id: 1, alislang: { mn: 'ᠤᠳᠬ\u180Eᠠ ᠵᠣᠬᠢᠶᠠᠯ', zh: '文学' }, child: [
    tag(11, 'ᠷᠣᠮᠠᠨ', '小说'), tag(12, 'ᠰᠢᠯᠦᠭ', '诗歌'), tag(13, 'ᠦᠯᠢᠭᠡᠷ', '故事'), tag(14, 'ᠲᠤᠤᠯᠢ', '史诗'),
  ] },
  { key: 'history', custom_id: 2, alislang: { mn: 'ᠲᠡᠦᠬᠡ', zh: '历史' }, child: [
    tag(21, 'ᠮᠣᠩᠭᠣᠯ ᠲᠡᠦᠬᠡ', '蒙古历史'), tag(22, 'ᠨᠠᠮᠲᠠᠷ', '人物传记'), tag(23, 'ᠰᠣᠶᠣᠯ\u202Fᠤᠨ ᠥᠪ', '文化遗产'),
  ] },
  { key: 'music', custom_id: 3, alislang: { mn: 'ᠳᠠᠭᠤᠤ ᠬᠥᠭᠵᠢᠮ', zh: '音乐' }, child: [
    tag(31, 'ᠤᠷᠲᠤ\u202Fᠶᠢᠨ ᠳᠠᠭᠤᠤ', '长调'), tag(32, 'ᠮᠣᠷᠢᠨ ᠬᠤᠭᠤᠷ', '马头琴'), tag(33, 'ᠬᠥᠭᠡᠮᠡᠢ', '呼麦'),
  ] },
  { key: 'health', custom_id: 4, alislang: { mn: 'ᠡᠷᠡᠭᠦᠯ ᠮᠡᠨᠳᠦ', zh: '健康' }, child: [tag(41, 'ᠮᠣᠩᠭᠣᠯ ᠡᠮᠨᠡᠯᠭᠡ', '蒙医'), tag(42, 'ᠢᠳᠡᠭᠡ ᠤᠮᠳᠠᠭ\u180Eᠠ', '饮食')] },
  { key: 'later', custom_id: 5, alislang: { mn: 'ᠪᠤᠰᠤᠳ', zh: '其他' }, child: null },
]

const saveInterests: Endpoint = (call) => {
  memberOf(call).other = interestsIn(call.params.other)
  return null
}

/**
 * Returns an endpoint, so the page is put together anew on each request from the texts fixed here.
 */
const page = (title: string, ...paragraphs: string[]): Endpoint => () => new Media('text/html; charset=utf-8', `<!doctype html>
<meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${title}</title>
<style>body { max-width: 40em; margin: 0 auto; padding: 24px; color: #2b2622; font: 16px/1.8 system-ui, sans-serif }</style>
<h1>${title}</h1>${paragraphs.map((paragraph) => `<p>${paragraph}</p>`).join('')}`)

/**
 * getsigndata answers an empty quit_at both for a login that is still open and for an unknown id.
 */
export const member: Endpoints = {
  'api/web/v3/library/indexapp': offered,
  'api/web/v1/Alisms/code': sendCode,
  'api/web/v1/member/tellogins': logIn,
  'api/web/v1/member/checkaccount': checkAccount,
  'api/web/v1/member/bindingtelnews': bindNumber,
  'api/web/v1/member/getsigndata': ({ params, world }) => ({ quit_at: logins(world).get(number(params.login_id))?.quit_at ?? '' }),
  'api/web/v1/member/signout': signOut,
  'api/web/v1/member/find': memberOf,
  'api/web/v1/member/telbindingwx': bindWeixin,
  'api/web/v1/member/userlogout': deleteMember,
  'api/web/v3/member/idcardauth': verify,
  'api/web/v3/member/idcardqxauth': unverify,
  'weixin/profile': weixinProfile,
  'api/base/v3/custom/appindex': () => interests,
  'api/web/v3/member/memberotheredit': saveInterests,

  'download/ruvozazizodizizi.dodu': page('服务协议', '本应用由图书馆提供，读者登录后即可使用馆藏与服务。', '请爱护公共资源，尊重作者的权利。'),
  'download/revevivuzizevovu.vuvo': page('隐私政策', '我们只收集提供服务所需要的信息：手机号、所选图书馆和阅读记录。', '读者可以随时注销账号。'),
  'download/ridedidevovudize.zeza': page('会员服务协议', '会员在有效期内可以使用会员专享的内容。', '会员服务不会自动续费。'),
}
