import { expect, test } from 'vitest'
import { parseQuery, stringifyQuery } from './query'
import { currentQuery, push, router } from './router'

test('a query keeps what it was given through the address', () => {
  const query = {
    id: 12,
    library_id: '28',
    free: false,
    none: null,
    empty: '',
    tilde: '~not json',
    title: 'ᠨᠣᠮ & 书=1 + 2%',
    parameter: [{ key: 'category_id', val: 3 }],
    record: { mn: 'ᠨᠣᠮ', zh: '书' },
  }
  expect(parseQuery(stringifyQuery(query))).toEqual(query)
})

test('an address typed by hand is read as texts', () => {
  expect(parseQuery('?id=7&broken=%E0%A4%A&flag&mark=~{')).toEqual({ id: '7', broken: '%E0%A4%A', flag: '', mark: '~{' })
})

test('arguments in the path of a menu entry reach its screen beside the others', async () => {
  router.addRoute({ path: '/BookInfo', component: {} })
  await push({ path: 'BookInfo?id=7&name=old', query: { name: 'new' } })
  expect(currentQuery()).toEqual({ id: '7', name: 'new' })
})
