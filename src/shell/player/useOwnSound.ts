import { computed, onActivated, onBeforeUnmount, onDeactivated, watch } from 'vue'
import { $timeToSec } from '@/core/language/text'
import { player, type Sound, type Start } from './player'

/**
 * For a screen that plays a sound with controls of its own. It takes over what the bar already plays, and when
 * the reader goes on, the bar takes it back: the screen needs no hook for either.
 */
export function useOwnSound(sound: () => Sound, start: () => Omit<Start, 'holder'> = () => ({})) {
  const holder = Symbol('player of a screen')
  const take = () => player.takeBack(sound(), holder)
  const leave = () => player.handOver(holder)

  take()
  watch(() => `${sound().kind} ${sound().id} ${sound().cinner}`, () => {
    leave()
    take()
  }, { flush: 'sync' })
  onActivated(take)
  onDeactivated(leave)
  onBeforeUnmount(leave)

  const mine = computed(() => player.now.holder === holder)
  return {
    phase: computed(() => player.phaseOf(sound())),
    time: computed(() => (mine.value ? player.now.time : 0)),
    duration: computed(() => (mine.value ? player.now.duration : $timeToSec(sound().voratime ?? ''))),
    /** Yields whether it plays. */
    play: () => player.play(sound(), { ...start(), holder }),
    pause: () => {
      if (player.phaseOf(sound()) !== 'silent') player.pause()
    },
    seek: (seconds: number) => {
      if (mine.value) player.seek(seconds)
    },
  }
}
