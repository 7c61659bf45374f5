/*
 * Joins the endpoint tables of these modules into one room, with the sounds, sales and visits
 * beside them; where two tables hold the same path, the one spread later answers it.
 */
import type { Room } from '../resources'
import { activityRoom } from './activities'
import { essayRoom } from './competitions/essays'
import { quizzing } from './competitions/quizzes'
import { feedback } from './feedback'
import { recitationSounds, recitationsSold, reciting } from './recitation/works'
import { reviewing } from './reviews'
import { visits } from './visits'

export const participation: Room = {
  endpoints: { ...activityRoom, ...essayRoom, ...quizzing, ...feedback, ...reviewing, ...reciting },
  resources: recitationSounds,
  sold: recitationsSold,
  visits,
}
