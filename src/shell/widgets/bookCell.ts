import { $t } from '@/core/language/messages'
import { U2M } from '@/core/language/mongolian'
import { plainText } from '@/core/language/text'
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
  /** A periodical's issue: its number, and who stands behind it. */
  number?: string
  host_unitlang?: Text
  editorlang?: Text
  deputy_editorlang?: Text
  bar_code?: string
  start_time?: string
  return_time?: string
  end_time?: string
}

/** What a list tells of its rows. */
export type CellVariant = 'book' | 'ebook' | 'store' | 'magazine' | 'issue' | 'loan'

type LineName = 'content' | 'author' | 'press' | 'date' | 'class' | 'issn' | 'number' | 'host' | 'editor' | 'deputy' | 'barCode' | 'period'

const shown: Record<CellVariant, Record<Lang, LineName[]>> = {
  book: { mn: ['content', 'author', 'press', 'date'], zh: ['content', 'press', 'author', 'date'] },
  ebook: { mn: ['content', 'author', 'press', 'date'], zh: ['content', 'press', 'author', 'date'] },
  store: { mn: ['author', 'press'], zh: ['content', 'press', 'author', 'date'] },
  magazine: { mn: ['class', 'issn'], zh: ['press', 'class', 'date', 'issn'] },
  issue: { mn: ['number', 'host', 'editor', 'deputy'], zh: ['number', 'press', 'author', 'date'] },
  loan: { mn: ['barCode', 'period'], zh: ['content', 'barCode', 'period', 'press', 'author', 'date'] },
}

/** The first words of a text that comes as markup. */
const opening = (html: string) => plainText(html.slice(0, 4000)).slice(0, 200)

const plain = (text: Id | null | undefined, lang: Lang): Picked => ({ text: text ? String(text) : '', script: lang === 'mn' ? 'vlm_lang_mn' : '' })

const firstOf = (texts: Text[], lang: Lang) => pick(texts.find((text) => pick(text, lang).text), lang)

interface Line {
  icon?: string
  /** Tells lines apart that look alike; only the Mongolian issues have them. */
  label?: string
  of: (row: BookCell, lang: Lang) => Picked
}

const lines: Record<LineName, Line> = {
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
  host: { icon: 'iconzuzhi', label: 'ᠡᠷᠬᠢᠯᠡᠭᠰᠡᠨ ᠨᠢᠭᠡᠴᠢ', of: ({ host_unitlang }, lang) => pick(host_unitlang, lang) },
  editor: { icon: 'iconguanyuwo', label: $t('m.chief_editor'), of: ({ editorlang }, lang) => pick(editorlang, lang) },
  deputy: { icon: 'iconguanyuwo', label: $t('m.deputy_chief_editor'), of: ({ deputy_editorlang }, lang) => pick(deputy_editorlang, lang) },
  barCode: { icon: 'iconISBN', of: ({ bar_code }, lang) => plain(bar_code, lang) },
  period: { icon: 'iconshijian', of: ({ start_time, return_time, end_time }, lang) => plain(start_time && `${start_time} — ${return_time || end_time || ''}`, lang) },
}

/** The lines under a title that have something to say. */
export const linesOf = (row: BookCell, variant: CellVariant, lang: Lang) => shown[variant][lang]
  .map((name) => ({ name, icon: lines[name].icon, label: U2M(lines[name].label ?? ''), ...lines[name].of(row, lang) }))
  .filter(({ text }) => text)
