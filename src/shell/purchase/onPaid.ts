import { watch } from 'vue'
import { useScreen } from '@/core/navigation/screen'

/**
 * Calls the handler once for each return from a payment, so that the screen fetches what it may now open.
 * A screen that the return opens anew loads anyway; going back and forth in the history repeats nothing.
 */
export function onPaid(handler: () => void) {
  const { query } = useScreen()
  const paidAt = () => (query.value.ispayTure ? Number(query.value.timeStamp) || 0 : 0)
  let newest = paidAt()

  watch(paidAt, (time) => {
    if (time <= newest) return
    newest = time
    handler()
  })
}
