import { ref, type Ref } from 'vue'
import { positionNow } from './history'
import { router } from './router'
import { visit } from './visit'

/** What screens left behind, by their place in the history. */
const left = new Map<string, Ref<unknown>>()

const placeNow = () => `${positionNow()} ${router.currentRoute.value.fullPath} `

/**
 * State that a screen finds again on the way back though it was built anew: where it stood, what was written. What
 * goes on without the screen still reaches it. A new opening begins with `initial`.
 */
export function useLeft<State>(name: string, initial: State): Ref<State> {
  const key = placeNow() + name
  const state = ((visit.returned && left.get(key)) || ref(initial)) as Ref<State>
  left.set(key, state)
  return state
}

/** For a screen that is done with: who comes back to it begins anew. */
export function useForgetting() {
  const place = placeNow()
  return () => [...left.keys()].filter((key) => key.startsWith(place)).forEach((key) => left.delete(key))
}

export const forgetLeft = () => left.clear()
