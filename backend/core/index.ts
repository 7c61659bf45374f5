/*
 * Joins both endpoint tables; recording wins where paths coincide.
 */
import type { Room } from '../resources'
import { core as library } from './core'
import { recording } from './records'

export const core: Room = { endpoints: { ...library, ...recording } }
