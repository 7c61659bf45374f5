import { U2M } from './mongolian'
import { store } from '../store'
import { plainText } from './text'
import type { Lang, Texts } from '../store/types'

export interface Picked {
  text: string
  /** How the text runs inside a screen of the asked language. */
  script: 'vlm_lang_mn' | 'vlm_su' | ''
}

/** A text of the back-end: in both languages, or in one that its letters tell. Numbers lie in a Mongolian line. */
export type Text = string | Texts

const mongolian = /[\u1800-\u18AF]/
const chinese = /[\u3400-\u9FFF]/

/**
 * The text of a bilingual field in the wanted language, else in another. In a Mongolian screen a Chinese text
 * stands upright inside the vertical line.
 */
export function pick(texts: Text, lang: Lang = store.lang): Picked {
  if (typeof texts === 'string') return pick(chinese.test(texts) && !mongolian.test(texts) ? { zh: texts } : { mn: texts }, lang)
  const { mn = '', zh = '', en = '' } = texts ?? {}
  if (lang === 'zh') return { text: zh || mn || en || '', script: '' }
  return mn || !(zh || en) ? { text: U2M(mn), script: 'vlm_lang_mn' } : { text: zh || en, script: 'vlm_su' }
}

/** The same for a name, which may hold markup: its words alone. */
export function pickWords(texts: Text, lang: Lang): Picked {
  const { text, script } = pick(texts, lang)
  return { text: plainText(text), script }
}

/** The same text as it is kept, to be drawn elsewhere. */
export const inOrder = (texts: Texts, lang: Lang): string =>
  (lang === 'mn' ? texts?.mn || texts?.zh : texts?.zh || texts?.mn) ?? ''

/** What a screen says of its own, in its language: `text('ᠨᠣᠮ', '书')`. */
export const wordsIn = (lang: Lang) => (mn: string, zh: string) => pick({ mn, zh }, lang).text
