/*
 * Makes 23 sample activities out of twelve themes. The position in the list alone decides dates,
 * texts, pictures and the number of reflections, so the set is the same at each start while its
 * dates move with today. Changing the order or the number of themes therefore shifts these traits
 * to other activities.
 */
import type { Bilingual } from '../../endpoint'

/** A sample activity; its days are counted from today. */
export interface Plan {
  title: Bilingual
  /** Markup, or lines as an organiser typed them. */
  content: Bilingual
  books: number[]
  /**
   * Days from today, negative for the past. The activity begins at 9:00 on the day of from and
   * ends at 18:00 on the day of to.
   */
  from: number
  to: number
  reflections: number
  pictures?: number
  /** Only for the pupils of its classes. */
  closed?: true
}

const how = {
  typed: {
    mn: 'ᠨᠣᠮ\u202Fᠢᠶᠠᠨ ᠤᠩᠰᠢᠭᠠᠳ ᠲᠥᠷᠥᠭᠳᠡᠯ\u202Fᠢᠶᠡᠨ ᠪᠢᠴᠢᠭᠡᠷᠡᠢ᠃\nᠵᠢᠷᠤᠭ ᠪᠤᠶᠤ ᠲᠥᠷᠰᠦ ᠪᠢᠴᠢᠯᠭᠡ ᠨᠡᠮᠡᠵᠦ ᠪᠣᠯᠤᠨ\u180Eᠠ᠃\nᠨᠠᠶᠢᠵᠠ\u202Fᠨᠠᠷ\u202Fᠤᠨ ᠪᠢᠴᠢᠭᠰᠡᠨ\u202Fᠢ ᠤᠩᠰᠢᠭᠠᠷᠠᠢ᠃',
    zh: '读完一本书，写下你的感想。\n可以配上照片或一段视频。\n也看看朋友们写了什么。',
  },
  markup: {
    mn: '<p>ᠡᠨᠡ ᠰᠠᠷ\u180Eᠠ\u202Fᠳᠤ ᠡᠳᠦᠷ ᠪᠦᠷᠢ ᠬᠠᠭᠠᠰ ᠴᠠᠭ ᠨᠣᠮ ᠤᠩᠰᠢᠶ\u180Eᠠ᠃</p><p>ᠤᠩᠰᠢᠭᠰᠠᠨ\u202Fᠢᠶᠠᠨ <b>ᠥᠪᠡᠷ\u202Fᠦᠨ ᠦᠭᠡ\u202Fᠪᠡᠷ</b> ᠪᠢᠴᠢᠭᠡᠷᠡᠢ᠃</p>',
    zh: '<p>这个月，我们每天一起读书半小时。</p><p>请用<b>自己的话</b>写下读到的故事，字数不限。</p>',
  },
}

const themes: Pick<Plan, 'title' | 'books'>[] = [
  { title: { mn: 'ᠲᠠᠯ\u180Eᠠ ᠨᠤᠲᠤᠭ\u202Fᠤᠨ ᠦᠯᠢᠭᠡᠷ ᠤᠩᠰᠢᠶ\u180Eᠠ', zh: '草原故事共读' }, books: [10, 4, 5] },
  { title: { mn: 'ᠰᠢᠯᠦᠭ ᠤᠩᠰᠢᠬᠤ ᠥᠷᠯᠦᠭᠡ', zh: '读诗的早晨' }, books: [17, 18] },
  { title: { mn: 'ᠠᠪᠤ ᠡᠵᠢ\u202Fᠲᠡᠢ\u202Fᠪᠡᠨ ᠬᠠᠮᠲᠤ ᠤᠩᠰᠢᠶ\u180Eᠠ', zh: '和爸爸妈妈一起读' }, books: [25] },
  { title: { mn: 'ᠲᠤᠤᠯᠢ\u202Fᠶᠢᠨ ᠪᠠᠭᠠᠲᠤᠷ', zh: '史诗里的英雄' }, books: [24] },
  { title: { mn: 'ᠮᠢᠨᠦ ᠬᠠᠮᠤᠭ ᠳᠤᠷᠠᠲᠠᠢ ᠨᠣᠮ', zh: '我最喜欢的一本书' }, books: [] },
  { title: { mn: 'ᠨᠤᠲᠤᠭ\u202Fᠤᠨ ᠲᠡᠦᠬᠡ', zh: '家乡的历史' }, books: [30, 32] },
  { title: { mn: 'ᠠᠷᠠᠳ\u202Fᠤᠨ ᠦᠯᠢᠭᠡᠷ', zh: '民间故事会' }, books: [25, 26] },
  { title: { mn: 'ᠨᠠᠶᠢᠵᠠ\u202Fᠳᠠᠭᠠᠨ ᠨᠢᠭᠡ ᠨᠣᠮ ᠲᠠᠨᠢᠯᠴᠠᠭᠤᠯᠤᠶ\u180Eᠠ', zh: '给朋友推荐一本书' }, books: [] },
  { title: { mn: 'ᠤᠩᠰᠢᠭᠰᠠᠨ\u202Fᠢᠶᠠᠨ ᠵᠢᠷᠤᠶ\u180Eᠠ', zh: '把读到的画出来' }, books: [12] },
  { title: { mn: 'ᠡᠬᠡ ᠬᠡᠯᠡ\u202Fᠪᠡᠷ\u202Fᠢᠶᠡᠨ ᠤᠩᠰᠢᠶ\u180Eᠠ', zh: '用母语读书' }, books: [22, 5] },
  { title: { mn: 'ᠡᠪᠦᠯ\u202Fᠦᠨ ᠨᠣᠮ ᠤᠩᠰᠢᠬᠤ ᠰᠠᠷ\u180Eᠠ', zh: '冬季读书月' }, books: [16, 25] },
  { title: { mn: 'ᠨᠢᠭᠡ ᠨᠣᠮ ᠂ ᠨᠢᠭᠡ ᠳᠡᠩ', zh: '一本书，一盏灯' }, books: [8] },
]

/** The first is much written about; two are to come, seven run, and all others are over. */
export const plans: Plan[] = Array.from({ length: 23 }, (_, at) => {
  // The remainder keeps the index within themes; the defaults are there for the type checker.
  const { title = { mn: '', zh: '' }, books = [] } = themes[at % themes.length] ?? {}
  // From position 12 on the themes come round again, and the title gets a suffix to tell the two
  // apart.
  const again = at >= themes.length
  // Positions 1 and 4 begin in 4 and 7 days. The others below 9 are running: position 2 goes from
  // -8 to 22. From 9 on each lasts 30 days and ends where the one before it began: 9 is -60 to
  // -30, 10 is -90 to -60.
  const [from, to] = at === 1 || at === 4 ? [3 + at, 30] : at < 9 ? [-6 - at, 20 + at] : [-30 * (at - 7), -30 * (at - 8)]
  return {
    title: again ? { mn: `${title.mn} (1)`, zh: `${title.zh}（第一期）` } : title,
    content: at % 2 ? how.markup : how.typed,
    books, from, to,
    reflections: at === 0 ? 25 : from > 0 ? 0 : at % 4 * 2,
    pictures: at % 3,
    closed: at === 3 || undefined,
  }
})
