import { router } from './router'

let stands: Promise<void> = Promise.resolve()
let release = () => {}

/** The next picture was drawn. A page that nobody looks at draws none, and goes on all the same. */
const drawn = () => new Promise<void>((resolve) => {
  requestAnimationFrame(() => window.setTimeout(resolve))
  window.setTimeout(resolve, 1000)
})

/** The reader sees the first screen of this run before anything else is done that can wait. */
export function beginWithScreen() {
  stands = new Promise((resolve) => (release = resolve))
  void router.isReady().catch(() => undefined).then(drawn).then(release)
}

/** What can wait: requests, and what was prepared last time. */
export const firstScreen = () => stands

/** No screen without an answer: nothing waits any longer. */
export const askAtOnce = () => release()
