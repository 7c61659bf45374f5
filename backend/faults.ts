import { state } from './world'

/**
 * What a path answers instead of the truth, by hand or from a test:
 * POST __faults {"path": "api/web/v3/book/newlist", "kind": 300 | 400 | 500 | "broken" | "never" | "down", "late": 800, "times": 1}
 * A fault without `kind` only delays; one without `times` stays until POST __faults {"path", "clear": true}.
 * A path that ends in "/" stands for all that continue it, and the path "*" stands for every path that has no fault of its own.
 */
export interface Fault {
  path: string
  kind?: number | 'broken' | 'never' | 'down'
  late?: number
  times?: number
  clear?: boolean
}

export const faults = state(() => new Map<string, Fault>())
