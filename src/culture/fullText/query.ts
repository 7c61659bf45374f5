import type { Params } from '@/core/clients'
import { parsed } from '@/core/navigation/parameters'
import type { Query } from '@/core/navigation/query'
import type { Label } from './models'

/** What the results say of a searched model: its title, and what it was searched by. */
export interface FullTextTip {
  model_title: Label
  model_key: string
  show_tip: string[]
}

/** What each collection is asked for, by its record. */
export type FullTextQuery = Partial<Record<string, Params>>

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null && !Array.isArray(value)

const isTip = (value: unknown): value is FullTextTip => isRecord(value) && isRecord(value.model_title) && Array.isArray(value.show_tip)

/** An address may come from a shared link: what can't be read in it asks for nothing. */
export function readFullTextQuery({ searchInfo, searchTitle, chuanList, libidarr }: Query) {
  const records = parsed(searchInfo)
  const tips = parsed(chuanList)
  return {
    records: Object.fromEntries(Object.entries(isRecord(records) ? records : {}).filter((entry): entry is [string, Params] => isRecord(entry[1]))) as FullTextQuery,
    tips: Array.isArray(tips) ? tips.filter(isTip) : [],
    title: String(searchTitle ?? ''),
    libidarr: libidarr ?? '',
  }
}
