import { beforeEach, expect, test, vi } from 'vitest'
import { phone } from '@/platform'
import { followLinks, isStore, openAddress } from './outside'

vi.mock('axios', () => ({ default: { request: () => new Promise(() => undefined) } }))

beforeEach(() => {
  document.body.innerHTML = ''
})

test('a link in a text opens beside the application or not at all', () => {
  followLinks()
  const opened: string[] = []
  vi.spyOn(phone, 'openWindow').mockImplementation((address) => void opened.push(address))
  vi.spyOn(phone, 'openBySystem').mockImplementation((address) => void opened.push(address))
  for (const address of ['https://library.example/', 'tel:0471-1234567', 'javascript:alert(1)', 'data:text/html,1', '#/zhBookInfo?id=1']) {
    document.body.innerHTML = `<p><a href="${address}"><b>text</b></a></p>`
    const press = new MouseEvent('click', { bubbles: true, cancelable: true })
    document.querySelector('b')?.dispatchEvent(press)
    expect(press.defaultPrevented).toBe(true)
  }
  // What has no address is no page of this application either.
  for (const address of ['0', '']) openAddress(address)
  expect(opened).toEqual(['https://library.example/', 'tel:0471-1234567'])
})

test('a new version comes from a store', () => {
  expect(['https://apps.example/id1', 'itms-apps://apps.example/id1', 'http://apps.example/', 'javascript:alert(1)', '/id1', ''].filter(isStore)).toHaveLength(2)
})
