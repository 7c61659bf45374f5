import { everyChapter } from '../books/catalogue'
import type { Visits } from '../resources'
import { layouts } from './data/newspapers'
import { issues } from './data/magazines'

const issue = { id: issues[0]?.periodical_id }
const article = { directory_id: everyChapter().find(({ item }) => item.kind === 2 && item.id === issue.id)?.directory_id }
const paper = { id: everyChapter().find(({ item }) => item.kind === 4)?.directory_id, type: 4 }
const layout = { id: layouts[0]?.layout_id }
const journal = { parameter: '[{"key":"priceclass_id","val":9}]' }

export const visits: Visits = {
  '/MagazineInfo': issue, '/zhPeriodicalInfo': issue,
  '/PaperInfo': article, '/zhMagazineInfo': article,
  '/paperDetails': paper, '/paperDetailsZh': paper,
  '/NewspapersInfor': layout, '/NewspapersInforZh': layout,
  '/newsListSideView': journal, '/zhMagazineSideView': journal,
}
