import { chromium } from '@playwright/test'
import { oldestChromium } from '../../scripts/browser.mjs'
import { phone } from '../support/devices'

/** A small Android phone whose web view was never renewed. */
export async function openChromium() {
  // It would wait for one for ever on a machine without.
  const browser = await chromium.launch({ executablePath: oldestChromium(), args: ['--disable-gpu'] })
  const page = await browser.newPage({ ...phone, viewport: { width: 320, height: 568 } })
  return {
    open: (url: string) => page.goto(url),
    run: <Given, Value>(job: (given: Given) => Value, given: Given) => page.evaluate(`(${job})(${JSON.stringify(given)})`) as Promise<Awaited<Value>>,
    close: () => browser.close(),
  }
}
