import type { Router } from 'vue-router'

/** A screen, and what it is opened with. */
export interface Visit {
  path: string
  query?: Record<string, unknown>
}

/**
 * Runs in the page: opens one screen after the other as the application itself does, and tells what is wrong there:
 * errors, Mongolian words that lie on their side, and what stands where nobody sees it.
 */
export async function walk(visits: Visit[]): Promise<string[]> {
  const found = new Set<string>()
  let shown = ''
  const note = (fault: string) => found.add(`${shown}: ${fault}`)

  // An observer that changes what it watches is only told a frame later.
  window.addEventListener('error', ({ message }) => message.startsWith('ResizeObserver loop') || note(message))
  window.addEventListener('unhandledrejection', ({ reason }) => note(String(reason)))
  document.addEventListener('securitypolicyviolation', ({ violatedDirective, blockedURI }) => note(`${violatedDirective} refuses ${blockedURI}`))
  console.error = (...said: unknown[]) => note(said.map(String).join(' '))

  let asked = 0
  const { send } = XMLHttpRequest.prototype
  XMLHttpRequest.prototype.send = function (body) {
    asked += 1
    this.addEventListener('loadend', () => (asked -= 1))
    send.call(this, body)
  }
  // The back-end of a package is at another origin, and lets in what asks for no more than a form does.
  const ofForms = ['accept', 'accept-language', 'content-language', 'content-type']
  const { fetch } = window
  window.fetch = (target, options) => {
    const headers = new Headers(target instanceof Request ? target.headers : options?.headers)
    headers.forEach((_value, name) => ofForms.includes(name) || note(`${name} would be refused`))
    asked += 1
    const answer = fetch(target, options)
    const end = () => void (asked -= 1)
    answer.then((reply) => reply.clone().text()).then(end, end)
    return answer
  }
  let changed = 0
  new MutationObserver(() => (changed = performance.now())).observe(document.body, { subtree: true, childList: true, characterData: true })

  /** What was asked for has come and is drawn; a screen that never rests is looked at all the same. */
  async function rest() {
    const end = performance.now() + 20_000
    changed = performance.now()
    do await new Promise((done) => setTimeout(done, 30))
    while (performance.now() < end && (asked || performance.now() - changed < 120))
  }

  const isMongolian = (text: string) => /[\u1820-\u18AA]{2}/.test(text)
  // In a Chinese line a name that is only known in Mongolian runs along with it.
  const shouldStand = (element: Element) => localStorage.getItem('lang') === 'mn' || element.closest('.vlm_lang_mn')
  const isTurned = (element: Element) => Math.abs(new DOMMatrix(getComputedStyle(element).transform).b) > 0.9
  const isVertical = (element: Element) => getComputedStyle(element).writingMode !== 'horizontal-tb'
  const isLying = (element: Element) => element.getClientRects().length > 0 && shouldStand(element) && !isTurned(element)
    && (!isVertical(element) || getComputedStyle(element).textOrientation === 'upright')
  const nameOf = ({ tagName, classList }: Element) => [tagName.toLowerCase(), ...classList].join('.')

  function findLying() {
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT)
    // A button that lies flat has its length across the line, however its words stand: `Press` turns with them.
    const holders: Element[] = [
      ...[...document.querySelectorAll<HTMLInputElement>('input, textarea')].filter(({ value, placeholder }) => isMongolian(value + placeholder)),
      ...[...document.querySelectorAll('button')].filter(({ textContent, parentElement }) => isMongolian(textContent ?? '') && parentElement && isVertical(parentElement)),
    ]
    while (texts.nextNode()) {
      const holder = texts.currentNode.parentElement
      if (holder && isMongolian(texts.currentNode.textContent ?? '') && !holder.closest('script, style, svg')) holders.push(holder)
    }
    for (const holder of holders.filter(isLying)) note(`${nameOf(holder)} lies in ${nameOf(holder.parentElement ?? holder)}`)
  }

  const overflowOf = (element: Element) => getComputedStyle(element).overflowX
  const canScrollSideways = (element: Element | null): boolean => element !== null
    && (/auto|scroll/.test(overflowOf(element)) || element.matches('.van-swipe') || canScrollSideways(element.parentElement))

  function findLost() {
    for (const picture of document.querySelectorAll('#app img, #app .iconfont')) {
      const holder = picture.parentElement
      const { left, top, width, height } = picture.getBoundingClientRect()
      if (!holder || !width || getComputedStyle(picture).position === 'absolute' || overflowOf(holder) !== 'visible') continue
      const box = holder.getBoundingClientRect()
      const [x, y] = [left + width / 2, top + height / 2]
      if (box.width && (x < box.left || x > box.right || y < box.top || y > box.bottom)) note(`${nameOf(picture)} has left ${nameOf(holder)}`)
    }
    for (const button of document.querySelectorAll('#app button, #app [role=button]')) {
      const { left, right } = button.getBoundingClientRect()
      if (left < innerWidth && right > innerWidth + 1 && !canScrollSideways(button)) note(`${nameOf(button)} is cut off`)
    }
  }

  const root: Element & { __vue_app__?: { config: { globalProperties: { $router: Router } } } } | null = document.querySelector('#app')
  const router = root?.__vue_app__?.config.globalProperties.$router
  await rest()
  for (const { path, query = {} } of visits) {
    shown = path
    // An iPhone takes a hundred changes of its history in ten seconds; a replacement is one, a push two.
    await router?.replace({ path, query: query as Record<string, string> })
    await rest()
    findLying()
    findLost()
  }
  return [...found]
}
