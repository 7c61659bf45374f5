import { computed, onBeforeUnmount, reactive, ref, watch } from 'vue'
import { $timeToSec } from '@/core/language/text'
import { isOnline } from '@/core/phone/connection'
import { isSame } from '@/core/store/ids'
import type { Id } from '@/core/store/types'
import { player, type Track } from './player'

/**
 * For a screen that plays a list with controls of its own. What the bar plays and stands anywhere in the list is taken
 * over at its place; anything else plays on in the bar, and the first track is shown. The bar goes on when the reader does.
 */
export function usePlaylist(tracks: () => readonly Track[]) {
  const holder = Symbol('player of a list')
  const chosen = ref<Id | null>(null)
  const at = computed(() => Math.max(0, tracks().findIndex(({ sound }) => chosen.value !== null && isSame(sound.id, chosen.value))))
  const track = computed(() => tracks()[at.value])

  // A list that comes anew, after a payment, leaves the reader at the track that was chosen.
  watch(tracks, (all) => {
    if (chosen.value !== null) return
    const playing = all.find(({ sound }) => player.takeBack(sound, holder))
    if (playing) chosen.value = playing.sound.id
  }, { immediate: true })
  onBeforeUnmount(() => player.handOver(holder))

  const phase = computed(() => (track.value ? player.phaseOf(track.value.sound) : 'silent'))
  const isOn = computed(() => phase.value === 'playing' || phase.value === 'waiting')
  /** The track on show is the one at hand, and not another that still plays while this one is asked for. */
  const isMine = computed(() => player.now.holder === holder && isSame(player.now.sound?.id, track.value?.sound.id))

  async function choose(next: Track | undefined) {
    if (!next || !isOnline()) return
    const { sound, ...start } = next
    chosen.value = sound.id
    if (start.buy) player.pause()
    await player.play(sound, { ...start, holder })
    // What can't be had leaves the reader with what plays on, and its controls.
    const { phase: now, holder: held, sound: heard } = player.now
    if (chosen.value === sound.id && held === holder && heard && now !== 'paused') chosen.value = heard.id
  }

  return reactive({
    at,
    track,
    phase,
    isOn,
    time: computed(() => (isMine.value ? player.now.time : 0)),
    duration: computed(() => (isMine.value ? player.now.duration : $timeToSec(track.value?.sound.voratime ?? ''))),
    previous: computed(() => tracks()[at.value - 1]),
    next: computed(() => tracks()[at.value + 1]),
    choose,
    toggle: () => (isOn.value && !player.now.wanted ? player.pause() : choose(track.value)),
    /** Plays it from its beginning. */
    restart() {
      if (isMine.value) player.seek(0)
      choose(track.value)
    },
    seek: (seconds: number) => void (isMine.value && player.seek(seconds)),
  })
}
