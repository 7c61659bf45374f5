import { shallowRef } from 'vue'
import type { Id } from '@/core/store/types'
import { orderOf, payExisting, type OrderQuery } from '@/shell/purchase'
import type { Order } from '../api'
import { recorder } from '../record'
import { isGoods } from './rules'

const record = recorder(38)

/** Pays an order that still waits: of goods through their sheet, of digital things at once. */
export function usePaying() {
  const sheet = shallowRef<OrderQuery | null>(null)

  /** `shop` is whose goods are ordered, `told` the order's number where the back-end counts it. */
  function pay(order: Order, shop: Id | undefined, told?: Id) {
    const ofGoods = isGoods(order)
    record(ofGoods ? '点击提交订单按钮' : '点击付款按钮', ofGoods ? told : order.ddan_id)
    if (ofGoods) sheet.value = orderOf.waiting(shop, order.ddan_id)
    else void payExisting(order)
  }

  return { sheet, pay }
}
