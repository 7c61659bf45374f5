import { $http, $httpsencrypt, succeeded, type Params } from '@/core/clients'
import { pick, type Text } from '@/core/language/texts'
import { boundLibrary, store } from '@/core/store'
import type { Query } from '@/core/navigation/query'
import type { Id, Lang, Texts } from '@/core/store/types'
import type { ItemPlace } from '@/shell/detail/api'
import type { CatalogueEntry } from '@/shell/detail/entries'
import type { BookCell } from '@/shell/widgets/bookCell'
import type { Choice } from '@/shell/widgets/choices'

/* Magazines and their issues */

/** What a list says of each row, and the detail needs to know. */
interface Passed {
  isshowpdf?: unknown
  libidarr?: unknown
}

export interface MagazineRow extends BookCell, Passed {
  magazine_id: Id
  titlelang?: Text
}

export const askMagazines = (condition: Params) => $httpsencrypt.post<MagazineRow[]>('api/web/v3/magazine/newlist', condition)

export interface IssueRow extends BookCell, Passed {
  periodical_id: Id
  titlelang?: Text
  publishinglang?: Text
}

/** An issue as the cell of printed works reads it. */
export const issueCell = (issue: IssueRow): IssueRow => ({ ...issue, namelang: issue.titlelang, authorlang: issue.editorlang, presslang: issue.publishinglang })

/** The same for Mongolian lists: they leave out what belongs to no printed work, which has nothing to read in it. */
export const mongolianIssueCell = (issue: IssueRow) => (['', '0'].includes(String(issue.book_id)) ? null : issueCell(issue))

export const askIssues = (condition: Params) => $httpsencrypt.post<IssueRow[]>('api/web/v3/periodical/newlist', condition)

/** A class or keyword that narrows a list. */
export interface MagazineClass {
  id: Id
  label?: Text
}

interface ClassAnswer extends Record<string, unknown> {
  id?: Id
  magazineclass_id?: Id
  titlelang?: Text
}

/** Asked for once a run; what couldn't be had is asked for again the next time. Nobody chooses what has no name. */
async function askClasses(kept: 'periodicalList' | 'initialListMn' | 'initialListZh', path: string, params?: Params): Promise<MagazineClass[] | null> {
  if (!store[kept].length) {
    const reply = await $http.get<ClassAnswer[] | null>(path, { params })
    if (!succeeded(reply)) return null
    store[kept] = reply.data ?? []
  }
  return (store[kept] as ClassAnswer[])
    .filter(({ titlelang }) => pick(titlelang).text)
    .map(({ id, magazineclass_id, titlelang }) => ({ id: magazineclass_id ?? id ?? '', label: titlelang }))
}

export const askMagazineClasses = () => askClasses('periodicalList', 'api/web/v1/MagazineClass/index')
export const magazineClasses = async (): Promise<Choice[] | null> => (await askMagazineClasses())?.map(({ id, label }) => ({ value: id, label })) ?? null

export const askKeywords = (lang: Lang) => askClasses(lang === 'mn' ? 'initialListMn' : 'initialListZh', 'api/web/v1/Magazine/keywordlist', { type: lang })

/** What an address says of an issue or a page. */
export interface Place extends ItemPlace {
  /** How the topic that led here is sold. */
  ztlx: unknown
}

/** `shows` is what an opener means that doesn't say which files may be seen. */
export const placeOf = ({ id, library_id, isshowpdf, libidarr, priceclassId, ztlx }: Query, shows: 2 | ''): Place => ({
  id: String(id ?? ''),
  library_id: library_id || boundLibrary(),
  isshowpdf: isshowpdf || shows,
  libidarr: libidarr || '',
  priceclassId: priceclassId || '',
  ztlx: ztlx || '',
})

const found = ({ priceclassId, ztlx, isshowpdf, libidarr }: Place) =>
  ({ library_id: boundLibrary(), priceclass_id: priceclassId, ztlx, isshowpdf, libidarr, network: store.network })

/** What members collect, under its title. */
interface Collected {
  titlelang?: Text
  /** 2 in the member's collection */
  keep_type?: Id
  /** 2: the topic that led here can be bought as a whole. */
  ztisfree?: Id
  /** The id of its text, above 0. */
  iscontent?: Id
}

export interface Issue extends Collected {
  periodical_id: Id
  img?: string
  imgm?: string
  imgthumbm?: string
  /** Set when it has files. */
  annex?: unknown
  pageviews?: number
  number?: string
  issn?: string
  cn?: string
  price?: string
  dowload?: number
  supervisor_unitlang?: Text
  host_unitlang?: Text
  edit_publishinglang?: Text
  publishinglang?: Text
  editorlang?: Text
  deputy_editorlang?: Text
}

export const askIssue = (place: Place) => $httpsencrypt.post<Issue | null>('api/web/v3/periodical/webfind', { periodical_id: place.id, ...found(place) })

/* Newspapers */

export interface NewspaperOffice extends Passed {
  office_id: Id
  titlelang?: Text
  /** Its background picture, enciphered. */
  appbg?: string
}

export const askOffices = (condition: Params) => $httpsencrypt.post<NewspaperOffice[]>('api/web/v3/newspaperoffice/webindex', condition)

export interface LayoutRow extends Passed {
  layout_id: Id
  periodicalstitlelang?: Text
  edition?: Id
  titlelang?: Text
  time?: string
}

export const askLayouts = (condition: Params) => $httpsencrypt.post<LayoutRow[]>('api/web/v3/newspaperlayout/weblist', condition)

/** A page of a newspaper. */
export interface Layout extends Collected, Pick<CatalogueEntry, 'isannx' | 'original' | 'ispay' | 'isfree' | 'price'> {
  layout_id: Id
  /** The newspaper. */
  periodicals_id: Id
  periodicalstitlelang?: Text
  edition?: Id
  time?: string
  responsibility_editorlang?: Text
  art_editorlang?: Text
  proofreadlang?: Text
  typesettinglang?: Text
}

export const askLayout = (place: Place) => $httpsencrypt.post<Layout | null>('api/web/v3/newspaperlayout/webfind', { id: place.id, ...found(place) })

/* Articles and papers */

export interface Entry extends CatalogueEntry {
  /** 4 a paper, else an article */
  type?: Id
  name_lang?: Text
  authorlang?: Texts
  authors?: { author_id: Id, name_lang?: Texts }[]
  /** The kind of a paper. */
  lwlxinfo?: { name_lang?: Text } | null
  keywordlang?: Text
  summarylang?: Text
  sourcelang?: Text
  year?: Id
  dowload?: Id
  quotations?: Id
  img?: string
  imgm?: string
  iscontent?: Id
  ztisfree?: Id
}

export const askEntry = (place: Place) => $httpsencrypt.post<Entry | null>('api/web/v3/directory/find', { directory_id: place.id, ...found(place) })
