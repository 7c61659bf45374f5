import type { Screens } from '@/core/navigation/router'
import { given, named } from '@/shell/named'

const interests = () => import('./interests/Interests.vue')

export const screens: Screens = {
  '/login': named('signinVlm_name', () => import('./login/Login.vue')),
  '/BindMobileNumber': () => import('./login/BindMobileNumber.vue'),
  '/Protocol1': () => import('./agreements/Protocol1.vue'),
  '/privacy': () => import('./agreements/Privacy.vue'),
  '/CompletePersonalInfoMn': given(interests, { lang: 'mn' }),
  '/CompletePersonalInfoZh': given(interests, { lang: 'zh' }),
  '/CompletePersonalInfoCld': given(interests, { lang: 'zh' }),
}
