import { computed } from 'vue'
import { saveUserBehavior } from '@/core/reader/records'
import { currentPath, currentQuery } from '@/core/navigation/router'
import type { Sound, Start } from './player'
import { useOwnSound } from './useOwnSound'

export interface ListenBookProps {
  sound: Sound
  /** Asked on the first press; empty when there is nothing to play, or it must be bought first. */
  address?: Start['address']
}

/** What both forms of the compact player do. */
export function useListenBook(sound: () => Sound, address: Start['address']) {
  const own = useOwnSound(sound, address)

  /** A listening is counted when it starts at the beginning. */
  async function play() {
    const begins = own.time.value < 1
    if (await own.play() && begins) {
      saveUserBehavior({ book_id: String(currentQuery().videos_id ?? ''), type: 51, path: currentPath(), mark: '听书播放' })
    }
  }
  const on = computed(() => own.phase.value === 'playing' || own.phase.value === 'waiting')
  return { ...own, play, on, stop: own.pause, onChange: own.seek }
}
