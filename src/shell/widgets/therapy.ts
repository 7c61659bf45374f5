import { $http, memberId, succeeded } from '@/core/clients'
import type { Id } from '@/core/store/types'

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
