import type { Text } from '@/core/language/texts'

/** A row that says something of the reader or the application; with `press` it leads on. */
export interface Entry {
  label: Text
  /** Icon-font class. */
  icon?: string
  /** How things stand. */
  state?: Text
  press?: () => unknown
}
