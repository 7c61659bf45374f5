import { computed, ref, shallowReactive } from 'vue'
import { commonParams } from '@/core/clients/common'
import { $getDisPage } from '@/core/library/menu'
import { currentQuery, router } from '@/core/navigation/router'
import { $saveSearchCondition } from '@/core/reader/records'
import type { Id, Lang } from '@/core/store/types'
import { useEntryList } from '@/shell/list/useEntryList'
import type { Choice } from '@/shell/widgets/choices'
import type { Database } from './databases'

type Chosen = Id | Id[]

/** One of the databases with what narrows it. In Mongolian a choice waits for the next search, in Chinese it is one. */
export function useMedicineList({ ask, always, words, selects = {}, known, openedBy = [], search: record, pageSize: { mn, zh } }: Database, lang: Lang) {
  const pageSize = lang === 'mn' ? $getDisPage(...mn) : zh
  const blank = (): Record<string, Chosen> => Object.fromEntries([...Object.keys(words), ...Object.keys(selects), ...openedBy].map((field) => [field, selects[field]?.multiple ? [] : '']))

  const { list, filters, word, asked } = useEntryList<unknown, Record<string, Chosen>>({
    request: ask,
    condition: () => ({ ...always?.(), per_page: pageSize }),
    filters: (query) => ({ ...blank(), ...Object.fromEntries(openedBy.flatMap((field) => (query[field] ? [[field, String(query[field])]] : []))) }),
    pageSize,
    begins: offerAll,
    // Whoever comes from a menu finds the list as it was; one that another screen narrowed begins with what it was opened for.
    stays: !openedBy.some((field) => currentQuery()[field]),
  })

  const offered = shallowReactive<Record<string, Choice[]>>({})
  async function offer(field: string) {
    const select = selects[field]
    const parent = () => select?.after && filters[select.after]
    const wanted = parent()
    const found = await select?.choices(filters) ?? []
    if (parent() === wanted) offered[field] = found
  }
  const names = ref<Choice[]>([])
  function offerAll() {
    for (const field in selects) if (!offered[field]?.length) void offer(field)
    if (known && !names.value.length) void known.choices().then((found) => (names.value = found))
  }

  /** Where the next search looks. */
  const field = ref<Id | null>(Object.keys(words)[0] ?? null)

  function load(recorded = true) {
    void list.load()
    if (!recorded) return
    const { path, meta } = router.currentRoute.value
    $saveSearchCondition({ lang, type: record, path, name: String(meta.mark ?? ''), content: JSON.stringify({ ...asked(), page: 1, ...commonParams(), lang }) })
  }

  function search(sought: string, cleared = false) {
    for (const one in words) filters[one] = one === field.value ? sought : ''
    // Nothing on the screen shows what it stands for: it goes with the word.
    if (cleared) for (const one of openedBy) if (!selects[one]) filters[one] = ''
    load(!cleared || lang === 'zh')
  }

  function choose(name: string, value: Chosen) {
    filters[name] = value
    for (const [other, { after }] of Object.entries(selects)) {
      if (after !== name) continue
      filters[other] = ''
      void offer(other)
    }
    if (lang === 'zh') load()
  }

  return {
    list, filters, word, field, offered, names, search, choose,
    /** Something narrows the list that no field shows. */
    held: computed(() => openedBy.some((one) => !selects[one] && filters[one])),
  }
}
