import { useEventListener, useTimeout } from '@vueuse/core'
import { computed, onActivated, onBeforeUnmount, onDeactivated, reactive, ref, watch } from 'vue'
import { getSebeihao, isStale, whenGathered } from '@/core/phone/device'
import { isInRange } from '@/core/phone/distance'
import { menuPhase } from '@/core/library/menu'
import { firstScreen, screenShown } from '@/core/navigation/firstScreen'
import { onLoginReset } from '@/core/reader/session'
import { store, type State } from '@/core/store'
import type { HomeActivity, Lang, MenuItem } from '@/core/store/types'
import { askActivities, askAudio, askAwards, askNewBooks, askSlides, askViewedBooks } from './api'

/** Only what is near; a stale position is renewed first. */
async function nearActivities(): Promise<HomeActivity[] | null> {
  const [activities] = await Promise.all([askActivities(), whenGathered()])
  if (!activities?.length) return activities
  if (isStale()) {
    void getSebeihao()
    return null
  }
  const here = store.latlon
  return here ? activities.filter((activity) => isInRange(here, activity)) : []
}

type Section = 'slides' | 'audio' | 'awards' | 'activities' | 'newBooks' | 'viewedBooks'

/** Where each section is kept for the next start. */
const fields = {
  mn: {
    slides: 'advertisement', audio: 'audibleListMn', awards: 'prizeList_index', activities: 'activeList', newBooks: 'bookListOne', viewedBooks: 'bookListTwomn',
  },
  zh: {
    slides: 'advertisementZh', audio: 'audibleListZh', awards: 'prizeList_indexZh', activities: 'activeListZh', newBooks: 'bookListOneZh', viewedBooks: 'bookListTwozh',
  },
} as const satisfies Record<Lang, Record<Section, keyof State>>

type Kept = (typeof fields)[Lang][Section]

const menuCode = { mn: 2, zh: 3 } as const

/**
 * A home: full at once from what the device remembers, then fresh section by section.
 * A failed request leaves what is shown. `shelves` stand whatever the menu offers.
 */
export function useHome(lang: Lang, { shelves = false } = {}) {
  const own = (items: MenuItem[]) => items.filter((item) => item.lang === menuCode[lang])
  const loggedIn = computed(() => Boolean(store.userInfoMemberId))
  const has = (gate: 'indexBanner' | 'indexAudiotj' | 'indexJx' | 'indexJptj' | 'indexMyll') => () => own(store[gate]).length > 0
  const hasShelf = (gate: 'indexJptj' | 'indexMyll') => (shelves ? () => true : has(gate))
  const refreshers: ((onlyMissed?: boolean) => void)[] = []

  /** Loads while the library's menu offers the section, and empties it when that ends. */
  function section<Field extends Kept>(field: Field, offered: () => boolean, ask: () => Promise<State[Field] | null>) {
    /** The first rows are on their way: the screen keeps their place. */
    const coming = ref(false)
    /** The last question: an answer to an earlier one may belong to another reader. */
    let asked = {}
    let missed = false
    async function refresh() {
      const mine = asked = {}
      missed = false
      coming.value = !store[field].length
      await firstScreen()
      const rows = await ask()
      if (mine !== asked) return
      missed = !rows
      if (rows) store.keep(field, rows)
      coming.value = false
    }
    function empty() {
      asked = {}
      coming.value = false
      store.forget(field)
    }
    watch(offered, (open) => void (open ? refresh() : empty()), { immediate: true })
    refreshers.push((onlyMissed) => {
      if (offered() && (missed || !onlyMissed)) void refresh()
    })
    onBeforeUnmount(onLoginReset(() => (asked = {})))
    return { coming, refresh }
  }

  const field = fields[lang]
  /** Nothing of an earlier start is on show that would have to make room. */
  const first = !store[field.newBooks].length
  const slides = section(field.slides, has('indexBanner'), () => askSlides(lang))
  const audio = section(field.audio, has('indexAudiotj'), () => askAudio(lang))
  const awards = section(field.awards, has('indexJx'), askAwards)
  const activities = section(field.activities, () => true, nearActivities)
  const newBooks = section(field.newBooks, hasShelf('indexJptj'), () => askNewBooks(lang))
  const viewedBooks = section(field.viewedBooks, () => loggedIn.value && hasShelf('indexMyll')(), () => askViewedBooks(lang))

  watch(() => store.latlon, activities.refresh)
  useEventListener(window, 'online', () => refreshers.forEach((refresh) => refresh()))

  // Who comes back may have opened a book, and finds what didn't come before.
  let left = false
  onDeactivated(() => (left = true))
  onActivated(() => {
    if (!left) return
    if (loggedIn.value && (shelves || lang === 'zh' || store.indexMyll.length)) void viewedBooks.refresh()
    refreshers.forEach((refresh) => refresh(true))
  })

  const shown = {
    strip: computed(() => own(store.indexList)),
    tiles: computed(() => own(store.recommendation)),
    slides: computed(() => store[field.slides]),
    audio: computed(() => store[field.audio]),
    awards: computed(() => store[field.awards]),
    activities: computed(() => store[field.activities]),
    newBooks: computed(() => store[field.newBooks]),
    viewedBooks: computed(() => (loggedIn.value && !newBooks.coming.value ? store[field.viewedBooks] : [])),
  }
  const coming = reactive({ slides: slides.coming, audio: audio.coming, awards: awards.coming })

  const known = computed(() => menuPhase.value === 'ready' || store.indexList.length > 0 || store.allMenu.length > 0)
  const isEmpty = computed(() => !known.value || (!Object.values(coming).includes(true) && Object.values(shown).every((rows) => !rows.value.length)))

  const seen = ref(false)
  void screenShown().then(() => (seen.value = true))
  const late = useTimeout(3000)
  /**
   * The shelves lie below all else, and come once the reader sees it. At a first start it takes a position to know
   * how many activities stand above them: they wait a little for it.
   */
  const shelvesStand = computed(() => seen.value && (!first || late.value || !activities.coming.value))

  return reactive({ ...shown, coming, isEmpty, shelvesStand, refreshAudio: audio.refresh })
}
