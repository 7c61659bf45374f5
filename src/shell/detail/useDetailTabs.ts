import { computed, ref, shallowRef, watch, type Component } from 'vue'
import { succeeded, type ClientReply } from '@/core/clients'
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
  ask: () => Promise<ClientReply<ItemExtras | null>>
  record: (mark: string) => void
}

/** The tabs of a detail, some of which only the back-end knows of, and the one on show. Another item begins with the first. */
export function useDetailTabs<Tab extends DetailTab>(detail: { item: unknown, edition: number }, { tabs: all, ask, record }: Options<Tab>) {
  const extras = shallowRef<ItemExtras | null>(null)
  const chosen = ref<Id | null>(null)
  let extrasOf = 0

  watch(() => detail.item, async (item) => {
    // Another item is on its way; after a payment the reader stays where he was.
    if (!item) {
      extras.value = null
      chosen.value = null
    }
    if (!item || extrasOf === detail.edition) return
    extrasOf = detail.edition
    const reply = await ask()
    if (extrasOf !== detail.edition) return
    if (succeeded(reply)) extras.value = reply.data
    else extrasOf = 0
  })

  const tabs = computed(() => all.filter(({ flag, panel }) => panel !== null && (!flag || Number(extras.value?.[flag]) > 0)))
  const tab = computed(() => tabs.value.find(({ id }) => id === chosen.value) ?? tabs.value[0])

  function select(id: Id | null) {
    const next = tabs.value.find((one) => one.id === id)
    if (!next || !isOnline()) return
    chosen.value = next.id
    if (next.mark) record(next.mark)
  }

  return { tabs, tab, select }
}
