import { h } from 'vue'
import portrait from '@/assets/portrait.svg'
import { memberId, succeeded } from '@/core/clients'
import { push } from '@/core/navigation/router'
import { things } from '@/core/navigation/things'
import { boundLibrary, store } from '@/core/store'
import type { Collection } from '@/shell/list/collection'
import { longest, translate } from '@/shell/translate'
import { languageChoices, type Choice } from '@/shell/widgets/choices'
import Tile from '@/shell/widgets/Tile.vue'
import TitleCell from '@/shell/widgets/TitleCell.vue'
import { askAlbums, type Album, type Painting } from './paintings/api'
import FoundPainting from './paintings/FoundPainting.vue'
import { paintingsOf } from './paintings/usePaintings'
import { askPersons, type Person, type PersonType } from './persons/api'
import { born } from './persons/born'
import { openPerson } from './persons/openPerson'
import { lookUp, type WordEntry } from './words/dictionary/api'
import DictionaryEntry from './words/dictionary/DictionaryEntry.vue'
import { askQuestions, type QuestionRow } from './words/questions/api'
import { askSayings, type Saying } from './words/sayings/api'
import SayingCell from './words/sayings/SayingCell.vue'
import TranslatedText from './words/translation/TranslatedText.vue'
import { renewLanguages } from './words/translation/useTranslation'

const persons = (type: PersonType): Collection<Person> => ({
  ask: (condition) => askPersons({ library_id: boundLibrary(), ...condition, type }),
  draw: (person) => h(Tile, {
    img: person.imgm || person.img, instead: portrait, name: person.name_lang, line: born(person.birthday),
    onClick: () => openPerson(person, 'mn', type),
  }),
  pageSize: 12,
  tiles: true,
})
export const authors = persons(1)
export const artists = persons(2)

export const dictionary: Collection<WordEntry> = {
  ask: lookUp,
  draw: (entry, word, { language, libidarr }) => h(DictionaryEntry, { entry, word, language: String(language), libidarr, released: true }),
}

export const translation: Collection<string> = {
  async ask({ from, from_lang, to_lang }) {
    const reply = await translate(String(from).slice(0, longest), String(from_lang), String(to_lang))
    return succeeded(reply) ? { ...reply, data: reply.data?.to ? [reply.data.to] : [] } : reply
  },
  draw: (text, _keyword, { to_lang }) => h(TranslatedText, { text, language: String(to_lang) }),
}

export async function translationLanguages(): Promise<Choice[] | null> {
  return store.langNewArr.length || succeeded(await renewLanguages()) ? languageChoices() : null
}

/** Proverbs, riddles and couplets; their class is part of what is asked. */
export const sayings: Collection<Saying> = {
  ask: (condition) => askSayings({ language: 'mn', ...condition }),
  draw: (saying, word) => h(SayingCell, { saying, word }),
}

export const questions: Collection<QuestionRow> = {
  ask: (condition) => askQuestions({ classify_id: '', ...condition }),
  draw: ({ stem_id, titlelang }, keyword) => h(TitleCell, { title: titlelang, keyword, onOpen: () => push({ path: things.question.mn, query: { stem_id } }) }),
}

export const paintings: Collection<Album, Painting> = {
  ask: (condition) => askAlbums({ member_id: memberId(), ...condition }),
  row: paintingsOf,
  draw: (painting, _word, { libidarr }) => h(FoundPainting, { painting, libidarr }),
  pageSize: 12,
  tiles: true,
  sold: true,
}
