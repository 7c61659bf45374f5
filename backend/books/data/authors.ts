/*
 * Holds the people named in the library, authors and singers, as ready records in one shape. The
 * author function builds each record from a row of plain values and adds the portrait and the
 * markup. Books refer to authors by id: authorOf turns an id into its record, and joined makes one
 * line of names out of several records.
 */
import type { Bilingual } from '../../endpoint'
import { portrait } from '../../made/pictures'
import { seal } from '../../protocol'

/**
 * Authors and artists share this shape, and type tells them apart.
 */
export interface Author {
  /**
   * Ids do not overlap between the lists: authors have 1 to 20, artists 31 to 36. Entries of books
   * name their authors by it, so an id must not be given to someone else.
   */
  author_id: number
  /** 1 author, 2 artist, 3 doctor, 4 judge */
  type: 1 | 2 | 3 | 4
  /**
   * The Mongolian name may be empty, as for authors 15 to 20; joined then leaves it out, so no
   * stray comma appears.
   */
  name_lang: Bilingual
  /**
   * Only the year, as text; empty where it is unknown.
   */
  birthday: string
  img: string
  imgm: string
  /** Markup. */
  introductionlang: Bilingual
}

/**
 * The Mongolian life and the type may be omitted; the type is then 1, an author.
 */
const author = (author_id: number, mn: string, zh: string, birthday: string, lived: string, livedMn = '', type: Author['type'] = 1): Author => {
  const img = portrait(`author/${author_id}`)
  // Without a Mongolian text the field stays empty instead of holding an empty paragraph.
  return { author_id, type, name_lang: { mn, zh }, birthday, img, imgm: seal(img), introductionlang: { mn: livedMn && `<p>${livedMn}</p>`, zh: `<p>${lived}</p>` } }
}

const writes = 'ᠲᠠᠯ\u180Eᠠ ᠨᠤᠲᠤᠭ\u202Fᠤᠨ ᠬᠦᠮᠦᠰ\u202Fᠦᠨ ᠠᠮᠢᠳᠤᠷᠠᠯ\u202Fᠢ ᠥᠭᠦᠯᠡᠳᠡᠭ ᠵᠣᠬᠢᠶᠠᠭᠴᠢ᠃'
const studies = 'ᠮᠣᠩᠭᠣᠯ ᠬᠡᠯᠡ ᠪᠠ ᠲᠡᠦᠬᠡ\u202Fᠶᠢ ᠰᠤᠳᠤᠯᠳᠠᠭ ᠡᠷᠳᠡᠮᠲᠡᠨ᠃'

export const authors: Author[] = [
  author(1, 'ᠪᠠᠲᠤ', '巴图', '1946', '生于锡林郭勒草原，当过牧马人、邮差和中学教师。四十年来只写故乡的一条河。', writes),
  author(2, 'ᠨᠠᠷᠠᠨᠬᠤᠠᠷ', '娜仁花', '1961', '诗人，以蒙古文写作，作品多次入选各类诗歌选本。', writes),
  author(3, 'ᠰᠡᠴᠡᠨ', '斯钦', '1938', '语言学者，主持编纂过三部词典。', studies),
  author(4, 'ᠲᠡᠮᠦᠷ', '铁木尔', '1955', '小说家，擅写人与马的故事。', writes),
  author(5, 'ᠰᠠᠷᠠᠨᠭᠡᠷᠡᠯ', '萨仁格日勒', '1970', '儿童文学作家，曾在苏木小学任教二十年。', 'ᠬᠡᠦᠬᠡᠳ\u202Fᠦᠨ ᠨᠣᠮ ᠪᠢᠴᠢᠳᠡᠭ ᠵᠣᠬᠢᠶᠠᠭᠴᠢ᠃'),
  author(6, 'ᠥᠯᠵᠡᠢ', '乌力吉', '1929', '民间艺人，能说唱七十多部长篇故事。', 'ᠠᠷᠠᠳ\u202Fᠤᠨ ᠦᠯᠢᠭᠡᠷ ᠴᠢᠭᠤᠯᠭᠠᠭᠴᠢ᠃'),
  author(7, 'ᠡᠷᠳᠡᠨᠢ', '额尔德尼', '1942', '蒙医学者，行医五十年，带出三代学生。', 'ᠮᠣᠩᠭᠣᠯ ᠡᠮᠨᠡᠯᠭᠡ\u202Fᠶᠢᠨ ᠡᠷᠳᠡᠮᠲᠡᠨ᠃'),
  author(8, 'ᠤᠯᠠᠭᠠᠨ', '乌兰', '1967', '历史学者，长期整理蒙古文古籍。', studies),
  author(9, 'ᠴᠣᠭᠲᠤ', '朝格图', '1952', '马头琴演奏家，整理出版民间乐曲三百余首。', 'ᠮᠣᠷᠢᠨ ᠬᠤᠭᠤᠷᠴᠢ᠃'),
  author(10, 'ᠲᠤᠶᠠᠭ\u180Eᠠ', '图雅', '1983', '青年作家，写城市里的草原人。', writes),
  author(11, 'ᠪᠢᠯᠢᠭ', '毕力格', '1958', '博物学者，用三十年走遍草原记录鸟类。', studies),
  author(12, 'ᠭᠣᠸ\u180Eᠠ', '高娃', '1974', '画家，为四十多本童书绘制插图。', 'ᠵᠢᠷᠤᠭᠴᠢ᠃'),
  author(13, 'ᠮᠥᠩᠬᠡ', '孟克', '1964', '畜牧专家，常年在牧区讲课。', studies),
  author(14, 'ᠢᠨᠵᠠᠨᠨᠠᠰᠢ', '尹湛纳希', '1837', '清代小说家，生于卓索图盟土默特右旗。', 'ᠮᠣᠩᠭᠣᠯ ᠷᠣᠮᠠᠨ\u202Fᠤ ᠦᠨᠳᠦᠰᠦᠯᠡᠭᠴᠢ᠃'),
  author(15, '', '佚名', '', '作者姓名已不可考。'),
  author(16, '', '林远舟', '1969', '散文作家，自驾穿越草原十余次。'),
  author(17, '', '陈雪松', '1957', '考古学者，主持过多处草原遗址发掘。'),
  author(18, '', '赵清和', '1978', '生态学者，研究草原退化与恢复。'),
  author(19, '', '刘雁鸣', '1951', '新闻工作者，出版通讯集多部。'),
  author(20, '', '沈一禾', '1988', '童书作者，两个孩子的母亲。'),
]

const sings = 'ᠠᠷᠠᠳ\u202Fᠤᠨ ᠳᠠᠭᠤᠴᠢ᠃'

/** Those who sing the songs of the library. */
export const artists: Author[] = [
  author(31, 'ᠰᠠᠷᠠᠨ', '萨仁', '1968', '长调歌手，十二岁随祖母学唱，嗓音清亮悠远。', sings, 2),
  author(32, 'ᠪᠠᠭᠠᠲᠤᠷ', '巴特尔', '1959', '短调歌手，常年在牧区的婚礼上演唱。', sings, 2),
  author(33, 'ᠨᠠᠷᠠᠨ', '娜仁', '1975', '歌手，收集整理家乡民歌两百余首。', sings, 2),
  author(34, 'ᠠᠯᠲᠠᠨᠰᠤᠪᠤᠳ', '阿拉坦苏布德', '1981', '长调歌手，音乐学院教师。', sings, 2),
  author(35, 'ᠪᠤᠶᠠᠨ', '宝音', '1964', '歌手兼说唱艺人，自制四胡。', sings, 2),
  author(36, 'ᠴᠡᠴᠡᠭ', '其其格', '1990', '青年歌手，把童谣带进了课堂。', sings, 2),
]

/**
 * Number lets an id from a request match as text too. Artists are not searched, and an unknown id
 * gives undefined.
 */
export const authorOf = (id: unknown) => authors.find(({ author_id }) => author_id === Number(id))

/** Their names in one line. */
export const joined = (authors: Author[]): Bilingual => ({
  mn: authors.map(({ name_lang }) => name_lang.mn).filter(Boolean).join('᠂ '),
  zh: authors.map(({ name_lang }) => name_lang.zh).join('，'),
})
