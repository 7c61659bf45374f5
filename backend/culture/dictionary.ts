/*
 * Answers dictionary searches with entries built once on load from the word list, and serves their
 * recordings and films. Each word yields a Mongolian and a Chinese entry, whose explanations come
 * from a dictionary, a long meaning if there is one, and an example sentence if one is found.
 * lookUp picks entries by title and trims the explanations to the wanted language. The media
 * handlers get only an id, so the numbering in entries and the checks in soundOf and filmOf must
 * stay in step.
 */
import { findBook } from '../books/data/books'
import { passages } from '../books/data/passages'
import { number, paged, refuse, text, type Bilingual, type Call, type Endpoint, type Endpoints } from '../endpoint'
import { view } from '../made/pictures'
import { film, sound } from '../made/sound'
import { seal } from '../protocol'
import type { Resources } from '../resources'
import { has } from '../search'
import { filmed, meanings, scenesOf, words, type Word } from './data/dictionary'

type Language = 'mn' | 'zh' | 'en'
type Texts = Partial<Record<Language, string>>

const spoken = (resources_id: number, name: string, voratime: string) => [{ resources_id, name: `${name}.mp3`, voratime }]

/** The sentences of the sample books that have their like in the other language. */
const sentences = passages.flatMap(({ mn, zh }) => {
  // Each match runs up to and including a full stop, so text after the last one is dropped. No
  // match at all gives an empty list instead of null.
  const [said, told] = [mn.match(/[^᠃]+᠃/gu) ?? [], zh.match(/[^。]+。/gu) ?? []]
  // Sentences are paired by position, which makes sense only for equal counts; with 5 against 4,
  // the whole passage is left out.
  return said.length === told.length ? said.map((sentence, index) => ({ mn: sentence.trim(), zh: told[index] ?? '' })) : []
})
/**
 * \s covers the narrow space U+202F, so a noun followed by a suffix still counts as a whole word.
 * Chinese has no such gaps, hence the plain includes there.
 */
const exampleOf = ({ mn, zh }: Word) => sentences.find((sentence) => sentence.mn.split(/[\s᠂᠃]/u).includes(mn) && sentence.zh.includes(zh))

/** Dictionaries in both languages and in one, and the novel that examples come from. */
const dictionaries = [42, 44, 45]
const novel = 7

/** What a book says of a word, and on which page. */
function explanation(contentlang: Texts, yinbiaolang: Texts = {}, [id, page]: [id?: number, page?: number] = []) {
  // Without an id, or with an unknown one, the book fields stay empty; the long meanings, which
  // name no book, use this.
  const { book_id = '', namelang = { mn: '', zh: '' } } = findBook(id) ?? {}
  return {
    yinbiaolang, contentlang, conimgs: [], convideos: [], conaudios: [] as ReturnType<typeof spoken>,
    book_id, bookmun: text(page), form_namelang: namelang, book_language: (['mn', 'zh'] as const).filter((lang) => namelang[lang]),
  }
}

function explain(word: Word, at: number, lang: 'mn' | 'zh') {
  const { mn, zh, en, latin, pinyin } = word
  const meaning = meanings[zh]
  const example = exampleOf(word)
  // The horse, at position 21, gets dictionaries[21 % 3] = 42 and page 12 + 63 = 75; an example
  // would be on page 41 of the novel, with recording 22.
  return [
    explanation(lang === 'mn' ? { zh, en } : { mn, en }, lang === 'mn' ? { zh: pinyin } : { mn: latin }, [dictionaries[at % dictionaries.length], 12 + at * 3]),
    ...meaning ? [explanation(meaning)] : [],
    ...example ? [{ ...explanation(example, {}, [novel, 20 + at]), conaudios: spoken(at + 1, lang === 'mn' ? 'ᠵᠢᠱᠢᠶ\u180Eᠡ' : '例句', '00:20') }] : [],
  ]
}

/** Every word stands in the dictionary twice: under its Mongolian and under its Chinese head. */
const entries = (['mn', 'zh'] as const).flatMap((lang) => words.map((word, at) => ({
  lang,
  title: word[lang],
  imgs: (scenesOf[word.zh] ?? []).map((scene) => seal(view(`dictionary/${at}-${scene}`, scene))),
  videos: filmed.includes(word.zh) ? [{ resources_id: at + 1, videopic: seal(view(`dictionary/film-${at}`)) }] : [],
  audios: spoken(1000 + at * 2 + (lang === 'mn' ? 0 : 1), word[lang], '00:08'),
  child: explain(word, at, lang),
})))

/** What is said in one language, or in all. */
const saidIn = (texts: Texts, language: string) => Object.fromEntries(Object.entries(texts).filter(([lang]) => !language || lang === language))

/** The word itself goes before those that only hold it. */
function lookUp({ params }: Call) {
  const [sought, language, explained] = [params.title, params.language, params.conlanguage].map(text)
  // A blank title finds nothing rather than the whole dictionary.
  const found = entries.filter(({ lang, title }) => lang === language && sought?.trim() && has({ mn: title, zh: '' }, sought))
    .toSorted((one, other) => one.title.length - other.title.length)
  // Without conlanguage all texts stay. Otherwise explanations with no text left are dropped,
  // though the entry itself remains.
  return paged(found.map(({ child, ...entry }) => ({
    ...entry, child: child.map((one) => ({ ...one, contentlang: saidIn(one.contentlang, explained ?? '') })).filter(({ contentlang }) => Object.keys(contentlang).length),
  })), params)
}

const languages: { alis: Language, name_lang: Bilingual }[] = [
  { alis: 'mn', name_lang: { mn: 'ᠮᠣᠩᠭᠣᠯ ᠬᠡᠯᠡ', zh: '蒙古语' } },
  { alis: 'zh', name_lang: { mn: 'ᠬᠢᠲᠠᠳ ᠬᠡᠯᠡ', zh: '汉语' } },
  { alis: 'en', name_lang: { mn: 'ᠠᠩᠭᠯᠢ ᠬᠡᠯᠡ', zh: '英语' } },
]

export const dictionaryRoom: Endpoints = {
  'api/web/v3/dictdata/listnew': lookUp,
  'api/base/v3/datadictionary/index': () => languages,
  'api/web/v3/bookdatadictionary/index': ({ params }) => (params.type === 'fylanguage' ? languages : []),
}

/**
 * Example recordings are numbered from 1 and spoken heads from 1000, so the id alone tells the
 * length. This holds while there are fewer than 1000 words.
 */
const soundOf: Endpoint = ({ params }) => seal(sound(`dictionary/${text(params.id)}`, number(params.id) < 1000 ? '00:20' : '00:08'))
const filmOf: Endpoint = ({ params }) => {
  // Film ids are positions plus one; 0, a number past the list or NaN finds no word and is
  // refused.
  if (!words[number(params.id) - 1]) throw refuse({ mn: 'ᠸᠢᠳᠢᠣ\u180B ᠦᠭᠡᠢ', zh: '没有这段视频' }, 400)
  return seal(film)
}

export const dictionaryMedia: Resources = {
  DictPreface: { Audio: soundOf, Video: filmOf },
  DictContent: { Audio: soundOf, Video: filmOf },
}
