/*
 * Builds page values from the first recitation material, or id 0 if there is none; Audition pages
 * get ItemInfor as JSON text, Sound pages as an object.
 */
import type { Visits } from '../resources'
import { materials } from './recitation/texts'

const { material_id = 0, ...texts } = materials[0] ?? {}
const text = { id: material_id, ItemInfor: { material_id, ...texts } }
const works = { ItemInfor: JSON.stringify({ material_id }) }

export const visits: Visits = {
  '/sourceMaterial': { id: 61 }, '/sourceMaterial_zh': { id: 61 },
  '/Sound': text, '/Sound_zh': text,
  '/Audition': works, '/Audition_zh': works,
}
