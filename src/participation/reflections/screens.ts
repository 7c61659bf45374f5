import type { Screens } from '@/core/navigation/router'

const editor = () => import('./ReflectionEditor.vue')

export const screens: Screens = {
  '/New_comments': editor,
  '/New_commentsZh': editor,
}
