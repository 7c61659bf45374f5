import { shallowRef } from 'vue'
import type { Id } from '@/core/store/types'
import type { CompositionCounts } from './api'

/** No count is longer than its place. */
export const shortCount = (count: Id | undefined, most = 9999) => (Number(count) > most ? `${most}+` : String(count || 0))

/** What an entry's own screen counted last: its row in the list follows. */
export const latest = shallowRef<CompositionCounts & { compos_id: Id }>()
