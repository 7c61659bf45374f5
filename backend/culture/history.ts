/*
 * Serves four paged lists of a library's history room: slogans, short sentences, events and
 * people. All are built once on load from short literal tables, with ids counted from 1 by
 * position. Pictures are made from names such as `slogan/1`, so their names follow the ids. Some
 * rows lack a date, a picture or a Mongolian text, by a remainder of their position or by an empty
 * cell in the table, so a client meets these cases too.
 */
import { proverbs } from './data/sayings'
import { paged, type Bilingual, type Endpoints } from '../endpoint'
import { landscape, plainText, sceneNames, svg } from '../made/drawing'
import { banner, drawn, portrait, seedOf, view } from '../made/pictures'

/**
 * The seed comes from the name, so a name keeps its scene. The type shrinks with the text: four
 * characters on 660 give 660 / 8 = 82.5, while ten would give 660 / 12 = 55. plainText is applied
 * because the words go into SVG markup.
 */
const poster = (name: string, width: number, height: number, words: string) => drawn(name, svg(width, height,
  `${landscape(width, height, seedOf(name), sceneNames[seedOf(name) % sceneNames.length])}<text x="${width / 2}" y="${height * 0.3}" fill="#fff" font-size="${width / Math.max(8, words.length + 2)}" font-weight="600" text-anchor="middle" font-family="sans-serif">${plainText(words)}</text>`))

/** Said in Mongolian. */
const wise = proverbs.flatMap(([mn]) => mn || [])

/**
 * Mongolian banners take the proverbs from the front of wise; the sentences below take them from
 * the back, which keeps the two lists apart as long as there are enough proverbs.
 */
const slogans = ['读书明理', '以书会友', '书香草原', '日读一页', '开卷有益', '守护古籍', '乐读善思', '共建共享', '薪火相传', '学无止境', '行远自迩', '博学笃行', '一起读书', '知行合一', '温故知新', '惜时如金', '见贤思齐', '集思广益', '厚积薄发', '同心同行']
  .map((words, at) => ({
    propaganda_id: at + 1, time: '',
    img: { mn: banner(`slogan/${at + 1}-mn`, { mn: wise[at] }, { width: 660, height: 400 }), zh: poster(`slogan/${at + 1}`, 660, 400, words) },
  }))

/**
 * Position 1 is dated 1949 + 5 = 1954; positions 4 and 9 have no date, and 6 and 13 no Mongolian
 * picture.
 */
const sentences = ['学习永无止境', '脚踏实地', '团结互助', '勤劳是福', '以诚待人', '爱护草原', '珍惜粮食', '敬老爱幼', '守望相助', '勇于担当', '实事求是', '艰苦奋斗', '心怀感恩', '持之以恒']
  .map((words, at) => ({
    jinju_id: at + 1, time: at % 5 === 4 ? '' : `${1949 + at * 5}.10.1`,
    img: { mn: at % 7 === 6 ? '' : banner(`sentence/${at + 1}-mn`, { mn: wise.at(-1 - at) }, { width: 560, height: 700 }), zh: poster(`sentence/${at + 1}`, 560, 700, words) },
  }))

/**
 * An empty Mongolian text stays empty instead of becoming a paragraph with only a full stop. The
 * events pass `</p><p>` inside zh, which works because the outer tags are added here.
 */
const text = (mn: string, zh: string): Bilingual => ({ mn: mn && `<p>${mn}᠃</p>`, zh: `<p>${zh}</p>` })

/**
 * Dates are plain years as text. Positions 2, 6 and 10 get no picture.
 */
const events = ([
  ['1921', 'ᠨᠤᠲᠤᠭ\u202Fᠤᠨ ᠠᠩᠬᠠᠨ ᠰᠤᠷᠭᠠᠭᠤᠯᠢ', '旗里第一所新式学堂', 'ᠣᠷᠳᠣᠰ', '鄂尔多斯'], ['1935', 'ᠤᠩᠰᠢᠯᠭ\u180Eᠠ\u202Fᠶᠢᠨ ᠪᠦᠯᠬᠦᠮ', '夜校读书会成立', 'ᠬᠥᠬᠡᠬᠣᠲᠠ', '呼和浩特'], ['1947', '', '流动书箱走进牧区', 'ᠰᠢᠯᠢ\u202Fᠶᠢᠨ ᠭᠣᠣᠯ', '锡林郭勒'],
  ['1950', 'ᠨᠣᠮ\u202Fᠤᠨ ᠰᠠᠩ ᠪᠠᠶᠢᠭᠤᠯᠤᠭᠳᠠᠪᠠ', '图书馆的前身建立', 'ᠬᠥᠬᠡᠬᠣᠲᠠ', '呼和浩特'], ['1957', 'ᠤᠯᠠᠭᠠᠨ ᠮᠥᠴᠢᠷ', '文艺轻骑队下乡演出', 'ᠰᠥᠨᠡᠳ', '苏尼特'], ['1964', '', '第一辆流动书车', 'ᠬᠥᠯᠥᠨ ᠪᠤᠶᠢᠷ', '呼伦贝尔'],
  ['1978', 'ᠰᠢᠨ\u180Eᠡ ᠲᠠᠩᠬᠢᠮ', '阅览室重新开放', 'ᠲᠦᠩᠯᠢᠶᠣᠣ', '通辽'], ['1985', 'ᠡᠷᠲᠡᠨ\u202Fᠦ ᠨᠣᠮ\u202Fᠤᠨ ᠬᠠᠮᠠᠭᠠᠯᠠᠯᠲᠠ', '古籍普查启动', 'ᠠᠯᠠᠱᠠᠨ', '阿拉善'], ['1999', '', '馆藏目录全部编成', 'ᠬᠥᠬᠡᠬᠣᠲᠠ', '呼和浩特'],
  ['2008', 'ᠲᠣᠭᠠᠨ ᠨᠣᠮ\u202Fᠤᠨ ᠰᠠᠩ', '数字图书馆开通', 'ᠬᠥᠬᠡᠬᠣᠲᠠ', '呼和浩特'], ['2019', 'ᠭᠠᠷ ᠤᠲᠠᠰᠤᠨ\u202Fᠤ ᠨᠣᠮ', '手机上的书架', '', '包头'], ['2024', 'ᠵᠠᠭᠤᠨ ᠮᠢᠩᠭᠠᠨ ᠤᠩᠰᠢᠭᠴᠢ', '第十万名读者', '', '赤峰'],
] as const).map(([time, mn, zh, placeMn, place], at) => ({
  history_id: at + 1, doc_id: at + 1, titlelang: { mn, zh }, time, addresslang: { mn: placeMn, zh: place }, img: at % 4 === 2 ? '' : view(`history/${at + 1}`),
  contentlang: text(mn && `${mn} ᠡᠨᠡ ᠵᠢᠯ ᠡᠬᠢᠯᠡᠪᠡ`, `${time}年，${zh}。当时条件简陋，书要靠骆驼驮进来；人们在油灯下传看同一本书，看完还要抄一份留给邻居。</p><p>留存下来的登记簿上，第一位借书人的签名至今清晰可辨。`),
}))

const characters = ([
  ['ᠳᠤᠯᠮ\u180Eᠠ', '都勒玛', '1902', '教师'], ['ᠰᠠᠩᠵᠠᠢ', '桑杰', '1911', '邮差'], ['ᠨᠢᠮ\u180Eᠠ', '尼玛', '1918', '印刷工'], ['', '周怀安', '1920', '图书管理员'], ['ᠴᠠᠭᠠᠨ', '查干', '1925', '医生'], ['ᠮᠡᠷᠭᠡᠨ', '莫日根', '1930', '测绘员'],
  ['ᠬᠠᠨᠳᠤ', '罕都', '1933', '歌手'], ['', '孙慕云', '', '编辑'], ['ᠡᠷᠬᠢᠮ', '额尔很', '1941', '牧民'], ['ᠤᠳᠪᠠᠯ', '乌德巴拉', '1946', '护士'], ['ᠪᠠᠶᠠᠷ', '巴雅尔', '1950', '木匠'], ['ᠰᠣᠳ', '苏德', '1953', '学者'], ['ᠭᠡᠷᠡᠯ', '格日勒', '1958', '摄影师'], ['ᠬᠤᠯᠠᠨ', '呼兰', '1962', '驯马人'],
] as const).map(([mn, zh, time, work], at) => ({
  character_id: at + 1, titlelang: { mn, zh }, time, img: portrait(`character/${at + 1}`),
  contentlang: text(mn && `${mn} ᠪᠣᠯ ᠨᠤᠲᠤᠭ\u202Fᠲᠠᠭᠠᠨ ᠨᠡᠷ\u180Eᠡ\u202Fᠲᠡᠢ ᠬᠥᠮᠦᠨ`, `${zh}，${work}。一生没有离开过草原，却把远方的书和消息带给了许多人。`),
}))

/**
 * Slogans are sent with one picture, the Chinese one unless lang is 'mn'; sentences keep both.
 */
export const historyRoom: Endpoints = {
  'api/web/v1/propaganda/index': ({ params }) => paged(slogans.map((slogan) => ({ ...slogan, img: slogan.img[params.lang === 'mn' ? 'mn' : 'zh'] })), params),
  'api/web/v1/jinju/index': ({ params }) => paged(sentences, params),
  'api/web/v1/history/index': ({ params }) => paged(events, params),
  'api/web/v1/character/index': ({ params }) => paged(characters, params),
}
