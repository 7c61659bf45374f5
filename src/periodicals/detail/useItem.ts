import { computed, reactive } from 'vue'
import type { ClientReply } from '@/core/clients'
import { readable } from '@/core/clients/codec'
import { pick, type Text } from '@/core/language/texts'
import { currentPath } from '@/core/navigation/router'
import { things } from '@/core/navigation/things'
import { saveUserBehavior } from '@/core/reader/records'
import { boundLibrary } from '@/core/store'
import type { Id, Lang } from '@/core/store/types'
import { askExtras, type ItemType } from '@/shell/detail/api'
import { useDetailTabs, type DetailTab } from '@/shell/detail/useDetailTabs'
import { useDetailVisit } from '@/shell/detail/useDetailVisit'
import { useMarks } from '@/shell/detail/useMarks'
import { placeOf, type Place } from '../api'

interface Item {
  titlelang?: Text
  imgthumbm?: string
  keep_type?: Id
}

interface Options<Found> {
  type: Extract<ItemType, 2 | 3>
  lang: Lang
  ask: (place: Place) => Promise<ClientReply<Found | null>>
  shows: 2 | ''
  tabs: readonly DetailTab[]
  /** The category of its records, and what they call it. */
  category: number
  called: string
}

/** An issue or a page: its record, tabs and mark, as its address says. */
export function useItem<Found extends Item>({ type, lang, ask, shows, tabs: all, category, called }: Options<Found>) {
  const detail = useDetailVisit<Found>({
    identity: (query) => placeOf(query, shows),
    ask: (query) => ask(placeOf(query, shows)),
    askExtras: (query) => askExtras(type, placeOf(query, shows)),
    share: ({ titlelang, imgthumbm }) => ({ title: pick(titlelang, lang).text, imgUrl: readable(imgthumbm), desc: '' }),
    // Readers and articles: who comes back from them finds everything as it was.
    excursions: [things.document[lang], things.reader[lang], '/h5Iframe', things.periodicalEntry[lang]],
  })
  const place = computed(() => placeOf(detail.query, shows))
  const record = (mark: string) => saveUserBehavior({ book_id: place.value.id, type: category, path: currentPath(), mark })

  const { tabs, tab, select } = useDetailTabs(detail, { tabs: all, record })
  const { toggle } = useMarks(
    type, detail, () => ({ ...place.value, library_id: boundLibrary() }),
    { 1: { on: `点击${called}收藏按钮`, off: `点击${called}取消收藏按钮` } }, record,
  )

  return reactive({
    detail, place, record, tabs, tab, select,
    collected: computed(() => Number(detail.item?.keep_type) === 2),
    collect: () => toggle(1),
  })
}
