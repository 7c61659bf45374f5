import type { Place } from '@/core/navigation/router'
import type { Lang } from '@/core/store/types'
import { things, type Thing } from '@/core/navigation/things'
import type { Related } from './api'

interface Source {
  tag: Record<Lang, string>
  screen: Thing
  /** What its screen calls the id. */
  key?: string
}

/** Where keywords stand, by the number that the back-end gives each kind. */
const sources: Record<string, Source> = {
  1: { tag: { mn: '(ᠨᠣᠮ)', zh: '(书)' }, screen: things.book },
  2: { tag: { mn: '(ᠮᠡᠳᠡᠯᠭᠡ\u202Fᠶᠢᠨ ᠬᠥᠮᠥᠷᠭᠡ)', zh: '(知识库)' }, screen: things.question, key: 'stem_id' },
  3: { tag: { mn: '(ᠠᠷᠠᠳ\u202Fᠤᠨ ᠳᠠᠭᠤᠤ)', zh: '(民歌)' }, screen: things.song },
  4: { tag: { mn: '(ᠡᠮ)', zh: '(药)' }, screen: things.drug },
}

export const tagOf = ({ from }: Related) => sources[from]?.tag

/** The screen of the work that a passage belongs to; null where there is none. */
export function placeOf({ from, primary_table_keyid, table_keyid }: Related, lang: Lang): Place | null {
  const source = sources[from]
  return source ? { path: source.screen[lang], query: { [source.key ?? 'id']: primary_table_keyid ?? table_keyid } } : null
}
