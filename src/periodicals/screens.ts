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
  '/PeriodicalList': named('e_book_list', issues),
  '/zhPeriodicalList': named('zhPeriodicalList', issues),
  '/newslist': named('m_book_list', magazines),
  '/newsListSideView': named('m_book_list', magazines, { ofTopic: true }),
  '/zhMagazineList': named('zhMagazineList', magazines),
  '/zhMagazineSideView': named('zhMagazineList', magazines, { ofTopic: true }),
  '/paperList': named('paperListName', papers),
  '/paperListZh': named('paper_name_zh', papers),
  '/classIndex': named('classIndexName', offices),
  '/classIndexZh': named('classIndexZhName', offices),
  '/NewspapersList': named('newspaperlistName', layouts),
  '/NewspapersListZh': named('newspaperlistName_zh', layouts),

  '/MagazineInfo': named('mainfo', issue),
  '/zhPeriodicalInfo': named('mainfo_name', issue),
  '/PaperInfo': named('PaperInfo_name', entry, { address: 'article' }),
  '/zhMagazineInfo': named('zhMagazineInfoname', entry, { address: 'article' }),
  '/paperDetails': named('paperDetailsNaame', entry, { address: 'paper' }),
  '/paperDetailsZh': named('paperDetailsNaame', entry, { address: 'paper' }),
  '/NewspapersInfor': named('newspaperInforName', page),
  '/NewspapersInforZh': named('newspaperInforName_zh', page),
}
