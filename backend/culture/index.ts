import type { Room } from '../resources'
import { personRoom } from './persons'
import { translating } from './translation'

export const culture: Room = { endpoints: { ...translating, ...personRoom } }
