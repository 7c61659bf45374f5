import { computed, shallowReactive } from 'vue'
import { succeeded, type ClientReply, type Params } from '@/core/clients'
import { isSame } from '@/core/store/ids'
import type { Id, Lang } from '@/core/store/types'
import { flatten } from '@/shell/detail/tree'
import { menuCondition } from '@/shell/list/menuCondition'
import { useEntryList } from '@/shell/list/useEntryList'
import type { Choice } from '@/shell/widgets/choices'
import { askCultures, askFilmClasses, type FilmClass } from './api'

/** By which films are narrowed: the database's classes, the library's own, and cultures. */
export type FilmField = 'pid' | 'custom_id' | 'cid'
export type FilmFilters = Record<FilmField, Id | null>

export const filmFields: Record<FilmField, { label: Record<Lang, string>, ask: (parent: Id) => Promise<ClientReply<FilmClass[] | object | null>> }> = {
  pid: { label: { mn: 'ᠸᠢᠳᠢᠣ\u180B\u202Fᠶᠢᠨ ᠲᠥᠷᠥᠯ', zh: '视频分类' }, ask: (parent) => askFilmClasses(parent, 1) },
  custom_id: { label: { mn: 'ᠪᠤᠰᠤᠳ ᠲᠥᠷᠥᠯ', zh: '自定义分类' }, ask: (parent) => askFilmClasses(parent, 2) },
  cid: { label: { mn: 'ᠰᠣᠶᠣᠯ\u202Fᠤᠨ ᠲᠥᠷᠥᠯ', zh: '文化分类' }, ask: askCultures },
}
const fields = Object.keys(filmFields) as FilmField[]

export const unnarrowed = (): FilmFilters => ({ pid: null, custom_id: null, cid: null })

/** All classes under the one that the menu entry names, each before those below it; that one stands for all of them. Nothing when they can't be had. */
async function choicesUnder(field: FilmField, parent: Id): Promise<Choice[]> {
  const { label, ask } = filmFields[field]
  const reply = await ask(parent)
  if (!succeeded(reply)) return []
  const tree: FilmClass[] = Array.isArray(reply.data) ? reply.data : []
  const choices = flatten(tree).map(({ node }) => ({ value: (field === 'cid' ? node.culture_type_id : node.videos_category_id) ?? '', label: node.titlelang }))
  return [{ value: parent, label }, ...choices.filter(({ value }) => !isSame(value, parent))]
}

interface Options<Row, Shown> {
  request: (condition: Params) => Promise<ClientReply<Row[]>>
  row?: (row: Row) => Shown | null
  pageSize: number
  /** What else is asked for. */
  condition?: () => Params
}

/** A list of the video database, with the classes that narrow it. A class is a topic: its banner stands above its films. */
export function useFilmList<Row, Shown = Row>(lang: Lang, { request, row, pageSize, condition }: Options<Row, Shown>) {
  const choices = shallowReactive<Record<FilmField, Choice[]>>({ pid: [], custom_id: [], cid: [] })
  const films = useEntryList<Row, FilmFilters, Shown>({
    lang, classPair: 'pid', request, row, pageSize,
    condition: () => ({ ...unnarrowed(), ...condition?.() }),
    filters: unnarrowed,
    begins: () => void loadChoices(),
    stays: true,
  })

  /** What the menu entry says, before anyone chooses. */
  const ofMenu = computed(() => menuCondition(films.entry.value.query))

  function loadChoices() {
    for (const field of fields) {
      const parent = ofMenu.value[field] as Id
      if (choices[field][0]?.value === parent) continue
      choices[field] = []
      if (parent) void choicesUnder(field, parent).then((found) => found.length && parent === ofMenu.value[field] && (choices[field] = found))
    }
  }

  return { ...films, choices }
}
