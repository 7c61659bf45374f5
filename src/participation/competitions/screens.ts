import type { Screens } from '@/core/navigation/router'
import { given, named } from '@/shell/named'

const quiz = () => import('./quizzes/QuizEntry.vue')
const questions = () => import('./quizzes/QuizAnswering.vue')
const answers = () => import('./quizzes/QuizAnswers.vue')
const ranking = () => import('./quizzes/QuizRanking.vue')

const matches = () => import('./essays/MatchList.vue')
const catalogue = () => import('./essays/MatchCatalogue.vue')
const introduction = () => import('./essays/MatchIntroduction.vue')
const compositions = () => import('./essays/CompositionList.vue')
const composition = () => import('./essays/CompositionDetail.vue')
const judges = () => import('./essays/JudgeList.vue')

export const screens: Screens = {
  '/KnowledgeCompetition': given(quiz, { lang: 'mn' }),
  '/KnowledgeCompetitionZh': given(quiz, { lang: 'zh' }),
  '/Answer': given(questions, { lang: 'mn' }),
  '/AnswerZh': given(questions, { lang: 'zh' }),
  '/Result': given(answers, { lang: 'mn' }),
  '/ResultZh': given(answers, { lang: 'zh' }),
  '/RankingList': given(ranking, { lang: 'mn' }),
  '/RankingListZh': given(ranking, { lang: 'zh' }),

  '/oldeventindex': named('oldeventindex_name', matches, { lang: 'mn' }),
  '/oldeventindexZh': named('oldeventindex_name_zh', matches, { lang: 'zh' }),
  '/oldeventcatalog': given(catalogue, { lang: 'mn' }),
  '/oldeventcatalogZh': given(catalogue, { lang: 'zh' }),
  '/eventindex': given(introduction, { lang: 'mn' }),
  '/eventindexZh': given(introduction, { lang: 'zh' }),
  '/articleindex': named('articleindex_name', compositions, { lang: 'mn' }),
  '/articleindexZh': named('articleindexZhName', compositions, { lang: 'zh' }),
  '/articledeailmn': given(composition, { lang: 'mn' }),
  '/Zharticledeail': given(composition, { lang: 'zh' }),
  '/specialistindex': named('specialistindex_name', judges, { lang: 'mn' }),
  '/specialistindexZh': named('specialistindexZhname', judges, { lang: 'zh' }),
}
