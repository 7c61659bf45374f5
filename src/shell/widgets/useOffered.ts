import { until } from '@vueuse/core'
import { computed, reactive } from 'vue'
import { succeeded, type ClientReply } from '@/core/clients'
import { useLeft } from '@/core/navigation/left'

/** What a field of a form offers: it comes with the form, and is asked for again by who opens the field without it. */
export function useOffered<Row>(name: string, ask: () => Promise<ClientReply<Row[] | null>>) {
  /** Null until they are known. */
  const rows = useLeft<Row[] | null>(name, null)

  async function load() {
    const reply = await ask()
    if (succeeded(reply)) rows.value = Array.isArray(reply.data) ? reply.data : []
  }
  if (!rows.value) void load()

  /** Asks beside what is on its way: what comes first will do. Rejects when there is nothing to open: the reader has been told why. */
  async function prepare() {
    if (!rows.value?.length) await Promise.race([load(), until(() => rows.value?.length).toBeTruthy()])
    if (!rows.value) throw new Error(`Nothing known of ${name}`)
  }

  return reactive({ rows: computed(() => rows.value ?? []), isEmpty: computed(() => rows.value?.length === 0), prepare })
}
