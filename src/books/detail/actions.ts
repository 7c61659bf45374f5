import { ref, type Ref } from 'vue'
import { succeeded } from '@/core/clients'
import { asMember } from '@/core/entrance/members'
import { showToastMask } from '@/core/feedback'
import { saveUserBehavior } from '@/core/reader/records'
import { currentPath } from '@/core/navigation/router'
import { markBook, type BookDetailRecord, type BookPlace, type MarkKind } from '../api'

const presses: Record<MarkKind, Record<'on' | 'off', string>> = {
  1: { on: '点击书籍收藏按钮', off: '点击书籍取消收藏按钮' },
  2: { on: '书籍点赞', off: '书籍取消点赞' },
}

/** Collect and like; a mark changes only when the back-end said yes. */
export function useMarks(book: Ref<BookDetailRecord | null>, place: () => BookPlace, record: (mark: string) => void) {
  const busy = ref(false)

  const toggle = (kind: MarkKind) => asMember(async () => {
    const marked = book.value
    if (!marked || busy.value) return
    const field = kind === 1 ? 'keep_type' : 'zan_type'
    const on = Number(marked[field]) !== 2
    record(presses[kind][on ? 'on' : 'off'])
    busy.value = true
    showToastMask(true)
    const { id, library_id } = place()
    const reply = await markBook(on, kind, id, library_id)
    showToastMask(false)
    busy.value = false
    if (succeeded(reply) && book.value === marked) book.value = { ...marked, [field]: on ? 2 : 1 }
  })

  return { toggle }
}

export const recorder = (id: () => BookPlace['id']) => (mark: string) =>
  saveUserBehavior({ book_id: id(), type: 1, path: currentPath(), mark })
