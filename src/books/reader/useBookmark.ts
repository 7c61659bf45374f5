import { watchThrottled } from '@vueuse/core'
import { reactive, toRaw } from 'vue'

/**
 * What a reader finds again though the phone has let go of the page and loads it anew: it lies at this visit's place in
 * the history of a window.
 */
export function useBookmark<Mark extends object>(blank: Mark, { history }: Window = window) {
  const position = history.state?.position
  const mark = reactive<Mark>({ ...blank, ...history.state?.bookmark })
  // Some browsers take only three changes a second.
  watchThrottled(mark, () => {
    if (history.state?.position === position) history.replaceState({ ...history.state, bookmark: { ...toRaw(mark) } }, '')
  }, { throttle: 500 })
  return mark
}
