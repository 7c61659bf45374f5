import { player } from './player'

export { default as PlayerBars } from './PlayerBars.vue'
export { player }
export type { Phase, Sound } from './player'

export const stopEverything = player.stop
