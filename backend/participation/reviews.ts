/*
 * Keeps reviews of books, some written within an activity, together with their likes. The samples
 * are generated from book numbers and activity plans, then numbered in one run, and the endpoints
 * work on that same array: add appends, like changes one entry, remove cuts entries out. Dates are
 * strings down to the minute in a form that sorts as text, which shown relies on to put the newest
 * first.
 */
import { $getNowTime } from '@/core/language/text'
import { guestOrMember, memberOf } from '../member/members'
import { list, number, paged, refuse, text, type Call, type Endpoints } from '../endpoint'
import { view } from '../made/pictures'
import { film } from '../made/sound'
import { addressOf } from '../uploads'
import { state } from '../world'
import { plans } from './activities/plans'
import { authorOf, pupils } from './activities/pupils'

interface Review {
  after_read_id: number
  member_id: number
  book_id: string
  /** Empty when it was written about the book alone. */
  activity_id: string
  /**
   * Stored trimmed; add refuses a review without any.
   */
  content: string
  imgs: string[]
  video: string
  address: string
  created_at: string
  /** Who likes it. */
  likes: number[]
}

type Sample = [member_id: number, content: string, more?: Partial<Pick<Review, 'imgs' | 'video' | 'address'>>]

/**
 * The count is part of each name, so sets of different sizes have different pictures: two photos
 * are review/2-1 and review/2-2.
 */
const photos = (count: number) => Array.from({ length: count }, (_, index) => view(`review/${count}-${index + 1}`))

const samples: Sample[] = [
  [502, '一口气读完。最难忘的是母亲煮茶的那个清晨，仿佛能闻到奶香。', { imgs: photos(3), address: '呼和浩特市 新城区' }],
  [503, 'ᠡᠨᠡ ᠨᠣᠮ\u202Fᠢ ᠤᠩᠰᠢᠭᠠᠳ ᠨᠤᠲᠤᠭ\u202Fᠢᠶᠠᠨ ᠰᠠᠨᠠᠪᠠ᠃', { imgs: photos(1) }],
  [501, '孩子听我读了三个晚上，每晚都问：那匹马后来回家了吗？', { imgs: photos(4) }],
  [502, '文字很安静，像草原的傍晚。', { video: film }],
  [503, 'ᠰᠠᠶᠢᠨ ᠨᠣᠮ ᠪᠠᠶᠢᠨ\u180Eᠠ᠃ ᠨᠠᠶᠢᠵᠠ\u202Fᠳᠠᠭᠠᠨ ᠲᠠᠨᠢᠯᠴᠠᠭᠤᠯᠪᠠ᠃'],
  [502, '第二部比第一部更好看，迁徙的那一章读了两遍。', { imgs: photos(5), address: '锡林浩特市' }],
  [501, 'ᠤᠷᠲᠤ ᠳᠠᠭᠤᠤ\u202Fᠶᠢᠨ ᠪᠦᠯᠦᠭ ᠨᠠᠳᠠ\u202Fᠳᠤ ᠬᠠᠮᠤᠭ ᠲᠠᠭᠠᠯᠠᠭᠳᠠᠪᠠ᠃'],
  [502, '推荐给所有想念故乡的人。', { imgs: photos(2) }],
]

/**
 * Counts back from the present, so the samples of activities stay recent whenever they are built.
 */
const momentOf = (daysAgo: number, minutes: number) => {
  const date = new Date(Date.now() - daysAgo * 86_400_000)
  // Minutes above 59 roll into the hours: 66 gives 09:06.
  date.setHours(8, minutes, 0, 0)
  // Cut after the minutes, as ofBook does, so that dates from both compare evenly in shown.
  return $getNowTime(date).slice(0, 16)
}

/** The sample that comes next, with those who like it. */
const sample = (at: number): Omit<Review, 'after_read_id' | 'book_id' | 'activity_id' | 'created_at'> => {
  const [member_id, content, more] = samples[at % samples.length] ?? [502, '']
  // The defaults come before more, so a sample names only what differs. The first zero to six
  // pupils like it: at 3 gives 15 % 7 = 1 like. map makes a new array for each review.
  return { member_id, content, imgs: [], video: '', address: '', ...more, likes: pupils.slice(0, at * 5 % 7).map((pupil) => pupil.member_id) }
}

const ofBook = (book_id: number, count: number): Omit<Review, 'after_read_id'>[] => Array.from({ length: count }, (_, index) => {
  // Five days lie between one review and the next older one, and a day below 1 rolls back into
  // earlier months. Book 1 at index 6 asks for day 28 - 30 - 1 = -3 of November, which is
  // 2026-10-28, at 14:42. Date.UTC and toISOString both work in UTC, so the local time zone can't
  // shift it.
  const day = new Date(Date.UTC(2026, 10, 28 - index * 5 - book_id % 5, 8 + index % 12, index * 7 % 60))
  return { ...sample(book_id + index), book_id: text(book_id), activity_id: '', created_at: day.toISOString().slice(0, 16).replace('T', ' ') }
})

/** Pupils write most of them. */
const ofActivities = (): Omit<Review, 'after_read_id'>[] => plans.flatMap(({ reflections, books, to }, activity) => Array.from({ length: reflections }, (_, index) => ({
  ...sample(activity + index),
  member_id: index === 1 && activity % 5 === 0 ? 501 : pupils[(activity * 3 + index) % pupils.length]?.member_id ?? 501,
  book_id: text(books[0]),
  activity_id: text(activity + 1),
  created_at: momentOf(Math.max(0, -to) + 1 + index % 5, index * 11),
})))

/** Some books are much talked about, others not at all. */
export const reviews = state((): Review[] => [
  ...[[1, 13], [2, 4], [7, 2], [9, 8], [23, 12], [31, 3], [46, 1], [62, 5]].flatMap(([book_id = 0, count = 0]) => ofBook(book_id, count)),
  ...ofActivities(),
].map((review, index) => ({ after_read_id: index + 1, ...review })))

function shown(call: Call) {
  const { world, params } = call
  // An activity takes precedence and the book is then ignored. Asked by book, the list also holds
  // reviews written within activities, since only book_id is compared.
  const about = params.activity_id ? { activity_id: text(params.activity_id) } : { book_id: text(params.book_id) }
  const rows = reviews(world)
    .filter((review) => Object.entries(about).every(([name, id]) => review[name as keyof typeof about] === id))
    .toSorted((one, other) => other.created_at.localeCompare(one.created_at) || other.after_read_id - one.after_read_id)
  const page = paged(rows, params)
  // A guest asks as 0, and so finds no like of their own.
  const asking = guestOrMember(call)?.member_id ?? 0
  return {
    ...page,
    data: page.data.map(({ member_id, imgs, likes, ...review }) => {
      // Without a known author usrinfo is left out altogether. The list of who likes a review
      // stays here too; only its length and the caller's own state go out.
      const author = authorOf(call, member_id)
      return {
        ...review,
        imgs: imgs.map((url) => ({ url })),
        zan_count: likes.length,
        iszan: likes.includes(asking) ? 2 : 1,
        ...(author ? { usrinfo: { member_id, wx_img: author.wx_img, nickname: author.nickname, tel: author.tel } } : {}),
      }
    }),
  }
}

/** The present state is sent: 2 takes the like back. */
function like(call: Call) {
  const { member_id } = memberOf(call)
  const review = reviews(call.world).find(({ after_read_id }) => after_read_id === number(call.params.after_read_id))
  if (!review) throw refuse({ mn: 'ᠠᠭᠤᠯᠭ\u180Eᠠ ᠦᠭᠡᠢ', zh: '内容已删除' })
  // Taking the member out first keeps a repeated like from counting twice: [502, 501] becomes
  // [502], and then [502, 501] again unless the type is 2.
  review.likes = review.likes.filter((id) => id !== member_id)
  if (number(call.params.type) !== 2) review.likes.push(member_id)
  return null
}

function add(call: Call) {
  const { params, world } = call
  const { member_id } = memberOf(call)
  const content = text(params.content).trim()
  if (!content) throw refuse({ mn: 'ᠠᠭᠤᠯᠭ\u180Eᠠ\u202Fᠪᠠᠨ ᠪᠢᠴᠢᠭᠡᠷᠡᠢ', zh: '请填写内容' })
  // The world's own array, so the push below is what stores the review.
  const all = reviews(world)
  // The 0 gives an empty list a start, so its first review becomes 1.
  const after_read_id = Math.max(0, ...all.map((review) => review.after_read_id)) + 1
  all.push({
    after_read_id, member_id, content, book_id: text(params.book_id), activity_id: text(params.activity_id), address: text(params.address),
    imgs: list(params.imgs).map(addressOf), video: params.video ? addressOf(params.video) : '', created_at: $getNowTime().slice(0, 16), likes: [],
  })
  return { after_read_id }
}

/** Only who wrote them may take them back. */
function remove(call: Call) {
  const { member_id } = memberOf(call)
  // The rest of the path is a JSON array of review numbers, such as [4,9]. Numbers that match
  // nothing are passed over.
  const ids = (JSON.parse(text(call.params.rest)) as unknown[]).map(number)
  const all = reviews(call.world)
  const meant = all.filter((review) => ids.includes(review.after_read_id))
  // Checked for the whole batch before anything is removed: one review by somebody else and all of
  // them stay.
  if (meant.some((review) => review.member_id !== member_id)) throw refuse({ mn: 'ᠥᠪᠡᠷ\u202Fᠦᠨ ᠪᠢᠴᠢᠭᠰᠡᠨ\u202Fᠢᠶᠡᠨ ᠯᠠ ᠤᠰᠠᠳᠬᠠᠵᠤ ᠪᠣᠯᠤᠨ\u180Eᠠ', zh: '只能删除自己的读后感' })
  // Emptied and refilled in place, because other calls read this same array. The filter runs
  // before splice starts, so it still sees the full list.
  all.splice(0, all.length, ...all.filter((review) => !meant.includes(review)))
  return null
}

export const reviewing: Endpoints = {
  'api/web/v1/afterread/index': shown,
  'api/web/v1/afterread/add': add,
  'api/web/v1/afterread/del/': remove,
  'api/web/v1/readactivity/dianzan': like,
}
