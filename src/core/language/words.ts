import type { Id } from '../store/types'

/** A word that shines in a text; with an id it is also a link that tells it. */
export interface Word {
  text: string
  id?: Id
}

export interface Part {
  text: string
  /** The word that stands here. */
  word?: Word
}

const escaped = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')

/** Cuts a text where the words stand, the longest first. */
function cutAtWords(text: string, words: Word[]): Part[] {
  const sought = new Map([...words].sort((one, other) => other.text.length - one.text.length).map((word) => [word.text, word]))
  // With its words caught, a split keeps them: every second part is one.
  return text.split(new RegExp(`(${[...sought.keys()].map(escaped).join('|')})`))
    .map((part, at) => (at % 2 ? { text: part, word: sought.get(part) } : { text: part }))
}

/** Cuts a text between its blanks: a whole word shines when a sought one is part of it. */
const cutAtBlanks = (text: string, words: Word[]): Part[] =>
  text.split(/( +)/).map((part) => ({ text: part, word: words.find((word) => part.includes(word.text)) }))

/** The parts of a text, with the words that stand in it; blanks and all else stay as they are. */
function findWords(text: string, words: Word[], whole = false): Part[] {
  const sought = words.filter((word) => word.text.trim())
  if (!text || !sought.length) return [{ text }]
  return (whole ? cutAtBlanks(text, sought) : cutAtWords(text, sought)).filter((part) => part.text)
}

/** What a reader searched for: in Mongolian each word of it, in Chinese the text as it stands. */
export const soughtWords = (keyword: string, lang: string): Word[] =>
  (lang === 'mn' ? keyword.split(' ') : [keyword]).map((text) => ({ text }))

/** A text in which the searched keyword shines. */
export const $dataLight = (text: string, lang: string, keyword: string) => findWords(text, soughtWords(keyword, lang), lang === 'mn')

function marked({ text, word }: Part): Node {
  if (!word) return document.createTextNode(text)
  const mark = document.createElement(word.id === undefined ? 'mark' : 'a')
  mark.textContent = text
  if (word.id !== undefined) mark.dataset.word = String(word.id)
  return mark
}

/** Marks the words in the text of sanitised markup, never inside a tag or a link. */
export function markWords(markup: DocumentFragment, words: Word[], whole = false) {
  const texts: Text[] = []
  const walker = document.createTreeWalker(markup, NodeFilter.SHOW_TEXT)
  while (walker.nextNode()) texts.push(walker.currentNode as Text)
  for (const text of texts) {
    const parts = findWords(text.data, words, whole)
    if (parts.some(({ word }) => word) && !text.parentElement?.closest('a')) text.replaceWith(...parts.map(marked))
  }
}
