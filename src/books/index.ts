import { defineAsyncComponent, defineComponent, h, type Component } from 'vue'
import type { Lang } from '@/core/types'
import { homeSearches, searchPopups } from '@/shell/frame/bookSearch'
import { followSearch } from './search/follow'

const BookSearch = defineAsyncComponent(() => import('./search/BookSearch.vue'))
/** Loaded when it is first opened. */
const searchIn = (lang: Lang): Component => defineComponent({
  name: 'BookSearchIn',
  inheritAttrs: false,
  props: { mnPopupIsp: Boolean, isShowPopup: Boolean },
  setup(props, { attrs }) {
    let opened = false
    return () => {
      opened ||= props.mnPopupIsp || props.isShowPopup
      return opened ? h(BookSearch, { ...attrs, ...props, lang }) : null
    }
  },
})

/** What the book room gives to the title bars and homes. */
export function offerBookSearch() {
  for (const lang of ['mn', 'zh'] as const) {
    searchPopups[lang] = searchIn(lang)
    homeSearches[lang] = searchIn(lang)
  }
  followSearch()
}
