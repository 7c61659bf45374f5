/*
 * Runs the form that ties an identity card to the member or releases it; authType in the route
 * decides which. A submit goes through the field checks, a confirmation when unbinding, and then
 * the covered request with a refresh of the member after success. The SMS code and its countdown
 * come from useSmsCode, which gets the number from the store and not from the form.
 */
import { computed, reactive, ref } from 'vue'
import { succeeded } from '@/core/clients'
import { ask, covered, say } from '@/core/feedback'
import { $t } from '@/core/language/messages'
import { back } from '@/core/navigation/router'
import { useScreen } from '@/core/navigation/screen'
import { recordPress } from '@/core/reader/records'
import { refreshMember } from '@/core/reader/session'
import { store } from '@/core/store'
import type { Bilingual } from '@/core/store/types'
import { unbindCard, verifyCard } from '../api'
import { isPhoneNumber, useSmsCode } from '../login/useSmsCode'

/** Region, birthday and number of an identity card, with the century of the birthday or without. */
export const isCardNumber = (text: string) => /^[1-9]\d{5}(?:18|19|2[0-2])?\d{2}(?:0[1-9]|1[0-2])(?:0[1-9]|[12]\d|3[01])\d{3}[\dXx]$/.test(text)

const missing = {
  name: { mn: $t('m.fill_in_name'), zh: '请填写姓名' },
  card: { mn: $t('m.place_fill_idcard_num'), zh: '请填写证件号' },
  wrongCard: { mn: $t('m.ID_card_mess_fill_new'), zh: '身份证号不正确，请重新输入' },
  code: { mn: $t('m.place_fill_sms_ver_code'), zh: '请填写验证码' },
}

/** Binds an identity card to the member, or takes it away again; a code by SMS confirms either. */
export function useRealName() {
  const { query } = useScreen()
  // Read once at set-up, so a later change of the query doesn't turn one form into the other.
  const unbinding = Number(query.value.authType) === 2
  const tel = computed(() => store.userInfos?.tel ?? '')
  const form = reactive({ idcardname: '', idcard: '', code: '' })
  const sms = useSmsCode()

  // The device doesn't remember the card: only this answer has it.
  void refreshMember().then((member) => {
    // Only the unbinding form is filled in; when binding, a late answer would overwrite what the
    // reader has typed.
    if (unbinding && member) Object.assign(form, { idcardname: member.idcardname ?? '', idcard: member.idcard ?? '' })
  })

  const tried = ref(false)
  const busy = ref(false)
  // A field without a fault must have no key at all, because submit counts the keys. When
  // unbinding only the code is checked, as name and card come from the back-end.
  const faults = computed<Partial<Record<keyof typeof form, Bilingual>>>(() => ({
    ...(!tried.value || unbinding || form.idcardname ? {} : { idcardname: missing.name }),
    ...(!tried.value || unbinding || isCardNumber(form.idcard) ? {} : { idcard: form.idcard ? missing.wrongCard : missing.card }),
    ...(!tried.value || form.code ? {} : { code: missing.code }),
  }))

  function askCode() {
    if (!isPhoneNumber(tel.value)) return
    form.code = ''
    recordPress('点击获取验证码')
    void sms.request(tel.value)
  }

  async function mayUnbind() {
    recordPress('点击解绑按钮')
    const sure = await ask({ mn: $t('m.sure_unbind'), zh: '确认要解绑吗？' }, { title: { mn: '', zh: '解绑' } })
    if (sure) recordPress('点击解绑确认按钮')
    return sure
  }

  async function submit() {
    // Set before the check below: until the first try faults is empty, and an incomplete form
    // would pass.
    tried.value = true
    if (busy.value || Object.keys(faults.value).length) return
    if (unbinding) {
      if (!await mayUnbind()) return
    } else recordPress('点击验证按钮')
    busy.value = true
    const [done, here] = await covered(async () => {
      // The member is refreshed only after a success, and busy lasts until that is done too.
      const isDone = succeeded(await (unbinding ? unbindCard(form.code) : verifyCard({ ...form })))
      if (isDone) await refreshMember()
      return isDone
    })
    busy.value = false
    if (!done) return
    say(unbinding ? { mn: $t('m.unbind_susse'), zh: '解绑成功' } : { mn: $t('m.verify_susse'), zh: '认证成功' })
    if (here) back()
  }

  return { unbinding, tel, form, faults, busy, left: sms.left, askCode, submit }
}
