import type { Text } from '@/core/language/texts'
import { store } from '@/core/store'
import type { Id, Lang } from '@/core/store/types'

/** One thing to choose from a list. */
export interface Choice {
  label: Text
  value: Id
  disabled?: boolean
  /** The choices below this one, or what loads them; null when they can't be had. */
  below?: Choice[] | (() => Promise<Choice[] | null>)
}

/** What was chosen in each field of a form. */
export type Chosen = Record<string, Id | Id[]>

/** A field of classes that narrows what is searched. */
export interface ClassField {
  label: Record<Lang, string>
  /** Null when they can't be had. */
  choices: (chosen: Readonly<Chosen>) => Promise<Choice[] | null>
  /** The field whose choice decides what can be chosen here. */
  after?: string
  multiple?: true
}

/** A choice as a field for one or several takes it. */
export const chosenAs = (value: Id | Id[] = '') => (Array.isArray(value) ? { values: value } : { value })

/** The languages that the library translates between. */
export const languageChoices = (): Choice[] => (store.langNewArr as { alis?: Id, name_lang?: Text }[])
  .flatMap(({ alis, name_lang }) => (alis === undefined ? [] : { value: alis, label: name_lang }))

/** A tree that came whole as choices. */
export const treeChoices = <Node extends { child?: Node[] | null }>(nodes: readonly Node[], read: (node: Node) => Pick<Choice, 'label' | 'value'>): Choice[] =>
  nodes.map((node) => ({ ...read(node), below: node.child?.length ? treeChoices(node.child, read) : undefined }))

/** All choices that came, at every depth. */
export const withBelow = (choices: readonly Choice[]): Choice[] => choices.flatMap((choice) => [choice, ...(Array.isArray(choice.below) ? withBelow(choice.below) : [])])
