import { h } from 'vue'
import { things } from '@/core/navigation/things'
import type { Collection } from '@/shell/list/collection'
import type { Choice } from '@/shell/widgets/choices'
import Tile from '@/shell/widgets/Tile.vue'
import { askInstruments, type Instrument } from './instruments/api'
import { openInstrument } from './instruments/openInstrument'
import { askSongs, type SongRow } from './songs/api'
import { songClasses, type SongField } from './songs/classes'
import { openSong } from './songs/openSong'
import SongCell from './songs/SongCell.vue'

/** The class that all songs of a kind stand in. */
const kinds = { uliger: 251, folkSongs: 141, composedSongs: 241 }

const songs = (kind: keyof typeof kinds): Collection<SongRow> => ({
  ask: (condition) => askSongs({ lang: 'mn', ...condition, classify_id: condition.classify_id || String(kinds[kind]) }),
  draw: (song) => h(SongCell, { row: song, onClick: () => openSong(song, things.song.mn) }),
})
export const uliger = songs('uliger')
export const folkSongs = songs('folkSongs')
export const composedSongs = songs('composedSongs')

/** What songs of a kind can be narrowed by. */
export const songChoices = (kind: keyof typeof kinds, field: SongField) => async (): Promise<Choice[] | null> =>
  (await songClasses[field](kinds[kind]))?.map(({ id, label }) => ({ value: id, label })) ?? null

export const instruments: Collection<Instrument> = {
  ask: askInstruments,
  draw: (instrument) => h(Tile, {
    img: instrument.imgslist?.[0], name: instrument.titlelang, line: instrument.nationlang, onClick: () => openInstrument(instrument, 'mn'),
  }),
  pageSize: 12,
  tiles: true,
}
