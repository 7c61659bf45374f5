import { settings } from '@/settings'
import { send } from './clients/send'
import { readJson } from './storage'
import { push } from './router'
import { store } from './store'
import type { MemberLogin } from './types'

/** Who lets go of what a reader left behind: layouts drop their kept screens. */
const listeners = new Set<() => void>()

export function onLoginReset(handler: () => void) {
  listeners.add(handler)
  return () => listeners.delete(handler)
}

/** Logs the reader out on this device, so that the next one finds nothing of the last. */
export function resetLogin() {
  for (const key of ['userInfoMemberId', 'userInfos', 'outUserInfo', 'EVPI']) localStorage.removeItem(key)
  store.$patch({ userInfos: null, userInfoMemberId: '', outUserInfo: null, EVPI: [] })
  store.SET_DefaultAddress('')
  listeners.forEach((handler) => handler())
}

/** Has the reader signed out on another device? Asked once a screen, and never a reason to fail. */
export async function checkSignOut() {
  const login = readJson<MemberLogin>('userInfoMemberId')
  if (!login) return
  if (login.login_id) {
    const url = `${settings.backend}api/web/v1/member/getsigndata`
    const asked = await send<{ code: number, data?: { quit_at?: string } }>({ url, params: { login_id: login.login_id } }).catch(() => null)
    if (asked?.code !== 200 || !asked.data?.quit_at) return
    // Another reader may have logged in meanwhile.
    if (readJson<MemberLogin>('userInfoMemberId')?.login_id !== login.login_id) return
  }
  resetLogin()
  await push('/')
}
