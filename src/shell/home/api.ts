import { $http, $httpsencrypt, memberId, succeeded, type ClientReply } from '@/core/clients'
import { readable } from '@/core/clients/codec'
import { boundLibrary, store } from '@/core/store'
import type { AwardClass, Bilingual, HomeActivity, HomeBook, Id, Lang, RecommendedAudio, Slide } from '@/core/store/types'
import { audioKinds } from './recommendedAudio'

/** The rows of a success answer; null leaves a section as it is. */
const rowsOf = <T>(reply: ClientReply<T[]>): T[] | null => (succeeded(reply) ? (Array.isArray(reply.data) ? reply.data : []) : null)

export const askSlides = async (lang: Lang) =>
  rowsOf(await $http.get<Slide[]>('api/web/v1/recommend/list', { params: { lang, use: 1 } }))

export const askAwards = async () =>
  rowsOf(await $httpsencrypt.post<AwardClass[]>('api/base/v3/multilevelclass/indextree', { alias: 'awardclass', type: 1, isshow: 1 }))

export const askActivities = async () =>
  rowsOf(await $http.get<HomeActivity[]>(`api/web/v1/activity/list?library_id=${encodeURIComponent(boundLibrary())}`))

export const askNewBooks = async (lang: Lang) =>
  rowsOf(await $http.get<HomeBook[]>('api/web/v1/book/newlistweb', { params: { lang } }))

export const askViewedBooks = async (lang: Lang) => rowsOf(await $http.get<HomeBook[]>('api/web/v1/pageviews/pageviewsUserMy', {
  params: { library_id: boundLibrary(), member_id: memberId(), type: 1, page: 1, per_page: 10, lang, isindex: 2 },
}))

/** Of the kinds that this version knows; with their covers deciphered, as the home is drawn at every start. */
export async function askAudio(lang: Lang) {
  const rows = rowsOf(await $httpsencrypt.post<RecommendedAudio[]>('api/web/v3/appindex/audiorecommend', { lang, member_id: store.userInfoMemberId }))
  return rows && rows.filter(({ type }) => type in audioKinds).map((entry) => ({ ...entry, img: readable(entry.img) }))
}

/** Checks in to an activity; answers with the number of days in a row. */
export async function checkIn(activity_id: Id) {
  const [lat = '', lon = ''] = (store.latlon ?? '').split(',')
  return $http.post<{ count: number }>('api/web/v1/activity/addPunchRecord', { activity_id, member_id: memberId(), library_id: boundLibrary(), lon, lat })
}

export async function askProverb(lang: Lang): Promise<string> {
  const proverbs = rowsOf(await $http.get<{ titlelang?: Bilingual }[]>(`api/web/v1/cihai/webindex?lang=${lang}`)) ?? []
  return proverbs[Math.floor(Math.random() * proverbs.length)]?.titlelang?.[lang] ?? ''
}

export interface PictureOfPoster {
  urlall: string
  url: string
}

export const storePoster = (base64_image: string) => $http.post<PictureOfPoster>('api/web/v1/activity/base64ToImg', { base64_image })
export const forgetPoster = (url: string) => $http.post('api/web/v1/activity/deleteLocalImage', { url })

/** The pictures over the homes of single libraries. */
export const askLibraryBanner = async (lang: Lang) => rowsOf(await $http.get<{ img: string, url: string }[]>('api/web/v1/banner/index', {
  params: { type: store.theme_color?.library_num ?? '', lang: lang === 'mn' ? 2 : 3 },
}))
