import { useEventListener } from '@vueuse/core'
import { onActivated, type Ref } from 'vue'

/** A kept screen comes back where it was left: a detached element forgets its place. */
export function useKeptScroll(scroller: Readonly<Ref<HTMLElement | null>>) {
  let place = { left: 0, top: 0 }
  useEventListener(scroller, 'scroll', () => {
    const element = scroller.value
    if (element?.isConnected) place = { left: element.scrollLeft, top: element.scrollTop }
  }, { passive: true })
  onActivated(() => scroller.value?.scrollTo(place))
}
