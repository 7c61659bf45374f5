import { priceClasses } from '../../core/priceClasses'
import type { Bilingual } from '../../endpoint'
import { film as steppe, sound } from '../../made/sound'
import { banner } from '../../made/pictures'
import { seal } from '../../protocol'

export interface FilmClass {
  videos_category_id: number
  titlelang: Bilingual
  child: FilmClass[]
}

const filmClass = (videos_category_id: number, mn: string, zh: string, child: FilmClass[] = []): FilmClass => ({ videos_category_id, titlelang: { mn, zh }, child })

const { folkVideos } = priceClasses

/** The classes of the video database. Each can be opened, and bought, as a topic of its own. */
export const filmClasses: FilmClass[] = [
  filmClass(folkVideos.id, folkVideos.titlelang.mn, folkVideos.titlelang.zh, [
    filmClass(81, 'ᠭᠠᠷ ᠤᠷᠠᠯᠠᠯ', '手工技艺', [filmClass(811, 'ᠡᠰᠡᠭᠡᠢ ᠪᠠ ᠠᠷᠠᠰᠤ', '毡与皮'), filmClass(812, 'ᠮᠣᠳᠤ ᠪᠠ ᠮᠥᠩᠭᠥ', '木与银')]),
    filmClass(82, 'ᠬᠥᠭᠵᠢᠮ ᠪᠦᠵᠢᠭ', '音乐舞蹈'),
    filmClass(83, 'ᠨᠠᠶᠢᠷ ᠨᠠᠭᠠᠳᠤᠮ', '节庆竞技'),
    filmClass(84, 'ᠮᠠᠯᠴᠢᠨ\u202Fᠤ ᠠᠮᠢᠳᠤᠷᠠᠯ', '牧区生活'),
  ]),
]

/** Classes of the library's own making. */
export const ownFilmClasses: FilmClass[] = [filmClass(90, 'ᠪᠤᠰᠤᠳ ᠲᠥᠷᠥᠯ', '选题', [filmClass(91, 'ᠬᠡᠦᠬᠡᠳ\u202Fᠲᠦ', '适合儿童'), filmClass(92, 'ᠰᠤᠷᠭᠠᠯᠲᠠ', '教学示范'), filmClass(93, 'ᠲᠡᠦᠬᠡ', '历史影像'), filmClass(94, 'ᠪᠤᠰᠤᠳ', '其他')])]

/** What a class costs as a whole; those that aren't named here aren't sold. */
const classPrices = new Map([[folkVideos.id, folkVideos.price], [82, '12.00']])
export const classPrice = (id: unknown) => classPrices.get(Number(id)) ?? ''

export type Spoken = 'mn' | 'zh' | 'en'
type Texts = Partial<Record<Spoken, string>>

export interface FilmResource {
  resources_id: number
  /** 3 a film, 4 a sound */
  type: 3 | 4
  language: Spoken
  url: string
  size: number
  voratime: string
}

export interface Film {
  videos_id: number
  titlelang: Texts
  /** Markup. */
  contentlang: Texts
  /** Lies in lists; the posters are as high as a film. */
  img: string
  poster: Texts
  category: number
  custom: number
  cultures: number[]
  resources: FilmResource[]
  /** Sold by itself; empty when anyone may watch it. */
  price: string
  isshowtitle: 1 | 2
  count: number
  /** Books that it goes with. */
  books: number[]
}

const said = {
  maker: ['ᠭᠠᠷ ᠤᠷᠠᠴᠤᠳ ᠥᠪᠡᠷ\u202Fᠦᠨ ᠠᠷᠭ\u180Eᠠ\u202Fᠪᠠᠨ ᠦᠵᠡᠭᠦᠯᠵᠦ ᠪᠠᠶᠢᠨ\u180Eᠠ᠃', '手艺人在自家毡房前演示每一道工序，不赶时间，也不省步骤。', 'The makers show each step in front of their own home, and leave none out.'],
  music: ['ᠬᠤᠭᠤᠷᠴᠢᠨ\u202Fᠤ ᠰᠤᠷᠭᠠᠯᠲᠠ\u202Fᠶᠢ ᠲᠠᠯ\u180Eᠠ ᠨᠤᠲᠤᠭ\u202Fᠲᠤ ᠰᠢᠩᠭᠡᠭᠡᠪᠡ᠃', '在草原上实地录制，能听见风声和远处的马群。', 'Recorded on the steppe, with the wind and the horses in the distance.'],
  feast: ['ᠨᠠᠭᠠᠳᠤᠮ\u202Fᠤᠨ ᠡᠳᠦᠷ ᠬᠦᠮᠦᠰ ᠥᠷᠯᠥᠭᠡ ᠡᠷᠲᠡ ᠴᠢᠭᠤᠯᠤᠨ\u180Eᠠ᠃', '天还没亮，人们就从各个营地赶来。镜头跟着一家三代过完这一天。', 'People come from all the camps before it is light. The film stays with one family for the whole day.'],
  life: ['ᠨᠢᠭᠡ ᠠᠶᠢᠯ\u202Fᠤᠨ ᠳᠥᠷᠪᠡᠨ ᠴᠠᠭ\u202Fᠤᠨ ᠠᠮᠢᠳᠤᠷᠠᠯ\u202Fᠢ ᠦᠵᠡᠭᠦᠯᠦᠨ\u180Eᠡ᠃', '摄制组在一户牧民家住了一整年，记录下四季的转场、接羔和剪毛。', 'A year with one family of herders, through four camps.'],
} satisfies Record<string, Record<0 | 1 | 2, string>>

interface Entry {
  mn?: string
  zh?: string
  en?: string
  in: number
  says: keyof typeof said
  /** In which languages it can be watched and heard: "mn zh". */
  film?: string
  sound?: string
  custom?: number
  culture: number
  price?: string
  books?: number[]
}

const entries: Entry[] = [
  { mn: 'ᠡᠰᠡᠭᠡᠢ ᠬᠢᠬᠦ', zh: '擀毡', en: 'Making felt', in: 811, says: 'maker', film: 'mn zh en', sound: 'mn zh', custom: 92, culture: 121, books: [34] },
  { mn: 'ᠭᠤᠲᠤᠯ', zh: '蒙古靴', in: 811, says: 'maker', film: 'mn zh', culture: 121 },
  { mn: 'ᠡᠮᠡᠭᠡᠯ', zh: '马鞍', in: 811, says: 'maker', film: 'mn', culture: 121 },
  { mn: 'ᠮᠣᠷᠢᠨ ᠬᠤᠭᠤᠷ ᠤᠷᠠᠯᠠᠬᠤ', zh: '制作马头琴', in: 812, says: 'maker', film: 'mn zh', sound: 'mn', custom: 92, culture: 131, price: '6.00', books: [49, 50] },
  { mn: 'ᠮᠥᠩᠭᠥᠨ ᠠᠶᠠᠭ\u180Eᠠ', zh: '银碗', in: 812, says: 'maker', film: 'zh mn', culture: 122 },
  { zh: '勒勒车的最后一位木匠', in: 812, says: 'maker', film: 'zh', custom: 93, culture: 130 },
  { mn: 'ᠤᠷᠲᠤ ᠳᠠᠭᠤᠤ', zh: '长调的呼吸', en: 'The breath of the long song', in: 82, says: 'music', film: 'mn zh en', sound: 'mn zh en', culture: 131, price: '8.00', books: [51, 52] },
  { mn: 'ᠮᠣᠷᠢᠨ ᠬᠤᠭᠤᠷ\u202Fᠤᠨ ᠰᠤᠷᠭᠠᠯᠲᠠ', zh: '马头琴入门第一课', in: 82, says: 'music', film: 'mn zh', sound: 'zh', custom: 92, culture: 131, books: [49, 50] },
  { mn: 'ᠠᠶᠠᠭ\u180Eᠠ\u202Fᠶᠢᠨ ᠪᠦᠵᠢᠭ', zh: '顶碗舞', in: 82, says: 'music', film: 'mn zh', custom: 91, culture: 131 },
  { mn: 'ᠬᠤᠭᠤᠷᠴᠢ', zh: '胡尔奇', in: 82, says: 'music', film: 'mn', sound: 'mn', culture: 103, books: [23] },
  { zh: '呼麦是怎样唱出来的', in: 82, says: 'music', film: 'zh', custom: 92, culture: 131 },
  { mn: 'ᠪᠦᠪᠡᠢ\u202Fᠶᠢᠨ ᠳᠠᠭᠤᠤ', zh: '摇篮曲', in: 82, says: 'music', film: 'mn zh', sound: 'mn zh', custom: 91, culture: 131 },
  { mn: 'ᠨᠠᠭᠠᠳᠤᠮ', zh: '那达慕的一天', en: 'A day at the games', in: 83, says: 'feast', film: 'zh mn en', custom: 91, culture: 123, books: [51] },
  { mn: 'ᠪᠥᠬᠡ', zh: '摔跤手', in: 83, says: 'feast', film: 'mn zh', culture: 123 },
  { mn: 'ᠮᠣᠷᠢ\u202Fᠶᠢᠨ ᠤᠷᠤᠯᠳᠤᠭᠠᠨ', zh: '小骑手', in: 83, says: 'feast', film: 'mn zh', custom: 91, culture: 123 },
  { mn: 'ᠴᠠᠭᠠᠨ ᠰᠠᠷ\u180Eᠠ', zh: '过白月', in: 83, says: 'feast', film: 'mn zh', sound: 'mn', culture: 120 },
  { mn: 'ᠬᠤᠷᠢᠮ\u202Fᠤᠨ ᠶᠡᠷᠥᠭᠡᠯ', zh: '婚礼上的祝词', in: 83, says: 'feast', film: 'mn', culture: 120 },
  { mn: 'ᠡᠵᠢ\u202Fᠶᠢᠨ ᠴᠠᠢ', zh: '熬一锅奶茶', in: 84, says: 'life', film: 'mn zh', culture: 122, books: [4] },
  { mn: 'ᠬᠤᠷᠠᠭ\u180Eᠠ', zh: '接羔的夜晚', in: 84, says: 'life', film: 'zh', custom: 91, culture: 160 },
  { mn: 'ᠲᠡᠮᠡᠭᠡ', zh: '戈壁驼铃', in: 84, says: 'life', sound: 'mn zh', culture: 160 },
  { mn: 'ᠳᠥᠷᠪᠡᠨ ᠴᠠᠭ', zh: '四季营地', in: 84, says: 'life', sound: 'zh', culture: 160 },
  { mn: 'ᠮᠣᠩᠭᠣᠯ ᠭᠡᠷ', zh: '搭一座毡房', in: 84, says: 'life', film: 'mn zh', sound: 'mn zh', custom: 92, culture: 120 },
  { mn: 'ᠰᠠᠯᠬᠢᠨ\u202Fᠤ ᠳᠠᠭᠤᠤ', zh: '听风', in: 84, says: 'life', sound: 'mn', culture: 131, price: '2.00' },
  // Enough of one class for a second page.
  ...Array.from({ length: 15 }, (_, at): Entry => ({
    mn: `ᠬᠤᠭᠤᠷᠴᠢᠨ\u202Fᠤ ᠰᠤᠷᠭᠠᠯᠲᠠ ${at + 1}`, zh: `琴师授课（${at + 1}）`, in: 82, says: 'music', film: 'mn zh', custom: 92, culture: 131,
  })),
]

const spoken: Spoken[] = ['mn', 'zh', 'en']
const isSpoken = (word: string): word is Spoken => spoken.some((known) => known === word)
const languagesOf = (words = '') => words.split(' ').filter(isSpoken)

/** The one sample film lasts as long; sounds have a length of their own. */
const filmLength = '00:17'

function resourcesOf(id: number, { film, sound: heard }: Entry): FilmResource[] {
  const known = (type: 3 | 4, words?: string) => languagesOf(words).map((language) => {
    const resources_id = id * 100 + type * 10 + spoken.indexOf(language)
    const seconds = 95 + (resources_id * 7) % 300
    const voratime = type === 3 ? filmLength : `0${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`
    return {
      resources_id, type, language, voratime,
      url: type === 3 ? `${steppe}?${id}-${language}` : sound(`film/${resources_id}`, voratime),
      size: type === 3 ? 190_728 : seconds * 24_000,
    }
  })
  return [...known(3, film), ...known(4, heard)]
}

/** A film speaks the languages of its title. */
const written = (texts: Texts, of: (language: Spoken) => string): Texts => Object.fromEntries(spoken.map((language) => [language, texts[language] ? of(language) : '']))

export const films = entries.map((entry, at): Film => {
  const { mn, zh, en, says, price = '', custom = 94, culture, books = [] } = entry
  const id = at + 1
  const titles = { mn, zh, en }
  return {
    videos_id: id,
    titlelang: written(titles, (language) => titles[language] ?? ''),
    contentlang: written(titles, (language) => `<p>${said[says][spoken.indexOf(language) as 0 | 1 | 2]}</p>`),
    img: seal(banner(`film/${id}`, {}, { width: 660, height: 300 })),
    poster: written(titles, (language) => seal(banner(`film/${id}-${language}`, language === 'mn' ? { mn } : { zh: titles[language] }, { width: 960, height: 540, seed: id * 977 }))),
    category: entry.in,
    custom,
    // All of them show how people live.
    cultures: [culture, 120],
    resources: resourcesOf(id, entry),
    price,
    isshowtitle: id % 9 === 5 ? 2 : 1,
    count: 30 + (id * 761) % 5200,
    books,
  }
})

export const filmOfId = (id: unknown) => films.find(({ videos_id }) => videos_id === Number(id))
export const filmsOfBook = (id: unknown) => films.filter(({ books }) => books.includes(Number(id)))
