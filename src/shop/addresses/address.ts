import { memberId, succeeded, type Params } from '@/core/clients'
import { pick } from '@/core/language/texts'
import { store } from '@/core/store'
import type { Address, Lang } from '@/core/store/types'
import { askAddresses } from '../api'

/** From the province to the door. */
export const whole = ({ addressstr, address }: Pick<Address, 'addressstr' | 'address'>) => `${addressstr ?? ''}${address ?? ''}`

/** A Mongolian name stands, also among Chinese. */
export const scriptOf = (name: string, lang: Lang) => {
  const { script } = pick(name, 'mn')
  return lang === 'mn' || script === 'vlm_lang_mn' ? script : ''
}

/** A page of the member's addresses; the first one tells the default as well, with which orders begin. */
export async function readAddresses(condition: Params = { page: 1, per_page: 30 }) {
  const reader = memberId()
  const reply = await askAddresses(condition)
  // Another reader may have logged in meanwhile.
  if (succeeded(reply) && Number(condition.page) === 1 && memberId() === reader) {
    store.SET_DefaultAddress((reply.data ?? []).find(({ isdefault }) => Number(isdefault) === 2) ?? '')
  }
  return reply
}
