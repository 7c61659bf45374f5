import type { Lang } from '@/core/store/types'

/** How many rem a usual phone and a usual tablet have along a line, and how much longer it may be before more doesn't help. */
const usual = { down: [33.3, 80], sideways: [70, 100] } as const
const longest = [1, 1.25] as const

/** How many rows share a line of this many rem, of those that share it on a usual phone and a usual tablet. */
export function perLine(columns: readonly [phone: number, tablet: number], length: number, isTablet: boolean, runsDown: boolean): number {
  const kind = isTablet ? 1 : 0
  return Math.max(1, Math.round(columns[kind] * Math.min(length / usual[runsDown ? 'down' : 'sideways'][kind], longest[kind])))
}

/** Tiles in a list that runs down. In Mongolian the names stand beside the picture: in large print a small phone has room for one. */
export const tilesPerLine: Record<Lang, [phone: number, tablet: number]> = { mn: [1.8, 3], zh: [3, 5] }
