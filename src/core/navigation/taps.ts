/** Two taps belong together when they are this near each other, in ms and in px. */
const within = 500
const around = 24

/**
 * The control that a tap reaches; what is no part of one stands for itself. To a finger the buttons of one name in
 * all title bars are one, and so are the rows of a picker's column, which a tap moves.
 */
function controlOf(target: EventTarget | null): Element | string | null {
  if (!(target instanceof Element)) return null
  const control = target.closest('button, a, input, label, [role]') ?? target
  return control.closest('.van-picker-column') ?? (control.closest('.title-bar') && control.ariaLabel) ?? control
}

/**
 * The second tap of a double tap was meant for what lay under the first: it doesn't reach what has come there
 * meanwhile, be it another screen, a sheet, a question or the next row.
 */
export function guardDoubleTaps() {
  let byMouse = false
  let first = { at: -within, x: 0, y: 0, control: controlOf(null) }
  // Older web views don't say with the click what it was made with.
  window.addEventListener('pointerdown', ({ pointerType }) => (byMouse = pointerType === 'mouse'), { capture: true })
  window.addEventListener('click', (event) => {
    const { timeStamp: at, clientX: x, clientY: y, detail, target } = event
    // Pressed by key or by the application itself.
    if (!detail) return
    const control = controlOf(target)
    // Only the clicks of a mouse are counted in all web views.
    const isSecond = byMouse ? detail > 1 : at - first.at < within && Math.hypot(x - first.x, y - first.y) < around
    if (isSecond && control !== first.control && controlOf(document.elementFromPoint(first.x, first.y)) !== first.control) {
      event.preventDefault()
      event.stopImmediatePropagation()
    } else first = { at, x, y, control }
  }, { capture: true })
}
