/*
 * Joins the home's endpoints and visits into one room.
 */
import type { Room } from '../resources'
import { home } from './home'
import { visits } from './visits'

export const shell: Room = { endpoints: home, visits }
