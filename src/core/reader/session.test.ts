import { beforeEach, expect, test, vi } from 'vitest'
import { installRoutes } from '../navigation/router'
import { visit } from '../navigation/visit'
import { $http } from '../clients'
import { followSignOuts, refreshMember, logOut, onLoginReset, storeLogin } from './session'
import { blankSearch, store } from '../store'
import { writeText } from '../store/storage'

const { request } = vi.hoisted(() => ({ request: vi.fn() }))
vi.mock('axios', () => ({ default: { request } }))

const member = { member_id: 5, login_id: 9, nickname: '娜仁', idcard: '150102199001010021', idcardname: '娜仁', other: [{ key: 'music', value: [31] }] }
const library = { library_id: 28, number: '1000000028', pingtai: 10, name_lang: { mn: '', zh: '馆' } }

const layout = () => Promise.resolve({ render: () => null })
installRoutes({ mn: layout, zh: layout, child: layout }, {}, layout)

beforeEach(() => {
  localStorage.clear()
  store.$reset()
  request.mockReset().mockResolvedValue({ data: { code: 200, message: '', data: null } })
})

test('a login is on the device without the identity card, and gone when the reader leaves, whatever the network says', async () => {
  storeLogin(member, [library])
  expect(localStorage.getItem('userInfoMemberId')).toBe('{"member_id":5,"login_id":9}')
  expect(localStorage.getItem('userInfos')).toContain('娜仁')
  for (const place of [localStorage.getItem('userInfos'), JSON.stringify(store.$state)]) expect(place).not.toContain(member.idcard)
  expect(store.EVPI).toEqual(member.other)

  store.search = { ...blankSearch(), name: '史诗' }
  store.save()
  writeText('uuid', 'tablet-1')
  const left = vi.fn()
  onLoginReset(left)
  request.mockReturnValue(new Promise(() => undefined))
  void logOut()
  expect([store.userInfos, store.userInfoMemberId, store.EVPI]).toEqual([null, '', []])
  expect(JSON.stringify(store.$state)).not.toContain('史诗')
  expect([{ ...localStorage }, { ...sessionStorage }]).toEqual([{ uuid: 'tablet-1' }, {}])
  expect(left).toHaveBeenCalled()
  const goodbye = { url: expect.stringContaining('member/signout'), data: expect.stringContaining('login_id=9') }
  await vi.waitFor(() => expect(request.mock.calls[0]?.[0]).toMatchObject(goodbye))
})

test('a refreshed record counts only for the reader who asked', async () => {
  storeLogin(member, [])
  const answer = { data: { code: 200, message: '', data: { ...member, nickname: '新' } } }
  request.mockResolvedValue(answer)
  expect(await refreshMember()).toMatchObject({ idcard: member.idcard })
  expect(store.userInfos).toMatchObject({ nickname: '新' })
  expect(store.userInfos).not.toHaveProperty('idcard')

  const late = refreshMember()
  storeLogin({ member_id: 6, login_id: 10, nickname: '旁人' }, [])
  expect(await late).toBeNull()
  expect(store.userInfos).toMatchObject({ nickname: '旁人' })
})

test('a reader who signed out elsewhere is signed out here, once for each screen', async () => {
  followSignOuts()
  visit.Dlpd = 0
  localStorage.setItem('userInfoMemberId', JSON.stringify({ member_id: 5, login_id: 9 }))
  request.mockImplementation(({ url }: { url: string }) => Promise.resolve({
    data: url.includes('getsigndata') ? { code: 200, data: { quit_at: '2026-01-01' } } : { code: 200, message: '', data: [] },
  }))
  await $http.get('api/web/v1/thing')
  await $http.get('api/web/v1/thing')
  await vi.waitFor(() => expect(localStorage.getItem('userInfoMemberId')).toBeNull())
  expect(request.mock.calls.filter(([{ url }]) => url.includes('getsigndata'))).toHaveLength(1)
})
