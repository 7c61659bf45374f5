/*
 * Runs the composable against the real client code with only axios replaced, so each test decides
 * what the back-end answers. Fake timers move the clock by hand, and the pause is checked by
 * counting the requests that got through.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { effectScope } from 'vue'
import { surfaces } from '@/core/feedback/state'
import { useSmsCode } from './useSmsCode'

/**
 * Hoisted because vi.mock moves above the imports: its factory would otherwise reach this constant
 * before it has a value.
 */
const { request } = vi.hoisted(() => ({ request: vi.fn() }))
vi.mock('axios', () => ({ default: { request } }))

/**
 * Gives onScopeDispose a scope to register with, as no component is mounted here.
 */
const scope = effectScope()
beforeEach(() => vi.useFakeTimers())
afterEach(() => vi.useRealTimers())

const sms = () => scope.run(useSmsCode)!
/**
 * Calls add up across the tests, so a count is compared with an earlier one and not with zero.
 */
const codes = () => request.mock.calls.filter(([{ url }]) => url.includes('Alisms/code')).length

test.each([['该号码已停用', '该号码已停用'], ['', '发送验证码太频繁，请1小时后再试！']])('a refused code says why: %s', async (message, told) => {
  request.mockResolvedValue({ data: { code: 300, message, data: null } })
  const { tels, request: ask } = sms()
  await ask('13800000001')
  expect([tels.value, surfaces.timed.message]).toEqual(['', told])
})

test('a second code waits for 59 seconds, also when nobody knows of the first', async () => {
  request.mockRejectedValue(new Error('lost'))
  const { left, tels, request: ask } = sms()
  await ask('13800000001')
  expect([left.value, tels.value], 'the code may have come all the same').toEqual([59, '13800000001'])

  const before = codes()
  vi.advanceTimersByTime(58_000)
  await ask('13800000001')
  expect([left.value, codes()]).toEqual([1, before])

  vi.advanceTimersByTime(1000)
  request.mockResolvedValue({ data: { code: 200, message: '', data: null } })
  await ask('13800000001')
  expect([left.value, codes()]).toEqual([59, before + 1])
})
