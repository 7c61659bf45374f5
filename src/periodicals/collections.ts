import { h } from 'vue'
import { memberId } from '@/core/clients'
import { askCatalogue, type CatalogueItem } from '@/shell/list/catalogue'
import type { Collection } from '@/shell/list/collection'
import BookCell from '@/shell/widgets/BookCell.vue'
import TitleCell from '@/shell/widgets/TitleCell.vue'
import { askIssues, askLayouts, mongolianIssueCell, type IssueRow, type LayoutRow } from './api'
import { ownLibrary } from './lists/entry'
import { openIssue, openLayout, openPaper } from './lists/open'

export { magazineClasses } from './api'

export const issues: Collection<IssueRow> = {
  ask: (condition) => askIssues({ ...ownLibrary(), magazine_id: '', member_id: memberId(), isshowpdf: 2, ...condition }),
  row: mongolianIssueCell,
  draw: (issue) => h(BookCell, { row: issue, variant: 'issue', onOnLineClick: () => openIssue(issue, 'mn', { priceclassId: '', ztlx: 11 }) }),
}

export const layouts: Collection<LayoutRow> = {
  ask: (condition) => askLayouts({ ...ownLibrary(), lang: 'mn', office_id: '', timetype: '', date: '', ztlx: 17, ...condition }),
  draw: (layout, keyword) => h(TitleCell, {
    title: [layout.periodicalstitlelang, String(layout.edition ?? ''), layout.titlelang], keyword, lines: [layout.time],
    onOpen: () => openLayout(layout, 'mn', { priceclassId: '', ztlx: 17 }),
  }),
}

export const papers: Collection<CatalogueItem> = {
  ask: (condition) => askCatalogue({ type: 4, culture_id: '', ...condition }),
  draw: (paper, keyword) => h(TitleCell, { title: paper.titlelang, keyword, lines: [paper.authorlang], onOpen: () => openPaper(paper, 'mn', '') }),
}
