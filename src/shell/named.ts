import { h, type Component } from 'vue'

type Load = () => Promise<{ default: Component }>
type Given = Record<string, unknown>

/** The screens that stay as they were left. */
export const keptNames: string[] = []

/** Keeps a screen as it was left, by its name. */
export function keep(name: string) {
  if (!keptNames.includes(name)) keptNames.push(name)
  return name
}

/** A screen that several routes share, with the properties that make it this one. */
export const given = (load: Load, props: Given, name?: string) => {
  let made: Component | undefined
  return async (): Promise<Component> => {
    const { default: screen } = await load()
    // One component for all visits: a second one would take the kept screen's place.
    return (made ??= { name, render: () => h(screen, props) })
  }
}

/** The same for a screen that stays as it was left. */
export const named = (name: string, load: Load, props: Given = {}) => given(load, props, keep(name))
