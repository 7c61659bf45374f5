import { computed, watch } from 'vue'
import { memberId, succeeded, type ClientReply } from '@/core/clients'
import { ask, say } from '@/core/feedback'
import { closeSheets, useHeld } from '@/core/navigation/layers'
import { useForgetting, useFormState } from '@/core/navigation/left'
import { back } from '@/core/navigation/router'
import type { Bilingual } from '@/core/store/types'
import { additions } from './additions'
import type { Uploads } from './useUploads'

interface Form {
  /** Whether there is something to lose. */
  written: () => boolean
  /** What the reader has to fill in first. */
  missing?: () => Bilingual | false
  uploads?: Uploads[]
  /** Tells by itself what goes wrong. */
  request: () => Promise<ClientReply>
  /** The back-end has it, wherever the reader is by then. */
  sent?: () => unknown
  /** Where the form leads then, if it is still on show. */
  leave?: () => unknown
}

const question = { mn: 'ᠪᠢᠴᠢᠭᠰᠡᠨ ᠠᠭᠤᠯᠭ\u180Eᠠ ᠳᠡᠪᠰᠢᠭᠦᠯᠦᠭᠳᠡᠭᠡ ᠦᠭᠡᠢ ᠂ ᠭᠠᠷᠬᠤ ᠤᠤ？', zh: '填写的内容尚未提交，确定离开吗？' }

/**
 * Sends a form once, however often it is pressed, and after the files that are still on their way. What was written
 * stays until the back-end has it: who looks elsewhere finds it again, who goes back is asked first. What is on its
 * way already arrives without its reader; should it get lost, it is there when the form is opened once more.
 */
export function useSending({ written, missing, uploads = [], request, sent, leave = back }: Form) {
  const phase = useFormState<'open' | 'waiting' | 'sending' | 'sent'>('phase', 'open')
  const forget = useForgetting()

  useHeld((goesBack) => goesBack && ['open', 'waiting'].includes(phase.value) && (written() || uploads.some(({ files }) => files.length)), async (moot) => {
    const yes = await ask(question, { grave: true, moot })
    if (yes) {
      // What waits for its files isn't sent any more, nor do they tell that they have arrived.
      phase.value = 'open'
      uploads.forEach(({ files, remove }) => files.forEach(remove))
      forget()
    }
    return yes
  })

  async function deliver() {
    const reader = memberId()
    const settled = await Promise.all(uploads.map(({ settle }) => settle()))
    if (!settled.every(Boolean) || phase.value !== 'waiting' || memberId() !== reader) return false
    phase.value = 'sending'
    return succeeded(await request())
  }

  async function send() {
    if (phase.value !== 'open') return
    const lack = missing?.()
    if (lack) return say(lack, 2000)
    phase.value = 'waiting'
    if (!await deliver()) {
      phase.value = 'open'
      return
    }
    phase.value = 'sent'
    forget()
    additions.value += 1
    sent?.()
  }

  // The screen that was left has another one in its place, which the reader may have come back to.
  watch(phase, (now) => {
    if (now !== 'sent') return
    closeSheets()
    void leave()
  })

  return { busy: computed(() => phase.value !== 'open'), send }
}
