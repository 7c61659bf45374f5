import { defineAsyncComponent, type AsyncComponentLoader } from 'vue'

/** The next press, or the network's return. */
const occasion = () => new Promise<void>((resolve) => {
  const events = ['click', 'online']
  function come() {
    events.forEach((name) => window.removeEventListener(name, come, true))
    resolve()
  }
  events.forEach((name) => window.addEventListener(name, come, true))
})

/** Code that nobody asks for by a press of its own: what was lost is asked for again at every occasion. */
export async function untilHere<Code>(load: () => Promise<Code>): Promise<Code> {
  for (;;) {
    try {
      return await load()
    } catch {
      await occasion()
    }
  }
}

/** A part of a screen whose code comes when it is first shown. */
export const part = (load: AsyncComponentLoader) => defineAsyncComponent(() => untilHere(load))
