import { onLongPress, useEventListener } from '@vueuse/core'
import type { Ref } from 'vue'

/** A long press; the click that ends it opens nothing. */
export function useLongPress(target: Readonly<Ref<HTMLElement | null>>, pressed: (event: PointerEvent) => void) {
  let held = false
  onLongPress(target, (event) => {
    held = true
    pressed(event)
  }, { delay: 500 })
  useEventListener(target, 'pointerdown', () => (held = false), { capture: true, passive: true })
  useEventListener(target, 'click', (event: Event) => {
    if (held) event.stopPropagation()
    held = false
  }, { capture: true })
  // The web view's own menu would cover the question.
  useEventListener(target, 'contextmenu', (event: Event) => event.preventDefault())
}
