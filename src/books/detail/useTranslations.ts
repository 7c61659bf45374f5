import { computed, reactive, ref, watch } from 'vue'
import { succeeded } from '@/core/clients'
import { covered } from '@/core/feedback'
import { $htmlToText } from '@/core/language/text'
import type { Lang } from '@/core/store/types'
import { translate } from '@/shell/translate'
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
  watch(own, () => {
    Object.assign(texts, { mn: '', zh: '', ymn: '', yzh: '', yen: '' })
    if (source.value) texts[source.value] = own.value?.[source.value]
    shown.value = source.value ?? lang
  }, { immediate: true })

  async function fetchText(variant: Variant): Promise<string> {
    const { id } = place()
    const language = languages[variant]
    const isOwn = variant === 'mn' || variant === 'zh'
    if (isOwn || stored.value?.[language]) {
      const reply = await askStoredText(id, isOwn ? kind : `fy${kind}`, language)
      return succeeded(reply) && typeof reply.data === 'string' ? reply.data : ''
    }
    const from = source.value
    if (!from) return ''
    const reply = await translate($htmlToText(texts[from] ?? ''), from, language)
    const translated = succeeded(reply) ? reply.data?.to ?? '' : ''
    if (translated) void storeTranslation(id, kind, translated, language)
    return translated
  }

  /** Shows a variant, fetched on its first press; an empty one is asked for again. */
  async function show(variant: Variant) {
    shown.value = variant
    if (texts[variant]) return
    const asked = own.value
    const [text] = await covered(() => fetchText(variant))
    if (own.value === asked) texts[variant] = text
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
    show,
  })
}

export type Translations = ReturnType<typeof useTranslations>
