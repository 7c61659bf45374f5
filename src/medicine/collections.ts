import type { Collection } from '@/shell/list/collection'
import { databases, type Database, type DatabaseName } from './lists/databases'

/** One of the databases as it is searched from outside, with the classes that narrow it. What it always asks for holds, whatever the search leaves open. */
export function databaseOf(name: DatabaseName): { collection: Collection, selects: Database['selects'] } {
  const { ask, draw, always, tiles, selects }: Database = databases[name]
  return {
    collection: {
      ask: (condition) => ask({ ...condition, ...always?.() }),
      draw: (row, keyword) => draw(row, 'mn', keyword),
      pageSize: tiles ? 12 : 10,
      tiles,
    },
    selects,
  }
}
