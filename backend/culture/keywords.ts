/*
 * Lists keywords and finds the passages in which a chosen one stands. Passages are gathered from
 * books, questions, songs and drugs into one common shape, on first use, and then kept in known.
 * relatedTo searches that list by plain text and drops repeats. Their order matters, because the
 * first of several equal passages is the one that stays.
 */
import { beginningOf, everyChapter } from '../books/catalogue'
import { number, paged, text, type Bilingual, type Endpoints } from '../endpoint'
import { songs } from '../media/data/songs'
import { drugs } from '../medicine/data/drugs'
import { has } from '../search'
import { words } from './data/dictionary'
import { questions } from './data/questions'

/** A passage in which keywords stand. */
interface Passage {
  /** 1 book, 2 question, 3 song, 4 drug */
  from: 1 | 2 | 3 | 4
  /**
   * Its meaning depends on from: a chapter's directory_id, a stem_id, a song_base_id or a
   * mongolian_medicine_id.
   */
  table_keyid: number
  /** What the matched record belongs to. */
  primary_table_keyid: number | null
  info: { contentlang: Bilingual, titlelang: Bilingual }
  primary_info: { titlelang: Bilingual } | null
}

const passage = (from: Passage['from'], table_keyid: number, titlelang: Bilingual, contentlang: Bilingual): Passage =>
  ({ from, table_keyid, primary_table_keyid: null, info: { contentlang, titlelang }, primary_info: null })

/**
 * Only chapters have an owner, so the book's id and title are added over the nulls that passage()
 * sets.
 */
const inBooks = () => everyChapter().filter(({ item }) => item.kind === 1).flatMap((chapter) => beginningOf(chapter).map((contentlang): Passage => ({
  ...passage(1, chapter.directory_id, chapter.title, contentlang), primary_table_keyid: chapter.item.id, primary_info: { titlelang: chapter.item.title },
})))

const verses = (words: string) => words.split('\n\n')
const inSongs = () => songs.flatMap(({ song_base_id, titlelang, wordlang }) => {
  // Verses are parted by a blank line and paired by position. A Chinese verse without a Mongolian
  // partner gets an empty one.
  const [mn, zh] = [verses(wordlang.mn), verses(wordlang.zh)]
  return zh.map((verse, at) => passage(3, song_base_id, titlelang, { mn: (mn[at] ?? '').replaceAll('\n', '<br>'), zh: verse.replaceAll('\n', '<br>') }))
})

const inQuestions = () => questions.map(({ stem_id, titlelang, answer }) => passage(2, stem_id, titlelang, answer))

const saidOfDrugs: Record<string, Bilingual> = {
  红花: { mn: 'ᠭᠦᠷᠭᠦᠮ\u202Fᠦᠨ ᠴᠡᠴᠡᠭ ᠤᠯᠠᠭᠠᠨ ᠥᠩᠭᠡ\u202Fᠲᠡᠢ᠃', zh: '取花入药，花色红，晒干后研成细末。' },
  甘草: { mn: 'ᠴᠢᠬᠢᠷ ᠡᠪᠡᠰᠦ\u202Fᠪᠡᠷ ᠴᠠᠢ ᠴᠢᠨᠠᠵᠤ ᠤᠤᠭᠤᠳᠠᠭ᠃', zh: '味甜，草原上常用它的根煮茶。' },
}
const inDrugs = () => drugs.flatMap(({ mongolian_medicine_id, namelang }) => {
  // Drugs without a text in the table above give no passage.
  const said = saidOfDrugs[namelang.zh]
  return said ? [passage(4, mongolian_medicine_id, namelang, said)] : []
})

const languages = ({ info: { contentlang: { mn, zh } } }: Passage) => (mn && zh ? 2 : 1)

/**
 * Filled by the first request and not renewed, so later changes in the sources don't show.
 */
let known: Passage[] | undefined
/** Those in both languages go before others that say the same. */
const passages = () => (known ??= [...inBooks().toSorted((one, other) => languages(other) - languages(one)), ...inQuestions(), ...inSongs(), ...inDrugs()])

/**
 * The last keyword is not in the dictionary and has no Mongolian form.
 */
const keywords = [...words, { mn: '', zh: '蒙古包' }].map(({ mn, zh }, at) => ({ keywords_id: at + 1, titlelang: { mn, zh } }))

type Keyword = typeof keywords[number]

/** Each passage once, however many works it stands in. */
function relatedTo({ titlelang: { mn, zh } }: Keyword): Passage[] {
  // The check on mn is needed because includes('') is true of every text; that last keyword would
  // otherwise match everything.
  const found = passages().filter(({ info: { contentlang } }) => contentlang.zh.includes(zh) || (mn && contentlang.mn.includes(mn)))
  const told = new Set<string>()
  return found.filter(({ info: { contentlang: { mn, zh } } }) => {
    // A passage is a repeat if either text was seen before; empty texts don't count, or all
    // one-language passages would be repeats of each other. After { mn: A, zh: B }, a passage with
    // only B is dropped.
    const isNew = ![mn, zh].some((one) => one && told.has(one))
    told.add(mn).add(zh)
    return isNew
  })
}

export const keywordRoom: Endpoints = {
  'api/web/v1/knowledgedatarelation/indexweb': ({ params }) => paged(keywords.filter(({ titlelang }) => has(titlelang, text(params.title))), params),
  'api/web/v1/knowledgedatarelation/listweb': ({ params }) => {
    const keyword = keywords.find(({ keywords_id }) => keywords_id === number(params.keywords_id))
    return paged(keyword ? relatedTo(keyword) : [], params)
  },
}
