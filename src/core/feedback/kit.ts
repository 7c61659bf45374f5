import { showDialog, showToast } from 'vant'
import 'vant/es/dialog/style'
import 'vant/es/toast/style'

const kitTypes = { correct: 'success', error: 'fail', err: 'fail', none: 'text' } as const

export function tips(ms = 100_000, text = '我来了', type: keyof typeof kitTypes | '' = 'correct') {
  showToast({ duration: ms || 100_000, message: text || '我来了', type: kitTypes[type || 'correct'] })
}

/** No screen uses it so far. */
export const vlmalert = (content: string) => showDialog({ title: '提示', message: content })
