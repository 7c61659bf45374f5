import type { Room } from '../resources'
import { home, homeSounds } from './home'

export const shell: Room = { endpoints: home, resources: homeSounds }
