import { useEventListener } from '@vueuse/core'
import { computed, reactive, ref } from 'vue'
import { appStatus, succeeded } from '@/core/clients'
import { say } from '@/core/feedback'
import { $formatLabel } from '@/core/language/text'
import { recordPress } from '@/core/reader/records'
import { store } from '@/core/store'
import { pick } from '@/core/language/texts'
import type { Bilingual, Id, MemberLibrary } from '@/core/store/types'
import type { Choice } from '@/shell/widgets/choices'
import { askLibraries, type OfferedLibrary } from '../api'
import { texts } from './texts'
import { isPhoneNumber, useSmsCode } from './useSmsCode'

const blank = () => ({
  tel: '',
  code: '',
  /** The chosen libraries. */
  library_num: [] as MemberLibrary[],
  /** The agreements are accepted. */
  checked: false,
  /** Number and code are typed; false for an account whose number is known. */
  isdisable: true,
  libraryList: [] as OfferedLibrary[],
  libraryLoading: false,
  libraryPicker: false,
})

/** In the pick list; a library that the number already belongs to stays chosen. */
const choiceOf = ({ number, name_lang: { mn, zh }, checked }: OfferedLibrary): Choice => ({ value: number, label: { mn, zh }, disabled: checked })

/** What the reader fills in. `onKnown` is told when a known member needs nothing more to sign in. */
export function useLoginForm(onKnown: () => void) {
  const form = reactive(blank())
  const sms = useSmsCode()
  const released = ref(appStatus() === '2')

  const choices = computed(() => form.libraryList.map(choiceOf))
  const libraryLable = computed(() => $formatLabel(form.library_num.map(({ name_lang: { mn, zh } }) => pick({ mn, zh }))))

  const hoverindex = computed(() =>
    isPhoneNumber(form.tel) && form.library_num.length > 0 && form.checked && (!form.isdisable || form.code !== ''))

  /** No code can be asked for: there is no number yet, or the last code is on its way. */
  const Prohibit = computed(() => !isPhoneNumber(form.tel) || sms.left.value > 0)

  /** The numbers of the chosen libraries, as the pick list has them. */
  const chosen = computed({
    get: () => form.library_num.map(({ number }) => number),
    set: (numbers: Id[]) => {
      form.library_num = form.libraryList.filter(({ number }) => numbers.includes(number))
        .map(({ library_id, number, pingtai, name_lang }) => ({ library_id, number, pingtai, name_lang }))
    },
  })

  /** The number's libraries could be there, and aren't. */
  const librariesMissing = computed(() => isPhoneNumber(form.tel) && !form.libraryList.length && !form.libraryLoading)

  async function getcollection() {
    const { tel } = form
    form.libraryLoading = true
    const reply = await askLibraries(tel)
    // Another number may stand there by now.
    if (form.tel !== tel) return
    form.libraryLoading = false
    if (!succeeded(reply) || !Array.isArray(reply.data)) return
    form.libraryList = reply.data
    chosen.value = reply.data.filter(({ checked }) => checked).map(({ number }) => number)
    if (!form.isdisable && form.libraryList.every(({ checked }) => checked)) onKnown()
  }

  /** Code and libraries belong to a number, and go with it. */
  function setTel(tel: string) {
    if (tel === form.tel) return
    const { libraryList, library_num, libraryLoading, libraryPicker, code } = blank()
    Object.assign(form, { tel, libraryList, library_num, libraryLoading, libraryPicker, code })
    sms.reset()
    if (isPhoneNumber(tel)) void getcollection()
  }

  const telFault = (): Bilingual | null => (!form.tel ? texts.tel : isPhoneNumber(form.tel) ? null : texts.wrongTel)

  /** Libraries that didn't come are asked for at every occasion. */
  function askAgain() {
    if (librariesMissing.value) void getcollection()
  }
  useEventListener(window, 'online', askAgain)

  /** The field was left: a fault is told. */
  function verifytel(): boolean {
    const fault = telFault()
    if (fault) say(fault, 1000)
    else askAgain()
    return !fault
  }

  function pressLibraries() {
    if (form.libraryList.length) form.libraryPicker = true
    else askAgain()
  }

  function GetVerificationCode() {
    if (!verifytel()) return
    recordPress('点击获取验证码')
    // In Mongolian an impatient tap begins the pause anew.
    if (sms.left.value) return store.lang === 'mn' ? sms.wait() : undefined
    void sms.request(form.tel)
  }

  /** The first thing that is missing. */
  function fault(): Bilingual | null {
    if (!form.isdisable) return form.libraryList.length > 1 ? texts.library : null
    return telFault()
      ?? (!form.code ? texts.code
        : released.value && sms.tels.value !== form.tel ? texts.codeFirst
          : !form.checked ? texts.agreement : null)
  }

  /** The number of a member whom the back-end has just confirmed. */
  function parentTel(tel: string) {
    Reset()
    Object.assign(form, { isdisable: false, checked: true })
    setTel(tel)
  }

  function Reset() {
    Object.assign(form, blank())
    sms.reset()
    released.value = appStatus() === '2'
  }

  return {
    form, sms, released, choices, chosen, libraryLable, librariesMissing, hoverindex, Prohibit,
    setTel, verifytel, askAgain, pressLibraries, GetVerificationCode, getcollection, fault, parentTel, Reset,
  }
}
