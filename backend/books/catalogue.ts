import type { ChapterPlan } from './data/chapters'
import { passagesFrom } from './data/passages'
import { document, inLanguage } from '../made/documents'
import { number, refuse, text, type Bilingual, type Call, type Endpoints } from '../endpoint'
import { isBought } from '../shop/orders'
import { seal } from '../protocol'
import type { Resources } from '../resources'

/** What is read chapter by chapter: 1 books, 2 periodicals, 3 newspapers. */
type Kind = 1 | 2 | 3

interface Item {
  kind: Kind
  id: number
  title: Bilingual
  /** Who bought this topic has bought all its files. */
  priceclass_id?: number
  chapters: ChapterPlan[]
}

interface Chapter extends ChapterPlan {
  directory_id: number
  item: Item
  /** Where it begins in the printed book. */
  page: number
  /** Address of its file. */
  address: string
  child: Chapter[]
}

/** The product codes of a chapter and of a whole topic. */
const products: Record<Kind, { chapter: number, topic: number } | null> = { 1: { chapter: 13, topic: 24 }, 2: { chapter: 14, topic: 25 }, 3: null }

const chapters = new Map<number, Chapter>()
const catalogues = new Map<string, Chapter[]>()

/** A page is known by its chapter and number; chapter 0 is the whole text of the item. */
const directoryId = ({ kind, id }: Pick<Item, 'kind' | 'id'>, chapter: number) => kind * 1_000_000 + id * 100 + chapter
const contentId = (directory_id: number, page: number) => directory_id * 100 + page

/** Gives an item its chapters; returns where its text begins, or 0 when it has none. */
export function addCatalogue(item: Item): number {
  let count = 0
  const add = (plans: ChapterPlan[]): Chapter[] => plans.map((plan) => {
    count += 1
    const directory_id = directoryId(item, count)
    const title = { mn: item.title.mn && plan.title.mn, zh: item.title.zh && plan.title.zh }
    const address = plan.file ? document(`chapter/${directory_id}`, { title, pages: plan.file }) : ''
    const chapter: Chapter = { ...plan, title, directory_id, item, page: count * 14 - 13, address, child: [] }
    chapters.set(directory_id, chapter)
    chapter.child = add(plan.sub ?? [])
    return chapter
  })
  catalogues.set(`${item.kind}/${item.id}`, add(item.chapters))
  return pagesOf(directoryId(item, 0)).length ? contentId(directoryId(item, 0), 1) : 0
}

interface Page {
  chapter: Chapter
  /** Counted within its chapter. */
  number: number
}

/** The pages of a chapter, or of all chapters of an item. */
function pagesOf(directory_id: number): Page[] {
  const of = (chapter: Chapter): Page[] => Array.from({ length: chapter.text ?? 0 }, (_, index) => ({ chapter, number: index + 1 }))
  const chapter = chapters.get(directory_id)
  if (chapter) return of(chapter)
  return [...chapters.values()].filter(({ item }) => directoryId(item, 0) === directory_id).flatMap(of)
}

const marked = (tag: string, { mn, zh }: Bilingual): Bilingual => ({ mn: mn && `<${tag}>${mn}</${tag}>`, zh: zh && `<${tag}>${zh}</${tag}>` })

function paragraphsOf({ chapter: { title, directory_id }, number }: Page): Bilingual[] {
  const paragraphs = passagesFrom(directory_id * 7 + number * 6, 6).map(({ mn, zh }) => marked('p', { mn: title.mn && mn, zh: title.zh && zh }))
  return number === 1 ? [marked('h3', title), ...paragraphs] : paragraphs
}

function readPage({ params }: Call) {
  const content_id = number(params.content_id)
  const [directory_id, at] = [Math.floor(content_id / 100), content_id % 100]
  const pages = pagesOf(directory_id)
  const page = pages[at - 1]
  if (!page) return null
  return {
    book_id: page.chapter.item.id,
    per_page: at,
    total: pages.length,
    page_list: pages.map((_, index) => ({ page: index + 1, content_id: contentId(directory_id, index + 1) })),
    last_id: at > 1 ? contentId(directory_id, at - 1) : null,
    next_id: at < pages.length ? contentId(directory_id, at + 1) : null,
    contentlist: paragraphsOf(page),
  }
}

/** Free, or bought: by itself or with its whole topic. */
function isOpen({ world, params }: Call, { price, directory_id, item }: Chapter): boolean {
  const product = products[item.kind]
  if (!price || !product) return true
  return isBought(world, params.member_id, product.chapter, { book_id: directory_id })
    || (item.priceclass_id !== undefined && isBought(world, params.member_id, product.topic, { book_id: item.priceclass_id }))
}

/** The chapters as a reader sees them; `kept` leaves out branches in which nothing is wanted. */
function rows(call: Call, kept: (chapter: Chapter) => boolean = () => true) {
  const wanted = (chapter: Chapter): boolean => kept(chapter) || chapter.child.some(wanted)
  const row = (chapter: Chapter): object => {
    const { directory_id, item, title, page, price, file, child } = chapter
    const open = isOpen(call, chapter)
    return {
      directory_id, book_id: item.id, titlelang: title, page, isfree: price ? 2 : 1, price: price ?? '0.00', ispay: open ? 2 : 1,
      isannx: file ? 1 : 0, original: file && open ? 1 : 0, child: child.filter(wanted).map(row),
    }
  }
  return (catalogues.get(`${text(call.params.type)}/${text(call.params.book_id)}`) ?? []).filter(wanted).map(row)
}

function chapterFile(call: Call) {
  const chapter = chapters.get(number(call.params.id))
  if (!chapter?.address) throw refuse({ mn: 'ᠹᠠᠶᠢᠯ ᠦᠭᠡᠢ', zh: '没有文件' }, 400)
  if (!isOpen(call, chapter)) throw refuse({ mn: 'ᠡᠬᠢᠯᠡᠭᠡᠳ ᠬᠤᠳᠠᠯᠳᠤᠨ ᠠᠪᠤᠭᠠᠷᠠᠢ', zh: '请先购买' }, 400)
  return seal(inLanguage(chapter.address, call.params.lang))
}

export const chapterFiles: Resources = {
  BookMuLu: { File: chapterFile },
  QiKanMuLu: { File: chapterFile },
  NewsPaperMuLu: { File: chapterFile },
}

export const reading: Endpoints = {
  'api/web/v3/directory/newindex': (call) => rows(call),
  'api/web/v3/directory/newindexpdf': (call) => rows(call, ({ file }) => Boolean(file)),
  'api/web/v3/content/find': readPage,
  /** The first page of a chapter's text. */
  'api/web/v3/content/contentone': ({ params }) => {
    const directory_id = number(params.directory_id)
    return pagesOf(directory_id).length ? contentId(directory_id, 1) : null
  },
}
