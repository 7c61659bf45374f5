/*
 * Turns lists and class trees of the back-end into choices of a value and a label. Hospitals and
 * symptoms come from the store if it has them, the classes are asked for at each call. Null means
 * that loading failed, an empty array that there is nothing to choose.
 */
import { succeeded, type ClientReply } from '@/core/clients'
import { readableText } from '@/core/clients/codec'
import { store } from '@/core/store'
import type { Id } from '@/core/store/types'
import { treeChoices, type Choice } from '@/shell/widgets/choices'
import { askCategoryTree, askDepartmentTree, askDictionaryTree, type ClassNode } from './api'
import { getHospitalList, getSymptomList } from './index'

/** What the store has, or else what the back-end gives it. */
const stored = (field: 'hospitalList' | 'symptomList', id: string, load: () => Promise<Record<string, unknown>[] | null>) => async (): Promise<Choice[] | null> => {
  // An empty list in the store counts as not loaded, so `load` runs again; its null is handed on
  // by the next line.
  const rows = store[field].length ? store[field] : await load()
  return rows && rows.map((row) => ({ value: String(row[id]), label: readableText(row.titlelang) }))
}
export const hospitals = stored('hospitalList', 'hospital_id', getHospitalList)
export const symptoms = stored('symptomList', 'symptom_id', getSymptomList)

async function tree(answer: Promise<ClientReply<ClassNode[] | null>>): Promise<Choice[] | null> {
  const reply = await answer
  if (!succeeded(reply)) return null
  // A reply that succeeded without data gives no choices rather than null, which is kept for
  // failure.
  return treeChoices(reply.data ?? [], (node) => ({
    value: node.keshi_id ?? node.medicine_data_dictionary_id ?? node.mongolian_medicine_category_id ?? '',
    label: node.titlelang ?? node.namelang,
  }))
}

/** Those of a hospital, or of all. */
export const departments = (hospital_id: Id | Id[] = '') => tree(askDepartmentTree({ hospital_id }))
export const doctorTypes = () => tree(askDictionaryTree({ type: 'doctorType', parent_id: '679' }))
export const diseaseClasses = () => tree(askDictionaryTree({ type: 'diseasetype', parent_id: '560' }))
export const drugFunctions = () => tree(askCategoryTree({ parent_id: 63 }))
export const drugCompositions = () => tree(askCategoryTree({ parent_id: 64 }))
export const prescriptionClasses = () => tree(askCategoryTree({ parent_id: 0, pid: 1 }))
