import { expect, test, vi } from 'vitest'

test('a browser with a real back-end knows no outside accounts, and says where they work', async () => {
  vi.stubEnv('VITE_BACKEND', 'https://library.example/')
  const { phone } = await import('@/platform')
  const { useOutsideLogin } = await import('./useOutsideLogin')
  const alert = vi.spyOn(phone, 'alert').mockResolvedValue()
  const { into_weixin, AppleLogin } = useOutsideLogin(() => expect.unreachable())
  await into_weixin()
  await AppleLogin()
  expect(alert.mock.calls.flat()).toEqual(Array(2).fill(expect.stringContaining('手机应用')))
  await expect(phone.paymentChannels()).rejects.toThrow('手机应用')
})
