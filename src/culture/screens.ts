import type { Screens } from '@/core/navigation/router'
import { named } from '@/shell/named'

const persons = () => import('./persons/PersonList.vue')

export const screens: Screens = {
  '/AuthorListNew': named('author_list', persons, { lang: 'mn' }),
  '/zhAuthorListNew': named('zhauthor_list', persons, { lang: 'zh' }),
}
