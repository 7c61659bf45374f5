import { expect, test, vi } from 'vitest'

test('the device is asked for a field when somebody reads it, and a reload leaves the others where they are', async () => {
  localStorage.setItem('allMenu', '[{"index_id":1}]')
  localStorage.setItem('indexList', '[{"index_id":2}]')
  const parse = vi.spyOn(JSON, 'parse')
  const { store } = await import('.')
  store.keep('allMenu', [{ index_id: 1 }] as typeof store.allMenu)
  expect(parse).not.toHaveBeenCalledWith(expect.stringContaining('index_id'))
  expect(store.allMenu).toEqual([{ index_id: 1 }])

  store.save()
  expect(JSON.parse(sessionStorage.getItem('store') ?? '')).toEqual({ allMenu: [{ index_id: 1 }] })
})
