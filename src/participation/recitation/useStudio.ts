import { computed, watch } from 'vue'
import { memberId, succeeded } from '@/core/clients'
import { ask, covered, say } from '@/core/feedback'
import { useHeld } from '@/core/navigation/layers'
import { push } from '@/core/navigation/router'
import { useScreen } from '@/core/navigation/screen'
import { things } from '@/core/navigation/things'
import { isOnline } from '@/core/phone/connection'
import { useRecorder } from '@/core/phone/recorder'
import { saveUserBehavior } from '@/core/reader/records'
import type { Id, Lang } from '@/core/store/types'
import { stopEverything } from '@/shell/player'
import { upload, type UploadReply } from '@/shell/upload/upload'
import { addWork, type RecitationMaterial } from './api'
import { useMusic } from './useMusic'

const shortest = 3

const texts = {
  again: { mn: 'ᠲᠠᠬᠢᠨ ᠰᠢᠩᠭᠡᠭᠡᠬᠦ ᠤᠤ？', zh: '是否重新录制?' },
  leave: { mn: 'ᠰᠢᠩᠭᠡᠭᠡᠭᠰᠡᠨ ᠠᠭᠤᠯᠭ\u180Eᠠ ᠬᠠᠳᠠᠭᠠᠯᠠᠭᠳᠠᠭ\u180Eᠠ ᠦᠭᠡᠢ ᠂ ᠭᠠᠷᠬᠤ ᠤᠤ？', zh: '录音尚未保存，确定离开吗？' },
  short: { mn: 'ᠰᠢᠩᠭᠡᠭᠡᠭᠰᠡᠨ ᠠᠭᠤᠯᠭ\u180Eᠠ ᠣᠬᠣᠷ ᠪᠠᠶᠢᠨ\u180Eᠠ ᠂ ᠬᠠᠳᠠᠭᠠᠯᠠᠵᠤ ᠳᠡᠶᠢᠯᠬᠦ ᠦᠭᠡᠢ ᠃', zh: '音频过短，无法保存' },
  saved: { mn: 'ᠠᠮᠵᠢᠯᠲᠠ\u202Fᠲᠠᠢ ᠬᠠᠳᠠᠭᠠᠯᠠᠪᠠ', zh: '保存成功！！！' },
}

/** A text is read aloud over music, and becomes a draft. */
export function useStudio(lang: Lang) {
  const { path, query } = useScreen()
  const material = computed(() => query.value.ItemInfor as RecitationMaterial | undefined)
  const record = (mark: string) => saveUserBehavior({ book_id: query.value.id as Id, type: 11, path, mark })

  const music = useMusic()
  const recorder = useRecorder({
    begins() {
      if (!isOnline()) return false
      record('点击开始录音按钮')
      stopEverything()
      return true
    },
  })
  watch(() => recorder.phase, (phase, before) => {
    if (phase !== 'recording') music.pause()
    else void (before === 'paused' ? music.goOn() : music.begin())
  })

  function stop() {
    record('点击暂停录制按钮')
    recorder.stop()
  }

  async function again() {
    record('点击重新录音按钮')
    recorder.stop()
    if (await ask(texts.again, { title: { mn: '', zh: '重新录音' } })) recorder.discard()
  }

  /** What was stored before its work could be made isn't sent once more. */
  const stored = new WeakMap<Blob, UploadReply>()
  async function keep(take: Blob): Promise<boolean> {
    const reader = memberId()
    const recording = stored.get(take) ?? await upload('recording', new File([take], `recitation.${take.type.split('/')[1]}`, { type: take.type }))
    if (!recording || !material.value || memberId() !== reader) return false
    stored.set(take, recording)
    return succeeded(await addWork({ ...recording, material_id: material.value.material_id, soundtrack_id: music.heard }))
  }

  useHeld(() => ['recording', 'paused', 'stopped', 'saving'].includes(recorder.phase), async (moot) => {
    const runs = recorder.phase === 'recording'
    recorder.pause()
    const yes = await ask(texts.leave, { grave: true, moot })
    if (runs && !yes) recorder.goOn()
    return yes
  })

  async function save() {
    if (recorder.seconds < shortest) return say(texts.short, 2000)
    record('点击保存按钮')
    const [saved, here] = await covered(() => recorder.save(keep))
    if (!saved) return
    say(texts.saved, 2000)
    if (here) void push(things.drafts[lang])
  }

  return { material, music, recorder, stop, again, save }
}
