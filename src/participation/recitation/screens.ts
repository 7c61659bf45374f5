import type { Screens } from '@/core/navigation/router'
import { given, named } from '@/shell/named'

const classes = () => import('./MaterialClasses.vue')
const texts = () => import('./MaterialList.vue')
const studio = () => import('./RecitationStudio.vue')
const works = () => import('./WorkList.vue')

export const screens: Screens = {
  '/Materialclassification': named('MaterialclassificationName', classes, { lang: 'mn' }),
  '/MaterialClassification_zh': named('MaterialClassificationName_zh', classes, { lang: 'zh' }),
  '/sourceMaterial': named('sourceMaterialName', texts, { lang: 'mn' }),
  '/sourceMaterial_zh': named('sourceMaterialName_zh', texts, { lang: 'zh' }),
  '/Sound': given(studio, { lang: 'mn' }),
  '/Sound_zh': given(studio, { lang: 'zh' }),
  '/Audition': given(works, { lang: 'mn', kind: 'audition' }),
  '/Audition_zh': given(works, { lang: 'zh', kind: 'audition' }),
  '/Drafts': given(works, { lang: 'mn', kind: 'drafts' }),
  '/Drafts_zh': given(works, { lang: 'zh', kind: 'drafts' }),
  '/Published': given(works, { lang: 'mn', kind: 'published' }),
  '/Published_zh': given(works, { lang: 'zh', kind: 'published' }),
}
