import type { Screens } from '@/core/navigation/router'
import { given, named } from '@/shell/named'

const classes = () => import('./MaterialClasses.vue')
const texts = () => import('./MaterialList.vue')
const studio = () => import('./RecitationStudio.vue')
const works = () => import('./WorkList.vue')

export const screens: Screens = {
  '/Materialclassification': named('MaterialclassificationName', classes),
  '/MaterialClassification_zh': named('MaterialClassificationName_zh', classes),
  '/sourceMaterial': named('sourceMaterialName', texts),
  '/sourceMaterial_zh': named('sourceMaterialName_zh', texts),
  '/Sound': studio,
  '/Sound_zh': studio,
  '/Audition': given(works, { kind: 'audition' }),
  '/Audition_zh': given(works, { kind: 'audition' }),
  '/Drafts': given(works, { kind: 'drafts' }),
  '/Drafts_zh': given(works, { kind: 'drafts' }),
  '/Published': given(works, { kind: 'published' }),
  '/Published_zh': given(works, { kind: 'published' }),
}
