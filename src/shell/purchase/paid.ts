import { shallowRef, watch } from 'vue'
import { useScreen } from '@/core/navigation/screen'
import { refreshMember } from '@/core/reader/session'

/** What was paid in this run, another list after each payment. Whatever shows an order, a lock or a membership follows it. */
export const payments = shallowRef<string[]>([])

/** Tells everyone that something was paid. */
export function announcePaid(things: string[]) {
  payments.value = [...payments.value, ...things]
  void refreshMember()
}

/** Calls the handler once for each payment, whoever sold it: at once on the screen on show, else when it is shown again. */
export function onPaid(handler: () => unknown) {
  const { shown } = useScreen()
  let known = payments.value
  watch([payments, shown], () => {
    if (!shown.value || known === payments.value) return
    known = payments.value
    handler()
  })
}
