import { ask } from '@/core/feedback'
import { readText } from '@/core/store/storage'
import type { Bilingual } from '@/core/store/types'

const prize = {
  mn: 'ᠤᠷᠤᠯᠳᠤᠭᠠᠨ\u202Fᠳᠤ ᠠᠪᠤᠭᠰᠠᠨ ᠱᠠᠩᠨᠠᠯ ᠬᠠᠰᠤᠭᠳᠠᠨ\u180Eᠠ ᠂ ᠡᠬᠢᠯᠡᠭᠡᠳ ᠬᠠᠳᠠᠭᠠᠯᠠᠵᠤ ᠠᠪᠤᠭᠠᠷᠠᠢ ᠃',
  zh: '您在竞赛中赢得的优惠码将从本机删除，请先截图保存。',
}

/** The last question before a member leaves this phone: what they have won in a quiz is known nowhere else. */
export function askToSignOut(question: Bilingual, title: Bilingual) {
  const hasWon = Boolean(readText('quizzesWon'))
  const text = hasWon ? { mn: `${prize.mn} ${question.mn}`, zh: prize.zh + question.zh } : question
  return ask(text, { title, grave: hasWon })
}
