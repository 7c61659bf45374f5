import type { Id } from './types'

/** Ids come as numbers or as texts. */
export const isSame = (one: Id | null | undefined, other: Id | null | undefined) => String(one ?? '') === String(other ?? '')
