import { $http, $httpsencrypt, memberId, succeeded, type Params } from '@/core/clients'
import { boundLibrary } from '@/core/store'
import type { Address, Bilingual, Id } from '@/core/store/types'
import { orderPatience, type OrderLine, type OrderQuery, type PaymentData, type Priced } from '@/shell/purchase'
import type { MenuClass } from './goods/MenuTree.vue'

const own = () => memberId() || null
const press = { press: true }

/* Addresses */

/** What a form says of an address; the regions by their numbers. */
export interface AddressForm extends Pick<Address, 'name' | 'tel' | 'address'> {
  sheng_id: Id | null
  shi_id: Id | null
  qu_id: Id | null
  isdefault: 1 | 2
}

export const askAddresses = (condition: Params) => $http.get<Address[]>('api/base/v1/shippingaddress/indexweb', { params: { member_id: memberId(), ...condition } })

export type KnownAddress = Partial<AddressForm & Address>
export const askAddress = (id: Id) => $http.get<KnownAddress | null>(`api/base/v1/shippingaddress/infoweb/${id}`)

export const saveAddress = (id: Id, { name, tel, address, sheng_id, shi_id, qu_id, isdefault }: AddressForm) =>
  $http.post(`api/base/v1/shippingaddress/${id ? `editweb/${id}` : 'addweb'}`, {
    name, tel, address, sheng_id, shi_id, qu_id, isdefault, member_id: own(), library_id: boundLibrary() || null,
  }, press)

/** The path ends with a list of one number. */
export const deleteAddress = (id: Id) => $http.delete(`api/base/v1/shippingaddress/delweb/[${id}]`, press)

/* An order of printed books and goods */

export interface OrderedLine extends Priced {
  /** Encrypted. */
  img?: string
  namelang?: Partial<Bilingual>
}

export interface StartedOrder {
  splist: OrderedLine[]
  number: string
  /** Until when it can be paid, by the shop's clock. */
  activeendtime?: string
  /** The goods without their freight, in yuan. */
  pay_price?: Id
}

export const startOrder = ({ isgwc, isapp, library_id, member_id, book_id, num, purchase_batch_id, productlx, ddan_id }: OrderQuery) =>
  $httpsencrypt.post<StartedOrder | null>('api/web/v3/vlmbookpay/addxsddan', { isgwc, isapp, library_id, member_id, book_id, num, purchase_batch_id, productlx, ddan_id }, { timeout: orderPatience })

/** In yuan. */
export const askFreight = (library_id: Id | null, address_id: Id | null, number: string) =>
  $httpsencrypt.post<Id>('api/web/v3/ddan/calculateShipping', { library_id, address_id, number })

export const payOrder = (number: string, address_id: Id, freight: number) =>
  $httpsencrypt.post<PaymentData>('api/web/v3/vlmbookpay/xspay', { isapp: 2, number, address_id, freight }, { timeout: orderPatience })

/* Goods */

export interface Goods extends Priced {
  product_id: Id
  purchase_batch_id: Id
  /** The shop that sells it. */
  library_id?: Id
  /** Encrypted, like the others. */
  img?: string
  titlelang?: Partial<Bilingual>
  /** How many there are. */
  reserve?: number
  /** Can be ordered. */
  isStore?: unknown
}

export interface GoodsDetails extends Goods {
  imgs?: string[]
  imgthumb?: string
  /** Markup. */
  contentlang?: Partial<Bilingual>
  classlist?: { titlelang?: Partial<Bilingual> }[]
}

export const askGoodsList = (condition: Params) => $httpsencrypt.post<Goods[]>('api/web/v3/product/list', condition)

export async function askGoodsClasses(): Promise<MenuClass[]> {
  const reply = await $httpsencrypt.post<MenuClass[]>('api/base/v3/multilevelclass/indextree', { alias: 'productclass' })
  return succeeded(reply) && Array.isArray(reply.data) ? reply.data : []
}

export const askGoods = ({ library_id, purchase_batch_id, product_id }: Params) =>
  $httpsencrypt.post<GoodsDetails | null>('api/web/v3/product/find', { library_id, purchase_batch_id, product_id })

/* Shops */

export interface ShopName {
  library_id: Id
  name_lang?: Partial<Bilingual>
}

export const askShops = () => $httpsencrypt.post<ShopName[]>('api/web/v3/library/storelibindex')

/** A line of the cart, or an order that nobody has paid. */
export const removeOrder = (ddan_id: Id) => $httpsencrypt.post('api/web/v3/ddan/ddandel', { ddan_id })

/* Orders */

export interface OrderedThing extends Priced, OrderLine {
  img?: string
  name_lang?: Partial<Bilingual>
  /** What was paid for the line. */
  pay_price?: Id
}

export interface Order {
  ddan_id: Id
  number: string
  /** 1 is sent to an address */
  ddlx?: Id
  productlx?: Id
  pay_price?: Id
  /** 2 unpaid, 3 paid, 4 sent, 5 received */
  status: Id
  order_time?: string
  library_name?: Partial<Bilingual> | null
  booklist?: OrderedThing[]
  tracking_number?: string | null
}

export interface OrderDetails extends Order {
  ddlx: Id
  library_id?: Id
  addressstr?: string
  address?: string
  pay_time?: string
  name_lang?: Partial<Bilingual>
  /** The work that digital things belong to. */
  ztable_id?: Id
}

export const askOrders = (condition: Params) => $httpsencrypt.post<Order[]>('api/web/v3/ddan/ddanlistweb', { member_id: own(), ...condition })
export const askOrder = (ddan_id: unknown) => $httpsencrypt.post<OrderDetails | null>('api/web/v3/ddan/ddaninfoweb', { ddan_id })
export const confirmReceipt = (ddan_id: Id) => $httpsencrypt.post('api/web/v3/ddan/querensh', { ddan_id })

export interface Shipment {
  result: {
    /** The carrier, the number of the parcel there, and whom to call. */
    expName?: string
    number?: string
    expPhone?: string
    list?: { status: string, time: string }[]
  }
  receiver?: string
  tel?: string
  addressstr?: string
  address?: string
}

export const askShipment = (ddan_id: Id, tracking_number: string) => $httpsencrypt.post<Shipment | null>('api/web/v3/ddan/logistics', { ddan_id, tracking_number })

/* Memberships */

export interface MembershipPackage {
  id: Id
  titlelang?: Partial<Bilingual>
  /** What it costs now, and otherwise; "0.00" is no price. */
  disprice?: Id
  money?: Id
  /** Markup. */
  contentlang?: Partial<Bilingual>
}

export const askPackages = () => $http.get<MembershipPackage[]>('api/web/v1/vlmrechargerecord/combolist?type=2')

export interface Recharge {
  order_num?: string
  money?: Id
  /** 1 given by the library, else paid */
  lx?: Id
  start_time?: string | null
  end_time?: string | null
  updated_at?: string
}

export const askRecharges = (condition: Params) => $http.get<Recharge[]>('api/web/v1/vlmrechargerecord/index', { params: { member_id: own(), ...condition } })
