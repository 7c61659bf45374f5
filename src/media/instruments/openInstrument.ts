/*
 * Goes to the instrument's screen in the given language, first handing over the whole record under
 * the same id that the query carries; offline it does nothing.
 */
import { push } from '@/core/navigation/router'
import { isOnline } from '@/core/phone/connection'
import type { Lang } from '@/core/store/types'
import { handOver } from '@/shell/detail/handOver'
import type { Instrument } from './api'

const detail: Record<Lang, string> = { mn: '/FolkIntroduction', zh: '/FolkIntroductionZh' }

export function openInstrument(instrument: Instrument, lang: Lang) {
  if (!isOnline()) return
  const id = instrument.musical_instrument_id
  handOver('instrument', id, instrument)
  void push({ path: detail[lang], query: { id } })
}
