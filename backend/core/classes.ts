/*
 * Builds the class trees and the list of presses as constants when the module loads. Small helpers
 * turn an id and two names into a record, and most trees are written out by hand with their
 * children inside. The library classification is derived instead: a compact text is split into
 * numbers and names, and the parent, id and child count of a class follow from its number and its
 * place in that text.
 */
import type { Bilingual } from '../endpoint'

/** The classes by which books are found. */

const names = (mn: string, zh: string): Bilingual => ({ mn, zh })

/**
 * A publisher, with the name in both languages.
 */
export interface Press {
  press_id: number
  press_name_lang: Bilingual
}

/**
 * Ids come from the position, starting at 1, so a new press belongs at the end: one put in the
 * middle would shift the ids of those after it.
 */
export const presses: Press[] = [
  ['ᠲᠠᠯ\u180Eᠠ ᠨᠤᠲᠤᠭ\u202Fᠤᠨ ᠬᠡᠪᠯᠡᠯ\u202Fᠦᠨ ᠬᠣᠷᠢᠶ\u180Eᠠ', '草原出版社'],
  ['ᠬᠥᠬᠡ ᠬᠣᠲᠠ\u202Fᠶᠢᠨ ᠨᠣᠮ\u202Fᠤᠨ ᠬᠡᠪᠯᠡᠯ\u202Fᠦᠨ ᠬᠣᠷᠢᠶ\u180Eᠠ', '青城图书出版社'],
  ['ᠠᠯᠲᠠᠨ ᠦᠰᠦᠭ ᠬᠡᠪᠯᠡᠯ\u202Fᠦᠨ ᠬᠣᠷᠢᠶ\u180Eᠠ', '金字出版社'],
  ['ᠰᠤᠷᠭᠠᠨ ᠬᠦᠮᠦᠵᠢᠯ\u202Fᠦᠨ ᠬᠡᠪᠯᠡᠯ\u202Fᠦᠨ ᠬᠣᠷᠢᠶ\u180Eᠠ', '北方教育出版社'],
  ['ᠬᠡᠦᠬᠡᠳ\u202Fᠦᠨ ᠬᠡᠪᠯᠡᠯ\u202Fᠦᠨ ᠬᠣᠷᠢᠶ\u180Eᠠ', '小马驹儿童出版社'],
  ['ᠮᠣᠩᠭᠣᠯ ᠡᠮᠨᠡᠯᠭᠡ\u202Fᠶᠢᠨ ᠬᠡᠪᠯᠡᠯ\u202Fᠦᠨ ᠬᠣᠷᠢᠶ\u180Eᠠ', '蒙医出版社'],
  ['ᠴᠠᠰᠤᠲᠤ ᠠᠭᠤᠯᠠ\u202Fᠶᠢᠨ ᠬᠡᠪᠯᠡᠯ\u202Fᠦᠨ ᠬᠣᠷᠢᠶ\u180Eᠠ', '雪山出版社'],
  ['ᠲᠡᠦᠬᠡ ᠰᠣᠶᠣᠯ\u202Fᠤᠨ ᠬᠡᠪᠯᠡᠯ\u202Fᠦᠨ ᠬᠣᠷᠢᠶ\u180Eᠠ', '北疆历史文化出版社'],
  ['ᠥᠷᠯᠥᠭᠡᠨ\u202Fᠦ ᠭᠡᠷᠡᠯ ᠬᠡᠪᠯᠡᠯ\u202Fᠦᠨ ᠬᠣᠷᠢᠶ\u180Eᠠ', '晨光书局'],
].map(([mn = '', zh = ''], index) => ({ press_id: index + 1, press_name_lang: names(mn, zh) }))

/**
 * Takes an id as number or text: '3' finds the third press. An id that is missing or unknown gives
 * undefined.
 */
export const pressOf = (id: unknown) => presses.find(({ press_id }) => press_id === Number(id))

/**
 * A node of the culture tree; a leaf has an empty child array, not a missing one.
 */
export interface CultureType {
  culture_type_id: number
  name_lang: Bilingual
  child: CultureType[]
}

const culture = (culture_type_id: number, mn: string, zh: string, child: CultureType[] = []): CultureType => ({ culture_type_id, name_lang: names(mn, zh), child })

/**
 * Only the upper classes stand in this array. To find 102, a search must go down into the children
 * of 100.
 */
export const cultures: CultureType[] = [
  culture(100, 'ᠤᠷᠠᠨ ᠵᠣᠬᠢᠶᠠᠯ', '文学', [culture(101, 'ᠦᠯᠢᠭᠡᠷ', '小说故事'), culture(102, 'ᠰᠢᠯᠦᠭ', '诗歌'), culture(103, 'ᠲᠤᠤᠯᠢ', '史诗'), culture(104, 'ᠵᠦᠢᠷ ᠰᠡᠴᠡᠨ ᠦᠭᠡ', '谚语')]),
  culture(110, 'ᠲᠡᠦᠬᠡ', '历史', [culture(111, 'ᠡᠷᠲᠡᠨ\u202Fᠦ ᠲᠡᠦᠬᠡ', '古代史'), culture(112, 'ᠨᠠᠮᠲᠠᠷ', '传记')]),
  culture(120, 'ᠵᠠᠩ ᠦᠢᠯᠡ', '民俗', [culture(121, 'ᠬᠤᠪᠴᠠᠰᠤ', '服饰'), culture(122, 'ᠢᠳᠡᠭᠡ ᠤᠮᠳᠠᠭ\u180Eᠠ', '饮食'), culture(123, 'ᠨᠠᠭᠠᠳᠤᠮ', '节庆竞技')]),
  culture(130, 'ᠤᠷᠠᠯᠢᠭ', '艺术', [culture(131, 'ᠬᠥᠭᠵᠢᠮ', '音乐'), culture(132, 'ᠵᠢᠷᠤᠭ', '绘画')]),
  culture(140, 'ᠬᠡᠯᠡ ᠪᠢᠴᠢᠭ', '语言文字'),
  culture(150, 'ᠮᠣᠩᠭᠣᠯ ᠡᠮᠨᠡᠯᠭᠡ', '蒙医药'),
  culture(160, 'ᠪᠠᠶᠢᠭᠠᠯᠢ', '自然与畜牧'),
]

/**
 * The same shape serves the library's own classes and the listening classes, whose ids do not
 * overlap.
 */
export interface CustomClass {
  custom_id: number
  titlelang: Bilingual
  child: CustomClass[]
}

/**
 * The child menu refers to 31, 34, 35 and 36 by custom_id, and the listening entry to 60 by
 * classify_id, so ids given here must stay in step with the menu.
 */
const custom = (custom_id: number, mn: string, zh: string, child: CustomClass[] = []): CustomClass => ({ custom_id, titlelang: names(mn, zh), child })

/** Classes of the library's own making. */
export const customClasses: CustomClass[] = [
  custom(31, 'ᠬᠣᠶᠠᠷ ᠬᠡᠯᠡ\u202Fᠶᠢᠨ ᠨᠣᠮ', '双语读物'),
  custom(32, 'ᠰᠤᠷᠭᠠᠯᠲᠠ\u202Fᠶᠢᠨ ᠨᠣᠮ', '教材教参'),
  custom(33, 'ᠨᠤᠲᠤᠭ\u202Fᠤᠨ ᠨᠣᠮ ᠪᠢᠴᠢᠭ', '地方文献'),
  custom(34, 'ᠠᠮᠢᠲᠠᠨ\u202Fᠤ ᠦᠯᠢᠭᠡᠷ', '动物故事'),
  custom(35, 'ᠵᠢᠷᠤᠭᠲᠤ ᠨᠣᠮ', '图册', [custom(36, 'ᠬᠡᠦᠬᠡᠳ\u202Fᠦᠨ ᠵᠢᠷᠤᠭᠲᠤ ᠨᠣᠮ', '绘本')]),
  custom(37, 'ᠡᠷᠲᠡᠨ\u202Fᠦ ᠨᠣᠮ', '古籍'),
]

/** By these, what is read aloud is found. */
export const listeningClasses: CustomClass[] = [
  custom(60, 'ᠰᠣᠨᠣᠰᠳᠠᠭ ᠨᠣᠮ', '听书', [custom(61, 'ᠤᠷᠠᠨ ᠵᠣᠬᠢᠶᠠᠯ', '文学'), custom(62, 'ᠲᠡᠦᠬᠡ', '历史'), custom(63, 'ᠬᠡᠦᠬᠡᠳ\u202Fᠦᠨ ᠨᠣᠮ', '少儿'), custom(64, 'ᠤᠷᠠᠯᠢᠭ ᠰᠣᠶᠣᠯ', '艺术与语言')]),
]

export interface MultilevelClass {
  class_id: number
  titlelang: Bilingual
  child: MultilevelClass[]
}

const level = (class_id: number, mn: string, zh: string, child: MultilevelClass[] = []): MultilevelClass => ({ class_id, titlelang: names(mn, zh), child })

/**
 * The child menu asks for class 25 by awardclass_id.
 */
const awardClasses: MultilevelClass[] = [
  level(21, 'ᠲᠠᠯ\u180Eᠠ ᠨᠤᠲᠤᠭ\u202Fᠤᠨ ᠱᠠᠩᠨᠠᠯ', '草原文学奖', [level(22, 'ᠷᠣᠮᠠᠨ', '长篇小说'), level(23, 'ᠰᠢᠯᠦᠭ', '诗歌')]),
  level(24, 'ᠰᠢᠯᠢᠳᠡᠭ ᠨᠣᠮ\u202Fᠤᠨ ᠱᠠᠩᠨᠠᠯ', '优秀图书奖'),
  level(25, 'ᠬᠡᠦᠬᠡᠳ\u202Fᠦᠨ ᠨᠣᠮ\u202Fᠤᠨ ᠱᠠᠩᠨᠠᠯ', '小马驹童书奖'),
]

/**
 * Class 54 has no Mongolian name, so readers of these trees must cope with an empty one.
 */
const productClasses: MultilevelClass[] = [
  level(51, 'ᠪᠢᠴᠢᠭ\u202Fᠦᠨ ᠬᠡᠷᠡᠭᠰᠡᠯ', '文具', [level(52, 'ᠳᠡᠪᠲᠡᠷ', '本册'), level(53, 'ᠨᠣᠮ\u202Fᠤᠨ ᠬᠠᠪᠴᠢᠭᠤᠷᠭ\u180Eᠠ', '书签'), level(54, '', '笔')]),
  level(55, 'ᠠᠬᠤᠢ ᠠᠮᠢᠳᠤᠷᠠᠯ', '生活', [level(56, 'ᠠᠶᠠᠭ\u180Eᠠ', '茶与碗'), level(57, 'ᠪᠥᠰ', '布艺')]),
  level(58, 'ᠲᠣᠭᠯᠠᠭᠠᠮ', '玩具'),
  level(59, 'ᠪᠡᠯᠡᠭ', '礼品'),
]

/** The trees that several rooms ask for by their alias. */
export const multilevelClasses: Record<string, MultilevelClass[]> = { awardclass: awardClasses, productclass: productClasses }

/** The classes of the whole platform, to which menus and the history section refer. */
export const resourceClasses = { literature: 310, history: 320, party: 330, medicine: 340 }

export interface LibraryClass {
  zhongtuclass_id: number
  /**
   * The zhongtuclass_id of the class directly above, or 0 at the top.
   */
  pid: number
  /** The class number. */
  alis: string
  titlelang: Bilingual
  /** How many classes stand under it. */
  child: number
}

/** The classification of Chinese libraries, as far as this library needs it: deeper classes begin with the number of the one above. */
const classification = `A 马克思主义、列宁主义、毛泽东思想、邓小平理论|B 哲学、宗教|C 社会科学总论|C95 民族学、文化人类学|D 政治、法律|D2 中国共产党|D23 党史|E 军事|F 经济|F3 农业经济
G 文化、科学、教育、体育|G2 信息与知识传播|G6 各级教育|G62 初等教育|G8 体育|G85 武术及民族形式体育|H 语言、文字|H2 中国少数民族语言|H212 蒙古语|I 文学|I0 文学理论|I2 中国文学|I20 文学史|I22 诗歌|I24 小说|I26 散文|I27 民间文学|I28 儿童文学
J 艺术|J2 绘画、书法|J6 音乐|K 历史、地理|K2 中国史|K28 民族史志|K8 传记、考古、风俗|K85 文物考古|K89 风俗习惯|K9 地理|N 自然科学总论|O 数理科学和化学|P 天文学、地球科学|Q 生物科学|Q9 动植物学
R 医药、卫生|R1 预防医学、卫生学|R2 中国医学|R29 少数民族医学|S 农业科学|S8 畜牧、兽医|T 工业技术|TS 轻工业、手工业、生活服务|U 交通运输|V 航空、航天|X 环境科学|X3 环境保护管理|Z 综合性图书`.split(/[|\n]/).map((line) => {
  // The number ends at the first space and a second space would cut the name short, so names in
  // the text above must hold none.
  const [alis = '', zh = ''] = line.split(' ')
  return { alis, zh }
})

/**
 * Keyed by class number. A class that is absent here gets an empty Mongolian name in
 * libraryClasses.
 */
const inMongolian: Record<string, string> = {
  B: 'ᠭᠦᠨ ᠤᠬᠠᠭᠠᠨ', G: 'ᠰᠣᠶᠣᠯ ᠰᠤᠷᠭᠠᠨ ᠬᠦᠮᠦᠵᠢᠯ', H: 'ᠬᠡᠯᠡ ᠪᠢᠴᠢᠭ', H212: 'ᠮᠣᠩᠭᠣᠯ ᠬᠡᠯᠡ', I: 'ᠤᠷᠠᠨ ᠵᠣᠬᠢᠶᠠᠯ', I22: 'ᠰᠢᠯᠦᠭ', I24: 'ᠦᠯᠢᠭᠡᠷ',
  J: 'ᠤᠷᠠᠯᠢᠭ', J2: 'ᠵᠢᠷᠤᠭ', J6: 'ᠬᠥᠭᠵᠢᠮ', K: 'ᠲᠡᠦᠬᠡ ᠭᠠᠵᠠᠷ ᠵᠦᠢ', Q: 'ᠠᠮᠢᠳᠤ ᠪᠣᠳᠠᠰ', R: 'ᠡᠮᠨᠡᠯᠭᠡ ᠡᠷᠡᠭᠦᠯ ᠮᠡᠨᠳᠦ', R29: 'ᠮᠣᠩᠭᠣᠯ ᠡᠮᠨᠡᠯᠭᠡ', S: 'ᠲᠠᠷᠢᠶᠠᠯᠠᠩ', S8: 'ᠮᠠᠯ ᠠᠵᠤ ᠠᠬᠤᠢ', X: 'ᠣᠷᠴᠢᠨ ᠲᠣᠭᠣᠷᠢᠨ',
}

/** The nearest class above is the longest number that this one begins with. */
const above = (alis: string) => classification
  .filter((other) => other.alis !== alis && alis.startsWith(other.alis))
  .toSorted((one, other) => other.alis.length - one.alis.length)[0]

/**
 * The position plus one. A top class has nothing above it, so undefined is looked up, findIndex
 * gives -1 and the id becomes 0, which no class has.
 */
const idOf = (alis: string | undefined) => classification.findIndex((known) => known.alis === alis) + 1

/**
 * H212 is the 19th class; both H and H2 begin its number, H2 is longer, so its pid is 18. The
 * child count takes direct children only: H counts H2 but not H212. Reordering the text renumbers
 * ids and pids together.
 */
export const libraryClasses: LibraryClass[] = classification.map(({ alis, zh }) => ({
  zhongtuclass_id: idOf(alis),
  pid: idOf(above(alis)?.alis),
  alis,
  titlelang: names(inMongolian[alis] ?? '', zh),
  child: classification.filter((other) => above(other.alis)?.alis === alis).length,
}))
