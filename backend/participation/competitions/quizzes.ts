/*
 * Runs the quizzes: which are on, handing out questions, taking answers, prizes and the ranking. A
 * member's progress in a quiz is one Round, kept per world and created by roundOf on first use.
 * The usual course is next, answer, next and so on; once the last question has been handed out, an
 * answer or a further next ends the round and fixes its time. Only ended rounds enter the ranking.
 */
import type { QuizActivity } from '@/core/store/types'
import { libraryOf } from '../../core/libraries'
import { list, number, refuse, text, type Bilingual, type Call, type Endpoints } from '../../endpoint'
import { backdrop, banner, cover } from '../../made/pictures'
import { memberOf } from '../../member/members'
import { state } from '../../world'
import { questions } from './data/questions'

const hour = 3_600_000

/** Local times, as the back-end writes them. */
const written = (time: number) => new Date(time).toLocaleString('sv')
/**
 * The first ten characters of the written form are the date.
 */
const today = () => written(Date.now()).slice(0, 10)

const library = { lat: 111.7519, lon: 40.8414, range: '50000' }
const desert = { lat: 101.0689, lon: 41.9545, range: '20000' }

interface Held {
  activity_id: number
  name: Bilingual
  place: Pick<QuizActivity, 'lat' | 'lon' | 'range'>
  /** Hours from now. */
  begins: number
  ends: number
}

/**
 * Two quizzes are under way, from three days ago to thirty days ahead; number 4 begins in twenty
 * days, and number 5 ended an hour ago.
 */
const held: Held[] = [
  { activity_id: 2, name: { mn: 'ᠮᠡᠳᠡᠯᠭᠡ\u202Fᠶᠢᠨ ᠤᠷᠤᠯᠳᠤᠭᠠᠨ', zh: '知识竞赛' }, place: library, begins: -72, ends: 720 },
  { activity_id: 4, name: { mn: 'ᠬᠠᠪᠤᠷ\u202Fᠤᠨ ᠤᠷᠤᠯᠳᠤᠭᠠᠨ', zh: '春季竞赛' }, place: library, begins: 480, ends: 960 },
  { activity_id: 5, name: { mn: 'ᠨᠠᠮᠤᠷ\u202Fᠤᠨ ᠤᠷᠤᠯᠳᠤᠭᠠᠨ', zh: '秋季竞赛' }, place: library, begins: -960, ends: -1 },
  { activity_id: 6, name: { mn: 'ᠡᠵᠡᠨ\u180Eᠡ\u202Fᠶᠢᠨ ᠤᠷᠤᠯᠳᠤᠭᠠᠨ', zh: '额济纳竞赛' }, place: desert, begins: -72, ends: 720 },
]

/**
 * The times are worked out at each call, so a quiz keeps its distance from now however long the
 * program runs.
 */
const record = ({ activity_id, name, place, begins, ends }: Held): QuizActivity => ({
  activity_id, type: 2, ...place, time: 20,
  start_time: written(Date.now() + begins * hour), end_time: written(Date.now() + ends * hour),
  imglang: { mn: banner(`activity/${activity_id}-mn`, { mn: name.mn }, { width: 1000, height: 340 }), zh: banner(`activity/${activity_id}-zh`, { zh: name.zh }, { width: 1000, height: 340 }) },
  explainlang: { mn: 'ᠨᠣᠮ\u202Fᠤᠨ ᠰᠠᠩ', zh: '图书馆' },
  public_index: cover(`quiz/${activity_id}`, name, { scene: 'arches', seed: 3 }),
  public_bg: backdrop('quiz/entry', 'hills', 8), public_xq: backdrop('quiz/questions', 'stars', 8), public_rank: backdrop('quiz/ranking', 'camp', 8),
  public_kf: libraryOf(28)?.QRcode, public_zicolor: '#ffffff', app_butcolor: '#f3d59b',
})

/** The one of a number, else those that are under way. */
export const quizzesFor = (id: string) => held.filter(({ activity_id, begins, ends }) => (id ? text(activity_id) === id : begins < 0 && ends > 0)).map(record)

/** How far a member is with a quiz. */
interface Round {
  member_id: number
  activity_id: number
  /** Questions that were handed out: each is handed out once. */
  handed: number
  /**
   * At most one entry per question, in the order of arrival.
   */
  answers: { stem_id: number, options_id: number, day: string }[]
  begun: number
  /**
   * Zero while the round is running; a time in milliseconds once it is over.
   */
  ended: number
}

const blank = (member_id: number, activity_id: number): Round => ({ member_id, activity_id, handed: 0, answers: [], begun: Date.now(), ended: 0 })

/** The last day of the quiz that is over, with one mistake. */
const past = (): Round => ({
  ...blank(501, 5), handed: questions.length, begun: Date.now() - 2 * hour, ended: Date.now() - 1.9 * hour,
  answers: questions.slice(0, 6).map(({ stem_id, right, stemoptions }, at) => ({ stem_id, options_id: at === 4 ? stemoptions[0]?.options_id ?? 0 : right, day: today() })),
})

/**
 * The round that is there from the start has five of six answers right: the fifth question turns
 * its right option to place 2, and the first option was chosen. It took 0.1 hours, shown as
 * 00:06:00 in the ranking of quiz 5, below the twelve others, who have 8 or more.
 */
const rounds = state(() => [past()])

function roundOf(call: Call): Round {
  const { member_id } = memberOf(call)
  const activity_id = number(call.params.activity_id)
  const all = rounds(call.world)
  const known = all.find((round) => round.member_id === member_id && round.activity_id === activity_id)
  if (known) return known
  // The clock starts here, with the first call that needs the round. It is pushed into the shared
  // list so that later calls find the same object and their changes last.
  const begun = blank(member_id, activity_id)
  all.push(begun)
  return begun
}

const isRight = ({ stem_id, options_id }: Round['answers'][number]) => questions.some((question) => question.stem_id === stem_id && question.right === options_id)
/**
 * Makes sense only for a round that has ended, since a running one has ended = 0. The ranking
 * filters for that, and end() sets it first.
 */
const secondsOf = ({ begun, ended }: Round) => Math.round((ended - begun) / 1000)

function end(round: Round) {
  // Only the first call sets the time; repeated calls give the same seconds.
  round.ended ||= Date.now()
  return secondsOf(round)
}

function refuseClosed({ params }: Call) {
  // A quiz that isn't in the list is treated like one that is over.
  const quiz = held.find(({ activity_id }) => activity_id === number(params.activity_id))
  if (!quiz || quiz.ends < 0) throw refuse({ mn: 'ᠬᠥᠳᠡᠯᠭᠡᠭᠡᠨ ᠲᠡᠭᠦᠰᠦᠭᠰᠡᠨ', zh: '活动已结束' }, 400)
}

/**
 * Picks the fields one by one so that right stays behind and the solution isn't sent with the
 * question.
 */
const withoutAnswer = ({ stem_id, titlelang, stemoptions }: typeof questions[number]) => ({ stem_id, titlelang, stemoptions })

/** Hands out the next question, whatever became of the last one. */
function next(call: Call) {
  refuseClosed(call)
  const round = roundOf(call)
  // Worked out before handed goes up: the first call gives ycount 1. After the last question
  // ycount stays at the total, while ycountnow goes one beyond it.
  const counts = { count: questions.length, ycount: Math.min(round.handed + 1, questions.length), ycountnow: round.handed + 1 }
  // handed is both the number given out and the index of the next question; past the end it finds
  // nothing, and the round is closed.
  const question = questions[round.handed]
  if (!question) return { ...counts, time: end(round), data: [] }
  round.handed += 1
  return { ...counts, data: { current_page: 1, last_page: questions.length, data: [withoutAnswer(question)] } }
}

/** A code to scan for those who know a lot, one to type for everyone who knew something. */
function prizeOf({ answers }: Round) {
  const right = answers.filter(isRight).length
  if (!right) return { code: 300, msg: { mn: 'ᠳᠠᠬᠢᠨ ᠣᠷᠣᠯᠳᠤᠭᠠᠷᠠᠢ', zh: '这次没有答对的题，欢迎下次再来' } }
  const mark = { mn: `ᠲᠠ ${right} ᠠᠰᠠᠭᠤᠯᠲᠠ\u202Fᠳᠤ ᠵᠥᠪ ᠬᠠᠷᠢᠭᠤᠯᠪᠠ`, zh: `答对 ${right} 题，获得图书馆文创礼券一张` }
  // The picture needs more than half of all questions, not of those answered: out of 20, ten right
  // give an empty img and eleven the QR code.
  return { code: 200, mark, yhcode: 'BOOK-2028', img: right > questions.length / 2 ? libraryOf(28)?.QRcode : '' }
}

/** Whoever didn't hear that an answer has come sends it again: it counts once. */
function answer(call: Call) {
  refuseClosed(call)
  const round = roundOf(call)
  // Only the first entry of data is read.
  const [sent] = list(call.params.data) as Record<string, unknown>[]
  const stem_id = number(sent?.stem_id)
  // Only questions already handed out in this round can be answered, which also keeps out unknown
  // ids.
  if (!questions.slice(0, round.handed).some((question) => question.stem_id === stem_id)) throw refuse({ mn: 'ᠬᠠᠷᠢᠭᠤᠯᠲᠠ ᠪᠤᠷᠤᠭᠤ', zh: '这道题不在本次答题中' })
  // The first answer stands: a repeat changes nothing but gets a normal reply. The day comes from
  // the end_time that was sent, and answersOfDay later searches for this text.
  if (!round.answers.some((known) => known.stem_id === stem_id)) round.answers.push({ stem_id, options_id: number(sent?.options_id), day: text(call.params.end_time).slice(0, 10) })
  // What counts is that the last question was handed out, not how many were answered; questions
  // passed over just earn nothing.
  return round.handed < questions.length ? {} : { ...prizeOf(round), counttime: end(round) }
}

function answersOfDay(call: Call) {
  // The day must match the stored text exactly; a day without answers gives zeros and an empty
  // list.
  const answers = roundOf(call).answers.filter(({ day }) => day === text(call.params.addtime))
  const correct = answers.filter(isRight).length
  return {
    correct,
    mistake: answers.length - correct,
    data: answers.flatMap(({ stem_id, options_id }) => questions.filter((question) => question.stem_id === stem_id).map((question) => ({ ...withoutAnswer(question), checked: options_id }))),
  }
}

/**
 * Read in UTC, so the local time zone adds no hours: 128 becomes 00:02:08. From 24 hours on it
 * starts again at zero.
 */
const clock = (seconds: number) => new Date(seconds * 1000).toISOString().slice(11, 19)

/** Others were there before. The quiz to come has none yet. */
function ranking({ params, world }: Call) {
  const activity_id = number(params.activity_id)
  if (activity_id === 4) return []
  // From 19 right in 128 seconds down to 8 right, each 17 seconds slower than the one before.
  const others = Array.from({ length: 12 }, (_, at) => ({ tel: `13${at % 10}****${String(2041 + at * 613).slice(-4)}`, correct: 19 - at, seconds: 128 + at * 17 }))
  const own = rounds(world).filter((round) => round.activity_id === activity_id && round.ended)
    .map((round) => ({ tel: '138****0001', correct: round.answers.filter(isRight).length, seconds: secondsOf(round) }))
  // More right answers come first, and the shorter time decides a tie: 15 right in 190 seconds
  // stands before the listed 15 in 196. Seconds become text only after sorting.
  return [...others, ...own].toSorted((one, other) => other.correct - one.correct || one.seconds - other.seconds)
    .map(({ seconds, ...row }) => ({ ...row, time: clock(seconds) }))
}

export const quizzing: Endpoints = {
  'api/web/v1/stem/list': next,
  'api/web/v1/stem/optionsadd': answer,
  'api/web/v1/stem/optionslist': answersOfDay,
  'api/web/v1/stem/leaderboard': ranking,
}
