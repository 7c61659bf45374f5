import type { Room } from '../resources'
import { documents } from './documents'
import { pictures } from './pictures'
import { sounds } from './sound'

/** Pictures, sounds and documents, made when they are asked for. */
export const made: Room = { endpoints: { ...pictures, ...documents, ...sounds } }
