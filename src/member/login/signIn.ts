import { succeeded } from '@/core/clients'
import { covered } from '@/core/feedback'
import { loadLists } from '@/core/library/profile'
import { makeRoomFor, storeLogin } from '@/core/reader/session'
import { askLogin, type LoginRequest } from '../api'

/** Signs in and stores the login; false when nothing changed, and the reader knows why. */
export async function signIn(request: LoginRequest): Promise<boolean> {
  makeRoomFor(request.tel)
  const [reply, here] = await covered(() => askLogin(request))
  if (!here || !succeeded(reply) || !reply.data?.member_id) return false
  storeLogin(reply.data, request.library_num)
  loadLists()
  return true
}
