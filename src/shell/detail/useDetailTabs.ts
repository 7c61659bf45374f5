import { computed, ref, watch, type Component } from 'vue'
import { isOnline } from '@/core/phone/connection'
import type { Id } from '@/core/store/types'
import type { ItemExtras } from './api'

export interface DetailTab {
  id: Id
  icon: string
  label: string
  /** Names the panel where the tabs are icons only. */
  heading?: string
  /** The record of a press, where the panel doesn't see to it. */
  mark?: string
  /** The back-end says whether the item has it. */
  flag?: keyof ItemExtras
  /** Null until its room brings it; without one, the screen draws what the tab shows. */
  panel?: Component | null
}

interface Options<Tab> {
  /** Every tab that there may be. */
  tabs: readonly Tab[]
  record: (mark: string) => void
}

/** The tabs of a detail, some of which only the back-end knows of, and the one on show. Another item begins with the first. */
export function useDetailTabs<Tab extends DetailTab>(detail: { item: unknown, extras: ItemExtras | null }, { tabs: all, record }: Options<Tab>) {
  const chosen = ref<Id | null>(null)

  // Another item is on its way; after a payment the reader stays where he was.
  watch(() => detail.item, (item) => item || (chosen.value = null))

  const tabs = computed(() => all.filter(({ flag, panel }) => panel !== null && (!flag || Number(detail.extras?.[flag]) > 0)))
  const tab = computed(() => tabs.value.find(({ id }) => id === chosen.value) ?? tabs.value[0])

  function select(id: Id | null) {
    const next = tabs.value.find((one) => one.id === id)
    if (!next || !isOnline()) return
    chosen.value = next.id
    if (next.mark) record(next.mark)
  }

  return { tabs, tab, select }
}
