import { AppLauncher } from '@capacitor/app-launcher'
import { CapacitorWechat } from '@capgo/capacitor-wechat'
import { settings } from '@/settings'
import { isIos } from '../kind'

/** Asks the phone itself, and starts nothing of WeChat. */
export const hasWeixin = async () => (await AppLauncher.canOpenUrl({ url: isIos() ? 'weixin://' : 'com.tencent.mm' })).value

let started: Promise<void> | undefined

/** WeChat's part of the application starts with its first use: a reader who never needs it has agreed to nothing. */
export async function askWeixin<Answer>(ask: (weixin: typeof CapacitorWechat) => Promise<Answer>): Promise<Answer> {
  await (started ??= CapacitorWechat.initialize({ appId: settings.weixinId, universalLink: settings.weixinLink }))
  return ask(CapacitorWechat)
}

/** By the reader, or by the next request: one that WeChat never answered ends so. An iPhone has no code for it. */
export const isCancelled = (failure: unknown) => /cancelled|superseded/i.test(String(failure))
