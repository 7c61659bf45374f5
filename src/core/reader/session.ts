import { settings } from '@/settings'
import { $http, login, memberId, onFirstAnswer, succeeded } from '../clients'
import { send } from '../clients/send'
import { forgetHeld } from '../navigation/layers'
import { forgetLeft } from '../navigation/left'
import { currentPath, push, reopen } from '../navigation/router'
import { isHome } from '../navigation/things'
import { store } from '../store'
import { forgetReader } from '../store/cache'
import { readJson, removeText, writeJson } from '../store/storage'
import type { InterestTags, MemberLibrary, MemberLogin, MemberRecord } from '../store/types'

export const keepInterests = (tags: InterestTags) => store.keep('EVPI', tags)

/** The member as this device remembers it: without the identity card, which only the back-end keeps. */
function keepMember(record: MemberRecord) {
  const kept = { ...record }
  delete kept.idcard
  delete kept.idcardname
  store.keep('userInfos', kept)
  if (Array.isArray(record.other)) keepInterests(record.other)
}

/** The reader is logged in from here on. */
export function storeLogin(member: MemberRecord & MemberLogin, libraries: MemberLibrary[]) {
  const { member_id, login_id } = member
  writeJson('userInfoMemberId', { member_id, login_id } satisfies MemberLogin)
  store.userInfoMemberId = member_id
  writeJson('selectLibraryList', libraries)
  keepMember(member)
}

/** The libraries of the last login; the next one chooses anew. */
export const forgetLibraries = () => removeText('selectLibraryList')

/**
 * Reads the member anew and keeps the record. Yields the whole of it, identity card included, for the
 * screen that asked; null when there is none, and the device keeps what it had.
 */
export async function refreshMember(): Promise<MemberRecord | null> {
  const member_id = memberId()
  if (!member_id) return null
  const reply = await $http.get<MemberRecord | null>('api/web/v1/member/find', { params: { member_id } })
  // Another reader may have logged in meanwhile.
  if (!succeeded(reply) || !reply.data || memberId() !== member_id) return null
  keepMember(reply.data)
  return reply.data
}

/** Who lets go of what a reader left behind: layouts drop their kept screens. */
const listeners = new Set<() => void>()

export function onLoginReset(handler: () => void) {
  listeners.add(handler)
  return () => listeners.delete(handler)
}

/** What the store holds of a reader, besides the login: who they are, what was found for them, and what they looked for. */
const personal = [
  'userInfos', 'outUserInfo', 'EVPI', 'Defaultaddress', 'openPayments', 'bookListTwomn', 'bookListTwozh', 'audibleListMn', 'audibleListZh',
  'search', 'searchAuthor', 'searchzh', 'doctorSearch', 'ExInfor', 'fromqueryInfor', 'fromqueryInforZh', 'content_id', 'books', 'shareCoent',
] as const

/** Logs the reader out on this device, so that the next one finds nothing of the last. */
function resetLogin() {
  forgetReader()
  store.userInfoMemberId = ''
  personal.forEach((field) => store.forget(field))
  forgetLeft()
  forgetHeld()
  listeners.forEach((handler) => handler())
}

/** Another member's login begins with nothing of the last one. */
export function makeRoomFor(tel: string) {
  if (memberId() && store.userInfos?.tel !== tel) resetLogin()
}

const isLent = () => Boolean(store.uuid && store.devicecode.includes(store.uuid))

/** The reader of a lent device has gone. What is on show opens anew, for whoever comes next. */
export function returnLentDevice() {
  if (!isLent() || !readJson<MemberLogin>('userInfoMemberId')) return
  resetLogin()
  void reopen()
}

/** Nobody is logged in any more, and the home opens; one that is on show opens anew. */
export function leave() {
  resetLogin()
  return isHome(currentPath()) ? reopen() : push('/')
}

/** Has the reader signed out on another device? Asked once a screen, and never a reason to fail. */
async function checkSignOut() {
  const login = readJson<MemberLogin>('userInfoMemberId')
  if (!login) return
  if (login.login_id) {
    const url = `${settings.backend}api/web/v1/member/getsigndata`
    const asked = await send<{ code: number, data?: { quit_at?: string } }>({ url, params: { login_id: login.login_id } }).catch(() => null)
    if (asked?.code !== 200 || !asked.data?.quit_at) return
    // Another reader may have logged in meanwhile.
    if (readJson<MemberLogin>('userInfoMemberId')?.login_id !== login.login_id) return
  }
  await leave()
}

export const followSignOuts = () => onFirstAnswer(checkSignOut)

/** The reader logs out: here at once, whatever becomes of the back-end's answer. */
export async function logOut() {
  const login_id = login()?.login_id
  if (login_id) void $http.post('api/web/v1/member/signout', { login_id })
  await leave()
}
