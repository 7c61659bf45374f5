/*
 * Answers the calls about essay competitions: the competitions, their entries, one essay, and its
 * likes and comments. Essays are constant data, while likes and comments are kept per world;
 * countsOf joins the two whenever an essay is shown. Calls that name an essay mostly go through
 * essayOf first, which refuses an unknown id before anything is changed.
 */
import { number, paged, refuse, text, type Bilingual, type Call, type Endpoints } from '../../endpoint'
import { seal } from '../../protocol'
import { members } from '../../member/members'
import { has, search, type Filters } from '../../search'
import { state, type World } from '../../world'
import { entryClasses, essays, judges, matches, type Essay } from './data/essays'

/** The newest competition answers where none is named. */
function matchOf(match_id: unknown) {
  // Only a missing or empty id falls back to the newest; an id that doesn't exist is refused.
  const found = match_id ? matches.find((match) => match.match_id === number(match_id)) : matches[0]
  if (!found) throw refuse({ mn: 'ᠤᠷᠤᠯᠳᠤᠭᠠᠨ ᠣᠯᠳᠠᠭᠰᠠᠨ ᠦᠭᠡᠢ', zh: '没有找到这次赛事' }, 400)
  return found
}

/**
 * The second competition has the full list of judges, the first only the nine at its head.
 */
export const judgesOf = (match_id: unknown) => (matchOf(match_id).match_id === 2 ? judges : judges.slice(0, 9))

interface Comment {
  compos_id: number
  member_id: number
  contentlang: Bilingual
  created_at: string
}

/**
 * An essay with an odd id takes the first one, two or three of these: essay 3 gets one, essay 1
 * two and essay 5 three.
 */
const said: [member_id: number, content: Bilingual][] = [
  [502, { mn: '', zh: '读到最后一段，想家了。' }],
  [503, { mn: 'ᠰᠠᠶᠢᠨ ᠪᠢᠴᠢᠵᠡᠢ᠃ ᠪᠠᠶᠠᠷ ᠬᠦᠷᠭᠡᠶ\u180Eᠡ᠃', zh: '' }],
  [501, { mn: '', zh: '第二段写得真好，好像能听见河水的声音。' }],
]

/** Every other essay is talked about. */
const comments = state((): Comment[] => essays.filter(({ compos_id }) => compos_id % 2).flatMap(({ compos_id }) => said.slice(0, 1 + compos_id % 3)
  .map(([member_id, contentlang], at) => ({ compos_id, member_id, contentlang, created_at: `2026-11-0${3 - at} 20:1${at}:00` }))))

/** Guests like as well, all of them as one. */
const likes = state(() => new Set<string>())
/**
 * One entry per essay and member, so liking twice counts once.
 */
const likeOf = ({ params }: Call) => `${text(params.compos_id)}/${text(params.member_id)}`

const commentsOn = (world: World, id: unknown) => comments(world).filter(({ compos_id }) => compos_id === number(id))

function countsOf(world: World, { compos_id, look, likes: before }: Essay) {
  // The slash ends the number: without it, essay 1 would also collect the likes of essays 10 to
  // 19.
  const since = [...likes(world)].filter((like) => like.startsWith(`${compos_id}/`)).length
  return { look, likes: before + since, comment: commentsOn(world, compos_id).length }
}

const filters: Filters<Essay> = {
  // Compared as text, since the id in the data is a number and the one to filter by is a string.
  comclass_id: ({ comclass_id }, id) => String(comclass_id) === id,
  title: ({ titlelang }, words) => has(titlelang, words),
}

function entriesOf({ params, world }: Call) {
  const { match_id } = matchOf(params.match_id)
  const found = search(essays.filter((essay) => essay.match_id === match_id), filters, params, ({ titlelang }) => titlelang)
  // Counts are read at the moment of the call, so a new like or comment shows in the list at once.
  return paged(found.map((essay) => ({ compos_id: essay.compos_id, titlelang: essay.titlelang, ...countsOf(world, essay) })), params)
}

function essayOf({ params }: Call): Essay {
  const found = essays.find(({ compos_id }) => compos_id === number(params.compos_id))
  if (!found) throw refuse({ mn: 'ᠵᠣᠬᠢᠶᠠᠯ ᠣᠯᠳᠠᠭᠰᠠᠨ ᠦᠭᠡᠢ', zh: '没有找到这篇作品' }, 400)
  return found
}

/** It isn't named: who asks knows which one it is. */
function detail(call: Call) {
  const { titlelang, contentlang, created_at } = essayOf(call)
  // iszan tells whether this same caller has liked the essay, by the key that like() stores.
  return { titlelang, contentlang, created_at, ...countsOf(call.world, essayOf(call)), iszan: likes(call.world).has(likeOf(call)) ? 1 : 0 }
}

function like(call: Call) {
  const { compos_id } = essayOf(call)
  // Type 2 takes the like back, and any other type gives it. Both may be repeated without harm,
  // because a set ignores a second add or delete.
  if (number(call.params.type) === 2) likes(call.world).delete(likeOf(call))
  else likes(call.world).add(likeOf(call))
  return { compos_id }
}

function comment(call: Call) {
  const { compos_id } = essayOf(call)
  // Either language may be missing and then counts as empty; content that isn't JSON throws before
  // anything is stored.
  const { mn = '', zh = '' } = JSON.parse(text(call.params.content)) as Partial<Bilingual>
  // A comment of spaces alone is refused, while text in one language is enough.
  if (!(mn + zh).trim()) throw refuse({ mn: 'ᠠᠭᠤᠯᠭ\u180Eᠠ\u202Fᠪᠠᠨ ᠪᠢᠴᠢᠭᠡᠷᠡᠢ', zh: '请填写内容' })
  // The sv locale writes year, month, day and time in that order, like the comments given at the
  // start; commentsFor sorts by this text.
  comments(call.world).push({ compos_id, member_id: number(call.params.member_id), contentlang: { mn, zh }, created_at: new Date().toLocaleString('sv') })
  return { compos_id }
}

/**
 * The latest comment comes first. An unknown essay isn't refused here but has an empty list.
 */
const commentsFor = ({ params, world }: Call) => commentsOn(world, params.compos_id)
  .toSorted((one, other) => other.created_at.localeCompare(one.created_at))
  .map(({ member_id, contentlang, created_at }) => {
    const writer = members(world).find((member) => member.member_id === member_id)
    // A comment whose writer isn't among the members is still shown, just without memerinfo:
    // spreading undefined adds nothing.
    return { contentlang, created_at, ...writer && { memerinfo: { wx_img: writer.wx_img, nickname: writer.nickname, username: writer.username } } }
  })

/**
 * webinfo leaves out pages that are null, so a competition without results has no resultlang in
 * its answer, and seals the others one by one.
 */
export const essayRoom: Endpoints = {
  'api/web/v3/match/webindex': () => matches.map(({ match_id, titlelang, imglang }) => ({ match_id, titlelang, imglang })),
  'api/web/v3/match/webinfo': ({ params }) => Object.fromEntries(Object.entries(matchOf(params.match_id).pages).flatMap(([name, page]) => (page ? [[name, seal(page)]] : []))),
  'api/web/v3/comclass/webindex': () => entryClasses,
  'api/web/v3/compos/weblist': entriesOf,
  'api/web/v3/compos/webinfo': detail,
  'api/web/v1/zanlook/zan': like,
  'api/web/v1/comment/indexweb': commentsFor,
  'api/web/v1/comment/create': comment,
}
