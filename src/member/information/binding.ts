import { memberId, succeeded, textOf } from '@/core/clients'
import { $toast, say } from '@/core/feedback'
import { $t } from '@/core/language/messages'
import { weixin } from '@/core/reader/accounts'
import { recordPress } from '@/core/reader/records'
import { refreshMember } from '@/core/reader/session'
import { store } from '@/core/store'
import type { Lang } from '@/core/store/types'
import { bindWeixin } from '../api'

/** Binds the reader's WeChat account to the member; a member with a nickname has one. */
export async function bind(lang: Lang) {
  recordPress('点击绑定微信按钮')
  const profile = await weixin()
  if (!profile || !memberId()) return
  if (store.userInfos?.nickname) return say({ mn: $t('m.gai_zh_order_bd'), zh: '该账号已经绑定过微信号！' }, 2000)
  const reply = await bindWeixin(lang, profile)
  if (!succeeded(reply)) return
  $toast(textOf(reply.message, lang), 2000, lang)
  // Else the next press would bind again.
  await refreshMember()
}
