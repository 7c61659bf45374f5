/*
 * Holds the shapes of songs, their classes and recordings, and the requests that fetch them. Lists
 * and classes are asked for first; a song's id then leads to askSong, which brings its record and
 * its recordings in one answer.
 */
import { $httpsencrypt, memberId, type Params } from '@/core/clients'
import { store } from '@/core/store'
import type { Id, Texts } from '@/core/store/types'
import { placeOf, type Place } from '../place'

export interface SongRow extends Place {
  song_base_id: Id
  titlelang?: Texts
  /** Lines, or markup. */
  wordlang?: Texts
}

export const askSongs = (condition: Params) => $httpsencrypt.post<SongRow[]>('api/web/v3/songbase/list', condition)

export interface SongClass {
  culture_type_id: Id
  /**
   * The label is called lang here, not titlelang as in the dictionary entries.
   */
  lang?: Texts
}

export const askSongClasses = (parent_id: unknown) => $httpsencrypt.post<SongClass[] | null>('api/web/v3/songbase/getClassify', { type: 1, parent_id })

export interface SongDictionaryEntry {
  folkart_data_dictionary_id: Id
  titlelang?: Texts
}

/** How songs are sung (leixing), and where (didai). */
export const askSongDictionary = (type: 'leixing' | 'didai') =>
  $httpsencrypt.post<SongDictionaryEntry[] | null>('api/web/v3/folkartdatadictionary/listsweb', { type, parent_id: 0 })

export interface SongRecord extends SongRow {
  authorlist?: { name?: Texts }[] | null
  authorlang?: Texts
  lyricistlang?: Texts
  composerlang?: Texts
  translatorlang?: Texts
}

/** A recording of a song. */
export interface SongFile {
  /**
   * Identifies the recording; song_base_id below is the song it belongs to, so several recordings
   * can share that one.
   */
  song_annex_id: Id
  song_base_id: Id
  url?: string
  voratime?: string
  filename?: string
  size?: Id
  price?: string
  /** 1 must be bought */
  ispay?: Id
  /** 2 has a price, by itself or with its topic */
  isfree?: Id
  ztisfree?: Id
  /** 2 a tune */
  lx?: Id
}

/**
 * Both parts can be missing or null, so check each before use.
 */
export interface SongAnswer {
  info?: SongRecord | null
  data?: SongFile[] | null
}

/**
 * The query's id is sent as song_base_id, and a missing libidarr or library_id goes out as an
 * empty string.
 */
export const askSong = (query: Params) => $httpsencrypt.post<SongAnswer | null>('api/web/v3/songannex/list', {
  song_base_id: query.id, priceclass_id: query.priceclassId || '', lang: store.lang, member_id: memberId() || null, ...placeOf(query),
})
