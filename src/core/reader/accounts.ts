import { phone, type WeixinProfile } from '@/platform'

/**
 * The reader's WeChat profile, for binding it to the account here. Null when there is none: the phone has said
 * why, or an authorisation left from before was ended and the next call begins anew.
 */
export async function weixin(): Promise<WeixinProfile | null> {
  const refuse = (text: string) => {
    void phone.alert(text)
    return null
  }

  await phone.ready
  const services = await phone.accountServices().catch(() => null)
  if (!services) return refuse('获取登录授权服务列表失败：网络不佳')
  const service = services.weixin
  if (typeof service === 'string') return refuse(service)
  const logout = () => service.logout().catch(() => refuse('网络不佳'))

  if (service.authorised()) {
    await logout()
    return null
  }
  try {
    await service.login()
  } catch (failure) {
    return refuse(`登录认证失败: ${failure instanceof Error ? failure.message : ''}网络繁忙，请稍后再试`)
  }
  if (!service.authorised()) return refuse('未登录认证!')
  const profile = await service.profile().catch(() => null)
  if (!profile) return refuse('获取用户信息失败： 网络不佳')
  void logout()
  return profile
}
