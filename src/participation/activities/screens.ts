/*
 * Puts each of three activity screens under two paths, the second ending in Zh, and loads a screen
 * only when its path asks for it. The form goes without a name.
 */
import type { Screens } from '@/core/navigation/router'
import { named } from '@/shell/named'

const hub = () => import('./ActivityHub.vue')
const detail = () => import('./ActivityDetail.vue')
const form = () => import('./CreateActivity.vue')

export const screens: Screens = {
  '/readbookactivity': named('readbookactivity_name', hub),
  '/readbookactivityZh': named('readbookactivityZh_name', hub),
  '/readbookactivityDetails': named('readbookactivityDetails_name', detail),
  '/readbookactivityDetailsZh': named('readbookactivityDetailsZh_name', detail),
  '/readbookactivityCreate': form,
  '/readbookactivityCreateZh': form,
}
