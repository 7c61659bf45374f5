/*
 * Describes the member's record lists and turns the lines of the back-end into rows that can be
 * opened. The table ties a route to a source and to the kinds of item it shows. rowOf stamps a
 * line with its kind and with the field names of a book cell, and placeOf later reads that kind to
 * find the screen and the ids it needs. Both take the language, because Mongolian lists drop some
 * lines and Mongolian screens get one more id.
 */
import type { Place } from '@/core/navigation/router'
import type { RoutePath } from '@/core/navigation/routes'
import { things, type Thing } from '@/core/navigation/things'
import { pick, type Text } from '@/core/language/texts'
import { $t } from '@/core/language/messages'
import type { Bilingual, Id, Lang } from '@/core/store/types'
import type { BookCell } from '@/shell/widgets/bookCell'

/** Where the rows come from: what the member collected, read, has borrowed, has reserved, and ever borrowed. */
export type Source = 'collected' | 'read' | 'borrowed' | 'reserved' | 'returned'

/** 1 books, 2 periodicals, 3 newspapers */
export type Kind = 1 | 2 | 3

export interface RecordList {
  source: Source
  /** Several stand behind tabs. */
  kinds: Kind[]
}

/**
 * One array shared by the lists that show all three kinds, so it must not be changed in place.
 */
const all: Kind[] = [1, 2, 3]

/**
 * Nine lists, then the same nine in the same order under paths ending in zh. The language is no
 * part of the list itself.
 */
export const recordLists: [path: RoutePath, name: string, list: RecordList][] = [
  ['/CollectRecord', 'CollectRecordName', { source: 'collected', kinds: all }],
  ['/Collected', 'book_collected', { source: 'collected', kinds: [1] }],
  ['/Collected_Periodical', 'book_collected', { source: 'collected', kinds: [2] }],
  ['/ReadedRecord', 'ReadedRecordName', { source: 'read', kinds: all }],
  ['/Readed', 'Readed', { source: 'read', kinds: [1] }],
  ['/Readed_Periodical', 'Reded_periodical', { source: 'read', kinds: [2] }],
  ['/borrowing', 'book_borrowing', { source: 'borrowed', kinds: [1] }],
  ['/reservation', 'book_reservation', { source: 'reserved', kinds: [1] }],
  ['/borrowdata', 'borrowdata', { source: 'returned', kinds: [1] }],

  ['/CollectRecordzh', 'CollectRecordNamezh', { source: 'collected', kinds: all }],
  ['/Collectedzh', 'Collectedzh', { source: 'collected', kinds: [1] }],
  ['/Collected_Periodicalzh', 'Collected_Periodicalzh', { source: 'collected', kinds: [2] }],
  ['/ReadedRecordzh', 'ReadedRecordNamezh', { source: 'read', kinds: all }],
  ['/Readedzh', 'Readedzh', { source: 'read', kinds: [1] }],
  ['/Readed_Periodicalzh', 'Readed_Periodicalzh', { source: 'read', kinds: [2] }],
  ['/borrowingzh', 'Borrowingzh_name', { source: 'borrowed', kinds: [1] }],
  ['/reservationzh', 'Reservationzh_name', { source: 'reserved', kinds: [1] }],
  ['/borrowdatazh', 'borrowdatazh_name', { source: 'returned', kinds: [1] }],
]

/**
 * Only these two sources have lists of several kinds and so need names for tabs; the other sources
 * give undefined here.
 */
export const tabTexts: Partial<Record<Source, Record<Kind, Bilingual>>> = {
  collected: {
    1: { mn: $t('m.book_collect_record'), zh: '书籍收藏记录' },
    2: { mn: $t('m.journal_collect_record'), zh: '期刊收藏记录' },
    3: { mn: $t('m.newspapers_collect_record'), zh: '报刊收藏记录' },
  },
  read: {
    1: { mn: $t('m.book_readed_record'), zh: '书籍阅读记录' },
    2: { mn: $t('m.journal_readed_record'), zh: '期刊阅读记录' },
    3: { mn: $t('m.newspapers_readed_record'), zh: '报刊阅读记录' },
  },
}

/** A line of a record as the back-end sends it: of a book, of an issue of a periodical, of a page of a newspaper. */
export interface MemberRecordLine {
  book_id: Id
  member_id?: Id
  type?: Id
  library_id?: Id
  library_lx?: Id
  content_id?: Id
  user_count_id?: Id
  name_lang?: Text
  author_lang?: Text
  press_name_lang?: Text
  content_lang?: Text
  editorlang?: Text
  publishinglang?: Text
  periodicalstitlelang?: Text
  edition?: string
  titlelang?: Text
  time?: string
}

export type RecordRow = MemberRecordLine & BookCell & { kind: Kind }

/** Null for what the library no longer has: Mongolian lists leave it out. */
export function rowOf(line: MemberRecordLine, kind: Kind, lang: Lang): RecordRow | null {
  // Number treats a missing id, 0 and "0" alike. A newspaper line is kept whatever its book_id,
  // since it goes by its title.
  if (lang === 'mn' && kind !== 3 && !Number(line.book_id)) return null
  const { name_lang, author_lang, press_name_lang, content_lang, editorlang, publishinglang } = line
  // The second field stands in only when the first is null or undefined; an empty string stays as
  // it is. The spread keeps the original fields as well, and placeOf depends on the ids among
  // them.
  return { ...line, kind, namelang: name_lang, authorlang: author_lang ?? editorlang, presslang: press_name_lang ?? publishinglang, contentlang: content_lang }
}

const details: Record<Kind, Thing> = { 1: things.book, 2: things.periodical, 3: things.newspaper }

/** The screen of a row's item; a row without a name has none. */
export function placeOf({ kind, book_id: id, content_id, user_count_id, library_id, library_lx, namelang, titlelang }: RecordRow, lang: Lang): Place | null {
  // A newspaper row is named by titlelang, which rowOf passes on unchanged; the other kinds use
  // the namelang that rowOf has set.
  if (!pick(kind === 3 ? titlelang : namelang, lang).text) return null
  // The id of the text sits in another field for each kind, yet goes out as content_id. In
  // Mongolian a periodical with user_count_id 7 gets content_id 7; in Chinese it gets only its id,
  // while a book gets library_id and library_lx in either language.
  const text = { 1: content_id, 2: user_count_id, 3: undefined }[kind]
  return {
    path: details[kind][lang],
    query: { id, ...(lang === 'mn' && kind !== 3 ? { content_id: text } : {}), ...(kind === 1 ? { library_id, library_lx } : {}) },
  }
}
