/** What moves the rows of a list: in a detail, they scroll with everything around them. Null: the whole page. */
export function portOf(element: HTMLElement | null): HTMLElement | null {
  if (!element) return null
  const { clientWidth, clientHeight, scrollWidth, scrollHeight } = element
  const scrolls = (scrollWidth > clientWidth || scrollHeight > clientHeight) && /auto|scroll/.test(getComputedStyle(element).overflow)
  return scrolls ? element : portOf(element.parentElement)
}
