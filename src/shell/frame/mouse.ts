import { untilHere } from '../part'

/** Whether an element can still move this way along one of its sides. */
function canMove({ scrollTop, scrollHeight, clientHeight, scrollLeft, scrollWidth, clientWidth }: Element, way: number, sideways: boolean) {
  const [before, inAll] = sideways ? [scrollLeft, scrollWidth - clientWidth] : [scrollTop, scrollHeight - clientHeight]
  return way < 0 ? before > 0 : before < inAll - 1
}

/** What the wheel moves: the innermost that can, and whether it runs sideways. */
function findMoving(target: EventTarget | null, way: number) {
  for (let element = target instanceof Element ? target : null; element; element = element.parentElement) {
    const { overflowX, overflowY } = getComputedStyle(element)
    for (const [overflow, sideways] of [[overflowY, false], [overflowX, true]] as const) {
      if (/auto|scroll/.test(overflow) && canMove(element, way, sideways)) return { element, sideways }
    }
  }
  return null
}

/** Pictures and pickers are dragged with a mouse as with a finger. */
function dragLikeFingers() {
  void untilHere(() => import('@vant/touch-emulator'))
  // The browser would carry pictures away.
  window.addEventListener('dragstart', (event) => event.preventDefault())
  let [x, y] = [0, 0]
  window.addEventListener('mousedown', (event) => ([x, y] = [event.clientX, event.clientY]))
  // Who has dragged hasn't tapped. A key has no place.
  window.addEventListener('click', (event) => {
    if (event.detail && Math.hypot(event.clientX - x, event.clientY - y) > 10) event.stopPropagation()
  }, { capture: true })
}

/** A computer has a mouse, whose one wheel also moves what runs sideways. */
export function followMouse() {
  if (!('ontouchstart' in window)) dragLikeFingers()
  let moving: ReturnType<typeof findMoving> = null
  let last = 0
  window.addEventListener('wheel', (event) => {
    const { target, deltaX, deltaY, ctrlKey, shiftKey, timeStamp } = event
    if (deltaX || ctrlKey || shiftKey) return
    // What began to move goes on, whatever comes under the mouse.
    if (timeStamp - last > 250) moving = findMoving(target, deltaY)
    last = timeStamp
    if (!moving?.sideways) return
    event.preventDefault()
    moving.element.scrollLeft += deltaY
  }, { passive: false })
}
