import { useEventListener, useResizeObserver } from '@vueuse/core'
import { computed, onActivated, type Ref } from 'vue'
import { useLeft } from '@/core/navigation/left'
import { visit } from '@/core/navigation/visit'

interface Place {
  left: number
  top: number
}

interface Options {
  /** The screen is built anew on the way back: it gets to its place as soon as it is long enough. */
  rebuilt?: boolean
  /** Whoever opens the screen once more begins at its beginning; only the way back leads to its place. */
  afresh?: boolean
  /** Tells the scrollers of one screen apart. */
  name?: string
}

/** A screen comes back where it was left; a detached element forgets its place. */
export function useKeptScroll(scroller: Readonly<Ref<HTMLElement | null>>, { rebuilt = false, afresh = false, name = '' }: Options = {}) {
  const place = useLeft<Place>(`scroll ${name}`, { left: 0, top: 0 })
  let onTheWay = rebuilt && Boolean(place.value.left || place.value.top)

  useEventListener(scroller, 'scroll', () => {
    const element = scroller.value
    if (element?.isConnected && !onTheWay) place.value = { left: element.scrollLeft, top: element.scrollTop }
  }, { passive: true })
  onActivated(() => {
    if (afresh && !visit.returned) place.value = { left: 0, top: 0 }
    scroller.value?.scrollTo(place.value)
  })

  if (!onTheWay) return
  const { left, top } = place.value
  // The reader's own hand goes first.
  useEventListener(scroller, ['pointerdown', 'wheel'], () => (onTheWay = false), { passive: true })
  useResizeObserver(computed(() => [...scroller.value?.children ?? []] as HTMLElement[]), () => {
    const element = scroller.value
    if (!element || !onTheWay) return
    element.scrollTo(left, top)
    if (Math.abs(element.scrollLeft - left) + Math.abs(element.scrollTop - top) < 2) onTheWay = false
  })
}
