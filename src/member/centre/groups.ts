import type { PresetEntry } from '@/core/library/presets'
import { things } from '@/core/navigation/things'
import type { Bilingual, Lang } from '@/core/store/types'

/** The headings of the personal centre, and the entry that each group after the first begins with. */
const headings: Bilingual[] = [
  { mn: 'ᠮᠢᠨᠦ ᠤᠩᠰᠢᠯᠭ\u180Eᠠ ᠪᠠ ᠵᠢᠭᠡᠯᠡᠯᠲᠡ', zh: '我的借阅' },
  { mn: 'ᠮᠢᠨᠦ ᠬᠤᠳᠠᠯᠳᠤᠨ ᠠᠪᠤᠯᠲᠠ', zh: '我的购买' },
  { mn: 'ᠮᠢᠨᠦ ᠤᠶᠠᠩᠭᠠᠯᠠᠯ', zh: '我的朗诵' },
  { mn: 'ᠬᠤᠪᠢ\u202Fᠶᠢᠨ ᠲᠥᠪ', zh: '个人中心' },
]
const markers = [things.cart, things.drafts, things.aboutMe]

export interface Group {
  heading: Bilingual
  entries: PresetEntry[]
}

/** The menu in its groups. In a reduced one, the records of reading and borrowing are missing, and the member centre. */
export function groupsOf(list: PresetEntry[], lang: Lang, full: boolean): Group[] {
  const starts = [0, ...markers.map((thing) => list.findIndex(({ path }) => path === thing[lang])), list.length]
  const groups = headings.map((heading, at) => ({ heading, entries: list.slice(starts[at], starts[at + 1]) }))
  if (full) return groups
  return groups.slice(1).map((group) =>
    (group.entries[0]?.path === things.aboutMe[lang] ? { ...group, entries: group.entries.slice(0, 1) } : group))
}
