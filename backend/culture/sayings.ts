/*
 * Serves a searchable, paged list of sayings, and the first three proverbs turned from pairs into
 * the titlelang form. class_id is compared as text, so 3 matches "3".
 */
import { paged, text, type Endpoints } from '../endpoint'
import { has, search, type Filters } from '../search'
import { proverbs, sayings, type Saying } from './data/sayings'

const filters: Filters<Saying> = {
  class_id: ({ class_id }, id) => text(class_id) === id,
  title: ({ titlelang }, words) => has(titlelang, words),
}

export const sayingRoom: Endpoints = {
  'api/web/v3/cihai/listweb': ({ params }) => paged(search(sayings, filters, params, ({ titlelang }) => titlelang), params),
  'api/web/v1/cihai/webindex': () => proverbs.slice(0, 3).map(([mn, zh]) => ({ titlelang: { mn, zh } })),
}
