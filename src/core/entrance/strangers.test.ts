import { beforeEach, describe, expect, test, vi } from 'vitest'
import { phone } from '@/platform'
import { settingFaults } from '../../../scripts/complete-settings'
import { store } from '../store'
import { writeJson } from '../store/storage'
import type { MenuItem } from '../store/types'
import { isOpenToLinks } from './launch'
import { $goWurl } from './outside'

vi.mock('axios', () => ({ default: { request: () => new Promise(() => undefined) } }))

test('a link opens neither a login nor a quiz, nor what shows a menu, a page or a file that it brings', () => {
  const asked = ['/login', '/BindMobileNumber', '/zhSublevel', '/SublevelChild', '/Answer', '/h5Iframe', '/zhPdfView', '/nowhere', 'https://stranger.example/', ['/zhBookInfo'], undefined]
  expect([...asked, '/zhBookInfo'].filter(isOpenToLinks)).toEqual(['/zhBookInfo'])
})

describe('the reader\'s account at an outside service', () => {
  const address = 'https://journals.example/?reader='
  const entry: MenuItem = { index_id: 1, name: '', path: address, threetype: 3, lang: 3, version: 1, type: 4 }

  beforeEach(() => {
    localStorage.clear()
    store.$reset()
    writeJson('userInfoMemberId', { member_id: 5, login_id: 9 })
    store.outUserInfo = { threetype_3: 'secret' }
  })

  test.each<[string, () => void, string]>([
    ['goes where the menu leads', () => store.keep('allMenu', [{ ...entry, path: '', children: [{ ...entry, path: '', child: [entry] }] }]), 'secret'],
    ['goes where a slide leads', () => store.keep('advertisementZh', [{ img: '', path: { mn: '', zh: address }, threetype: '3' }]), 'secret'],
    ['stays here when the menu names another service', () => store.keep('allMenu', [{ ...entry, threetype: 4 }]), ''],
    ['stays here when only a link brought the entry', () => undefined, ''],
  ])('%s', async (_what, prepare, token) => {
    const opened = vi.spyOn(phone, 'openWindow').mockReturnValue()
    prepare()
    await $goWurl(address, entry)
    expect(opened).toHaveBeenCalledWith(address + token, expect.anything())
  })
})

describe('the settings of a build for a real back-end', () => {
  const sound = {
    VITE_BACKEND: 'https://library.example/', VITE_OFFICE_BACKEND: '/office/', VITE_SHARE_SITE: 'https://library.example/', VITE_DOWNLOAD_SITE: 'http://127.0.0.1:8000/',
    VITE_CUSTOMER_SERVICE: '0471-1234567', VITE_FILING_SITE: 'https://filing.example/',
    VITE_REQUEST_KEY: 'Kd83hs0aLq72mZx1', VITE_REQUEST_VECTOR: 'Pw62jf9bTn35cVy8', VITE_RESPONSE_KEY: 'Gr17ke4uHs90dBm6', VITE_ROUTE_KEY: 'Xa54ot2iJv68lNp3',
  }
  test.each<[Record<string, string>, string[]]>([
    [{}, []],
    [{ VITE_BACKEND: 'http://library.example/' }, ['VITE_BACKEND is no https address']],
    [{ VITE_OFFICE_BACKEND: 'http://127.0.0.1.library.example/' }, ['VITE_OFFICE_BACKEND is no https address']],
    [{ VITE_CUSTOMER_SERVICE: '', VITE_FILING_SITE: '' }, ['VITE_CUSTOMER_SERVICE is missing', 'VITE_FILING_SITE is missing']],
    [{ VITE_REQUEST_KEY: 'dev-request-key1' }, ['VITE_REQUEST_KEY is the stand-in\'s own']],
    [{ VITE_ROUTE_KEY: 'short' }, ['VITE_ROUTE_KEY isn\'t sixteen characters long']],
    [{ VITE_BACKEND: '', VITE_ROUTE_KEY: 'short' }, []],
  ])('%j: %j', (changed, faults) => expect(settingFaults({ ...sound, ...changed })).toEqual(faults))
})
