import { phone } from '../tests/support/devices'
import { inTurns, median, type Bench, type Stage } from './measure'
import { start } from './start'

const readers = [
  { lang: 'mn', mode_version: 'gbt' },
  { lang: 'zh', mode_version: 'cld' },
  { lang: 'zh', mode_version: 'gbt' },
]

/** What a device holds whose reader has used every home; the last one is the one that starts. */
async function used({ browser, address }: Stage) {
  const context = await browser.newContext(phone)
  const page = await context.newPage()
  await page.goto(address, { waitUntil: 'networkidle' })
  for (const reader of readers) {
    await page.evaluate((choice) => Object.assign(localStorage, choice), { ...reader, shenghe_Status: '2' })
    // The address names the home; without it the application opens that of the reader.
    await page.goto('about:blank')
    await page.goto(address, { waitUntil: 'networkidle' })
  }
  const state = await context.storageState()
  await context.close()
  return state
}

const bench: Bench = async (stage) => {
  const full = await used(stage)
  const stored = full.origins.flatMap(({ localStorage }) => localStorage)
  const chosen = stored.filter(({ name }) => ['lang', 'mode_version', 'shenghe_Status'].includes(name))
  const empty = { cookies: [], origins: full.origins.map((origin) => ({ ...origin, localStorage: chosen })) }

  const { ours, beside } = await inTurns(9, () => start(stage, stage.address, full), () => start(stage, stage.address, empty))
  const size = stored.reduce((sum, { name, value }) => sum + name.length + value.length, 0) / 1000
  return [{
    what: `home shows, with ${size.toFixed(0)} KB in local storage`, unit: 'ms',
    ours: median(ours.map(({ shown }) => shown)), beside: median(beside.map(({ shown }) => shown)), besideWhat: 'with nothing but the choice of language',
  }]
}

export default bench
