import { h, type Component } from 'vue'

/**
 * A layout keeps screens by their names. Where routes share one component, each gets the name that its
 * edition's list knows, and the properties that make it this screen.
 */
export const named = (name: string, load: () => Promise<{ default: Component }>, props: Record<string, unknown> = {}) =>
  async (): Promise<Component> => {
    const { default: screen } = await load()
    return { name, render: () => h(screen, props) }
  }
