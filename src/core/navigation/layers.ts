import { onScopeDispose, watch } from 'vue'
import { positionNow } from './history'
import { back, router } from './router'

/** What lies over the screen on show, the topmost last: each knows how to close itself. */
const layers: (() => void)[] = []

/** Lays something over the screen. Yields what tells that it has closed by itself. */
export function layOver(close: () => void): () => void {
  layers.push(close)
  return () => {
    const at = layers.lastIndexOf(close)
    if (at >= 0) layers.splice(at, 1)
  }
}

/** A popup or a preview of a component. */
export function useLayer(shown: () => boolean, close: () => void) {
  let end = () => {}
  watch(shown, (isShown) => {
    end()
    end = isShown ? layOver(close) : () => {}
  }, { immediate: true })
  onScopeDispose(() => end())
}

/** While a screen holds something that would be lost, going back asks first. */
export function useHeld(holds: () => boolean, mayLeave: () => Promise<boolean>) {
  let end = () => {}
  let asking = false
  let left = false

  function hold() {
    end = layOver(async () => {
      hold()
      if (asking) return
      asking = true
      const leaves = await mayLeave()
      asking = false
      if (!leaves || left) return
      end()
      back()
    })
  }
  watch(holds, (isHeld) => (isHeld ? hold() : end()))
  onScopeDispose(() => {
    left = true
    end()
  })
}

/** False when nothing lies over the screen. */
export function closeTop(): boolean {
  const close = layers.pop()
  close?.()
  return Boolean(close)
}

/** Going back closes what lies on top, and the screen stays. */
export function followLayers() {
  let position = positionNow()
  router.beforeEach(() => (positionNow() < position && closeTop() ? false : undefined))
  router.afterEach((_to, _from, failure) => {
    if (!failure) position = positionNow()
  })
}
