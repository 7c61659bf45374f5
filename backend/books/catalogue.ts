import type { ChapterPlan } from './data/chapters'
import { passagesFrom } from './data/passages'
import { document, inLanguage } from '../made/documents'
import { joined } from './data/authors'
import { isGiven } from '../core/priceClasses'
import { number, refuse, text, type Bilingual, type Call, type Endpoints } from '../endpoint'
import { isBought } from '../shop/orders'
import { view } from '../made/pictures'
import { seal } from '../protocol'
import type { Resources } from '../resources'

/** What is read entry by entry: 1 books, 2 periodicals, 3 pages of newspapers, 4 papers, each with itself as its only entry. */
type Kind = 1 | 2 | 3 | 4

interface Item {
  kind: Kind
  id: number
  title: Bilingual
  library_id?: number
  /** Who bought this topic has bought all its files. */
  priceclass_id?: number
  /** The classes of culture under which its entries are found. */
  cultures?: number[]
  chapters: ChapterPlan[]
}

export interface Chapter extends ChapterPlan {
  directory_id: number
  item: Item
  /** Where it begins in print; what stands on one page has no numbers. */
  page: number | ''
  /** Address of its file. */
  address: string
  child: Chapter[]
}

/** How many pages lie between the beginnings of two chapters. */
const apart: Record<Kind, number> = { 1: 14, 2: 5, 3: 0, 4: 0 }

/** The product codes of a chapter, and of whole topics that hold it. */
const products: Record<Kind, { chapter: number, topics: number[] }> = {
  1: { chapter: 13, topics: [24, 26] },
  2: { chapter: 14, topics: [25, 27] },
  3: { chapter: 15, topics: [28, 30] },
  4: { chapter: 16, topics: [29] },
}

const chapters = new Map<number, Chapter>()
const catalogues = new Map<string, Chapter[]>()

export const everyChapter = () => [...chapters.values()]
export const findChapter = (directory_id: unknown) => chapters.get(number(directory_id))
export const hasCatalogue = (type: unknown, id: unknown) => Boolean(catalogues.get(`${text(type)}/${text(id)}`)?.length)

/** A page is known by its chapter and number; chapter 0 is the whole text of the item. */
const directoryId = ({ kind, id }: Pick<Item, 'kind' | 'id'>, chapter: number) => kind * 1_000_000 + id * 100 + chapter
const contentId = (directory_id: number, page: number) => directory_id * 100 + page

const whole = (chapters: Chapter[]): Chapter[] => chapters.flatMap((chapter) => [chapter, ...whole(chapter.child)])

/** Gives an item its chapters; returns where its text begins, or 0 when it has none. */
export function addCatalogue(item: Item): number {
  let count = 0
  const add = (plans: ChapterPlan[]): Chapter[] => plans.map((plan) => {
    count += 1
    const directory_id = directoryId(item, count)
    const title = { mn: item.title.mn && plan.title.mn, zh: item.title.zh && plan.title.zh }
    const address = plan.file ? document(`chapter/${directory_id}`, { title, pages: plan.file }) : ''
    const chapter: Chapter = { ...plan, title, directory_id, item, page: apart[item.kind] && (count - 1) * apart[item.kind] + 1 || '', address, child: [] }
    chapters.set(directory_id, chapter)
    chapter.child = add(plan.sub ?? [])
    return chapter
  })
  catalogues.set(`${item.kind}/${item.id}`, add(item.chapters))
  return textAt(directoryId(item, 0))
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
  const [kind, id] = [Math.floor(directory_id / 1_000_000), Math.floor(directory_id % 1_000_000 / 100)]
  return whole(catalogues.get(`${kind}/${id}`) ?? []).flatMap(of)
}

/** Where the text of a chapter begins; 0 without one. */
export const textAt = (directory_id: number) => (pagesOf(directory_id).length ? contentId(directory_id, 1) : 0)

const marked = (tag: string, { mn, zh }: Bilingual): Bilingual => ({ mn: mn && `<${tag}>${mn}</${tag}>`, zh: zh && `<${tag}>${zh}</${tag}>` })

function paragraphsOf({ chapter: { title, directory_id }, number }: Page): Bilingual[] {
  const paragraphs = passagesFrom(directory_id * 7 + number * 6, 6).map(({ mn, zh }) => marked('p', { mn: title.mn && mn, zh: title.zh && zh }))
  return number === 1 ? [marked('h3', title), ...paragraphs] : paragraphs
}

/** What stands on the first page of a chapter's text. */
export const beginningOf = (chapter: Chapter) => (chapter.text ? paragraphsOf({ chapter, number: 1 }).slice(1) : [])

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

/** Free, for VIP members too, or bought: by itself or with its whole topic. */
export function isOpen(call: Call, { price, directory_id, item }: Chapter): boolean {
  if (!price || isGiven(call, item.priceclass_id)) return true
  const { world, params } = call
  const { chapter, topics } = products[item.kind]
  return isBought(world, params.member_id, chapter, { book_id: directory_id })
    || (item.priceclass_id !== undefined && topics.some((topic) => isBought(world, params.member_id, topic, { book_id: item.priceclass_id })))
}

/** What a chapter's file costs this reader, and whether it can be opened. */
export function saleOf(call: Call, chapter: Chapter) {
  const open = isOpen(call, chapter)
  return {
    isfree: chapter.price ? 2 : 1, price: chapter.price ?? '0.00', ispay: open ? 2 : 1,
    isannx: chapter.file ? 1 : 0, original: chapter.file && open ? 1 : 0,
  }
}

/** What a list calls a chapter: many tell its author in the title. */
export function titleOf({ title, signed, authors = [] }: Chapter): Bilingual {
  const { mn, zh } = joined(authors)
  return { mn: title.mn && signed && mn ? `${title.mn}᠁${mn}` : title.mn, zh: title.zh && signed && zh ? `${title.zh}……${zh}` : title.zh }
}

/** The chapters as a reader sees them; `kept` leaves out branches in which nothing is wanted. */
function rows(call: Call, kept: (chapter: Chapter) => boolean = () => true) {
  const wanted = (chapter: Chapter): boolean => kept(chapter) || chapter.child.some(wanted)
  const row = (chapter: Chapter): object => {
    const { directory_id, item, page } = chapter
    const child = chapter.child.filter(wanted).map(row)
    return { directory_id, book_id: item.id, titlelang: titleOf(chapter), page, ...saleOf(call, chapter), child: child.length ? child : null }
  }
  return (catalogues.get(`${text(call.params.type)}/${text(call.params.book_id)}`) ?? []).filter(wanted).map(row)
}

/** Most chapters have no picture; the first one stands for the chapter. */
export const picturesOf = (chapter: Chapter | undefined) =>
  Array.from({ length: chapter?.pictures ?? 0 }, (_, index) => view(`chapter/${chapter?.directory_id}-${index + 1}`))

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
  // The pictures of every entry are asked for as those of a paper.
  Paper: { File: chapterFile, Image: ({ params }) => picturesOf(findChapter(params.id)).slice(1).map(seal) },
}

export const reading: Endpoints = {
  'api/web/v3/directory/newindex': (call) => rows(call),
  'api/web/v3/directory/newindexpdf': (call) => rows(call, ({ file }) => Boolean(file)),
  'api/web/v3/content/find': readPage,
  /** The first page of a chapter's text. */
  'api/web/v3/content/contentone': ({ params }) => textAt(number(params.directory_id)) || null,
}
