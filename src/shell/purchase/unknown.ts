import { useEventListener, useTimeoutFn } from '@vueuse/core'
import { memberId } from '@/core/clients'
import { phone } from '@/platform'

/** The payments of which the back-end doesn't know yet: each asks once more, and yields whether it does by now. */
const unknown = new Set<() => Promise<boolean>>()

/** Whether one of them has arrived. */
export const askUnknown = async () => (await Promise.all([...unknown].map((ask) => ask()))).includes(true)

/** Ends after so long, or when the reader or the network comes back. */
const nextOccasion = (ms: number) => new Promise<void>((go) => {
  const ends = [phone.on('resume', end), useEventListener('online', end), useTimeoutFn(end, ms).stop]
  function end() {
    ends.forEach((stop) => stop())
    go()
  }
})

/** Nobody looks for a payment any longer, in ms. */
const longest = 3_600_000

/** Asks whether a payment has arrived, ever more seldom, until it has or its reader has gone. Yields what ends that. */
export function follow(hasArrived: () => Promise<boolean>) {
  const reader = memberId()
  const until = Date.now() + longest
  let asking: Promise<boolean> | null = null
  const forget = () => void unknown.delete(ask)
  const ask = () => (asking ??= hasArrived().then((has) => {
    if (has) forget()
    else asking = null
    return has
  }))
  unknown.add(ask)

  async function goOn(wait: number) {
    await nextOccasion(wait)
    if (memberId() !== reader) forget()
    if (!unknown.has(ask)) return
    await ask()
    if (Date.now() < until) void goOn(2 * wait)
    else forget()
  }
  void goOn(5000)
  return forget
}
