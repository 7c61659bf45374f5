import type { Bilingual } from '../../endpoint'
import type { Author } from './authors'

/** What articles and papers tell of themselves. */
interface About {
  authors?: Author[]
  /** The author stands behind the title. */
  signed?: boolean
  keywords?: Bilingual
  summary?: Bilingual
  source?: Bilingual
  year?: string
  /** The kind of a paper. */
  kind?: Bilingual
  pictures?: number
}

/** A chapter of a sample book, an article or a paper: with text, with a file, with both, or only the title of those below it. */
export interface ChapterPlan extends About {
  title: Bilingual
  /** Pages of text. */
  text?: number
  /** Pages of its file. */
  file?: number
  /** What the file costs; nothing when it is free. */
  price?: string
  sub?: ChapterPlan[]
}

const chapter = (mn: string, zh: string, more: Omit<ChapterPlan, 'title'> = {}): ChapterPlan => ({ title: { mn, zh }, ...more })

const story: ChapterPlan[] = [
  chapter('ᠣᠷᠣᠰᠢᠯ', '序', { text: 1 }),
  chapter('ᠨᠢᠭᠡᠳᠦᠭᠡᠷ ᠪᠦᠯᠦᠭ ᠬᠠᠪᠤᠷ', '第一部 春', { sub: [
    chapter('ᠮᠥᠰᠦ ᠬᠠᠶᠢᠯᠬᠤ ᠴᠠᠭ', '河开的时候', { text: 4, sub: [
      chapter('ᠠᠳᠤᠭᠤᠴᠢ', '牧马人', { text: 3, file: 3 }),
      chapter('ᠡᠵᠢ\u202Fᠶᠢᠨ ᠴᠠᠢ', '母亲的茶', { file: 3, price: '2.00' }),
    ] }),
    chapter('ᠪᠣᠷᠣᠭᠠᠨ\u202Fᠤ ᠳᠠᠷᠠᠭ\u180Eᠠ', '雨后', { file: 3 }),
  ] }),
  chapter('ᠬᠣᠶᠠᠳᠤᠭᠠᠷ ᠪᠦᠯᠦᠭ ᠵᠤᠨ', '第二部 夏', { sub: [
    chapter('ᠵᠤᠰᠠᠯᠠᠩ', '夏营地', { text: 5, file: 45, price: '6.00', sub: [
      chapter('ᠤᠷᠲᠤ ᠳᠠᠭᠤᠤ', '长调', { file: 3, price: '2.00' }),
      chapter('ᠬᠣᠯᠠ\u202Fᠶᠢᠨ ᠵᠣᠴᠢᠨ', '远方的客人'),
    ] }),
    chapter('ᠳᠣᠯᠣᠭᠠᠨ ᠪᠤᠷᠬᠠᠨ', '北斗七星', { text: 3 }),
  ] }),
  chapter('ᠲᠡᠭᠦᠰᠬᠡᠯ\u202Fᠦᠨ ᠦᠭᠡ', '后记', { text: 1 }),
]

const study: ChapterPlan[] = [
  chapter('ᠣᠷᠣᠰᠢᠯ', '前言', { text: 2 }),
  chapter('ᠨᠢᠭᠡᠳᠦᠭᠡᠷ ᠪᠦᠯᠦᠭ ᠡᠬᠢ ᠦᠨᠳᠦᠰᠦ', '第一编 源流', { text: 3, sub: [
    chapter('ᠨᠡᠷ\u180Eᠡ ᠪᠠ ᠳᠣᠮᠣᠭ', '名称与传说', { text: 4, sub: [
      chapter('ᠡᠷᠲᠡᠨ\u202Fᠦ ᠪᠢᠴᠢᠭ', '古籍中的记载', { file: 3 }),
      chapter('ᠡᠪᠦᠭᠡᠳ\u202Fᠦᠨ ᠶᠠᠷᠢᠶ\u180Eᠠ', '老人的讲述', { text: 2, file: 3, price: '3.00' }),
    ] }),
  ] }),
  chapter('ᠬᠣᠶᠠᠳᠤᠭᠠᠷ ᠪᠦᠯᠦᠭ ᠠᠷᠭ\u180Eᠠ ᠪᠠᠷᠢᠯ', '第二编 方法', { sub: [
    chapter('ᠪᠡᠯᠡᠳᠭᠡᠯ', '准备', { text: 3 }),
    chapter('ᠠᠯᠬᠤᠮ ᠠᠯᠬᠤᠮ\u202Fᠢᠶᠠᠷ', '步骤', { file: 45, price: '8.00' }),
  ] }),
  chapter('ᠵᠢᠷᠤᠭ', '图版', { file: 3 }),
  chapter('ᠨᠣᠮ\u202Fᠤᠨ ᠭᠠᠷᠴᠠᠭ', '参考书目'),
]

/** What tells a story has its parts by the seasons, everything else by the matter. */
export const chapterPlans = { story, study }
