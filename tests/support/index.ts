import { randomUUID } from 'node:crypto'
import { expect, selectors, test as base, type Page } from '@playwright/test'
import type { Fault } from '../../backend/faults'
import { holding, settled } from './devices'

// The driver asks elements whether they can be seen, which those of Chromium 92 don't know. A selector engine is how our code gets beside the driver's.
void selectors.register('visibility', () => {
  const seen = { checkVisibility(this: Element) { return this.getClientRects().length > 0 } }
  if (!('checkVisibility' in Element.prototype)) Object.assign(Element.prototype, seen)
  return { query: () => null, queryAll: () => [] }
})

/**
 * The `test` of every journey. Each has a browser and a back-end state of its own.
 *
 *   import { expect, tablet, test } from './support'
 *
 *   test.use(tablet)                                               // a phone, when nothing is said
 *   test('a refused order stays in the cart', async ({ page, device, fault, network }) => {
 *     await device({ lang: 'mn' })                                 // a reader who has chosen; without it, the first start ever
 *     await fault('api/web/v3/order/add', { kind: 300, times: 1 }) // answers in the truth's place
 *     await page.goto('/#/ShoppingCart')
 *     await network('gone')                                        // until `network('back')`
 *   })
 *
 * A journey is never quicker than its screen, on any machine:
 * - After a step, wait for what only the new screen has: its heading of level 1, not a name that stood in the list too.
 * - `count()`, `textContent()`, `boundingBox()` and `evaluate()` read at once, and nothing is there before anything has
 *   come: first expect something that the screen then shows.
 * - End a fault, or leave, once its effect was seen; what a press sends is waited for with `waitForResponse`.
 * - Time is nothing to wait for.
 * `LATE=400 npm run journeys` lets answers and code come 400 ms late: what is quicker than its screen fails each time.
 *
 * A crash or an error on the console fails the journey, except those that `test.use({ expectedErrors: [/…/] })` names.
 */
interface Support {
  /** Fills the device's local storage before the application starts; what is no text is stored as JSON. */
  device: (values?: Record<string, unknown>) => Promise<void>
  fault: (path: string, fault: Omit<Fault, 'path'>) => Promise<void>
  /** Keeps the next answer of a path back, until what it returns is called. */
  hold: (path: string) => Promise<() => void>
  network: (state: 'gone' | 'back') => Promise<void>
  /** What the application has reported of its reader. */
  records: () => Promise<Reports>
  expectedErrors: RegExp[]
  errors: void
}

type Reports = Record<'behaviour' | 'usage' | 'search' | 'shares', Record<string, unknown>[]>

/** What the browser itself says of a network that is gone. */
const networkGone = /net::ERR_(INTERNET_DISCONNECTED|EMPTY_RESPONSE|ABORTED|NETWORK_CHANGED)/

export const test = base.extend<Support>({
  context: async ({ context, baseURL }, use) => {
    await context.addCookies([{ name: 'world', value: randomUUID(), url: baseURL }])
    await use(context)
  },

  device: async ({ context, baseURL }, use) => {
    await use(async (values) => context.setStorageState({
      cookies: await context.cookies(),
      origins: holding(baseURL ?? '', { ...settled, ...values }),
    }))
  },

  fault: async ({ context }, use) => {
    await use(async (path, fault) => {
      const answer = await context.request.post('/backend/__faults', { data: { path, ...fault } })
      expect(answer.ok(), 'the stand-in back-end takes the fault').toBe(true)
    })
  },

  hold: async ({ context }, use) => {
    await use(async (path) => {
      let release = () => {}
      const released = new Promise<void>((resolve) => (release = resolve))
      await context.route(`**/${path}`, async (route) => {
        await released
        await route.continue()
      }, { times: 1 })
      return release
    })
  },

  network: async ({ context }, use) => {
    await use((state) => context.setOffline(state === 'gone'))
  },

  records: async ({ context }, use) => {
    await use(async () => (await (await context.request.get('/backend/__records')).json()).data)
  },

  expectedErrors: [[], { option: true }],

  errors: [async ({ context, expectedErrors }, use) => {
    const errors: string[] = []
    context.on('weberror', (failure) => errors.push(failure.error().stack || String(failure.error())))
    context.on('console', (message) => {
      if (message.type() === 'error') errors.push(`${message.text()} (${message.location().url.split('?')[0]})`)
    })
    await use()
    const unexpected = errors.filter((error) => ![networkGone, ...expectedErrors].some((known) => known.test(error)))
    expect(unexpected, 'crashes and errors on the console').toEqual([])
  }, { auto: true }],
})

/** The reader turns to something else on the phone, or comes back. */
export const turn = (page: Page, state: 'away' | 'back') => page.evaluate((value) => {
  Object.defineProperty(document, 'visibilityState', { value, configurable: true })
  document.dispatchEvent(new Event('visibilitychange'))
}, state === 'away' ? 'hidden' : 'visible')

/** A link in a chat opens a screen of the running application. */
export const followLink = (page: Page, path: string, lang = '') => page.evaluate((link) => {
  history.replaceState(history.state, '', `?launch=library-app:${encodeURIComponent(encodeURIComponent(link))}${location.hash}`)
  window.dispatchEvent(new Event('newintent'))
}, JSON.stringify({ isShare: path, lang }))

export { expect }
export { computer, iPad, phone, tablet } from './devices'
