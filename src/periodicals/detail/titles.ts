import { plainText } from '@/core/language/text'
import type { Lang, Texts } from '@/core/store/types'

/** What stands between a title and its author, where a list has them in one text. */
const separators: Record<Lang, string> = { mn: '\u1801', zh: '……' }

interface Signed {
  titlelang?: Texts
  authorlang?: Texts
}

/** The title and the author in one language; an author of his own goes before the one behind the title. */
export function signedTitle({ titlelang, authorlang }: Signed, lang: Lang): { title: string, author: string } {
  const whole = plainText(titlelang?.[lang] ?? '')
  const at = whole.lastIndexOf(separators[lang])
  const behind = at > 0 ? whole.slice(at + separators[lang].length).trim() : ''
  return { title: behind ? whole.slice(0, at).trim() : whole, author: authorlang?.[lang] || behind }
}
