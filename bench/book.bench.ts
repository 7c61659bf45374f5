/*
 * Times the way from a list into one of its books and back, for a Chinese and a Mongolian list.
 * Each of the seven runs takes a fresh context, so no run profits from the one before, and both
 * times stand beside fixed aims instead of a second side.
 */
import { settled } from '../tests/support/devices'
import { exactly, inRuns, type Bench, type Measure, type Stage } from './measure'
import { member, slow, takeUp, until } from './start'

const parameter = encodeURIComponent(JSON.stringify([{ key: 'type', val: '1' }]))
const lists = { Chinese: { lang: 'zh', path: `#/zhBookList?parameter=${parameter}` }, Mongolian: { lang: 'mn', path: `#/Books?parameter=${parameter}` } }

/** From a list into one of its books, the first of this run, and back. */
async function visit(stage: Stage, { lang, path }: typeof lists.Chinese) {
  const context = await takeUp(stage, { stored: { ...settled, ...member, lang } })
  const page = await context.newPage()
  await page.goto(stage.address + path)
  await page.locator('.book-cell').first().waitFor()
  await page.waitForTimeout(1500)
  // Slowed only now, so that the list loads and settles at full speed and just the two steps are
  // measured.
  await slow(page)
  // A heading that is still empty doesn't count as the book.
  const there = await until(page, '.detail h1:not(:empty)', { press: '.book-cell' })
  await page.waitForTimeout(1000)
  const back = await until(page, '.book-cell', 'back')
  await context.close()
  return { there, back }
}

const bench: Bench = async (stage) => {
  const measures: Measure[] = []
  for (const [name, list] of Object.entries(lists)) {
    const runs = await inRuns(7, () => visit(stage, list))
    measures.push(
      { what: `${name} list: one of its books`, unit: 'ms', ours: runs('there'), beside: exactly(250), besideWhat: 'the aim' },
      { what: `${name} list: back from the book`, unit: 'ms', ours: runs('back'), beside: exactly(100), besideWhat: 'what feels immediate' },
    )
  }
  return measures
}

export default bench
