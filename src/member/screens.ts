import type { Screens } from '@/core/navigation/router'
import { given, named } from '@/shell/named'

const centre = () => import('./centre/PersonalCentre.vue')
const information = () => import('./information/AboutMe.vue')
const site = () => import('./settings/Site.vue')
const caring = () => import('./settings/CaringMode.vue')
const realName = () => import('./realName/RealName.vue')
const interests = () => import('./interests/Interests.vue')

export const screens: Screens = {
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
