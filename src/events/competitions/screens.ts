import type { Screens } from '@/core/navigation/router'
import { given } from '@/shell/named'

const quiz = () => import('./quizzes/QuizEntry.vue')
const questions = () => import('./quizzes/QuizAnswering.vue')
const answers = () => import('./quizzes/QuizAnswers.vue')
const ranking = () => import('./quizzes/QuizRanking.vue')

export const screens: Screens = {
  '/KnowledgeCompetition': given(quiz, { lang: 'mn' }),
  '/KnowledgeCompetitionZh': given(quiz, { lang: 'zh' }),
  '/Answer': given(questions, { lang: 'mn' }),
  '/AnswerZh': given(questions, { lang: 'zh' }),
  '/Result': given(answers, { lang: 'mn' }),
  '/ResultZh': given(answers, { lang: 'zh' }),
  '/RankingList': given(ranking, { lang: 'mn' }),
  '/RankingListZh': given(ranking, { lang: 'zh' }),
}
