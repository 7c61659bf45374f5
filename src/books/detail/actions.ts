/*
 * Names the presses on a book and records them for it.
 */
import { saveUserBehavior } from '@/core/reader/records'
import { currentPath } from '@/core/navigation/router'
import type { BookPlace } from '../api'

/** How the back-end counts the marks of books. */
export const presses = {
  1: { on: '点击书籍收藏按钮', off: '点击书籍取消收藏按钮' },
  2: { on: '书籍点赞', off: '书籍取消点赞' },
}

/**
 * Takes the id as a function, so that each record carries the book open at that moment.
 */
export const recorder = (id: () => BookPlace['id']) => (mark: string) =>
  saveUserBehavior({ book_id: id(), type: 1, path: currentPath(), mark })
