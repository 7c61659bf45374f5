import { useEventListener, useMutationObserver, useResizeObserver } from '@vueuse/core'
import { onActivated, shallowRef, watch, type Ref } from 'vue'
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

/**
 * A screen comes back where it was left; a detached element forgets its place. `hold` keeps the place while what
 * stands there is built anew.
 */
export function useKeptScroll(scroller: Readonly<Ref<HTMLElement | null>>, { rebuilt = false, afresh = false, name = '' }: Options = {}) {
  const place = useLeft<Place>(`scroll ${name}`, { left: 0, top: 0 })
  /** Where it gets to as soon as it is long enough. */
  let goal: Place | null = null
  const hold = () => (goal = place.value.left || place.value.top ? { ...place.value } : null)
  if (rebuilt) hold()

  useEventListener(scroller, 'scroll', () => {
    const element = scroller.value
    if (element?.isConnected && !goal) place.value = { left: element.scrollLeft, top: element.scrollTop }
  }, { passive: true })
  onActivated(() => {
    if (afresh && !visit.returned) place.value = { left: 0, top: 0 }
    scroller.value?.scrollTo(place.value)
  })
  if (!rebuilt) return { hold }

  // The reader's own hand goes first.
  useEventListener(['pointerdown', 'wheel'], () => (goal = null), { passive: true })
  const parts = shallowRef<Element[]>([])
  const listParts = () => (parts.value = [...scroller.value?.children ?? []])
  watch(scroller, listParts)
  useMutationObserver(scroller, listParts, { childList: true })
  useResizeObserver(parts as Ref<HTMLElement[]>, () => {
    const element = scroller.value
    if (!element || !goal) return
    element.scrollTo(goal)
    if (Math.abs(element.scrollLeft - goal.left) + Math.abs(element.scrollTop - goal.top) < 2) goal = null
  })
  return { hold }
}
