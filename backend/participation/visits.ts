/*
 * Maps page paths to sample parameters, with the same values for the Mongolian and Chinese page of
 * most pairs; the recitation pages take theirs from the first text.
 */
import type { Visits } from '../resources'
import { materials } from './recitation/texts'

/**
 * material_id is taken out because it is needed alone as well as inside ItemInfor.
 */
const { material_id = 0, ...texts } = materials[0] ?? {}
const text = { id: material_id, ItemInfor: { material_id, ...texts } }
/** The quiz that is under way, and the one that was answered today. */
const quiz = { activity_id: 2, AnswerTime: 20 }
const answered = { activity_id: 5 }
/**
 * ItemInfor is a JSON string here, whereas text above carries it as an object.
 */
const works = { ItemInfor: JSON.stringify({ material_id }) }

export const visits: Visits = {
  '/sourceMaterial': { id: 61 }, '/sourceMaterial_zh': { id: 61 },
  '/Sound': text, '/Sound_zh': text,
  '/New_comments': { mark: 1, book_id: 7 }, '/New_commentsZh': { mark: 2, book_id: 7 },
  '/Audition': works, '/Audition_zh': works,
  '/KnowledgeCompetition': quiz, '/KnowledgeCompetitionZh': quiz, '/Answer': quiz, '/AnswerZh': quiz,
  '/Result': answered, '/ResultZh': answered, '/RankingList': answered, '/RankingListZh': answered,
}
