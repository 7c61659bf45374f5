import { text, type Bilingual, type Call } from './endpoint'

/** Characters that only say how the letter beside them is written. */
const shapes = /[\u180B-\u180E\u200C\u200D]/g
const plain = (words: string) => words.replace(shapes, '').replace(/\s+/g, ' ').trim().toLowerCase()

/** Whether a text in either language holds these words, however their letters are written. */
export const has = (texts: Bilingual, words: string) => [texts.mn, texts.zh].some((known) => plain(known).includes(plain(words)))

type Tree<Key extends string> = Record<Key, number> & { child: Tree<Key>[] }

/** A class and all those below it. */
export function within<Key extends string>(nodes: readonly Tree<Key>[], key: Key, id: string, inside = false): number[] {
  return nodes.flatMap((node) => {
    const meant = inside || text(node[key]) === id
    return [...(meant ? [node[key]] : []), ...within(node.child, key, id, meant)]
  })
}

/** What narrows a list, under the names that menu entries and searches give. */
export type Filters<Row> = Record<string, (row: Row, sought: string) => boolean>

/** The rows that a request means: a field that is empty or 0 narrows nothing. Those in the reader's language come first. */
export function search<Row>(rows: readonly Row[], filters: Filters<Row>, params: Call['params'], nameOf: (row: Row) => Bilingual): Row[] {
  const wanted = Object.entries(filters)
    .map(([name, fits]) => ({ fits, sought: text(params[name]).trim() }))
    .filter(({ sought }) => sought !== '' && sought !== '0')
  const lang = params.lang === 'mn' ? 'mn' : 'zh'
  return rows.filter((row) => wanted.every(({ fits, sought }) => fits(row, sought)))
    .toSorted((one, other) => Number(Boolean(nameOf(other)[lang])) - Number(Boolean(nameOf(one)[lang])))
}
