import { h, type Component } from 'vue'
import type { KeptName } from './frame/editions'

type Load = () => Promise<{ default: Component }>
type Given = Record<string, unknown>

/** A screen that several routes share, with the properties that make it this one. */
export const given = (load: Load, props: Given, name?: KeptName) => {
  let made: Component | undefined
  return async (): Promise<Component> => {
    const { default: screen } = await load()
    // One component for all visits: a second one would take the kept screen's place.
    return (made ??= { name, render: () => h(screen, props) })
  }
}

/** The same for a screen that stays as it was left: its edition keeps it by this name. */
export const named = (name: KeptName, load: Load, props: Given = {}) => given(load, props, name)
