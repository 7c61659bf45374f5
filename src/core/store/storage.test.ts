import { expect, test, vi } from 'vitest'
import { readJson, readText, removeText, writeJson } from './storage'

test('what a full device has no room for is remembered for this run', () => {
  const full = vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new DOMException('', 'QuotaExceededError')
  })
  writeJson('login', { member_id: 5 })
  expect(readJson('login')).toEqual({ member_id: 5 })
  expect(readText('login', sessionStorage)).toBeNull()
  removeText('login')
  expect(readText('login')).toBeNull()

  writeJson('login', 1)
  full.mockRestore()
  writeJson('login', 2)
  expect([readJson('login'), localStorage.getItem('login')]).toEqual([2, '2'])
})
