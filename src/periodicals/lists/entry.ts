import { boundLibrary } from '@/core/store'
import type { Entry } from '@/shell/list/useEntryList'

/** What a list asks for in the name of whoever opened it, and hands on to the details. */
export const passedOn = ({ query, fromMenu }: Entry) => (fromMenu ? {} : { isshowpdf: query.isshowpdf || 2, libidarr: query.libidarr ?? '' })

export const ownLibrary = () => ({ library_id: boundLibrary() })

/** How the topic of a list is sold: opened by a menu entry, or by another screen. */
const topicProducts = { issues: [11, 23], layouts: [17, 31] } as const

export function ztlxOf(kind: keyof typeof topicProducts, { priceclassId, fromMenu }: Entry): number | '' {
  const [menu, screen] = topicProducts[kind]
  return priceclassId ? fromMenu ? menu : screen : ''
}
