import { nextTick, watch, type Ref } from 'vue'

type Element = Readonly<Ref<HTMLElement | null>>

/** Each step of the zoom keeps the middle of what the frame shows of its content. */
export function useKeptMiddle(frame: Element, content: Element, zoom: () => number) {
  /** As a part of the content. */
  const middle = ({ scrollLeft, scrollTop, clientWidth, clientHeight }: HTMLElement, { offsetLeft, offsetTop, offsetWidth, offsetHeight }: HTMLElement) => ({
    x: (scrollLeft + clientWidth / 2 - offsetLeft) / offsetWidth,
    y: (scrollTop + clientHeight / 2 - offsetTop) / offsetHeight,
  })

  watch(zoom, async () => {
    if (!frame.value || !content.value) return
    const before = middle(frame.value, content.value)
    await nextTick()
    const after = middle(frame.value, content.value)
    frame.value.scrollBy((before.x - after.x) * content.value.offsetWidth, (before.y - after.y) * content.value.offsetHeight)
  })
}
