import { addCatalogue } from './catalogue'
import { books, findBook, type Book } from './data/books'
import { chapterPlans, type ChapterPlan } from './data/chapters'
import { isGiven, priceClassOf } from '../core/priceClasses'
import { document, inLanguage } from '../made/documents'
import { text, type Bilingual, type Call } from '../endpoint'
import { isBought } from '../shop/orders'
import { view } from '../made/pictures'
import { seal } from '../protocol'
import type { Resources } from '../resources'

/* Chapters */

const stories = [11, 16, 18]

const withoutText = (plans: ChapterPlan[]): ChapterPlan[] => plans.map((plan) => ({ ...plan, text: 0, sub: withoutText(plan.sub ?? []) }))

/** Some books have never been taken apart; others the library may not show. */
const hasContents = ({ book_id, issq }: Book) => issq === 1 && book_id % 6 !== 5

const texts = new Map(books.filter(hasContents).map((book) => {
  const { book_id, namelang, library_id, priceclass_id, category_id, iscontent } = book
  const plan = chapterPlans[stories.includes(category_id) ? 'story' : 'study']
  const cultures = book.cultures.map(({ culture_type_id }) => culture_type_id)
  return [book_id, addCatalogue({ kind: 1, id: book_id, title: namelang, library_id, priceclass_id, cultures, chapters: iscontent ? plan : withoutText(plan) })]
}))

/** Where the text of a book begins; 0 without one. */
export const textOf = ({ book_id }: Book) => texts.get(book_id) ?? 0

/* Files */

interface BookFile {
  name: Bilingual
  /** 1 a document, 2 a web page */
  lx: 1 | 2
  url: string
  size: number
  /** Anyone may look into it. */
  sample?: true
  /** Sold by itself though its topic is free. */
  price?: string
}

const names = {
  whole: { mn: 'ᠪᠦᠲᠦᠨ ᠨᠣᠮ', zh: '全文' },
  sample: { mn: 'ᠲᠤᠷᠰᠢᠵᠤ ᠤᠩᠰᠢᠬᠤ', zh: '试读' },
  appendix: { mn: 'ᠬᠠᠪᠰᠤᠷᠭᠠᠯᠲᠠ', zh: '附录' },
  scan: { mn: 'ᠬᠠᠭᠤᠴᠢᠨ ᠬᠡᠪ', zh: '影印本' },
  page: { mn: 'ᠰᠦᠯᠵᠢᠶᠡᠨ\u202Fᠦ ᠨᠢᠭᠤᠷ', zh: '相关网页' },
}

type Plan = { name: keyof typeof names, pages?: number, kind?: 'scan' | 'cut' } & Pick<BookFile, 'sample' | 'price'>

const usual: Plan[] = [{ name: 'whole', pages: 45 }, { name: 'sample', pages: 3, sample: true }, { name: 'appendix', pages: 3, price: '3.00' }]

/** Books whose files are out of the ordinary, by their Chinese names. */
const special: Record<string, Plan[]> = {
  蒙古语词典: [{ name: 'whole', pages: 400 }, { name: 'sample', pages: 3 }],
  谚语集: [{ name: 'scan', pages: 12, kind: 'scan' }],
  河的两岸: [{ name: 'whole', pages: 45 }, { name: 'appendix', pages: 3, kind: 'cut' }],
  长调歌曲集: [{ name: 'whole', pages: 45 }, { name: 'page' }],
  蒙古文学史: [{ name: 'whole', pages: 45 }, { name: 'appendix', pages: 3, price: '3.00' }],
}

/** Roughly what a page weighs. */
const bytes = { print: 1_400, scan: 1_500_000, cut: 20 }

const files = new Map(books.filter(({ annex, issq }) => annex && issq).map((book) => [
  book.book_id,
  (special[book.namelang.zh] ?? usual.slice(0, book.annex)).map(({ name, pages = 0, kind, sample, price }, index): BookFile => ({
    name: names[name],
    lx: pages ? 1 : 2,
    url: pages ? document(`book/${book.book_id}-${index + 1}`, { title: book.namelang, author: book.authorlang.zh, pages, kind }) : 'https://library.example/',
    size: pages * bytes[kind ?? 'print'],
    sample,
    price,
  })),
]))

/** What a file of a book costs by itself. */
export const singly = '12.00'
/** So dear that it isn't taken apart. */
const onlyWhole = 100

/** Bought by itself or with its whole topic, or a VIP member's. */
export const isOwned = (call: Call, { book_id, priceclass_id }: Book) => isGiven(call, priceclass_id)
  || isBought(call.world, call.params.member_id, 9, { book_id }) || isBought(call.world, call.params.member_id, 24, { book_id: priceclass_id })

/** What a file costs this reader, and whether he may open it. */
function saleOf(call: Call, book: Book, { sample, price }: BookFile) {
  const topic = Number(priceClassOf(book.priceclass_id)?.price)
  const own = price ?? (topic && topic < onlyWhole ? singly : undefined)
  const open = sample || (!topic && !price) || isOwned(call, book)
  return { isfree: own && !sample ? 2 : 1, price: (!sample && own) || '0.00', ispay: open ? 2 : 1 }
}

function bookFiles(call: Call) {
  const { id, lang } = call.params
  const book = findBook(id)
  if (!book) return []
  return (files.get(book.book_id) ?? []).map((file, index) => {
    const sale = saleOf(call, book, file)
    return {
      resources_id: book.book_id * 10 + index + 1,
      type: 1,
      name: file.name[lang === 'mn' ? 'mn' : 'zh'],
      lx: file.lx,
      // The address of what must be bought stays here.
      url: sale.ispay === 2 ? seal(file.lx === 1 ? inLanguage(file.url, lang) : file.url) : '',
      size: file.size,
      ...sale,
    }
  })
}

const pictures = new Map(books.map(({ book_id }) => [
  text(book_id),
  Array.from({ length: book_id % 4 }, (_, index) => view(`book/${book_id}-${index + 1}`)),
]))

export const bookResources: Resources = {
  Book: {
    File: bookFiles,
    Image: ({ params }) => (pictures.get(text(params.id)) ?? []).map(seal),
  },
}
