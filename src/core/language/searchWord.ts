import type { Lang } from '../store/types'

/** Case and particle suffixes, written apart from their word. */
const suffixes = [
  'ᠵᠢᠨ', '᠊ᠤᠨ', '᠊ᠦ', 'ᠳ\u180Bᠤ\u180C', 'ᠲᠤ\u180C', 'ᠶ\u180Bᠢ', '᠊ᠢ', 'ᠠ\u180Bᠴᠠ', 'ᠲᠠᠢ', 'ᠪᠠᠷ', 'ᠵᠢᠠᠷ', 'ᠪᠡᠨ', 'ᠵᠢᠠᠨ',
  'ᠳ\u180Bᠦ\u180Dᠷ', 'ᠲᠤᠷ', '᠊ᠤᠤ', 'ᠢᠨ', '\u180Eᠤᠨ', '\u180Eᠤ', '\u180Eᠢ', 'ᠵᠢ', '\u180Eᠳᠤ', '\u180Eᠲᠤ', '\u180Eᠲᠠᠢ', '\u180Eᠡᠴᠡ',
  '\u180Eᠪᠡᠷ', '\u180Eᠢᠶᠡᠨ', '\u180Eᠪᠡᠨ', '\u180Eᠢᠶᠡᠷ', '\u180Eᠳᠤᠷ', '\u180Eᠲᠤᠷ', 'ᠤᠨ', 'ᠪᠠᠨ', 'ᠤᠳ', 'ᠦᠦ', 'ᠶᠢᠨ', '\u180Eᠳ\u180Bᠦ\u180D',
  'ᠶᠢ', '\u180Eᠪᠠᠷ', '\u180Eᠪᠠᠨ',
]

// JavaScript's \s is the same set of blanks; the vowel separator isn't one of them.
const longestFirst = [...suffixes].sort((a, b) => b.length - a.length).join('|')
const apart = new RegExp(`\\s+(?:${longestFirst})(?=[\\s-]|$)`, 'g')

/**
 * The search word that the back-end expects from what was typed in a Mongolian search box:
 * whole suffixes go, and one blank stands between words. A word that only begins like a suffix stays whole.
 */
export function $getOnBlur(text: string | null | undefined): string | undefined {
  if (!text) return undefined
  return text.trim().replace(apart, '-').split(/[\s-]+/).filter(Boolean).join(' ')
}

/** What was typed in the search box of a list, as the back-end looks it up. */
export const searchWord = (typed: string, lang: Lang) => (lang === 'mn' ? $getOnBlur(typed) ?? '' : typed.trim())
