/*
 * Joins the endpoints of five modules into one room with its sounds, sales and visits. If two
 * modules name the same path, the later spread wins.
 */
import type { Room } from '../resources'
import { activityRoom } from './activities'
import { quizzing } from './competitions/quizzes'
import { feedback } from './feedback'
import { recitationSounds, recitationsSold, reciting } from './recitation/works'
import { reviewing } from './reviews'
import { visits } from './visits'

export const events: Room = {
  endpoints: { ...activityRoom, ...quizzing, ...feedback, ...reviewing, ...reciting },
  resources: recitationSounds,
  sold: recitationsSold,
  visits,
}
