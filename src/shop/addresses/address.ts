import { succeeded, type Params } from '@/core/clients'
import { store } from '@/core/store'
import type { Address } from '@/core/store/types'
import { askAddresses } from '../api'

/** From the province to the door. */
export const whole = ({ addressstr, address }: Pick<Address, 'addressstr' | 'address'>) => `${addressstr ?? ''}${address ?? ''}`

/** A page of the member's addresses; the first one tells the default as well, with which orders begin. */
export async function readAddresses(condition: Params = { page: 1, per_page: 30 }) {
  const reply = await askAddresses(condition)
  if (succeeded(reply) && Number(condition.page) === 1) {
    store.SET_DefaultAddress((reply.data ?? []).find(({ isdefault }) => Number(isdefault) === 2) ?? '')
  }
  return reply
}
