/*
 * Builds the rows of the settings page, each with a label, perhaps a state, and what a press does.
 * The rows are computed, so verification, print size and cache state are read afresh when they
 * change, and a last filter takes out what is hidden or not meant for the children's edition. Rows
 * that concern the account pass through asMember before they act.
 */
import { computed, type Ref } from 'vue'
import { isIos } from '@/platform/kind'
import { settings } from '@/settings'
import { appStatus, memberId, succeeded } from '@/core/clients'
import { covered } from '@/core/feedback'
import { asMember } from '@/core/entrance/members'
import { $goWurl } from '@/core/entrance/outside'
import { $t } from '@/core/language/messages'
import { push } from '@/core/navigation/router'
import { things } from '@/core/navigation/things'
import { $setPermission } from '@/core/phone/permissions'
import { recordPress } from '@/core/reader/records'
import { leave } from '@/core/reader/session'
import { store } from '@/core/store'
import type { Lang } from '@/core/store/types'
import { agreements } from '@/core/library/agreements'
import { deleteMember } from '../api'
import type { Entry } from '../entries'
import { askToSignOut } from '../signingOut'
import { isLarge } from './print'
import { checkVersion } from './update'

interface Setting extends Entry {
  /**
   * Left out means shown; only an explicit false hides the row.
   */
  shown?: boolean
  /** The children's edition has it as well. */
  child?: boolean
}

/**
 * Asks first, then deletes, then signs out. The order matters: the request needs the member's id,
 * and a refusal of the question must leave everything as it was.
 */
async function deleteAccount() {
  recordPress('点击注销账户按钮')
  const sure = await askToSignOut({
    mn: 'ᠳᠠᠩᠰᠠ\u202Fᠪᠠᠨ ᠬᠠᠰᠤᠪᠠᠯ ᠬᠡᠷᠡᠭᠯᠡᠭᠴᠢ\u202Fᠶᠢᠨ ᠮᠡᠳᠡᠭᠡ\u202Fᠶᠢ ᠰᠡᠷᠭᠦᠭᠡᠬᠦ ᠠᠷᠭ\u180Eᠠ ᠦᠭᠡᠢ ᠂ ᠪᠣᠯᠭᠣᠮᠵᠢᠲᠠᠢ ᠪᠠᠶᠢᠭᠠᠷᠠᠢ',
    zh: '注销后账号信息无法恢复，请谨慎操作',
  }, { mn: '', zh: '注销账户' })
  if (!sure) return
  recordPress('点击注销账户确认按钮')
  const [reply] = await covered(() => deleteMember(memberId()))
  // Signing out needs both a reply that counts as a success and the code 200; after any other
  // reply the reader stays signed in.
  if (succeeded(reply) && reply.code === 200) await leave()
}

/**
 * The keys are the two editions, and mn for the Mongolian page, which is chosen before the edition
 * is looked at.
 */
const realName = { mn: '/RealNameMn', gbt: '/RealNameZh', cld: '/RealNameCld' }

/** What a reader can set or do about the application and their account, in the order of the page. */
export function useSettings(lang: Lang, cache: Ref<Pick<Entry, 'state' | 'press'>>) {
  // The Mongolian page counts as gbt whatever the stored mode, so the filter below never shortens
  // its list to the children's rows.
  const edition = computed(() => (lang === 'zh' && store.mode_version === 'cld' ? 'cld' : 'gbt'))
  // Read once at set-up: a status that changes later shows only when the page is set up again.
  const released = appStatus() === '2'

  // The cache entry is read in here as well, so a new size reaches its row.
  const all = computed<Setting[]>(() => {
    const verified = Number(store.userInfos?.isauth) === 2
    return [
      {
        label: released ? { mn: 'ᠬᠡᠯᠡ ᠂ ᠵᠠᠭᠪᠤᠷ\u202Fᠤᠨ ᠲᠣᠬᠢᠷᠠᠭᠤᠯᠤᠯᠲᠠ', zh: '语言/模式设置' } : { mn: $t('m.langSetup'), zh: '语言' },
        child: true,
        press: () => push('/lang'),
      },
      {
        label: { mn: $t('m.real_name'), zh: '实名认证' },
        state: verified ? { mn: $t('m.over_verify'), zh: '已认证' } : { mn: $t('m.to_verify'), zh: '去认证' },
        child: true,
        // The query picks the task of the next screen: 2 opens the form that unbinds the card, 1
        // the one that binds it.
        press: () => asMember(() => push({ path: realName[lang === 'mn' ? 'mn' : edition.value], query: { authType: verified ? 2 : 1 } })),
      },
      { label: { mn: $t('m.permission_set'), zh: '权限设置' }, shown: !isIos() || released, child: true, press: $setPermission },
      { label: { mn: 'ᠰᠢᠰᠲ\u180Bᠧᠮ\u202Fᠢ ᠰᠢᠨᠡᠳᠬᠡᠬᠦ', zh: '版本更新' }, child: true, press: () => checkVersion(lang) },
      { label: { mn: 'ᠳᠠᠩᠰᠠ\u202Fᠪᠠᠨ ᠬᠠᠰᠤᠬᠤ', zh: '注销账号' }, press: () => asMember(deleteAccount) },
      { label: { mn: 'ᠲᠦᠷ ᠬᠠᠳᠠᠭᠠᠯᠠᠮᠵᠢ\u202Fᠶᠢ ᠴᠡᠪᠡᠷᠯᠡᠬᠦ', zh: '清除缓存' }, child: true, ...cache.value },
      {
        label: { mn: $t('m.ghuaimos'), zh: '关怀模式' },
        state: isLarge() ? { mn: $t('m.overkaiqi'), zh: '已开启' } : '',
        press: () => push(lang === 'mn' ? '/CaringModeMn' : '/CaringModeZh'),
      },
      { label: { mn: $t('m.privacy_policy'), zh: '隐私政策' }, press: () => $goWurl(agreements.privacy) },
      { label: { mn: $t('m.service_agreement'), zh: '服务协议' }, press: () => $goWurl(agreements.service) },
      { label: { mn: $t('m.vipSever'), zh: '会员服务协议' }, shown: !settings.secondLibraryNumber, press: () => $goWurl(agreements.membership) },
      { label: { mn: $t('m.my_feedback'), zh: '我要反馈/投诉' }, press: () => push(things.feedbackForm[lang]) },
    ]
  })

  // In the cld edition only rows marked child remain: clearing the cache stays, the privacy policy
  // goes.
  return computed(() => all.value.filter(({ shown = true, child }) => shown && (child || edition.value === 'gbt')))
}
