import type { Screens } from '@/core/navigation/router'
import { named } from '@/shell/named'

const interests = () => import('./interests/Interests.vue')

export const screens: Screens = {
  '/login': named('signinVlm_name', () => import('./login/Login.vue')),
  '/BindMobileNumber': () => import('./login/BindMobileNumber.vue'),
  '/Protocol1': () => import('./agreements/Protocol1.vue'),
  '/privacy': () => import('./agreements/Privacy.vue'),
  '/CompletePersonalInfoMn': named('CompletePersonalInfo', interests, { lang: 'mn' }),
  '/CompletePersonalInfoZh': named('CompletePersonalInfo', interests, { lang: 'zh' }),
  '/CompletePersonalInfoCld': named('CompletePersonalInfo', interests, { lang: 'zh' }),
}
