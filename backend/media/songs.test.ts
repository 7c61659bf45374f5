// @vitest-environment node
import { expect, test } from 'vitest'
import { endpoints } from '..'
import { priceClasses } from '../core/priceClasses'
import type { Call } from '../endpoint'
import { World } from '../world'

interface Recordings {
  data: { song_annex_id: number, ispay: number, isfree: number, ztisfree: number }[]
}

test.each([
  ['by itself', { productlx: 12 }, 1],
  ['with its topic', { productlx: 22, book_id: priceClasses.tales.id }, 3],
])('a tale is heard once it is bought %s, and only by its buyer', (_how, order, open) => {
  const world = new World()
  // Calls an endpoint by its path, as member 502 unless told otherwise. A member_id that is left
  // out or undefined takes that default, and params are spread last, so they could still replace
  // it.
  const ask = <Answer>(path: string, params: Call['params'], member_id = 502) =>
    endpoints[path]?.({ params: { member_id, ...params }, world, path, method: 'POST', headers: {}, files: {} }) as Answer
  const recordings = (member_id?: number) => ask<Recordings>('api/web/v3/songannex/list', { song_base_id: 41, priceclass_id: priceClasses.tales.id }, member_id).data
  const hear = (id?: number, member_id?: number) => ask('api/web/v3/resources/resourcesdata', { model: 'Song', filetype: 'Audio', id }, member_id)

  const [sample, second] = recordings()
  expect(recordings().map(({ ispay }) => ispay)).toEqual([2, 1, 1])
  expect(hear(sample?.song_annex_id)).toBeTruthy()
  expect(() => hear(second?.song_annex_id)).toThrow('请先购买')

  // The answer to the order becomes the params of the payment notice. The case is spread last, so
  // the topic case puts the topic's id in place of the recording's as book_id.
  ask('payment/notify', ask('api/web/v3/vlmbookpay/addnumberddanweb', { book_id: second?.song_annex_id, ztable_id: 41, ...order }))
  expect(hear(second?.song_annex_id)).toBeTruthy()
  // Of the three recordings the first is open from the start, so one purchase makes two and the
  // topic makes three.
  expect(recordings().filter(({ ispay }) => ispay === 2)).toHaveLength(open === 1 ? 2 : 3)
  expect(() => hear(second?.song_annex_id, 503)).toThrow('请先购买')
})
