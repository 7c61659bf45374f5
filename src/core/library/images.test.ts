import { expect, test, vi } from 'vitest'
import cover from '@/assets/cover.svg'
import { $imgErrot, $imgOtherErrot } from './images'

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

test('an answer about a picture that stood there before is not for the one that was lost since', async () => {
  const answers: ((fresh: string) => void)[] = []
  post.mockImplementation(() => new Promise((resolve) => answers.push((data) => resolve({ code: 200, data }))))
  const image = new Image()
  image.addEventListener('error', (event) => void $imgOtherErrot(event))
  for (const src of ['https://a.example/1.png', 'https://a.example/2.png']) {
    image.src = src
    image.dispatchEvent(new Event('error'))
  }
  answers[0]?.('https://a.example/1.png?fresh')
  answers[1]?.('https://a.example/2.png?fresh')
  await vi.waitFor(() => expect(image.src).toBe('https://a.example/2.png?fresh'))
})
