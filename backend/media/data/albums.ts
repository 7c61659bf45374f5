/*
 * Turns a compact table of entries into the albums that lists and details show. `albumOf` runs
 * once for each entry when the module loads, and the place in the table, counted from 1, becomes
 * the id. Price and contents aren't part of an album: `albumPrice` and `contentsOf` go back to the
 * entry by that id. Contents are put together on request from the songs, books and magazine issues
 * kept elsewhere.
 */
import { findBook } from '../../books/data/books'
import type { Bilingual } from '../../endpoint'
import { banner, cover, view } from '../../made/pictures'
import { issues } from '../../periodicals/data/magazines'
import { seal } from '../../protocol'
import { people, songs } from './songs'

/** Under the names that lists and details ask for. */
export interface Album {
  audio_visual_id: number
  titlelang: Bilingual
  isrc: string
  authorlang: Bilingual
  zauthorlang: Bilingual
  pub_dis_unitlang: Bilingual
  produce_renlang: Bilingual
  produce_unitlang: Bilingual
  /** Markup. */
  contentlang: Bilingual
  img: string
  imgthumb: string
  /** 3: a disc */
  zaitilx: 1 | 3
  library_id: number
  libidarr: string
}

export interface AlbumContent {
  /** The kind of what it holds, as orders count them. */
  lx: number | string
  /**
   * An id has meaning only together with `lx`, as songs, books and paintings are numbered
   * separately.
   */
  list: { id: number, title: Bilingual }[]
}

/**
 * Sentences that descriptions are put together from. The place in the pair is the `side` that
 * `albumOf` asks for: 0 is Mongolian, 1 Chinese.
 */
const said = {
  steppe: ['ᠡᠳᠡᠭᠡᠷ ᠳᠠᠭᠤᠤ\u202Fᠶᠢ ᠲᠠᠯ\u180Eᠠ ᠨᠤᠲᠤᠭ\u202Fᠲᠤ ᠰᠢᠩᠭᠡᠭᠡᠪᠡ᠃', '这些歌在草原上现场录制，能听见风声和远处的马群。'],
  words: ['ᠳᠠᠭᠤᠤ ᠪᠦᠷᠢ ᠦᠭᠡ\u202Fᠲᠡᠢ᠂ ᠰᠣᠨᠣᠰᠴᠤ ᠤᠩᠰᠢᠵᠤ ᠪᠣᠯᠤᠨ\u180Eᠠ᠃', '每首歌都配有歌词，可以边听边读。'],
  tales: ['ᠬᠥᠭᠰᠢᠨ ᠬᠤᠭᠤᠷᠴᠢ\u202Fᠶᠢᠨ ᠶᠠᠷᠢᠭᠰᠠᠨ ᠦᠯᠢᠭᠡᠷ᠃', '老艺人用一把琴，把长长的故事从头讲到尾。'],
  family: ['ᠡᠴᠢᠭᠡ ᠡᠬᠡ ᠬᠡᠦᠬᠡᠳ\u202Fᠲᠡᠭᠡᠨ ᠬᠠᠮᠲᠤ ᠰᠣᠨᠣᠰᠬᠤ\u202Fᠳᠤ ᠲᠣᠬᠢᠷᠠᠮᠵᠢᠲᠠᠢ᠃', '适合孩子和父母一起听。'],
} satisfies Record<string, [mn: string, zh: string]>

/**
 * What differs from album to album. A title left out means that the album has none in that
 * language, and then no description in it either.
 */
interface Entry {
  mn?: string
  zh?: string
  by: string
  year: number
  says: (keyof typeof said)[]
  /** Classes of the song base. */
  songs?: number[]
  books?: number[]
  /** Books that are read aloud. */
  heard?: number[]
  paintings?: [mn: string, zh: string][]
  /**
   * All issues of this magazine are listed, not a single one.
   */
  magazine?: number
  disc?: true
  lying?: true
  /**
   * Left out when the album is free.
   */
  price?: string
}

/**
 * The order is the numbering, so new entries belong at the end: one put in between would move the
 * ids, and with them the pictures and prices, of all that follow.
 */
const entries: Entry[] = [
  { mn: 'ᠲᠠᠯ\u180Eᠠ\u202Fᠶᠢᠨ ᠳᠠᠭᠤᠤ', zh: '草原牧歌', by: '朝格图', year: 18, says: ['steppe', 'words'], songs: [201], books: [51, 52], heard: [51], magazine: 7, disc: true },
  { mn: 'ᠨᠤᠲᠤᠭ ᠮᠢᠨᠦ', zh: '我的故乡', by: '阿拉坦苏布德', year: 21, says: ['steppe'], songs: [202], books: [5, 6] },
  { mn: 'ᠪᠠᠭᠠᠲᠤᠷ\u202Fᠤᠨ ᠦᠯᠢᠭᠡᠷ', zh: '勇士的故事', by: '乌力吉', year: 12, says: ['tales'], songs: [211], books: [23, 24], heard: [23], price: '28.00' },
  { mn: 'ᠮᠣᠷᠢᠨ ᠬᠤᠭᠤᠷ\u202Fᠤᠨ ᠡᠭᠡᠰᠢᠭ', zh: '马头琴的声音', by: '朝格图', year: 16, says: ['steppe'], songs: [203], books: [49, 50], magazine: 7, disc: true, price: '18.00' },
  { mn: 'ᠬᠡᠦᠬᠡᠳ\u202Fᠦᠨ ᠳᠠᠭᠤᠤ', zh: '孩子们的歌', by: '其其格', year: 22, says: ['family', 'words'], songs: [205], books: [61, 66], heard: [66, 71], paintings: [['ᠬᠤᠷᠠᠭ\u180Eᠠ', '小羊羔'], ['ᠰᠣᠯᠣᠩᠭ\u180Eᠠ', '彩虹']] },
  { mn: 'ᠡᠵᠢ\u202Fᠳᠦ', zh: '献给母亲', by: '娜仁', year: 23, says: ['words'], songs: [221], books: [4], heard: [4], lying: true },
  { mn: 'ᠶᠡᠬᠡ ᠨᠠᠶᠢᠷ', zh: '大宴', by: '巴特尔 宝音', year: 9, says: ['steppe'], songs: [203], paintings: [['ᠨᠠᠶᠢᠷ', '宴会']] },
  { mn: 'ᠳᠥᠷᠪᠡᠨ ᠴᠠᠭ', zh: '四季', by: '萨仁', year: 20, says: ['words'], songs: [222], books: [17], disc: true },
  { mn: 'ᠵᠠᠮ\u202Fᠤᠨ ᠳᠠᠭᠤᠤ', zh: '路上的歌', by: '巴特尔', year: 25, says: ['words'], songs: [223], price: '22.00' },
  { mn: 'ᠠᠷᠠᠳ\u202Fᠤᠨ ᠦᠯᠢᠭᠡᠷ\u202Fᠦᠨ ᠴᠢᠭᠤᠯᠭᠠᠨ', zh: '民间故事集', by: '乌力吉 宝音', year: 11, says: ['tales', 'family'], songs: [212], books: [26, 27] },
  { mn: 'ᠶᠠᠩᠭ\u180Eᠠ ᠳᠠᠭᠤᠤ', zh: '草原情歌', by: '萨仁', year: 17, says: ['words'], songs: [204], disc: true },
  { mn: 'ᠡᠪᠦᠯ\u202Fᠦᠨ ᠦᠳᠡᠰᠢ', zh: '冬夜听书', by: '宝音', year: 14, says: ['tales'], heard: [25, 29], books: [25] },
  { zh: '敕勒川回声', by: '娜仁', year: 24, says: ['steppe', 'words'], songs: [202, 222], disc: true },
  { mn: 'ᠠᠳᠤᠭᠤᠴᠢ\u202Fᠶᠢᠨ ᠰᠢᠳᠢ', by: '宝音', year: 8, says: ['steppe'], songs: [201] },
  { mn: 'ᠡᠷᠲᠡᠨ\u202Fᠦ ᠤᠷᠲᠤ ᠳᠠᠭᠤᠤ\u202Fᠶᠢᠨ ᠲᠠᠯ\u180Eᠠ ᠨᠤᠲᠤᠭ\u202Fᠲᠤ ᠰᠢᠩᠭᠡᠭᠡᠭᠰᠡᠨ ᠴᠢᠭᠤᠯᠭᠠᠨ', zh: '草原长调田野录音全集：锡林郭勒、科尔沁、鄂尔多斯、呼伦贝尔与阿拉善', by: '阿拉坦苏布德 巴特尔 宝音', year: 10, says: ['steppe', 'words'], songs: [201, 202], books: [51], price: '68.00' },
  { mn: 'ᠪᠦᠪᠡᠢ', zh: '摇篮', by: '萨仁', year: 19, says: ['family'], songs: [205], lying: true },
  { mn: 'ᠰᠢᠪᠠᠭᠤ\u202Fᠶᠢᠨ ᠳᠠᠭᠤᠤ', zh: '草原鸟鸣', by: '毕力格', year: 15, says: ['steppe'], books: [75] },
  { mn: 'ᠴᠠᠭᠠᠨ ᠰᠠᠷ\u180Eᠠ', zh: '白月', by: '其其格', year: 13, says: ['family'], songs: [203] },
  { mn: 'ᠬᠣᠲᠠ\u202Fᠶᠢᠨ ᠰᠥᠨᠢ', zh: '城市之夜', by: '巴特尔', year: 26, says: ['words'], songs: [223], disc: true },
  { mn: 'ᠰᠠᠯᠬᠢ', zh: '听风', by: '朝格图', year: 7, says: ['steppe'] },
]

const names = (by: string): Bilingual => ({ mn: people(by).map(({ mn }) => mn).join('᠂ '), zh: people(by).map(({ zh }) => zh).join('，') })

/**
 * Picks one of three formats: a square without words for a disc, a wide picture for a lying one,
 * otherwise a cover that gets both titles. `disc` is looked at first and would win if an entry had
 * both marks.
 */
function pictureOf(id: number, title: Partial<Bilingual>, { disc, lying }: Entry): string {
  // The wide picture carries one language: Mongolian if there is such a title, otherwise Chinese.
  const words = title.mn ? { mn: title.mn } : { zh: title.zh }
  if (disc) return banner(`album/${id}`, {}, { width: 400, height: 400 })
  return lying ? banner(`album/${id}`, words, { width: 600, height: 400 }) : cover(`album/${id}`, title)
}

/**
 * Titles that are missing become empty strings here, so readers of an album needn't expect
 * undefined. The `isrc` is padded to a fixed length: year 9 and id 7 give CN-Z90-09-00049.
 */
const albumOf = (entry: Entry, id: number): Album => {
  const { mn = '', zh = '', by, year, says, disc } = entry
  const title = { mn, zh }
  // Sealed once and used for both the image and its thumbnail.
  const image = seal(pictureOf(id, title, entry))
  const text = (side: 0 | 1) => says.map((name) => `<p>${said[name][side]}</p>`).join('')
  return {
    audio_visual_id: id,
    titlelang: title,
    isrc: `CN-Z90-${String(year).padStart(2, '0')}-${String(id * 7).padStart(5, '0')}`,
    authorlang: names(by),
    zauthorlang: names('朝格图'),
    pub_dis_unitlang: { mn: 'ᠲᠠᠯ\u180Eᠠ\u202Fᠶᠢᠨ ᠡᠭᠡᠰᠢᠭ', zh: '草原之声音像社' },
    produce_renlang: names(['乌兰', '宝音', '图雅'][id % 3] ?? ''),
    produce_unitlang: { mn: 'ᠬᠥᠬᠡ ᠬᠣᠲᠠ\u202Fᠶᠢᠨ ᠰᠢᠩᠭᠡᠭᠡᠯᠲᠡ\u202Fᠶᠢᠨ ᠭᠡᠷ', zh: '青城录音棚' },
    contentlang: { mn: mn && text(0), zh: zh && text(1) },
    img: image,
    imgthumb: image,
    zaitilx: disc ? 3 : 1,
    library_id: 28,
    libidarr: '',
  }
}

export const albums = entries.map((entry, at) => albumOf(entry, at + 1))

/**
 * Ids start at 1 and the table at 0, so '3' finds entries[2]. An id that is missing or not a
 * number finds nothing, which callers have to allow for.
 */
const entryOf = (id: unknown) => entries[Number(id) - 1]

/** Empty: free. */
export const albumPrice = (id: unknown) => entryOf(id)?.price ?? ''

/**
 * Gives one group for each kind of content and drops empty groups, so the length counts kinds, not
 * items. An unknown id, or an album with nothing listed, gives an empty array.
 */
export function contentsOf(id: unknown): AlbumContent[] {
  const { songs: classes = [], books = [], heard = [], paintings = [], magazine } = entryOf(id) ?? {}
  // Books that `findBook` doesn't know are left out. `from` keeps the two uses of a book apart: 51
  // to read stays 51, while 51 read aloud becomes 6051.
  const titles = (ids: number[], from: number) => ids.flatMap((book_id) => {
    const book = findBook(book_id)
    return book ? [{ id: from + book_id, title: book.namelang }] : []
  })
  return [
    { lx: 12, list: songs.filter(({ classify_id }) => classes.includes(classify_id)).map(({ song_base_id, titlelang }) => ({ id: song_base_id, title: titlelang })) },
    { lx: '9', list: titles(books, 0) },
    { lx: 19, list: titles(heard, 6000) },
    {
      lx: 11,
      list: issues.filter(({ magazine_id }) => magazine_id === magazine)
        .map(({ periodical_id, titlelang: { mn, zh }, number }) => ({ id: periodical_id, title: { mn: mn && `${mn} ${number}`, zh: zh && `${zh} ${number}` } })),
    },
    { lx: 7, list: paintings.map(([mn, zh], at) => ({ id: at + 1, title: { mn, zh } })) },
  ].filter(({ list }) => list.length)
}

/**
 * The id decides how many pictures there are, from none to three: album 4 has none, album 5 has
 * `album/5-1`, album 7 has three. The addresses aren't sealed yet; that is left to the caller.
 */
export const picturesOf = (id: unknown): string[] => Array.from({ length: Number(id) % 4 }, (_, at) => view(`album/${id}-${at + 1}`))
