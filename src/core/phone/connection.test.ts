import { expect, test, vi } from 'vitest'
import { connect, phone } from '@/platform'
import { turnAway } from '../navigation/visit'
import { mayUseConnection } from './connection'

test('who agrees to a metered network after going on agrees for what comes, not for what was pressed before', async () => {
  let answer: (way: number) => void = () => undefined
  const choose = vi.fn(() => new Promise<number>((resolve) => (answer = resolve)))
  connect({ ...phone, isReady: true, network: () => '4g', choose })
  const pressed = mayUseConnection()
  turnAway()
  answer(0)
  expect([await pressed, await mayUseConnection()]).toEqual([false, true])
  expect(choose).toHaveBeenCalledOnce()
})
