import { useIntervalFn } from '@vueuse/core'
import { computed, onScopeDispose, reactive, readonly, ref, watch } from 'vue'
import { phone, type Microphone } from '@/platform'
import { say } from '../feedback'
import { $t } from '../language/messages'
import { store } from '../store'
import { $alertPermissionTip, mayUse } from './permissions'

export type RecorderPhase = 'ready' | 'counting' | 'recording' | 'paused' | 'stopped' | 'saving'

/** Seconds to take breath before a take begins. */
const breath = 3

const microphoneName = () => (store.lang === 'mn' ? $t('m.microphone') : '麦克风')

const tellUnusable = () => say({ mn: 'ᠮᠢᠺᠷᠣᠹᠣᠨ\u202Fᠢ ᠬᠡᠷᠡᠭᠯᠡᠵᠦ ᠳᠡᠶᠢᠯᠬᠦ ᠦᠭᠡᠢ', zh: '麦克风无法使用' }, 2000)

async function openMicrophone(on: Parameters<typeof phone.openMicrophone>[0]): Promise<Microphone | null> {
  const allowed = await mayUse(microphoneName(), {
    counter: 'firstRecorder',
    permission: 'microphone',
    explanation: store.lang === 'mn' ? $t('m.permission_des_sound') : '权限使用说明：麦克风用于录制音频',
  })
  if (!allowed) return null
  try {
    return await phone.openMicrophone(on)
  } catch (failure) {
    if (failure instanceof DOMException && failure.name === 'NotAllowedError') $alertPermissionTip(microphoneName())
    else tellUnusable()
    return null
  }
}

/**
 * Records one take after the other. A take stays until it is kept elsewhere or let go of. What comes in between, a call
 * or a locked phone, pauses it; without a microphone it is over, with all that was heard.
 */
export function useRecorder({ begins }: {
  /** Asked at the press, and once more when the countdown is over; false begins nothing. */
  begins: () => boolean
}) {
  const phase = ref<RecorderPhase>('ready')
  /** Until the take begins. */
  const left = ref(breath)
  const seconds = ref(0)
  let opening = false
  let ended = false
  let microphone: Microphone | null = null
  let take: Promise<Blob | null> = Promise.resolve(null)

  let since = 0
  const elapsed = () => performance.now() - since
  const clock = useIntervalFn(() => {
    const passed = Math.floor(elapsed() / 1000)
    if (phase.value === 'recording') seconds.value = passed
    else if (passed < breath) left.value = breath - passed
    else record()
  }, 100, { immediate: false })

  function run(next: 'counting' | 'recording', from = 0) {
    phase.value = next
    left.value = breath
    seconds.value = Math.floor(from / 1000)
    since = performance.now() - from
    clock.resume()
  }

  const runs = computed(() => phase.value === 'counting' || phase.value === 'recording')
  watch(runs, (now, _before, onCleanup) => now && onCleanup(phone.stayLit()))

  async function start() {
    if (phase.value !== 'ready' || opening || !begins()) return
    opening = true
    microphone = await openMicrophone({ muted: pause, lost: stop })
    opening = false
    if (ended) void microphone?.close()
    else if (microphone) run('counting')
  }

  function record() {
    if (!begins()) return stop()
    microphone?.record()
    run('recording')
  }

  /** How much was read until the pause, in ms. */
  let read = 0

  /** Only a take can go on: a countdown begins anew. */
  function pause() {
    if (phase.value === 'counting') return stop()
    if (phase.value !== 'recording') return
    read = elapsed()
    clock.pause()
    microphone?.pause()
    phase.value = 'paused'
  }

  function goOn() {
    if (phase.value !== 'paused') return
    if (!microphone || microphone.muted) return tellUnusable()
    microphone.record()
    run('recording', read)
  }

  function stop() {
    if (!runs.value && phase.value !== 'paused') return
    clock.pause()
    take = microphone?.close() ?? take
    phase.value = phase.value === 'counting' ? 'ready' : 'stopped'
  }

  function discard() {
    stop()
    take = Promise.resolve(null)
    seconds.value = 0
    phase.value = 'ready'
  }

  /** The take is let go of once `keep` has put it somewhere. */
  async function save(keep: (take: Blob) => Promise<boolean>): Promise<boolean> {
    stop()
    if (phase.value !== 'stopped') return false
    phase.value = 'saving'
    const recorded = await take
    if (!recorded) say({ mn: 'ᠳᠠᠭᠤ ᠰᠢᠩᠭᠡᠭᠡᠭᠳᠡᠭᠰᠡᠨ ᠦᠭᠡᠢ ᠂ ᠲᠠᠬᠢᠨ ᠤᠩᠰᠢᠭᠠᠷᠠᠢ', zh: '没有录到声音，请重新录音' }, 2000)
    const kept = recorded !== null && await keep(recorded)
    phase.value = 'stopped'
    if (kept) discard()
    return kept
  }

  const stopFollowing = phone.on('pause', pause)
  onScopeDispose(() => {
    ended = true
    stopFollowing()
    stop()
  })

  return reactive({ phase: readonly(phase), left: readonly(left), seconds: readonly(seconds), start, pause, goOn, stop, discard, save })
}
