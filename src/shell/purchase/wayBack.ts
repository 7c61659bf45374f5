import type { Query } from '@/core/navigation/query'
import { currentPath, push, replace, type Place } from '@/core/navigation/router'
import { editionNow, isHome, screenOf, things, type Thing } from '@/core/navigation/things'
import { readText } from '@/core/store/storage'
import type { Bilingual, Edition, Id } from '@/core/store/types'

/** Null until the reader has chosen a language. */
export const edition = () => (readText('lang') ? editionNow() : null)

/** Without a language there is only the first screen. */
export const pathOf = (thing: Thing) => (edition() ? screenOf(thing) : '/')

/** Opens a screen, which doesn't stand behind itself on the way back. */
export const open = (to: Place) => (to.path === currentPath() ? replace(to) : push(to))

export interface Paid {
  productlx: number
  /** The screen on show when the payment was confirmed. */
  path: string
  /** Null while no language is chosen. */
  edition: Edition | null
  /** Bought inside the literature reader. */
  literature: boolean
  /** How much of a video topic may be watched. */
  minutes: Id
  /** The query of the screen that sold it, and what marks the return in a query. */
  query: Query
  marks: Query
}

interface Rule {
  codes: number[]
  /** Without it the rule holds everywhere. */
  when?: (paid: Paid, rule: Rule) => boolean
  to: Thing | 'back'
  ms: number
  /** Without it the screen opens as it was, marked. */
  query?: (paid: Paid) => Query
  said?: (minutes: Id) => Bilingual & { unchosen: string }
}

/** Sold on a screen of the thing itself. */
const here: Rule['when'] = ({ path }, { to }) => Object.values(to).some((own) => own === path)
const awayFromHome: Rule['when'] = ({ path }) => !isHome(path)

/** The first rule that holds is taken. */
const rules: Rule[] = [
  { codes: [5, 6, 10, 19, 20, 21], when: here, to: things.audioBook, ms: 2000 },
  { codes: [7, 8], to: things.paintings, ms: 2000 },
  {
    codes: [3], to: things.video, ms: 2000,
    said: () => ({
      mn: 'ᠲᠠ ᠨᠢᠭᠡᠨᠲᠡ ᠮᠥᠩᠭᠦ ᠲᠥᠯᠥᠪᠡ ᠂ ᠪᠤᠰᠤᠳ ᠬᠣᠶᠠᠷ ᠬᠡᠯᠡᠨ\u202Fᠦ ᠮᠠᠲ\u180Bᠧᠷᠢᠶᠠᠯ\u202Fᠢ ᠲᠥᠯᠥᠪᠦᠷᠢ ᠦᠭᠡᠢ\u202Fᠪᠡᠷ ᠦᠵᠡᠵᠦ ᠪᠣᠯᠤᠨ\u180Eᠠ',
      zh: '购买成功，恭喜免费获得其余两个语种内容',
      unchosen: '视频购买成功，恭喜免费获得其余两个语种视频课',
    }),
  },
  {
    codes: [4], to: things.video, ms: 2000,
    said: (minutes) => ({
      mn: `ᠲᠤᠰᠬᠠᠢ ᠰᠡᠳᠦᠪᠲᠦ ᠸᠢᠳᠢᠣ\u180B\u202Fᠶᠢ ᠬᠤᠳᠠᠯᠳᠤᠨ ᠠᠪᠴᠠᠢ ᠂ ᠲᠠ${minutes}ᠮᠢᠨᠦ\u180Bᠲ\u202Fᠦᠨ ᠸᠢᠳᠢᠣ\u180B\u202Fᠶᠢ ᠦᠵᠡᠵᠦ ᠪᠣᠯᠬᠤ ᠪᠣᠯᠤᠭᠰᠠᠨ\u202Fᠳᠦ ᠪᠠᠶᠠᠷ ᠬᠦᠷᠭᠡᠵᠦ ᠪᠠᠶᠢᠨ\u180Eᠠ`,
      zh: `专题购买成功，恭喜获得${minutes}分钟内容`,
      unchosen: `专题视频购买成功，恭喜获得${minutes}分钟视频`,
    }),
  },
  {
    codes: [13, 14], when: ({ literature }) => literature, to: things.reader, ms: 2000,
    query: ({ query, marks }) => ({ ...query, ...marks, pdfurl: true }),
  },
  { codes: [9, 24, 5, 6, 10, 19, 20, 21, 13], when: here, to: things.book, ms: 2000 },
  { codes: [11, 25, 14], when: here, to: things.periodical, ms: 1500 },
  { codes: [14], when: here, to: things.periodicalEntry, ms: 1500 },
  { codes: [12, 22], when: awayFromHome, to: things.song, ms: 1500 },
  { codes: [13, 14, 15, 16, 26, 27, 28, 29], when: here, to: things.paper, ms: 1500 },
  { codes: [16, 29], to: 'back', ms: 1500 },
  { codes: [15, 17, 30], when: here, to: things.newspaper, ms: 1500 },
  // The children's home stays as it is.
  { codes: [0, 19, 5, 12], when: here, to: { mn: '/', zh: '/zh' }, ms: 1500, query: ({ marks }) => marks },
  { codes: [0], when: here, to: things.recitation, ms: 1500 },
  { codes: [0], to: things.orders, ms: 1500, query: () => ({ ispay: 'true', ddlx: 2 }) },
  { codes: [33], when: here, to: things.album, ms: 2000 },
  { codes: [34], to: things.album, ms: 2000 },
]

export const paidTexts = { mn: 'ᠮᠥᠩᠭᠥ\u202Fᠪᠡᠨ ᠠᠮᠵᠢᠯᠲᠠ ᠥᠭᠴᠡᠢ', zh: '支付成功' }
/** For who has turned to something else since. */
export const earlierPaid = { mn: `ᠡᠮᠦᠨᠡᠬᠢ ᠵᠠᠬᠢᠶᠠᠯᠠᠭ\u180Eᠠ\u202Fᠶᠢᠨ ${paidTexts.mn}`, zh: '上一笔订单支付成功' }

/** What the reader is told after a payment for digital content, and where it leads; null stays on the screen. */
export function wayBack(paid: Paid): { said: Bilingual, ms: number, to: Place | 'back' | null } {
  const { productlx, edition, minutes, query, marks } = paid
  const rule = rules.find((one) => one.codes.includes(productlx) && (one.when?.(paid, one) ?? true))
  if (!rule) return { said: paidTexts, ms: 1500, to: null }

  const { to, ms } = rule
  const said = rule.said?.(minutes) ?? { ...paidTexts, unchosen: paidTexts.zh }
  if (!edition) return { said: { mn: said.unchosen, zh: said.unchosen }, ms, to: { path: '/' } }
  if (to === 'back') return { said, ms, to }
  return { said, ms, to: { path: screenOf(to, edition), query: rule.query?.(paid) ?? { ...query, ...marks } } }
}
