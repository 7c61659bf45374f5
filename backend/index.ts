import { createBackend } from './server'
import { core } from './core'

/** The stand-in back-end: one file a room, an endpoint is a path and a function. */
export const backend = createBackend({
  ...core,
})
