import { reactive, ref } from 'vue'
import { $httpsencrypt, succeeded } from '@/core/clients'
import { say } from '@/core/feedback'
import { $t } from '@/core/language/messages'
import { isOnline } from '@/core/phone/connection'
import { store } from '@/core/store'
import type { Id, Lang } from '@/core/store/types'
import { translate } from '@/shell/translate'
import { useAwaited } from '@/shell/widgets/useAwaited'
import { useOffered } from '@/shell/widgets/useOffered'

/** The languages on offer; the device remembers them. */
export async function renewLanguages() {
  const reply = await $httpsencrypt.post<typeof store.langNewArr | null>('api/web/v3/bookdatadictionary/index', { type: 'fylanguage' })
  if (succeeded(reply) && Array.isArray(reply.data)) store.keep('langNewArr', reply.data)
  return reply
}

/** A text of the reader's in another language. */
export function useTranslation(lang: Lang) {
  const from = ref<Id | null>(lang)
  const to = ref<Id | null>('')
  const text = ref('')
  const result = ref('')
  /** The language that the result was asked for in; empty while nothing is asked for. */
  const told = ref('')
  const { phase, reason, ask, again, stop } = useAwaited<{ to?: string } | null>()
  const { prepare } = useOffered('languages', renewLanguages)

  function clear() {
    stop()
    text.value = result.value = told.value = ''
  }

  /** The text goes as it was written: its lines, hyphens and endings belong to what it says. */
  function start() {
    if (!isOnline()) return
    if (!to.value) return say({ mn: $t('m.please_targetLang'), zh: '请选择目标语言' })
    const asked = [text.value, String(from.value), String(to.value)] as const
    told.value = asked[2]
    result.value = ''
    return ask(() => translate(...asked), ({ data }) => (result.value = data?.to ?? ''))
  }

  return reactive({ from, to, text, result, told, phase, reason, again, start, clear, prepare: () => store.langNewArr.length || prepare() })
}
