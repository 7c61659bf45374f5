/*
 * Builds the magazines and their last four issues from a short table of entries when the module
 * loads. An entry becomes a magazine, issueOf turns a magazine into an issue, and contentsOf and
 * article plan the chapters that go to addCatalogue. Authors, pictures, prices and files are
 * picked by arithmetic on the numbers, so the same table gives the same result each time. Magazine
 * numbers follow from the order of the entries, and issue numbers from those.
 */
import { addCatalogue } from '../../books/catalogue'
import { authors, type Author } from '../../books/data/authors'
import type { ChapterPlan } from '../../books/data/chapters'
import { passagesFrom } from '../../books/data/passages'
import { pressOf } from '../../core/classes'
import { priceClasses } from '../../core/priceClasses'
import type { Bilingual } from '../../endpoint'
import type { Scene } from '../../made/drawing'
import { cover, view } from '../../made/pictures'
import { seal } from '../../protocol'
import { genres, take, type Genre, type Piece } from './articles'

type Pair = [mn: string, zh: string]
const named = ([mn, zh]: Pair): Bilingual => ({ mn, zh })

/* Classes and keywords */

const kinds: Record<Genre, { magazineclass_id: number, titlelang: Bilingual, scenes: Scene[], cultures: number[] }> = {
  literature: { magazineclass_id: 1, titlelang: named(['ᠤᠷᠠᠨ ᠵᠣᠬᠢᠶᠠᠯ', '文学']), scenes: ['hills', 'river', 'birches', 'stars'], cultures: [101, 102] },
  culture: { magazineclass_id: 2, titlelang: named(['ᠰᠣᠶᠣᠯ ᠤᠷᠠᠯᠢᠭ', '文化艺术']), scenes: ['meander', 'camp', 'arches', 'waves'], cultures: [120, 131] },
  research: { magazineclass_id: 3, titlelang: named(['ᠡᠷᠳᠡᠮ ᠰᠢᠨᠵᠢᠯᠡᠭᠡ', '学术']), scenes: ['mountains', 'waves', 'meander', 'grass'], cultures: [111, 140] },
  children: { magazineclass_id: 4, titlelang: named(['ᠬᠡᠦᠬᠡᠳ', '少儿']), scenes: ['arches', 'stars', 'grass', 'camp'], cultures: [101] },
  health: { magazineclass_id: 5, titlelang: named(['ᠡᠷᠡᠭᠦᠯ ᠮᠡᠨᠳᠦ', '健康']), scenes: ['leaves', 'grass', 'river', 'hills'], cultures: [150] },
}

/**
 * Taken from kinds in the order written there, which is also the order of the class numbers.
 */
export const magazineClasses = Object.values(kinds).map(({ magazineclass_id, titlelang }) => ({ magazineclass_id, titlelang }))

/**
 * Numbered from 1 by position; the keywords of an entry refer to these numbers.
 */
export const magazineKeywords = ([['ᠲᠠᠯ\u180Eᠠ ᠨᠤᠲᠤᠭ', '草原'], ['ᠰᠢᠯᠦᠭ', '诗歌'], ['ᠬᠥᠭᠵᠢᠮ', '音乐'], ['ᠲᠡᠦᠬᠡ', '历史'], ['ᠬᠡᠯᠡ ᠪᠢᠴᠢᠭ', '语言文字'], ['ᠪᠠᠶᠢᠭᠠᠯᠢ', '自然']] as Pair[])
  .map((pair, index) => ({ id: index + 1, titlelang: named(pair) }))

/* Magazines */

interface Entry {
  /**
   * A side left empty means that the magazine doesn't appear in that language, and inLanguagesOf
   * then empties the same side of its other texts.
   */
  title: Pair
  genre: Genre
  keywords: number[]
  /** Numbers of a year. */
  yearly: 4 | 6 | 12
  press: number
  /** Chief editor and deputy, by their numbers among the authors. */
  editors: [chief: number, deputy: number]
  /** What the file of an issue costs. */
  price?: string
}

/**
 * Add new magazines at the end. One put in between would renumber those after it, and with them
 * their issues, covers and catalogues.
 */
const entries: Entry[] = [
  { title: ['ᠵᠤᠰᠠᠯᠠᠩ', '夏营地'], genre: 'literature', keywords: [1, 2], yearly: 6, press: 1, editors: [2, 1] },
  { title: ['', '河湾'], genre: 'literature', keywords: [1], yearly: 12, press: 9, editors: [16, 19], price: '6.00' },
  { title: ['ᠠᠯᠲᠠᠨ ᠭᠠᠳᠠᠰᠤ', '北极星'], genre: 'literature', keywords: [2], yearly: 4, press: 3, editors: [10, 2] },
  { title: ['ᠤᠩᠰᠢᠭᠴᠢ\u202Fᠶᠢᠨ ᠨᠥᠬᠥᠷ', ''], genre: 'literature', keywords: [1, 5], yearly: 12, press: 2, editors: [1, 4] },
  { title: ['ᠨᠤᠲᠤᠭ\u202Fᠤᠨ ᠰᠣᠶᠣᠯ', '乡土文化'], genre: 'culture', keywords: [1, 4], yearly: 6, press: 8, editors: [8, 6] },
  { title: ['', '驼铃古道'], genre: 'culture', keywords: [4], yearly: 6, press: 8, editors: [17, 19], price: '8.00' },
  { title: ['ᠬᠤᠭᠤᠷ ᠳᠠᠭᠤᠤ', '琴与歌'], genre: 'culture', keywords: [3], yearly: 4, press: 3, editors: [9, 6] },
  { title: ['ᠬᠡᠯᠡ ᠪᠢᠴᠢᠭ\u202Fᠦᠨ ᠰᠤᠳᠤᠯᠤᠯ', '语文论丛'], genre: 'research', keywords: [5], yearly: 4, press: 4, editors: [3, 8], price: '12.00' },
  { title: ['ᠲᠡᠦᠬᠡ\u202Fᠶᠢᠨ ᠮᠥᠷ', '史迹'], genre: 'research', keywords: [4], yearly: 4, press: 8, editors: [8, 17], price: '12.00' },
  { title: ['', '绿原生态'], genre: 'research', keywords: [1, 6], yearly: 6, press: 7, editors: [18, 11] },
  { title: ['ᠪᠣᠲᠣᠭᠣ', '小驼羔'], genre: 'children', keywords: [1, 6], yearly: 12, press: 5, editors: [5, 12] },
  { title: ['', '星空少年'], genre: 'children', keywords: [6], yearly: 12, press: 5, editors: [20, 12] },
  { title: ['ᠨᠠᠷᠠᠨ ᠴᠡᠴᠡᠭ', ''], genre: 'children', keywords: [2], yearly: 4, press: 5, editors: [12, 5] },
  { title: ['ᠮᠣᠩᠭᠣᠯ ᠡᠮᠨᠡᠯᠭᠡ\u202Fᠶᠢᠨ ᠡᠷᠳᠡᠮ', '蒙医天地'], genre: 'health', keywords: [6], yearly: 6, press: 6, editors: [7, 11], price: '9.00' },
  { title: ['', '暖炉'], genre: 'health', keywords: [6], yearly: 12, press: 6, editors: [13, 7] },
]

const units: Bilingual[] = ([
  ['ᠲᠠᠯ\u180Eᠠ ᠨᠤᠲᠤᠭ\u202Fᠤᠨ ᠰᠣᠶᠣᠯ\u202Fᠤᠨ ᠬᠣᠷᠢᠶ\u180Eᠠ', '草原文化研究院'],
  ['ᠬᠥᠬᠡ ᠬᠣᠲᠠ\u202Fᠶᠢᠨ ᠵᠣᠬᠢᠶᠠᠭᠴᠢᠳ\u202Fᠤᠨ ᠬᠣᠯᠪᠣᠭ\u180Eᠠ', '青城作家协会'],
  ['ᠤᠮᠠᠷ\u180Eᠠ ᠵᠦᠭ\u202Fᠦᠨ ᠶᠡᠬᠡ ᠰᠤᠷᠭᠠᠭᠤᠯᠢ', '北原大学'],
] as Pair[]).map(named)

/**
 * Goes round the three units, so the host at at + 1 differs from the supervisor at at.
 */
const unit = (at: number) => units[at % units.length] ?? named(['', ''])
/**
 * Authors are numbered from 1, hence the step back. An unknown number gives empty names instead of
 * failing.
 */
const person = (id: number) => authors[id - 1]?.name_lang ?? named(['', ''])
/** Who writes nothing in Mongolian has no Mongolian name here. */
const inLanguagesOf = (title: Bilingual, { mn, zh }: Bilingual): Bilingual => ({ mn: title.mn && mn, zh: title.zh && zh })

/**
 * Dates are sorted as text, so the month needs its leading zero: without it, 2026-7 would come
 * after 2026-10.
 */
const two = (value: number) => String(value).padStart(2, '0')

export const magazines = entries.map(({ title, genre, keywords, press, editors, yearly, price = '' }, index) => {
  const magazine_id = index + 1
  const titlelang = named(title)
  // The scene goes round the four of its genre, so kinds must keep four scenes for each; issueOf
  // also picks among them by 0 to 3.
  const img = cover(`magazine/${magazine_id}`, titlelang, { scene: kinds[genre].scenes[index % 4], seed: magazine_id * 7 + 3 })
  const said = (texts: Bilingual) => inLanguagesOf(titlelang, texts)
  return {
    magazine_id,
    titlelang,
    genre,
    yearly,
    price,
    keywords,
    magazineclass_id: kinds[genre].magazineclass_id,
    magazineclasstitlelang: kinds[genre].titlelang,
    issn: `2099-${String(1024 + index * 317).padStart(4, '0')}`,
    cn: `15-${1100 + index * 7}/G2`,
    supervisor_unitlang: said(unit(index)),
    host_unitlang: said(unit(index + 1)),
    edit_publishinglang: said({ mn: `《${title[0]}》 ᠰᠡᠳᠬᠦᠯ\u202Fᠦᠨ ᠨᠠᠶᠢᠷᠠᠭᠤᠯᠬᠤ ᠬᠡᠰᠡᠭ`, zh: `《${title[1]}》编辑部` }),
    publishinglang: said(pressOf(press)?.press_name_lang ?? named(['', ''])),
    editorlang: said(person(editors[0])),
    deputy_editorlang: said(person(editors[1])),
    img,
    imgm: seal(img),
    isshowpdf: 2,
    libidarr: '',
  }
})

export type Magazine = (typeof magazines)[number]

/* Issues */

const inMongolian = authors.filter(({ name_lang }) => name_lang.mn)

/**
 * Plans one piece, with at as the number that varies it. For at 43 in a magazine whose files cost
 * something, 43 % 3 = 1 gives it a file and the price 2.00, and 43 % 7 = 1 leaves it a single
 * author. A price is set only where at % 3 is 1, so a priced piece has a file too. A piece with
 * parts has no text of its own and passes its authors on to them.
 */
function article({ title, parts }: Piece, { titlelang, price }: Magazine, at: number): ChapterPlan {
  const writers = titlelang.mn ? inMongolian : authors
  // A second author joins when at % 7 is 3, two places further on in the list. The filter drops
  // undefined, which indexing may give, and satisfies the type.
  const by = [writers[at * 5 % writers.length], ...(at % 7 === 3 ? [writers[(at * 5 + 2) % writers.length]] : [])].filter((one): one is Author => Boolean(one))
  const [summary] = passagesFrom(at * 3, 1)
  return {
    title,
    text: parts.length ? 0 : 2 + at % 3,
    file: at % 3 ? 3 : undefined,
    price: price && at % 3 === 1 ? '2.00' : undefined,
    authors: by,
    signed: at % 4 === 1,
    keywords: title,
    summary: summary && inLanguagesOf(titlelang, summary),
    source: titlelang,
    pictures: at % 5 === 2 ? 3 : at % 2,
    sub: parts.map((part, index) => ({ title: part, text: 1, authors: by, source: titlelang, summary: passagesFrom(at + index, 1)[0] })),
  }
}

/** Some of what its sections can tell; the next issue tells something else. */
const contentsOf = (magazine: Magazine, issue: number): ChapterPlan[] => genres[magazine.genre].map((section, at) => ({
  title: section.title,
  source: magazine.titlelang,
  sub: take(section, issue * 2, at ? 2 : 3).map((piece, index) => article(piece, magazine, magazine.magazine_id * 11 + issue * 5 + at * 3 + index)),
}))

/**
 * Makes the issue that lies back numbers before the newest, and plans its chapters for
 * addCatalogue on the way, so it should run once for each issue. The spread magazine comes first
 * because several of its fields are replaced: img becomes the issue's cover and price that of the
 * printed issue. For magazine 2 the printed price is 12 + 2 * 3 = 18.00, while the file's 6.00
 * moves to filePrice.
 */
function issueOf(magazine: Magazine, back: number) {
  const { magazine_id, titlelang, yearly, genre, price } = magazine
  // The newest gets the highest number: magazine 2 has 24, 23, 22 and 21. The tens leave room for
  // more than the four issues made here.
  const periodical_id = magazine_id * 10 + 4 - back
  // The newest came out this autumn.
  const months = 12 / yearly
  // Months are counted from year 0, so that going back could cross into an earlier year. With four
  // numbers a year, months is 3 and the newest falls on month 9, counted from 0: number 2026-4,
  // dated 2026-10. One step back gives month 6, which is 2026-3, dated 2026-07.
  const month = 2026 * 12 + Math.floor(10 / months) * months - back * months
  const [year, inYear] = [Math.floor(month / 12), month % 12]
  // The month is a multiple of months, so this division comes out whole.
  const number = `${year}-${inYear / months + 1}`
  const img = cover(`periodical/${periodical_id}`, titlelang, { number: String(inYear / months + 1), scene: kinds[genre].scenes[back], seed: periodical_id * 3 + magazine_id })
  // The price class is the same for all issues and goes both to the issue and to its catalogue.
  const { id: priceclass_id } = priceClasses.periodicals
  return {
    ...magazine,
    periodical_id,
    number,
    publish_date: `${year}-${two(inYear + 1)}`,
    img,
    imgm: seal(img),
    imgthumbm: seal(img),
    priceclass_id,
    /** Of the printed issue. */
    price: (12 + magazine_id % 5 * 3).toFixed(2),
    /** Of its file; empty when it is free. */
    filePrice: price,
    /** Files of the whole issue. */
    annex: magazine_id % 5 === 4 && back % 2 ? 0 : 1 + (back === 0 ? 1 : 0),
    pageviews: 60 + periodical_id * 97 % 5200,
    dowload: periodical_id * 31 % 700,
    iscontent: magazine_id % 6 === 5 && back === 3 ? 0 : addCatalogue({
      kind: 2, id: periodical_id, title: titlelang, priceclass_id, cultures: kinds[genre].cultures, chapters: contentsOf(magazine, 4 - back),
    }),
    pictures: Array.from({ length: periodical_id % 4 }, (_, index) => view(`periodical/${periodical_id}-${index + 1}`)),
  }
}

/** The last four issues of every magazine, the newest first. */
export const issues = [0, 1, 2, 3].flatMap((back) => magazines.map((magazine) => issueOf(magazine, back)))
  .toSorted((one, other) => other.publish_date.localeCompare(one.publish_date))

/**
 * Derived from the built list, so a field added in issueOf appears here by itself.
 */
export type Issue = (typeof issues)[number]

/**
 * Ids from requests may be strings, hence Number. An unknown id gives undefined, which callers
 * must handle.
 */
export const findIssue = (id: unknown) => issues.find(({ periodical_id }) => periodical_id === Number(id))
