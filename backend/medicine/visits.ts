/*
 * Gives each detail page and its Zh twin the same parameters, which name one record by id.
 */
import type { Visits } from '../resources'

/**
 * One object shared by several pages, so a change here reaches all of them.
 */
const first = { id: 1 }

export const visits: Visits = {
  '/hospitalDetails': { hospital_id: 1 }, '/hospitalDetailsZh': { hospital_id: 1 },
  '/KeshiDetails': { keshi_id: 1 }, '/KeshiDetailsZh': { keshi_id: 1 },
  '/doctorDetails': { id: 301 }, '/doctorDetailsZh': { id: 301 },
  '/drugDetails': first, '/drugDetailsZh': first,
  '/prescriptionDetails': first, '/prescriptionDetailsZh': first,
  '/DiseaseBankDetail': first, '/DiseaseBankDetailZh': first,
  '/SymptomLibraryDetails': first, '/SymptomLibraryDetailsZh': first,
  '/TreatmentDetails': first, '/TreatmentDetailsZh': first,
}
