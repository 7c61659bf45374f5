import { succeeded, type ClientReply } from '@/core/clients'
import type { Query } from '@/core/navigation/query'
import { materialOf } from '@/core/reader/records'
import type { Id, Lang } from '@/core/store/types'
import { askMaterialWorks, askOwnWorks, type MaterialWorks, type WorkChange } from './api'

/** Recitations of a text, and the reader's own. */
export type WorkListKind = 'audition' | 'drafts' | 'published'

interface WorkList {
  /** By this name the player knows the reader's own. */
  types?: 'drafts' | 'published'
  ask: (query: Query, lang: Lang) => Promise<ClientReply<MaterialWorks | null>>
  /** Where their reader can move them. */
  change?: Exclude<WorkChange, 'remove'>
}

/** An order names the text as well, and the answer doesn't. */
async function askRecited(ItemInfor: unknown): Promise<ClientReply<MaterialWorks | null>> {
  const material_id = materialOf(ItemInfor) as Id
  const reply = await askMaterialWorks(material_id)
  return succeeded(reply) && reply.data ? { ...reply, data: { ...reply.data, info: { ...reply.data.info, material_id } } } : reply
}

async function askOwn(status: 1 | 2, lang: Lang): Promise<ClientReply<MaterialWorks | null>> {
  const reply = await askOwnWorks(status, lang)
  return succeeded(reply) ? { ...reply, data: { data: reply.data } } : reply
}

export const workLists: Record<WorkListKind, WorkList> = {
  audition: { ask: ({ ItemInfor }) => askRecited(ItemInfor) },
  drafts: { types: 'drafts', ask: (_query, lang) => askOwn(1, lang), change: 'publish' },
  published: { types: 'published', ask: (_query, lang) => askOwn(2, lang), change: 'takeDown' },
}
