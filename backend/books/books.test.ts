// @vitest-environment node
import { getDocument } from 'pdfjs-dist/legacy/build/pdf.mjs'
import { expect, test } from 'vitest'
import { $webcrypto } from '@/core/clients/codec'
import { searchWord } from '@/core/language/searchWord'
import { Media, type Call } from '../endpoint'
import { document, documents } from '../made/documents'
import { call, member } from '../testing'
import { booksFor } from './books'
import { books } from './data/books'

// Each row holds the end of the test's name, the params of a search and the Chinese titles that it
// must give, in that order.
test.each([
  ['words, however their letters are written', { name: 'ᠲᠠᠯᠠ ᠶᠢᠨ' }, ['草原的风']],
  ['a scanned ISBN', { isbn: '978-7-204-01001-1' }, ['草原的风']],
  ['a class with those below it', { culture_id: 100, press_id: 9 }, ['白马', '风的名字', '一层楼', '泣红亭', '北方星图']],
  ['an award with its branches', { awardclass_id: '21', author: '铁木尔' }, ['白马']],
  ['a period, its months with one digit or two', { start_time: '2024—3', end_time: '2024—12' }, ['草原往事', '黄河几字弯的治沙人']],
  ['several numbers of the classification', { book_type: ' K85 H212', name: '词典' }, ['蒙古语词典']],
  ['another library, by its number', { library_num: '1000000031', library_lx: 4, library_id: null }, ['蒙医学基础', '四季养生与奶食']],
  ['the same words in any of several fields', { name: '铁木尔', author: '铁木尔', press_name: '铁木尔', awardclass_id: 21 }, ['白马']],
  ['nothing, where a field is empty or 0', { name: '那达慕', press_id: 0, culture_id: '', custom_id: null, category_id: '0' }, ['那达慕']],
])('books are found by %s', (_what, condition, names) => {
  // The comparison is exact, so a book too many, a missing one or another order fails the row.
  expect(booksFor({ lang: 'zh', ...condition }).map(({ namelang }) => namelang.zh)).toEqual(names)
})

test('each book is found by its title as a reader types it', () => {
  // A book that lacks a title in one language is tried only in the other. The match is by the
  // identity of namelang, because two books could bear equal titles.
  const unfound = books.flatMap(({ namelang }) => (['mn', 'zh'] as const).filter((lang) =>
    namelang[lang] && !booksFor({ lang, name: searchWord(namelang[lang], lang) }).some((found) => found.namelang === namelang)).map((lang) => namelang[lang]))
  // Comparing lists instead of a flag makes a failure print the titles that were not found.
  expect(unfound).toEqual([])
})

test('a chapter is locked until its reader has bought it, and stays so for others', () => {
  const reader = member(502)
  // Both members share one world, so the order of the first is visible there and only the member
  // differs.
  const other = member(503, reader.world)
  // The id is 1 * 1,000,000 for books, plus 1 * 100 for book 1, plus chapter 8.
  const chapter = { model: 'BookMuLu', filetype: 'File', id: 1000108 }
  expect(() => reader.ask('resourcesdata', chapter)).toThrow('请先购买')

  // Product 13 is a single chapter, and book_id then carries the chapter's directory id, as isOpen
  // looks it up.
  const bill = reader.ask<Call['params']>('addnumberddanweb', { productlx: 13, book_id: 1000108, ztable_id: 1 })
  expect(() => reader.ask('resourcesdata', chapter)).toThrow('请先购买')
  // The order alone opened nothing; the chapter opens once the payment is notified with the bill.
  reader.ask('payment/notify', bill)
  expect($webcrypto.get(reader.ask<string>('resourcesdata', chapter))).toContain('chapter/1000108.pdf')
  expect(() => other.ask('resourcesdata', chapter)).toThrow('请先购买')
})

test('the pages of a text follow each other to the end', () => {
  const { ask } = member('')
  interface Page { per_page: number, total: number, last_id: number | null, next_id: number | null }
  const read: Page[] = []
  // The first id is 1000108 * 100 + 1 = 100010801; next_id is null on the last page and ends the
  // loop.
  for (let id: number | null = ask<number>('contentone', { directory_id: 1000108 }); id;) {
    const page: Page = ask<Page>('content/find', { content_id: id })
    read.push(page)
    id = page.next_id
  }
  expect(read.map(({ per_page }) => per_page)).toEqual([1, 2, 3, 4, 5])
  expect(read).toHaveLength(read[0]?.total ?? 0)
  expect(read[0]?.last_id).toBeNull()
})

test('marks belong to who set them', () => {
  const reader = member(502)
  // The answers use 1 for unset and 2 for set; keep_type comes as text and zan_type as a number,
  // hence Number.
  const marks = (from = reader) => {
    const { keep_type, zan_type } = from.ask<Record<'keep_type' | 'zan_type', string | number>>('findbook', { book_id: 3 })
    return [Number(keep_type), Number(zan_type)]
  }
  // With lx 2 only zan_type may change; keep_type belongs to lx 1.
  reader.ask('keep_add', { book_id: 3, type: '1', lx: 2 })
  expect([marks(), marks(member(501, reader.world))]).toEqual([[1, 2], [1, 1]])
  reader.ask('keep_del', { book_id: 3, type: '1', lx: 2 })
  expect(marks()).toEqual([1, 1])
  expect(() => member('').ask('keep_add', { book_id: 3, type: '1', lx: 1 })).toThrow('请先登录')
})

test('only who wrote a review takes it back', () => {
  const author = member(502)
  const count = () => author.ask<{ total: number }>('afterread/index', { book_id: 3 }).total
  const { after_read_id } = author.ask<{ after_read_id: number }>('afterread/add', { book_id: 3, content: '好书' })
  // The ids to delete travel as a JSON list in the rest of the path.
  const rest = JSON.stringify([after_read_id])
  for (const [who, answer] of [[501, '只能删除自己的读后感'], ['', '请先登录']] as const) {
    expect(() => member(who, author.world).ask('afterread/del/', { rest })).toThrow(answer)
  }
  // Both refused attempts must have left the review in place before its author deletes it.
  expect(count()).toBe(1)
  author.ask('afterread/del/', { rest })
  expect(count()).toBe(0)
})

test.each([
  ['a small one', { title: { mn: 'ᠨᠣᠮ' }, pages: 3 }, 3],
  ['a long one', { title: { zh: '书' }, pages: 400 }, 400],
  ['one that broke off', { title: { zh: '书' }, pages: 3, kind: 'cut' as const }, null],
])('documents open in the reader: %s', async (name, sample, pages) => {
  // The endpoint receives only what follows "files/" in the address.
  const rest = document(name, sample).split('files/')[1]
  const file = await documents['files/']?.(call({ rest }))
  if (!(file instanceof Media)) throw new Error('No document')
  const opened = getDocument({ data: new Uint8Array(file.data as Uint8Array), verbosity: 0 }).promise
  // A null page count marks the broken document, whose loading has to reject.
  if (pages === null) await expect(opened).rejects.toThrow()
  else expect((await opened).numPages).toBe(pages)
})
