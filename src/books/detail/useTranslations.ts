import { computed, reactive, ref, watch } from 'vue'
import { succeeded, success, type ClientReply } from '@/core/clients'
import { $htmlToText } from '@/core/language/text'
import type { Lang } from '@/core/store/types'
import { translate } from '@/shell/translate'
import { useAwaited } from '@/shell/widgets/useAwaited'
import { askStoredText, storeTranslation, type BookDetailRecord, type BookPlace, type TextKind } from '../api'

/** mn and zh are the book's own texts, the others translations. */
export type Variant = 'mn' | 'zh' | 'ymn' | 'yzh' | 'yen'

const languages: Record<Variant, 'mn' | 'zh' | 'en'> = { mn: 'mn', zh: 'zh', ymn: 'mn', yzh: 'zh', yen: 'en' }

/** Which translations each edition offers of a text in its own language. */
const offers: Record<Lang, Record<Lang, Variant[]>> = {
  mn: { mn: ['yzh', 'yen'], zh: ['ymn', 'yen'] },
  zh: { mn: ['yzh', 'yen'], zh: ['yen'] },
}

/** One text of a book, its keywords or its introduction, in the languages that it has or can be given. */
export function useTranslations(kind: TextKind, book: () => BookDetailRecord | null, place: () => BookPlace, lang: Lang) {
  const own = computed(() => book()?.[kind === 'subject' ? 'subjectlang' : 'contentlang'])
  const stored = computed(() => book()?.[kind === 'subject' ? 'fysubjectlang' : 'fycontentlang'])
  const second: Lang = lang === 'mn' ? 'zh' : 'mn'
  /** The language of the book's own text; null when it has none. */
  const source = computed<Lang | null>(() => (own.value?.[lang] ? lang : own.value?.[second] ? second : null))

  const texts = reactive<Partial<Record<Variant, string>>>({})
  const shown = ref<Variant>(lang)
  const { phase, reason, ask, again } = useAwaited<string>()
  watch(own, () => {
    Object.assign(texts, { mn: '', zh: '', ymn: '', yzh: '', yen: '' })
    if (source.value) texts[source.value] = own.value?.[source.value]
    shown.value = source.value ?? lang
  }, { immediate: true })

  async function fetchText(variant: Variant): Promise<ClientReply<string>> {
    const { id } = place()
    const language = languages[variant]
    const isOwn = variant === 'mn' || variant === 'zh'
    if (isOwn || stored.value?.[language]) {
      const reply = await askStoredText(id, isOwn ? kind : `fy${kind}`, language)
      return succeeded(reply) ? { ...reply, data: typeof reply.data === 'string' ? reply.data : '' } : reply
    }
    const from = source.value
    if (!from) return success('')
    const reply = await translate($htmlToText(texts[from] ?? ''), from, language)
    if (!succeeded(reply)) return reply
    const data = reply.data?.to ?? ''
    if (data) void storeTranslation(id, kind, data, language)
    return { ...reply, data }
  }

  /** Shows a variant, fetched on its first press; an empty one is asked for again. */
  function show(variant: Variant) {
    shown.value = variant
    if (texts[variant]) return
    const asked = own.value
    return ask(async () => {
      const reply = await fetchText(variant)
      // It holds though the reader looks at another one by then.
      if (succeeded(reply) && own.value === asked) texts[variant] = reply.data
      return reply
    }, () => {})
  }

  return reactive({
    source,
    shown,
    text: computed(() => texts[shown.value] ?? ''),
    /** The book has its own text in the other language as well. */
    hasSecond: computed(() => Boolean(own.value?.mn && own.value?.zh)),
    second,
    offers: computed(() => (source.value ? offers[lang][source.value] : [])),
    isTranslation: computed(() => shown.value.startsWith('y')),
    isMongolian: computed(() => languages[shown.value] === 'mn'),
    phase,
    reason,
    again,
    show,
  })
}

export type Translations = ReturnType<typeof useTranslations>
