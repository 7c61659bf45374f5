import type { Room } from '../resources'
import { reviewing } from './reviews'

export const participation: Room = { endpoints: reviewing }
