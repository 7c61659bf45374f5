/*
 * Translates text by looking it up in a fixed list of known phrases, and keeps translations that
 * readers save. The two halves are separate: translate never reads the saved ones. What savefy
 * writes is read by find and by translationsOf, and all three build the key with nameOf, so a
 * change to its form must serve them all.
 */
import { books, findBook } from '../books/data/books'
import { sentences } from '../books/data/introductions'
import { passages } from '../books/data/passages'
import { text, type Call, type Endpoints } from '../endpoint'
import { state, type World } from '../world'

type Language = 'mn' | 'zh' | 'en'

/** What the stand-in can say in other languages. */
const phrases: Partial<Record<Language, string>>[] = [
  ...Object.values(sentences),
  ['ᠰᠠᠶᠢᠨ ᠪᠠᠶᠢᠨ\u180Eᠠ ᠤᠤ', '你好', 'Hello'],
  ['ᠪᠠᠶᠠᠷᠯᠠᠯ\u180Eᠠ', '谢谢', 'Thank you'],
  ['ᠨᠣᠮ', '书', 'book'],
  ['ᠷᠣᠮᠠᠨ ᠦᠯᠢᠭᠡᠷ', '小说 草原', 'novels, the steppe'],
  ['ᠰᠢᠯᠦᠭ', '诗歌', 'poetry'],
  ['ᠲᠤᠤᠯᠢ', '史诗 民间文学', 'epics, folk literature'],
  ['ᠲᠡᠦᠬᠡ', '历史 民族史', 'history'],
  ['ᠵᠠᠩ ᠦᠢᠯᠡ', '民俗 文化', 'customs, culture'],
  ['ᠬᠡᠯᠡ ᠪᠢᠴᠢᠭ', '语言 文字', 'language, writing'],
  ['ᠬᠥᠭᠵᠢᠮ', '音乐 艺术', 'music, art'],
  ['ᠮᠣᠩᠭᠣᠯ ᠡᠮᠨᠡᠯᠭᠡ', '蒙医 健康', 'Mongolian medicine, health'],
  ['ᠬᠡᠦᠬᠡᠳ', '少儿 故事', 'children, stories'],
  ['ᠪᠠᠶᠢᠭᠠᠯᠢ ᠮᠠᠯ', '自然 畜牧', 'nature, herding'],
].map(([mn, zh, en]) => ({ mn, zh, en }))

/**
 * The first match wins, so phrases go before passages and passages before book titles. An entry
 * that lacks the wanted language counts as unknown.
 */
const known = [...phrases, ...passages, ...books.map(({ namelang }) => namelang)] as Partial<Record<Language, string>>[]

/** Says openly that nobody translated it. */
const marks: Record<Language, string> = { mn: 'ᠣᠷᠴᠢᠭᠤᠯᠭ\u180Eᠠ᠄ ', zh: '【译】', en: '[translation] ' }

/** Line by line and sentence by sentence, as far as it is known; the rest comes back as it was, marked. */
function translate(from: string, from_lang: Language, to_lang: Language): string {
  // Equal languages and blank text come back without a mark, which also keeps empty lines intact
  // when a text is split into lines.
  if (from_lang === to_lang || !from.trim()) return from
  const whole = known.find((phrase) => phrase[from_lang] === from.trim())?.[to_lang]
  if (whole) return whole
  if (from.includes('\n')) return from.split('\n').map((line) => translate(line, from_lang, to_lang)).join('\n')
  // The closing mark stays with its sentence, so 你好。 does not match an entry 你好. One unknown
  // sentence is enough to return the whole line marked. The length is tested because every is true
  // for an empty array, as for a line of nothing but full stops.
  const translated = (from.match(/[^。！？᠃]+[。！？᠃]?/gu) ?? []).map((sentence) => known.find((phrase) => phrase[from_lang] === sentence.trim())?.[to_lang])
  return translated.every(Boolean) && translated.length ? translated.join(to_lang === 'en' ? ' ' : '') : marks[to_lang] + from
}

interface Place {
  model: unknown
  id: unknown
  /** "fysubject", "fycontent" */
  key: unknown
}

const stored = state(() => new Map<string, string>())
/**
 * Book, 12, fysubject and en give "Book/12/fysubject/en". Missing parts become empty text, so
 * numbers and strings from a request lead to the same key.
 */
const nameOf = ({ model, id, key }: Place, lang: unknown) => [model, id, key, lang].map(text).join('/')

/** In which languages a translation is stored. */
export const translationsOf = (world: World, place: Place) =>
  Object.fromEntries((['mn', 'zh', 'en'] as const).map((lang) => [lang, stored(world).has(nameOf(place, lang)) ? 1 : '']))

/** A book's own text, or a translation that a reader left for the next one. */
function storedText({ params, world }: Call) {
  const { model, id, key, relang } = params
  const book = model === 'Book' ? findBook(id) : undefined
  const lang = relang === 'mn' ? 'mn' : 'zh'
  // The keys subject and content read the book itself and never the stored translations, with
  // Chinese for any relang but mn. Other keys use relang as it was sent.
  if (key === 'subject') return book?.subjectlang[lang] ?? ''
  if (key === 'content') return book?.contentlang[lang] ?? ''
  return stored(world).get(nameOf({ model, id, key }, relang)) ?? ''
}

const languages: Language[] = ['mn', 'zh', 'en']
/**
 * An unknown or missing language counts as Chinese; if both are missing, translate returns the
 * text unchanged.
 */
const languageOf = (value: unknown): Language => languages.find((lang) => lang === value) ?? 'zh'

export const translating: Endpoints = {
  'api/web/v3/fanyi/translate': ({ params }) => ({ to: translate(text(params.from), languageOf(params.from_lang), languageOf(params.to_lang)) }),
  'api/web/v3/fyfindsave/find': storedText,
  'api/web/v3/fyfindsave/savefy': ({ params, world }) => {
    stored(world).set(nameOf({ model: params.model, id: params.id, key: params.key }, params.relang), text(params.value))
    return null
  },
}
