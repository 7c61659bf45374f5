import type { Room } from '../resources'
import { member as account } from './member'

export const member: Room = { endpoints: account }
