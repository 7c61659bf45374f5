/*
 * Gives pages that list subclasses the class list they expect on a visit, taken from the menu as
 * JSON text.
 */
import { menuOf } from '../core/menu'
import type { Visits } from '../resources'

/**
 * Takes the first child of that menu entry that has children of its own, and writes those out.
 * Where none is found, `classList` is undefined.
 */
const below = (library: string) => ({ classList: JSON.stringify(menuOf(28).find(({ path }) => path === library)?.children?.find(({ children }) => children?.length)?.children) })

export const visits: Visits = { '/Sublevel': below('/ClassicalList'), '/zhSublevel': below('/zhClassicalList'), '/SublevelChild': below('/ClassificationChild') }
