// @vitest-environment node
import { expect, test } from 'vitest'
import { $webcrypto } from '@/core/clients/codec'
import { endpoints } from '..'
import type { Call } from '../endpoint'
import { World } from '../world'

type Params = Call['params']

/** A member before a back-end of his own. */
function member(world = new World()) {
  return <Answer>(path: string, params: Params = {}) => {
    const endpoint = endpoints[`api/web/v3/${path}`] ?? endpoints[path]
    if (!endpoint) throw new Error(`Nobody answers ${path}`)
    return endpoint({ params: { lang: 'zh', member_id: 502, ...params }, world, path, method: 'POST', headers: {}, files: {} }) as Answer
  }
}

interface Row {
  titlelang: { mn: string, zh: string }
  number?: string
  time?: string
}

test.each<[string, string, Params, (string | undefined)[]]>([
  ['a magazine by its class and keyword', 'magazine/newlist', { magazineclass_id: 1, keyzh: '2' }, ['夏营地', '北极星']],
  ['issues by their chief editor', 'periodical/newlist', { editor: '朝格图' }, ['琴与歌 2026-4', '琴与歌 2026-3', '琴与歌 2026-2', '琴与歌 2026-1']],
  ['an issue by its number, of a magazine by its name', 'periodical/newlist', { title: '驼铃', number: '6' }, ['驼铃古道 2026-6']],
  ['a paper by two words of its abstract', 'directory/lists', { type: 4, culture_id: 95, summary: '蓑羽鹤 课堂' }, ['草原鸟类与学校教育']],
  ['an entry by two words of its title', 'directory/lists', { type: 0, title: '冰上 脚印', per_page: 1 }, ['冰上的脚印']],
  ['the pages of a newspaper by their day', 'newspaperlayout/weblist', { office_id: 3, date: '2026-05-05' }, ['要闻 2026-05-05', '乡土 2026-05-05', '文艺 2026-05-05', '生活 2026-05-05']],
])('finds %s', (_what, path, condition, found) => {
  const { data } = member()<{ data: Row[] }>(path, condition)
  expect(data.map(({ titlelang, number, time }) => [titlelang.zh, number ?? time].filter(Boolean).join(' '))).toEqual(found)
})

test.each([
  ['an article', 'QiKanMuLu', 2002403, { productlx: 14, book_id: 2002403, ztable_id: 24 }],
  ['a paper', 'Paper', 4000301, { productlx: 16, book_id: 4000301 }],
  ['a paper with its topic', 'Paper', 4000301, { productlx: 29, book_id: 11, ztable_id: 4000301 }],
  ['a page of a newspaper', 'NewsPaperLayout', 2002, { productlx: 17, book_id: 2002, ztable_id: 2 }],
])('%s is locked until its reader has bought it', (_what, model, id, order) => {
  const ask = member()
  const file = () => ask<string>('resources/resourcesdata', { model, filetype: 'File', id })
  expect(file).toThrow('请先购买')
  ask('payment/notify', ask<Params>('vlmbookpay/addnumberddanweb', order))
  expect($webcrypto.get(file())).toContain('.pdf')
})
