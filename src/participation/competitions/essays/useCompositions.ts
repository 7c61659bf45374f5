import { reactive, ref, shallowRef, watch } from 'vue'
import { succeeded, type ClientReply } from '@/core/clients'
import { inOrder } from '@/core/language/texts'
import { useScreen } from '@/core/navigation/screen'
import { isSame } from '@/core/store/ids'
import type { Id, Lang } from '@/core/store/types'
import { useOpened } from '@/shell/list/useOpened'
import { useSearchedList } from '@/shell/list/useSearchedList'
import type { PictureTab } from '@/shell/widgets/LayTab.vue'
import { askClasses, askCompositions, type Composition, type CompetitionClass } from './api'
import { latest } from './counts'

/** The class that whoever opened the screen asks for: a record, or its text. */
function classIn(cont: unknown): Id | null {
  try {
    const named: unknown = typeof cont === 'string' ? JSON.parse(cont) : cont
    return typeof named === 'object' && named !== null && 'class_id' in named ? named.class_id as Id : null
  } catch {
    return null
  }
}

/** The entries of a competition by class. Its classes come first: the entries of one of them are shown. */
export function useCompositions(lang: Lang) {
  const { query } = useScreen()
  const opened = useOpened()

  const classes = shallowRef<PictureTab[]>([])
  const chosen = ref<Id | null>(null)
  let coming: Promise<ClientReply<CompetitionClass[] | null>>

  const tabOf = ({ comclass_id, titlelang, imglang, imglangxz }: CompetitionClass): PictureTab =>
    ({ id: comclass_id, label: titlelang, icony: inOrder(imglang, lang), iconh: inOrder(imglangxz, lang) })

  const { list, word, search } = useSearchedList<Composition>({
    begins(what) {
      if (what === 'entry') {
        classes.value = []
        chosen.value = null
      }
      if (what !== 'search') coming = askClasses(query.value.match_id ?? '', lang)
    },
    condition: (title) => ({ match_id: query.value.match_id ?? '', title, language: lang, per_page: 18 }),
    async request(condition) {
      const asked = coming
      const reply = await asked
      if (!succeeded(reply)) return reply
      if (asked === coming) {
        classes.value = (reply.data ?? []).map(tabOf)
        const wanted = chosen.value ?? classIn(query.value.cont)
        chosen.value = (classes.value.find(({ id = '' }) => wanted !== null && isSame(id, wanted)) ?? classes.value[0])?.id ?? null
      }
      return askCompositions({ ...condition, comclass_id: chosen.value ?? '' })
    },
    row: (entry) => reactive(entry),
    entry: () => [query.value, opened.value],
  })
  watch(latest, (counts) => list.rows.forEach((row) => isSame(row.compos_id, counts?.compos_id) && Object.assign(row, counts)))

  /** Another class is shown in full. */
  function choose(id: Id | undefined) {
    chosen.value = id ?? null
    word.value = ''
    return search('')
  }

  return { list, classes, chosen, word, search, choose }
}
