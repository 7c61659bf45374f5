import { $http, memberId, type Params } from '@/core/clients'
import { store } from '@/core/store'
import type { Address, Id } from '@/core/store/types'

const own = () => memberId() || null

/* Addresses */

/** What a form says of an address; the regions by their numbers. */
export interface AddressForm extends Pick<Address, 'name' | 'tel' | 'address'> {
  sheng_id: Id | null
  shi_id: Id | null
  qu_id: Id | null
  isdefault: 1 | 2
}

export const askAddresses = (condition: Params) => $http.get<Address[]>('api/base/v1/shippingaddress/indexweb', { params: { member_id: memberId(), ...condition } })

export const askAddress = (id: Id) => $http.get<Partial<AddressForm & Address> | null>(`api/base/v1/shippingaddress/infoweb/${id}`)

export const saveAddress = (id: Id, { name, tel, address, sheng_id, shi_id, qu_id, isdefault }: AddressForm) =>
  $http.post(`api/base/v1/shippingaddress/${id ? `editweb/${id}` : 'addweb'}`, {
    name, tel, address, sheng_id, shi_id, qu_id, isdefault, member_id: own(), library_id: store.theme_color?.library_id ?? null,
  })

/** The path ends with a list of one number. */
export const deleteAddress = (id: Id) => $http.delete(`api/base/v1/shippingaddress/delweb/[${id}]`)
