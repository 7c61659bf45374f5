import { isWebkit } from '@/platform/kind'

const selector = /[\u180B-\u180D]/
/** What stands upright in a Mongolian line: Chinese, and the marks of its width. */
const upright = /[\u2048\u2049\u2E80-\uFFEF]+/

const isText = (node: Node): node is Text => node.nodeType === Node.TEXT_NODE

function setApart(text: Text) {
  const found = upright.exec(text.data)
  if (!found) return
  const run = text.splitText(found.index)
  const rest = run.splitText(found[0].length)
  const holder = Object.assign(document.createElement('span'), { className: 'vlm_su', textContent: run.data })
  run.replaceWith(holder)
  setApart(rest)
}

function mark(element: Element) {
  const texts = [...element.childNodes].filter(isText)
  const torn = texts.filter(({ data }) => selector.test(data))
  // Markup from outside belongs to nobody who would miss a text that was divided.
  if (element.closest('.rich-text')) torn.forEach(setApart)
  element.toggleAttribute('data-whole', torn.length > 0 && !texts.some(({ data }) => upright.test(data)))
}

/**
 * Without this a Mongolian word is torn at a form selector while its line lets Chinese stand upright. Texts in which nothing has to stand
 * upright are marked as soon as they are drawn, and the style sheet lays them as a whole.
 */
export function keepWordsWhole() {
  const holds = (node: Node) => selector.test(node.textContent ?? '')
  new MutationObserver((changes) => {
    for (const { target, addedNodes } of changes) {
      const holder = target instanceof Element ? target : target.parentElement
      if (holder) mark(holder)
      for (const added of addedNodes) {
        if (added instanceof Element && holds(added)) [added, ...added.querySelectorAll('*')].filter(holds).forEach(mark)
      }
    }
  }).observe(document.body, { subtree: true, childList: true, characterData: true })
}

/** A line is as high as the first font, whose Mongolian letters are tall, unless that font has a blank: so it gets one of the phone's own. */
const evenLines = () => document.fonts.add(new FontFace('Mongolian', 'local("Helvetica Neue"), local("DejaVu Sans")', { unicodeRange: 'U+20' }))

/** What the engine of every iPhone and iPad needs to draw Mongolian as others do. */
export function helpWebkit() {
  if (!isWebkit()) return
  evenLines()
  keepWordsWhole()
}
