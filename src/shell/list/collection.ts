import type { VNode } from 'vue'
import type { ClientReply, Params } from '@/core/clients'

/**
 * A collection as it is searched from outside its room, in Mongolian: what is asked, how a row looks and what it opens.
 * Each room tells its own in `collections.ts`.
 */
export interface Collection<Raw = unknown, Row = Raw> {
  /** `condition` holds what is searched for; the collection adds what its requests always carry. */
  ask(condition: Params): Promise<ClientReply<Raw[] | null>>
  /** What an entry of the answer gives: a row, several, or none. */
  row?(raw: Raw): Row | Row[] | null
  /** `keyword` is the searched text, `asked` the condition that the row answers. */
  draw(row: Row, keyword: string, asked: Params): VNode
  /** Rows of a page, 10 unless it says so. */
  pageSize?: number
  /** Rows are small and share a line. */
  tiles?: true
  /** Rows show a lock until they are bought. */
  sold?: true
}
