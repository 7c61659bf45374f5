import type { Screens } from '@/core/navigation/router'
import { given } from '@/shell/named'

const form = () => import('./FeedbackForm.vue')
const history = () => import('./FeedbackHistory.vue')

export const screens: Screens = {
  '/FeedBackOperation': given(form, { lang: 'mn' }),
  '/zhFeedBackOperation': given(form, { lang: 'zh' }),
  '/FeedBack': given(history, { lang: 'mn' }),
  '/zhFeedBack': given(history, { lang: 'zh' }),
}
