import { ref, type Ref } from 'vue'
import { positionNow } from './history'
import { router } from './router'
import { visit } from './visit'

/** What screens left behind, by their place in the history; forms by their address alone. */
const left = new Map<string, Ref<unknown>>()

const placeNow = () => `${positionNow()} ${router.currentRoute.value.fullPath} `

function stateAt<State>(key: string, initial: State, isFound: boolean): Ref<State> {
  const state = ((isFound && left.get(key)) || ref(initial)) as Ref<State>
  left.set(key, state)
  return state
}

/** State that a screen finds again on the way back though it was built anew, as where it stood. A new opening begins with `initial`. */
export const useLeft = <State>(name: string, initial: State) => stateAt(placeNow() + name, initial, visit.returned)

const formNow = () => `form ${router.currentRoute.value.fullPath} `

/** State of a form: whoever opens it once more finds it, until it is forgotten. What goes on without the screen still reaches it. */
export const useFormState = <State>(name: string, initial: State) => stateAt(formNow() + name, initial, true)

/** For a form that is done with: the next one begins anew. */
export function useForgetting() {
  const form = formNow()
  return () => [...left.keys()].filter((key) => key.startsWith(form)).forEach((key) => left.delete(key))
}

export const forgetLeft = () => left.clear()
