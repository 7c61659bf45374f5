import { computed, onActivated, reactive, ref } from 'vue'
import { $toast } from '@/core/feedback'
import { $t } from '@/core/language/messages'
import { searchWord } from '@/core/language/searchWord'
import { menuValues } from '@/core/navigation/parameters'
import { push, router } from '@/core/navigation/router'
import { useScreen } from '@/core/navigation/screen'
import { visit } from '@/core/navigation/visit'
import { $saveSearchCondition } from '@/core/reader/records'
import type { Id } from '@/core/store/types'
import type { Chosen } from '@/shell/widgets/choices'
import { useChoices } from '@/shell/widgets/useChoices'
import { isFilled, type Form } from './form'
import { models, type Model } from './models'
import type { FullTextTip } from './query'

interface Filled {
  chips: string[]
  chosen: Chosen
  /** The chosen classes in words. */
  names: Record<string, string>
}

const blank = (): Record<string, Filled> => Object.fromEntries(models.map(({ key }) => [key, { chips: [], chosen: {}, names: {} }]))

/** A text with a hyphen is looked up as it stands. */
const searchable = (text: string) => (/[-—]/.test(text) ? text : searchWord(text, 'mn'))

/** The form of the full-text search: whoever opens it finds it empty, whoever comes back from the results as it was. */
export function useFullTextForm() {
  const { query, path } = useScreen()
  const written = ref('')
  const text = computed(() => searchable(written.value))
  const filled = reactive(blank())
  const fieldsOf = ({ key }: Model) => filled[key] as Filled
  const formOf = (model: Model): Form => ({ text: text.value, written: written.value, ...fieldsOf(model) })
  const choices = new Map(models.map((model) => [model, useChoices(model.selects ?? {}, () => fieldsOf(model).chosen)]))

  function toggle(model: Model, chip: string) {
    const fields = fieldsOf(model)
    fields.chips = fields.chips.includes(chip) ? fields.chips.filter((one) => one !== chip) : [...fields.chips, chip]
  }

  function choose(model: Model, field: string, value: Id | Id[], name: string | string[]) {
    const fields = fieldsOf(model)
    fields.chosen[field] = value
    fields.names[field] = isFilled(value) ? [name].flat().join(' / ') : ''
  }

  onActivated(() => {
    if (!visit.returned) {
      written.value = ''
      Object.assign(filled, blank())
    }
    choices.forEach(({ offerAll }) => offerAll())
  })

  function queries() {
    const records = models.flatMap((model) => model.results.map(({ record, query }) =>
      [record, Object.fromEntries(Object.entries(query).map(([field, value]) => [field, value(formOf(model))]))] as const))
    return Object.fromEntries(records.filter(([, record]) => Object.values(record).some(isFilled)))
  }

  const tips = (): FullTextTip[] => models.flatMap((model) => {
    const { chips, names } = fieldsOf(model)
    const show_tip = [...chips.map((chip) => model.chips?.[chip]?.mn ?? ''), ...Object.keys(model.selects ?? {}).map((field) => names[field] ?? '')].filter(Boolean)
    return show_tip.length ? { model_title: model.title, model_key: model.key, show_tip } : []
  })

  function search() {
    const searchInfo = queries()
    const missing = models.map((model) => model.missing?.(formOf(model))).find(Boolean) ?? (Object.keys(searchInfo).length ? null : 'm.please_input_select')
    if (missing) return $toast($t(missing), 1500, 'mn')
    const libidarr = menuValues(query.value.parameter).libidarr ?? ''
    void push({ path: '/FullTextListMn', query: { searchInfo: JSON.stringify(searchInfo), searchTitle: text.value, chuanList: JSON.stringify(tips()), libidarr } })
    $saveSearchCondition({ lang: 'mn', type: 19, path, name: String(router.currentRoute.value.name ?? ''), content: searchInfo })
  }

  const offered = (model: Model, field: string) => choices.get(model)?.offered[field]
  const prepare = (model: Model, field: string) => choices.get(model)?.prepare(field)

  return reactive({ written, filled, offered, prepare, toggle, choose, search })
}
