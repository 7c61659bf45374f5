import { htmlFilter } from '@/core/language/text'
import { pick, type Picked, type Text } from '@/core/language/texts'
import type { Id, Lang } from '@/core/store/types'

/** A row of a book list as the back-end sends it; whatever is missing isn't drawn. */
export interface BookCell {
  book_id?: Id
  id?: Id
  /** Address of the cover; `imgm` is the encrypted one and goes first. */
  img?: string
  imgm?: string
  namelang?: Text
  authorlang?: Text
  presslang?: Text
  /** Where a row has them in one language only. */
  author?: string
  press_name?: string
  /** Markup. */
  contentlang?: Text
  publish_date?: string
  /** Number of PDF files. */
  annexcount?: Id
  /** 2: can be listened to. */
  isaudiobook?: Id
  /** 0: the library has no licence. */
  issq?: Id
  price?: Id
  discount_price?: Id
  magazineclasstitlelang?: Text
  issn?: string
  /** The number of a periodical's issue. */
  number?: string
  bar_code?: string
  start_time?: string
  return_time?: string
  end_time?: string
}

/** What a list tells of its rows. */
export type CellVariant = 'book' | 'ebook' | 'store' | 'magazine' | 'issue' | 'loan'

type LineName = 'content' | 'author' | 'press' | 'date' | 'class' | 'issn' | 'number' | 'barCode' | 'period'

const shown: Record<CellVariant, Record<Lang, LineName[]>> = {
  book: { mn: ['content', 'author', 'press', 'date'], zh: ['content', 'press', 'author', 'date'] },
  ebook: { mn: ['content', 'author', 'press', 'date'], zh: ['content', 'press', 'author', 'date'] },
  store: { mn: ['author', 'press'], zh: ['content', 'press', 'author', 'date'] },
  magazine: { mn: ['class', 'issn'], zh: ['press', 'class', 'date', 'issn'] },
  issue: { mn: ['author', 'press', 'date'], zh: ['number', 'press', 'author', 'date'] },
  loan: { mn: ['barCode', 'period'], zh: ['content', 'barCode', 'period', 'press', 'author', 'date'] },
}

const parser = new DOMParser()

/** The first words of a text that comes as markup. */
function opening(html: string): string {
  if (!/[<&]/.test(html)) return html.slice(0, 200)
  const text = parser.parseFromString(htmlFilter(html.slice(0, 4000)), 'text/html').body.textContent ?? ''
  return text.replace(/\s+/g, ' ').trim().slice(0, 200)
}

const plain = (text: Id | null | undefined, lang: Lang): Picked => ({ text: text ? String(text) : '', script: lang === 'mn' ? 'vlm_lang_mn' : '' })

const firstOf = (texts: Text[], lang: Lang) => pick(texts.find((text) => pick(text, lang).text), lang)

const lines: Record<LineName, { icon?: string, of: (row: BookCell, lang: Lang) => Picked }> = {
  content: { of: ({ contentlang }, lang) => {
    const { text, script } = pick(contentlang, lang)
    return { text: opening(text), script }
  } },
  author: { icon: 'iconguanyuwo', of: ({ authorlang, author }, lang) => firstOf([authorlang, author], lang) },
  press: { icon: 'iconchubanshe', of: ({ presslang, press_name }, lang) => firstOf([presslang, press_name], lang) },
  date: { icon: 'iconrili', of: ({ publish_date }, lang) => plain(publish_date, lang) },
  class: { of: ({ magazineclasstitlelang }, lang) => pick(magazineclasstitlelang, lang) },
  issn: { of: ({ issn }, lang) => plain(issn && `ISSN : ${issn}`, lang) },
  number: { icon: 'iconrili', of: ({ number }, lang) => plain(number, lang) },
  barCode: { icon: 'iconISBN', of: ({ bar_code }, lang) => plain(bar_code, lang) },
  period: { icon: 'iconshijian', of: ({ start_time, return_time, end_time }, lang) => plain(start_time && `${start_time} — ${return_time || end_time || ''}`, lang) },
}

/** The lines under a title that have something to say. */
export const linesOf = (row: BookCell, variant: CellVariant, lang: Lang) => shown[variant][lang]
  .map((name) => ({ name, icon: lines[name].icon, ...lines[name].of(row, lang) }))
  .filter(({ text }) => text)
