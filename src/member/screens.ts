/*
 * Builds the route table of the member area. Each path leads to a function that imports its
 * screen, so the code of a screen is fetched when it is called for and not at start-up. Paths for
 * different languages and editions often share one such function. The record lists come first, so
 * a path written out below them would replace a list of the same path.
 */
import type { Screens } from '@/core/navigation/router'
import { named } from '@/shell/named'
import { recordLists } from './records/lists'

/**
 * The import runs when the function is called; a constant lets several paths share it.
 */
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

/**
 * One component serves all lists, and each route hands it its own description. The copy is
 * shallow: the kinds array is still the one from the table.
 */
const records: Screens = Object.fromEntries(recordLists.map(([path, name, list]) => [path, named(name, record, { ...list })]))

export const screens: Screens = {
  ...records,
  '/login': named('signinVlm_name', () => import('./login/Login.vue')),
  '/BindMobileNumber': () => import('./login/BindMobileNumber.vue'),
  '/Protocol1': () => import('./agreements/Protocol1.vue'),
  '/privacy': () => import('./agreements/Privacy.vue'),
  '/personal': named('personal', centre),
  '/zhPersonal': named('zhPersonal', centre),
  '/Personal_child': () => import('./centre/PersonalChild.vue'),
  '/aboutme': named('aboutme_mn', information),
  '/aboutmezh': named('aboutme_zh', information),
  '/aboutmechild': named('aboutme_zh', information),
  '/Browse': browse,
  '/zhBrowse': browse,
  '/librarylistmn': libraries,
  '/librarylist': libraries,
  '/introductionM': introduction,
  '/introductionZ': introduction,
  '/Site': site,
  '/zhSite': site,
  '/Sittchild': site,
  '/CaringModeMn': caring,
  '/CaringModeZh': caring,
  '/RealNameMn': realName,
  '/RealNameZh': realName,
  '/RealNameCld': realName,
  '/CompletePersonalInfoMn': interests,
  '/CompletePersonalInfoZh': interests,
  '/CompletePersonalInfoCld': interests,
}
