/*
 * Builds the content of two essay competitions: their pages and banners, the tabs of the three
 * entry classes, the essays and the judges. Essays come from a table of counts, crossed with one
 * shared list of titles, and take their paragraphs from the book passages. Everything is computed
 * once on loading and depends on positions, so ids, dates and likes stay the same from one start
 * to the next. Inserting a title or changing a count renumbers the essays that follow.
 */
import { artists, authors } from '../../../books/data/authors'
import { passagesFrom } from '../../../books/data/passages'
import type { Bilingual } from '../../../endpoint'
import { svg } from '../../../made/drawing'
import { mongolianLine } from '../../../made/lettering'
import { banner, drawn } from '../../../made/pictures'
import { seal } from '../../../protocol'

/** Two essay competitions: what they are called, what their pages say, who wrote and who judges. */

export interface Match {
  match_id: number
  titlelang: Bilingual
  /** Encrypted addresses. */
  imglang: Bilingual
  /** Markup. */
  pages: Record<'contentlang' | 'rulelang' | 'rewardlang' | 'resultlang', Bilingual | null>
}

/**
 * Draws the picture once per language and seals each address separately.
 */
const sealed = (picture: (lang: 'mn' | 'zh') => string): Bilingual => ({ mn: seal(picture('mn')), zh: seal(picture('zh')) })
/**
 * Each line becomes a paragraph of its own. Lines aren't escaped, so they may hold tags, as the
 * prizes do; an empty list gives an empty text.
 */
const markup = (mn: string[], zh: string[]): Bilingual => ({ mn: mn.map((line) => `<p>${line}</p>`).join(''), zh: zh.map((line) => `<p>${line}</p>`).join('') })

const rules = markup(
  ['ᠨᠢᠭᠡ ᠂ ᠥᠪᠡᠷ\u202Fᠦᠨ ᠪᠢᠴᠢᠭᠰᠡᠨ ᠵᠣᠬᠢᠶᠠᠯ ᠪᠠᠶᠢᠬᠤ᠃', 'ᠬᠣᠶᠠᠷ ᠂ ᠨᠢᠭᠡ ᠬᠦᠮᠦᠨ ᠨᠢᠭᠡ ᠵᠣᠬᠢᠶᠠᠯ ᠢᠯᠡᠭᠡᠬᠦ᠃', 'ᠭᠤᠷᠪᠠ ᠂ ᠮᠣᠩᠭᠣᠯ ᠪᠤᠶᠤ ᠬᠢᠲᠠᠳ ᠬᠡᠯᠡ\u202Fᠪᠡᠷ ᠪᠢᠴᠢᠬᠦ᠃'],
  ['一、作品须为本人原创，未在其他征文中获奖。', '二、每人限投一篇，三千字以内，体裁不限。', '三、可用蒙古文或汉文写作，两种文字分别评审。', '四、评委匿名评审，取各组前三名。'],
)
const prizes = markup(
  ['ᠲᠡᠷᠢᠭᠦᠨ ᠱᠠᠩᠨᠠᠯ᠄ ᠨᠣᠮ\u202Fᠤᠨ ᠰᠠᠩ\u202Fᠤᠨ ᠨᠢᠭᠡ ᠵᠢᠯ\u202Fᠦᠨ ᠭᠡᠰᠢᠭᠦᠨ ᠪᠠ ᠠᠷᠪᠠᠨ ᠨᠣᠮ᠃', 'ᠳᠡᠳ ᠱᠠᠩᠨᠠᠯ᠄ ᠲᠠᠪᠤᠨ ᠨᠣᠮ᠃'],
  ['<b>一等奖</b>　图书馆一年会员与图书十册', '<b>二等奖</b>　图书五册', '<b>三等奖</b>　图书馆文创礼盒一份', '获奖作品收入当年的《读者文集》。'],
)

/**
 * Rules and prizes are shared by both competitions; only the introduction and the results differ.
 * A resultlang of null means that there are no results to show yet.
 */
const match = (match_id: number, mn: string, zh: string, about: Bilingual, resultlang: Bilingual | null): Match => ({
  match_id, titlelang: { mn, zh }, pages: { contentlang: about, rulelang: rules, rewardlang: prizes, resultlang },
  imglang: sealed((lang) => banner(`match/${match_id}-${lang}`, { [lang]: lang === 'mn' ? mn : zh }, { scene: match_id === 2 ? 'river' : 'birches', width: 720, height: 360 })),
})

/** The newest first. */
export const matches: Match[] = [
  match(2, 'ᠮᠢᠨᠦ ᠨᠤᠲᠤᠭ', '“我的家乡”读者征文', markup(
    ['ᠮᠢᠨᠦ ᠨᠤᠲᠤᠭ ᠰᠡᠳᠦᠪ\u202Fᠲᠦ ᠪᠢᠴᠢᠭᠯᠡᠯ\u202Fᠦᠨ ᠤᠷᠤᠯᠳᠤᠭᠠᠨ᠃', 'ᠤᠩᠰᠢᠭᠴᠢ ᠪᠦᠬᠦᠨ ᠨᠤᠲᠤᠭ\u202Fᠤᠨ\u202Fᠢᠶᠠᠨ ᠲᠤᠬᠠᠢ ᠪᠢᠴᠢᠵᠦ ᠪᠣᠯᠤᠨ\u180Eᠠ᠃'],
    ['家乡是一条河、一匹马，还是母亲煮的一碗茶？图书馆邀请每一位读者写下自己的家乡。', '征文按小学、中学、成人三组评审，全部来稿都在这里展出，欢迎点赞和留言。'],
  ), null),
  match(1, 'ᠨᠢᠭᠡ ᠨᠣᠮ', '“一本书的故事”征文', markup(
    ['ᠨᠠᠳᠠ\u202Fᠳᠤ ᠬᠠᠮᠤᠭ ᠲᠠᠭᠠᠯᠠᠭᠳᠠᠭᠰᠠᠨ ᠨᠣᠮ᠃'], ['写一本改变过你的书：你在哪里遇见它，读完以后有什么不同。'],
  ), markup(['ᠲᠡᠷᠢᠭᠦᠨ ᠱᠠᠩᠨᠠᠯ᠄ 《ᠮᠢᠨᠦ ᠪᠣᠷᠣ ᠮᠣᠷᠢ》'], ['一等奖：《我的青灰马》', '二等奖：《家乡的河》《爷爷的故事》'])),
]

const classNames: [mn: string, zh: string][] = [['ᠪᠠᠭ\u180Eᠠ ᠰᠤᠷᠭᠠᠭᠤᠯᠢ', '小学组'], ['ᠳᠤᠮᠳᠠᠳᠤ ᠰᠤᠷᠭᠠᠭᠤᠯᠢ', '中学组'], ['ᠶᠡᠬᠡᠴᠦᠳ', '成人组']]

function tab(at: number, { mn, zh }: Bilingual, colour: string) {
  // Words are set side by side as columns, not one after the other, so the spaces of the name
  // decide the layout.
  const columns = mn.split(' ')
  // The columns are centred around x = 50 and stand 26 apart: two words land at 37 and 63, a
  // single one at 50. The colour is part of the picture's name because the same tab is drawn in
  // two colours.
  return sealed((lang) => drawn(`essays/class-${at}-${lang}-${colour}`, lang === 'mn'
    ? svg(96, 112, `<g fill="#${colour}">${columns.map((word, column) => mongolianLine(word, 50 + (column - (columns.length - 1) / 2) * 26, 12, 18)).join('')}</g>`)
    : svg(96, 72, `<text x="48" y="43" fill="#${colour}" font-size="19" font-weight="600" text-anchor="middle" font-family="'Songti SC','Noto Serif CJK SC',serif">${zh}</text>`)))
}

export const entryClasses = classNames.map(([mn, zh], at) => {
  const titlelang = { mn, zh }
  // Ids 71 to 73 follow the order of classNames. The essays below compute the same 71 + at, so the
  // two must change together. The two pictures differ in their colour only.
  return { comclass_id: 71 + at, titlelang, imglang: tab(at, titlelang, '75695f'), imglangxz: tab(at, titlelang, 'c35c63') }
})

/** In the order of the passages with which the essays begin. */
const titles: [mn: string, zh: string][] = [
  ['ᠡᠵᠢ\u202Fᠶᠢᠨ ᠴᠠᠢ', '妈妈的茶'], ['ᠨᠤᠲᠤᠭ\u202Fᠤᠨ ᠭᠣᠣᠯ', '家乡的河'], ['ᠮᠢᠨᠦ ᠪᠣᠷᠣ ᠮᠣᠷᠢ', '我的青灰马'], ['ᠡᠪᠦᠭᠡ\u202Fᠶᠢᠨ ᠦᠯᠢᠭᠡᠷ', '爷爷的故事'], ['ᠡᠪᠦᠯ', '草原的冬天'],
  ['ᠬᠠᠪᠤᠷ', '春天来了'], ['ᠮᠢᠨᠦ ᠰᠤᠷᠭᠠᠭᠤᠯᠢ', '我的学校'], ['ᠨᠢᠭᠡ ᠨᠣᠮ', '读了很多遍的书'], ['ᠨᠡᠭᠦᠳᠡᠯ', '迁徙'], ['ᠬᠣᠯᠠ\u202Fᠶᠢᠨ ᠵᠣᠴᠢᠨ', '远方的客人'], ['ᠳᠣᠯᠣᠭᠠᠨ ᠪᠤᠷᠬᠠᠨ', '北斗七星'],
  ['ᠰᠣᠯᠣᠩᠭ\u180Eᠠ', '彩虹'], ['ᠡᠮᠡᠭᠡ\u202Fᠶᠢᠨ ᠳᠠᠭᠤᠤ', '奶奶的歌'], ['ᠠᠬ\u180Eᠠ\u202Fᠶᠢᠨ ᠵᠠᠬᠢᠳᠠᠯ', '哥哥的信'], ['ᠮᠠᠨ\u202Fᠤ ᠨᠣᠬᠠᠢ', '我家的狗'], ['ᠬᠥᠭᠰᠢᠨ ᠮᠣᠳᠣ', '老树'], ['ᠡᠪᠦᠭᠡ\u202Fᠶᠢᠨ ᠦᠭᠡ', '爷爷的一句话'], ['ᠨᠤᠲᠤᠭ\u202Fᠤᠨ ᠰᠠᠯᠬᠢ', '家乡的风'],
  ['', '从城里回到草原的第一个夏天，我和爷爷一起修好了那辆停在河边二十年的勒勒车'], ['ᠰᠦ\u202Fᠲᠡᠢ ᠴᠠᠢ ᠤᠤᠭᠤᠵᠤ ᠰᠠᠭᠤᠭᠠᠳ ᠡᠪᠦᠭᠡ\u202Fᠶᠢᠨ ᠶᠠᠷᠢᠭᠰᠠᠨ ᠣᠯᠠᠨ ᠦᠯᠢᠭᠡᠷ\u202Fᠢ ᠰᠠᠨᠠᠬᠤ ᠣᠷᠣᠢ', '想起爷爷的那个晚上'],
]

export interface Essay {
  compos_id: number
  match_id: number
  /**
   * One of the comclass_id values in entryClasses.
   */
  comclass_id: number
  titlelang: Bilingual
  /** Markup. */
  contentlang: Bilingual
  /**
   * Text of fixed width, so it can be sorted as it is.
   */
  created_at: string
  look: number
  /**
   * The likes it starts with; those given later are counted elsewhere and added.
   */
  likes: number
}

/** How many there are in each class of each competition. */
const entered = [{ match_id: 2, counts: [20, 8, 4] }, { match_id: 1, counts: [5, 3, 0] }]

/**
 * Each class takes titles from the top of the list, so the same title returns in several classes,
 * and a count above the 20 titles would be cut to 20. The list is flattened before it is numbered,
 * which lets compos_id run through both competitions: 1 to 32 for match 2, 33 to 40 for match 1.
 */
export const essays = entered.flatMap(({ match_id, counts }) => counts.flatMap((count, at) => titles.slice(0, count).map((title, place) => ({ match_id, at, title, place }))))
  .map(({ match_id, at, title: [mn, zh], place }, index): Essay => {
    // The place of the title picks the passage, which keeps title and text together. Higher
    // classes ask for more: 4, 5 and 6 paragraphs.
    const paragraphs = passagesFrom(place, 4 + at)
    // An essay without an mn title gets no mn paragraphs either. The day goes down from 28 with
    // the place, to 09 for the twentieth title, and the minute is 10 + index, which stays below 60
    // for up to 50 essays. The first essay has 9999 likes, the others a spread below 260: index 8
    // gives 296 % 260 = 36.
    return {
      compos_id: index + 1, match_id, comclass_id: 71 + at, titlelang: { mn, zh },
      contentlang: markup(mn ? paragraphs.map((paragraph) => paragraph.mn) : [], paragraphs.map((paragraph) => paragraph.zh)),
      created_at: `${match_id === 2 ? 2026 : 2025}-10-${String(28 - place).padStart(2, '0')} 19:${String(10 + index).padStart(2, '0')}:00`,
      look: [12_408, 986, 342][index % 3] ?? 0, likes: index === 0 ? 9999 : (index * 37) % 260,
    }
  })

/** Writers and singers of the library; only some of them had time for the first competition. */
export const judges = [...authors.filter(({ name_lang }) => name_lang.mn).slice(0, 13), ...artists.slice(0, 3)]
