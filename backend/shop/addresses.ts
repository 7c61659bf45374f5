/*
 * Keeps the members' shipping addresses, one list per world. Reading and editing look an address
 * up by member and number together, so a number of somebody else's counts as unknown. Additions
 * and edits both pass through `given`, which checks the fields, and then `keep`, which stores the
 * result. The list is changed in place, because the array itself is the world's state.
 */
import { regions, type Region } from '../core/regions'
import { number, paged, refuse, text, type Call, type Endpoint, type Endpoints } from '../endpoint'
import { memberOf } from '../member/members'
import { state } from '../world'

export interface Address {
  address_id: number
  member_id: number
  name: string
  tel: string
  /** Province, city and district. */
  sheng_id: number
  shi_id: number
  qu_id: number
  /** Street and number. */
  address: string
  /** 2: parcels go here where nothing else is chosen. */
  isdefault: 1 | 2
}

const addresses = state((): Address[] => [
  { address_id: 35, member_id: 501, name: '萨仁', tel: '13800000001', sheng_id: 150000, shi_id: 150100, qu_id: 150104, address: '大学东街18号草原小区3号楼502', isdefault: 2 },
  { address_id: 36, member_id: 501, name: '萨仁（单位）', tel: '13800000001', sheng_id: 110000, shi_id: 110100, qu_id: 110108, address: '学院南路6号晨光书局编辑部', isdefault: 1 },
  { address_id: 37, member_id: 501, name: 'ᠪᠠᠭᠠᠲᠤᠷ', tel: '13900000037', sheng_id: 150000, shi_id: 151100, qu_id: 151101, address: '杭盖路嘎查文化室，收件请先电话联系，周末送到马场西边第二座蒙古包', isdefault: 1 },
  { address_id: 38, member_id: 502, name: '包乌日娜', tel: '13800000002', sheng_id: 210000, shi_id: 210900, qu_id: 210921, address: '文化路2号蒙古族中学', isdefault: 1 },
])

/**
 * Each region comes before those below it, at any depth, so one flat map can name provinces,
 * cities and districts alike.
 */
const everyRegion = (tree: Region[]): Region[] => tree.flatMap((region) => [region, ...everyRegion(region.children)])
/**
 * Chinese names only; `written` joins them without spaces, and a number that is not known adds
 * nothing.
 */
const regionNames = new Map(everyRegion(regions).map(({ id, namelang }) => [id, namelang.zh]))

/** With the names of its regions. */
export const written = (address: Address) => ({
  ...address, addressstr: [address.sheng_id, address.shi_id, address.qu_id].map((id) => regionNames.get(id) ?? '').join(''),
})

/** A member's own address. */
export const addressOf = ({ world }: Call, member_id: number, address_id: unknown) =>
  addresses(world).find((known) => known.member_id === member_id && known.address_id === number(address_id))

const unknown = () => refuse({ mn: 'ᠬᠠᠶ\u180Bᠢᠭ ᠦᠭᠡᠢ', zh: '地址不存在' })

/**
 * The address that a request describes, still without its number. Name and street are trimmed, so
 * blanks alone count as empty. The phone number must have 11 digits, with 1 first and 3 to 9
 * second: 13800000001 passes, 12800000001 does not.
 */
function given(call: Call): Omit<Address, 'address_id'> {
  const { params } = call
  const address = { name: text(params.name).trim(), tel: text(params.tel), address: text(params.address).trim() }
  if (!address.name || !address.address || !/^1[3-9]\d{9}$/.test(address.tel)) throw refuse({ mn: 'ᠬᠠᠶ\u180Bᠢᠭ ᠪᠤᠷᠤᠭᠤ', zh: '地址不完整' })
  // The owner is the calling member, whatever the form says. `isdefault` is 2 only for a sent 2;
  // anything else becomes 1.
  return {
    member_id: memberOf(call).member_id, ...address,
    sheng_id: number(params.sheng_id), shi_id: number(params.shi_id), qu_id: number(params.qu_id), isdefault: number(params.isdefault) === 2 ? 2 : 1,
  }
}

/** Only one address can be the default. */
function keep({ world }: Call, kept: Address) {
  // The member's other defaults are cleared before the new one is stored; done afterwards, this
  // would clear the new one as well.
  if (kept.isdefault === 2) addresses(world).filter(({ member_id }) => member_id === kept.member_id).forEach((other) => (other.isdefault = 1))
  const at = addresses(world).findIndex(({ address_id }) => address_id === kept.address_id)
  // A known address is replaced where it stands. For a new one the splice begins at the end, where
  // there is nothing to remove, and so appends it.
  addresses(world).splice(at < 0 ? addresses(world).length : at, 1, kept)
  return null
}

/**
 * The number is one above the highest of all members: after 35 to 38 comes 39.
 */
const add: Endpoint = (call) => keep(call, { ...given(call), address_id: Math.max(...addresses(call.world).map(({ address_id }) => address_id)) + 1 })

const edit: Endpoint = (call) => {
  const known = addressOf(call, memberOf(call).member_id, call.params.rest)
  if (!known) throw unknown()
  // The number comes from the address that was found, so a form cannot move the edit to another
  // one.
  return keep(call, { ...given(call), address_id: known.address_id })
}

/** The path ends with a list of numbers; a deletion names nobody. */
const remove: Endpoint = ({ params, world }) => {
  // For two addresses the rest of the path reads [35,36]. They are compared strictly, so they have
  // to be numbers and not texts.
  const gone: unknown = JSON.parse(text(params.rest))
  if (!Array.isArray(gone)) throw unknown()
  const all = addresses(world)
  all.splice(0, all.length, ...all.filter(({ address_id }) => !gone.includes(address_id)))
  return null
}

export const addressBook: Endpoints = {
  'api/base/v1/shippingaddress/indexweb': (call) => {
    const { member_id } = memberOf(call)
    return paged(addresses(call.world).filter((address) => address.member_id === member_id).map(written), call.params)
  },
  'api/base/v1/shippingaddress/infoweb/': (call) => {
    const known = addressOf(call, memberOf(call).member_id, call.params.rest)
    if (!known) throw unknown()
    return written(known)
  },
  'api/base/v1/shippingaddress/addweb': add,
  'api/base/v1/shippingaddress/editweb/': edit,
  'api/base/v1/shippingaddress/delweb/': remove,
}
