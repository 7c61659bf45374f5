import { useEventListener, useResizeObserver } from '@vueuse/core'
import type { Ref } from 'vue'
import type { ReadingPlace } from '@/core/store/types'

type Box = Readonly<Ref<HTMLElement | null>>

interface Reading {
  frame: Box
  /** What moves in the frame. */
  content: Box
  /** What it consists of, in the order of reading; the whole of it when nothing is said. */
  piecesOf?: (content: Element) => Node[]
  /** Where the reader looks: a text is followed at its edge, a page in the middle. */
  eye?: 'edge' | 'middle'
  place: Ref<ReadingPlace | null>
}

function boxOf(piece: Node) {
  const range = document.createRange()
  range.selectNode(piece)
  return range.getBoundingClientRect()
}

/**
 * Keeps what the reader looks at where it is while everything around it is laid out anew: in another size, on a turned
 * phone, with a picture that has come. `show` leads to `place`, which may be of another day.
 */
export function usePlace({ frame, content, piecesOf = (whole) => [whole], eye = 'middle', place }: Reading) {
  const pieces = () => (content.value ? piecesOf(content.value) : [])

  function eyeOn(element: Element) {
    const { left, top, width, height } = element.getBoundingClientRect()
    return eye === 'edge' ? { x: left, y: top } : { x: left + width / 2, y: top + height / 2 }
  }

  /** The sizes of everything, and where the frame stood, when it was last moved from here. */
  let layout = ''
  let position = ''
  const layoutNow = () => [frame, content].map(({ value }) => `${value?.offsetWidth} ${value?.offsetHeight}`).join()
  const positionOf = ({ scrollLeft, scrollTop }: Element) => `${scrollLeft} ${scrollTop}`

  function moved(element: Element) {
    layout = layoutNow()
    position = positionOf(element)
  }

  function note(element: Element) {
    const { x, y } = eyeOn(element)
    const all = pieces()
    const seen = all.findIndex((one) => {
      const { right, bottom } = boxOf(one)
      return right > x && bottom > y
    })
    const piece = seen < 0 ? all.length - 1 : seen
    const isBeginning = eye === 'edge' && positionOf(element) === '0 0'
    const box = all[piece] && boxOf(all[piece])
    place.value = isBeginning || !box?.width || !box.height ? null : { piece, x: (x - box.left) / box.width, y: (y - box.top) / box.height }
  }

  function begin() {
    if (!frame.value) return
    frame.value.scrollTo(0, 0)
    moved(frame.value)
    note(frame.value)
  }

  function show() {
    const all = pieces()
    if (!frame.value || !all.length) return
    const piece = place.value && all[place.value.piece]
    if (!place.value || !piece) return begin()
    const { x, y } = eyeOn(frame.value)
    const { left, top, width, height } = boxOf(piece)
    frame.value.scrollBy(left + place.value.x * width - x, top + place.value.y * height - y)
    moved(frame.value)
  }

  useEventListener(frame, 'scroll', () => {
    // A frame also scrolls when it is laid out anew: it is led back at once.
    if (!frame.value || layoutNow() !== layout || positionOf(frame.value) === position) return
    position = ''
    note(frame.value)
  }, { passive: true })
  useResizeObserver([frame, content], show)
  return { show, begin }
}
