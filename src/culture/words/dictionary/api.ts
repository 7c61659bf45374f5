import { $httpsencrypt, succeeded, type Params } from '@/core/clients'
import type { Bilingual, Id, Lang, Texts } from '@/core/store/types'
import type { Choice } from '@/shell/widgets/choices'

/** What can be seen and heard of a word or of its explanation; addresses are encrypted, or asked for when they are needed. */
export interface WordMedia {
  pictures?: string[] | null
  films?: { resources_id: Id, videopic?: string }[] | null
  sounds?: { resources_id: Id, name?: string | null, voratime?: string }[] | null
}

/** Texts by language, in the order in which they are told. */
type Told = Record<string, string | null> | null

export interface Explanation {
  yinbiaolang?: Told
  contentlang?: Told
  conimgs?: WordMedia['pictures']
  convideos?: WordMedia['films']
  conaudios?: WordMedia['sounds']
  /** The book that says so, the languages that it is there in, and a number behind its name. */
  book_id?: Id | null
  book_language?: Lang[] | null
  form_namelang?: Texts
  bookmun?: Id | null
}

export interface WordEntry {
  title?: string
  imgs?: WordMedia['pictures']
  videos?: WordMedia['films']
  audios?: WordMedia['sounds']
  child?: Explanation[] | null
}

interface Language {
  alis: Id
  name_lang?: Partial<Bilingual>
}

export const lookUp = (condition: Params) => $httpsencrypt.post<WordEntry[]>('api/web/v3/dictdata/listnew', condition)

export const askLanguages = () => $httpsencrypt.post<Language[] | null>('api/base/v3/datadictionary/index')
export const languageChoices = (languages: readonly Language[]): Choice[] => languages.map(({ alis, name_lang }) => ({ value: alis, label: name_lang }))

/** Words are found in two of them, and explained in a third as well. */
export const headLanguages = ['mn', 'zh']
export const explainingLanguages = [...headLanguages, 'en']
export const among = (languages: readonly Choice[], wanted: readonly string[]) => languages.filter(({ value }) => wanted.includes(String(value)))

const languagesAmong = (wanted: readonly string[]) => async (): Promise<Choice[] | null> => {
  const reply = await askLanguages()
  if (!succeeded(reply)) return null
  return Array.isArray(reply.data) ? among(languageChoices(reply.data), wanted) : []
}
/** In which languages words are found, and explained. */
export const wordLanguages = languagesAmong(headLanguages)
export const meaningLanguages = languagesAmong(explainingLanguages)
