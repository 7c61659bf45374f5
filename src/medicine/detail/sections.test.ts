/*
 * Checks which sections the details show, by running the real descriptions through `textsOf`
 * without drawing a page. Records are made up with texts that are open, sealed, partial or blank,
 * and the resulting headings or texts are compared for both languages. Two further cases cover the
 * amounts of a prescription and the people whom a disease befalls.
 */
import { expect, test } from 'vitest'
import { $t } from '@/core/language/messages'
import type { Lang } from '@/core/store/types'
import { seal } from '../../../backend/protocol'
import { textsOf, type Description } from './description'
import { descriptions } from './descriptions'

/**
 * Gives the headings of the sections that have at least one text, which are those a reader would
 * see.
 */
const headings = (of: keyof typeof descriptions, item: object, lang: Lang) =>
  (descriptions[of] as Description).sections.filter((section) => textsOf(section, item, lang).length).map(({ heading }) => heading[lang])

const both = { mn: 'ᠨᠣᠮ', zh: '书' }
/**
 * With both types present, the same list fills the two dictionary sections and also those of
 * family and genus, which ignore the type.
 */
const tag = [{ type: 'sexualTaste', titlelang: both }, { type: 'concoctingMethod', titlelang: both }]

/** A record in which each field has a text. */
const full = (value: unknown): object => new Proxy({ data_dictionary: tag, zhiwukename: tag, zhiwushuname: tag, otherlist: ['sex', 'generation'].map((type) => ({ type, titlelang: both })) }, {
  // The lists keep their shape, as the code filters and maps them; any other field yields the
  // value under test.
  get: (known: Record<string, unknown>, field: string) => known[field] ?? value,
})

test.each(Object.keys(descriptions) as (keyof typeof descriptions)[])('every section with a text is shown, in its order, and none without: %s', (of) => {
  const all = (lang: Lang) => descriptions[of].sections.map(({ heading }) => heading[lang])
  // The same text in three forms: open, sealed as a whole, and with each language sealed by
  // itself.
  for (const value of [both, seal(both), { mn: seal('ᠨᠣᠮ'), zh: seal('书') }]) {
    expect(headings(of, full(value), 'mn')).toEqual(all('mn'))
    expect(headings(of, full(value), 'zh')).toEqual(all('zh'))
  }
  // Here the record is a plain object, so its lists are missing too. The blank in `zh` shows that
  // white space alone doesn't count as a text.
  for (const value of [null, '', {}, seal({ mn: '', zh: ' ' })]) expect(headings(of, { x: value, contentlang: value, sourcelang: value, fromnamelang: value }, 'mn')).toEqual([])
})

test('each field of the monograph fills its own section, also where names look alike', () => {
  const names = descriptions.drug.sections.map(({ heading }) => heading.zh)
  // Headings identify sections in the loop below, so two alike would hide a mix-up.
  expect(new Set(names).size).toBe(names.length)
  for (const [field, zh, mn] of [['dru_screeninglang', '药物筛选', 'm.drug_ywsx'], ['drug_screeninglang', '临床运用', 'm.drug_lcyunyong'], ['chemica_compositionlang', '化学成分分类', 'm.drug_hxcffl'], ['chemical_compositionlang', '药化学成分', 'm.drug_yhxuechengf']] as const) {
    expect(headings('drug', { [field]: both }, 'zh')).toEqual([zh])
    expect(headings('drug', { [field]: both }, 'mn')).toEqual([$t(mn)])
  }
})

test('a language that is missing: Mongolian shows the other, Chinese leaves the section out', () => {
  expect(headings('hospital', { contentlang: { mn: 'ᠨᠣᠮ' } }, 'zh')).toEqual([])
  expect(headings('hospital', { contentlang: { zh: '书' } }, 'mn')).toHaveLength(1)
  const [introduction] = descriptions.symptom.sections
  const texts = (item: object, lang: Lang) => introduction && textsOf(introduction, item, lang).map(({ text }) => text)
  expect(texts({ contentlang: both }, 'mn')).toEqual(['ᠨᠣᠮ', '书'])
  expect(texts({ contentlang: both }, 'zh')).toEqual(['书'])
})

test('an amount never stands without its drug', () => {
  const lines = descriptions.prescription.lists?.[0]?.entries({ medicinelist: [{ name: { mn: 'ᠭᠦᠷᠭᠦᠮ', zh: '' }, amount: 3 }, { name: both }] }, 'zh')
  expect(lines).toEqual([{ names: [{ mn: 'ᠭᠦᠷᠭᠦᠮ', zh: '' }], amount: '3 g' }, { names: [both], amount: '' }])
})

test('a disease befalls men and women alike, though one of them has no Mongolian name', () => {
  const otherlist = [{ mn: 'ᠡᠷᠡᠭᠲᠡᠢ', zh: '男' }, { mn: '', zh: '女' }].map((titlelang) => ({ type: 'sex', titlelang }))
  // The record has nothing but `otherlist`, so the section of the sexes is the only one to give a
  // text.
  const sexes = (lang: Lang) => descriptions.disease.sections.flatMap((section) => textsOf(section, { otherlist }, lang).map(({ text }) => text))
  expect([sexes('mn'), sexes('zh')]).toEqual([['ᠡᠷᠡᠭᠲᠡᠢ  ,  女'], ['男  ,  女']])
})
