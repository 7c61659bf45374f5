/*
 * Answers lists and details of persons, along with their works and songs, by joining data that
 * other modules own. The list picks its source by the requested type: doctors, judges, or the
 * authors and artists kept here. Details try the doctors first. Works and songs go through
 * personOf, which knows authors and artists only and refuses any other id.
 */
import { everyChapter } from '../books/catalogue'
import { artists, authors, type Author } from '../books/data/authors'
import { books } from '../books/data/books'
import { number, paged, refuse, text, type Call, type Endpoints } from '../endpoint'
import { judgesOf } from '../participation/competitions/essays'
import { songs } from '../media/data/songs'
import { doctorRecord, doctorsFor } from '../medicine/doctors'
import { issues } from '../periodicals/data/magazines'
import { seal } from '../protocol'
import { has, search, type Filters } from '../search'

/**
 * Lookups by author_id take the first match, so an id must not occur in both lists.
 */
const persons = [...authors, ...artists]

const filters: Filters<Author> = {
  name: ({ name_lang }, words) => has(name_lang, words),
  type: ({ type }, kind) => String(type) === kind,
}

const row = ({ author_id, name_lang, birthday, img, imgm }: Author) => ({ author_id, name_lang, birthday, img, imgm, library_id: 28, libidarr: '' })

/** Who judges essays is known for something else, and told of in the list. */
const judge = (person: Author) => ({ ...row(person), content_lang: person.introductionlang })

function personOf({ params }: Call): Author {
  const person = persons.find(({ author_id }) => author_id === number(params.author_id))
  if (!person) throw refuse({ mn: 'ᠬᠥᠮᠦᠨ ᠣᠯᠳᠠᠭᠰᠠᠨ ᠦᠭᠡᠢ', zh: '没有找到这个人物' }, 400)
  return person
}

/** What a person wrote: books, the periodicals they edit, their articles and papers. */
function worksOf({ author_id, name_lang }: Author) {
  const work = (type: 1 | 2 | 3, book_id: number, name: Author['name_lang'], img: string) => ({ type, book_id, name_lang: name, img })
  // Books and chapters are joined by author id, but periodicals name only their editor, so the
  // Chinese names are compared and namesakes would share them. The limit of eight comes after each
  // filter and so counts matches, not rows looked at. Books have no limit.
  return [
    ...books.filter(({ author_ids }) => author_ids.includes(author_id)).map(({ book_id, namelang, imgm }) => work(1, book_id, namelang, imgm)),
    ...issues.filter(({ editorlang }) => editorlang.zh === name_lang.zh).slice(0, 8).map(({ periodical_id, titlelang, imgm }) => work(2, periodical_id, titlelang, imgm)),
    ...everyChapter().filter(({ item, authors: by = [] }) => item.kind !== 1 && by.some((one) => one.author_id === author_id)).slice(0, 8)
      .map(({ directory_id, title }) => work(3, directory_id, title, '')),
  ]
}

/**
 * Songs carry names without ids here, so the Chinese name has to match exactly; a changed spelling
 * on either side loses the song.
 */
const songsOf = ({ name_lang }: Author) => songs.filter(({ authorlist }) => authorlist.some(({ name }) => name.zh === name_lang.zh))
  .map(({ song_base_id, titlelang }) => ({ song_base_id, titlelang }))

/** Doctors and judges have lists of their own. */
function personsFor(params: Call['params']) {
  if (text(params.type) === '3') return doctorsFor(params)
  if (text(params.type) === '4') return judgesOf(params.match_id).map(judge)
  return search(persons, filters, params, ({ name_lang }) => name_lang).map(row)
}

export const personRoom: Endpoints = {
  'api/web/v3/author/newslist': ({ params }) => paged(personsFor(params), params),
  'api/web/v3/author/newsinfo': (call) => {
    // This comes before personOf, which would throw for an id that only the doctors have. If an id
    // is known to both, the doctor is shown.
    const doctor = doctorRecord(call.params.author_id)
    if (doctor) return doctor
    const person = personOf(call)
    return { ...row(person), imgthumb: person.img, imgthumbm: person.imgm, content_lang: seal(person.introductionlang) }
  },
  'api/web/v3/author/authorotherlist': (call) => worksOf(personOf(call)),
  'api/web/v3/author/authorsonglist': (call) => songsOf(personOf(call)),
}
