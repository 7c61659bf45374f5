import type { Screens } from '@/core/navigation/router'
import { named } from '@/shell/named'

const classes = () => import('./MaterialClasses.vue')
const texts = () => import('./MaterialList.vue')

export const screens: Screens = {
  '/Materialclassification': named('MaterialclassificationName', classes, { lang: 'mn' }),
  '/MaterialClassification_zh': named('MaterialClassificationName_zh', classes, { lang: 'zh' }),
  '/sourceMaterial': named('sourceMaterialName', texts, { lang: 'mn' }),
  '/sourceMaterial_zh': named('sourceMaterialName_zh', texts, { lang: 'zh' }),
}
