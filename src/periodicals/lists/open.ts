import { push } from '@/core/navigation/router'
import { things } from '@/core/navigation/things'
import type { Id, Lang } from '@/core/store/types'
import type { CatalogueItem } from '@/shell/list/catalogue'
import type { IssueRow, LayoutRow } from '../api'

/** The topic that a list stands in, and how it is sold. */
interface Topic {
  priceclassId: string
  ztlx: Id
}

export const openIssue = ({ periodical_id, isshowpdf, libidarr }: IssueRow, lang: Lang, topic: Topic) =>
  push({ path: things.periodical[lang], query: { id: periodical_id, ...topic, isshowpdf, libidarr } })

export const openLayout = ({ layout_id, isshowpdf, libidarr }: LayoutRow, lang: Lang, topic: Topic) =>
  push({ path: things.newspaper[lang], query: { id: layout_id, ...topic, isshowpdf, libidarr } })

export const openPaper = ({ directory_id, type, isshowpdf, libidarr }: CatalogueItem, lang: Lang, priceclassId: string) =>
  push({ path: things.paper[lang], query: { id: directory_id, type, priceclassId, isshowpdf, libidarr } })
