import { afterEach, expect, test, vi } from 'vitest'
import { surfaces } from '@/core/feedback/state'
import { upload } from './upload'

const { request } = vi.hoisted(() => ({ request: vi.fn() }))
vi.mock('axios', () => ({ default: { request } }))
afterEach(() => request.mockReset())

const file = new File(['sound'], 'take.webm', { type: 'audio/webm' })

test('a recording has the time that its size needs, and comes back with its length', async () => {
  const stored = { file_url: '/uploads/8001', voratime: '00:12', size: 5 }
  request.mockResolvedValue({ data: { code: 200, message: '', data: stored } })
  expect(await upload('recording', file)).toEqual(stored)
  const { data, timeout } = request.mock.calls[0]?.[0] ?? {}
  expect(timeout).toBeGreaterThan(60_000)
  expect([...data.keys()]).toEqual(['file', 'filetype', 'model', 'apiterminal'])
  expect([data.get('filetype'), data.get('model')]).toEqual(['audio', 'av'])
})

test.each([
  ['a refusal', { code: 300, message: '文件太大', data: { id: 1, file_url: '/1' } }, '文件太大'],
  ['an answer that names no file', { code: 200, message: 'ok', data: {} }, '上传失败'],
  ['half an answer', '{"code":200', '上传失败'],
  ['no answer', null, '上传失败'],
])('%s is told, and counts as nothing', async (_what, data, said) => {
  if (data) request.mockResolvedValue({ data })
  else request.mockRejectedValue(new Error('down'))
  expect(await upload('picture', file)).toBeNull()
  expect(surfaces.timed).toMatchObject({ showToast: true, message: said })
})
