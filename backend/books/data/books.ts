/*
 * Builds the full record of each book in the sample libraries from short entries written by hand.
 * The catalogue groups the entries by shelf, and a shelf supplies what its books have in common;
 * bookOf joins the two and works out the rest, such as dates, prices, page counts and covers, from
 * the book's number. That number is the entry's place in the whole catalogue, so the order of
 * shelves and entries is part of the data. The records are built once, when the module loads;
 * findBook looks one up, and bookRow cuts it down to what lists show.
 */
import type { Bilingual } from '../../endpoint'
import type { Scene } from '../../made/drawing'
import { cover } from '../../made/pictures'
import { seal } from '../../protocol'
import { authorOf, joined } from './authors'
import { cultures, customClasses, pressOf, resourceClasses } from '../../core/classes'
import { introduction, type Said } from './introductions'
import { priceClasses } from '../../core/priceClasses'

/** A book with everything that lists and details tell of it, under the names that they ask for. */
export interface Book {
  /**
   * Counted from 1 through the catalogue. Month, price, page count, cover and ISBN derive from it,
   * so an entry inserted in the middle changes these for the books after it, and ids used
   * elsewhere then mean other books. New entries disturb nothing only at the end of the last
   * shelf.
   */
  book_id: number
  /** The library that holds it. */
  library_id: number
  /** 4: sold. */
  library_lx: 1 | 4
  /**
   * The Chinese title, or the Mongolian one where there is no Chinese.
   */
  name: string
  /**
   * The introduction in one language, chosen like the name: Chinese first. It holds markup, as it
   * is taken from contentlang.
   */
  content: string
  /**
   * A language without a title is an empty string, never undefined. Introduction and keywords are
   * left empty in the same language.
   */
  namelang: Bilingual
  authorlang: Bilingual
  /**
   * Empty in both languages when the press id is unknown.
   */
  presslang: Bilingual
  /** Markup. */
  contentlang: Bilingual
  /** Keywords. */
  subjectlang: Bilingual
  /**
   * A list even for a single author, in the order in which the entry names them.
   */
  author_ids: number[]
  press_id: number
  /**
   * Comes from the shelf alone; unlike book_type, an entry cannot replace it.
   */
  category_id: number
  /** Number in the classification of Chinese libraries. */
  book_type: string
  /**
   * Only the classes named by the shelf, not those above them. The search for books climbs down
   * from the class asked for instead.
   */
  cultures: { culture_type_id: number, namelang: Bilingual }[]
  /**
   * The entry's own classes, and 31 besides for a book with titles in both languages.
   */
  book_custom: { custom_id: number, titlelang: Bilingual }[]
  /**
   * 0 without an award.
   */
  awardclass_id: number
  /**
   * 0 on shelves that belong to no such class, as for language, arts, children and nature.
   */
  resourceclass_id: number
  /**
   * The id of the entry's topic; a book whose entry names none belongs to the electronic one.
   */
  priceclass_id: number
  /**
   * Thirteen digits without hyphens, or empty for books first published before 1987. The search
   * removes hyphens from what is typed before it compares.
   */
  isbn: string
  /** First published, year and month. */
  publish_date: string
  /**
   * Year and month of the present impression, in the same form as publish_date, so that both can
   * be compared as text.
   */
  publish_date_chu: string
  /**
   * The month after publish_date_chu, but held at December instead of passing into the next year.
   */
  publish_date_start: string
  /**
   * From 1 to 4, in step with publish_date_chu: each impression after the first adds three years.
   * Book 1 is in its second, so 1998 becomes 2001.
   */
  impression: number
  /**
   * Between 96 and 515.
   */
  page: number
  word_count: string
  /**
   * The full price as text with two decimals, also for books that are not sold.
   */
  price: string
  /** The shop's own price; empty when nothing is taken off. */
  discount_price: string
  /**
   * 1 exactly when library_lx is 4; both follow from whether the entry gives a stock.
   */
  isStore: 0 | 1
  /**
   * The stock at the start. The detail of a book replaces it with the copies left in the reader's
   * world.
   */
  reserve: number
  /**
   * 9000 plus the book's number for books that are sold, 0 for the others.
   */
  purchase_batch_id: number
  /**
   * The plain address; imgm is the same one sealed.
   */
  img: string
  /** Encrypted, like every address whose name ends so. */
  imgm: string
  /**
   * The same picture as img, not a smaller one.
   */
  imgthumb: string
  imgthumbm: string
  /** How many files it has. */
  annex: number
  /** 2: can be listened to. */
  isaudiobook: 1 | 2
  /** The id of its text, 0 without one. */
  iscontent: number
  /**
   * The same number that iscontent has when the book has a text.
   */
  user_count_id: number
  /** 0: the library has no licence. */
  issq: 0 | 1
  isshowpdf: 1 | 2
  libidarr: string
  /** 1: the topic that it belongs to is free. */
  ztisfree: 1 | 2
  /**
   * A fixed number between 40 and 9439; it does not grow when the book is opened.
   */
  pageviews: number
}

/** Shelves: what most books of a category have in common. */
const shelves = {
  literature: { category_id: 11, resourceclass_id: resourceClasses.literature, book_type: 'I24', cultures: [101], keywords: ['ᠷᠣᠮᠠᠨ ᠦᠯᠢᠭᠡᠷ', '小说 草原'], scenes: ['hills', 'river', 'camp', 'birches'] },
  poems: { category_id: 11, resourceclass_id: resourceClasses.literature, book_type: 'I22', cultures: [102], keywords: ['ᠰᠢᠯᠦᠭ', '诗歌'], scenes: ['grass', 'stars', 'arches'] },
  epics: { category_id: 11, resourceclass_id: resourceClasses.literature, book_type: 'I27', cultures: [103], keywords: ['ᠲᠤᠤᠯᠢ', '史诗 民间文学'], scenes: ['mountains', 'meander', 'waves'] },
  history: { category_id: 12, resourceclass_id: resourceClasses.history, book_type: 'K28', cultures: [111], keywords: ['ᠲᠡᠦᠬᠡ', '历史 民族史'], scenes: ['meander', 'mountains', 'waves'] },
  customs: { category_id: 12, resourceclass_id: resourceClasses.history, book_type: 'K89', cultures: [120], keywords: ['ᠵᠠᠩ ᠦᠢᠯᠡ', '民俗 文化'], scenes: ['camp', 'meander'] },
  language: { category_id: 13, resourceclass_id: 0, book_type: 'H212', cultures: [140], keywords: ['ᠬᠡᠯᠡ ᠪᠢᠴᠢᠭ', '语言 文字'], scenes: ['waves', 'arches', 'meander'] },
  arts: { category_id: 14, resourceclass_id: 0, book_type: 'J6', cultures: [131], keywords: ['ᠬᠥᠭᠵᠢᠮ', '音乐 艺术'], scenes: ['arches', 'stars'] },
  medicine: { category_id: 15, resourceclass_id: resourceClasses.medicine, book_type: 'R29', cultures: [150], keywords: ['ᠮᠣᠩᠭᠣᠯ ᠡᠮᠨᠡᠯᠭᠡ', '蒙医 健康'], scenes: ['leaves', 'grass'] },
  children: { category_id: 16, resourceclass_id: 0, book_type: 'I28', cultures: [101], keywords: ['ᠬᠡᠦᠬᠡᠳ', '少儿 故事'], scenes: ['arches', 'hills', 'stars', 'grass'] },
  nature: { category_id: 17, resourceclass_id: 0, book_type: 'S8', cultures: [160], keywords: ['ᠪᠠᠶᠢᠭᠠᠯᠢ ᠮᠠᠯ', '自然 畜牧'], scenes: ['birches', 'grass', 'river'] },
  party: { category_id: 18, resourceclass_id: resourceClasses.party, book_type: 'D23', cultures: [112], keywords: ['', '党史 回忆'], scenes: ['mountains', 'river'] },
} satisfies Record<string, { category_id: number, resourceclass_id: number, book_type: string, cultures: number[], keywords: [string, string], scenes: Scene[] }>

/**
 * What has to be written by hand for one book. A field left out takes the shelf's value or a
 * default in bookOf, so an entry states only what is special about it.
 */
interface Entry {
  /**
   * At least one of the two titles is needed: the name, the introduction and the keywords depend
   * on which ones are there.
   */
  mn?: string
  zh?: string
  /**
   * Ids from the list of authors. An id that is not there stays in author_ids but adds no name.
   */
  by: number | number[]
  press: number
  year: number
  /** What introduces it: sentences known in both languages, or its own Chinese ones. */
  says: Said[] | string
  /**
   * Takes the place of the shelf's book_type, for a book that stands on one shelf but is
   * classified elsewhere.
   */
  class?: string
  /**
   * Class 31 need not be written here, as bookOf adds it by the titles.
   */
  custom?: number[]
  award?: number
  topic?: keyof typeof priceClasses
  /** Copies in stock, and the price taken off: the library sells it. */
  stock?: number
  /**
   * The reduced price itself, not the difference. It becomes discount_price unchanged, and the
   * full price is worked back from it.
   */
  off?: string
  /**
   * Becomes annex; a request for books with files keeps those above 0.
   */
  files?: number
  listen?: true
  /**
   * Sets issq to 0, which also keeps the book out of those offered beside sounds and films.
   */
  unlicensed?: true
  /** Only its files' names are known. */
  noText?: true
  /**
   * Library 28 when left out.
   */
  library?: number
  /** The address of its cover ran out and must be renewed. */
  expired?: true
}

/**
 * Classes and their children in one flat list, so that an id of either level can be found. Only
 * these two levels are covered; deeper ones would need another step.
 */
const allCultures = cultures.flatMap((known) => [known, ...known.child])
const allCustoms = customClasses.flatMap((known) => [known, ...known.child])

/** Thirteen digits that a scanner accepts. */
function isbnOf(id: number, press: number): string {
  // Four fixed digits, five from the press and three from the book make the twelve that the check
  // digit needs. Book 1 of press 1 gives 978720401001. A book number above 999 would make the code
  // too long.
  const digits = `9787${String(20400 + press).padStart(5, '0')}${String(id).padStart(3, '0')}`
  // Digits count once and three times in turn, starting with once. For 978720401001 the sum is 9 +
  // 21 + 8 + 21 + 2 + 0 + 4 + 0 + 1 + 0 + 0 + 3 = 69.
  const sum = [...digits].reduce((all, digit, index) => all + Number(digit) * (index % 2 ? 3 : 1), 0)
  // The check digit fills the sum up to the next ten: 69 needs 1, hence 9787204010011. The outer
  // remainder turns 10 into 0 when the sum already ends in 0.
  return `${digits}${(10 - (sum % 10)) % 10}`
}

/**
 * Months need two digits because dates are compared as text.
 */
const two = (value: number) => String(value).padStart(2, '0')
/**
 * Empty text stays empty, so a language without an introduction gets no empty paragraph.
 */
const paragraph = (text: string) => text && `<p>${text}</p>`

/**
 * Nothing here is random: the same entry at the same number gives the same book at each start,
 * which the tests rely on.
 */
function bookOf(shelf: keyof typeof shelves, entry: Entry, book_id: number): Book {
  const { category_id, resourceclass_id, book_type, cultures: usual, keywords, scenes } = shelves[shelf]
  // stock has no default on purpose: undefined means that the book is not for sale, while 0 means
  // that it is sold but has run out, as with the riddles in the epics shelf.
  const { mn = '', zh = '', press, year, says, custom = [], files = 0, stock, topic = 'electronic' } = entry
  const namelang = { mn, zh }
  // Makes a list of a single id and leaves a list as it is.
  const author_ids = [entry.by].flat()
  // flatMap drops ids without an author, since an empty array adds nothing to the result.
  const authorlang = joined(author_ids.flatMap((id) => authorOf(id) ?? []))
  // Plain text is a Chinese introduction only; keys are looked up and give sentences in both
  // languages. The next step then drops the language in which the book has no title.
  const said = typeof says === 'string' ? { mn: '', zh: says } : introduction(says)
  // A book speaks the languages of its title.
  const contentlang = { mn: mn && paragraph(said.mn), zh: zh && paragraph(said.zh) }
  // A month from 1 to 12. Since 7 and 12 share no divisor, twelve books in a row get twelve
  // different months: book 1 has 8, book 2 has 3.
  const month = (book_id * 7) % 12 + 1
  // The year of the present impression, held at 2026 at the latest: book 2, from 2024, would reach
  // 2030 and gets 2026.
  const later = Math.min(2026, year + (book_id % 4) * 3)
  // The number chooses one of the shelf's scenes and the seed, so neighbours on a shelf look
  // different while each cover stays the same. The author's name is given in Chinese only.
  const picture = cover(`cover/${book_id}`, namelang, { author: authorlang.zh, scene: scenes[book_id % scenes.length], seed: book_id * 5 + category_id })
  // The mark is added to the finished address, so it also goes into the sealed ones and into the
  // thumbnails.
  const address = entry.expired ? `${picture}?expired=1` : picture
  // A reduced price is 80% of the full one, so 29.80 gives 29.80 / 0.8 = 37.25. Otherwise the
  // price comes from the number and lies between 18 and 78, with 0.80 added for odd numbers: book
  // 3 costs 18 + 39 + 0.8 = 57.80.
  const price = (entry.off ? Number(entry.off) / 0.8 : 18 + ((book_id * 13) % 60) + (book_id % 2 ? 0.8 : 0)).toFixed(2)
  // The topic's price is renamed to keep it apart from the book's own; it only decides whether
  // ztisfree is 1 or 2.
  const { price: topicPrice, id: priceclass_id } = priceClasses[topic]
  return {
    book_id,
    library_id: entry.library ?? 28,
    library_lx: stock === undefined ? 1 : 4,
    name: zh || mn,
    content: contentlang.zh || contentlang.mn,
    namelang,
    authorlang,
    presslang: pressOf(press)?.press_name_lang ?? { mn: '', zh: '' },
    contentlang,
    subjectlang: { mn: mn && keywords[0], zh: zh && keywords[1] },
    author_ids,
    press_id: press,
    category_id,
    book_type: entry.class ?? book_type,
    cultures: allCultures.filter(({ culture_type_id }) => usual.some((id) => id === culture_type_id))
      .map(({ culture_type_id, name_lang }) => ({ culture_type_id, namelang: name_lang })),
    book_custom: allCustoms.filter(({ custom_id }) => custom.includes(custom_id) || (custom_id === 31 && mn && zh))
      .map(({ custom_id, titlelang }) => ({ custom_id, titlelang })),
    awardclass_id: entry.award ?? 0,
    resourceclass_id,
    priceclass_id,
    isbn: year < 1987 ? '' : isbnOf(book_id, press),
    publish_date: `${year}-${two(month)}`,
    publish_date_chu: `${later}-${two(month)}`,
    publish_date_start: `${later}-${two(Math.min(12, month + 1))}`,
    impression: 1 + (book_id % 4),
    page: 96 + ((book_id * 37) % 420),
    word_count: `${8 + ((book_id * 11) % 52)}万字`,
    price,
    discount_price: entry.off ?? '',
    isStore: stock === undefined ? 0 : 1,
    reserve: stock ?? 0,
    purchase_batch_id: stock === undefined ? 0 : 9000 + book_id,
    img: address,
    imgm: seal(address),
    imgthumb: address,
    imgthumbm: seal(address),
    annex: files,
    isaudiobook: entry.listen ? 2 : 1,
    iscontent: entry.noText ? 0 : 5000 + book_id,
    user_count_id: 5000 + book_id,
    issq: entry.unlicensed ? 0 : 1,
    isshowpdf: 2,
    libidarr: '',
    ztisfree: topicPrice ? 2 : 1,
    pageviews: 40 + ((book_id * 997) % 9400),
  }
}

/**
 * The order counts, as books are numbered straight through the shelves: literature has 1 to 16,
 * poems begin at 17, and the last book is 85. The type demands an entry list for each shelf, so a
 * new shelf has to be added in both places.
 */
const catalogue: Record<keyof typeof shelves, Entry[]> = {
  literature: [
    { mn: 'ᠲᠠᠯ\u180Eᠠ\u202Fᠶᠢᠨ ᠰᠠᠯᠬᠢ', zh: '草原的风', by: 1, press: 1, year: 1998, says: ['life', 'childhood'], award: 22, files: 2, listen: true, stock: 26, off: '29.80' },
    { zh: '草原往事', by: 1, press: 1, year: 2024, says: '一部关于草原、河流与人的长卷。三代人守着同一条河，河水每年改道，他们的故事也随之改写。作者用平静的语气写下风、雪、马群和远去的火车，写给每一个离开故乡又想念故乡的人。', award: 22, files: 1, stock: 120, off: '45.00' },
    { mn: 'ᠡᠵᠡᠨ ᠦᠭᠡᠢ ᠮᠣᠷᠢ', by: 4, press: 1, year: 1985, says: ['horse', 'life'], files: 1 },
    { mn: 'ᠡᠵᠢ\u202Fᠶᠢᠨ ᠴᠠᠢ', zh: '母亲的茶', by: 10, press: 3, year: 2016, says: ['childhood', 'life'], award: 21, listen: true, stock: 8 },
    { mn: 'ᠨᠤᠲᠤᠭ\u202Fᠤᠨ ᠵᠠᠮ', by: 1, press: 1, year: 1979, says: ['life'], files: 1 },
    { zh: '云间的河', by: 16, press: 7, year: 2021, says: '从大兴安岭到居延海，作者沿着七条河走了四年。书里有摆渡人、修桥的工人和最后一位放排的老人，也有一条河在冬夜里冻结的声音。', files: 1, stock: 45 },
    { mn: 'ᠭᠣᠣᠯ\u202Fᠤᠨ ᠬᠣᠶᠠᠷ ᠡᠷᠭᠢ', zh: '河的两岸', by: [4, 10], press: 1, year: 2008, says: ['life', 'selection'], files: 2 },
    { mn: 'ᠰᠠᠷᠠᠨ\u202Fᠤ ᠭᠡᠷᠡᠯ ᠳᠣᠣᠷ\u180Eᠠ', by: 10, press: 3, year: 2019, says: ['selection'], noText: true },
    { zh: '白马', by: 4, press: 9, year: 1993, says: '一匹走失的白马在两个苏木之间往返了三年。寻找它的少年长成了牧马人，而白马始终走在他前面的那道山梁上。', award: 22, listen: true, files: 1 },
    { mn: 'ᠠᠳᠤᠭᠤᠴᠢ\u202Fᠶᠢᠨ ᠬᠥᠪᠡᠭᠦᠨ', zh: '牧马人的儿子', by: 4, press: 1, year: 1963, says: ['horse', 'childhood'], files: 1 },
    { zh: '风的名字', by: 10, press: 9, year: 2025, says: '蒙古语里有四十多个词用来称呼风。小说的每一章以一种风为题，写一个家庭从草原搬到城市的四十年。', unlicensed: true },
    { mn: 'ᠪᠣᠭᠣᠨᠢ ᠦᠯᠢᠭᠡᠷ\u202Fᠦᠨ ᠰᠣᠩᠭᠣᠮᠠᠯ', by: [1, 4, 10], press: 2, year: 2003, says: ['selection'], files: 1 },
    { mn: 'ᠳᠠᠬᠢᠨ ᠤᠴᠠᠷᠠᠬᠤ ᠡᠳᠦᠷ', zh: '重逢的日子', by: 2, press: 3, year: 2012, says: ['life'], topic: 'classics' },
    { zh: '一层楼', by: 14, press: 9, year: 1957, says: '清代长篇小说，以忠信侯府的日常生活为线索，写青年男女的才情与命运。语言典雅，被视为近代蒙古族小说的开端之一。', topic: 'classics', files: 2, custom: [37] },
    { zh: '泣红亭', by: 14, press: 9, year: 1958, says: '承接《一层楼》的故事，写离散之后的重逢。书中的园林、诗会与书信，至今读来仍觉鲜活。', topic: 'classics', files: 1, custom: [37] },
    { mn: 'ᠴᠠᠰᠤᠨ ᠳᠣᠣᠷ\u180Eᠠ', by: 4, press: 7, year: 2022, says: ['life', 'horse'], unlicensed: true },
  ],
  poems: [
    { mn: 'ᠣᠷᠴᠢᠨ ᠦᠶ\u180Eᠡ\u202Fᠶᠢᠨ ᠰᠢᠯᠦᠭ\u202Fᠦᠨ ᠰᠣᠩᠭᠣᠮᠠᠯ', zh: '现代诗选', by: 2, press: 2, year: 2010, says: ['seasons'], award: 23, files: 1, stock: 30 },
    { zh: '牧歌集', by: 2, press: 1, year: 2018, says: '收诗九十六首，分为春营地、夏营地、秋营地、冬营地四辑。诗人说，每一首都是先用蒙古语在心里唱过的。', award: 23, listen: true },
    { mn: 'ᠬᠠᠪᠤᠷ\u202Fᠤᠨ ᠪᠣᠷᠣᠭ\u180Eᠠ', by: 2, press: 1, year: 1991, says: ['seasons'], files: 1 },
    { mn: 'ᠬᠥᠬᠡ ᠲᠩᠷᠢ\u202Fᠶᠢᠨ ᠣᠳᠣᠨ', zh: '蓝天的星', by: [2, 1], press: 3, year: 1974, says: ['seasons', 'childhood'] },
    { zh: '北方星图', by: 16, press: 9, year: 2023, says: '四十八首短诗，对应北方夜空的四十八颗星。书后附有星图，适合带到草原上读。', stock: 12, off: '28.00' },
    { mn: 'ᠤᠰᠤᠨ\u202Fᠤ ᠳᠤᠰᠤᠯ', by: 2, press: 7, year: 2006, says: ['seasons'], noText: true },
  ],
  epics: [
    { mn: 'ᠵᠠᠩᠭᠠᠷ', zh: '江格尔', by: 15, press: 1, year: 1958, says: ['folktales', 'song'], topic: 'classics', files: 3, listen: true, custom: [37], award: 24 },
    { mn: 'ᠭᠡᠰᠡᠷ\u202Fᠦᠨ ᠲᠤᠤᠯᠢ', zh: '格斯尔史诗', by: 15, press: 1, year: 1956, says: ['folktales', 'song'], topic: 'classics', files: 3, listen: true, custom: [37] },
    { mn: 'ᠡᠪᠦᠯ\u202Fᠦᠨ ᠦᠳᠡᠰᠢ\u202Fᠶᠢᠨ ᠦᠯᠢᠭᠡᠷ', by: 6, press: 1, year: 1982, says: ['folktales'], listen: true, files: 1 },
    { mn: 'ᠵᠦᠢᠷ ᠰᠡᠴᠡᠨ ᠦᠭᠡ\u202Fᠶᠢᠨ ᠴᠢᠭᠤᠯᠭᠠᠨ', zh: '谚语集', by: 6, press: 4, year: 1988, says: ['proverbs', 'folktales'], files: 1 },
    { mn: 'ᠵᠠᠭᠤᠨ ᠣᠨᠢᠰᠤᠭ\u180Eᠠ', zh: '谜语一百条', by: 6, press: 5, year: 1996, says: ['family'], stock: 0 },
    { zh: '乌力格尔口述记录', by: [6, 8], press: 8, year: 2014, says: '根据老艺人两百小时的录音整理，保留了说唱时的停顿、衬词与即兴变化。附曲牌四十二种。', topic: 'rare', files: 2, custom: [33] },
  ],
  history: [
    { mn: 'ᠮᠣᠩᠭᠣᠯ\u202Fᠤᠨ ᠨᠢᠭᠤᠴᠠ ᠲᠣᠪᠴᠢᠶᠠᠨ', zh: '蒙古秘史', by: 15, press: 1, year: 1980, says: ['research'], topic: 'classics', files: 3, listen: true, award: 24, custom: [37], stock: 64, off: '58.00' },
    { mn: 'ᠮᠣᠩᠭᠣᠯ ᠲᠡᠦᠬᠡ\u202Fᠶᠢᠨ ᠥᠭᠦᠯᠡᠯ', zh: '蒙古历史论集', by: 8, press: 8, year: 2001, says: ['research'], files: 1 },
    { zh: '敕勒川考古记', by: 17, press: 8, year: 2017, says: '十二处遗址，四千年的炊烟。作者把发掘现场的日记与考古报告交织在一起，让陶片、铜牌和一粒炭化的黍子开口说话。', award: 24, files: 2, stock: 17 },
    { zh: '元上都', by: 17, press: 8, year: 2011, says: '从一座废墟出发，复原一座草原都城的街道、水渠和四季。书中收入航拍与测绘图八十余幅。', files: 1, custom: [35] },
    { zh: '长城以北的驿站', by: 8, press: 8, year: 2020, says: '沿着清代五路驿站，追寻那些在风雪里传递文书的人。附驿站地名蒙汉对照表。', topic: 'rare', expired: true },
    { mn: 'ᠵᠠᠭᠤᠨ ᠵᠢᠯ\u202Fᠦᠨ ᠵᠠᠮ', by: 8, press: 8, year: 1997, says: ['research'], files: 1 },
    { zh: '归化城老照片', by: 19, press: 2, year: 2009, says: '一百五十幅老照片，记录呼和浩特的城门、召庙、驼队和茶馆。每幅照片都附有今日同一角度的对照。', custom: [33, 35], library: 31 },
    { zh: '大黑河水利志', by: 19, press: 2, year: 1992, says: '记述大黑河流域自清代以来的渠道、闸坝与用水规约，是研究地方社会的重要资料。', custom: [33], topic: 'rare', files: 1, library: 31 },
  ],
  customs: [
    { mn: 'ᠮᠣᠩᠭᠣᠯ ᠬᠤᠪᠴᠠᠰᠤᠨ\u202Fᠤ ᠰᠣᠶᠣᠯ', zh: '蒙古服饰文化', by: [8, 12], press: 8, year: 2013, says: ['research', 'pictures'], custom: [35], award: 24, files: 1, stock: 9 },
    { mn: 'ᠮᠣᠩᠭᠣᠯ ᠢᠳᠡᠭᠡᠨ\u202Fᠦ ᠨᠣᠮ', zh: '蒙古饮食之书', by: 10, press: 7, year: 2015, says: ['food'], stock: 33, off: '36.00' },
    { mn: 'ᠪᠥᠬᠡ ᠪᠠᠷᠢᠯᠳᠤᠭ\u180Eᠠ', by: 13, press: 4, year: 1986, says: ['research'], class: 'G85' },
    { zh: '那达慕', by: 19, press: 2, year: 2005, says: '赛马、摔跤、射箭，以及围绕它们的歌声、奶食和远道而来的亲戚。一本写给第一次去那达慕的人的书。', class: 'K89' },
    { zh: '蒙古包的搭建', by: 13, press: 7, year: 2019, says: '从选地、立哈那到系上最后一根毛绳，一步一图。书末讨论了圆形居所里座次的礼仪。', custom: [35], files: 1 },
  ],
  language: [
    { mn: 'ᠮᠣᠩᠭᠣᠯ ᠬᠡᠯᠡ\u202Fᠶᠢᠨ ᠲᠣᠯᠢ', zh: '蒙古语词典', by: 3, press: 4, year: 1999, says: ['words'], files: 2, stock: 52 },
    { mn: 'ᠮᠣᠩᠭᠣᠯ ᠦᠰᠦᠭ\u202Fᠦᠨ ᠤᠷᠠᠯᠢᠭ', zh: '蒙古文书法艺术', by: [3, 12], press: 3, year: 2011, says: ['letters', 'exercises'], custom: [35], award: 24 },
    { mn: 'ᠪᠠᠭ\u180Eᠠ ᠤᠩᠰᠢᠭᠴᠢ\u202Fᠶᠢᠨ ᠲᠣᠯᠢ', by: 3, press: 5, year: 2004, says: ['words', 'pictures'], files: 1 },
    { zh: '汉蒙对照会话九百句', by: 3, press: 4, year: 1984, says: '问路、买票、看病、做客。每句附蒙古文、转写与汉语，适合初学者随身携带。', custom: [32], listen: true },
    { mn: 'ᠤᠷᠠᠨ ᠵᠣᠬᠢᠶᠠᠯ\u202Fᠤᠨ ᠣᠨᠣᠯ', by: 3, press: 4, year: 1995, says: ['exercises'], class: 'I0', custom: [32] },
    { mn: 'ᠮᠣᠩᠭᠣᠯ ᠤᠷᠠᠨ ᠵᠣᠬᠢᠶᠠᠯ\u202Fᠤᠨ ᠲᠡᠦᠬᠡ', zh: '蒙古文学史', by: [3, 8], press: 4, year: 2000, says: ['research', 'exercises'], class: 'I20', custom: [32], files: 2 },
    { mn: 'ᠤᠩᠰᠢᠭᠴᠢ\u202Fᠶᠢᠨ ᠲᠡᠮᠳᠡᠭᠯᠡᠯ', by: 2, press: 3, year: 2017, says: ['childhood'], class: 'I26', noText: true },
  ],
  arts: [
    { mn: 'ᠮᠣᠷᠢᠨ ᠬᠤᠭᠤᠷ\u202Fᠤᠨ ᠡᠭᠡᠰᠢᠭ', zh: '马头琴的旋律', by: 9, press: 3, year: 2007, says: ['fiddle', 'exercises'], award: 24, files: 1, listen: true, stock: 14 },
    { mn: 'ᠬᠤᠭᠤᠷ\u202Fᠤᠨ ᠰᠤᠷᠭᠠᠯᠲᠠ', by: 9, press: 4, year: 1989, says: ['fiddle', 'exercises'], custom: [32], files: 1 },
    { mn: 'ᠤᠷᠲᠤ ᠳᠠᠭᠤᠤ\u202Fᠶᠢᠨ ᠴᠢᠭᠤᠯᠭᠠᠨ', zh: '长调歌曲集', by: 9, press: 3, year: 1978, says: ['song'], files: 2, listen: true },
    { mn: 'ᠠᠷᠠᠳ\u202Fᠤᠨ ᠳᠠᠭᠤᠤ\u202Fᠶᠢᠨ ᠴᠢᠭᠤᠯᠭᠠᠨ', by: [6, 9], press: 3, year: 1960, says: ['song', 'folktales'] },
    { mn: 'ᠵᠢᠷᠤᠭ\u202Fᠤᠨ ᠤᠷᠠᠯᠢᠭ\u202Fᠤᠨ ᠲᠠᠨᠢᠯᠴᠠᠭᠤᠯᠭ\u180Eᠠ', by: 12, press: 3, year: 2014, says: ['pictures', 'exercises'], class: 'J2' },
    { zh: '草原岩画线描集', by: [12, 17], press: 8, year: 2022, says: '三百幅线描，来自阴山、曼德拉山与乌兰察布的岩壁。鹿、太阳、车轮和围猎的人，在纸上重新奔跑。', class: 'J2', custom: [35], topic: 'rare', stock: 5, off: '118.00' },
  ],
  medicine: [
    { mn: 'ᠮᠣᠩᠭᠣᠯ ᠡᠮᠨᠡᠯᠭᠡ\u202Fᠶᠢᠨ ᠦᠨᠳᠦᠰᠦ', zh: '蒙医学基础', by: 7, press: 6, year: 2002, says: ['medicine', 'exercises'], files: 2, custom: [32], stock: 40, library: 31 },
    { mn: 'ᠡᠮ\u202Fᠦᠨ ᠡᠪᠡᠰᠦ\u202Fᠶᠢᠨ ᠵᠢᠷᠤᠭᠲᠤ ᠨᠣᠮ', zh: '药草图谱', by: [7, 11], press: 6, year: 1987, says: ['medicine', 'pictures'], custom: [35], files: 1, award: 24, library: 31 },
    { mn: 'ᠡᠷᠡᠭᠦᠯ ᠮᠡᠨᠳᠦ\u202Fᠶᠢᠨ ᠵᠠᠭᠤᠨ ᠠᠰᠠᠭᠤᠯᠲᠠ', by: 7, press: 6, year: 2010, says: ['medicine'], class: 'R1', library: 31 },
    { zh: '蒙医温针疗法', by: 7, press: 6, year: 2016, says: '系统介绍温针疗法的源流、器具、穴位与禁忌，附临床病例六十则。供医师与医学生参考，读者请勿自行操作。', files: 1, topic: 'rare', library: 31 },
    { zh: '四季养生与奶食', by: 7, press: 6, year: 2021, says: '什么时候喝酸马奶，什么时候吃奶豆腐。老医生用家常话讲四季饮食的道理。', stock: 22, class: 'R1', library: 31 },
    { zh: '甘露四部', by: 15, press: 6, year: 1959, says: '据清代木刻本影印，保留原书批注。卷首有版本说明，卷末附蒙汉药名索引。', topic: 'rare', files: 1, custom: [37], unlicensed: true, library: 31 },
  ],
  children: [
    { mn: 'ᠬᠡᠦᠬᠡᠳ\u202Fᠦᠨ ᠦᠯᠢᠭᠡᠷ', zh: '儿童故事集', by: 5, press: 5, year: 2009, says: ['family', 'pictures'], topic: 'children', custom: [36], files: 1, listen: true, award: 25 },
    { mn: 'ᠪᠣᠲᠣᠭᠣ\u202Fᠶᠢᠨ ᠨᠢᠯᠪᠤᠰᠤ', zh: '驼羔的眼泪', by: [5, 12], press: 5, year: 2018, says: ['family'], topic: 'children', custom: [34, 36], files: 1, award: 25, stock: 28 },
    { mn: 'ᠲᠠᠪᠤᠨ ᠬᠣᠩᠭᠣᠷ ᠮᠣᠷᠢ', zh: '五匹黄骠马', by: [5, 12], press: 5, year: 2020, says: ['horse', 'pictures'], topic: 'children', custom: [34, 36], files: 1 },
    { mn: 'ᠨᠢᠭᠡᠨ ᠮᠣᠳᠣ\u202Fᠶᠢᠨ ᠦᠯᠢᠭᠡᠷ', zh: '一棵树的故事', by: [5, 12], press: 5, year: 2015, says: ['nature', 'family'], topic: 'children', custom: [36], files: 1 },
    { mn: 'ᠨᠠᠷᠠᠨ\u202Fᠤ ᠭᠡᠷ', zh: '太阳的家', by: 12, press: 5, year: 2023, says: ['pictures'], topic: 'children', custom: [36], files: 2 },
    { zh: '小羊找妈妈', by: [20, 12], press: 5, year: 2022, says: '接羔的夜里，一只小羊走进了大风里。它问过云、问过石头，最后听见了一声熟悉的呼唤。', topic: 'children', custom: [34, 36], files: 1, listen: true },
    { zh: '月亮落在水井里', by: [20, 12], press: 5, year: 2024, says: '乌娜想把月亮带回家给奶奶看。她提着一桶水走过整片草原，桶里的月亮一直跟着她。', topic: 'children', custom: [36], files: 1, stock: 60, off: '32.00', award: 25 },
    { zh: '旱獭先生的地下图书馆', by: 20, press: 5, year: 2025, says: '冬眠之前，旱獭先生决定读完最后一本书。可是客人一个接一个地来敲门……', topic: 'children', custom: [34, 36], files: 1 },
    { zh: '风筝飞过九十九座山', by: [20, 12], press: 5, year: 2021, says: '一只纸风筝断了线，从草原一路飞到海边。每到一个地方，就有一个孩子在它身上画一笔。', topic: 'children', custom: [36], files: 1 },
    { zh: '雪地里的脚印', by: 20, press: 5, year: 2019, says: '狐狸、兔子、喜鹊和一个穿大靴子的小孩，谁从这里走过？翻开折页，顺着脚印去找答案。', topic: 'children', custom: [34, 36], files: 1 },
    { zh: '会唱歌的勒勒车', by: [5, 12], press: 5, year: 2017, says: '爷爷的勒勒车走起来吱吱呀呀，像在唱一首老歌。车轮坏了的那天，全家人一起学会了那首歌。', topic: 'children', custom: [36], files: 1, listen: true },
    { zh: '蒙古象棋入门', by: 5, press: 5, year: 2016, says: '骆驼斜着走，马跳着走，小狗一步一步往前走。三十局图解对局，陪孩子度过一个冬天。', topic: 'children', custom: [35], class: 'G85', files: 1 },
    { mn: 'ᠪᠠᠭ\u180Eᠠ ᠨᠠᠰᠤᠨ\u202Fᠤ ᠳᠤᠷᠠᠰᠤᠮᠵᠢ', by: 5, press: 5, year: 1990, says: ['childhood'] },
    { mn: 'ᠲᠣᠭ\u180Eᠠ ᠪᠣᠳᠣᠬᠤ ᠳᠤᠷᠠᠲᠠᠢ ᠬᠡᠦᠬᠡᠳ', by: 5, press: 4, year: 2012, says: ['exercises', 'pictures'], custom: [32], class: 'G62' },
  ],
  nature: [
    { mn: 'ᠲᠠᠯ\u180Eᠠ ᠨᠤᠲᠤᠭ\u202Fᠤᠨ ᠰᠢᠪᠠᠭᠤ', zh: '草原上的鸟', by: 11, press: 7, year: 2013, says: ['research', 'pictures'], class: 'Q9', custom: [35], award: 24, files: 1, stock: 19 },
    { mn: 'ᠮᠠᠯ ᠠᠵᠤ ᠠᠬᠤᠢ\u202Fᠶᠢᠨ ᠮᠡᠳᠡᠯᠭᠡ', by: 13, press: 4, year: 1972, says: ['exercises'], custom: [32], files: 1 },
    { mn: 'ᠮᠣᠷᠢ ᠤᠶᠠᠬᠤ ᠮᠡᠳᠡᠯᠭᠡ', zh: '驯马知识', by: 13, press: 7, year: 1994, says: ['research'], files: 1 },
    { mn: 'ᠪᠠᠶᠢᠭᠠᠯᠢ ᠣᠷᠴᠢᠨ\u202Fᠢ ᠬᠠᠮᠠᠭᠠᠯᠠᠶ\u180Eᠠ', by: 11, press: 5, year: 2011, says: ['nature'], class: 'X3' },
    { zh: '草原为什么变黄了', by: 18, press: 7, year: 2020, says: '一位生态学者与三户牧民十五年的共同记录：雨量、草高、羊的数目，以及人们为恢复一片草场所做的尝试。', class: 'X3', files: 1, award: 24, stock: 31 },
    { zh: '内蒙古常见植物手册', by: [18, 11], press: 7, year: 2018, says: '收录草原、沙地与湿地植物四百八十种，按花色检索。每种附蒙古文名称与民间用途。', class: 'Q9', custom: [35], stock: 3 },
    { zh: '雪灾备忘录', by: 13, press: 4, year: 1978, says: '记述一九七七年冬季大雪灾的经过与应对办法：如何储草、如何找回畜群、如何让老人和孩子平安过冬。', custom: [33] },
  ],
  party: [
    { zh: '草原上的红色足迹', by: 19, press: 8, year: 2021, says: '沿着大青山抗日游击根据地的旧路，走访三十六处遗址与二十位老人，记录那些在风雪中传递的信与火种。', files: 1, listen: true, award: 24 },
    { zh: '乌兰牧骑的六十年', by: 19, press: 8, year: 2017, says: '一辆马车、几件乐器、十几个年轻人。从一九五七年出发，他们把歌舞送到了最远的蒙古包前。', files: 1, stock: 11 },
    { zh: '三千孤儿和草原母亲', by: 19, press: 2, year: 2011, says: '二十世纪六十年代，三千名南方孤儿来到草原，被牧民收养。本书收录了其中四十二人的口述。', listen: true, files: 1 },
    { zh: '黄河几字弯的治沙人', by: 18, press: 8, year: 2024, says: '从一把铁锹到一片林海。四代治沙人讲述他们在库布其和毛乌素种下的每一棵树。', files: 1 },
  ],
}

/** Every book of the sample libraries, numbered from 1. */
export const books: Book[] = Object.entries(catalogue)
  .flatMap(([shelf, entries]) => entries.map((entry) => ({ shelf: shelf as keyof typeof shelves, entry })))
  .map(({ shelf, entry }, index) => bookOf(shelf, entry, index + 1))

/**
 * Takes a number or its text, as ids in requests may be either. An id that no book has gives
 * undefined, which callers must check.
 */
export const findBook = (id: unknown) => books.find(({ book_id }) => book_id === Number(id))

/** A book as the lists show it. */
export const bookRow = ({ book_id, library_id, library_lx, user_count_id, img, imgm, publish_date, annex, namelang, authorlang, presslang, contentlang, isaudiobook, issq, isshowpdf, libidarr, price, discount_price }: Book) => ({
  book_id, library_id, library_lx, user_count_id, img, imgm, publish_date, annexcount: annex, namelang, name_lang: namelang, authorlang, presslang, contentlang, isaudiobook, issq, isshowpdf, libidarr, price, discount_price,
})
