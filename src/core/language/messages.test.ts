import { describe, expect, test } from 'vitest'
import { $t, messages } from './messages'
import { U2M } from './mongolian'

const rows = Object.entries(messages)
const namesWhere = (wrong: (text: string) => boolean) => rows.filter(([, text]) => wrong(text)).map(([name]) => name).sort()

const latin = /\b(ISBN|WIFI|SIM|sim|GPS|AI|app)\b/g
const mongolian = /^[\u1820-\u183D\u1802-\u1804\u180B-\u180E\u202F\uFE3D\uFE3E ()/—！？]+$/
const looseEnding = /(^| )(ᠶᠢᠨ|ᠤᠨ|ᠦᠨ|ᠤ|ᠦ|ᠶᠢ|ᠢ|ᠳᠤ|ᠳᠦ|ᠲᠤ|ᠲᠦ|ᠠᠴᠠ|ᠡᠴᠡ|ᠪᠠᠷ|ᠪᠡᠷ|ᠢᠶᠠᠷ|ᠢᠶᠡᠷ|ᠪᠠᠨ|ᠪᠡᠨ|ᠢᠶᠠᠨ|ᠢᠶᠡᠨ|ᠲᠠᠢ|ᠲᠡᠢ)(?= |$)/

describe('the Mongolian texts', () => {
  test('are Mongolian but for six Chinese ones', () => {
    expect(namesWhere((text) => !mongolian.test(text.replace(latin, ''))))
      .toEqual(['Englis_qk', 'end_lang', 'perCy', 'pleate_end_time', 'radistation_type', 'start_lang'])
  })

  test('hold their endings to the word with a narrow space', () => {
    expect(namesWhere((text) => looseEnding.test(text))).toEqual(['Nodata', 'noData'])
  })

  test.each([
    ['ᠳ\u180Bᠤᠭᠠᠷ', 'ᠳ\u180Bᠤᠭᠠᠷ'],
    ['GPS \u180Bᠦᠨ', 'GPS ᠦᠨ'],
    ['ᠡᠮ\u202F', 'ᠡᠮ'],
    ['ᠡᠮ\u202Fᠦᠨ ', 'ᠡᠮ\u202Fᠦᠨ '],
    ['PDF\u202Fᠦᠨ ᠨᠣᠮ\u202F ', 'PDF\u180Eᠦᠨ ᠨᠣᠮ '],
    ['app \u202Fᠦᠨ ᠨᠣᠮ \u202Fᠢ', 'app\u180Eᠦᠨ ᠨᠣᠮ\u202Fᠢ'],
  ])('are drawn without what would be a box: %s', (text, drawn) => {
    expect(U2M(text)).toBe(drawn)
  })

  test('come with their blanks, and by the exact name', () => {
    expect($t('m.alert_two')).toMatch(/[^ ] $/)
    expect($t('m.alert_three')).toMatch(/[^ ] {2}$/)
    expect($t('m.permission_des_camera')).toContain('᠄  ᠰ')
    expect($t('m.drug')).toBe('ᠡᠮ\u202F')
    expect($t('m.noData')).toBe($t('m.Nodata'))
    expect(rows.filter(([name]) => name.toLowerCase() === 'nodata')).toHaveLength(2)
    // @ts-expect-error a key that differs in case names no text
    expect($t('m.nodata')).toBe('')
  })
})
