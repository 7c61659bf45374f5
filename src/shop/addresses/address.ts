import type { Address } from '@/core/store/types'

/** From the province to the door. */
export const whole = ({ addressstr = '', address = '' }: Pick<Address, 'addressstr' | 'address'>) => `${addressstr ?? ''}${address ?? ''}`
