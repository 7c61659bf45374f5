import { useEventListener } from '@vueuse/core'
import { watch, type Ref } from 'vue'
import { player } from './player'

/** For a film or a sound with an element of its own: it and the player are never heard together. */
export function useAlone(element: Ref<HTMLMediaElement | null>) {
  useEventListener(element, 'play', player.stop)
  watch(() => player.now.phase, (phase) => {
    if (phase === 'waiting') element.value?.pause()
  })
}
