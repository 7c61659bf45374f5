import { useEventListener } from '@vueuse/core'
import { watch, type Ref } from 'vue'
import { player } from './player'

/** For a film or a sound with an element of its own: it and the player are never heard together. */
export function useAlone(element: Ref<HTMLMediaElement | null>) {
  useEventListener(element, 'play', player.stop)
  watch(() => player.now.phase, (phase, before) => {
    // A sound that only waits for more of itself would keep a film that is loading from ever starting.
    if (phase === 'waiting' && before !== 'playing') element.value?.pause()
  })
}
