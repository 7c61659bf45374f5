import { effectScope } from 'vue'
import { expect, test } from 'vitest'
import { failure, success, type ClientReply } from '@/core/clients'
import { useAwaited } from './useAwaited'

const refusal: ClientReply<string> = { code: 300, message: '请先登记', data: null }

/** Something that is asked for: `answers` end its tries, in any order. */
function wait() {
  const scope = effectScope()
  const awaited = scope.run(() => useAwaited<string>()) as ReturnType<typeof useAwaited<string>>
  const taken: string[] = []
  const answers: ((reply: ClientReply<string>) => Promise<void>)[] = []
  const ask = () => void awaited.ask(() => new Promise((resolve) => answers.push(async (reply) => {
    resolve(reply)
    await new Promise((done) => setTimeout(done))
  })), ({ data }) => taken.push(data))
  ask()
  return { ...awaited, scope, taken, answers, askElse: ask }
}

test('of several tries the first that succeeds counts, and no other', async () => {
  const { answers: [first], answers, again, phase, taken } = wait()
  void again()
  void again()
  await first?.(success('first'))
  expect([phase.value, taken]).toEqual(['ready', ['first']])
  await answers[2]?.(success('third'))
  await answers[1]?.(failure)
  expect([phase.value, taken]).toEqual(['ready', ['first']])
})

test('the newest failure is told at once; what comes after all takes its place', async () => {
  const { answers, again, phase, reason, taken } = wait()
  void again()
  void again()
  await answers[1]?.(failure)
  expect(phase.value, 'the newest is on its way').toBe('loading')
  await answers[2]?.(refusal)
  expect([phase.value, reason.value]).toEqual(['offline', '请先登记'])
  await answers[0]?.(success('first'))
  expect([phase.value, reason.value, taken]).toEqual(['ready', '', ['first']])
})

test('nothing counts that was asked for before something else, or by a screen that is gone', async () => {
  const { answers, askElse, scope, phase, taken } = wait()
  askElse()
  await answers[0]?.(success('other'))
  expect([phase.value, taken]).toEqual(['loading', []])
  scope.stop()
  await answers[1]?.(success('late'))
  expect(taken).toEqual([])
})
