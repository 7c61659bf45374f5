import { $http, $httpsencrypt, succeeded, type Params } from '@/core/clients'
import type { Text } from '@/core/language/texts'
import { store } from '@/core/store'
import type { Id, Lang } from '@/core/store/types'
import type { BookCell } from '@/shell/widgets/bookCell'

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

/** Asked for once a run; what couldn't be had is asked for again the next time. */
async function askClasses(kept: 'periodicalList' | 'initialListMn' | 'initialListZh', path: string, params?: Params): Promise<MagazineClass[]> {
  if (!store[kept].length) {
    const reply = await $http.get<ClassAnswer[] | null>(path, { params })
    if (succeeded(reply) && reply.data) store[kept] = reply.data
  }
  return (store[kept] as ClassAnswer[]).map(({ id, magazineclass_id, titlelang }) => ({ id: magazineclass_id ?? id ?? '', label: titlelang }))
}

export const askMagazineClasses = () => askClasses('periodicalList', 'api/web/v1/MagazineClass/index')

export const askKeywords = (lang: Lang) => askClasses(lang === 'mn' ? 'initialListMn' : 'initialListZh', 'api/web/v1/Magazine/keywordlist', { type: lang })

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
