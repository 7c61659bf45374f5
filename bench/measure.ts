import type { Browser } from '@playwright/test'

/** One line of the table: ours beside what it is compared with. */
export interface Measure {
  what: string
  unit: 'KB' | 'ms'
  ours: number
  beside: number
  besideWhat: string
}

/** The production build, served with the stand-in back-end; the bare page lies under "bare/". */
export interface Stage {
  browser: Browser
  address: string
  folder: string
}

/** A file `*.bench.ts` exports one of these as its default. */
export type Bench = (stage: Stage) => Promise<Measure[]>

export const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? NaN

/** Takes turns, so that a busy moment of the machine hits both sides. */
export async function inTurns<T>(runs: number, ours: () => T | Promise<T>, beside: () => T | Promise<T>) {
  const results: { ours: T[], beside: T[] } = { ours: [], beside: [] }
  for (let run = 0; run < runs; run++) {
    results.ours.push(await ours())
    results.beside.push(await beside())
  }
  return results
}
