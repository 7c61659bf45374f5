import { $http, $httpsencrypt, memberId, succeeded } from '@/core/clients'
import { readable } from '@/core/clients/codec'
import { store } from '@/core/store'
import type { Bilingual, Id, Lang } from '@/core/store/types'

/** A picture above a list; what it opens is either `herf` or, for a recommendation, a target in each language. */
export interface Banner {
  img: string
  /** 1: `herf` is a screen of the application, else an outside page. */
  type?: Id
  herf?: string
  /** 1: `path` is a screen of the application, else an outside page. */
  islink?: Id
  path?: Partial<Bilingual>
}

const banners = (list: Banner[] | null) => (list ?? []).map((banner) => ({ ...banner, img: readable(banner.img) }))

/** The banners of a price class; none when there are none or they can't be had. */
export async function priceClassBanners(priceclass_id: unknown, lang: Lang = store.lang): Promise<Banner[]> {
  if (!priceclass_id) return []
  const reply = await $httpsencrypt.post<Banner[] | null>('api/web/v3/videoscategory/imgslist', { lang, priceclass_id })
  return succeeded(reply) ? banners(reply.data) : []
}

/** The library's recommended e-books as banners. */
export async function recommendationBanners(lang: Lang = store.lang): Promise<Banner[]> {
  const reply = await $http.get<Banner[] | null>('api/web/v1/recommend/list', { params: { lang, use: 2 } })
  return succeeded(reply) ? banners(reply.data) : []
}

/** A class of the book classification. */
interface ClassNode {
  zhongtuclass_id: Id
  alis: string
  titlelang?: Partial<Bilingual>
  /** Number of classes below it. */
  child?: Id
}

/** The classes below one of the book classification, 0 for the topmost. Null when they can't be had. */
export async function bookClasses(pid: Id, lang: Lang): Promise<ClassNode[] | null> {
  const reply = await $httpsencrypt.post<ClassNode[] | null>('api/base/v3/zhongtuclassweb/treeindex', { pid, lang })
  return succeeded(reply) ? reply.data ?? [] : null
}

/** Whether the member has bought a part of a treatment; null when it can't be known. */
export async function hasBoughtTherapy(therapy_id: Id): Promise<boolean | null> {
  const reply = await $http.get<Id>('api/web/v1/TherapyOrder/record', { params: { member_id: memberId(), id: therapy_id, type: 2 } })
  return succeeded(reply) ? Number(reply.data) === 1 : null
}

export interface TherapyOrder {
  order_num: string
  money: Id
}

/** Orders a part of a treatment; null when there is nothing to pay. */
export async function orderTherapy(therapy_id: Id): Promise<TherapyOrder | null> {
  const reply = await $http.post<TherapyOrder | null>('api/web/v1/TherapyOrder/add', { member_id: memberId(), therapy_id })
  return succeeded(reply) ? reply.data : null
}
