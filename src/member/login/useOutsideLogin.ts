import { phone, AccountFailure, type AccountServices, type AppleProfile, type WeixinProfile } from '@/platform'
import { succeeded } from '@/core/clients'
import { covered } from '@/core/feedback'
import { recordPress } from '@/core/reader/records'
import { currentQuery, replace } from '@/core/navigation/router'
import { checkAccount, outsideAccount, type OutsideAccount } from '../api'
import { confirmed } from './confirmed'

/** How often the phone is asked for its services, when it can't tell at once. */
const attempts = 3

const refusals: Record<number, string> = {
  1000: '未知错误,请重新登录',
  1001: '取消授权',
  1002: '返回值无效',
  1003: '请求未处理',
  1004: '授权失败',
}

async function tellRefusal(failure: unknown) {
  const text = failure instanceof AccountFailure && refusals[failure.code]
  if (text) await phone.alert(text)
}

const ofWeixin = ({ headimgurl, nickname, openid, city, country, sex, unionid }: WeixinProfile) =>
  outsideAccount(1, { wx_img: headimgurl, nickname, openid, city, country, sex, unionid })

const ofApple = ({ user, familyName = '', givenName = '', email = '' }: AppleProfile) =>
  outsideAccount(2, { appid: user, name: familyName + givenName, email })

/** Signing in through an account outside. `known` gets the number of the member whom the account belongs to. */
export function useOutsideLogin(known: (tel: string) => void) {
  async function queryData(account: OutsideAccount) {
    const [reply, here] = await covered(() => checkAccount(account))
    if (!here || !succeeded(reply)) return
    if (reply.code === 201) {
      confirmed.account = account
      await replace({ path: '/BindMobileNumber', query: { lastPath: currentQuery().lastPath, logindata: JSON.stringify(account) } })
    } else {
      known(String(reply.data))
      recordPress('选择馆藏信息')
    }
  }

  async function into_weixin() {
    const [service, here] = await covered(weixinService)
    if (!here) return
    if (typeof service === 'string') return void phone.alert(service)
    try {
      const [profile, stays] = await covered(async () => {
        if (!service.authorised()) await service.login()
        return service.profile()
      })
      if (stays) await queryData(ofWeixin(profile))
      await service.logout()
    } catch (failure) {
      // Who gave up in WeChat knows.
      if (!(failure instanceof AccountFailure && failure.code === 1001)) void tellRefusal(failure)
    }
  }

  async function weixinService(): Promise<AccountServices['weixin']> {
    for (let attempt = 0; attempt < attempts; attempt += 1) {
      try {
        return (await phone.accountServices()).weixin
      } catch { /* The next attempt may work. */ }
    }
    return '获取登录授权服务列表失败：网络不佳'
  }

  async function AppleLogin() {
    const service = await phone.accountServices().then(({ apple }) => apple, () => refusals[1000] ?? '')
    if (typeof service === 'string') return phone.alert(service)
    try {
      await service.login('email')
      await queryData(ofApple(await service.profile()))
    } catch (failure) {
      return tellRefusal(failure)
    }
    await service.logout().catch(() => phone.alert('网络不佳'))
  }

  return { into_weixin, AppleLogin }
}
