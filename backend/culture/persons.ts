import { authors, type Author } from '../books/data/authors'
import { paged, type Endpoints } from '../endpoint'
import { has, search, type Filters } from '../search'

const filters: Filters<Author> = {
  name: ({ name_lang }, words) => has(name_lang, words),
  type: ({ type }, kind) => String(type) === kind,
}

export const personRoom: Endpoints = {
  'api/web/v3/author/newslist': ({ params }) => paged(search(authors, filters, params, ({ name_lang }) => name_lang)
    .map(({ author_id, name_lang, birthday, img, imgm }) => ({ author_id, name_lang, birthday, img, imgm, library_id: 28, libidarr: '' })), params),
}
