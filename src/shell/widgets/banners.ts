import { $http, $httpsencrypt, succeeded } from '@/core/clients'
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
