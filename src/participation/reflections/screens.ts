import type { Screens } from '@/core/navigation/router'
import { given } from '@/shell/named'

const editor = () => import('./ReflectionEditor.vue')

export const screens: Screens = {
  '/New_comments': given(editor, { lang: 'mn' }),
  '/New_commentsZh': given(editor, { lang: 'zh' }),
}
