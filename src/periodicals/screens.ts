import type { Screens } from '@/core/navigation/router'
import { named } from '@/shell/named'

const issues = () => import('./lists/IssueList.vue')
const magazines = () => import('./lists/MagazineList.vue')
const papers = () => import('./lists/PaperList.vue')
const layouts = () => import('./lists/LayoutList.vue')
const offices = () => import('./lists/NewspaperOffices.vue')
const issue = () => import('./detail/IssueDetail.vue')
const entry = () => import('./detail/EntryDetail.vue')
const page = () => import('./detail/PageDetail.vue')

export const screens: Screens = {
  '/PeriodicalList': named('e_book_list', issues, { lang: 'mn' }),
  '/zhPeriodicalList': named('zhPeriodicalList', issues, { lang: 'zh' }),
  '/newslist': named('m_book_list', magazines, { lang: 'mn' }),
  '/newsListSideView': named('m_book_list', magazines, { lang: 'mn', ofTopic: true }),
  '/zhMagazineList': named('zhMagazineList', magazines, { lang: 'zh' }),
  '/zhMagazineSideView': named('zhMagazineList', magazines, { lang: 'zh', ofTopic: true }),
  '/paperList': named('paperListName', papers, { lang: 'mn' }),
  '/paperListZh': named('paper_name_zh', papers, { lang: 'zh' }),
  '/classIndex': named('classIndexName', offices, { lang: 'mn' }),
  '/classIndexZh': named('classIndexZhName', offices, { lang: 'zh' }),
  '/NewspapersList': named('newspaperlistName', layouts, { lang: 'mn' }),
  '/NewspapersListZh': named('newspaperlistName_zh', layouts, { lang: 'zh' }),

  '/MagazineInfo': named('mainfo', issue, { lang: 'mn' }),
  '/zhPeriodicalInfo': named('mainfo_name', issue, { lang: 'zh' }),
  '/PaperInfo': named('PaperInfo_name', entry, { lang: 'mn', address: 'article' }),
  '/zhMagazineInfo': named('zhMagazineInfoname', entry, { lang: 'zh', address: 'article' }),
  '/paperDetails': named('paperDetailsNaame', entry, { lang: 'mn', address: 'paper' }),
  '/paperDetailsZh': named('paperDetailsNaame', entry, { lang: 'zh', address: 'paper' }),
  '/NewspapersInfor': named('newspaperInforName', page, { lang: 'mn' }),
  '/NewspapersInforZh': named('newspaperInforName_zh', page, { lang: 'zh' }),
}
