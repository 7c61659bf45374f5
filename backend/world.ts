/**
 * What readers changed: bought, collected, sent. Each browser with a cookie `world` has a world of
 * its own, so that journeys run side by side; everyone else shares the first one.
 */
export class World {
  private readonly parts = new Map<() => unknown, unknown>()

  part<State>(create: () => State): State {
    if (!this.parts.has(create)) this.parts.set(create, create())
    return this.parts.get(create) as State
  }
}

/** Declares a piece of changeable state: `const cart = state(() => [] as Line[])`, read as `cart(world)`. */
export const state = <State>(create: () => State) => (world: World): State => world.part(create)

const worlds = new Map<string, World>()

export function worldOf(name: string): World {
  const known = worlds.get(name)
  if (known) return known
  const made = new World()
  worlds.set(name, made)
  return made
}

export const forget = (name: string) => worlds.delete(name)
