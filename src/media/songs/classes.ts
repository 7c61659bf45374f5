/*
 * Loads the choices by which songs can be narrowed and keeps them per field in one shared reactive
 * record. load reads the current menu entry, asks for the fields that aren't filled for it yet,
 * and puts an entry for everything before what was found. Call it again whenever the entry
 * changes.
 */
import { shallowReactive } from 'vue'
import { succeeded, type ClientReply, type Params } from '@/core/clients'
import type { Id } from '@/core/store/types'
import type { TabLike } from '@/shell/widgets/Tabs.vue'
import { askSongClasses, askSongDictionary, type SongDictionaryEntry } from './api'

/** The fields by which songs are narrowed: class, way of singing, region. */
export type SongField = 'classify_id' | 'leixing_id' | 'didai_id'

const all = { mn: 'ᠪᠦᠭᠦᠳᠡ', zh: '全部' }

/**
 * Null means the request failed; a successful answer without data gives an empty list instead.
 */
const entriesOf = (reply: ClientReply<SongDictionaryEntry[] | null>): TabLike[] | null =>
  (succeeded(reply) ? (reply.data ?? []).map(({ folkart_data_dictionary_id, titlelang }) => ({ id: folkart_data_dictionary_id, label: titlelang })) : null)

/** The classes stand below the narrowest thing that the menu entry names. */
const parentOf = ({ classify_id, didai_id, leixing_id }: Params) => (leixing_id || didai_id || classify_id || '') as Id

export const songClasses: Record<SongField, (parent: Id) => Promise<TabLike[] | null>> = {
  async classify_id(parent) {
    const reply = await askSongClasses(parent)
    return succeeded(reply) ? (reply.data ?? []).map(({ culture_type_id, lang }) => ({ id: culture_type_id, label: lang })) : null
  },
  leixing_id: async () => entriesOf(await askSongDictionary('leixing')),
  didai_id: async () => entriesOf(await askSongDictionary('didai')),
}
export const songFields = Object.keys(songClasses) as SongField[]

/** What can be chosen in each field, everything first; nothing while it isn't known. */
export function useSongClasses(entry: () => Params) {
  const classes = shallowReactive<Record<SongField, TabLike[]>>({ classify_id: [], leixing_id: [], didai_id: [] })

  function load() {
    const parent = parentOf(entry())
    for (const field of songFields) {
      // The dictionaries don't depend on the menu entry, so their first tab has id 0 and they stay
      // loaded when the parent changes.
      const id = field === 'classify_id' ? parent : 0
      // The first tab's id tells what the list was loaded for: going from parent 5 to 7 reloads
      // only classify_id.
      if (classes[field][0]?.id === id) continue
      classes[field] = []
      void songClasses[field](parent).then((found) => {
        // An answer that arrives after the entry has moved on is dropped; after a failure the
        // field stays empty, so the next load asks again.
        if (found && parentOf(entry()) === parent) classes[field] = [{ id, label: all }, ...found]
      })
    }
  }
  return { classes, load }
}
