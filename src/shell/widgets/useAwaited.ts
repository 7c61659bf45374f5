import { onScopeDispose, ref, shallowRef } from 'vue'
import { reasonOf, succeeded, type ClientReply, type Success } from '@/core/clients'
import type { Text } from '@/core/language/texts'

/** loading: on its way; empty: the back-end has none; offline: it couldn't be asked, or kept it back. */
export type AwaitedPhase = 'loading' | 'ready' | 'empty' | 'offline'

/**
 * Asks for what a screen waits for, and once more when `Awaited` offers it. Another try goes beside those on their way:
 * the first that succeeds counts, however late it comes; of failures only that of the newest, which the reader waits for.
 */
export function useAwaited<Answer>() {
  const phase = ref<AwaitedPhase>('loading')
  /** What the back-end said in its place. */
  const reason = shallowRef<Text>('')
  const nothing = async () => {}
  /** Tries once more for what is wanted now. */
  let attempt = nothing

  /** `take` gets what has come, `miss` each failure before it; neither once something else is asked for. */
  function ask(request: () => Promise<ClientReply<Answer>>, take: (reply: Success<Answer>) => unknown, miss?: (reply: ClientReply) => unknown) {
    let newest = 0
    const mine = attempt = async () => {
      const own = ++newest
      phase.value = 'loading'
      const reply = await request()
      if (mine !== attempt || (!succeeded(reply) && own !== newest)) return
      reason.value = reasonOf(reply)
      if (succeeded(reply)) {
        attempt = nothing
        phase.value = (Array.isArray(reply.data) ? reply.data.length : reply.data) ? 'ready' : 'empty'
        await take(reply)
      } else {
        phase.value = 'offline'
        miss?.(reply)
      }
    }
    return mine()
  }

  /** There is nothing to ask for any more. */
  function stop() {
    attempt = nothing
    phase.value = 'empty'
  }
  onScopeDispose(stop)

  return { phase, reason, ask, again: () => attempt(), stop }
}
