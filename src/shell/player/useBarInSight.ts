import { nextTick, onMounted, onUnmounted } from 'vue'
import { player } from './player'

let bars = 0
let interrupted = false

/** Nothing is heard without a control: outside the frames, as at the login, the sound waits for the next bar. */
export function useBarInSight() {
  onMounted(() => {
    bars += 1
    if (interrupted) void player.resume()
    else player.restore()
    interrupted = false
  })
  onUnmounted(async () => {
    bars -= 1
    // From one edition's frame to another the next bar is there at once.
    await nextTick()
    if (bars || !['waiting', 'playing'].includes(player.now.phase)) return
    player.pause()
    interrupted = true
  })
}
