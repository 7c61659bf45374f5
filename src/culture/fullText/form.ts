import type { Chosen } from '@/shell/widgets/choices'

/** What stands in the form when a search begins. */
export interface Form {
  /** The searched text as the back-end looks it up, and as it was written. */
  text: string
  written: string
  /** Chosen fields of the model, in the order of the taps. */
  chips: readonly string[]
  /** Chosen classes of the model. */
  chosen: Readonly<Chosen>
}

/** A field of a collection's query. */
export type Value = (form: Form) => unknown

/** The searched text, when one of these fields is chosen. */
export const word = (...fields: string[]): Value => ({ text, chips }) => (chips.some((chip) => fields.includes(chip)) ? text : '')

/** A code that goes with a searched text. */
export const code = (value: number, ...fields: string[]): Value => (form) => (word(...fields)(form) ? value : '')

const choice = (field: string): Value => ({ chosen }) => chosen[field] ?? ''

/** Each named field is asked for by the searched text. */
export const words = (...fields: string[]): Record<string, Value> => Object.fromEntries(fields.map((field) => [field, word(field)]))

export const choices = (...fields: string[]): Record<string, Value> => Object.fromEntries(fields.map((field) => [field, choice(field)]))

export const isFilled = (value: unknown) => (Array.isArray(value) ? value.length > 0 : value !== '' && value !== ' ' && value !== null && value !== undefined)
