import { addCatalogue } from '../../books/catalogue'
import { authors } from '../../books/data/authors'
import type { ChapterPlan } from '../../books/data/chapters'
import { passagesFrom } from '../../books/data/passages'
import { priceClasses } from '../../core/priceClasses'
import type { Bilingual } from '../../endpoint'
import type { Scene } from '../../made/drawing'
import { banner } from '../../made/pictures'
import { seal } from '../../protocol'
import { pages, take, type Section } from './articles'

interface Entry {
  mn: string
  zh: string
  scene: Scene
  /** The days of a month on which it comes out. */
  days: number[]
  /** What the file of a page costs. */
  price?: string
  staff: [editor: number, art: number, reader: number]
}

const entries: Entry[] = [
  { mn: 'ᠲᠠᠯ\u180Eᠠ\u202Fᠶᠢᠨ ᠮᠡᠳᠡᠭᠡ', zh: '草原新报', scene: 'hills', days: [1, 15], staff: [1, 12, 3] },
  { mn: '', zh: '青城晨讯', scene: 'arches', days: [8, 22], price: '1.00', staff: [19, 12, 16] },
  { mn: 'ᠮᠠᠯᠴᠢᠳ\u202Fᠤᠨ ᠰᠣᠨᠢᠨ', zh: '牧民周报', scene: 'camp', days: [5], staff: [13, 12, 2] },
  { mn: 'ᠰᠤᠷᠤᠭᠴᠢᠳ\u202Fᠤᠨ ᠰᠣᠨᠢᠨ', zh: '', scene: 'stars', days: [10], staff: [5, 12, 3] },
]

export const offices = entries.map(({ mn, zh, scene }, index) => ({
  office_id: index + 1,
  titlelang: { mn, zh },
  // The newspaper's name is written on it by the application.
  appbg: index === 3 ? '' : seal(banner(`newspaper/${index + 1}`, {}, { scene, width: 1000, height: 280, seed: index * 3 + 2 })),
  isshowpdf: 2,
  libidarr: '',
}))

const two = (value: number) => String(value).padStart(2, '0')
const months = Array.from({ length: 24 }, (_, index) => `${2025 + Math.floor(index / 12)}-${two(index % 12 + 1)}`)

/** Four articles, others than in the issue before. */
const articlesOf = (page: Section, at: number, price: string): ChapterPlan[] => take(page, at * 3, 4).map(({ title, parts }, index) => ({
  title,
  text: parts.length || index === 2 ? 0 : 1,
  file: index ? 3 : undefined,
  price: index === 2 && price ? price : undefined,
  authors: authors.slice((at + index * 5) % 14).slice(0, 1),
  signed: index === 1,
  summary: passagesFrom(at + index, 1)[0],
  sub: parts.map((part) => ({ title: part, text: 1 })),
}))

const nameOf = (id: number): Bilingual => authors[id - 1]?.name_lang ?? { mn: '', zh: '' }

/** The pages of two years, the newest first. */
export const layouts = entries.flatMap(({ mn, zh, days, price = '', staff }, newspaper) =>
  months.flatMap((month) => days.map((day) => `${month}-${two(day)}`)).filter((time) => time <= '2026-12-20').flatMap((time, issue) =>
    pages.map((page, at) => {
      const layout_id = (newspaper + 1) * 1000 + issue * pages.length + at + 1
      const said = (texts: Bilingual): Bilingual => ({ mn: mn && texts.mn, zh: zh && texts.zh })
      const { id: priceclass_id } = priceClasses.newspapers
      return {
        layout_id,
        office_id: newspaper + 1,
        periodicals_id: newspaper + 1,
        periodicalstitlelang: { mn, zh },
        titlelang: said(page.title),
        edition: `A${at + 1}`,
        time,
        responsibility_editorlang: said(nameOf(staff[0])),
        art_editorlang: said(nameOf(staff[1])),
        proofreadlang: said(nameOf(staff[2])),
        typesettinglang: said({ mn: 'ᠬᠡᠪᠯᠡᠯ\u202Fᠦᠨ ᠲᠠᠰᠤᠭ', zh: '照排室' }),
        priceclass_id,
        /** Of its file; empty when it is free. */
        filePrice: at ? price : '',
        iscontent: addCatalogue({ kind: 3, id: layout_id, title: { mn, zh }, priceclass_id, chapters: articlesOf(page, issue + at, price) }),
        isshowpdf: 2,
        libidarr: '',
      }
    })))
  .toSorted((one, other) => other.time.localeCompare(one.time) || one.layout_id - other.layout_id)

export type Layout = (typeof layouts)[number]

export const findLayout = (id: unknown) => layouts.find(({ layout_id }) => layout_id === Number(id))
