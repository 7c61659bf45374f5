import { computed, reactive } from 'vue'
import { useQuery } from '@/core/navigation/router'
import type { Id, Lang } from '@/core/store/types'
import { entryKinds, openEntryFile, type EntryType } from '@/shell/detail/entries'
import { buyDigital } from '@/shell/purchase'

const isSet = (value: unknown) => Boolean(value) && value !== 'false'

/** A newspaper's article is opened as it is; chapters and articles of periodicals may have to be bought first. */
const sold: EntryType[] = [1, 2]

/** The file of the text that is read: opened, or bought first. */
export function useEntryFile(lang: Lang) {
  const query = useQuery()
  const type = Number(query.value.type) as EntryType
  const hasFile = [1, 2, 3].includes(type)
  const offered = computed(() => hasFile && isSet(sold.includes(type) ? query.value.isannx : query.value.pdfurl))

  async function open() {
    const { directory_id, ztable_id, libidarr, isfree, pdfurl } = query.value
    if (!hasFile) return
    if (sold.includes(type) && Number(isfree) === 2 && !isSet(pdfurl)) {
      await buyDigital({ productlx: entryKinds[type].productlx, book_id: directory_id as Id, ztable_id: ztable_id as Id }, { query: query.value, literature: true })
      return
    }
    await openEntryFile(lang, type, directory_id as Id, { libidarr }, true)
  }

  return reactive({ offered, open })
}
