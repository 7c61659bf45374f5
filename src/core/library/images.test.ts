import { expect, test, vi } from 'vitest'
import cover from '@/assets/cover.svg'
import { $imgErrot } from './images'

const post = vi.hoisted(() => vi.fn())
vi.mock('../clients', () => ({ $httpsencrypt: { post }, failed: () => false, succeeded: ({ code }: { code: number }) => code === 200 }))

const fail = (image: HTMLImageElement) => new Promise<void>((done) => {
  image.addEventListener('error', (event) => done($imgErrot(event)), { once: true })
  image.dispatchEvent(new Event('error'))
})

test('an address is renewed once, then the default shows; a row used again starts anew', async () => {
  post.mockImplementation(async (_path: string, { url }: { url: string }) => ({ code: 200, data: `${url}?fresh` }))
  const image = Object.assign(new Image(), { src: 'https://a.example/1.png' })
  await fail(image)
  expect(image.src).toBe('https://a.example/1.png?fresh')
  await fail(image)
  expect(image.src).toBe(new URL(cover, document.baseURI).href)

  image.src = 'https://a.example/2.png'
  const renewing = fail(image)
  image.src = 'https://a.example/3.png'
  await renewing
  expect(image.src).toBe('https://a.example/3.png')
  await fail(image)
  expect(image.src).toBe('https://a.example/3.png?fresh')
})
