/*
 * Checks the condition that each list path asks with in three cases: a menu entry alone, a search
 * laid over that entry, and neither. The expected objects build on one another, so each shows only
 * where its group of lists differs.
 */
import { expect, test } from 'vitest'
import { store } from '@/core/store'
import type { BookSearchCondition } from '@/core/store/types'
import { conditionOf, type BookListPath } from './kinds'

/**
 * Where the search has these keys too, its values differ, so the result shows which side won.
 */
const parameter = JSON.stringify([
  { key: 'category_id', val: 11 }, { key: 'press_id', val: 7 }, { key: 'culture_id', val: 101 }, { key: 'custom_id', val: 5 },
])
/** Words searched for, one class chosen, one taken back, the others left alone. */
const search = {
  name: '草原', subject: '诗', category_id: 0, book_type: '', culture_id: 120, press_id: '', isbn: '', author: '', start_time: '2019—03', end_time: '',
  custom_id: 0, resourceclass_id: '', awardclass_id: 3,
} as BookSearchCondition

const words = { name: '草原', book_type: '', isbn: '', author: '', start_time: '2019—03', end_time: '' }
/**
 * The chosen culture 120 replaces the entry's 101, the empty press leaves the entry's 7 standing,
 * and the 0 for `custom_id` takes back the entry's 5 and is sent as an empty string.
 */
const narrowed = { ...words, subject: '诗', press_id: 7, culture_id: 120, custom_id: '', resourceclass_id: '', awardclass_id: 3 }
/**
 * Here the searched 0 is sent as it is, while a shelf turns it into an empty string.
 */
const general = { ...narrowed, category_id: 0 }
const shelf = { ...narrowed, category_id: '' }
/**
 * The entry's culture 101 holds against the searched 120. The searched `custom_id` is ignored, so
 * the entry's 5 remains, and `subject` and `awardclass_id` are not sent.
 */
const medicine = { ...words, category_id: 0, press_id: 7, culture_id: 101, custom_id: 5, resourceclass_id: '' }

test.each<[BookListPath, object, object]>([
  ['/Books', { lang: 'mn', library_id: 28, per_page: 12 }, general],
  ['/BookLisGongGong', { lang: 'mn', library_id: 28, per_page: 12 }, shelf],
  ['/BookSideView', { lang: 'mn', library_id: null, per_page: 12 }, shelf],
  ['/BookElectron', { lang: 'mn', library_id: null, per_page: 12 }, shelf],
  ['/BookMedList', { lang: 'mn', per_page: 12 }, medicine],
  ['/zhBookList', { lang: 'zh', library_id: 28 }, general],
  ['/zhBookLisGongGong', { lang: 'zh', library_id: 28 }, general],
  ['/zhBookSideView', { lang: 'zh', library_id: null }, shelf],
  ['/zhBookElectron', { lang: 'zh', library_id: null }, shelf],
  ['/BookMedListZh', { lang: 'zh' }, general],
  ['/ShoppingMall', { lang: 'mn', per_page: 12 }, general],
  ['/ShoppingMallZh', { lang: 'zh' }, general],
])('%s asks for the books of its entry, narrowed by the search', (path, base, searched) => {
  // Lists of the kind 'own' are expected to send this library.
  store.$patch({ theme_color: { library_id: 28 } })
  expect(conditionOf(path, { parameter }, null)).toEqual({ ...base, category_id: 11, press_id: 7, culture_id: 101, custom_id: 5 })
  expect(conditionOf(path, { parameter }, search)).toEqual({ ...base, ...searched })
  expect(conditionOf(path, {}, null)).toEqual(base)
})
