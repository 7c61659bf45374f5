import type { Screens } from '@/core/navigation/router'
import { given, named } from '@/shell/named'
import { recordLists } from './records/lists'

const centre = () => import('./centre/PersonalCentre.vue')
const information = () => import('./information/AboutMe.vue')
const site = () => import('./settings/Site.vue')
const caring = () => import('./settings/CaringMode.vue')
const realName = () => import('./realName/RealName.vue')
const record = () => import('./records/RecordList.vue')
const browse = () => import('./browse/Browse.vue')
const libraries = () => import('./libraries/LibraryList.vue')
const introduction = () => import('./introduction/Introduction.vue')
const interests = () => import('./interests/Interests.vue')

const records: Screens = Object.fromEntries(recordLists.map(([path, name, list]) => [path, named(name, record, { ...list })]))

export const screens: Screens = {
  ...records,
  '/login': named('signinVlm_name', () => import('./login/Login.vue')),
  '/BindMobileNumber': () => import('./login/BindMobileNumber.vue'),
  '/Protocol1': () => import('./agreements/Protocol1.vue'),
  '/privacy': () => import('./agreements/Privacy.vue'),
  '/personal': named('personal', centre, { lang: 'mn' }),
  '/zhPersonal': named('zhPersonal', centre, { lang: 'zh' }),
  '/Personal_child': () => import('./centre/PersonalChild.vue'),
  '/aboutme': named('aboutme_mn', information, { lang: 'mn' }),
  '/aboutmezh': named('aboutme_zh', information, { lang: 'zh' }),
  '/aboutmechild': named('aboutme_zh', information, { lang: 'zh' }),
  '/Browse': given(browse, { lang: 'mn' }),
  '/zhBrowse': given(browse, { lang: 'zh' }),
  '/librarylistmn': given(libraries, { lang: 'mn' }),
  '/librarylist': given(libraries, { lang: 'zh' }),
  '/introductionM': given(introduction, { lang: 'mn' }),
  '/introductionZ': given(introduction, { lang: 'zh' }),
  '/Site': given(site, { lang: 'mn' }),
  '/zhSite': given(site, { lang: 'zh' }),
  '/Sittchild': given(site, { lang: 'zh' }),
  '/CaringModeMn': given(caring, { lang: 'mn' }),
  '/CaringModeZh': given(caring, { lang: 'zh' }),
  '/RealNameMn': given(realName, { lang: 'mn' }),
  '/RealNameZh': given(realName, { lang: 'zh' }),
  '/RealNameCld': given(realName, { lang: 'zh' }),
  '/CompletePersonalInfoMn': given(interests, { lang: 'mn' }),
  '/CompletePersonalInfoZh': given(interests, { lang: 'zh' }),
  '/CompletePersonalInfoCld': given(interests, { lang: 'zh' }),
}
