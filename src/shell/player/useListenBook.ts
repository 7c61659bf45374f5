import { computed } from 'vue'
import { currentQuery } from '@/core/navigation/router'
import type { Sound, Start } from './player'
import { useOwnSound } from './useOwnSound'

export interface ListenBookProps {
  sound: Sound
  /** Asked on the first press; empty when there is nothing to play, or it must be bought first. */
  address?: Start['address']
}

/** What both forms of the compact player do. */
export function useListenBook(sound: () => Sound, address: Start['address']) {
  const own = useOwnSound(sound, () => ({ address, counts: { book_id: String(currentQuery().videos_id ?? ''), type: 51, mark: '听书播放' } }))
  const on = computed(() => own.phase.value === 'playing' || own.phase.value === 'waiting')
  return { ...own, on, stop: own.pause, onChange: own.seek }
}
