import { currentPath } from '@/core/navigation/router'
import { saveUserBehavior } from '@/core/reader/records'
import type { Id } from '@/core/store/types'

/** Says which presses belong to what: 37 the cart, 38 orders, 39 addresses, 45 goods, 0 anything else. */
export const recorder = (type: 0 | 37 | 38 | 39 | 45) => (mark: string, book_id?: Id) =>
  saveUserBehavior({ type, path: currentPath(), mark, book_id })
