/*
 * Merges the account and lending endpoints into one room.
 */
import type { Room } from '../resources'
import { member as account } from './member'
import { lending } from './records'

export const member: Room = { endpoints: { ...account, ...lending } }
