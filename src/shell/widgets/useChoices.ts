import { until } from '@vueuse/core'
import { shallowReactive, watch } from 'vue'
import type { Choice, Chosen, ClassField } from './choices'

/**
 * What the class fields of a form offer. A field after another one follows its choice, however that changes; choices
 * that couldn't be had are asked for again whenever somebody wants them.
 */
export function useChoices(fields: Record<string, Pick<ClassField, 'choices' | 'after'>>, chosen: () => Readonly<Chosen>) {
  /** Nothing while it isn't known what there is. */
  const offered = shallowReactive<Record<string, Choice[] | undefined>>({})

  async function offer(name: string) {
    const { choices, after = '' } = fields[name] ?? {}
    const before = chosen()[after]
    const found = await choices?.(chosen())
    // They belong to the choice that they were asked for.
    if (found && chosen()[after] === before) offered[name] = found
  }
  const offerAll = () => Object.keys(fields).forEach((name) => offered[name] ?? void offer(name))

  /** Asks beside what is on its way: what comes first will do. Rejects when there is nothing to open: the reader has been told why. */
  async function prepare(name: string) {
    if (!offered[name]?.length) await Promise.race([offer(name), until(() => offered[name]?.length).toBeTruthy()])
    if (!offered[name]) throw new Error(`Nothing known of ${name}`)
  }

  for (const [name, { after }] of Object.entries(fields)) {
    if (!after) continue
    watch(() => chosen()[after], () => {
      offered[name] = undefined
      void offer(name)
    })
  }

  return { offered, offer, offerAll, prepare }
}
