import { text, type Bilingual, type Call } from './endpoint'

/** Characters that only say how the letter beside them is written. */
const shapes = /[\u180B-\u180E\u200C\u200D]/g
const plain = (words: string) => words.replace(shapes, '').replace(/\s+/g, ' ').trim().toLowerCase()

/** Whether a text in either language holds each of these words, however their letters are written. */
export const has = (texts: Bilingual, words: string) =>
  [texts.mn, texts.zh].map(plain).some((known) => plain(words).split(' ').every((word) => known.includes(word)))

type Tree<Key extends string> = Record<Key, number> & { child: Tree<Key>[] }

/** A class and all those below it. */
export function within<Key extends string>(nodes: readonly Tree<Key>[], key: Key, id: string, inside = false): number[] {
  return nodes.flatMap((node) => {
    const meant = inside || text(node[key]) === id
    return [...(meant ? [node[key]] : []), ...within(node.child, key, id, meant)]
  })
}

interface Filter<Row> {
  (row: Row, sought: string): boolean
  inWords?: true
}

/** What narrows a list, under the names that menu entries and searches give. */
export type Filters<Row> = Record<string, Filter<Row>>

/** A field of several in which words are looked up: where the same words are sought in more than one, each that has them is enough. */
export const inWords = <Row>(fits: Filter<Row>): Filter<Row> => Object.assign((row: Row, sought: string) => fits(row, sought), { inWords: true as const })

/** The rows that a request means: a field that is empty or 0 narrows nothing. Those in the reader's language come first. */
export function search<Row>(rows: readonly Row[], filters: Filters<Row>, params: Call['params'], nameOf: (row: Row) => Bilingual): Row[] {
  const wanted = Object.entries(filters)
    .map(([name, fits]) => ({ fits, sought: text(params[name]).trim() }))
    .filter(({ sought }) => sought !== '' && sought !== '0')
  const alternatives = wanted.map((one) => wanted.filter((other) => other === one || (one.fits.inWords && other.fits.inWords && one.sought === other.sought)))
  const lang = params.lang === 'mn' ? 'mn' : 'zh'
  return rows.filter((row) => alternatives.every((some) => some.some(({ fits, sought }) => fits(row, sought))))
    .toSorted((one, other) => Number(Boolean(nameOf(other)[lang])) - Number(Boolean(nameOf(one)[lang])))
}
