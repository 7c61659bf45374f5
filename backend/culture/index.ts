import type { Room } from '../resources'
import { translating } from './translation'

export const culture: Room = { endpoints: translating }
