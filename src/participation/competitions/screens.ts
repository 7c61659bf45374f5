import type { Screens } from '@/core/navigation/router'
import { named } from '@/shell/named'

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
  '/KnowledgeCompetition': quiz,
  '/KnowledgeCompetitionZh': quiz,
  '/Answer': questions,
  '/AnswerZh': questions,
  '/Result': answers,
  '/ResultZh': answers,
  '/RankingList': ranking,
  '/RankingListZh': ranking,

  '/oldeventindex': named('oldeventindex_name', matches),
  '/oldeventindexZh': named('oldeventindex_name_zh', matches),
  '/oldeventcatalog': catalogue,
  '/oldeventcatalogZh': catalogue,
  '/eventindex': introduction,
  '/eventindexZh': introduction,
  '/articleindex': named('articleindex_name', compositions),
  '/articleindexZh': named('articleindexZhName', compositions),
  '/articledeailmn': composition,
  '/Zharticledeail': composition,
  '/specialistindex': named('specialistindex_name', judges),
  '/specialistindexZh': named('specialistindexZhname', judges),
}
