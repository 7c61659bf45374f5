import type { Screens } from '@/core/navigation/router'

const form = () => import('./FeedbackForm.vue')
const history = () => import('./FeedbackHistory.vue')

export const screens: Screens = {
  '/FeedBackOperation': form,
  '/zhFeedBackOperation': form,
  '/FeedBack': history,
  '/zhFeedBack': history,
}
