import { h } from 'vue'
import portrait from '@/assets/portrait.svg'
import { memberId } from '@/core/clients'
import { store } from '@/core/store'
import type { Collection } from '@/shell/list/collection'
import Tile from '@/shell/widgets/Tile.vue'
import { askAlbums, type Album, type Painting } from './paintings/api'
import FoundPainting from './paintings/FoundPainting.vue'
import { paintingsOf } from './paintings/usePaintings'
import { askPersons, type Person, type PersonType } from './persons/api'
import { born } from './persons/born'
import { openPerson } from './persons/openPerson'
import { askSayings, type Saying } from './words/sayings/api'
import SayingCell from './words/sayings/SayingCell.vue'

const persons = (type: PersonType): Collection<Person> => ({
  ask: (condition) => askPersons({ library_id: store.theme_color?.library_id ?? '', ...condition, type }),
  draw: (person) => h(Tile, {
    img: person.imgm || person.img, instead: portrait, name: person.name_lang, line: born(person.birthday), lang: 'mn',
    onClick: () => openPerson(person, 'mn', type),
  }),
  pageSize: 12,
  tiles: true,
})
export const authors = persons(1)
export const artists = persons(2)

/** Proverbs, riddles and couplets; their class is part of what is asked. */
export const sayings: Collection<Saying> = {
  ask: (condition) => askSayings({ language: 'mn', ...condition }),
  draw: (saying, word) => h(SayingCell, { saying, word, lang: 'mn' }),
}

export const paintings: Collection<Album, Painting> = {
  ask: (condition) => askAlbums({ member_id: memberId(), ...condition }),
  row: paintingsOf,
  draw: (painting) => h(FoundPainting, { painting }),
  pageSize: 12,
  tiles: true,
  sold: true,
}
