import { $httpsencrypt, memberId, type Params } from '@/core/clients'
import type { Id, Texts } from '@/core/store/types'
import type { ItemExtras } from '@/shell/detail/api'
import { placeOf, type Place } from '../place'

export interface AlbumRecord extends Place {
  audio_visual_id: Id
  titlelang?: Texts
  /** Encrypted, like the thumbnail. */
  img?: string
  imgthumb?: string
  isrc?: string
  authorlang?: Texts
  zauthorlang?: Texts
  pub_dis_unitlang?: Texts
  produce_renlang?: Texts
  produce_unitlang?: Texts
  contentlang?: Texts
  /** 1 must be bought */
  ispay?: Id
  /** 2 has a price, by itself or with its topic */
  isfree?: Id
  ztisfree?: Id
  /** 3 a disc */
  zaitilx?: Id
}

export const askAlbums = (condition: Params) => $httpsencrypt.post<AlbumRecord[]>('api/web/v3/audiovisual/indexweb', condition)

export const askAlbum = (query: Params) => $httpsencrypt.post<AlbumRecord | null>('api/web/v3/audiovisual/infoweb', {
  audio_visual_id: query.id, priceclass_id: query.priceclassId || '', member_id: memberId(), ...placeOf(query),
})

/** Whether an album has contents. */
export const askAlbumExtras = (query: Params) =>
  $httpsencrypt.post<ItemExtras | null>('api/web/v3/audiovisual/isglother', { audio_visual_id: query.id, ...placeOf(query) })

export interface AlbumGroup {
  /** The kind of what it holds. */
  lx: Id
  list?: { id: Id, title?: Texts }[] | null
}

export const askAlbumContents = (query: Params) =>
  $httpsencrypt.post<AlbumGroup[] | null>('api/web/v3/audiovisual/mululist', { audio_visual_id: query.id, ...placeOf(query) })
