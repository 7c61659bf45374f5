/*
 * Answers two requests about chapters: a filtered, paged list and the details of a single one.
 * Both shape a chapter through `row`, so a field added there shows up in both answers. The details
 * then lay the reader's own sale terms and the longer descriptions over that row.
 */
import { everyChapter, findChapter, picturesOf, saleOf, textAt, titleOf, type Chapter } from './catalogue'
import { joined } from './data/authors'
import { cultures } from '../core/classes'
import { priceClassOf } from '../core/priceClasses'
import { paged, text, type Bilingual, type Call, type Endpoints } from '../endpoint'
import { seal } from '../protocol'
import { has, inWords, search, within, type Filters } from '../search'

/** The catalogue of everything printed: each entry of every table of contents, and the papers. */

const nothing: Bilingual = { mn: '', zh: '' }

/** Papers stand in a class of their own. */
const papers = 95

const filters: Filters<Chapter> = {
  type: ({ item }, kind) => text(item.kind) === kind,
  title: inWords((chapter, words) => has(titleOf(chapter), words)),
  summary: inWords(({ summary = nothing }, words) => has(summary, words)),
  // Papers are told by their kind, 95 being no culture to look up. Any other id is widened by
  // `within` to a set of cultures, and one shared with the item is enough; an item without
  // cultures never matches.
  culture_id: ({ item }, id) => (Number(id) === papers ? item.kind === 4 : within(cultures, 'culture_type_id', id).some((known) => item.cultures?.includes(known))),
  priceclass_id: ({ item }, id) => text(item.priceclass_id) === id,
}

const row = (chapter: Chapter) => {
  const { directory_id, item, authors = [], signed, source = nothing } = chapter
  return {
    directory_id,
    book_id: item.id,
    type: item.kind,
    library_id: item.library_id ?? 28,
    titlelang: titleOf(chapter),
    // A paper belongs to the journal or school that it comes from.
    name_lang: item.kind === 4 ? source : item.title,
    authorlang: signed ? nothing : joined(authors),
    isshowpdf: 2,
    libidarr: '',
  }
}

/** An entry as one reader sees it; null when there is none. */
function entryFor(call: Call) {
  // Keys further down win over the spread `row`: `name_lang`, there the title of the book or a
  // paper's source, becomes the chapter's own title here.
  const chapter = findChapter(call.params.directory_id)
  if (!chapter) return null
  const { directory_id, title, authors = [], keywords = nothing, summary = nothing, source = nothing, year = '', kind } = chapter
  const img = picturesOf(chapter)[0]
  return {
    ...row(chapter),
    ...saleOf(call, chapter),
    name_lang: title,
    authors: authors.map(({ author_id, name_lang }) => ({ author_id, name_lang })),
    keywordlang: keywords,
    summarylang: summary,
    sourcelang: source,
    year,
    ...(kind ? { lwlxinfo: { name_lang: kind } } : {}),
    dowload: directory_id * 37 % 900,
    quotations: directory_id * 13 % 48,
    img: img ? seal(img) : '',
    imgm: img ? seal(img) : '',
    iscontent: textAt(directory_id),
    ztisfree: priceClassOf(call.params.priceclass_id)?.price ? 2 : 1,
  }
}

/**
 * The filters read whole chapters, so the search must run before `row` cuts them down.
 */
export const directory: Endpoints = {
  'api/web/v3/directory/lists': ({ params }) => paged(search(everyChapter(), filters, params, ({ title }) => title).map(row), params),
  'api/web/v3/directory/find': entryFor,
}
