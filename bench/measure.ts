import type { Browser } from '@playwright/test'

/** What several runs gave: the lowest value is the least disturbed, the middle one the usual. */
export interface Runs {
  lowest: number
  middle: number
}

/** One line of the table: ours beside what it is compared with. */
export interface Measure {
  what: string
  unit: 'KB' | 'MB' | 'ms'
  ours: Runs
  beside: Runs
  besideWhat: string
}

/** The production build, served with the stand-in back-end from `folder`; the bare page lies under "bare/". */
export interface Stage {
  browser: Browser
  address: string
  folder: string
}

/** A file `*.bench.ts` exports one of these as its default. */
export type Bench = (stage: Stage) => Promise<Measure[]>

function summary(values: number[]): Runs {
  const sorted = values.toSorted((a, b) => a - b)
  return { lowest: sorted[0] ?? NaN, middle: sorted[Math.floor(sorted.length / 2)] ?? NaN }
}

/** What was measured once, or is no measurement at all. */
export const exactly = (value: number) => summary([value])

type Side<Name extends string> = () => Record<Name, number> | Promise<Record<Name, number>>

const under = <Name extends string>(results: Record<Name, number>[]) => (name: Name) => summary(results.map((result) => result[name]))

/** Runs one side alone; then tells what was measured under each name. */
export async function inRuns<Name extends string>(runs: number, side: Side<Name>) {
  const results: Record<Name, number>[] = []
  while (results.length < runs) results.push(await side())
  return under(results)
}

/** Runs both sides in turns, so that a busy moment of the machine hits both. */
export async function inTurns<Name extends string>(runs: number, ours: Side<Name>, beside: Side<Name>) {
  const results: Record<'ours' | 'beside', Record<Name, number>[]> = { ours: [], beside: [] }
  while (results.ours.length < runs) {
    results.ours.push(await ours())
    results.beside.push(await beside())
  }
  return (name: Name) => ({ ours: under(results.ours)(name), beside: under(results.beside)(name) })
}
