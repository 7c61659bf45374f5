import type { Screens } from '@/core/navigation/router'
import { given, named } from '@/shell/named'

const hub = () => import('./ActivityHub.vue')
const detail = () => import('./ActivityDetail.vue')
const form = () => import('./CreateActivity.vue')

export const screens: Screens = {
  '/readbookactivity': named('readbookactivity_name', hub, { lang: 'mn' }),
  '/readbookactivityZh': named('readbookactivityZh_name', hub, { lang: 'zh' }),
  '/readbookactivityDetails': named('readbookactivityDetails_name', detail, { lang: 'mn' }),
  '/readbookactivityDetailsZh': named('readbookactivityDetailsZh_name', detail, { lang: 'zh' }),
  '/readbookactivityCreate': given(form, { lang: 'mn' }),
  '/readbookactivityCreateZh': given(form, { lang: 'zh' }),
}
