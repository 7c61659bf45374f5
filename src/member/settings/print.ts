import { isIos } from '@/platform/kind'
import { isTablet } from '@/core/navigation/visit'
import { store } from '@/core/store'

const normal = '62.5%'

/** Print counts as large whatever its size: a phone that unfolds becomes a tablet, which has a size of its own. */
export const isLarge = () => store.fontSizePer !== normal

export function enlarge(large: boolean) {
  const size = isTablet() ? '90%' : isIos() ? '80%' : '72.5%'
  store.keep('fontSizePer', large ? size : normal)
}
