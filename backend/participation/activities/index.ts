/*
 * Answers the calls about reading activities, from lists and figures to the details of one
 * activity, class rosters and the creation of a new one. The plans are turned into activities with
 * real dates, and that list is kept per world, so what create pushes appears in later lists. Who
 * takes part isn't stored anywhere: it is worked out from the reviews that carry the activity's
 * id, so the counts follow the reviews. Most handlers first ask memberOf who is calling, and
 * user_type 3 decides who organises.
 */
import { $getNowTime } from '@/core/language/text'
import { findBook } from '../../books/data/books'
import { list, number, paged, refuse, text, type Bilingual, type Call, type Endpoint, type Endpoints } from '../../endpoint'
import { view } from '../../made/pictures'
import { memberOf, type Member } from '../../member/members'
import { addressOf } from '../../uploads'
import { state } from '../../world'
import { reviews } from '../reviews'
import { plans } from './plans'
import { authorOf, childrenOf, pupils, schoolClasses } from './pupils'

interface Activity {
  activity_id: number
  titlelang: Bilingual
  contentlang: Bilingual
  cover_img: string
  imgs: string[]
  books: number[]
  /** Local times, as text. */
  start_time: string
  end_time: string
  created_by: number
  closed: boolean
  classes: { year: string, grade: string, class: string }[]
}

const organiser = 502
const library = 1

/**
 * Days from today at a full local hour. setDate carries over month ends by itself, so from may be
 * negative or larger than a month: -60 is two months back.
 */
const day = (from: number, hour: number) => {
  const date = new Date()
  date.setDate(date.getDate() + from)
  date.setHours(hour, 0, 0, 0)
  return $getNowTime(date)
}

/**
 * The position in plans decides the variety: ids 5, 10, 15 and 20 have no cover, even ids belong
 * to the library and odd ones to the organiser, and every third activity is open to the second
 * class only.
 */
const activities = state((): Activity[] => plans.map(({ title, content, books, from, to, pictures = 0, closed = false }, at) => ({
  activity_id: at + 1,
  titlelang: title,
  contentlang: content,
  cover_img: at % 5 === 4 ? '' : view(`activity/${at + 1}`),
  imgs: Array.from({ length: pictures }, (_, index) => view(`activity/${at + 1}-${index + 1}`)),
  books,
  start_time: day(from, 9),
  end_time: day(to, 18),
  created_by: at % 2 ? library : organiser,
  closed,
  classes: schoolClasses.slice(at % 3 === 2 ? 1 : 0),
})))

/**
 * Reviews hold activity_id as text, so the number has to be converted before the strict
 * comparison; without text() nothing would match.
 */
const writtenIn = (call: Call, id: number) => reviews(call.world).filter(({ activity_id }) => activity_id === text(id))
/**
 * Each writer counts once however many reviews they wrote, in the order of their first review;
 * detail shows the first three of this list.
 */
const participants = (call: Call, id: number) => [...new Set(writtenIn(call, id).map(({ member_id }) => member_id))]
const isOrganiser = ({ user_type }: Member) => user_type === 3
const ownActivities = (call: Call, { member_id }: Member) => activities(call.world).filter(({ created_by }) => created_by === member_id)
/**
 * A member has joined by writing: without a review in it, an activity doesn't appear here.
 */
const joined = (call: Call, { member_id }: Member) => activities(call.world).filter(({ activity_id }) => participants(call, activity_id).includes(member_id))

/** What begins last stands first. */
function page(call: Call, rows: Activity[]) {
  // toSorted leaves the stored list in its order. Sorting comes before paging, as otherwise only
  // the rows within a page would be in order.
  const latest = rows.toSorted((one, other) => other.start_time.localeCompare(one.start_time))
  const found = paged(latest, call.params)
  return { ...found, data: found.data.map(({ activity_id, titlelang, cover_img, start_time, end_time }) =>
    ({ activity_id, titlelang, cover_img, start_time, end_time, canyucount: participants(call, activity_id).length })) }
}

const statistics: Endpoint = (call) => {
  const member = memberOf(call)
  // An organiser gets figures about the activities they created, anyone else about those they
  // wrote in. canyucount adds up people per activity, so one who wrote in two activities counts
  // twice.
  const own = isOrganiser(member) ? ownActivities(call, member) : joined(call, member)
  return {
    activitycount: own.length,
    canyucount: own.reduce((sum, { activity_id }) => sum + participants(call, activity_id).length, 0),
    plcount: reviews(call.world).filter(({ member_id }) => member_id === member.member_id).length,
  }
}

const detail: Endpoint = (call) => {
  const found = activities(call.world).find(({ activity_id }) => activity_id === number(call.params.rest))
  if (!found) return null
  // These four are taken out because the answer carries them in another shape or, like closed,
  // only through iscanjia; the remaining fields go out as stored.
  const { classes, books, imgs, closed, ...activity } = found
  const authors = participants(call, found.activity_id)
  // The type decides iscanjia below: a closed activity gives 1 to user_type 5 and 0 to others, an
  // open one gives 1 to everybody.
  const { user_type } = memberOf(call)
  return {
    ...activity,
    cover_imgthumb: activity.cover_img,
    imgs: imgs.map((url) => ({ url })),
    booklist: books.flatMap((id) => findBook(id) ?? []).map(({ book_id, namelang }) => ({ book_id, namelang })),
    canyucount: authors.length,
    plcount: writtenIn(call, found.activity_id).length,
    threecanyucount: authors.slice(0, 3).map((id) => ({ wx_img: authorOf(call, id)?.wx_img ?? '' })),
    peoples: classes.map((own) => ({
      year: own.year, class: own.class, gradeold: own.grade, classold: own.class,
      gradeslang: schoolClasses.find(({ grade, year }) => grade === own.grade && year === own.year)?.gradeslang,
    })),
    iscanjia: closed && user_type !== 5 ? 0 : 1,
  }
}

/**
 * Year, grade and class must all match, so an unknown class gives an empty list. Here iscanjia is
 * the number of reviews the pupil wrote in the activity, not the 0 or 1 that detail gives.
 */
const roster: Endpoint = (call) => {
  const { activity_id, year, grade, class: room } = call.params
  return pupils
    .filter(({ class: own }) => own.year === text(year) && own.grade === text(grade) && own.class === text(room))
    .map(({ member_id, username, tel }) => ({ username, tel, iscanjia: writtenIn(call, number(activity_id)).filter((review) => review.member_id === member_id).length }))
}

/** Texts of a form travel as JSON. */
const textsOf = (json: unknown): Bilingual => {
  // An empty field is read as an empty object, which leaves both texts to text(); malformed JSON
  // throws.
  const { mn, zh } = JSON.parse(text(json) || '{}') as Partial<Bilingual>
  return { mn: text(mn), zh: text(zh) }
}

const create: Endpoint = (call) => {
  const { params, world } = call
  const member = memberOf(call)
  // The checks run before anything is stored, so a refused call leaves the list as it was.
  if (!isOrganiser(member)) throw refuse({ mn: 'ᠵᠥᠪᠬᠡᠨ ᠵᠣᠬᠢᠶᠠᠨ ᠪᠠᠶᠢᠭᠤᠯᠤᠭᠴᠢ ᠨᠡᠶᠢᠲᠡᠯᠡᠵᠦ ᠪᠣᠯᠤᠨ\u180Eᠠ', zh: '只有组织者可以发布活动' })
  const [start_time, end_time] = [text(params.start_time), text(params.end_time)]
  const titlelang = textsOf(params.title)
  // One language is enough for a title.
  if (!titlelang.mn && !titlelang.zh) throw refuse({ mn: 'ᠬᠥᠳᠡᠯᠭᠡᠭᠡᠨ\u202Fᠦ ᠨᠡᠷ\u180Eᠡ\u202Fᠶᠢ ᠪᠢᠴᠢᠭᠡᠷᠡᠢ', zh: '请添加标题' })
  // The pattern fixes the width of each part, and in that form the order of texts is the order of
  // times, so <= needs no parsing. An end equal to the start is refused too.
  if (!/^\d{4}(-\d\d){2} \d\d(:\d\d){2}$/.test(start_time) || end_time <= start_time) throw refuse({ mn: 'ᠴᠠᠭ ᠪᠤᠷᠤᠭᠤ', zh: '活动时间不正确' })
  // One more than the highest id: with the 23 plans the first new activity gets 24. Math.max needs
  // at least one activity, which the plans provide.
  const activity_id = 1 + Math.max(...activities(world).map((activity) => activity.activity_id))
  // created_by is what ownActivities looks for, so the new activity shows up at once in its
  // organiser's own list and figures.
  activities(world).push({
    activity_id, titlelang, start_time, end_time,
    contentlang: textsOf(params.content),
    cover_img: params.cover_img ? addressOf(params.cover_img) : '',
    imgs: list(params.imgs).map(addressOf),
    books: list(params.book_id).map(number),
    created_by: member.member_id,
    closed: false,
    classes: (list(params.peoples) as Record<string, unknown>[]).map((own) => ({ year: text(own.year), grade: text(own.grade), class: text(own.class) })),
  })
  return { activity_id }
}

/**
 * In indexwebactivity only type 2 asks who is calling; other types list the activities of
 * everybody. canyulist gives organisers the classes with the name repeated as classs, and other
 * members an empty list.
 */
export const activityRoom: Endpoints = {
  'api/web/v1/readactivity/statisticsinfo': statistics,
  'api/web/v1/readactivity/indexwebactivity': (call) => page(call, number(call.params.type) === 2 ? joined(call, memberOf(call)) : activities(call.world)),
  'api/web/v1/readactivity/listwebactivity': (call) => page(call, ownActivities(call, memberOf(call))),
  'api/web/v1/readactivity/infowebactivity/': detail,
  'api/web/v1/readactivity/studentlist': roster,
  'api/web/v1/readactivity/parentchildlist': (call) => childrenOf(memberOf(call).member_id).map(({ member_id, nickname, class: own }) =>
    ({ member_id, name: nickname, gradeslang: own.gradeslang, class: own.class })),
  'api/web/v1/readactivity/canyulist': (call) => (isOrganiser(memberOf(call)) ? schoolClasses.map((own) => ({ ...own, classs: own.class })) : []),
  'api/web/v1/readactivity/addwebactivity': create,
}
