import { ref } from 'vue'
import type { Params } from '@/core/clients'
import { usePagedList, type PagedOptions } from './usePagedList'

interface Options<Raw, Row> extends Omit<PagedOptions<Raw, Row>, 'condition'> {
  condition: (sought: string) => Params | null
}

/** A list with a search box. A new entry begins with an empty one. */
export function useSearchedList<Raw, Row = Raw>({ condition, begins, ...options }: Options<Raw, Row>) {
  /** What stands in the search box, searched for or not. */
  const word = ref('')
  const sought = ref('')

  const list = usePagedList<Raw, Row>({
    ...options,
    condition: () => condition(sought.value),
    begins(what) {
      if (what === 'entry') word.value = sought.value = ''
      begins?.(what)
    },
  })

  function search(text: string) {
    sought.value = text
    return list.load()
  }

  return { list, word, sought, search }
}
