/*
 * Times one full-text search, from opening the results until no collection is busy, beside the
 * bare requests that it causes. A first search, whose time is dropped, records those requests;
 * then searches and replays take turns, five of each. The ratio shows what the application adds to
 * mere fetching.
 */
import type { Request } from '@playwright/test'
import { settled } from '../tests/support/devices'
import { inTurns, type Bench, type Stage } from './measure'
import { member, slow, takeUp, until } from './start'

/** What each collection is asked for, by the name that its query travels under. */
const word = 'ᠠ'
const titled = ['baokan', 'knowledge', 'hospital', 'keshi', 'disease', 'symptom', 'treatment', 'wuligeer', 'minge', 'originalSong', 'folkMusic', 'paintings', 'qikans']
const named = ['books', 'Author', 'doctors', 'drug', 'prescription', 'artist']
const searchInfo = {
  ...Object.fromEntries(titled.map((record) => [record, { title: word }])),
  ...Object.fromEntries(named.map((record) => [record, { name: word }])),
  ...Object.fromEntries(['book', 'qikan', 'baokan', 'lunwen'].map((kind, at) => [`${kind}_catalogue`, { type: at + 1, title: word }])),
  yanyu_cihai: { title: word, class_id: 152 }, miyu_cihai: { title: word, class_id: 153 }, duilian_cihai: { title: word, class_id: 151 },
  paper: { title: word, type: 4 },
  dictionary: { title: word, language: 'mn', conlanguage: '' },
  IntTranslation: { from: word, from_lang: 'mn', to_lang: 'zh' },
}
const models = [...titled, ...named, 'baokans', 'CatalogDatabase', 'cihai', 'author', 'paper', 'dictionary', 'IntTranslation']
const chuanList = models.map((model_key) => ({ model_key, model_title: { mn: '', zh: '' }, show_tip: [] }))
const results = `#/FullTextListMn?${new URLSearchParams({ searchInfo: JSON.stringify(searchInfo), searchTitle: word, chuanList: JSON.stringify(chuanList) })}`

/**
 * As many as `searchInfo` has entries: 13 titled, 6 named, 4 catalogues, 3 ending in `_cihai` and
 * 3 more. `search` throws on another number, so a collection that drops out can't pass as a gain
 * in speed.
 */
const collections = 29
/**
 * Calls with `searchadd` or `userbehavior` in their address don't count as queries and aren't
 * replayed.
 */
const asked = (request: Request) => ['xhr', 'fetch'].includes(request.resourceType()) && !/searchadd|userbehavior/.test(request.url())

/** From the press to the last collection that answers. */
async function search(stage: Stage) {
  const context = await takeUp(stage, { stored: { ...settled, ...member, lang: 'mn' } })
  const page = await context.newPage()
  await page.goto(`${stage.address}#/FullTextSearchMn`)
  await page.locator('.chip').first().waitFor()
  await page.waitForTimeout(1500)
  // Listening starts after the search page has settled, so that its own requests stay out of the
  // replay.
  const requests: Request[] = []
  page.on('request', (request) => asked(request) && requests.push(request))
  await slow(page)
  // Rows alone aren't enough: as long as a part of the results is marked busy, the clock runs on.
  const time = await until(page, '.results:not(:has([aria-busy=true])) .rows', { open: results })
  const sections = await page.locator('.findings').count()
  if (sections !== collections) throw new Error(`${sections} collections were shown`)
  // Read before the context closes, while the browser can still tell the headers.
  const sent = await Promise.all(requests.map(async (request) => ({ url: request.url(), method: request.method(), body: request.postData(), headers: await request.allHeaders() })))
  await context.close()
  return { time, sent }
}

type Sent = Awaited<ReturnType<typeof search>>['sent']

/** The same requests from a page that does nothing else. */
async function ask(stage: Stage, sent: Sent) {
  const context = await takeUp(stage, {})
  const page = await context.newPage()
  await page.goto(`${stage.address}viewer.html`)
  await slow(page)
  const time = await page.evaluate(async (requests) => {
    const begin = performance.now()
    // Bodies are read to the end, and of the recorded headers only the content type goes along.
    await Promise.all(requests.map(async ({ url, method, body, headers: { 'content-type': type = '' } }) =>
      (await fetch(url, { method, body, headers: type ? { 'content-type': type } : {} })).text()))
    return performance.now() - begin
  }, sent)
  await context.close()
  return { time }
}

const bench: Bench = async (stage) => {
  const { sent } = await search(stage)
  // `inTurns` takes numbers only, so the recorded requests are left out of the result.
  const runs = await inTurns(5, async () => ({ time: (await search(stage)).time }), () => ask(stage, sent))
  return [{ what: `one word through ${collections} collections`, unit: 'ms', ...runs('time'), besideWhat: 'the same requests alone' }]
}

export default bench
