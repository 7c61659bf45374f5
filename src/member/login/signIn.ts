import { succeeded } from '@/core/clients'
import { showToastMask } from '@/core/feedback'
import { loadLists } from '@/core/library/profile'
import { storeLogin } from '@/core/reader/session'
import { askLogin, type LoginRequest } from '../api'

let underWay = false

/** Signs in and stores the login; false when nothing changed, and the reader knows why. */
export async function signIn(request: LoginRequest): Promise<boolean> {
  if (underWay) return false
  underWay = true
  showToastMask(true)
  const reply = await askLogin(request)
  showToastMask(false)
  underWay = false
  if (!succeeded(reply) || !reply.data?.member_id) return false
  storeLogin(reply.data, request.library_num)
  loadLists()
  return true
}
