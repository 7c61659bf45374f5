import { $httpsencrypt, succeeded } from '@/core/clients'
import { covered, say } from '@/core/feedback'
import { $t } from '@/core/language/messages'
import { askAddress } from '@/core/library/resources'
import { push } from '@/core/navigation/router'
import { screenOf, things } from '@/core/navigation/things'
import { mayUseConnection } from '@/core/phone/connection'
import type { Edition, Id, Texts } from '@/core/store/types'
import { buyDigital, isLocked, type ItemFamily } from '../purchase'

/** An entry of a catalogue: a chapter, an article, a paper. */
export interface CatalogueEntry {
  directory_id: Id
  /** The work that it belongs to. */
  book_id: Id
  titlelang?: Texts
  page?: Id
  /** 2 has a price */
  isfree?: Id
  price?: string
  /** 1 must be bought, 2 may be read */
  ispay?: Id
  isannx?: unknown
  original?: unknown
  child?: CatalogueEntry[] | null
}

/** 1 of a book, 2 of a periodical, 3 of a newspaper's page, 4 a paper. */
export type EntryType = 1 | 2 | 3 | 4

interface EntryKind {
  model: string
  /** What its file is called when it is asked for, from a catalogue and from within its text. */
  file: string
  textFile: string
  reading: string
  textReading: string
  productlx: number
  family: ItemFamily
}

export const entryKinds: Record<EntryType, EntryKind> = {
  1: { model: 'BookMuLu', file: '书籍目录pdf', textFile: '书籍目录文字内容pdf', reading: 'bookmu', textReading: 'bookmlcontent', productlx: 13, family: 'Bookmulu' },
  2: { model: 'QiKanMuLu', file: '期刊目录pdf', textFile: '期刊目录文字内容pdf', reading: 'qkmu', textReading: 'qkmlcontent', productlx: 14, family: 'Qkmu' },
  3: { model: 'NewsPaperMuLu', file: '报刊目录pdf', textFile: '报刊目录文字内容pdf', reading: 'bkmu', textReading: 'bkmlcontent', productlx: 15, family: 'Baokanmulu' },
  4: { model: 'Paper', file: '论文详情pdf', textFile: '', reading: 'lunwen', textReading: '', productlx: 16, family: 'Luwen' },
}

/** What the opening list said: it decides what may be seen, and what it costs. */
export interface EntryPlace {
  isshowpdf?: unknown
  libidarr?: unknown
  priceclassId?: unknown
}

/** What a press on an entry's or a page's file can do; null where there is nothing to open. */
export function fileOf(sold: Pick<CatalogueEntry, 'isannx' | 'original' | 'ispay'> | null | undefined): 'owned' | 'locked' | null {
  if (!sold?.isannx) return null
  if (isLocked(sold)) return 'locked'
  return Number(sold.ispay) === 2 && sold.original ? 'owned' : null
}

export const nothing = { mn: $t('m.Nodata'), zh: '暂无数据' }

/** Opens a document in the edition's reader, if the reader wants to load it over this connection. */
export async function openDocument(edition: Edition, address: string, { reading, id, priceclassId }: { reading: string, id: unknown, priceclassId?: unknown }) {
  if (!address) return say(nothing)
  if (await mayUseConnection()) await push({ path: screenOf(things.document, edition), query: { url: address, type: reading, id, priceclass_id: priceclassId } })
}

/** Asks for the file behind an entry, and opens it. `within` its text the back-end counts it apart. */
export async function openEntryFile(edition: Edition, type: EntryType, directory_id: Id, { isshowpdf, libidarr, priceclassId }: EntryPlace, within = false) {
  const { model, file, textFile, reading, textReading } = entryKinds[type]
  const address = await askAddress({ model, filetype: 'File', id: directory_id, type1: 12, name: within ? textFile : file, isshowpdf, libidarr })
  if (address) await openDocument(edition, address, { reading: within ? textReading : reading, id: directory_id, priceclassId })
}

/** The first page of an entry's text; empty when it has none. */
const askText = (type: EntryType, { directory_id, book_id }: CatalogueEntry, { isshowpdf, libidarr = '' }: EntryPlace) =>
  $httpsencrypt.post<Id | null>('api/web/v3/content/contentone', { directory_id, book_id, type, libidarr, ...(type === 1 ? {} : { isshowpdf }) })

/** Opens an entry's text at a page of it. */
export function openText(edition: Edition, type: EntryType, { original, isannx, isfree, directory_id, book_id }: CatalogueEntry, content_id: Id, { isshowpdf, libidarr }: EntryPlace) {
  return push({
    path: screenOf(things.reader, edition),
    query: { content_id, pdfurl: Boolean(original), isannx: Boolean(isannx), isfree, directory_id, type, ztable_id: book_id, isshowpdf, libidarr },
  })
}

/** Opens an entry: its text, else its file, else it is bought. */
export async function openEntry(edition: Edition, type: EntryType, entry: CatalogueEntry, place: EntryPlace) {
  const [reply, here] = await covered(() => askText(type, entry, place), 12_000)
  if (!here || !succeeded(reply)) return
  const { directory_id, book_id } = entry
  const file = fileOf(entry)
  if (reply.data) await openText(edition, type, entry, reply.data, place)
  else if (file === 'locked') await buyDigital({ productlx: entryKinds[type].productlx, book_id: directory_id, ztable_id: book_id })
  else if (file === 'owned') await openEntryFile(edition, type, directory_id, place)
  else say(nothing)
}
