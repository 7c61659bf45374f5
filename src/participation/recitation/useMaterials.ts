import { computed, shallowRef } from 'vue'
import { succeeded } from '@/core/clients'
import { boundLibrary } from '@/core/store'
import type { Id } from '@/core/store/types'
import { menuCondition } from '@/shell/list/menuCondition'
import { useEntryList } from '@/shell/list/useEntryList'
import type { TabLike } from '@/shell/widgets/Tabs.vue'
import { askCultureClasses, askMaterialClasses, askMaterials, type RecitationMaterial } from './api'

/** Texts are narrowed by classes of their own, or by those of culture. The number of one means nothing in the other. */
type ClassField = 'classify_id' | 'cid'

const all = { mn: 'ᠪᠦᠭᠦᠳᠡ', zh: '全部' }

/** Null when they can't be had. */
const classesOf: Record<ClassField, (id: Id) => Promise<TabLike[] | null>> = {
  async classify_id() {
    const reply = await askMaterialClasses()
    return succeeded(reply) ? (reply.data ?? []).map(({ classify_id, titlelang }) => ({ id: classify_id, label: titlelang })) : null
  },
  async cid(id) {
    const reply = await askCultureClasses(id)
    return succeeded(reply) ? [{ id, label: all }, ...(reply.data ?? []).map(({ culture_type_id, name_lang }) => ({ id: culture_type_id, label: name_lang }))] : null
  },
}

/** The texts of a class that was pressed, or of a menu entry. */
export function useMaterials() {
  const { list, entry, filters, word, narrow } = useEntryList<RecitationMaterial, Record<ClassField | 'title', Id | null>>({
    request: askMaterials,
    condition: ({ fromMenu, query }) => ({ per_page: 10, library_id: boundLibrary(), title: '', ...fromMenu ? {} : { classify_id: query.id ?? '' } }),
    filters: () => ({ title: null, classify_id: null, cid: null }),
    begins: () => void loadClasses(),
  })

  /** What the entry names, and with it the field that the tabs narrow. */
  const opened = computed((): { field: ClassField, id: Id } | null => {
    const { classify_id, cid } = entry.value.fromMenu ? menuCondition(entry.value.query) : { classify_id: entry.value.query.id, cid: null }
    if (classify_id) return { field: 'classify_id', id: classify_id as Id }
    return cid ? { field: 'cid', id: cid as Id } : null
  })

  const classes = shallowRef<TabLike[]>([])
  async function loadClasses() {
    const asked = opened.value
    const found = asked ? await classesOf[asked.field](asked.id) : []
    if (found && asked === opened.value) classes.value = found
  }

  const chosen = computed({
    get: () => (opened.value && (filters[opened.value.field] ?? opened.value.id)),
    set: (id) => opened.value && void narrow({ classify_id: '', cid: '', [opened.value.field]: id }),
  })

  return { list, classes, chosen, word, search: (title: string) => narrow({ title }) }
}
