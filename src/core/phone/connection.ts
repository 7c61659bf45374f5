import { phone } from '@/platform'
import { $Tishi, ask } from '../feedback'
import { turnNow } from '../navigation/visit'
import { readText, writeText } from '../store/storage'

/** Whether sound or film should ask before it uses the connection. The reader agrees once a run. */
export function $getNetwork(): boolean {
  if (readText('Network', sessionStorage) || !phone.isReady) return false
  const kind = phone.network()
  return kind !== 'wifi' && kind !== 'ethernet'
}

const question = {
  mn: 'ᠲᠠ Wi-Fi ᠰᠦᠯᠵᠢᠶ\u180Eᠡ ᠪᠢᠰᠢ ᠪᠠᠶᠢᠳᠠᠯ ᠳᠣᠣᠷ\u180Eᠠ ᠦᠷᠭᠦᠯᠵᠢᠯᠡᠨ ᠭᠡᠷᠡᠭᠯᠡᠬᠦ ᠤᠤ ？',
  zh: '当前非wifi环境确定继续吗？',
}

let asking: Promise<boolean> | null = null

/**
 * The one question before a file, sound or film uses a metered network. Who agrees isn't asked again in this run; who
 * has gone on meanwhile agrees for what comes, and not for what was pressed before.
 */
export async function mayUseConnection(): Promise<boolean> {
  if (!navigator.onLine || !$getNetwork()) return true
  const turn = turnNow()
  asking ??= ask(question)
    .then((yes) => {
      if (yes) writeText('Network', 'true', sessionStorage)
      return yes
    })
    .finally(() => (asking = null))
  return await asking && turn === turnNow()
}

/** Whether there is a network at all; if not, the reader is told. */
export function isOnline(): boolean {
  if (!navigator.onLine) $Tishi()
  return navigator.onLine
}
