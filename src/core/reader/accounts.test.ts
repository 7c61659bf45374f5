import { afterEach, expect, test, vi } from 'vitest'
import { AccountFailure, connect, phone, type AccountService, type WeixinProfile } from '@/platform'
import { weixin } from './accounts'

const profile: WeixinProfile = { headimgurl: '', nickname: '娜仁', openid: 'o', city: '', country: '', unionid: 'u', sex: 2 }
const browser = phone
afterEach(() => connect(browser))

function offer(changes: Partial<AccountService<WeixinProfile>> | null) {
  let authorised = false
  const alert = vi.fn(() => Promise.resolve())
  const service = {
    authorised: () => authorised,
    login: () => Promise.resolve(void (authorised = true)),
    profile: () => Promise.resolve(profile),
    logout: vi.fn(() => Promise.resolve(void (authorised = false))),
    ...changes,
  }
  connect({ ...browser, ready: Promise.resolve(), alert, accountServices: () => Promise.resolve({ weixin: changes ? service : 'why', apple: '' }) })
  return { alert, service }
}

test('the WeChat profile is given once, and the service left logged out', async () => {
  const { alert, service } = offer({})
  expect(await weixin()).toEqual(profile)
  expect(service.authorised()).toBe(false)
  expect(alert).not.toHaveBeenCalled()
})

test.each([
  ['no such service', null, ['why']],
  ['an old authorisation', { authorised: () => true }, []],
  ['a refusal', { login: () => Promise.reject(new AccountFailure(1001, '用户取消')) }, ['登录认证失败: 用户取消网络繁忙，请稍后再试']],
  ['no authorisation after the login', { login: () => Promise.resolve() }, ['未登录认证!']],
  ['no profile', { profile: () => Promise.reject(new Error()) }, ['获取用户信息失败： 网络不佳']],
])('%s gives nothing', async (_what, changes, told) => {
  const { alert } = offer(changes)
  expect(await weixin()).toBeNull()
  expect(alert.mock.calls.flat()).toEqual(told)
})
