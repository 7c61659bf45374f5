import { expect, test, vi } from 'vitest'

test('a base address may be written with its last "/" or without', async () => {
  vi.stubEnv('VITE_BACKEND', 'https://library.example')
  vi.stubEnv('VITE_OFFICE_BACKEND', 'https://library.example/office/')
  const { settings } = await import('./settings')
  expect([settings.backend, settings.office]).toEqual(['https://library.example/', 'https://library.example/office/'])
  vi.unstubAllEnvs()
})
