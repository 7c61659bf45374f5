import { SignInWithApple } from '@capacitor-community/apple-sign-in'
import { settings } from '@/settings'
import { AccountFailure, isGivenUp, type Accounts, type AccountService, type AppleProfile, type WeixinProfile } from '../types'
import { askWeixin, hasWeixin } from './weixin'

/** An account that is known from the sign-in until the sign-out. */
function account<Profile>(signIn: () => Promise<Profile>): AccountService<Profile> {
  let known: Profile | null = null
  return {
    authorised: () => known !== null,
    login: async () => void (known = await signIn()),
    profile: () => (known ? Promise.resolve(known) : Promise.reject(new AccountFailure(1000, '未登录'))),
    logout: async () => void (known = null),
  }
}

async function profileFor(code: string): Promise<WeixinProfile | null> {
  const reply = await fetch(settings.weixinProfile, { method: 'POST', body: new URLSearchParams({ code }) })
  const profile = await reply.json()
  // WeChat's refusals come as an answer as well, without a reader.
  return reply.ok && profile.openid ? profile : null
}

const weixin = account<WeixinProfile>(async () => {
  const state = crypto.getRandomValues(new Uint32Array(4)).join('')
  const answer = await askWeixin((service) => service.auth({ scope: 'snsapi_userinfo', state })).catch((failure: unknown) => {
    throw isGivenUp(failure) ? new AccountFailure(1001, '用户取消') : new AccountFailure(1004, '授权失败')
  })
  const profile = answer.state === state && await profileFor(answer.code).catch(() => null)
  if (!profile) throw new AccountFailure(1002, '返回值无效')
  return profile
})

const apple = account<AppleProfile>(async () => {
  const { response } = await SignInWithApple.authorize({ clientId: settings.packageId, redirectURI: '', scopes: 'name email' }).catch((failure: unknown) => {
    // The code stands in the message: "… (com.apple.AuthenticationServices.AuthorizationError error 1001.)", in the phone's language.
    throw new AccountFailure(Number(/AuthorizationError\D*(\d{4})/.exec(String(failure))?.[1] ?? 1000), String(failure))
  })
  const { user, familyName, givenName, email } = response
  if (!user) throw new AccountFailure(1002, '返回值无效')
  return { user, familyName: familyName ?? '', givenName: givenName ?? '', email: email ?? '' }
})

export const accounts: Accounts = {
  async accountServices() {
    if (!settings.weixinProfile) return { weixin: '微信登录尚未开通', apple }
    return { weixin: await hasWeixin() ? weixin : '手机上没有安装微信', apple }
  },
}
