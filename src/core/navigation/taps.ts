import { topLayer } from './layers'
import { router } from './router'

/** Two taps belong together when they are this near each other, in ms and in px. */
const within = 500
const around = 24

const controlAt = ({ target }: Event) => (target instanceof Element ? target.closest('button, a, input, label, [role]') ?? target : null)

/**
 * The second tap of a double tap was meant for what lay under the first: it doesn't reach what another screen or
 * sheet has brought there meanwhile.
 */
export function guardDoubleTaps() {
  let byFinger = false
  let last = { at: -within, x: 0, y: 0, screen: router.currentRoute.value, layer: topLayer(), control: null as Element | null }
  // Older web views don't say with the click what it was made with.
  window.addEventListener('pointerdown', ({ pointerType }) => (byFinger = pointerType === 'touch'), { capture: true })
  window.addEventListener('click', (event) => {
    // Pressed by key or by the application itself.
    if (!byFinger || !event.detail) return
    const { timeStamp: at, clientX: x, clientY: y } = event
    const now = { at, x, y, screen: router.currentRoute.value, layer: topLayer(), control: controlAt(event) }
    const isSecond = at - last.at < within && Math.hypot(x - last.x, y - last.y) < around
    const isElsewhere = (now.screen !== last.screen || now.layer !== last.layer) && now.control !== last.control
    if (!isSecond || !isElsewhere) {
      last = now
      return
    }
    event.preventDefault()
    event.stopImmediatePropagation()
  }, { capture: true })
}
