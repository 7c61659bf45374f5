import { useIntervalFn } from '@vueuse/core'
import { onScopeDispose, reactive, readonly, ref } from 'vue'
import { phone, type Microphone } from '@/platform'
import { say } from '../feedback'
import { $t } from '../language/messages'
import { store } from '../store'
import { $alertPermissionTip, mayUse } from './permissions'

export type RecorderPhase = 'ready' | 'counting' | 'recording' | 'stopped' | 'saving'

/** Seconds to take breath before a take begins. */
const breath = 3

const microphoneName = () => (store.lang === 'mn' ? $t('m.microphone') : '麦克风')

async function openMicrophone(lost: () => void): Promise<Microphone | null> {
  const allowed = await mayUse(microphoneName(), {
    counter: 'firstRecorder',
    permission: 'microphone',
    explanation: store.lang === 'mn' ? $t('m.permission_des_sound') : '权限使用说明：麦克风用于录制音频',
  })
  if (!allowed) return null
  try {
    return await phone.openMicrophone(lost)
  } catch (failure) {
    if (failure instanceof DOMException && failure.name === 'NotAllowedError') $alertPermissionTip(microphoneName())
    else say({ mn: 'ᠮᠢᠺᠷᠣᠹᠣᠨ\u202Fᠢ ᠬᠡᠷᠡᠭᠯᠡᠵᠦ ᠳᠡᠶᠢᠯᠬᠦ ᠦᠭᠡᠢ', zh: '麦克风无法使用' }, 2000)
    return null
  }
}

/**
 * Records one take after the other. A take stays until it is kept elsewhere or let go of; a call, a locked phone and
 * the end of the screen end it, and each of them lets the microphone go.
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
  const clock = useIntervalFn(() => {
    const elapsed = Math.floor((performance.now() - since) / 1000)
    if (phase.value === 'recording') seconds.value = elapsed
    else if (elapsed < breath) left.value = breath - elapsed
    else record()
  }, 100, { immediate: false })

  function run(next: 'counting' | 'recording') {
    phase.value = next
    left.value = breath
    seconds.value = 0
    since = performance.now()
    clock.resume()
  }

  async function start() {
    if (phase.value !== 'ready' || opening || !begins()) return
    opening = true
    microphone = await openMicrophone(stop)
    opening = false
    if (ended) void microphone?.close()
    else if (microphone) run('counting')
  }

  function record() {
    if (!begins()) return stop()
    microphone?.record()
    run('recording')
  }

  function stop() {
    if (phase.value !== 'counting' && phase.value !== 'recording') return
    clock.pause()
    take = microphone?.close() ?? take
    phase.value = phase.value === 'recording' ? 'stopped' : 'ready'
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

  const stopFollowing = phone.on('pause', stop)
  onScopeDispose(() => {
    ended = true
    stopFollowing()
    stop()
  })

  return reactive({ phase: readonly(phase), left: readonly(left), seconds: readonly(seconds), start, stop, discard, save })
}
