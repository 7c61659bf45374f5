import { computed, shallowRef, watch } from 'vue'
import { useScreen } from '@/core/navigation/screen'
import { refreshMember } from '@/core/reader/session'
import type { OpenPayment } from '@/core/store/types'

/** What this run has heard of as paid. Whatever shows an order, a lock or a membership follows it. */
export const payments = shallowRef<OpenPayment[]>([])

/** How many of them may have unlocked something. */
export const unlocked = computed(() => payments.value.filter(({ ledger }) => ledger !== 'orders').length)

/** Tells everyone that something was paid. */
export function announcePaid(payment: OpenPayment) {
  payments.value = [...payments.value, payment]
  void refreshMember()
}

/** Calls the handler after each payment, whoever sold it, and again should the back-end hear of it later: at once on the screen on show, else when it is shown again. */
export function onPaid(handler: () => unknown) {
  const { shown } = useScreen()
  let known = payments.value
  watch([payments, shown], () => {
    if (!shown.value || known === payments.value) return
    known = payments.value
    handler()
  })
}
