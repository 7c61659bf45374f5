/*
 * Answers what the home pages ask for: slides, activities, new books, recommended recordings and
 * the books a member has viewed. Most of it is picked from the data of other rooms and reshaped to
 * the fields a page reads. Slides and check-in places are fixed, while check-ins and posters are
 * kept in the caller's world. Pictures are drawn by name, with a language in the name where words
 * are written on them.
 */
import type { HomeActivity, RecommendedAudio, Slide } from '@/core/store/types'
import { multilevelClasses } from '../core/classes'
import { books, type Book } from '../books/data/books'
import { quizzesFor } from '../participation/competitions/quizzes'
import { recommendedWorks } from '../participation/recitation/works'
import { listenBooks } from '../media/data/listenBooks'
import { songs } from '../media/data/songs'
import { mayListen } from '../media/listenBooks'
import { memberOf } from '../member/members'
import { number, paged, refuse, text, type Call, type Endpoints } from '../endpoint'
import { banner, cover } from '../made/pictures'
import { seal } from '../protocol'
import { viewedBooks } from '../core/records'
import { keepFile } from '../uploads'
import { state } from '../world'

/**
 * `path` holds the Mongolian address first and the Chinese one second. `islink` is 1 unless given.
 */
const slide = (name: string, mn: string, zh: string, path: [mn: string, zh: string], islink = 1) =>
  ({ name, words: { mn, zh }, path: { mn: path[0], zh: path[1] }, islink })

const slides = {
  home: [
    slide('reading', 'ᠲᠠᠯ\u180Eᠠ\u202Fᠶᠢᠨ ᠨᠣᠮ', '草原书香', ['/readbookactivity?parameter=[]', '/readbookactivityZh?parameter=[]']),
    slide('epics', 'ᠵᠠᠩᠭᠠᠷ', '听江格尔', ['/BookInfo?id=23', '/zhBookInfo?id=23']),
    slide('library', 'ᠨᠣᠮ\u202Fᠤᠨ ᠶᠢᠷᠲᠢᠨᠴᠦ', '书的世界', ['https://library.example/', 'https://library.example/'], 2),
  ],
  electronic: [
    slide('electronic', 'ᠴᠠᠬᠢᠮ ᠨᠣᠮ', '随身书架', ['/BookInfo?id=2', '/zhBookInfo?id=2']),
    slide('poems', 'ᠰᠢᠯᠦᠭ', '读一首诗', ['/BookInfo?id=18', '/zhBookInfo?id=18']),
  ],
}

/** Slides of the homes lie; those of the electronic books stand beside the Mongolian list and lie above the Chinese one. */
function slidesFor({ params }: Call): Slide[] {
  const lang = params.lang === 'mn' ? 'mn' : 'zh'
  // A `use` of 2 asks for the electronic books; any other value, or none, brings the slides of the
  // home.
  const electronic = number(params.use) === 2
  // Slides of the home pass no size and leave it to `banner`.
  const size = !electronic ? {} : lang === 'mn' ? { width: 93, height: 800 } : { width: 1008, height: 160 }
  // The picture bears the words of the reader's language alone, but the path goes out in both.
  return slides[electronic ? 'electronic' : 'home'].map(({ name, words, path, islink }) =>
    ({ img: banner(`slide/${name}-${lang}`, { [lang]: words[lang] }, size), path, islink }))
}

const near = { lat: 111.7519, lon: 40.8414 }

const backgrounds = ['river', 'camp', 'mountains'] as const

/**
 * Built once when the module loads and shared by all worlds, so nothing may change these entries.
 * `words` serves only to draw the pictures and is taken out of the result.
 */
const checkInPlaces: HomeActivity[] = [
  { activity_id: 1, type: 1, words: { mn: 'ᠡᠳᠦᠷ ᠪᠦᠷᠢ ᠤᠩᠰᠢᠶ\u180Eᠠ', zh: '每日读书打卡' }, ...near, range: 50_000 },
  { activity_id: 3, type: 1, words: { mn: 'ᠪᠠᠷᠠᠭᠤᠨ ᠭᠠᠵᠠᠷ', zh: '额济纳读书周' }, lat: 101.0689, lon: 41.9545, range: 20_000 },
].map(({ words, ...activity }, index) => ({
  ...activity,
  // The first lies flatter than those below it.
  imglang: {
    mn: banner(`activity/${activity.activity_id}-mn`, { mn: words.mn }, { width: 1000, height: index ? 340 : 250 }),
    zh: banner(`activity/${activity.activity_id}-zh`, { zh: words.zh }, { width: 1000, height: index ? 340 : 250 }),
  },
  // Behind the poster, as tall as a phone.
  imgs: backgrounds.map((scene, count) => ({ url: banner(`activity/${activity.activity_id}-${count}`, {}, { scene, width: 750, height: 1500 }) })),
}))

/**
 * Without an id all activities come, with one only those that match. Quizzes are asked with the
 * same id and then sorted in among the places by number.
 */
function activitiesFor({ params }: Call): HomeActivity[] {
  const id = text(params.activity_id)
  return [...checkInPlaces.filter(({ activity_id }) => !id || text(activity_id) === id), ...quizzesFor(id)]
    .toSorted((one, other) => number(one.activity_id) - number(other.activity_id))
}

/** The days on which a member checked in, by activity. */
const checkIns = state(() => new Map<string, Set<string>>())

function checkIn(call: Call) {
  const { member_id } = memberOf(call)
  // Member and activity together, such as "501/3", so each activity counts its own days.
  const key = `${member_id}/${text(call.params.activity_id)}`
  // A set of dates: checking in twice on one day and once on the next gives a count of 2.
  const days = checkIns(call.world).get(key) ?? new Set()
  // On the first check-in the set is new and not yet in the map, so it has to be stored; later the
  // same set is simply put back.
  checkIns(call.world).set(key, days.add(new Date().toDateString()))
  return { count: days.size }
}

/**
 * The home reads the title as `name_lang`, while books hold it as `namelang`.
 */
const homeBook = ({ book_id, img, namelang }: Book) => ({ book_id, img, name_lang: namelang })

/** New ones that speak the reader's language. */
const newest = (lang: 'mn' | 'zh') => books.filter(({ namelang, library_id }) => namelang[lang] && library_id === 28)
  .toSorted((one, other) => other.publish_date.localeCompare(one.publish_date)).slice(0, 8)

/**
 * Gathers up to one recording of each read type, then the first song, then the recommended works.
 * `ispay` is 2 for what the caller may hear and 1 for a recording that is still closed to them;
 * the song is open to everyone.
 */
function recommendedAudio(call: Call): RecommendedAudio[] {
  const recommended = ([1, 2] as const).flatMap((type) => {
    // One that anyone may hear, and one that is sold.
    const recording = listenBooks.find(({ read_type, price }) => read_type === type && Boolean(price) === (type === 2))
    // With no fitting recording the type is left out and the rest of the list still comes.
    if (!recording) return []
    const { book, book_annex_id, voratime } = recording
    return [{ type, book_id: book.book_id, book_annex_id, titlelang: book.namelang, img: book.imgm, url: '1', voratime, ispay: mayListen(call, recording) ? 2 : 1 }]
  })
  return [
    ...recommended,
    ...songs.slice(0, 1).map((song): RecommendedAudio => ({
      type: 3, song_base_id: song.song_base_id, song_annex_id: song.recordings[0]?.song_annex_id, titlelang: song.titlelang, authorlist: song.authorlist,
      img: seal(cover(`song/${song.song_base_id}`, song.titlelang, { scene: 'stars' })), url: '1', voratime: song.recordings[0]?.voratime, ispay: 2,
    })),
    ...recommendedWorks(call),
  ]
}

function keepPoster({ params, world }: Call) {
  // Takes a PNG written as a base64 data address. Any other text leaves both parts undefined and
  // is refused below.
  const [, type, data] = /^data:(image\/png);base64,(.+)$/.exec(text(params.base64_image)) ?? []
  if (!type || !data) throw refuse({ mn: 'ᠵᠢᠷᠤᠭ ᠪᠤᠷᠤᠭᠤ', zh: '图片格式不正确' })
  const { file_url } = keepFile(world, { type, data: Buffer.from(data, 'base64') })
  // `url` is the bare file name, the part behind the last slash of `urlall`.
  return { urlall: file_url, url: file_url.split('/').at(-1) }
}

export const home: Endpoints = {
  'api/web/v1/recommend/list': slidesFor,
  'api/web/v1/banner/index': ({ params }) => slides.home.map(({ name, words }) => {
    // Here the language comes as a number, 2 for Mongolian, and not as "mn" like in the slides
    // above.
    const lang = number(params.lang) === 2 ? 'mn' : 'zh'
    return { img: banner(`library/${name}-${lang}`, { [lang]: words[lang] }, { width: 750, height: 380 }), url: 'https://library.example/' }
  }),
  'api/base/v3/multilevelclass/indextree': ({ params }) => multilevelClasses[text(params.alias)] ?? [],
  'api/web/v1/activity/list': activitiesFor,
  'api/web/v1/activity/addPunchRecord': checkIn,
  'api/web/v1/activity/base64ToImg': keepPoster,
  'api/web/v1/activity/deleteLocalImage': () => null,
  'api/web/v1/book/newlistweb': ({ params }) => newest(params.lang === 'mn' ? 'mn' : 'zh').map(homeBook),
  'api/web/v1/pageviews/pageviewsUserMy': (call) => paged(viewedBooks(call.world, memberOf(call).member_id).map(({ book, created_at }) =>
    ({ book_id: book.book_id, library_id: book.library_id, library_lx: book.library_lx, img: book.img, dataname: book.namelang, created_at })), call.params),
  'api/web/v3/appindex/audiorecommend': recommendedAudio,
}
