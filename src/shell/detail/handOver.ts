import { succeeded, type ClientReply } from '@/core/clients'
import type { Id } from '@/core/store/types'

const records = new Map<string, unknown>()
const keyOf = (kind: string, id: unknown) => `${kind} ${id}`

/** A list whose rows are whole records gives one to its detail; the address carries the id alone. */
export const handOver = (kind: string, id: Id, record: unknown) => void records.set(keyOf(kind, id), record)

/**
 * The record that a list gave. After a reload, or from a shared link, it is looked for in that list page by page;
 * null when it is no longer there.
 */
export async function handedOver<Row>(kind: string, id: unknown, ask: (page: number) => Promise<ClientReply<Row[]>>, idOf: (row: Row) => Id): Promise<ClientReply<Row | null>> {
  const given = records.get(keyOf(kind, id))
  if (given) return { code: 200, message: '', data: given as Row, pages: null }
  for (let page = 1; ; page += 1) {
    const reply = await ask(page)
    if (!succeeded(reply)) return reply
    const rows = Array.isArray(reply.data) ? reply.data : []
    const found = rows.find((row) => String(idOf(row)) === String(id))
    if (found || !rows.length || page >= Number(reply.pages?.last_page ?? page)) return { ...reply, data: found ?? null }
  }
}
