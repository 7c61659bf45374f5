/*
 * Builds the fixed tables behind recitation once, when the module loads. The shelves are flattened
 * into materials, whose numbers follow from their position, and the pieces of music become
 * soundtracks in the same way. Classes and their contents are tied together by classify_id, which
 * is computed separately on both sides and has to agree. The lookups take ids of unknown type and
 * compare them as numbers.
 */
import { cultures } from '../../core/classes'
import type { Bilingual } from '../../endpoint'
import { banner } from '../../made/pictures'
import { people } from '../../media/data/songs'
import { asMarkup, wordsOf, type Theme } from '../../media/data/verses'
import { seal } from '../../protocol'

/** What readers recite: texts in five classes, and pieces of music to read over in two. */

interface MaterialClass {
  classify_id: number
  titlelang: Bilingual
  /** Encrypted. */
  img: string
}

export interface Material {
  material_id: number
  titlelang: Bilingual
  authorlang: Bilingual
  contentlang: Bilingual
  /**
   * Runs from 61 to 65 in the order of the shelves, and must equal the number that materialClasses
   * gives to the same shelf.
   */
  classify_id: number
  /** The class of culture that it belongs to as well. */
  cid: number
}

/**
 * The theme picks the words of the text. With 'markup' as fifth entry the words are wrapped by
 * asMarkup, so players meet both plain and marked-up content.
 */
type Title = [mn: string, zh: string, author: string, theme: Theme, markup?: 'markup']

interface Shelf {
  name: Bilingual
  scene: 'grass' | 'camp' | 'mountains' | 'river' | 'stars'
  /**
   * Several shelves may share a class of culture: poems and children's poems both have 102, though
   * their classify_id differs.
   */
  cid: number
  texts: Title[]
}

/**
 * Order matters here. The twelve poems become materials 1 to 12 and the six epics 13 to 18;
 * works.ts refers to 1, 13, 3 and 5 by number. A text added anywhere but at the very end renumbers
 * those after it and also changes the words they get.
 */
const shelves: Shelf[] = [
  { name: { mn: 'ᠰᠢᠯᠦᠭ', zh: '诗歌' }, scene: 'grass', cid: 102, texts: [
    ['ᠲᠠᠯ\u180Eᠠ\u202Fᠶᠢᠨ ᠰᠢᠯᠦᠭ', '草原的诗', '萨仁', 'homeland'],
    ['ᠬᠠᠪᠤᠷ ᠢᠷᠡᠪᠡ', '春天来了', '娜仁', 'river', 'markup'],
    ['ᠭᠡᠷ\u202Fᠦᠨ ᠲᠣᠭᠣᠨᠣ', '毡房的天窗', '萨仁', 'night'],
    ['ᠨᠤᠲᠤᠭ\u202Fᠤᠨ ᠰᠠᠯᠬᠢ', '故乡的风', '宝音', 'homeland'],
    ['ᠡᠵᠢ\u202Fᠶᠢᠨ ᠴᠠᠢ', '妈妈的奶茶', '娜仁', 'mother'],
    ['ᠴᠠᠭᠠᠨ ᠬᠤᠩ ᠰᠢᠪᠠᠭᠤ', '洁白的天鹅', '其其格', 'birds'],
    ['ᠨᠠᠮᠤᠷ\u202Fᠤᠨ ᠵᠠᠮ', '秋天的路', '巴特尔', 'seasons'],
    ['ᠬᠣᠶᠠᠷ ᠠᠭᠤᠯᠠ\u202Fᠶᠢᠨ ᠬᠣᠭᠣᠷᠣᠨᠳᠤ', '两座大山之间', '宝音', 'love'],
    ['ᠪᠣᠷᠣᠭ\u180Eᠠ\u202Fᠲᠠᠢ ᠰᠥᠨᠢ', '下雨的夜', '其其格', 'love'],
    ['ᠭᠠᠯᠲᠤ ᠲᠡᠷᠭᠡ', '远去的火车', '巴特尔', 'road'],
    ['ᠨᠠᠭᠤᠷ\u202Fᠤᠨ ᠲᠣᠯᠢ', '湖的镜子', '阿拉坦苏布德', 'birds'],
    ['ᠡᠪᠦᠯ\u202Fᠦᠨ ᠴᠠᠰᠤ ᠴᠠᠭᠠᠨ', '冬天的雪是白的', '娜仁', 'seasons'],
  ] },
  { name: { mn: 'ᠲᠤᠤᠯᠢ', zh: '史诗' }, scene: 'mountains', cid: 103, texts: [
    ['ᠵᠠᠩᠭᠠᠷ', '江格尔选段', '朝格图', 'tale'],
    ['ᠪᠣᠷᠣ ᠮᠣᠷᠢᠲᠤ ᠪᠠᠭᠠᠲᠤᠷ', '骑青灰马的勇士', '乌力吉', 'tale'],
    ['ᠠᠯᠲᠠᠨ ᠨᠤᠮᠤ', '金弓记', '乌力吉', 'tale'],
    ['ᠳᠣᠯᠣᠭᠠᠨ ᠳᠠᠪᠠᠭ\u180Eᠠ ᠳᠠᠪᠠᠭᠰᠠᠨ ᠪᠣᠷᠣ ᠮᠣᠷᠢᠲᠤ ᠪᠠᠭᠠᠲᠤᠷ\u202Fᠤᠨ ᠲᠠᠪᠤᠳᠤᠭᠠᠷ ᠪᠦᠯᠦᠭ', '七座山岭记第五回：勇士夜渡七条大河，青灰马在青山脚下开口说话', '乌力吉', 'tale'],
    ['ᠠᠯᠲᠠᠨ ᠡᠮᠡᠭᠡᠯ', '金鞍', '朝格图', 'horse'],
    ['ᠳᠣᠯᠣᠭᠠᠨ ᠮᠣᠷᠢ', '七匹骏马', '朝格图', 'horse'],
  ] },
  { name: { mn: 'ᠦᠯᠢᠭᠡᠷ', zh: '故事' }, scene: 'river', cid: 101, texts: [
    ['ᠠᠬ\u180Eᠠ ᠳᠡᠭᠦᠦ ᠭᠤᠷᠪᠠᠭᠤᠯᠠ', '三兄弟', '乌力吉', 'tale'],
    ['ᠮᠣᠳᠣᠨ ᠮᠣᠷᠢ', '木马', '宝音', 'horse'],
    ['ᠤᠬᠠᠭᠠᠲᠤ ᠡᠮᠡᠭᠡ', '聪明的老奶奶', '乌力吉', 'mother'],
    ['ᠮᠥᠩᠭᠥᠨ ᠬᠤᠭᠤᠷ', '银琴', '朝格图', 'feast'],
    ['ᠨᠠᠷᠠᠨ ᠬᠡᠦᠬᠡᠨ', '太阳姑娘', '乌力吉', 'night'],
    ['ᠤᠷᠲᠤ ᠭᠣᠣᠯ', '长长的河', '阿拉坦苏布德', 'river'],
    ['ᠪᠣᠷᠣ ᠮᠣᠷᠢ', '青灰马', '萨仁', 'horse'],
    ['ᠵᠠᠬᠢᠳᠠᠯ', '家书', '娜仁', 'road'],
  ] },
  { name: { mn: 'ᠶᠡᠷᠥᠭᠡᠯ', zh: '祝词' }, scene: 'camp', cid: 104, texts: [
    ['ᠰᠢᠨ\u180Eᠡ ᠭᠡᠷ\u202Fᠦᠨ ᠶᠡᠷᠥᠭᠡᠯ', '新毡房祝词', '乌力吉', 'feast'],
    ['ᠬᠤᠷᠢᠮ\u202Fᠤᠨ ᠶᠡᠷᠥᠭᠡᠯ', '婚礼祝词', '乌力吉', 'love'],
    ['ᠨᠠᠭᠠᠳᠤᠮ\u202Fᠤᠨ ᠶᠡᠷᠥᠭᠡᠯ', '那达慕祝词', '巴特尔', 'horse'],
    ['ᠵᠣᠴᠢᠨ\u202Fᠤ ᠶᠡᠷᠥᠭᠡᠯ', '迎客祝词', '宝音', 'feast'],
    ['ᠠᠯᠲᠠᠨ ᠠᠶᠠᠭ\u180Eᠠ', '金碗', '巴特尔', 'feast'],
  ] },
  { name: { mn: 'ᠬᠡᠦᠬᠡᠳ\u202Fᠦᠨ ᠰᠢᠯᠦᠭ', zh: '童诗' }, scene: 'stars', cid: 102, texts: [
    ['ᠬᠤᠷᠠᠭ\u180Eᠠ ᠢᠷᠡᠭᠡᠷᠡᠢ', '小羊羔快过来', '其其格', 'children'],
    ['ᠨᠢᠭᠡ ᠬᠣᠶᠠᠷ ᠭᠤᠷᠪᠠ', '一二三', '其其格', 'children'],
    ['ᠰᠠᠷᠠᠨ ᠡᠮᠡᠭᠡ', '月亮奶奶', '萨仁', 'night'],
    ['ᠰᠣᠯᠣᠩᠭ\u180Eᠠ', '彩虹', '娜仁', 'seasons'],
    ['ᠲᠡᠮᠡᠭᠡ\u202Fᠶᠢᠨ ᠬᠣᠶᠠᠷ ᠪᠥᠬᠡ', '骆驼的两个驼峰', '萨仁', 'children'],
    ['ᠪᠣᠯᠵᠣᠮᠣᠷ', '百灵鸟', '其其格', 'birds'],
    ['ᠣᠳᠣᠨ ᠲᠣᠭᠠᠯᠠᠶ\u180Eᠠ', '数星星', '萨仁', 'night'],
    ['ᠮᠢᠨᠦ ᠪᠠᠭ\u180Eᠠ ᠮᠣᠷᠢ', '我的小马', '宝音', 'children'],
    ['ᠴᠠᠰᠤ ᠣᠷᠣᠪᠠ', '下雪了', '其其格', 'seasons'],
  ] },
]

export const materialClasses = shelves.map(({ name, scene }, at): MaterialClass => ({
  classify_id: 61 + at, titlelang: name, img: seal(banner(`recitation/class-${at}`, {}, { scene, width: 600, height: 340 })),
}))

/** Numbered through all classes; the home recommends the first of the first two. */
export const materials = shelves.flatMap(({ cid, texts }, shelf) => texts.map((text) => ({ text, cid, classify_id: 61 + shelf })))
  .map(({ text: [mn, zh, author, theme, markup], ...classes }, at): Material => {
    // The position among all texts goes in, not the position on the shelf, so two texts of one
    // theme ask for their words with different numbers.
    const words = wordsOf(theme, at)
    return {
      material_id: at + 1,
      titlelang: { mn, zh },
      authorlang: people(author)[0] ?? { mn: '', zh: author },
      contentlang: markup ? asMarkup(words) : words,
      ...classes,
    }
  })

/**
 * An id that isn't a number becomes NaN and finds nothing, and numbering starts at 1, so an empty
 * id, which becomes 0, finds nothing either. Callers have to expect undefined.
 */
export const materialOf = (id: unknown) => materials.find(({ material_id }) => material_id === Number(id))

/** The classes right under a class of culture. */
export const culturesUnder = (id: unknown) => (cultures.find(({ culture_type_id }) => culture_type_id === Number(id))?.child ?? [])
  .map(({ culture_type_id, name_lang }) => ({ culture_type_id, name_lang }))

/**
 * Listed by classify_id, while its sound is made from the soundtrack_id when a player asks for it.
 */
export interface Soundtrack {
  soundtrack_id: number
  classify_id: number
  titlelang: Bilingual
  /** Only says that there is something to ask for. */
  file: string
}

const pieces: { name: Bilingual, titles: [mn: string, zh: string][] }[] = [
  { name: { mn: 'ᠮᠣᠷᠢᠨ ᠬᠤᠭᠤᠷ', zh: '马头琴' }, titles: [['ᠮᠣᠷᠢᠨ ᠬᠤᠭᠤᠷ\u202Fᠤᠨ ᠡᠭᠡᠰᠢᠭ', '马头琴的声音'], ['ᠣᠷᠣᠢ\u202Fᠶᠢᠨ ᠲᠠᠯ\u180Eᠠ', '傍晚的草原'], ['ᠬᠤᠭᠤᠷ\u202Fᠤᠨ ᠬᠣᠶᠠᠷ ᠤᠲᠠᠰᠤ', '琴有两根弦']] },
  { name: { mn: 'ᠤᠷᠲᠤ ᠳᠠᠭᠤᠤ', zh: '长调' }, titles: [['ᠴᠠᠭᠠᠨ ᠨᠠᠭᠤᠷ', '白色的湖'], ['ᠠᠷᠤ ᠠᠭᠤᠯᠠ', '北山'], ['ᠤᠷᠲᠤ ᠵᠠᠮ', '长路']] },
]

/**
 * 81 is the first class of music here and in soundtracks below; change both together.
 */
export const soundtrackClasses = pieces.map(({ name }, at) => ({ classify_id: 81 + at, titlelang: name }))

/**
 * The numbering counts on three titles for each instrument or style: the second shelf starts at 1
 * * 3 + 0 + 1 = 4. A fourth title on the first shelf would also get 4.
 */
export const soundtracks = pieces.flatMap(({ titles }, shelf) => titles.map(([mn, zh], at): Soundtrack => ({
  soundtrack_id: shelf * 3 + at + 1, classify_id: 81 + shelf, titlelang: { mn, zh }, file: 'music',
})))
