import { succeeded } from '@/core/clients'
import { asMember } from '@/core/entrance/members'
import { covered } from '@/core/feedback'
import { isSame } from '@/core/store/ids'
import type { Id } from '@/core/store/types'
import { markItem, type ItemPlace, type ItemType, type MarkKind } from './api'

/** 2 where the member has set the mark. */
interface Marked {
  keep_type?: Id
  zan_type?: Id
}

/** How the back-end counts the presses. */
type Presses = Partial<Record<MarkKind, Record<'on' | 'off', string>>>

/** Collect and like; a mark changes only when the back-end said yes. */
export function useMarks(type: ItemType, detail: { item: Marked | null }, place: () => ItemPlace, presses: Presses, record: (mark: string) => void) {
  const toggle = (kind: MarkKind) => asMember(async () => {
    const marked = detail.item
    if (!marked) return
    const field = kind === 1 ? 'keep_type' : 'zan_type'
    const on = Number(marked[field]) !== 2
    const press = presses[kind]
    if (press) record(press[on ? 'on' : 'off'])
    const item = place()
    const [reply] = await covered(() => markItem(on, type, kind, item))
    if (succeeded(reply) && detail.item && isSame(item.id, place().id)) detail.item = { ...detail.item, [field]: on ? 2 : 1 }
  })

  return { toggle }
}
