/*
 * Builds the questions of the quizzes from three sources: a fixed set, the authors of books and
 * the singers of songs. Each source lists the right option first; the last step turns the options
 * round by position, so that the right one isn't always on top, and notes its id. Nothing is
 * random: the same books and songs give the same questions, ids and order.
 */
import { artists, authorOf, authors } from '../../../books/data/authors'
import { books } from '../../../books/data/books'
import type { Bilingual } from '../../../endpoint'
import { songs } from '../../../media/data/songs'

/** What the quizzes ask: of life in the grassland, and of the library's own books and songs. */

interface Option {
  options_id: number
  stem_id: number
  type: number
  /**
   * The letter in front of the option, by the place at which it is shown.
   */
  alis: string
  titlelang: Bilingual
}

export interface Question {
  stem_id: number
  titlelang: Bilingual
  stemoptions: Option[]
  /** The right option. */
  right: number
}

type Words = [mn: string, zh: string]

/** The first option is the right one. */
type Asked = [question: Words, ...options: Words[]]

const ofTheGrassland: Asked[] = [
  [['ᠮᠣᠷᠢᠨ ᠬᠤᠭᠤᠷ ᠬᠡᠳᠦᠨ ᠤᠲᠠᠰᠤ\u202Fᠲᠠᠢ ᠪᠤᠢ ？', '马头琴有几根弦？'], ['ᠬᠣᠶᠠᠷ', '两根'], ['ᠭᠤᠷᠪᠠ', '三根'], ['ᠳᠥᠷᠪᠡ', '四根']],
  [['ᠭᠡᠷ\u202Fᠦᠨ ᠣᠷᠣᠢ\u202Fᠶᠢᠨ ᠴᠣᠩᠬᠣ\u202Fᠶᠢ ᠶᠠᠭᠤ ᠭᠡᠳᠡᠭ ᠪᠤᠢ ？', '毡房顶上的天窗叫什么？'], ['ᠲᠣᠭᠣᠨᠣ', '陶脑'], ['ᠬᠠᠨ\u180Eᠠ', '哈那'], ['ᠤᠨᠢ', '乌尼']],
  [['ᠠᠯᠢ ᠨᠢ ᠲᠤᠤᠯᠢ ᠪᠤᠢ ？', '下面哪一部是史诗？'], ['ᠵᠠᠩᠭᠠᠷ', '《江格尔》'], ['ᠮᠣᠩᠭᠣᠯ ᠲᠣᠯᠢ', '《蒙古语词典》'], ['ᠤᠷᠲᠤ ᠳᠠᠭᠤᠤ', '《长调集》']],
  [['ᠨᠠᠭᠠᠳᠤᠮ\u202Fᠳᠤ ᠪᠥᠬᠡ ᠪᠠᠷᠢᠯᠳᠤᠵᠤ ᠂ ᠰᠤᠷ ᠬᠠᠷᠪᠤᠵᠤ ᠂ ᠪᠠᠰᠠ ᠶᠠᠭᠤ ᠬᠢᠳᠡᠭ ᠪᠤᠢ ？', '那达慕的三项竞技是摔跤、射箭和什么？'], ['ᠮᠣᠷᠢ ᠤᠷᠤᠯᠳᠤᠭᠤᠯᠬᠤ', '赛马'], ['ᠰᠢᠲᠠᠷ\u180Eᠠ ᠨᠠᠭᠠᠳᠬᠤ', '下棋'], ['ᠳᠠᠭᠤᠤ ᠳᠠᠭᠤᠯᠠᠬᠤ', '唱歌']],
  [['ᠮᠣᠩᠭᠣᠯ ᠪᠢᠴᠢᠭ\u202Fᠢ ᠶᠠᠭᠠᠵᠤ ᠪᠢᠴᠢᠳᠡᠭ ᠪᠤᠢ ？', '蒙古文一行字怎样书写？'], ['ᠳᠡᠭᠡᠷ\u180Eᠡ\u202Fᠡᠴᠡ ᠳᠣᠣᠷᠣᠭᠰᠢ', '从上到下'], ['ᠵᠡᠭᠦᠨ\u202Fᠡᠴᠡ ᠪᠠᠷᠠᠭᠤᠨᠰᠢ', '从左到右'], ['ᠪᠠᠷᠠᠭᠤᠨ\u202Fᠠᠴᠠ ᠵᠡᠭᠦᠨᠰᠢ', '从右到左']],
  [['ᠮᠣᠷᠢᠨ ᠬᠤᠭᠤᠷ\u202Fᠤᠨ ᠲᠣᠯᠤᠭᠠᠢ\u202Fᠳᠤ ᠶᠠᠭᠤ ᠪᠠᠶᠢᠳᠠᠭ ᠪᠤᠢ ？', '马头琴的琴头上雕着什么？'], ['ᠮᠣᠷᠢ', '马'], ['ᠲᠡᠮᠡᠭᠡ', '骆驼'], ['ᠪᠣᠯᠵᠣᠮᠣᠷ', '百灵鸟']],
  [['ᠲᠠᠪᠤᠨ ᠬᠣᠰᠢᠭᠤ ᠮᠠᠯ\u202Fᠳᠤ ᠠᠯᠢ ᠨᠢ ᠣᠷᠣᠳᠠᠭ ᠦᠭᠡᠢ ᠪᠤᠢ ？', '哪一种不在草原“五畜”之中？'], ['ᠨᠣᠬᠠᠢ', '狗'], ['ᠬᠣᠨᠢ', '绵羊'], ['ᠢᠮᠠᠭ\u180Eᠠ', '山羊'], ['ᠲᠡᠮᠡᠭᠡ', '骆驼']],
  [['ᠨᠢᠭᠡ ᠵᠢᠯ ᠬᠡᠳᠦᠨ ᠤᠯᠠᠷᠢᠯ\u202Fᠲᠠᠢ ᠪᠤᠢ ？', '草原的一年分几个季节？'], ['ᠳᠥᠷᠪᠡ', '四个'], ['ᠬᠣᠶᠠᠷ', '两个'], ['ᠭᠤᠷᠪᠠ', '三个']],
]

const words = ({ mn, zh }: Bilingual): Words => [mn, zh]

/** The one who is asked for, and two of the same trade. */
function among(people: { name_lang: Bilingual }[], right: Bilingual): Words[] {
  // The right person is left out by the zh name, so nobody is offered twice under it; people
  // without an mn name can't be shown in both languages.
  const others = people.filter(({ name_lang }) => name_lang.mn && name_lang.zh !== right.zh)
  // The length of the name picks a starting point, the same one each time. The remainder stays at
  // least two short of the end, so two names follow: with 10 others and a name of 3 characters, 3
  // % 9 takes numbers 3 and 4. It needs two others or more.
  const from = right.zh.length % (others.length - 1)
  return [right, ...others.slice(from, from + 2).map(({ name_lang }) => name_lang)].map(words)
}

const ofBooks = books.flatMap(({ namelang, author_ids: [id, ...more] }): Asked[] => {
  const author = authorOf(id)?.name_lang
  // A book with several authors would have more than one right answer, and a missing mn name would
  // leave a gap in one language.
  if (!namelang.mn || !namelang.zh || !author?.mn || more.length) return []
  return [[[`《${namelang.mn}》\u202Fᠶᠢ ᠬᠡᠨ ᠪᠢᠴᠢᠭᠰᠡᠨ ᠪᠤᠢ ？`, `《${namelang.zh}》是谁写的？`], ...among(authors, author)]]
}).slice(0, 6)

const ofSongs = songs.flatMap(({ titlelang, authorlist }): Asked[] => {
  // Only the first name of a song counts, matched by its zh form; a song whose singer isn't among
  // the artists is passed over.
  const singer = artists.find(({ name_lang }) => name_lang.zh === authorlist[0]?.name.zh)?.name_lang
  if (!titlelang.mn || !titlelang.zh || !singer) return []
  return [[[`《${titlelang.mn}》\u202Fᠶᠢ ᠬᠡᠨ ᠳᠠᠭᠤᠯᠠᠭᠰᠠᠨ ᠪᠤᠢ ？`, `馆藏歌曲《${titlelang.zh}》是谁唱的？`], ...among(artists, singer)]]
}).slice(0, 6)

export const questions = [...ofTheGrassland, ...ofBooks, ...ofSongs].map(([[mn, zh], ...options], at): Question => {
  const stem_id = 301 + at
  // How many places the options are turned. In question 1, counted from 0, three options turn by
  // one: the right one moves from place 0 to place 2, and right becomes 302 * 10 + (3 - 1) % 3 =
  // 3022. The remainder there matters when nothing is turned, as 3 - 0 would point past the last
  // option. At most four options fit the letters.
  const first = at % options.length
  const shown = [...options.slice(first), ...options.slice(0, first)]
  return {
    stem_id,
    titlelang: { mn: `<p>${mn}</p>`, zh: `<p>${zh}</p>` },
    stemoptions: shown.map(([mn, zh], place) => ({ options_id: stem_id * 10 + place, stem_id, type: 1, alis: `${'ABCD'[place]}.`, titlelang: { mn, zh } })),
    right: stem_id * 10 + (options.length - first) % options.length,
  }
})
