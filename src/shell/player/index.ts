import { player } from './player'

/** The players to place in a screen (`VLMVAudioPlayer`, `PubVideo` …) are imported by their files. */
export { default as PlayerBars } from './PlayerBars.vue'
export { player }
export type { Phase, Sound, Start, Track } from './player'

export const stopEverything = player.stop
