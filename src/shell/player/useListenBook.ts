import { computed } from 'vue'
import type { Track } from './player'
import { useOwnSound } from './useOwnSound'

/** What both forms of the compact player do. */
export function useListenBook(track: () => Track) {
  const own = useOwnSound(() => track().sound, track)
  const on = computed(() => own.phase.value === 'playing' || own.phase.value === 'waiting')
  return { ...own, on, stop: own.pause, onChange: own.seek }
}
