/*
 * Builds the state of a book's screen and provides it to the panels below. `useDetailVisit` loads
 * the record for the place in the query; tabs, marks, cover and classes are derived from that
 * visit and follow it when the record changes. It provides and watches, so it has to be called
 * during the setup of the screen's component.
 */
import { computed, provide, reactive, shallowRef, watch } from 'vue'
import { readable } from '@/core/clients/codec'
import { delHtmlTags } from '@/core/language/text'
import { visit } from '@/core/navigation/visit'
import { things } from '@/core/navigation/things'
import type { Lang } from '@/core/store/types'
import { askExtras } from '@/shell/detail/api'
import { isBackFrom, useDetailVisit } from '@/shell/detail/useDetailVisit'
import { useDetailTabs } from '@/shell/detail/useDetailTabs'
import { useMarks } from '@/shell/detail/useMarks'
import { askBook, placeOf, type BookClass, type BookDetailRecord } from '../api'
import { presses, recorder } from './actions'
import { shownBook } from './shownBook'
import { detailTabs } from './tabs'

/** The classes of a book, each name once. */
function classesOf({ cultures, book_custom }: BookDetailRecord): BookClass[] {
  const all: BookClass[] = [
    ...(cultures ?? []).map(({ namelang, culture_type_id }) => ({ name: namelang, id: culture_type_id, type: 'culture_id' as const })),
    ...(book_custom ?? []).map(({ titlelang, custom_id }) => ({ name: titlelang, id: custom_id, type: 'custom_id' as const })),
  ]
  // Two classes are the same when both their mn and zh names match. The first is kept, and
  // cultures stand first: if a culture and a custom class share both names, the link leads to the
  // culture's id.
  const nameOf = ({ name }: BookClass) => JSON.stringify([name?.mn, name?.zh])
  return all.filter((entry, index) => all.findIndex((other) => nameOf(other) === nameOf(entry)) === index)
}

export function useBook(lang: Lang) {
  const { document, reader, video, audioBook, newReflection } = things
  // Screens opened from the book, from which the reader returns to it.
  const excursions = ['/h5Iframe', ...[document, reader, video, audioBook, newReflection].map((thing) => thing[lang])]

  const detail = useDetailVisit<BookDetailRecord>({
    identity: (query) => placeOf(query),
    ask: (query) => askBook(placeOf(query)),
    askExtras: (query) => askExtras(1, placeOf(query)),
    share: ({ name = '', content = '', imgthumbm, imgthumb }) => ({ title: name, imgUrl: readable(imgthumbm) || imgthumb || '', desc: delHtmlTags(content) }),
    excursions,
  })
  const place = computed(() => placeOf(detail.query))
  // Reads the place at each press, so the record follows the query to another book.
  const record = recorder(() => place.value.id)
  /** The list that led here: the links of the book narrow it. */
  const fromPath = shallowRef({ path: '', query: undefined as unknown })
  // A return from an excursion keeps the earlier path; otherwise the links would narrow the query
  // of, say, the video screen instead of the list's. Running at once covers a screen that is
  // already shown when this is set up.
  watch(() => detail.shown, (shown) => {
    if (!shown || isBackFrom(excursions)) return
    fromPath.value = { path: visit.$lastPath ?? '', query: visit.$lastQuery.parameter }
  }, { immediate: true })

  const { tabs, tab, select } = useDetailTabs(detail, { tabs: detailTabs, record })
  const { toggle } = useMarks(1, detail, () => place.value, presses, record)

  const book = reactive({
    detail,
    record,
    place,
    fromPath,
    tabs,
    tab,
    select,
    toggle,
    classes: computed(() => (detail.item ? classesOf(detail.item) : [])),
    cover: computed(() => readable(detail.item?.imgm) || detail.item?.img || ''),
    collected: computed(() => Number(detail.item?.keep_type) === 2),
    liked: computed(() => Number(detail.item?.zan_type) === 2),
  })
  provide(shownBook, book)
  return book
}

export type Book = ReturnType<typeof useBook>
