// @vitest-environment node
import { expect, test } from 'vitest'
import type { Call } from '../endpoint'
import { member } from '../testing'

type Params = Call['params']
type Line = [productlx: 1 | 2, id: number, num: number]

const lists = (...lines: Line[]) => ({
  library_id: 28, ddan_id: [],
  productlx: lines.map(([productlx]) => productlx), book_id: lines.map(([, id]) => id), num: lines.map(([, , num]) => num), purchase_batch_id: lines.map(([, id]) => 9000 + id),
})
const one = ([productlx, book_id, num]: Line) => ({ productlx, book_id, num, library_id: 28, purchase_batch_id: 9000 + book_id })

const near = { address_id: 35, freight: 8 }
const far = { address_id: 36, freight: 12.5 }

test.each<[string, Line[], string, typeof near, string]>([
  ['a discount of odd fen, many times', [[2, 5, 99]], '56.43', near, '64.43'],
  ['a book and goods with the same numbers', [[1, 1, 2], [2, 1, 2]], '119.40', far, '131.90'],
  ['prices that binary fractions miss', [[2, 4, 3], [2, 13, 1]], '81.70', near, '89.70'],
])('the sum of %s is exact', (_what, lines, goods, way, whole) => {
  const { ask } = member(501)
  const order = ask<Params>('addxsddan', { isgwc: 1, ...lists(...lines) })
  expect(order.pay_price).toBe(goods)
  expect(ask<Params>('xspay', { number: order.number, ...way }).amount).toBe(whole)
})

test('an order from the cart to its arrival', () => {
  const { ask } = member(502)
  const left = () => ask<{ reserve: number }>('product/find', { library_id: 28, product_id: 2, purchase_batch_id: 9002 }).reserve
  const inCart = () => ask<{ ddan_id: number, productlx: number, num: number }[]>('gwclistweb').map(({ productlx, num }) => [productlx, num])
  for (const line of [[2, 2, 3], [1, 2, 1], [2, 2, 2]] as Line[]) ask('addgwcweb', one(line))
  expect(inCart()).toEqual([[2, 2], [1, 1]])
  expect(() => ask('addgwcweb', one([2, 2, 4]))).toThrow('库存不足')
  expect(() => ask('addgwcweb', { ...one([2, 2, 1]), library_id: 31 })).toThrow('商品已下架')

  const [cup] = ask<{ ddan_id: number }[]>('gwclistweb')
  const { number } = ask<Params>('addxsddan', { isgwc: 2, ...lists([2, 2, 2]), ddan_id: [cup?.ddan_id] })
  const latest = () => ask<{ data: Params[] }>('ddanlistweb', { ddlx: 1 }).data.find((order) => order.number === number)
  expect([left(), latest()]).toEqual([3, undefined])
  expect(() => ask('xspay', { number, address_id: 38, freight: near.freight })).toThrow('运费有误')
  const bill = ask<Params>('xspay', { number, ...far, address_id: 38 })
  expect([left(), inCart(), latest()?.status, latest()?.pay_price]).toEqual([1, [[1, 1]], 2, '102.50'])

  ask('payment/notify', bill)
  ask('__parcels')
  expect(latest()?.status).toBe(4)
  ask('querensh', { ddan_id: latest()?.ddan_id })
  expect(latest()?.status).toBe(5)
  expect(() => ask('ddandel', { ddan_id: latest()?.ddan_id })).toThrow('订单已支付')
})

test('copies of an order that is given up can be bought again, and nobody touches another reader\'s', () => {
  const reader = member(501)
  const other = member(502, reader.world)
  const { number } = reader.ask<Params>('addxsddan', { isgwc: 1, ...lists([2, 2, 3]) })
  expect(() => other.ask('xspay', { number, address_id: 38, freight: 12.5 })).toThrow('订单不存在')
  reader.ask('xspay', { number, ...near })
  expect(() => other.ask('addxsddan', { isgwc: 1, ...lists([2, 2, 1]) })).toThrow('库存不足')
  const ordered = reader.ask<{ data: Params[] }>('ddanlistweb', {}).data.find((order) => order.number === number)
  expect(() => other.ask('ddandel', { ddan_id: ordered?.ddan_id })).toThrow('订单不存在')
  reader.ask('ddandel', { ddan_id: ordered?.ddan_id })
  expect(other.ask<Params>('addxsddan', { isgwc: 1, ...lists([2, 2, 3]) }).pay_price).toBe('135.00')
})

test('who pays for a membership is a member who reads for nothing, and a running one is prolonged', () => {
  const { ask, world } = member(501)
  const locked = () => ask<Params[]>('resourcesdata', { model: 'Book', filetype: 'File', id: 28 }).filter(({ ispay }) => ispay === 1).length
  expect(locked()).toBe(1)
  const bill = ask<Params>('vlmapppay', { id: 1 })
  expect(ask<Params>('member/find').is_vip).toBe(1)
  ask('payment/notify', bill)
  expect(ask<Params>('member/find').is_vip).toBe(2)
  expect(locked()).toBe(0)
  const known = member(502, world)
  known.ask('payment/notify', known.ask<Params>('vlmapppay', { id: 3 }))
  expect(known.ask<Params>('member/find').end_time).toBe('2028-02-18 08:00:00')
})

test.each([
  ['by another order', { productlx: 7, book_id: 6 }],
  ['with its whole topic', { productlx: 8, book_id: 14 }],
])('what was bought %s isn\'t paid for again', (_how, other) => {
  const { ask } = member(502)
  const order = (item: object) => ask<Params>('addnumberddanweb', { ztable_id: '', ...item })
  const { order_num } = order({ productlx: 7, book_id: 6 })
  const waiting = ask<{ data: Params[] }>('ddanlistweb').data.find((known) => known.number === order_num)
  ask('payment/notify', order(other))
  expect(() => ask('numberddanzhifuweb', { ddan_id: waiting?.ddan_id })).toThrow('已购买')
  expect(() => order({ productlx: 7, book_id: 6 })).toThrow('已购买')
})
