// @vitest-environment node
import { createServer, type Server } from 'node:http'
import { stringify } from 'qs'
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { $webcrypto } from '@/core/clients/codec'
import { Media, paged, refuse, text, type Call, type Endpoints } from './endpoint'
import { createBackend } from './server'

/**
 * Twenty-three rows make three pages of ten, ten and three.
 */
const rows = Array.from({ length: 23 }, (_, index) => ({ id: index + 1 }))

/**
 * These endpoints hand back what they were given, so a test can see how the backend read a
 * request.
 */
const endpoints: Endpoints = {
  'api/web/v1/echo': ({ params }) => params,
  'api/web/v1/part/': ({ params }) => params.rest,
  'api/web/v1/rows': ({ params }) => paged(rows, params),
  'api/web/v3/rows': ({ params }) => paged(rows.filter(({ id }) => id >= Number(params.from)), params),
  'api/web/v3/login': () => {
    throw refuse({ mn: 'ᠨᠡᠪᠲᠡᠷᠡᠭᠡᠷᠡᠢ', zh: '请先登录' })
  },
  'upload': ({ params, files }: Call) => ({ kind: params.filetype, size: files.file?.data.length, name: files.file?.name }),
  'sound.mp3': () => new Media('audio/mpeg', '0123456789'),
}

let server: Server
let base = ''

beforeAll(async () => {
  const backend = createBackend(endpoints)
  server = createServer((request, response) => void backend(request, response))
  // Port 0 lets the system pick a free one, which `address()` can tell only once the server
  // listens.
  await new Promise<void>((ready) => server.listen(0, ready))
  const address = server.address()
  base = `http://localhost:${typeof address === 'object' ? address?.port : ''}/`
})
afterAll(() => server.close())

/**
 * A body makes it a POST. Texts and FormData go out as they are, and anything else is written as a
 * form by qs. For FormData no content type may be passed by hand, as fetch adds the one with the
 * boundary.
 */
const ask = (path: string, body?: RequestInit['body'] | object, headers: Record<string, string> = {}) => fetch(base + path, {
  method: body ? 'POST' : 'GET',
  headers,
  body: body === undefined || typeof body === 'string' || body instanceof FormData ? body : stringify(body),
})
const form = { 'content-type': 'application/x-www-form-urlencoded; charset=UTF-8' }
const answer = async (...asked: Parameters<typeof ask>) => (await ask(...asked)).json()

test('plain forms keep their lists, records and scripts', async () => {
  // A form carries text alone: the numbers come back as '3' and '4', and null as an empty string.
  const sent = { name: 'ᠨᠣᠮ 书', ids: [3, 4], deep: { a: { b: 'c' } }, none: null }
  expect(await answer('api/web/v1/echo?lang=mn', sent, form)).toEqual({
    code: 200, message: '', data: { lang: 'mn', name: 'ᠨᠣᠮ 书', ids: ['3', '4'], deep: { a: { b: 'c' } }, none: '' },
  })
  // Sixty entries go past the 20 up to which qs builds lists by default; without the backend's
  // higher limit an object would come back.
  const many = Array.from({ length: 60 }, (_, index) => String(index))
  expect((await answer('api/web/v1/echo', { many }, form)).data.many).toEqual(many)
  // The path is cut at its slashes before it is decoded, so an encoded slash stays within `rest`.
  expect((await answer('api/web/v1/part/a%2Fb/c')).data).toBe('a/b/c')
})

test('encrypted forms are opened, and only successes are sealed', async () => {
  // Ids 4 to 23 are 20 rows. Page 1 takes 4 to 18, which leaves 19 to 23 for page 2: the rows from
  // index 18 on.
  const { data } = await answer('api/web/v3/rows', $webcrypto.set({ from: 4, page: 2, per_page: 15 }), form)
  expect($webcrypto.get(data)).toEqual({ current_page: 2, last_page: 2, total: 20, per_page: 15, data: rows.slice(18) })
  expect(await answer('api/web/v3/login', $webcrypto.set({}), form)).toEqual({ code: 300, message: { mn: 'ᠨᠡᠪᠲᠡᠷᠡᠭᠡᠷᠡᠢ', zh: '请先登录' }, data: null })
})

test('page 0 is page 1, with ten rows where no size is sent', async () => {
  expect((await answer('api/web/v1/rows?page=0')).data).toMatchObject({ current_page: 1, last_page: 3, total: 23, data: rows.slice(0, 10) })
})

// The sound has ten bytes, 0 to 9. An end behind them brings the whole file with 200, while a
// start behind them brings 416 and no bytes.
test.each([
  ['bytes=2-4', 206, '234', 'bytes 2-4/10'],
  ['bytes=7-', 206, '789', 'bytes 7-9/10'],
  ['bytes=-3', 206, '789', 'bytes 7-9/10'],
  ['bytes=4-99', 200, '0123456789', null],
  ['bytes=10-', 416, '', 'bytes */10'],
])('a player that asks for %s', async (range, status, body, contentRange) => {
  const response = await ask('sound.mp3', undefined, { range })
  expect([response.status, await response.text(), response.headers.get('content-range')]).toEqual([status, body, contentRange])
})

test('a file arrives with the texts beside it', async () => {
  const sent = new FormData()
  sent.append('file', new Blob(['#!AMR']), 'ᠳᠠᠭᠤᠤ.amr')
  sent.append('filetype', 'audio')
  expect((await answer('upload', sent)).data).toEqual({ kind: 'audio', size: 5, name: 'ᠳᠠᠭᠤᠤ.amr' })
})

test('a fault stands in for the truth, for its own world and as often as it was asked', async () => {
  const here = { cookie: 'world=here' }
  const said = async (headers: Record<string, string>) => text(await (await ask('api/web/v1/part/x', undefined, headers)).text())
  await ask('__faults', JSON.stringify({ path: 'api/web/v1/part/x', kind: 400, times: 1 }), here)
  // The other world neither meets the fault nor uses up its single time.
  expect(await said({ cookie: 'world=there' })).toContain('"data":"x"')
  expect(await said(here)).toContain('"code":400')
  expect(await said(here)).toContain('"data":"x"')
  // Without `times` the fault stays until it is forgotten.
  await ask('__faults', JSON.stringify({ path: '*', kind: 'down' }), here)
  await expect(said(here)).rejects.toThrow()
  // This gets through although every path is down, because controls are answered before faults are
  // looked up.
  await ask('__forget', '{}', here)
  expect(await said(here)).toContain('"data":"x"')
})

test('an unknown path says so loudly', async () => {
  // The mocked return keeps the expected error out of the test's output.
  const said = vi.spyOn(console, 'error').mockReturnValue()
  const response = await ask('api/web/v1/nothing')
  expect(response.status).toBe(404)
  expect(said).toHaveBeenCalledWith(expect.stringContaining('api/web/v1/nothing'))
})
