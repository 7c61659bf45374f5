import type { ClientReply, Params } from '@/core/clients'
import { readableText } from '@/core/clients/codec'
import { $t, label, type Message } from '@/core/language/messages'
import { inOrder, pick, type Picked, type Text } from '@/core/language/texts'
import type { Bilingual, Id, Lang } from '@/core/store/types'
import type { Names, Sealed } from '../api'
import type { Kind } from '../open'

/** A text of a record under its heading. */
export interface Section<Item> {
  heading: Record<Lang, string>
  text(item: Item): Sealed
  /** Mongolian tells it in both languages, one after the other. */
  both?: true
  /** Its signs stand for themselves; other texts are markup. */
  plain?: true
}

interface Known<Item> {
  /** Null leaves the fact out; without a value its label stands alone. */
  value(item: Item): Text
}

/** What is known in a few words. Each edition tells other things, and in another order. */
export type Fact<Item> = [label: string, value: Known<Item>['value']]

/** A line of a list; with an id it leads to another record. */
export interface Entry {
  names: Text[]
  amount?: string
  id?: Id
}

export interface EntryList<Item> {
  heading: Record<Lang, string>
  /** Null when they can't be had. */
  entries(item: Item, lang: Lang): Entry[] | Promise<Entry[] | null>
  opens?: Kind
}

/** One kind of record, and all that its detail shows. */
export interface Description<Item = unknown> {
  ask(id: unknown): Promise<ClientReply<Item | null>>
  /** The database, as the edge of a Mongolian detail names it. */
  crumb: Message
  title(item: Item): Text
  /** Each may be enciphered. */
  pictures?(item: Item): string[]
  facts?: Record<Lang, Fact<Item>[]>
  sections: Section<Item>[]
  attachments?(item: Item): string[]
  lists?: EntryList<Item>[]
  /** By what its doctors are asked for. */
  doctors?(item: Item): Params | null
  share: { text(item: Item): Sealed, picture?(item: Item): string | undefined }
}

/** The label of a fact in Mongolian; a second word says in which language it is told. */
export const fact = (...messages: Message[]) => messages.map($t).join(' ')

export const section = <Item>(field: keyof Item, mn: Message, zh: string, how: Pick<Section<Item>, 'both' | 'plain'> = {}): Section<Item> =>
  ({ heading: label(mn, zh), text: (item) => item[field], ...how })

/** Names in one line, for each language those that are known in it. */
export const inLine = (names: (Names | undefined)[], mark = '  ,  ') => {
  const told = (lang: Lang) => names.map((name) => name?.[lang]).filter(Boolean).join(mark)
  return { mn: told('mn'), zh: told('zh') }
}

/** A record's text as it is kept, in the reader's language or else in the other. */
export function ordered(text: Sealed, lang: Lang) {
  const known = readableText(text)
  return typeof known === 'string' ? known : inOrder(known, lang)
}

/** The Chinese edition tells only what is Chinese; the Mongolian one has readers of both. */
export const inEdition = (text: Text, lang: Lang): Partial<Bilingual> => {
  const { mn, zh } = typeof text === 'string' ? { mn: text, zh: text } : text ?? {}
  return lang === 'zh' ? { zh } : { mn, zh }
}

/** The texts that a section shows: none, and it is left out with its heading. */
export function textsOf<Item>({ text, both }: Section<Item>, item: Item, lang: Lang): Picked[] {
  const known = inEdition(readableText(text(item)), lang)
  const { mn, zh } = known
  const told = both && mn && zh && mn !== zh ? [{ mn }, { zh }] : [known]
  return told.map((one) => pick(one, lang)).filter((one) => one.text.trim())
}
