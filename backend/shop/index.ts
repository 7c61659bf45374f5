import type { Room } from '../resources'
import { filling } from './cart'
import { orders } from './orders'

export const shop: Room = { endpoints: { ...orders, ...filling } }
