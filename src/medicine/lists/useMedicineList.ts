import { computed, ref, shallowReactive } from 'vue'
import { commonParams } from '@/core/clients/common'
import { searchWord } from '@/core/language/searchWord'
import { $getDisPage } from '@/core/library/menu'
import { currentQuery, router } from '@/core/navigation/router'
import { $saveSearchCondition } from '@/core/reader/records'
import type { Id, Lang } from '@/core/store/types'
import { useEntryList } from '@/shell/list/useEntryList'
import type { Choice, Chosen, ClassField } from '@/shell/widgets/choices'
import type { Database } from './databases'

/** One of the databases with what narrows it. In Mongolian a choice waits for the next search, in Chinese it is one. */
export function useMedicineList({ ask, always, words, selects = {}, known, openedBy = [], search: record, pageSize: { mn, zh } }: Database, lang: Lang) {
  const pageSize = lang === 'mn' ? $getDisPage(...mn) : zh
  const blank = (): Chosen => Object.fromEntries([...Object.keys(words), ...Object.keys(selects), ...openedBy].map((field) => [field, selects[field]?.multiple ? [] : '']))

  const { list, filters, word, asked } = useEntryList<unknown, Chosen>({
    request: ask,
    condition: () => ({ ...always?.(), per_page: pageSize }),
    filters: (query) => ({ ...blank(), ...Object.fromEntries(openedBy.flatMap((field) => (query[field] ? [[field, String(query[field])]] : []))) }),
    pageSize,
    begins: offerAll,
    // Whoever comes from a menu finds the list as it was; one that another screen narrowed begins with what it was opened for.
    stays: !openedBy.some((field) => currentQuery()[field]),
  })

  const offered = shallowReactive<Record<string, Choice[]>>({})
  const sources: Record<string, ClassField['choices']> = Object.fromEntries([...Object.entries(selects), ...(known ? [['known', known] as const] : [])].map(([name, { choices }]) => [name, choices]))
  async function offer(name: string) {
    const { after = '' } = selects[name] ?? {}
    const wanted = filters[after]
    const found = await sources[name]?.(filters) ?? []
    if (filters[after] === wanted) offered[name] = found
  }
  /** Choices that couldn't be had are asked for again whenever somebody wants them. */
  const prepare = async (name: string) => {
    if (!offered[name]?.length) await offer(name)
  }
  function offerAll() {
    for (const name in sources) void prepare(name)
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

  function choose(name: string, value: Id | Id[]) {
    filters[name] = value
    for (const [other, { after }] of Object.entries(selects)) {
      if (after !== name) continue
      filters[other] = ''
      void offer(other)
    }
    // What is written beside it counts as well.
    if (lang === 'zh') search(searchWord(word.value, lang))
  }

  return {
    list, filters, word, field, offered, prepare, search, choose,
    /** Something narrows the list that no field shows. */
    held: computed(() => openedBy.some((one) => !selects[one] && filters[one])),
  }
}
