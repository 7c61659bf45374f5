import { $http, memberId, succeeded } from '@/core/clients'
import { store } from '@/core/store'
import type { MemberRecord } from '@/core/types'

/** Reads the member anew; a failure leaves the record that the device has. */
export async function refreshMember() {
  const member_id = memberId()
  if (!member_id) return
  const reply = await $http.get<MemberRecord | null>('api/web/v1/member/find', { params: { member_id } })
  if (succeeded(reply) && reply.data && memberId() === member_id) store.keep('userInfos', reply.data)
}
