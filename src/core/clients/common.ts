import { settings } from '@/settings'
import { currentQuery } from '../navigation/router'
import { store } from '../store'
import { readJson, readText } from '../store/storage'
import type { MemberLogin } from '../store/types'
import { visit } from '../navigation/visit'

export type Params = Record<string, unknown>

export const appStatus = () => readText('shenghe_Status') ?? ''

export const login = () => readJson<MemberLogin>('userInfoMemberId')

/** The id of the reader who is logged in, or an empty text. */
export const memberId = () => login()?.member_id || ''

function interests(): string {
  const tags = readJson<unknown>('EVPI')
  return Array.isArray(tags) && tags.length ? readText('EVPI') ?? '' : ''
}

/** Until the application is released, the encrypted requests don't tell which device this is. */
const hiddenDevice = { devicecode: '20231227', latlon: '20231227,20231227' }

const device = (): Params => ({ devicecode: store.uuid, latlon: store.latlon })

export const shownDevice = (): Params => (appStatus() === '2' ? device() : hiddenDevice)

/** What every request carries. */
export function commonParams(): Params {
  const { urlSource, urlSourceDet } = currentQuery()
  return {
    apiterminal: settings.apiterminal,
    lang: store.lang,
    terminal: visit.$terminal,
    member_id: memberId(),
    appstatus: appStatus(),
    ...device(),
    wificode: store.wificode,
    memberother: interests(),
    urlSource: urlSource || 0,
    urlSourceDet: urlSourceDet || 0,
  }
}
