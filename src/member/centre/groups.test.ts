import { expect, test } from 'vitest'
import { preset } from '@/core/library/presets'
import { groupsOf } from './groups'

test.each([['mn', preset.myLists], ['zh', preset.myListsZh]] as const)('the menu stands in four groups, of which a version in review shows little: %s', (lang, list) => {
  const sizes = (full: boolean) => groupsOf(list, lang, full).map(({ heading, entries }) => [heading.zh, entries.length])
  expect(sizes(true)).toEqual([['我的借阅', 6], ['我的购买', 3], ['我的朗诵', 2], ['个人中心', 2]])
  expect(sizes(false)).toEqual([['我的购买', 3], ['我的朗诵', 2], ['个人中心', 1]])
})
