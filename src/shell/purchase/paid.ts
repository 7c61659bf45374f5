import { ref, watch } from 'vue'
import { useScreen } from '@/core/navigation/screen'
import { refreshMember } from '@/core/reader/session'

/** How many payments this run has seen. Whatever shows an order, a lock or a membership follows them. */
export const payments = ref(0)

/** Tells everyone that something was paid. */
export function announcePaid() {
  payments.value += 1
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
