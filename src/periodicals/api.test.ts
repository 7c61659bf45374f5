import { expect, test } from 'vitest'
import { mongolianIssueCell } from './api'

test.each([[0, false], ['0', false], ['', false], [7, true], [undefined, true]])('an issue of the printed work %j stands in a Mongolian list: %s', (book_id, stands) => {
  expect(mongolianIssueCell({ periodical_id: 1, book_id }) !== null).toBe(stands)
})
