import { router } from './router'

let waiting: (() => void)[] | null = null

/** The next picture was drawn. A page that nobody looks at draws none, and goes on all the same. */
const drawn = () => new Promise<void>((resolve) => {
  requestAnimationFrame(() => window.setTimeout(resolve))
  window.setTimeout(resolve, 1000)
})

/** The screen that this run began with stands there, for the reader to see. */
export const screenShown = () => router.isReady().catch(() => undefined).then(drawn)

/** One after the other, each in a moment of its own: a touch finds its way between them. */
function goOn() {
  const next = waiting?.shift()
  if (!next) {
    waiting = null
    return
  }
  next()
  window.setTimeout(goOn)
}

/** The reader sees the first screen of this run before anything else is done that can wait; `prepare` is the first of it. */
export function beginWithScreen(prepare: () => Promise<unknown>) {
  waiting = []
  void screenShown().then(prepare).catch(() => undefined).then(goOn)
}

/** What can wait: requests, and what was prepared last time. */
export const firstScreen = () => new Promise<void>((resolve) => {
  if (waiting) waiting.push(resolve)
  else resolve()
})

/** No screen without an answer: nothing waits any longer. */
export const askAtOnce = () => {
  waiting?.splice(0).forEach((next) => next())
  waiting = null
}
