/*
 * Serves a list of thirty news items and a single item by id, both from an array built once on
 * load. Ten titles are reused for three years, and remainders of the position decide which items
 * lack a picture, lack a date or carry a link. The list leaves out contentlang, which only the
 * single item brings.
 */
import { paged, number, refuse, type Bilingual, type Endpoints } from '../endpoint'
import { banner } from '../made/pictures'
import { seal } from '../protocol'

const units: Bilingual[] = [
  { mn: 'ᠨᠣᠮ\u202Fᠤᠨ ᠰᠠᠩ', zh: '图书馆' }, { mn: 'ᠤᠩᠰᠢᠯᠭ\u180Eᠠ\u202Fᠶᠢᠨ ᠠᠯᠪᠠ', zh: '阅读推广部' }, { mn: '', zh: '古籍保护中心' },
]

const titles: [mn: string, zh: string][] = [
  ['ᠬᠠᠪᠤᠷ\u202Fᠤᠨ ᠤᠩᠰᠢᠯᠭ\u180Eᠠ ᠡᠬᠢᠯᠡᠯ\u180Eᠡ', '春季阅读活动开始报名'], ['ᠰᠢᠨ\u180Eᠡ ᠨᠣᠮ ᠢᠷᠡᠯ\u180Eᠡ', '三百种新书上架'], ['', '古籍修复开放日'],
  ['ᠦᠯᠢᠭᠡᠷ\u202Fᠦᠨ ᠦᠳᠡᠰᠢ', '故事之夜：听老艺人说唱'], ['ᠬᠡᠦᠬᠡᠳ\u202Fᠦᠨ ᠲᠠᠩᠬᠢᠮ ᠨᠡᠭᠡᠭᠳᠡᠪᠡ', '少儿阅览室重新开放'], ['', '夏季开馆时间调整'],
  ['ᠮᠣᠷᠢᠨ ᠬᠤᠭᠤᠷ\u202Fᠤᠨ ᠰᠤᠷᠭᠠᠯᠲᠠ', '马头琴公益课堂'], ['ᠨᠡᠭᠦᠳᠡᠯ ᠨᠣᠮ\u202Fᠤᠨ ᠰᠠᠩ', '流动书车走进牧区'], ['ᠰᠢᠯᠦᠭ\u202Fᠦᠨ ᠤᠷᠤᠯᠳᠤᠭᠠᠨ', '诗歌朗诵比赛结果'], ['ᠭᠡᠷᠡᠯ ᠵᠢᠷᠤᠭ\u202Fᠤᠨ ᠦᠵᠡᠰᠬᠦᠯᠡᠩ', '草原影像展'],
]

/**
 * Without a Mongolian title the Mongolian text stays empty, too.
 */
const texts = (title: Bilingual, img: string): Bilingual => ({
  mn: title.mn && `<p>${title.mn}᠃</p><p>ᠤᠩᠰᠢᠭᠴᠢᠳ ᠲᠠ ᠪᠦᠬᠦᠨ\u202Fᠢ ᠤᠷᠢᠵᠤ ᠪᠠᠶᠢᠨ\u180Eᠠ᠃</p><p><img src="${img}"></p>`,
  zh: `<p>${title.zh}。活动面向所有持证读者，名额有限，请在服务台或本应用内登记。</p><p><img src="${img}" height="666"></p><p>活动当天请提前十五分钟到场。带孩子的读者可以使用一楼的亲子区，馆内备有热茶。</p>`,
})

/** Three rounds of a library's year. Every sixth leads to a page outside. */
const news = Array.from({ length: 30 }, (_, at) => {
  // Position 13 takes title 3 and the year 2026 - 1 = 2025, which is added to its Chinese title.
  const [mn, zh] = titles[at % titles.length] ?? ['', '']
  const year = 2026 - Math.floor(at / titles.length)
  const titlelang = { mn, zh: at < titles.length ? zh : `${zh}（${year}）` }
  const img = at % 4 === 3 ? '' : banner(`news/${at + 1}`, {}, { width: 660, height: 480 })
  // Position 13 is dated 2025-11-15: month 12 - 1, day 28 - 13. Days run from 28 down to 2, so
  // they exist in every month. The text has a picture even where the list has none.
  return {
    news_id: at + 1, titlelang, fabu_unitlang: units[at % units.length], fabu_time: at % 9 === 7 ? null : `${year}-${String(12 - at % 12).padStart(2, '0')}-${String(28 - at % 27).padStart(2, '0')} 09:30:00`,
    img: img && seal(img), is_link: at % 6 === 5 ? 2 : 1, herf: at % 6 === 5 ? 'https://library.example/' : '', contentlang: seal(texts(titlelang, img || banner(`news/${at + 1}`))),
  }
})

export const newsRoom: Endpoints = {
  'api/web/v3/news/list': ({ params }) => paged(news.map(({ news_id, titlelang, fabu_unitlang, fabu_time, img, is_link, herf }) => ({ news_id, titlelang, fabu_unitlang, fabu_time, img, is_link, herf })), params),
  'api/web/v3/news/find': ({ params }) => {
    // An unknown id is refused with a message in both languages rather than answered with an empty
    // item.
    const found = news.find(({ news_id }) => news_id === number(params.news_id))
    if (!found) throw refuse({ mn: 'ᠮᠡᠳᠡᠭᠡ ᠣᠯᠳᠠᠭᠰᠠᠨ ᠦᠭᠡᠢ', zh: '没有找到这条新闻' }, 400)
    return found
  },
}
