import { onScopeDispose, watch } from 'vue'
import { pathBehind, stepsNow } from './history'
import { router } from './router'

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

/** What the reader has before them: the topmost of these, or the screen. */
export const topNow = () => layers.at(-1) ?? router.currentRoute.value

/** A popup or a preview of a component. */
export function useLayer(shown: () => boolean, close: () => void) {
  let end = () => {}
  watch(shown, (isShown) => {
    end()
    end = isShown ? layOver(close) : () => {}
  }, { immediate: true })
  onScopeDispose(() => end())
}

interface Hold {
  /** `back`: the way leads to the screen behind, from where nothing leads here again. */
  holds: (back: boolean) => boolean
  mayLeave: () => Promise<boolean>
}

/** What would be lost with the screen on show. */
const held = new Set<Hold>()
const holding = (back: boolean) => [...held].find(({ holds }) => holds(back))
/** Counts the ways elsewhere that were tried: only the last is gone when the reader agrees. */
let tried = 0
/** The reader has agreed to the next change of screen. */
let agreed = false

/**
 * While a screen holds something that would be lost, whatever leads elsewhere asks first. `moot` ends as soon as
 * nothing is held any more: then there is nothing to ask.
 */
export function useHeld(holds: Hold['holds'], mayLeave: (moot: Promise<void>) => Promise<boolean>) {
  let asking: Promise<boolean> | null = null
  let letGo = () => {}
  const hold: Hold = { holds, mayLeave: () => (asking ??= mayLeave(new Promise((resolve) => (letGo = resolve))).finally(() => (asking = null))) }
  held.add(hold)
  watch(() => holds(true), (isHeld) => isHeld || letGo())
  onScopeDispose(() => held.delete(hold))
}

/** For what changes more than the screen: asks beforehand. Null where there is nothing to ask. */
export function askToLeave(): Promise<boolean> | null {
  const hold = holding(false)
  if (!hold) return null
  tried += 1
  return hold.mayLeave().then((leaves) => (agreed = leaves))
}

/** Nobody is asked any more: their reader has gone. */
export const forgetHeld = () => held.clear()

/** False when nothing lies over the screen. */
export function closeTop(): boolean {
  const close = layers.pop()
  close?.()
  return Boolean(close)
}

/** Another screen opens over this one, and not from its sheets. */
export function closeSheets() {
  while (closeTop());
}

/** A question of the system has its own way out. */
function closeOnEscape({ key, isComposing }: KeyboardEvent) {
  if (key === 'Escape' && !isComposing && !document.querySelector('dialog[open]')) closeTop()
}

/** Going back closes what lies on top, and the screen stays; so does Escape. What it holds is asked about before anything else knows of the way. */
export function followLayers() {
  window.addEventListener('keydown', closeOnEscape)
  router.beforeEach(async ({ path, redirectedFrom }) => {
    const steps = stepsNow()
    if (steps < 0 && closeTop()) return false
    const own = tried += 1
    if (agreed || redirectedFrom) {
      agreed = false
      return true
    }
    const back = steps < 0 || (!steps && path === pathBehind())
    const hold = holding(back)
    if (!hold || !steps) return hold?.mayLeave() ?? true

    // The history has moved already: it stays put until the reader has agreed.
    void hold.mayLeave().then((leaves) => {
      if (!leaves || own !== tried) return
      agreed = true
      router.go(steps)
    })
    return false
  })
}
