import type { Browser } from '@playwright/test'

/** One line of the table: ours beside what it is compared with. */
export interface Measure {
  what: string
  unit: 'KB' | 'MB' | 'ms'
  ours: number
  beside: number
  besideWhat: string
}

/** The production build, served with the stand-in back-end; the bare page lies under "bare/". */
export interface Stage {
  browser: Browser
  address: string
}

/** A file `*.bench.ts` exports one of these as its default. */
export type Bench = (stage: Stage) => Promise<Measure[]>

const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? NaN

/** Runs both sides in turns, so that a busy moment of the machine hits both; then tells the medians of what was measured. */
export async function inTurns<Name extends string>(
  runs: number,
  ours: () => Record<Name, number> | Promise<Record<Name, number>>,
  beside: typeof ours,
) {
  const results: Record<Name, number>[][] = []
  for (let run = 0; run < runs; run++) results.push([await ours(), await beside()])
  return (name: Name) => {
    const [first, second] = [0, 1].map((side) => median(results.map((pair) => pair[side]?.[name] ?? NaN)))
    return { ours: first ?? NaN, beside: second ?? NaN }
  }
}
