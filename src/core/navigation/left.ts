import { ref, watch, type Ref } from 'vue'
import { positionNow } from './history'
import { router } from './router'
import { visit } from './visit'

/** What screens left behind, by their place in the history. */
const left = new Map<string, unknown>()

/** State that a screen finds again on the way back though it was built anew: where it stood, what was unfolded. */
export function useLeft<State>(name: string, initial: State): Ref<State> {
  const key = `${positionNow()} ${router.currentRoute.value.fullPath} ${name}`
  const state = ref(visit.returned && left.has(key) ? left.get(key) : initial) as Ref<State>
  watch(state, (now) => left.set(key, now), { deep: true })
  return state
}

export const forgetLeft = () => left.clear()
