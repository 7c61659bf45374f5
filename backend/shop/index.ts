import type { Room } from '../resources'
import { addressBook } from './addresses'
import { filling } from './cart'
import { membership } from './membership'
import { paying } from './orders'
import { orderRecords } from './records'
import { sales } from './sales'
import { visits } from './visits'
import { windows } from './windows'

export const shop: Room = { endpoints: { ...windows, ...filling, ...addressBook, ...sales, ...paying, ...orderRecords, ...membership }, visits }
