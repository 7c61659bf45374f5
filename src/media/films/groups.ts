import { inOrder } from '@/core/language/texts'
import { isSame } from '@/core/store/ids'
import type { Lang } from '@/core/store/types'
import type { Choice } from '@/shell/detail/useFiles'
import type { BySpoken, FilmGroup } from './api'

/** The class of a group; one that lies deeper is called after the class above it as well. */
export function nameOfGroup({ fidlist }: FilmGroup, lang: Lang): string {
  const { fidtwoid, fidtwoname, videos_category_id, titlelang } = fidlist ?? {}
  if (!fidtwoid || isSame(fidtwoid, videos_category_id)) return inOrder(titlelang, lang)
  return `${inOrder(fidtwoname, lang)} — ${titlelang?.[lang] ?? ''}`
}

/** What the screen of one group is told of it. */
export const namesOfGroup = (group: FilmGroup) => ({ name_zh: nameOfGroup(group, 'zh'), name_mn: nameOfGroup(group, 'mn') })

export type GroupNames = Partial<ReturnType<typeof namesOfGroup>>

type Lists<Value> = BySpoken<Value[]>

export interface GroupFiles {
  /** Encrypted. */
  filesurllang?: Lists<string>
  filesnamelang?: Lists<string>
  filessizelang?: Lists<number>
}

/** The files of all languages. Each has its name and size from the lists of its own language; without any names there are none. */
export function filesOf({ filesurllang, filesnamelang, filessizelang }: GroupFiles): Choice[] {
  const languages = ['mn', 'zh', 'en'] as const
  if (!languages.some((language) => filesnamelang?.[language]?.length)) return []
  return languages.flatMap((language) => (filesurllang?.[language] ?? []).map((url, at): Choice => ({
    kind: 'file', file: { url, name: filesnamelang?.[language]?.[at], size: filessizelang?.[language]?.[at] },
  })))
}
