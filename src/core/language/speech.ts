import { inject, provide, type InjectionKey } from 'vue'
import { store } from '../store'
import type { Lang } from '../store/types'

const spoken: InjectionKey<Lang> = Symbol('language of a screen')

/** The language of the screen that a component stands in; outside all of them that of the reader. */
export const useLang = () => inject(spoken, () => store.lang, true)

/** Whatever stands in this component speaks this language. */
export function speak(lang: Lang) {
  provide(spoken, lang)
  return lang
}
