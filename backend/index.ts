import { createBackend } from './server'
import { core } from './core'
import { pictures } from './pictures'
import { orders } from './orders'
import { member } from './member'
import { sounds } from './sound'

/** The stand-in back-end: one file a room, an endpoint is a path and a function. */
export const backend = createBackend({
  ...core,
  ...pictures,
  ...orders,
  ...member,
  ...sounds,
})
