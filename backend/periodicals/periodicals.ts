import { findIssue, issues, magazineClasses, magazineKeywords, magazines, type Issue, type Magazine } from './data/magazines'
import { everyChapter } from '../books/catalogue'
import { joined } from '../books/data/authors'
import { isMarked } from '../books/marks'
import { priceClassOf } from '../core/priceClasses'
import { paged, text, type Call, type Endpoints } from '../endpoint'
import { document, inLanguage } from '../made/documents'
import { seal } from '../protocol'
import type { Resources } from '../resources'
import { has, inWords, search, type Filters } from '../search'
import { isBought, type Sold } from '../shop/orders'

const magazineFilters: Filters<Magazine> = {
  title: ({ titlelang }, words) => has(titlelang, words),
  magazineclass_id: ({ magazineclass_id }, id) => text(magazineclass_id) === id,
  keymn: ({ keywords }, id) => keywords.includes(Number(id)),
  keyzh: ({ keywords }, id) => keywords.includes(Number(id)),
}

const magazineRow = ({ magazine_id, titlelang, img, imgm, magazineclasstitlelang, issn, publishinglang, isshowpdf, libidarr }: Magazine) =>
  ({ magazine_id, titlelang, img, imgm, magazineclasstitlelang, issn, press_name: publishinglang.zh, isshowpdf, libidarr })

const articlesOf = ({ periodical_id }: Issue) => everyChapter().filter(({ item }) => item.kind === 2 && item.id === periodical_id)

const issueFilters: Filters<Issue> = {
  magazine_id: ({ magazine_id }, id) => text(magazine_id) === id,
  magazineclass_id: ({ magazineclass_id }, id) => text(magazineclass_id) === id,
  title: inWords(({ titlelang }, words) => has(titlelang, words)),
  number: inWords(({ number }, sought) => number === sought || number.endsWith(`-${sought}`) || number.startsWith(`${sought}-`)),
  issn: inWords(({ issn }, sought) => issn.replace('-', '') === sought.replace('-', '')),
  editor: inWords(({ editorlang }, name) => has(editorlang, name)),
  deputy_editor: inWords(({ deputy_editorlang }, name) => has(deputy_editorlang, name)),
  author: inWords((issue, name) => articlesOf(issue).some(({ authors = [] }) => has(joined(authors), name))),
  keyword: inWords((issue, words) => articlesOf(issue).some(({ title }) => has(title, words))),
}

const issueRow = ({ periodical_id, number, annex, titlelang, img, imgm, publish_date, host_unitlang, editorlang, deputy_editorlang, publishinglang, isshowpdf, libidarr }: Issue) =>
  ({ periodical_id, number, annexcount: annex, titlelang, img, imgm, publish_date, host_unitlang, editorlang, deputy_editorlang, publishinglang, isshowpdf, libidarr })

/** An issue as members' records show it. */
export function recordedIssue(id: unknown) {
  const issue = findIssue(id)
  if (!issue) return undefined
  const { number, titlelang, img, imgm, publish_date, supervisor_unitlang, host_unitlang, editorlang, deputy_editorlang, publishinglang } = issue
  return { number, name_lang: titlelang, img, imgm, publish_date, supervisor_unitlang, host_unitlang, editorlang, deputy_editorlang, publishinglang }
}

/** An issue as one reader sees it; null when there is none. */
function issueFor({ params, world }: Call) {
  const issue = findIssue(params.periodical_id)
  if (!issue) return null
  return {
    ...issue,
    keep_type: isMarked(world, { member_id: params.member_id, type: 2, book_id: issue.periodical_id, lx: 1 }) ? '2' : '1',
    // Only the topic that led here can be bought as a whole.
    ztisfree: priceClassOf(params.priceclass_id)?.price ? 2 : 1,
  }
}

const names = { mn: ['ᠪᠦᠲᠦᠨ ᠳᠡᠪᠲᠡᠷ', 'ᠲᠤᠷᠰᠢᠵᠤ ᠤᠩᠰᠢᠬᠤ'], zh: ['整期', '试读'] }

/** Bought by itself, or with its whole topic. */
const isOwned = ({ params, world }: Call, { periodical_id, priceclass_id }: Issue) =>
  isBought(world, params.member_id, 11, { book_id: periodical_id }) || isBought(world, params.member_id, 25, { book_id: priceclass_id })

/** The whole issue, and of the newest ones a few pages that anyone may look into. */
function issueFiles(call: Call) {
  const { params } = call
  const issue = findIssue(params.id)
  if (!issue) return []
  const { periodical_id, titlelang, number, annex, filePrice } = issue
  const lang = params.lang === 'mn' ? 'mn' : 'zh'
  const bought = isOwned(call, issue)
  return Array.from({ length: annex }, (_, at) => {
    const price = at ? '' : filePrice
    const open = !price || bought
    const pages = at ? 3 : 32
    return {
      resources_id: periodical_id * 10 + at,
      type: 1,
      lx: 1,
      name: names[lang][at],
      url: open ? seal(inLanguage(document(`periodical/${periodical_id}-${at}`, { title: titlelang, author: number, pages }), lang)) : '',
      size: pages * 1400,
      isfree: price ? 2 : 1,
      price: price || '0.00',
      ispay: open ? 2 : 1,
    }
  })
}

/** The files of issues. */
export const issuesSold: Sold = {
  11({ book_id }) {
    const issue = findIssue(book_id)
    return issue && { name_lang: issue.titlelang, img: issue.imgm, price: issue.filePrice, owned: (call) => isOwned(call, issue) }
  },
}

export const periodicalResources: Resources = {
  QiKan: {
    File: issueFiles,
    Image: ({ params }) => (findIssue(params.id)?.pictures ?? []).map(seal),
  },
}

export const periodicalRoom: Endpoints = {
  'api/web/v3/magazine/newlist': ({ params }) => paged(search(magazines, magazineFilters, params, ({ titlelang }) => titlelang).map(magazineRow), params),
  'api/web/v1/MagazineClass/index': () => magazineClasses,
  'api/web/v1/Magazine/keywordlist': () => magazineKeywords,
  'api/web/v3/periodical/newlist': ({ params }) => paged(search(issues, issueFilters, params, ({ titlelang }) => titlelang).map(issueRow), params),
  'api/web/v3/periodical/webfind': issueFor,
}
