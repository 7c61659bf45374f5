import { AccountFailure, type AccountService, type Accounts, type AppleProfile, type WeixinProfile } from '../types'
import { dialogs } from './dialogs'

/** A browser has no accounts of its own, so a small dialog offers one that has been here and one that hasn't. */
const weixin: Record<string, WeixinProfile> = {
  草原读者: { headimgurl: '', nickname: '草原读者', openid: 'weixin-known', unionid: 'weixin-union-known', city: '呼和浩特', country: '中国', sex: 1 },
  新读者: { headimgurl: '', nickname: '新读者', openid: 'weixin-new', unionid: 'weixin-union-new', city: '通辽', country: '中国', sex: 2 },
}

const apple: Record<string, AppleProfile> = {
  老读者: { user: 'apple-known' },
  新读者: { user: 'apple-new', familyName: '包', givenName: '娜仁', email: 'reader@example.org' },
}

function service<Profile>(name: string, profiles: Record<string, Profile>): AccountService<Profile> {
  let chosen: Profile | null = null
  return {
    authorised: () => chosen !== null,
    async login() {
      const answers = [...Object.keys(profiles), '失败', '取消']
      const answer = answers[await dialogs.choose('用哪个账号登录？', answers, name)] ?? ''
      chosen = profiles[answer] ?? null
      if (!chosen) throw answer === '失败' ? new AccountFailure(1004, '授权失败') : new AccountFailure(1001, '用户取消')
    },
    profile: () => (chosen ? Promise.resolve(chosen) : Promise.reject(new AccountFailure(1000, '未登录'))),
    logout() {
      chosen = null
      return Promise.resolve()
    },
  }
}

const services = { weixin: service('微信', weixin), apple: service('Apple', apple) }

export const accounts: Accounts = {
  accountServices: () => Promise.resolve(services),
}
