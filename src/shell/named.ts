import type { Component } from 'vue'

type Loaded = Component | { default: Component }

const componentOf = (loaded: Loaded): Component => ('default' in loaded ? loaded.default : loaded)

/**
 * A layout keeps screens by their names. Where routes share one component, each gets the name that
 * its edition's list knows.
 */
export const named = (name: string, load: () => Promise<Loaded>) => async (): Promise<Component> =>
  ({ ...componentOf(await load()), name })
