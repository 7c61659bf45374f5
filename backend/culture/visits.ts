/*
 * Maps page paths to sample values: id 1 throughout, with type 1 added for authors.
 */
import type { Visits } from '../resources'

const first = { id: 1 }
const author = { ...first, type: 1 }

export const visits: Visits = {
  '/AuthorDetailz': author, '/zhAuthorDetail': author,
  '/mtidingsdetail': first, '/ztidingsdetail': first,
  '/relatedContent': first, '/relatedContentZh': first,
}
