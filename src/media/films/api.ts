import { $http, $httpsencrypt, memberId, type Params } from '@/core/clients'
import type { Id, Texts } from '@/core/store/types'
import { placeOf, type Place } from '../place'

/** The languages in which a film is spoken. */
export type Spoken = 'mn' | 'zh' | 'en'
export type BySpoken<Value> = Partial<Record<Spoken, Value>> | null | undefined

export interface FilmRow extends Place {
  videos_id: Id
  /** Encrypted: of phones, and of tablets. */
  img?: string
  imgpaid?: string
  voratime?: string
  titlelang?: Texts
  /** 1 is shown */
  isshowtitle?: Id
  count?: Id
  size?: Id
}

/** The films of one class, as many as there is room for. */
export interface FilmGroup {
  fid: Id
  fidlist?: {
    videos_category_id?: Id
    titlelang?: Texts
    /** The class above it, where it lies deeper. */
    fidtwoid?: Id
    fidtwoname?: Texts
    /** The class has files. */
    isurl?: unknown
  } | null
  ismore?: unknown
  child?: FilmRow[]
}

export const askFilmGroups = (condition: Params) => $httpsencrypt.post<FilmGroup[]>('api/web/v3/videos/groupnewindex', condition)
export const askFilms = (condition: Params) => $httpsencrypt.post<FilmRow[]>('api/web/v3/videos/list', condition)
/** Items that can be heard. */
export const askSounds = (condition: Params) => $httpsencrypt.post<FilmRow[]>('api/web/v3/videos/audiolist', condition)

export const askFilmsOfBook = (query: Params) => $httpsencrypt.post<FilmRow[]>('api/web/v3/videos/index', {
  book_id: query.id, priceclass_id: query.priceclassId || '', member_id: memberId() || '', ...placeOf(query),
})

export interface FilmClass {
  videos_category_id?: Id
  culture_type_id?: Id
  titlelang?: Texts
  child?: FilmClass[] | null
}

/** The classes below one, with it: 1 of the database, 2 of the library's own making. An empty object when there are none. */
export const askFilmClasses = (fid: unknown, lx: 1 | 2) => $httpsencrypt.post<FilmClass[] | object | null>('api/web/v3/videoscategory/indexsnews', { fid, lx })
export const askCultures = (id: unknown) => $http.get<FilmClass[] | null>(`api/base/v1/web/pidFindnews/${encodeURIComponent(String(id))}`)

/** 3 to watch, 4 to hear. */
export type FilmKind = 3 | 4

export interface FilmResource {
  resources_id: Id
  type: FilmKind
  language: Spoken
  /** Says that there is something to ask for. */
  url?: string
  size?: Id
  voratime?: string
}

export interface Film {
  videos_id: Id
  /** 2 has a price, by itself or with its topic */
  isfree?: Id
  ztisfree?: Id
  /** 1 must be bought */
  ispay?: Id
  price?: string
  count?: Id
  urllang?: BySpoken<unknown>
  /** Encrypted. */
  imglang?: BySpoken<string>
  imgthumb?: BySpoken<string>
  titlelang?: BySpoken<string>
  /** Markup. */
  contentlang?: BySpoken<string>
  resourceslist?: FilmResource[] | null
}

export const askFilm = ({ id = '', pid = '', ...place }: Params) =>
  $httpsencrypt.post<Film | null>('api/web/v3/videos/newfind', { videos_id: id, pid, member_id: memberId() || null, ...placeOf(place) })
