import { onActivated, ref } from 'vue'
import { visit } from '@/core/navigation/visit'
import { isBackFrom } from '../detail/useDetailVisit'

/** How often a kept screen was opened, and not come back to; where only some screens lead back to it, they are named. */
export function useOpened(excursions?: string[]) {
  const opened = ref(0)
  onActivated(() => {
    if (excursions ? !isBackFrom(excursions) : !visit.returned) opened.value += 1
  })
  return opened
}
