import { expect, test } from 'vitest'
import { signedTitle } from './titles'

test.each([
  ['河湾', '', '河湾', ''],
  ['河湾……林远舟', '', '河湾', '林远舟'],
  ['河湾……林远舟', '巴图', '河湾', '巴图'],
  ['风……和雨……林远舟', '', '风……和雨', '林远舟'],
  ['等一等……', '', '等一等……', ''],
  ['河湾…林远舟', '', '河湾…林远舟', ''],
  ['', '巴图', '', '巴图'],
])('%s, by %s', (titlezh, authorzh, title, author) => {
  expect(signedTitle({ titlelang: { zh: titlezh }, authorlang: { zh: authorzh } }, 'zh')).toEqual({ title, author })
})

test('each language has its own separator', () => {
  const titlelang = { mn: 'ᠭᠣᠣᠯ᠁ᠪᠠᠲᠤ', zh: '河᠁巴图' }
  expect(signedTitle({ titlelang }, 'mn')).toEqual({ title: 'ᠭᠣᠣᠯ', author: 'ᠪᠠᠲᠤ' })
  expect(signedTitle({ titlelang }, 'zh')).toEqual({ title: '河᠁巴图', author: '' })
})
