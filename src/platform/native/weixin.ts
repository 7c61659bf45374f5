import { AppLauncher } from '@capacitor/app-launcher'
import { CapacitorWechat } from '@capgo/capacitor-wechat'
import { settings } from '@/settings'
import { isIos } from '../kind'

/** Asks the phone itself, and starts nothing of WeChat. */
export const hasWeixin = async () => (await AppLauncher.canOpenUrl({ url: isIos() ? 'weixin://' : 'com.tencent.mm' })).value

let asked = 0

/** WeChat's part of the application starts with its use: a reader who never needs it has agreed to nothing. */
export async function askWeixin<Answer>(ask: (weixin: typeof CapacitorWechat) => Promise<Answer>): Promise<Answer> {
  const own = (asked += 1)
  await CapacitorWechat.initialize({ appId: settings.weixinId, universalLink: settings.weixinLink })
  return ask(CapacitorWechat).catch((failure: unknown) => {
    if (own === asked) throw failure
    // What WeChat never answered is refused when the next request begins: that tells nothing of how it ended.
    return new Promise<never>(() => undefined)
  })
}
