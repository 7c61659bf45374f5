import { computed, reactive } from 'vue'
import { readable } from '@/core/clients/codec'
import { pick } from '@/core/language/texts'
import type { Query } from '@/core/navigation/query'
import { currentPath } from '@/core/navigation/router'
import { things } from '@/core/navigation/things'
import { isOnline } from '@/core/phone/connection'
import { saveUserBehavior } from '@/core/reader/records'
import type { Lang } from '@/core/store/types'
import { entryKinds, fileOf, openEntryFile, openText, type EntryType } from '@/shell/detail/entries'
import { useDetailVisit } from '@/shell/detail/useDetailVisit'
import { buyDigital, offer } from '@/shell/purchase'
import { askEntry, placeOf, type Entry } from '../api'

/** The two addresses of an entry: as an article of an issue, or as a paper with all that it is sold with. */
export type EntryAddress = 'article' | 'paper'

const types: EntryType[] = [1, 2, 3, 4]
const usual: Record<EntryAddress, EntryType> = { article: 2, paper: 4 }

/** An article or a paper: one record under two addresses, read or bought by what it is. */
export function useEntry(address: EntryAddress, lang: Lang) {
  const placeIn = (query: Query) => placeOf(address === 'article' ? { ...query, id: query.directory_id } : query, lang === 'mn' ? '' : 2)
  const detail = useDetailVisit<Entry>({
    identity: placeIn,
    ask: (query) => askEntry(placeIn(query)),
    share: ({ titlelang, sourcelang, img }) => ({ title: pick(titlelang, lang).text, imgUrl: readable(img), desc: address === 'paper' ? pick(sourcelang, lang).text : '' }),
    excursions: [things.document[lang], things.reader[lang]],
  })
  const place = computed(() => placeIn(detail.query))

  const type = computed((): EntryType => {
    const named = Number((address === 'paper' && detail.query.type) || detail.item?.type)
    return types.find((known) => known === named) ?? usual[address]
  })
  const file = computed(() => fileOf(detail.item))

  function buy({ directory_id, book_id, ...prices }: Entry) {
    const { productlx, family } = entryKinds[type.value]
    // An article is ordered at once; a paper can be had with its whole topic.
    if (address === 'article') return buyDigital({ productlx, book_id: directory_id, ztable_id: type.value === 4 ? '' : book_id })
    offer({ family, id: directory_id, work: book_id, topic: place.value.priceclassId, prices }, lang)
  }

  function openFile() {
    const entry = detail.item
    if (!entry || !isOnline()) return
    return file.value === 'locked' ? buy(entry) : openEntryFile(lang, type.value, entry.directory_id, place.value)
  }

  function read() {
    const entry = detail.item
    if (entry?.iscontent && isOnline()) return openText(lang, type.value, entry, entry.iscontent, place.value)
  }

  const record = (mark: string) => saveUserBehavior({ book_id: place.value.id, type: 12, path: currentPath(), mark })

  return reactive({ detail, place, type, file, openFile, read, record })
}
