/*
 * Checks who has the last word among defaults, menu entry and reader, first in `menuCondition`
 * rule by rule, then in `narrowedCondition`. The cases share one entry, which comes down to
 * press_id 8 and lang zh.
 */
import { expect, test } from 'vitest'
import { menuCondition, narrowedCondition, type SearchRule } from './menuCondition'

const parameter = JSON.stringify([{ key: 'press_id', val: 7 }, { key: 'lang', val: 'zh' }, { key: 'press_id', val: 8 }])

test('a menu entry speaks after the defaults, its last word for a key counts, and nothing of it stays', () => {
  const defaults = { lang: 'mn', per_page: 12 }
  expect(menuCondition({ parameter }, defaults)).toEqual({ lang: 'zh', per_page: 12, press_id: 8 })
  expect(menuCondition({}, defaults)).toEqual(defaults)
})

// The rules part over a 0: `search` keeps it, `searchOrEntry` falls back to the entry's 8,
// `clearable` turns it into an empty string.
test.each<[SearchRule, [sought: unknown, taken: unknown][]]>([
  ['search', [['', 8], [0, 0], [3, 3]]],
  ['searchOrEntry', [['', 8], [null, 8], [0, 8], [3, 3]]],
  ['clearable', [['', 8], [null, 8], [0, ''], [3, 3]]],
  ['entryFirst', [['', 8], [3, 8]]],
])('what was searched for beside a menu entry: %s', (rule, cases) => {
  for (const [sought, taken] of cases) {
    expect(menuCondition({ parameter }, {}, { press_id: sought }, { press_id: rule })).toHaveProperty('press_id', taken)
  }
})

test.each<[string, object, object]>([
  ['as the entry opened it', {}, { press_id: 8, title: '', page_id: 1 }],
  ['as the reader narrowed it', { press_id: 3, title: 'x', author: 'y' }, { press_id: 3, title: 'x', author: 'y', page_id: 1 }],
  ['with nothing left of the entry', { press_id: null, title: '' }, { press_id: 8, title: '', page_id: 1 }],
])('a list %s', (_what, chosen, asked) => {
  // Only a filter that differs from its value here counts as the reader's, and nulls are left out:
  // a press_id of null therefore leaves the entry's 8.
  const begun = { press_id: '', title: '', author: null }
  expect(narrowedCondition({ parameter }, { page_id: 1 }, begun, { ...begun, ...chosen })).toEqual({ lang: 'zh', ...asked })
})
