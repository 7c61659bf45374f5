import { computed, ref } from 'vue'
import { commonParams } from '@/core/clients/common'
import { searchWord } from '@/core/language/searchWord'
import type { Text } from '@/core/language/texts'
import { $getDisPage } from '@/core/library/menu'
import { router } from '@/core/navigation/router'
import { $saveSearchCondition } from '@/core/reader/records'
import type { Id, Lang } from '@/core/store/types'
import { useEntryList } from '@/shell/list/useEntryList'
import type { Chosen } from '@/shell/widgets/choices'
import { useChoices } from '@/shell/widgets/useChoices'
import type { Database } from './databases'

/** One of the databases with what narrows it. In Mongolian a choice waits for the next search, in Chinese it is one. */
export function useMedicineList({ ask, always, words, selects = {}, known, openedBy = [], unseen = {}, search: record, pageSize: { mn, zh } }: Database, lang: Lang) {
  const pageSize = lang === 'mn' ? $getDisPage(...mn) : zh
  const blank = (): Chosen => Object.fromEntries([...Object.keys(words), ...Object.keys(selects), ...openedBy].map((field) => [field, selects[field]?.multiple ? [] : '']))

  const { list, entry, filters, word, asked } = useEntryList<unknown, Chosen>({
    request: ask,
    condition: () => ({ ...always?.(), per_page: pageSize }),
    filters: (query) => ({ ...blank(), ...Object.fromEntries(openedBy.flatMap((field) => (query[field] ? [[field, String(query[field])]] : []))) }),
    pageSize,
    begins: () => offerAll(),
    stays: true,
  })

  const { offered, offerAll, prepare } = useChoices({ ...selects, ...(known && { known }) }, () => filters)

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
    load(!cleared || lang === 'zh')
  }

  function choose(name: string, value: Id | Id[]) {
    filters[name] = value
    // Another hospital has other departments.
    for (const [other, { after }] of Object.entries(selects)) if (after === name) filters[other] = ''
    // What is written beside it counts as well.
    if (lang === 'zh') search(searchWord(word.value, lang))
  }

  /** What narrows the list beside its fields. */
  const held = computed(() => Object.entries(unseen).flatMap(([one, name]) => (filters[one] ? [{ field: one, name: entry.value.query[name] as Text }] : [])))

  function takeBack(one: string) {
    filters[one] = ''
    load(lang === 'zh')
  }

  return { list, filters, word, field, offered, prepare, search, choose, held, takeBack }
}
