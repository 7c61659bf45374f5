import { push } from '@/core/navigation/router'
import type { RoutePath } from '@/core/navigation/routes'
import { things } from '@/core/navigation/things'
import { isOnline } from '@/core/phone/connection'
import type { Id, Lang } from '@/core/store/types'

interface Way {
  paths: Record<Lang, RoutePath>
  /** The name that the record's id has in the address. */
  key: string
}

/** The details of the eight databases. */
export const details = {
  hospital: { paths: { mn: '/hospitalDetails', zh: '/hospitalDetailsZh' }, key: 'hospital_id' },
  department: { paths: { mn: '/KeshiDetails', zh: '/KeshiDetailsZh' }, key: 'keshi_id' },
  doctor: { paths: { mn: '/doctorDetails', zh: '/doctorDetailsZh' }, key: 'id' },
  drug: { paths: things.drug, key: 'id' },
  prescription: { paths: { mn: '/prescriptionDetails', zh: '/prescriptionDetailsZh' }, key: 'id' },
  disease: { paths: { mn: '/DiseaseBankDetail', zh: '/DiseaseBankDetailZh' }, key: 'id' },
  symptom: { paths: { mn: '/SymptomLibraryDetails', zh: '/SymptomLibraryDetailsZh' }, key: 'id' },
  treatment: { paths: { mn: '/TreatmentDetails', zh: '/TreatmentDetailsZh' }, key: 'id' },
} satisfies Record<string, Way>

export type Kind = keyof typeof details

export function openDetail(kind: Kind, id: Id, lang: Lang) {
  const { paths, key } = details[kind]
  if (isOnline()) void push({ path: paths[lang], query: { [key]: id } })
}
