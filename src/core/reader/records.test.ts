import { expect, test, vi } from 'vitest'
import { saveUserBehavior } from './records'

const { request } = vi.hoisted(() => ({ request: vi.fn() }))
vi.mock('axios', () => ({ default: { request } }))

test('records without an answer hold one connection, and come in their order', async () => {
  const answers: (() => void)[] = []
  request.mockImplementation(() => new Promise((_, reject) => answers.push(reject)))
  for (const mark of ['one', 'two', 'three']) saveUserBehavior({ mark })
  const sent = () => request.mock.calls.map(([{ data }]) => data.name)
  await vi.waitFor(() => expect(sent()).toEqual(['one']))
  answers[0]?.()
  await vi.waitFor(() => expect(sent()).toEqual(['one', 'two']))
})
