import { part } from '@/shell/part'
import { orderSheet } from '@/shell/purchase/orderSheet'

/** What the shop gives to whatever sells by the piece: buying at once. */
export function offerOrderSheet() {
  const sheet = part(() => import('./order/OrderSheet.vue'))
  Object.assign(orderSheet, { mn: sheet, zh: sheet })
}
