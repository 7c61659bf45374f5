import { onScopeDispose, reactive, readonly, ref, shallowRef, watchEffect } from 'vue'
import { readable } from '@/core/clients/codec'
import { say } from '@/core/feedback'
import { $getResources } from '@/core/library/resources'
import { mayUseConnection } from '@/core/phone/connection'
import type { Id } from '@/core/store/types'
import type { Phase } from '@/shell/player'
import { useAlone } from '@/shell/player/useAlone'
import type { Soundtrack } from './api'

/** Levels from 0 to 9. */
export const loudest = 9

/** The music that is heard under a recitation. It plays aloud: the microphone hears it with the voice. */
export function useMusic() {
  const sound = new Audio()
  sound.loop = true
  useAlone(shallowRef(sound))

  const level = ref(4)
  watchEffect(() => (sound.volume = level.value / 10))

  const chosen = shallowRef<Soundtrack | null>(null)
  /** The piece that is being listened to, to choose one. */
  const tried = ref<Id | null>(null)
  const sounding = ref(false)
  let loaded: Id | null = null
  let wanted: Id | null = null
  /** The last start; whatever happens after it makes it void. */
  let start = {}

  async function load({ soundtrack_id, file }: Soundtrack, name: string): Promise<boolean> {
    wanted = soundtrack_id
    if (loaded === soundtrack_id) return true
    if (!file || !await mayUseConnection()) return false
    const address = readable(await $getResources({ model: 'AudioResourcesSoundtrack', filetype: 'Audio', id: soundtrack_id, type1: 62, name }))
    // Another piece was wanted meanwhile.
    if (!address || wanted !== soundtrack_id) return false
    sound.src = address
    loaded = soundtrack_id
    return true
  }

  /** Yields whether it is heard. */
  async function play(track: Soundtrack, name: string): Promise<boolean> {
    const mine = start = {}
    if (!await load(track, name) || start !== mine) return false
    try {
      sound.currentTime = 0
      await sound.play()
      return true
    } catch {
      if (start !== mine) return false
      loaded = null
      say({ mn: 'ᠰᠢᠩᠭᠡᠭᠡᠭᠰᠡᠨ ᠠᠭᠤᠯᠭ\u180Eᠠ \u202Fᠶᠢ ᠪᠠᠭᠤᠯᠭᠠᠵᠤ ᠳᠡᠶᠢᠯᠦᠭᠡ ᠦᠭᠡᠢ᠃', zh: '音频资源加载失败' }, 2000)
      return false
    }
  }

  function pause() {
    start = {}
    tried.value = null
    sounding.value = false
    sound.pause()
  }

  async function listen(track: Soundtrack) {
    const again = tried.value === track.soundtrack_id
    pause()
    if (again) return
    tried.value = track.soundtrack_id
    const plays = await play(track, '点击朗诵中背景音乐播放按钮')
    if (tried.value !== track.soundtrack_id) return
    if (plays) sounding.value = true
    else pause()
  }

  /** A second press takes the choice back. */
  function choose(track: Soundtrack) {
    pause()
    chosen.value = chosen.value?.soundtrack_id === track.soundtrack_id ? null : track
    if (chosen.value) void load(track, '选择背景音乐')
  }

  /** What is heard under the take: nothing, when there is none or it can't be played. */
  const heard = ref<Id>('')
  async function begin() {
    heard.value = ''
    const track = chosen.value
    if (track && await play(track, '选择背景音乐')) heard.value = track.soundtrack_id
  }

  /** Goes on with the take, where it was. */
  async function goOn() {
    if (!heard.value) return begin()
    await sound.play().catch(() => undefined)
  }

  onScopeDispose(() => {
    pause()
    sound.removeAttribute('src')
  })

  const phaseOf = ({ soundtrack_id }: Soundtrack): Phase => (tried.value !== soundtrack_id ? 'silent' : sounding.value ? 'playing' : 'waiting')

  return reactive({ level, chosen: readonly(chosen), heard: readonly(heard), phaseOf, listen, choose, pause, begin, goOn })
}

export type Music = ReturnType<typeof useMusic>
