import { useEventListener, useResizeObserver } from '@vueuse/core'
import { computed, type Ref } from 'vue'

/**
 * Keeps the words at the beginning of what is on show where they are while the text around them is laid out anew:
 * in another print size, on a turned tablet, with a picture that has come.
 */
export function useKeptPlace(scroller: Readonly<Ref<HTMLElement | null>>, isVertical: boolean) {
  /** A piece of text, how much of it has gone past the edge, or how far before it the text begins. */
  let place: { text: Node, gone: number, gap: number } | null = null

  /** Where a piece of text begins and ends, seen from the edge. */
  function reach(text: Node): [begin: number, end: number] {
    const range = document.createRange()
    range.selectNodeContents(text)
    const box = range.getBoundingClientRect()
    const edge = scroller.value?.getBoundingClientRect() ?? box
    return isVertical ? [box.left - edge.left, box.right - edge.left] : [box.top - edge.top, box.bottom - edge.top]
  }

  function note() {
    place = null
    if (!scroller.value) return
    const texts = document.createTreeWalker(scroller.value, NodeFilter.SHOW_TEXT)
    while (texts.nextNode()) {
      const [begin, end] = reach(texts.currentNode)
      if (end <= 0 || end === begin) continue
      place = { text: texts.currentNode, gone: Math.max(0, -begin / (end - begin)), gap: Math.max(0, begin) }
      return
    }
  }
  useEventListener(scroller, 'scroll', note, { passive: true })

  useResizeObserver(computed(() => scroller.value?.firstElementChild as HTMLElement | null), () => {
    if (!place || !scroller.value?.contains(place.text)) return
    const [begin, end] = reach(place.text)
    const moved = begin + place.gone * (end - begin) - place.gap
    scroller.value.scrollBy(isVertical ? moved : 0, isVertical ? 0 : moved)
  })
}
