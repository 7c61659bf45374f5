import worker from './worker?worker&url'

/** Reads documents beside the screen, and stays for the next one. A module of its own: it starts while the large renderer is still on its way. */
export const engine = new Worker(worker, { type: 'module' })
