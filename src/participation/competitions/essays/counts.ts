import type { Id } from '@/core/store/types'

/** No count is longer than its place. */
export const shortCount = (count: Id | undefined, most = 9999) => (Number(count) > most ? `${most}+` : String(count || 0))
