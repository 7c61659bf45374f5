import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { effectScope } from 'vue'
import { surfaces } from '@/core/feedback/state'
import { useSmsCode } from './useSmsCode'

const { request } = vi.hoisted(() => ({ request: vi.fn() }))
vi.mock('axios', () => ({ default: { request } }))

const scope = effectScope()
beforeEach(() => vi.useFakeTimers())
afterEach(() => vi.useRealTimers())

const sms = () => scope.run(useSmsCode)!
const codes = () => request.mock.calls.filter(([{ url }]) => url.includes('Alisms/code')).length

test('a second code waits for 59 seconds, also when the first was refused', async () => {
  request.mockResolvedValue({ data: { code: 300, message: '太频繁', data: null } })
  const { left, tels, request: ask } = sms()
  await ask('13800000001')
  expect([left.value, tels.value]).toEqual([59, ''])
  expect(surfaces.timed.message).toBe('发送验证码太频繁，请1小时后再试！')

  vi.advanceTimersByTime(58_000)
  await ask('13800000001')
  expect([left.value, codes()]).toEqual([1, 1])

  vi.advanceTimersByTime(1000)
  request.mockResolvedValue({ data: { code: 200, message: '', data: null } })
  await ask('13800000001')
  expect([left.value, tels.value, codes()]).toEqual([59, '13800000001', 2])
})
