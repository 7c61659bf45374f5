import { onScopeDispose, ref, shallowRef } from 'vue'
import { failure, success } from '@/core/clients'
import { useAwaited } from '@/shell/widgets/useAwaited'
import type { Pdf } from './pdf'

const inKb = (bytes: number) => Math.round(bytes / 1024)

/** A document that is opened to be read, and closed with its screen. */
export function usePdf(address: string) {
  const pdf = shallowRef<Pdf | null>(null)
  const { phase, ask, again } = useAwaited<Pdf>()
  /** How much of it has come so far. */
  const arrived = ref('')
  /** Of these one opens it. */
  const tries = new Set<AbortController>()

  async function load() {
    const own = new AbortController()
    tries.add(own)
    const { openPdf } = await import('./pdf')
    // Pressed for again before anything could be asked for: one request will do.
    if (own !== [...tries].at(-1)) return failure
    const found = await openPdf(address, own.signal, (bytes, whole) => (arrived.value = `${inKb(bytes)}${whole ? ` / ${inKb(whole)}` : ''} KB`))
    if (own.signal.aborted) return failure
    tries.forEach((other) => other === own || other.abort())
    return success(found)
  }

  const open = () => ask(() => load().catch(() => failure), ({ data }) => (pdf.value = data))
  onScopeDispose(() => tries.forEach((own) => own.abort()))

  return { pdf, phase, arrived, open, again }
}
