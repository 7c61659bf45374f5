import type { Room } from '../resources'
import { home, homeSounds } from './home'
import { visits } from './visits'

export const shell: Room = { endpoints: home, resources: homeSounds, visits }
